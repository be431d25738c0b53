/** Lays out what React draws but hides: otherwise it takes no place, and half of the work is left for later. */
export function layOutHidden(view: HTMLElement) {
  view.style.removeProperty("display");
  // Asked for something inside, the browser lays that out even where it wouldn't be seen.
  view.firstElementChild?.getBoundingClientRect();
}
