import type { ItemId } from "../../content/items/types";
import type { ItemCardOptions } from "./cards";
import { openCard } from "./pages";

/** Opens the card of an item or a pet. */
export function openItemCard(item: ItemId, options: ItemCardOptions = {}) {
  openCard("ItemDetailsCard", { item, ...options });
}
