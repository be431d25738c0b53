/*
 * Offers putting gear on or taking it off, and removing its enchantment. Both directions of
 * equipping share one button and one toggle; the message afterwards comes from comparing how many
 * were worn before and after.
 */
import { getEnchantmentOfItem } from "../../../catalogue/enchantedGear";
import { equipmentTypeOf } from "../../../catalogue/itemKinds";
import { itemForId } from "../../../catalogue/itemLookup";
import { baseItemId } from "../../../catalogue/itemMatches";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import { furnitureItems } from "../../../content/items/itemSets";
import type { ItemId } from "../../../content/items/types";
import { questWelcomeHome } from "../../../content/town/quests/ids";
import { toggleEquipItem } from "../../../player/gear/equipment";
import { isItemEquipped, wornPieces } from "../../../player/gear/equipmentSlots";
import { isQuestCompleted } from "../../../player/knowledge/questProgress";
import { showMessage } from "../../../state/notices";
import { translateText } from "../../../text/translate";
import { canActOnSheetItem, setAskingRemoveEnchant } from "../inventoryPage";
import type { ActionButton, ActionProvider } from "./actionButton";

/**
 * Matches the exact id, so two worn pieces of the same item count as 2.
 */
function countWorn(itemId: ItemId) {
  return wornPieces().filter(({ item }) => item.id === itemId).length;
}

/** Puts the item on or takes it off, and says which. What was refused has been told by then. */
function toggleEquipFromSheet(itemId: ItemId) {
  const item = itemForId(itemId);
  // Must be read before the toggle. Going from 0 to 1 gives +1 and the equipped message, 1 to 0
  // gives -1 and the other one, and an unchanged count means a refusal, so nothing more is said.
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
  // Tomes have an equipment type as well, but get no buttons from here.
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
    // This only raises the question; nothing is removed by the tap itself.
    run: () => setAskingRemoveEnchant(true),
  };
  // The two conditions are independent: enchanted furniture can still lose its enchantment before
  // the quest for a home is done, though it can't be equipped yet.
  return [...(canBeUsed(itemId) ? [equip] : []), ...(getEnchantmentOfItem(item) ? [removeEnchant] : [])];
};
