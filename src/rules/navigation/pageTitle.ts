/*
 * Finds the translated title of a page and the seasonal event played on it, both by looking the
 * page up in fixed data.
 */
import { allSeasonalEvents } from "../../content/events/seasonalEvents";
import type { AppState } from "../../content/pages";
import { translateText } from "../../text/translate";

/**
 * The mapped type demands a title for each page, so a new page without one fails to compile.
 */
const titles: { readonly [Page in AppState]: string } = {
  woodcutting: "Woodcutting",
  mining: "Mining",
  fishing: "Fishing",
  gathering: "Gathering",
  smithing: "Smithing",
  cooking: "Cooking",
  crafting: "Crafting",
  alchemy: "Alchemy",
  carpentry: "Carpentry",
  enchanting: "Enchanting",
  combat: "Combat",
  inventory: "Inventory",
  equipment: "Equipment",
  community: "Community",
  home: "Homestead",
  trading: "Trading",
  journal: "Journal",
  shop: "Shop",
  bear_game: "Bear Game",
  bloom_festival: "Bloom Festival",
  creek_to_coast: "Creek to Coast",
  mountain_expedition: "Mountain Expedition",
  debug_items: "Inventory",
  debug_quests: "Inventory",
};

/** The seasonal event that is played on the page. */
export function eventOfPage(page: AppState) {
  // Undefined for a page that belongs to no event.
  return allSeasonalEvents.find((event) => event.page === page);
}

/** What the page is called, in the player's language. */
export function pageTitle(page: AppState) {
  // Translated at the call rather than when the table is built.
  return translateText(titles[page]);
}
