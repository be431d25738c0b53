import type { ItemAmount, ItemId } from "../../content/items/types";
import { isAway } from "../../state/eventQueue";
import { noticeInterval, showMessage } from "../../state/notices";
import { sessionOfGame } from "../../state/sessionValues";
import { addItemStackToInventory, hasInventoryRoomForAll, inventoryFullText } from "../bags/bags";
import { pictureOfItem } from "../knowledge/itemPictures";

type Telling = "toTell" | "toTellOnReturn" | "told";

/** The kinds of things that found no room since the activity began. The player hears once of each. */
const [getLostKinds, setLostKinds] = sessionOfGame<ReadonlyMap<ItemId, Telling>>(new Map());

/** Another activity begins, or none: what the last one lost has been told already, but for what waits for the report. */
export function forgetLostGains() {
  const untold = [...getLostKinds()].filter(([, telling]) => telling === "toTellOnReturn");
  if (untold.length < getLostKinds().size) setLostKinds(new Map(untold));
}

export function noteLostGain(itemId: ItemId) {
  if (getLostKinds().has(itemId)) return;
  setLostKinds(new Map(getLostKinds()).set(itemId, isAway() ? "toTellOnReturn" : "toTell"));
}

/** Puts what the activity has brought into the bags; false when there is no room for it, which is noted. */
export function storeGain(stack: ItemAmount) {
  const isStored = addItemStackToInventory(stack);
  if (!isStored) noteLostGain(stack[0]);
  return isStored;
}

/** What the player reads when this found no room. */
export function noRoomFor(itemId: ItemId) {
  return { text: inventoryFullText(), image: pictureOfItem(itemId) };
}

/** Returns how long it takes the player to read of all of them. */
function tellKinds(telling: Telling, afterMillis: number) {
  const kinds = [...getLostKinds()].filter(([, one]) => one === telling).map(([itemId]) => itemId);
  // A night brings up to thirty kinds: on their return the player still reads what their taps are answered with.
  const isGain = telling === "toTellOnReturn";
  // Only their pictures differ: a screen reader says it once, and once more on the return.
  const isKnown = !isGain && [...getLostKinds().values()].includes("told");
  for (const [place, itemId] of kinds.entries()) {
    const { text, image } = noRoomFor(itemId);
    const spoken = isKnown || place > 0 ? "" : text;
    showMessage(text, { image, spoken, isGain, afterMillis: afterMillis + place * noticeInterval });
  }
  if (kinds.length > 0) {
    setLostKinds(new Map([...getLostKinds(), ...kinds.map((itemId) => [itemId, "told"] as const)]));
  }
  return kinds.length * noticeInterval;
}

/** Tells what has just found no room, once the gains are read. Returns how long it takes; 0 when it was known. */
export function tellLostGains(afterMillis = 0) {
  return tellKinds("toTell", afterMillis);
}

/** Tells what found no room while the player was away, and would find none now either. 0 when there is nothing. */
export function tellLostGainsOnReturn() {
  // Together: one free place isn't room for each of them.
  const fitting: ItemId[] = [];
  for (const [itemId, telling] of getLostKinds()) {
    if (telling === "toTellOnReturn" && hasInventoryRoomForAll([...fitting, itemId])) fitting.push(itemId);
  }
  setLostKinds(new Map([...getLostKinds()].filter(([itemId]) => !fitting.includes(itemId))));
  return tellKinds("toTellOnReturn", 0);
}
