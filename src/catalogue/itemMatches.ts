import { lanternItems } from "../content/items/gearSets";
import type { ItemId } from "../content/items/types";

/** An enchanted piece has the identifier enchantment × 100000 + piece. */
const enchantmentFactor = 100_000;

export function enchantedItemId(enchantment: ItemId, item: ItemId) {
  return (enchantment * enchantmentFactor + baseItemId(item)) as ItemId;
}

export function isEnchantedItemId(item: ItemId) {
  return item >= enchantmentFactor;
}

/** The piece without its enchantment. Pets have negative identifiers and match nothing but themselves. */
export function baseItemId(item: ItemId) {
  return (((item % enchantmentFactor) + enchantmentFactor) % enchantmentFactor) as ItemId;
}

export function enchantmentIdOf(item: ItemId) {
  return isEnchantedItemId(item) ? (Math.floor(item / enchantmentFactor) as ItemId) : undefined;
}

/**
 * Whether two identifiers mean the same item, one of them perhaps enchanted; or whether one is the
 * enchantment that the other carries.
 */
export function itemMatches(one: ItemId, other: ItemId) {
  return (
    one === other ||
    other === baseItemId(one) ||
    one === baseItemId(other) ||
    other === enchantmentIdOf(one) ||
    one === enchantmentIdOf(other)
  );
}

export function listMatchesItem(items: readonly ItemId[], item: ItemId) {
  return items.some((member) => itemMatches(member, item));
}

export function isLanternItem(item: ItemId | undefined) {
  return item !== undefined && listMatchesItem(lanternItems, item);
}
