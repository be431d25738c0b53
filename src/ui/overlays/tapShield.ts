import styles from "./tapShield.module.css";

/** Where the last tap fell, from the corner of the game's frame. */
let lastTap: { readonly x: number; readonly y: number } | undefined;
/** The tap from which an element is shielded. */
const shielded = new WeakMap<Element, typeof lastTap>();

/** Asks where the frame is before a tap changes anything: afterwards, the browser would lay out the page for it. */
export function watchTaps(frame: Element) {
  const remember = ({ clientX, clientY }: PointerEvent) => {
    const { x, y } = frame.getBoundingClientRect();
    lastTap = { x: clientX - x, y: clientY - y };
  };
  window.addEventListener("pointerdown", remember, { capture: true });
  return () => window.removeEventListener("pointerdown", remember, { capture: true });
}

/**
 * The second tap of a double tap was meant for what was there before: for a moment, the spot of the last tap is out
 * of reach in what has come to light under the finger. A tap elsewhere counts. Nothing between the element and the
 * game's frame may hold fixed elements, as a size container does.
 */
export function shieldFromSecondTap(element: Element) {
  const tap = lastTap;
  if (!tap || shielded.get(element) === tap) return;
  shielded.set(element, tap);
  const shield = document.createElement("button");
  // Takes taps, hands none on, and is neither read out nor reached by keys.
  shield.disabled = true;
  shield.ariaHidden = "true";
  shield.className = styles.shield ?? "";
  shield.addEventListener("animationend", () => shield.remove());
  shield.style.translate = `calc(${tap.x}px - 50%) calc(${tap.y}px - 50%)`;
  element.append(shield);
}

/** What closes but stays drawn would keep its shield until it opens again. */
export function dropShield(element: Element) {
  element.querySelector(`:scope > .${styles.shield}`)?.remove();
}
