import { listMatchesItem } from "../../catalogue/itemMatches";
import type { ItemTest } from "../../content/items/infoTable";
import type { ItemDefinition } from "../../content/items/types";

/** Whether a row of a table is about the item. */
export function passesItemTest(item: ItemDefinition, { is, matches, except, kind, project }: ItemTest) {
  return (
    (!is || is.includes(item.id)) &&
    (!matches || listMatchesItem(matches, item.id)) &&
    (!except || !listMatchesItem(except, item.id)) &&
    (!kind || item.kind === kind) &&
    (project === undefined || (item.kind === "townBuilding" && item.infrastructure === project))
  );
}
