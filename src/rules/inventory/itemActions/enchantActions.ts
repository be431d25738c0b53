/*
 * Gives an enchantment a single button that opens the chooser for it, as long as one is in the
 * bags and no delete is being confirmed.
 */
import { itemForId } from "../../../catalogue/itemLookup";
import { translateText } from "../../../text/translate";
import { openEnchantChooser } from "../enchantItem";
import { canActOnSheetItem } from "../inventoryPage";
import type { ActionProvider } from "./actionButton";

export const enchantActions: ActionProvider = (itemId) => {
  if (itemForId(itemId)?.kind !== "enchantment" || !canActOnSheetItem(itemId)) return [];
  const run = () => openEnchantChooser(itemId);
  return [{ id: "applyEnchant", label: translateText("Apply enchant"), sign: "enchanting", run }];
};
