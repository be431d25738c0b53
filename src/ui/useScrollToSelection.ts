import { useLayoutEffect, useRef } from "react";

/**
 * For the row that a long list shall show as it opens. `alignment` says where in the list it comes to
 * stand: 0 at the top, 0.5 in the middle.
 */
export function useScrollToSelection<Row extends HTMLElement>(alignment = 0.5) {
  const row = useRef<Row>(null);
  useLayoutEffect(() => {
    const list = row.current && scrollerOf(row.current);
    if (!row.current || !list) return;
    const { top, height } = row.current.getBoundingClientRect();
    const above = top - list.getBoundingClientRect().top - list.clientTop;
    list.scrollTop += above - (list.clientHeight - height) * alignment;
  }, [alignment]);
  return row;
}

function scrollerOf(row: HTMLElement) {
  for (let above = row.parentElement; above; above = above.parentElement) {
    if (/auto|scroll/.test(getComputedStyle(above).overflowY)) return above;
  }
  return undefined;
}
