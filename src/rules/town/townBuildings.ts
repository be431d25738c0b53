import { itemForId } from "../../catalogue/itemLookup";
import { hemlockTownHall, mapleBank, mapleLibrary, oakLibrary, redFirWeir } from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import { meetsRequiredLevel } from "./infrastructure";

function isBuilt(building: ItemId) {
  const item = itemForId(building);
  return item?.kind === "townBuilding" && meetsRequiredLevel(item);
}

/** It opens the daily vote. */
export function isHemlockTownHallBuilt() {
  return isBuilt(hemlockTownHall);
}

/** It opens the gathering at Pechugh Bay. */
export function isOakLibraryBuilt() {
  return isBuilt(oakLibrary);
}

/** It opens the Town Orchard. */
export function isMapleLibraryBuilt() {
  return isBuilt(mapleLibrary);
}

/** It opens the Town Weir. */
export function isRedFirWeirBuilt() {
  return isBuilt(redFirWeir);
}

/** It opens the bank. */
export function isMapleBankBuilt() {
  return isBuilt(mapleBank);
}
