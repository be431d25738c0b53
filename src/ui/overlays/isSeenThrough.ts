import type { RefObject } from "react";

const pictures = "img, svg, canvas, video";

/** Whether the dimmed page shows at this spot: nothing that the frame holds is painted there. */
export function isSeenThrough(frame: RefObject<Element | null>, { clientX, clientY }: MouseEvent) {
  const inside = document
    .elementsFromPoint(clientX, clientY)
    .filter((element) => element !== frame.current && frame.current?.contains(element));
  return !inside.some(isPainted);
}

function isPainted(element: Element) {
  const { backgroundColor, backgroundImage } = getComputedStyle(element);
  return element.matches(pictures) || backgroundColor !== "rgba(0, 0, 0, 0)" || backgroundImage !== "none";
}
