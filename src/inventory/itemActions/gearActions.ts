import { furnitureItems } from "../../items/data/itemSets";
import type { ItemId } from "../../items/types";
import { toggleEquipItem } from "../../player/gear/equipment";
import { isItemEquipped, wornPieces } from "../../player/gear/equipmentSlots";
import { isQuestCompleted } from "../../player/knowledge/questProgress";
import { getEnchantmentOfItem } from "../../records/enchantedGear";
import { equipmentTypeOf } from "../../records/itemKinds";
import { itemForId } from "../../records/itemLookup";
import { baseItemId } from "../../records/itemMatches";
import { getItemDisplayName } from "../../records/itemNames";
import { showMessage } from "../../state/notices";
import { translateText } from "../../text/translate";
import { questWelcomeHome } from "../../town/quests/data/questIds";
import { canActOnSheetItem, setAskingRemoveEnchant } from "../inventoryPage";
import type { ActionButton, ActionProvider } from "../types";

function countWorn(itemId: ItemId) {
  return wornPieces().filter(({ item }) => item.id === itemId).length;
}

/** Puts the item on or takes it off, and says which. What was refused has been told by then. */
function toggleEquipFromSheet(itemId: ItemId) {
  const item = itemForId(itemId);
  const before = countWorn(itemId);
  toggleEquipItem(itemId);
  const change = countWorn(itemId) - before;
  if (!item || change === 0) return;
  showMessage(translateText(change > 0 ? "Equipped {}" : "Unequipped {}", getItemDisplayName(item)));
}

/** Chairs and tables need a home. */
function canBeUsed(itemId: ItemId) {
  return !furnitureItems.includes(baseItemId(itemId)) || isQuestCompleted(questWelcomeHome);
}

export const gearActions: ActionProvider = (itemId) => {
  const item = itemForId(itemId);
  const type = equipmentTypeOf(item);
  if (!type || type === "tome" || !canActOnSheetItem(itemId)) return [];
  const isWorn = isItemEquipped(itemId, false);
  const equip: ActionButton = {
    id: "equip",
    label: translateText("Equip item"),
    sign: isWorn ? "takeOff" : "wear",
    run: () => toggleEquipFromSheet(itemId),
  };
  const removeEnchant: ActionButton = {
    id: "removeEnchant",
    label: translateText("remove enchant"),
    sign: "noRepeat",
    run: () => setAskingRemoveEnchant(true),
  };
  return [...(canBeUsed(itemId) ? [equip] : []), ...(getEnchantmentOfItem(item) ? [removeEnchant] : [])];
};
