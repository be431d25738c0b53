import { isEdible } from "../../catalogue/itemKinds";
import { itemForId } from "../../catalogue/itemLookup";
import { menteeTala } from "../../content/items/ids";
import type { ItemAmount, ItemId } from "../../content/items/types";
import { isExpeditionsEchoOpen } from "../../player/activity/echoPreparation";
import { bagInSlot } from "../../player/bags/bagContents";
import { bagSlotsWithoutHouseNeed } from "../../player/bags/bagSlots";
import { removeOneFromBags } from "../../player/bags/bags";
import { maxPlayerHealth } from "../../player/gear/playerHealth";
import { foodHealAmount } from "../../player/knowledge/itemValues";
import { hasAllStars } from "../../player/levels/menteeStars";
import {
  getCurrentPlayerHealth,
  getEquippedFood,
  getUseNextFoodFromFoodBox,
  setEquippedFood,
} from "../../state/values";
import { healPlayer } from "./health";

/** The player eats by himself while less than this much of the health is left. */
export const autoEatHealthPercent = 80;

/** The stacks from which the next food is taken: what is in food boxes, or all food of an echo run. */
export function foodStacks(): readonly ItemAmount[] {
  return bagSlotsWithoutHouseNeed()
    .map(({ id }) => bagInSlot(id))
    .filter((bag) => bag !== undefined)
    .filter(({ kind }) => isExpeditionsEchoOpen() || (kind.kind === "box" && kind.acceptsItem === "food"))
    .flatMap(({ stacks }) => [...stacks])
    .filter(([item]) => isEdible(itemForId(item)));
}

/** The food that comes after the present one. */
export function nextFoodFromFoodBox(): ItemId | undefined {
  const present = getEquippedFood();
  return foodStacks().find(([item, count]) => item !== present && count >= 1)?.[0];
}

export function isFoodSwitchingUnlocked() {
  return hasAllStars(menteeTala);
}

/** Takes the next food when the present one has run out, if the player wants that. */
export function switchFood() {
  if (!getUseNextFoodFromFoodBox() || !isFoodSwitchingUnlocked()) return false;
  const next = nextFoodFromFoodBox();
  if (next !== undefined) setEquippedFood(next);
  return next !== undefined;
}

function needsFood() {
  return getCurrentPlayerHealth() / maxPlayerHealth() < autoEatHealthPercent / 100;
}

/** Eats until there is enough health or no food, and says how many of which. */
export function autoEatFood(): ReadonlyMap<ItemId, number> {
  const eaten = new Map<ItemId, number>();
  while (needsFood()) {
    const food = getEquippedFood();
    // Of food that heals nothing all would go at once.
    if (food === undefined || foodHealAmount(food) <= 0) break;
    if (removeOneFromBags(food)) {
      healPlayer(foodHealAmount(food));
      eaten.set(food, (eaten.get(food) ?? 0) + 1);
    } else if (!switchFood()) break;
  }
  return eaten;
}
