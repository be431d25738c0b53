import { itemForId } from "../../../catalogue/itemLookup";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import type { ItemId } from "../../../content/items/types";
import { bagInSlot } from "../../../player/bags/bagContents";
import { announce } from "../../../state/notices";
import { translateText } from "../../../text/translate";

/** The identifier of the text that explains dragging to those who use a keyboard. */
export const draggingHelp = "dragging-help";
/** Begins the name of a tab among the places for a stack; the number of the bag's own place follows. */
export const tabPrefix = "bag ";

/** Tells a screen reader about a stack that is carried, or about what it is carried over. */
export function describeDrag(text: string, thing: { readonly id: string | number } | null) {
  if (!thing) return;
  const { id } = thing;
  const item =
    typeof id === "number" ? itemForId(id as ItemId) : bagInSlot(Number(id.slice(tabPrefix.length)))?.kind;
  if (item) announce(translateText(text, getItemDisplayName(item)));
}
