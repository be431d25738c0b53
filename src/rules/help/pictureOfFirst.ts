import { itemForId } from "../../catalogue/itemLookup";
import type { ItemId, ItemKind } from "../../content/items/types";
import { allInventoryStacks } from "../../player/bags/bags";
import { pictureOfItem } from "../../player/knowledge/itemPictures";

/** The picture of the first item of a kind in the bags, or of the one that stands for the kind. */
export function pictureOfFirst(kind: ItemKind, standIn: ItemId) {
  const held = allInventoryStacks().find(([id]) => itemForId(id)?.kind === kind);
  return pictureOfItem(held?.[0] ?? standIn);
}
