import type {
  CombatGearItem,
  EdibleSpiceItem,
  EffectConsumableItem,
  FoodItem,
  ItemDefinition,
  SkillGearItem,
  StatsSkillGearItem,
  TomeItem,
  WritItem,
} from "../content/items/types";

type EdibleItem = FoodItem | EdibleSpiceItem;
/** Whatever counts in combat while it is worn. */
export type CombatGear = CombatGearItem | StatsSkillGearItem;
/** Whatever speeds skills up while it is worn. */
export type AnySkillGear = SkillGearItem | EdibleSpiceItem | StatsSkillGearItem;
/** Whatever works for a while. */
export type EffectConsumable = EffectConsumableItem | WritItem | TomeItem;

/** The kind of slot that an item is worn in, or nothing for one that can't be worn. */
export function equipmentTypeOf(item: ItemDefinition | undefined) {
  return item && "equipmentType" in item ? item.equipmentType : undefined;
}

export function isEdible(item: ItemDefinition | undefined): item is EdibleItem {
  return item?.kind === "food" || item?.kind === "edibleSpice";
}

/** Whether a worn item counts in combat. */
export function isCombatGear(item: ItemDefinition | undefined): item is CombatGear {
  return item?.kind === "combatGear" || item?.kind === "statsSkillGear";
}

/** Whether a worn item speeds skills up. */
export function isSkillGear(item: ItemDefinition | undefined): item is AnySkillGear {
  return item !== undefined && "bonus" in item;
}

/** Potions, teas and the like, tomes and writs: whatever works for a while. */
export function isEffectConsumable(item: ItemDefinition | undefined): item is EffectConsumable {
  return item !== undefined && "effect" in item;
}
