import styles from "./tapShield.module.css";

let lastTap: { readonly clientX: number; readonly clientY: number } | undefined;
/** The tap from which an element is shielded. */
const shielded = new WeakMap<Element, typeof lastTap>();

window.addEventListener(
  "pointerdown",
  (event) => {
    lastTap = event;
  },
  { capture: true },
);

/**
 * The second tap of a double tap was meant for what was there before: for a moment, the spot of the last tap is out
 * of reach in what has come to light under the finger. A tap elsewhere counts.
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
  element.append(shield);
  // Once everything else has changed: asked before, the browser would lay out the page twice.
  queueMicrotask(() => {
    const { x, y, width, height } = shield.getBoundingClientRect();
    shield.style.translate = `${tap.clientX - x - width / 2}px ${tap.clientY - y - height / 2}px`;
  });
}
