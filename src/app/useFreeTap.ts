import { type RefObject, useEffect } from "react";

const controls = "button, a, input, label, select, textarea";

/** Runs on a tap inside the element that no control takes, and on Escape when no overlay takes it. */
export function useFreeTap(element: RefObject<HTMLElement | null>, act: () => void) {
  useEffect(() => {
    const tap = ({ target }: MouseEvent) => {
      if (!(target instanceof Element) || !element.current?.contains(target)) return;
      if (!target.closest(`${controls}, [aria-modal]`)) act();
    };
    const leave = (event: KeyboardEvent) => {
      if (event.key === "Escape" && !event.defaultPrevented) act();
    };
    window.addEventListener("click", tap);
    window.addEventListener("keydown", leave);
    return () => {
      window.removeEventListener("click", tap);
      window.removeEventListener("keydown", leave);
    };
  }, [element, act]);
}
