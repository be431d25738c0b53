/*
 * Builds the sheet buttons for a writ and for the book that stores writs. Both providers return an
 * empty list for an item that isn't theirs or can't be acted on, so the sheet can ask them about
 * whatever is open. The buttons call the book's functions when pressed, while labels, signs and
 * dots are fixed when the list is built.
 */
import { itemForId } from "../../../catalogue/itemLookup";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import { bookOfMastery } from "../../../content/items/ids";
import type { ItemId } from "../../../content/items/types";
import { bagsHoldItem } from "../../../player/bags/bags";
import { remainingCooldownMillis } from "../../../player/effects/cooldowns";
import { isEffectRunning } from "../../../player/effects/runningEffects";
import { getItemImageFileWithAlt } from "../../../player/knowledge/itemPictures";
import { tones } from "../../../text/colours";
import { translateText } from "../../../text/translate";
import { bookWrits, isWritInBook, removeWritFromBook, toggleWritInBook, useWrit } from "../bookOfMastery";
import { canActOnSheetItem } from "../inventoryPage";
import type { ActionButton, ActionProvider } from "./actionButton";

export const writActions: ActionProvider = (itemId) => {
  if (itemForId(itemId)?.kind !== "writ" || !canActOnSheetItem(itemId)) return [];
  const use: ActionButton = {
    id: "useWrit",
    label: translateText("Use item"),
    sign: "use",
    run: () => useWrit(itemId),
  };
  const book = itemForId(bookOfMastery);
  // Without the book in the bags there is nowhere to add the writ, so the use button stands alone.
  if (!book || !bagsHoldItem(bookOfMastery)) return [use];
  const addToBook: ActionButton = {
    id: "addToBook",
    label: translateText("Add to {}", getItemDisplayName(book)),
    sign: isWritInBook(itemId) ? "inBook" : "addToBook",
    run: () => toggleWritInBook(itemId),
  };
  return [use, addToBook];
};

/** Green while the writ works, red while it rests. */
function dotColour(writ: ItemId) {
  // Checked before the cooldown, so a writ that works and rests at once shows green.
  if (isEffectRunning(writ)) return tones.good;
  return remainingCooldownMillis(writ) > 0 ? tones.alarm : undefined;
}

export const bookActions: ActionProvider = (itemId) => {
  if (itemId !== bookOfMastery || !canActOnSheetItem(itemId)) return [];
  // The writ's id within the button id keeps these buttons apart when a press is looked up by id.
  return bookWrits().map((writ) => ({
    id: `writ${writ.id}`,
    label: getItemDisplayName(writ),
    image: getItemImageFileWithAlt(writ),
    dotColour: dotColour(writ.id),
    run: () => useWrit(writ.id),
    onLongPress: () => removeWritFromBook(writ.id),
  }));
};
