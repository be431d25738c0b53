import { lanternItems } from "../items/data/gearSets";

/** An enchanted piece has the identifier enchantment × 100000 + piece. */
const enchantmentFactor = 100_000;

export function enchantedItemId(enchantment: number, item: number) {
  return enchantment * enchantmentFactor + baseItemId(item);
}

export function isEnchantedItemId(item: number) {
  return item >= enchantmentFactor;
}

/** The piece without its enchantment. Pets have negative identifiers and match nothing but themselves. */
export function baseItemId(item: number) {
  return ((item % enchantmentFactor) + enchantmentFactor) % enchantmentFactor;
}

export function enchantmentIdOf(item: number) {
  return isEnchantedItemId(item) ? Math.floor(item / enchantmentFactor) : undefined;
}

/**
 * Whether two identifiers mean the same item, one of them perhaps enchanted; or whether one is the
 * enchantment that the other carries.
 */
export function itemMatches(one: number, other: number) {
  return (
    one === other ||
    other === baseItemId(one) ||
    one === baseItemId(other) ||
    other === enchantmentIdOf(one) ||
    one === enchantmentIdOf(other)
  );
}

export function listMatchesItem(items: readonly number[], item: number) {
  return items.some((member) => itemMatches(member, item));
}

export function isLanternItem(item: number | undefined) {
  return item !== undefined && listMatchesItem(lanternItems, item);
}
