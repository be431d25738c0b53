import type { ItemDefinition } from "../items/types";
import { allInventoryStacks } from "../player/bags/bags";
import { isQuestCompleted, isQuestViewed } from "../player/knowledge/questProgress";
import { equipmentTypeOf, isEdible } from "../records/itemKinds";
import { itemForId } from "../records/itemLookup";
import { getEquippedItemId } from "../state/values";
import { questBattleBasics } from "../town/quests/data/questIds";
import { weaponSlot } from "./data/ids";
import { foodAtHand } from "./foodChoice";

function bagsHold(isWanted: (item: ItemDefinition | undefined) => boolean) {
  return allInventoryStacks().some(([item, count]) => count > 0 && isWanted(itemForId(item)));
}

/** Whether a player who is asked to prepare for the first fight has a weapon or food in the bags to put on. */
export function shouldShowEquipHint() {
  if (!isQuestViewed(questBattleBasics) || isQuestCompleted(questBattleBasics)) return false;
  const lacksWeapon = getEquippedItemId(weaponSlot) === undefined;
  const lacksFood = foodAtHand() === undefined;
  if (!lacksWeapon && !lacksFood) return false;
  return (
    (!lacksWeapon || bagsHold((item) => equipmentTypeOf(item) === "weapon")) &&
    (!lacksFood || bagsHold(isEdible))
  );
}
