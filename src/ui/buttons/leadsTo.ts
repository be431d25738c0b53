import type { AppState } from "../../state/types";

/** Marks a button that opens a page, so that the page is drawn while the finger still lies on it. */
export function leadsTo(page: AppState | undefined) {
  return { "data-leads-to": page };
}

/** The page that a press on this element is about to open. */
export function pageBehind(element: Element) {
  return element.closest<HTMLElement>("[data-leads-to]")?.dataset.leadsTo as AppState | undefined;
}
