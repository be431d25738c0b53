import { openInventory } from "../inventory/inventoryPage";
import { fishingPage, gatheringPage, miningPage, woodcuttingPage } from "../skills/data/gatheringPages";
import {
  alchemyPage,
  carpentryPage,
  cookingPage,
  craftingPage,
  enchantingPage,
  smithingPage,
} from "../skills/data/stationPages";
import { openGatheringPage } from "../skills/openGatheringPage";
import { openStationPage } from "../skills/openStationPage";
import type { AppState } from "../state/types";
import { getCurrentPage, setCurrentPage } from "./pages";

/** What a page does when the player comes to it: it chooses what it shows, teaches, explains. */
const openings: { readonly [Page in AppState]?: () => void } = {
  woodcutting: () => openGatheringPage(woodcuttingPage),
  mining: () => openGatheringPage(miningPage),
  fishing: () => openGatheringPage(fishingPage),
  gathering: () => openGatheringPage(gatheringPage),
  smithing: () => openStationPage(smithingPage),
  cooking: () => openStationPage(cookingPage),
  alchemy: () => openStationPage(alchemyPage),
  carpentry: () => openStationPage(carpentryPage),
  crafting: () => openStationPage(craftingPage),
  enchanting: () => openStationPage(enchantingPage),
  inventory: openInventory,
};

export function openPage(page: AppState) {
  setCurrentPage(page);
  openings[page]?.();
}

/** Whoever is there already stays with what the page shows. */
export function goToPage(page: AppState) {
  if (getCurrentPage() !== page) openPage(page);
}
