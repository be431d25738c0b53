import type { ItemId } from "../items/types";
import { getEnchantmentOfItem } from "../records/enchantedGear";
import { itemForId } from "../records/itemLookup";

/** The number in an enchantment's record that its rule works with. */
export function enchantmentValue(enchantment: ItemId) {
  return getEnchantmentOfItem(itemForId(enchantment), true)?.value ?? 0;
}
