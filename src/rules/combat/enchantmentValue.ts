import { getEnchantmentOfItem } from "../../catalogue/enchantedGear";
import { itemForId } from "../../catalogue/itemLookup";
import type { ItemId } from "../../content/items/types";

/** The number in an enchantment's record that its rule works with. */
export function enchantmentValue(enchantment: ItemId) {
  return getEnchantmentOfItem(itemForId(enchantment), true)?.value ?? 0;
}
