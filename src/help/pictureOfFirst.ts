import { allInventoryStacks } from "../inventory/bags";
import { itemForId } from "../items/itemLookup";
import { pictureOfItem } from "../items/itemPictures";
import type { ItemKind } from "../items/types";

/** The picture of the first item of a kind in the bags, or of the one that stands for the kind. */
export function pictureOfFirst(kind: ItemKind, standIn: number) {
  const held = allInventoryStacks().find(([id]) => itemForId(id)?.kind === kind);
  return pictureOfItem(held?.[0] ?? standIn);
}
