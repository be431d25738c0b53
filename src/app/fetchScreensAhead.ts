import { namedViews, pageScreens } from "./screens";

/** Fetches all pages and cards, so that each is there at the first tap, without a connection too. */
export async function fetchScreensAhead() {
  // Pages first: nobody opens a card before a page.
  for (const views of [pageScreens, namedViews]) {
    await Promise.allSettled(Object.values(views).map((view) => view.fetch()));
  }
}
