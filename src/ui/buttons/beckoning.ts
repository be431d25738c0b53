import type { SignName } from "../pictures/signs";

/** Marks a button that glows, by its sign. */
export function beckons(sign: SignName | undefined) {
  return { "data-beckons": sign };
}

/** The glowing button with one of these signs that lies at this spot, whatever covers it. */
export function beckoningButton(signs: readonly SignName[], { clientX, clientY }: MouseEvent) {
  return [...document.querySelectorAll<HTMLElement>("[data-beckons]")].find((button) => {
    const { left, right, top, bottom } = button.getBoundingClientRect();
    const isThere = clientX >= left && clientX <= right && clientY >= top && clientY <= bottom;
    return isThere && signs.some((sign) => sign === button.dataset.beckons);
  });
}
