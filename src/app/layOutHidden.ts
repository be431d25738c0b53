/** Lays out a view in a hidden `Activity`: its `display: none` would leave half of the work for later. */
export function layOutHidden(view: HTMLElement) {
  view.style.removeProperty("display");
  // `getBoundingClientRect` of something inside makes the browser lay that out, though it can't be seen.
  view.firstElementChild?.getBoundingClientRect();
}
