import { getEnchantmentOfItem } from "../items/enchantedGear";
import { itemForId } from "../items/itemLookup";

/** The number in an enchantment's record that its rule works with. */
export function enchantmentValue(enchantment: number) {
  return getEnchantmentOfItem(itemForId(enchantment), true)?.value ?? 0;
}
