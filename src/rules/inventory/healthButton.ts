/*
 * Describes the player's health and the food at hand for a button, and on a press eats that food
 * or has some chosen first.
 */
import { healthSkill } from "../../content/progression/ids";
import { countItemInInventory } from "../../player/bags/bags";
import { maxPlayerHealth } from "../../player/gear/playerHealth";
import { foodHealAmount } from "../../player/knowledge/itemValues";
import { effectiveSkillLevel } from "../../player/levels/effectiveSkillLevel";
import { getCurrentPlayerHealth } from "../../state/values";
import { tones } from "../../text/colours";
import { foodAtHand, openFoodChoice } from "./foodChoice";
import { eatFoodQuickAction } from "./quickActions";

function healthColour(health: number) {
  // Measured by the level, not by maximum health: at level 30, more than 10 is grey, above 6 up to
  // 10 is fair, and 6 or less is bad.
  const level = effectiveSkillLevel(healthSkill);
  if (health > level / 3) return "#dddddd";
  return health > level / 5 ? tones.fair : tones.bad;
}

/** How the player is, and what a bite of the food at hand would give. */
export function shownHealth() {
  const health = getCurrentPlayerHealth();
  const most = maxPlayerHealth();
  const food = foodAtHand();
  // The part is held between 0 and 1, and healing to what is missing: with 8 of 10 health, food
  // worth 5 heals 2, and at full health 0.
  return {
    health,
    part: Math.min(1, Math.max(0, health / most)),
    colour: healthColour(health),
    food:
      food === undefined
        ? undefined
        : {
            item: food,
            count: countItemInInventory(food),
            heals: Math.max(0, Math.min(foodHealAmount(food), most - health)),
          },
    /** The next blow would end the fight. */
    isLast: health <= 1,
  };
}

export function pressHealthButton() {
  const food = foodAtHand();
  // This press only takes food or opens the chooser; eating needs another press.
  if (food === undefined) openFoodChoice();
  else eatFoodQuickAction(food);
}
