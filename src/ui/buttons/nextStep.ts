import { afterNextFrame } from "../afterNextFrame";
import { topElement } from "../overlays/useWayBack";

const steps = "[data-next-step]";

/**
 * Marks what comes in the place of buttons that a tap on one of them takes away, such as the choices of an event:
 * keyboards and screen readers go on from there.
 */
export function nextStep(label: string) {
  return { "data-next-step": true, role: "group", tabIndex: -1, "aria-label": label };
}

/** Gives the focus of a tapped button that is gone to what has taken its place. */
export function watchGoneButtons() {
  const follow = (event: MouseEvent) => {
    const path = event.composedPath().filter((one) => one instanceof HTMLElement);
    // By then, a page or card that opens or closes has seen to its own focus.
    afterNextFrame(() => afterNextFrame(() => goOnFrom(path)));
  };
  window.addEventListener("click", follow);
  return () => window.removeEventListener("click", follow);
}

const isUsable = (element: Element) => element.isConnected && !element.closest("[inert]");

/** The path leads from the button up to the page. */
function goOnFrom(path: readonly HTMLElement[]) {
  const [button] = path;
  if (document.activeElement !== document.body || !button || isUsable(button)) return;
  // What has opened meanwhile lies over the places that hold it, and keeps the focus.
  const top = topElement();
  const isCovered = (place: Element) => place !== top && top?.matches("[aria-modal]") && place.contains(top);
  for (const place of path.filter((one) => isUsable(one) && !isCovered(one))) {
    const next = [...place.querySelectorAll<HTMLElement>(steps)].find(isUsable);
    const taker = next ?? (place.matches(`${steps}, main, [aria-modal]`) ? place : undefined);
    if (taker) return taker.focus({ preventScroll: true });
  }
}
