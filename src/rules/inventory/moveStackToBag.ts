/*
 * Moves a whole stack between two bags: the checks run first, and only when none objects is the
 * stack taken out and added.
 */
import type { ItemId } from "../../content/items/types";
import type { Bag } from "../../player/bags/bagContents";
import { addStackToBag, bagAcceptsItem, isBagFull, removeFromBag } from "../../player/bags/bags";
import { showMessage } from "../../state/notices";
import { translateText } from "../../text/translate";

/** Moves all that a bag has of an item into another one, and says why when it can't. */
export function moveStackToBag(itemId: ItemId, source: Bag | undefined, target: Bag): boolean {
  const count = source?.stacks.get(itemId);
  if (!source || count === undefined) {
    showMessage(translateText("not enough resources"));
    return false;
  }
  // Moving a stack onto its own bag is refused without a message.
  if (source === target) return false;
  if (!bagAcceptsItem(target, itemId)) {
    showMessage(translateText("invalid item for box"));
    return false;
  }
  if (isBagFull(target)) {
    showMessage(translateText(target.kind.kind === "box" ? "box is full" : "bag is full"));
    return false;
  }
  // From here on the bags change; after a refusal above, the stack is still in its source.
  removeFromBag(source, [itemId, count], { force: true });
  return addStackToBag(target, [itemId, count]);
}
