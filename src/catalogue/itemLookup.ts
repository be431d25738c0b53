import type { ItemDefinition, ItemId } from "../content/items/types";
import { catalogueItem } from "./catalogue";
import { resolveCompositeItem } from "./enchantedGear";
import { isEnchantedItemId } from "./itemMatches";

/** The item with this identifier, enchanted pieces included. Pets are no items of the bags. */
export function itemForId(id: ItemId | undefined): ItemDefinition | undefined {
  if (id === undefined) return undefined;
  return isEnchantedItemId(id) ? resolveCompositeItem(id) : catalogueItem(id);
}
