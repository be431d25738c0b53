/*
 * Gathers the town buildings that belong to one project and ranks them by their level.
 */
import { townBuildings } from "../content/items/itemSets";
import type { ItemDefinition, TownBuilding } from "../content/items/types";
import { itemForId } from "./itemLookup";

function isTownBuilding(item: ItemDefinition | undefined): item is TownBuilding {
  return item?.kind === "townBuilding";
}

/** The tiers of a project, the first one first. */
export function infrastructureTiers(project: number): readonly TownBuilding[] {
  // `sort` works in place, but on the new array from `filter`, so `townBuildings` keeps its order.
  return townBuildings
    .map(itemForId)
    .filter(isTownBuilding)
    .filter(({ infrastructure }) => infrastructure === project)
    .sort((one, other) => one.infrastructureLevel - other.infrastructureLevel);
}
