import { useEffect } from "react";

const takers = "button, a, input, label, select, textarea, [aria-modal], [role=status]";

/** Runs on a tap that no control and no overlay takes. */
export function useFreeTap(act: () => void) {
  useEffect(() => {
    const tap = ({ target }: MouseEvent) => {
      if (!(target instanceof Element) || target.closest(takers)) return;
      // On a wide window, a tap beside the game is for the open overlay.
      if (!target.querySelector("[aria-modal]")) act();
    };
    // `capture`: the control's own handler may take the tapped sign out of it.
    window.addEventListener("click", tap, { capture: true });
    return () => window.removeEventListener("click", tap, { capture: true });
  }, [act]);
}
