import { nameOfItem } from "../../catalogue/itemNames";
import type { ItemId } from "../../content/items/types";
import { type AmountOptions, showAmount } from "../../state/notices";
import { pictureOfItem } from "./itemPictures";

/** Tells how many of an item have come or, below 0, gone: with its picture, and with its name for those who listen. */
export function showItems(count: number, item: ItemId | undefined, options?: Omit<AmountOptions, "name">) {
  showAmount(count, pictureOfItem(item), { name: nameOfItem(item), ...options });
}
