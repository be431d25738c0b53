import styles from "./tapShield.module.css";

let lastTap: { readonly clientX: number; readonly clientY: number } | undefined;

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
  if (!lastTap) return;
  const shield = document.createElement("button");
  // Takes taps, hands none on, and is neither read out nor reached by keys.
  shield.disabled = true;
  shield.ariaHidden = "true";
  shield.className = styles.shield ?? "";
  shield.addEventListener("animationend", () => shield.remove());
  element.append(shield);
  const { x, y, width, height } = shield.getBoundingClientRect();
  shield.style.translate = `${lastTap.clientX - x - width / 2}px ${lastTap.clientY - y - height / 2}px`;
}
