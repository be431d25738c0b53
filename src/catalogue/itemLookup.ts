import type { ItemDefinition, ItemId } from "../content/items/types";
import { resolveCompositeItem } from "./enchantedGear";
import { isEnchantedItemId } from "./itemMatches";
import { catalogueItem } from "./items";

/** The item with this identifier, enchanted pieces included. Pets are no items of the bags. */
export function itemForId(id: ItemId | undefined): ItemDefinition | undefined {
  if (id === undefined) return undefined;
  return isEnchantedItemId(id) ? resolveCompositeItem(id) : catalogueItem(id);
}
