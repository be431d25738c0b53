import type { ItemCardOptions } from "./cards";
import { openCard } from "./pages";

/** Opens the card of an item or a pet. */
export function openItemCard(item: number, options: ItemCardOptions = {}) {
  openCard("ItemDetailsCard", { item, ...options });
}
