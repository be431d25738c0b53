/*
 * Decides which items an inventory box takes. `boxAcceptsItem` picks a test from `filters` by the
 * box's `acceptsItem` and runs it on the item's definition. The tests keep no state and combine
 * item kinds, fixed item lists and the cooking recipes.
 */
import { equipmentTypeOf, isEdible, isEffectConsumable } from "../../catalogue/itemKinds";
import { clarifyingAndOilItems, spiceItems } from "../../content/items/itemSets";
import type {
  BoxFilter,
  EquipmentType,
  InventoryBoxItem,
  ItemDefinition,
  ItemId,
} from "../../content/items/types";
import { cookingRecipes } from "../../content/recipes/cooking";

/** What is worn but belongs in no wardrobe. */
export const wardrobeExcludedTypes: readonly EquipmentType[] = [
  "house",
  "bed",
  "chair",
  "table",
  "dugout",
  "spice",
  "syrup",
];

function acceptsEquipment(item: ItemDefinition) {
  const type = equipmentTypeOf(item);
  // An item that has no equipment type is turned away before the exclusion list is searched.
  return type !== undefined && !wardrobeExcludedTypes.includes(type);
}

export function isCookingIngredient(item: ItemId) {
  // Compares exact identifiers and ignores the amounts, so being an input of one recipe is enough.
  return cookingRecipes.some(({ inputs }) => inputs.some(([input]) => input === item));
}

function acceptsFood(item: ItemDefinition) {
  return (
    isEdible(item) || spiceItems.includes(item.id) || isCookingIngredient(item.id) || item.kind === "syrup"
  );
}

/**
 * Typed as a `Record`, the table must have an entry for each `BoxFilter`, or it doesn't compile;
 * the lookup in `boxAcceptsItem` relies on that.
 */
const filters: Record<BoxFilter, (item: ItemDefinition) => boolean> = {
  anything: () => true,
  rings: (item) => equipmentTypeOf(item) === "ring",
  helms: (item) => equipmentTypeOf(item) === "helm",
  equipment: acceptsEquipment,
  potions: (item) => isEffectConsumable(item) || clarifyingAndOilItems.includes(item.id),
  food: acceptsFood,
};

/** Whether the item is one that the box stores; room is another matter. */
export function boxAcceptsItem(box: InventoryBoxItem, item: ItemDefinition) {
  return filters[box.acceptsItem](item);
}
