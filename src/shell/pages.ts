import type { AppState } from "../state/types";
import { session } from "../state/valueTable";

/** A page, card or panel by its name; the subject says about what it is. */
export interface ScreenCall {
  readonly name: string;
  readonly subject?: number | string;
}

/** The page that the body of the game shows. */
export const [getCurrentPage, setCurrentPage] = session<AppState>("inventory");

/** A page laid over the body: a menu, a list, a chooser. */
export const [getOverlayPage, setOverlayPage] = session<ScreenCall | undefined>(undefined);

/** The card of one item, laid over the page that opened it. */
export const [getItemDetailOverlay, setItemDetailOverlay] = session<ScreenCall | undefined>(undefined);

/** The six columns of skills and places, the rest of the navigation bar, and the levels of all skills. */
export const [getPlacesMenuOpen, setPlacesMenuOpen] = session(false);
export const [getMoreMenuOpen, setMoreMenuOpen] = session(false);
export const [getSkillsProgressOpen, setSkillsProgressOpen] = session(false);

/** What a tap has opened, the topmost last. */
export const [getOpenCards, setOpenCards] = session<readonly ScreenCall[]>([]);

/** What the game tells by itself; it waits until nothing else is open. */
export const [getWaitingCards, setWaitingCards] = session<readonly ScreenCall[]>([]);

function isSameCall(one: ScreenCall, other: ScreenCall) {
  return one.name === other.name && one.subject === other.subject;
}

/** Opens a card on top of all others, as a tap does. */
export function openCard(name: string, subject?: number | string) {
  const card = { name, subject };
  setOpenCards([...getOpenCards().filter((open) => !isSameCall(open, card)), card]);
}

/** Lines a card up behind the others that wait; raised again, it still stands there once. */
export function announceCard(name: string, subject?: number | string) {
  const card = { name, subject };
  if (!getWaitingCards().some((waiting) => isSameCall(waiting, card))) {
    setWaitingCards([...getWaitingCards(), card]);
  }
}

/** The card that the player sees now: the last one opened, else the first that waits. */
export function topCard(): ScreenCall | undefined {
  return getOpenCards().at(-1) ?? getWaitingCards()[0];
}

/** Closes a card; what was under it shows again. */
export function closeCard(name: string) {
  setOpenCards(getOpenCards().filter((card) => card.name !== name));
  const waiting = getWaitingCards().findIndex((card) => card.name === name);
  if (waiting >= 0) setWaitingCards(getWaitingCards().filter((_card, index) => index !== waiting));
}
