/*
 * Decides whether to point the player to a weapon or food waiting in the bags, from the quest's
 * progress, what is in use and what the stacks hold.
 */
import { equipmentTypeOf, isEdible } from "../../catalogue/itemKinds";
import { itemForId } from "../../catalogue/itemLookup";
import { weaponSlot } from "../../content/inventory/ids";
import type { ItemDefinition } from "../../content/items/types";
import { questBattleBasics } from "../../content/town/quests/ids";
import { allInventoryStacks } from "../../player/bags/bags";
import { isQuestCompleted, isQuestViewed } from "../../player/knowledge/questProgress";
import { getEquippedItemId } from "../../state/values";
import { foodAtHand } from "./foodChoice";

function bagsHold(isWanted: (item: ItemDefinition | undefined) => boolean) {
  // Stacks kept at a count of 0 don't count as a find.
  return allInventoryStacks().some(([item, count]) => count > 0 && isWanted(itemForId(item)));
}

/** Whether a player who is asked to prepare for the first fight has a weapon or food in the bags to put on. */
export function shouldShowEquipHint() {
  if (!isQuestViewed(questBattleBasics) || isQuestCompleted(questBattleBasics)) return false;
  const lacksWeapon = getEquippedItemId(weaponSlot) === undefined;
  // Also true when the chosen food has run out, so the hint can come back.
  const lacksFood = foodAtHand() === undefined;
  if (!lacksWeapon && !lacksFood) return false;
  // Everything lacking must be in the bags: with neither weapon nor food in use, a sword alone
  // gives false, a sword and a fish give true.
  return (
    (!lacksWeapon || bagsHold((item) => equipmentTypeOf(item) === "weapon")) &&
    (!lacksFood || bagsHold(isEdible))
  );
}
