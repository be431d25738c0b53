import { type RefObject, useLayoutEffect, useRef } from "react";
import { catchBack } from "../../device/browser/catchBack";

type Close = (() => void) | undefined;

/** Each element that lies open over the page, and what closes it. */
const openElements = new Map<Element, RefObject<Close>>();
let leaveBackFree = () => {};

/**
 * Lets the Escape key and the phone's way back close the element while it lies on top. Without `close`, only what
 * is inside does.
 */
export function useWayBack(element: RefObject<Element | null>, close: Close, isOpen = true) {
  const latest = useRef(close);
  useLayoutEffect(() => {
    latest.current = close;
  });
  useLayoutEffect(() => {
    const opened = element.current;
    if (!opened || !isOpen) return;
    openElements.set(opened, latest);
    watchWayBack();
    return () => {
      openElements.delete(opened);
      watchWayBack();
    };
  }, [element, isOpen]);
}

/** The open element that nothing covers: those that follow in the page lie over those before. */
export function topElement() {
  return [...openElements.keys()]
    .filter((element) => !element.closest("[inert]"))
    .sort((one, other) => (one.compareDocumentPosition(other) & Node.DOCUMENT_POSITION_FOLLOWING ? -1 : 1))
    .at(-1);
}

function closeTopElement() {
  const top = topElement();
  const close = top && openElements.get(top)?.current;
  close?.();
  return close !== undefined;
}

function watchWayBack() {
  leaveBackFree();
  document.removeEventListener("keydown", onKey);
  if (openElements.size === 0) {
    leaveBackFree = () => {};
    return;
  }
  leaveBackFree = catchBack(onBack);
  document.addEventListener("keydown", onKey);
}

/** Where it closes nothing, such as a question that has to be answered, the next one leaves: nobody is held. */
function onBack() {
  if (closeTopElement()) watchWayBack();
}

function onKey(event: KeyboardEvent) {
  if (event.key !== "Escape" || event.defaultPrevented) return;
  event.preventDefault();
  closeTopElement();
}
