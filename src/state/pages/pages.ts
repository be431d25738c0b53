import type { AppState } from "../../content/pages";
import { session, sessionOfGame } from "../sessionValues";
import type { About, CardName, ScreenCall } from "./cards";

/** The page that the body of the game shows. */
export const [getCurrentPage, setCurrentPage] = session<AppState>("inventory");

/** The map of skills and places, and the entries above the last button of the navigation bar. */
export const [getPlacesMenuOpen, setPlacesMenuOpen] = sessionOfGame(false);
export const [getMoreMenuOpen, setMoreMenuOpen] = sessionOfGame(false);

/** What a tap has opened, the topmost last. */
export const [getOpenCards, setOpenCards] = sessionOfGame<readonly ScreenCall[]>([]);

/** Whether something lies over the page that the player has opened. */
export function isAnythingOpen() {
  return getOpenCards().length > 0 || getPlacesMenuOpen() || getMoreMenuOpen();
}

/** What the game tells by itself; it waits until nothing else is open. */
export const [getWaitingCards, setWaitingCards] = sessionOfGame<readonly ScreenCall[]>([]);

/** Cards that were due and closed without being settled; they come back with another page. */
export const [getPutOffCards, setPutOffCards] = sessionOfGame<readonly CardName[]>([]);

/** Tells cards apart: the same name about the same subject is the same card. */
export function cardKey({ name, subject }: ScreenCall) {
  return subject === undefined ? name : `${name} ${JSON.stringify(subject)}`;
}

function isSameCall(one: ScreenCall, other: ScreenCall) {
  return cardKey(one) === cardKey(other);
}

/** Opens a card on top of all others, as a tap does. */
export function openCard<Name extends CardName>(name: Name, ...[subject]: About<Name>) {
  const card = { name, subject } as ScreenCall;
  setOpenCards([...getOpenCards().filter((open) => !isSameCall(open, card)), card]);
}

/** Where `openScreen` leads: lines a card up behind the others that wait; raised again, it still stands there once. */
export function announceCard<Name extends CardName>(name: Name, ...[subject]: About<Name>) {
  const card = { name, subject } as ScreenCall;
  if (!getWaitingCards().some((waiting) => isSameCall(waiting, card))) {
    setWaitingCards([...getWaitingCards(), card]);
  }
}

/** Closes a card; what was under it shows again. */
export function closeCard(name: CardName) {
  const open = getOpenCards().findLastIndex((card) => card.name === name);
  const waiting = getWaitingCards().findIndex((card) => card.name === name);
  if (open >= 0) setOpenCards(getOpenCards().filter((_card, index) => index !== open));
  else if (waiting >= 0) setWaitingCards(getWaitingCards().filter((_card, index) => index !== waiting));
  else setPutOffCards([...getPutOffCards(), name]);
}
