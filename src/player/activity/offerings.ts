import { normalCore, strongCore, weakCore } from "../../content/items/ids";
import type { ItemAmount, ItemId } from "../../content/items/types";
import { petEmma } from "../../content/progression/ids";
import type { RecipeDefinition } from "../../content/recipes/types";
import { getNumToOffer } from "../../state/values";
import { resourceUnlockLevel } from "../knowledge/requiredLevels";
import { resourceWorth } from "../knowledge/resourceWorth";
import { isPetUnlocked } from "../levels/pets";

/** The weak, normal and strong cores for each item offered, by the offering value up to which they are given. */
const coreYields: readonly (readonly [belowValue: number, weak: number, normal: number, strong: number])[] = [
  [10, 1, 0, 0],
  [20, 2, 0, 0],
  [30, 3, 0, 0],
  [40, 1, 1, 0],
  [50, 0, 2, 0],
  [60, 0, 3, 0],
  [70, 0, 1, 1],
  [80, 0, 0, 2],
  [Number.POSITIVE_INFINITY, 0, 0, 3],
];

/** How good an item is as an offering. */
export function offeringValue(item: ItemId) {
  const value = resourceUnlockLevel(item) + Math.log(resourceWorth(item));
  return isPetUnlocked(petEmma) ? value * 1.2 : value;
}

/** The cores for each item of an offering value. */
export function coresPerOffering(value: number): readonly ItemAmount[] {
  const [, weak, normal, strong] = coreYields.find(([below]) => value < below) ?? [0, 0, 0, 0];
  const cores: readonly ItemAmount[] = [
    [weakCore, weak],
    [normalCore, normal],
    [strongCore, strong],
  ];
  return cores.filter(([, count]) => count > 0);
}

export function offeringCoreYield([item, count]: ItemAmount): readonly ItemAmount[] {
  return coresPerOffering(offeringValue(item)).map(([core, each]) => [core, each * count]);
}

/** One offering takes 1 to 10 of an item. */
function withinOffering(count: number) {
  return Math.min(10, Math.max(1, count));
}

/** How many of an item the player wants to offer at a time. */
export function numToOffer() {
  return withinOffering(getNumToOffer());
}

/** The recipe that turns so many of an item into cores. */
export function offeringRecipe(item: ItemId, wanted = numToOffer()): RecipeDefinition {
  const count = withinOffering(wanted);
  return { inputs: [[item, count]], outputs: offeringCoreYield([item, count]) };
}
