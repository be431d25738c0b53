/*
 * Finds an item's record by its id, through one map that the first lookup builds and later ones
 * share.
 */
import { bagItems } from "./data/bags";
import { logItems } from "./data/logs";
import type { ItemDefinition } from "./types";

let itemsById: Map<number, ItemDefinition> | undefined;

export function itemForId(id: number | undefined): ItemDefinition | undefined {
  if (id === undefined) return undefined;
  // Bags come last, so a bag would replace a log with the same id.
  itemsById ??= new Map([...logItems, ...bagItems].map((item) => [item.id, item]));
  return itemsById.get(id);
}
