import { itemForId } from "../../catalogue/itemLookup";
import { getItemDisplayName } from "../../catalogue/itemNames";
import { masteryPotions } from "../../content/items/gearSets";
import { tomeOfDarkness } from "../../content/items/ids";
import type { ItemDefinition, ItemId } from "../../content/items/types";
import { activeCombatSpot } from "../../player/activity/activeSpot";
import { countItemInInventory, removeOneFromBags } from "../../player/bags/bags";
import { applyPotionDose } from "../../player/effects/effects";
import { isEffectRunning } from "../../player/effects/runningEffects";
import { currentEnemy } from "../../player/fight/currentEnemy";
import { maxPlayerHealth } from "../../player/gear/playerHealth";
import { showItems } from "../../player/knowledge/itemAmounts";
import { getItemImageFileWithAlt } from "../../player/knowledge/itemPictures";
import { foodHealAmount } from "../../player/knowledge/itemValues";
import { simulationAwareNowMillis } from "../../state/gameClock";
import { announce, showAmount, showMessage } from "../../state/notices";
import {
  getCurrentPlayerHealth,
  getEquippedFood,
  getTomeOfDarknessCharges,
  setTomeOfDarknessCharges,
} from "../../state/values";
import { translateText } from "../../text/translate";
import { damageCurrentEnemy } from "../combat/damageToEnemy";
import { switchFood } from "../combat/food";
import { healPlayer } from "../combat/health";
import { itemInfo } from "../descriptions/itemInfo";
import { dismissAll } from "../navigation/dismissAll";

/** Eats one of a food at the player's wish, and says how much health it gave. */
export function eatFoodQuickAction(food: ItemId | undefined): number {
  const item = itemForId(food);
  if (!item) return 0;
  const before = getCurrentPlayerHealth();
  if (before >= maxPlayerHealth()) return refuse("health is full", 0);
  if (!removeOneFromBags(item.id)) return refuse("out of food", 0);
  showItems(-1, item.id);
  if (item.id === getEquippedFood() && countItemInInventory(item.id) === 0) switchFood();
  healPlayer(foodHealAmount(item.id));
  return getCurrentPlayerHealth() - before;
}

/** Drinks a potion or reads a tome at the player's wish; false when that can't be now. */
export function useConsumableQuickAction(consumable: ItemId): boolean {
  const item = itemForId(consumable);
  if (!item || countItemInInventory(consumable) <= 0) return refuse("none in inventory", false);
  const hindrance = item.kind === "tome" && hindranceOfTome(item);
  if (hindrance) return refuse(hindrance, false);
  const rivals = masteryPotions.includes(consumable) ? masteryPotions : [consumable];
  if (rivals.some(isEffectRunning)) {
    dismissAll();
    return refuse(item.kind === "tome" ? "tome already active" : "potion already active", false);
  }
  applyPotionDose(consumable, simulationAwareNowMillis());
  const { chips, spokenSummary } = itemInfo(item);
  showAmount(-1, getItemImageFileWithAlt(item), { name: getItemDisplayName(item), chips });
  announce(spokenSummary);
  removeOneFromBags(consumable);
  if (consumable === tomeOfDarkness) {
    damageCurrentEnemy(getTomeOfDarknessCharges(), "dark");
    setTomeOfDarknessCharges(0);
  }
  return true;
}

function hindranceOfTome({ id }: ItemDefinition) {
  const location = activeCombatSpot();
  if (!location) return "requires active combat";
  if (id !== tomeOfDarkness) return undefined;
  if (currentEnemy(location.id) === undefined) return "requires active combat";
  return getTomeOfDarknessCharges() < 1 ? "tome is empty" : undefined;
}

function refuse<Answer>(reason: string, answer: Answer) {
  showMessage(translateText(reason));
  return answer;
}
