import type { ItemId, ItemKind } from "../items/types";
import { allInventoryStacks } from "../player/bags/bags";
import { pictureOfItem } from "../player/knowledge/itemPictures";
import { itemForId } from "../records/itemLookup";

/** The picture of the first item of a kind in the bags, or of the one that stands for the kind. */
export function pictureOfFirst(kind: ItemKind, standIn: ItemId) {
  const held = allInventoryStacks().find(([id]) => itemForId(id)?.kind === kind);
  return pictureOfItem(held?.[0] ?? standIn);
}
