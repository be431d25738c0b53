/*
 * Tests an item against a table row: each condition given must hold, and a row without conditions
 * fits every item.
 */
import { listMatchesItem } from "../records/itemMatches";
import type { ItemTest } from "./data/infoTable";
import type { ItemDefinition } from "./types";

/** Whether a row of a table is about the item. */
export function passesItemTest(item: ItemDefinition, { is, matches, except, kind, project }: ItemTest) {
  // An empty `is` list still counts as a condition and fits nothing; likewise a `project` of 0 is
  // compared, not skipped.
  return (
    (!is || is.includes(item.id)) &&
    (!matches || listMatchesItem(matches, item.id)) &&
    (!except || !listMatchesItem(except, item.id)) &&
    (!kind || item.kind === kind) &&
    (project === undefined || (item.kind === "townBuilding" && item.infrastructure === project))
  );
}
