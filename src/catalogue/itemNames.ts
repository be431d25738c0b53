import type { ItemBase, ItemId } from "../content/items/types";
import { translateText } from "../text/translate";
import { getEnchantmentOfItem } from "./enchantedGear";
import { itemForId } from "./itemLookup";

/** The name in the player's language, with the code of the enchantment, as in "Iron Sword (BB)". */
export function getItemDisplayName(item: ItemBase) {
  const name = translateText(item.name);
  const enchantment = getEnchantmentOfItem(item);
  return enchantment ? `${name} (${enchantment.code})` : name;
}

/** The same by identifier; nothing for what is no item. */
export function nameOfItem(id: ItemId | undefined) {
  const item = itemForId(id);
  return item ? getItemDisplayName(item) : "";
}

/** What logs and bars are of: "Elderwood" for Elderwood Logs, "Copper" for a Copper Bar. */
export function materialName(id: ItemId) {
  return translateText(itemForId(id)?.name.replace(/ (Logs|Bar)$/, "") ?? "");
}
