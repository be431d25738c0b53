/*
 * Starts the effects of writs and moves writs between the bags and the Book of Mastery. The book
 * is a stored list of item ids. The times of use are a second list, of texts in the form
 * `id,millis`, and stay when a writ changes place.
 */
import { itemForId } from "../../catalogue/itemLookup";
import { bookOfMastery } from "../../content/items/ids";
import type { ItemId, WritItem } from "../../content/items/types";
import { allSkills } from "../../content/progression/skills";
import { waitsForEcho } from "../../player/activity/echoPreparation";
import { hasRoomForStacks } from "../../player/bags/bagRoom";
import { addOneItemToInventory, inventoryFullText, removeOneFromBags } from "../../player/bags/bags";
import { remainingCooldownMillis } from "../../player/effects/cooldowns";
import { applyPotionDose } from "../../player/effects/effects";
import { simulationAwareNowMillis } from "../../state/gameClock";
import { showMessage } from "../../state/notices";
import {
  getBookOfMasteryWritIds,
  getStoredWritTimes,
  setBookOfMasteryWritIds,
  setStoredWritTimes,
} from "../../state/values";
import { formatDurationShort } from "../../text/formatDurations";
import { translateText } from "../../text/translate";

/** Starts a writ's effect. The writ is not used up, but has to rest for an hour. */
export function useWrit(writ: ItemId) {
  const remaining = remainingCooldownMillis(writ);
  // Only a negative rest means ready; at 0 the writ is still refused.
  if (remaining >= 0) {
    showMessage(translateText("ready in: {}", formatDurationShort(remaining)));
    return;
  }
  const now = simulationAwareNowMillis();
  applyPotionDose(writ, now);
  // Leaves one entry for each writ. The comma belongs to the comparison: without it, writ 12 would
  // also drop the entry of writ 123.
  const others = getStoredWritTimes().filter((entry) => !entry.startsWith(`${writ},`));
  setStoredWritTimes([...others, `${writ},${now}`]);
  showMessage(translateText("double time"));
}

export function isWritInBook(writ: ItemId) {
  return getBookOfMasteryWritIds().includes(writ);
}

/** The writs in the Book of Mastery, in the order of their skills. */
export function bookWrits(): readonly WritItem[] {
  const placeOf = ({ skill }: WritItem) => allSkills.findIndex(({ id }) => id === skill);
  // Ids stored twice show up once, and ids that don't lead to a writ are left out.
  return [...new Set(getBookOfMasteryWritIds())]
    .map(itemForId)
    .filter((item) => item?.kind === "writ")
    .sort((one, other) => placeOf(one) - placeOf(other));
}

/**
 * Looks the picture up when a message needs it, not while the module loads.
 */
const bookImage = () => itemForId(bookOfMastery)?.imageFile;

export function removeWritFromBook(writ: ItemId) {
  if (!isWritInBook(writ) || waitsForEcho()) return;
  // Room is checked before the book changes, or a writ could leave the book and find no place.
  if (!hasRoomForStacks([[writ, 1]])) {
    showMessage(inventoryFullText());
    return;
  }
  setBookOfMasteryWritIds(getBookOfMasteryWritIds().filter((id) => id !== writ));
  addOneItemToInventory(writ);
  showMessage(translateText("Removed"), { image: bookImage() });
}

/** Puts a writ from the bags into the book; the book has one of each and gives that back. */
export function toggleWritInBook(writ: ItemId) {
  if (isWritInBook(writ)) removeWritFromBook(writ);
  else if (!waitsForEcho() && removeOneFromBags(writ)) {
    // The condition above has already taken the writ out of the bags, so it has to be entered
    // here. While `waitsForEcho()` holds, the `&&` stops before anything is taken.
    setBookOfMasteryWritIds([...getBookOfMasteryWritIds(), writ]);
    showMessage(translateText("Added"), { image: bookImage(), colour: "#ffd700" });
  }
}
