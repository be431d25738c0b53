import { openCard } from "./pages";

/** What the card of an item shows besides what the item does. */
export interface ItemCardOptions {
  /** All places where it can be found. */
  readonly showSources?: boolean;
  readonly showRequiredLevel?: boolean;
  /** A button that takes the player to where it is got. */
  readonly offerGoToLocation?: boolean;
  /** How many the bags hold. */
  readonly showInventoryCount?: boolean;
}

const optionNames = [
  "showSources",
  "showRequiredLevel",
  "offerGoToLocation",
  "showInventoryCount",
] as const satisfies readonly (keyof ItemCardOptions)[];

/** Opens the card of an item or a pet. What a card is about must fit into one word or text. */
export function openItemCard(item: number, options: ItemCardOptions = {}) {
  const chosen = optionNames.filter((name) => options[name]);
  openCard("ItemDetailsCard", chosen.length > 0 ? [item, ...chosen].join(" ") : item);
}

/** What `openItemCard` was asked for. */
export function readItemCardSubject(subject: number | string): readonly [item: number, ItemCardOptions] {
  const [item, ...chosen] = String(subject).split(" ");
  return [Number(item), Object.fromEntries(chosen.map((name) => [name, true]))];
}
