import type { EnchantmentDefinition, ItemBase, ItemDefinition, ItemId } from "../content/items/types";
import { addCombatStats, fullStats, overlayCombatStats } from "./combatStats";
import { equipmentTypeOf } from "./itemKinds";
import { baseItemId, enchantedItemId, enchantmentIdOf } from "./itemMatches";
import { catalogueItem } from "./items";

const enchantedPieces = new Map<number, ItemDefinition>();

function enchantmentForId(id: ItemId | undefined) {
  const item = id === undefined ? undefined : catalogueItem(id);
  return item?.kind === "enchantment" ? item : undefined;
}

/** The enchantment on a piece. With `acceptEnchantment`, an enchantment counts as its own. */
export function getEnchantmentOfItem(item: ItemBase | undefined, acceptEnchantment = false) {
  if (!item) return undefined;
  return enchantmentForId(enchantmentIdOf(item.id) ?? (acceptEnchantment ? item.id : undefined));
}

/** The item without its enchantment. */
export function baseItemOf(item: ItemDefinition): ItemDefinition {
  return catalogueItem(baseItemId(item.id)) ?? item;
}

/** The piece with this enchantment in place of any other, or as it is when the enchantment doesn't suit it. */
export function applyEnchantment(enchantment: EnchantmentDefinition, item: ItemDefinition): ItemDefinition {
  if (equipmentTypeOf(item) !== enchantment.appliesTo) return item;
  const id = enchantedItemId(enchantment.id, item.id);
  const piece = enchantedPieces.get(id) ?? buildEnchantedGear(id, baseItemOf(item), enchantment);
  enchantedPieces.set(id, piece);
  return piece;
}

/**
 * Everything but the stats comes from the record of the plain piece. What pets, teachings and the like add
 * is worked out when a value is read, so it mustn't be part of it.
 */
function buildEnchantedGear(id: ItemId, base: ItemDefinition, enchantment: EnchantmentDefinition) {
  if (!enchantment.stats) return { ...base, id };
  const combine = enchantment.addsStats ? addCombatStats : overlayCombatStats;
  const ownStats = base.kind === "combatGear" || base.kind === "statsSkillGear" ? base.stats : fullStats({});
  const kind =
    base.kind === "skillGear" ? "statsSkillGear" : base.kind === "equippable" ? "combatGear" : base.kind;
  return { ...base, id, kind, stats: combine(ownStats, enchantment.stats) } as ItemDefinition;
}

/** The enchanted piece that a composite identifier means. */
export function resolveCompositeItem(id: ItemId) {
  const enchantment = enchantmentForId(enchantmentIdOf(id));
  const base = catalogueItem(baseItemId(id));
  return enchantment && base && applyEnchantment(enchantment, base);
}
