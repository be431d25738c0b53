import { type RefObject, useEffect, useLayoutEffect, useMemo, useRef } from "react";
import { afterNextFrame } from "../afterNextFrame";
import { topElement, useWayBack } from "./useWayBack";

/** How many open frames make an element `inert`. */
const covers = new Map<Element, number>();

/** What had the focus before a frame opened. */
const openers = new WeakMap<Element, Element>();

interface ModalFrame {
  /** What Escape and going back do; without it, only what is inside closes the frame. */
  readonly goBack?: () => void;
  /** Whether a tap that met no control is one beside the content. */
  readonly isFree?: (tap: MouseEvent) => boolean;
  readonly tapBeside?: (tap: MouseEvent) => void;
}

/**
 * Makes an element the only thing that can be used among all that lies under it: what stands before it in the page is
 * `inert` until it closes, then the focus goes back to where it was.
 */
export function useModalFrame(
  frame: RefObject<HTMLElement | null>,
  behaviour: ModalFrame = {},
  isOpen = true,
) {
  const latest = useRef(behaviour);
  // Asked for before anything inside can take the focus.
  const opener = useMemo(() => (isOpen ? document.activeElement : null), [isOpen]);

  useLayoutEffect(() => {
    latest.current = behaviour;
  });
  useWayBack(frame, behaviour.goBack, isOpen);

  useLayoutEffect(() => {
    if (!isOpen) return;
    const element = frame.current as HTMLElement;
    if (opener) openers.set(element, opener);
    let covered: readonly Element[] = [];
    // The player sees first what has opened: `focus()` lays it out once more, and `inert` draws anew all that lies
    // under it.
    const stopWaiting = afterNextFrame(() => {
      if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });
      covered = elementsUnder(element);
      for (const under of covered) cover(under, 1);
    });
    return () => {
      stopWaiting();
      if (element.contains(document.activeElement)) letGoOfFocus();
      for (const under of covered) cover(under, -1);
      // Another page or card that comes in its place takes the focus by itself.
      queueMicrotask(() => goOnUnder(opener && firstOpener(opener)));
    };
  }, [frame, opener, isOpen]);

  useEffect(() => {
    if (!isOpen) return;
    const element = frame.current as HTMLElement;
    // On a wide window the game leaves the sides empty; a tap there is meant for what lies on top.
    const isAtSide = (target: Element) => target.contains(element) && topElement() === element;
    const isFree = (event: MouseEvent) =>
      event.target instanceof Element &&
      (event.target.closest("[aria-modal]") === element || isAtSide(event.target)) &&
      !event.target.closest("button, a, input, label, select, textarea") &&
      latest.current.isFree?.(event) === true;
    // A text that is marked up to the edge ends beside the card, but the tap began on it.
    let beganFree = false;
    const press = (event: MouseEvent) => {
      beganFree = isFree(event);
    };
    const release = (event: MouseEvent) => {
      if (beganFree && isFree(event)) latest.current.tapBeside?.(event);
    };
    document.addEventListener("pointerdown", press);
    document.addEventListener("click", release);
    return () => {
      document.removeEventListener("pointerdown", press);
      document.removeEventListener("click", release);
    };
  }, [frame, isOpen]);
}

/**
 * To be called before the element with the focus goes: else the browser lays out the page without it, and then again
 * with what comes in its place.
 */
export function letGoOfFocus() {
  if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
}

/** A card that was late has come in place of the frame that stood for it: both were opened by the same button. */
function firstOpener(opener: Element) {
  return opener.isConnected ? opener : (openers.get(opener) ?? opener);
}

function goOnUnder(opener: Element | null) {
  const page = document.querySelector<HTMLElement>("main");
  afterNextFrame(() => returnFocus(opener, page));
}

function returnFocus(opener: Element | null, page: HTMLElement | null) {
  if (document.activeElement !== document.body) return;
  const isWithinReach = opener?.isConnected && opener !== document.body && !opener.closest("[inert]");
  const next = isWithinReach ? opener : topElement();
  if (next instanceof HTMLElement) next.focus({ preventScroll: true });
  // What opened it may be out of reach by now, such as an entry of a closed menu.
  if (document.activeElement === document.body) page?.focus({ preventScroll: true });
}

/** All that stands open before the element in the page; messages and the like follow it and stay in use. */
function elementsUnder(element: Element) {
  const under: Element[] = [];
  for (let above: Element | null = element; above && above !== document.body; above = above.parentElement) {
    for (let other = above.previousElementSibling; other; other = other.previousElementSibling) {
      if (!other.matches("[data-closed]")) under.push(other);
    }
  }
  return under;
}

function cover(element: Element, change: 1 | -1) {
  const count = (covers.get(element) ?? 0) + change;
  element.toggleAttribute("inert", count > 0);
  if (count > 0) covers.set(element, count);
  else covers.delete(element);
}
