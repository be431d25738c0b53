/*
 * Maps pages to the action that runs when the player arrives there. Gathering and station skills
 * share one opener each and differ only in the page description passed to it, while other pages
 * bring their own function. Pages with nothing to do on arrival, such as the journal, have no
 * entry.
 */
import { fishingPage, gatheringPage, miningPage, woodcuttingPage } from "../../content/skills/gatheringPages";
import {
  alchemyPage,
  carpentryPage,
  cookingPage,
  craftingPage,
  enchantingPage,
  smithingPage,
} from "../../content/skills/stationPages";
import type { PageOpenings } from "../../state/pages/selectPage";
import { getHasSeenTradeScreenHelp } from "../../state/values";
import { openCombatPage } from "../combat/combatPage";
import { openBearGamePage } from "../events/bear/bearPlay";
import { openScreenHelp } from "../help/openScreenHelp";
import { openHomePage } from "../home/homestead";
import { openInventory } from "../inventory/inventoryPage";
import { openGatheringPage } from "../skills/page/openGatheringPage";
import { openStationPage } from "../skills/page/openStationPage";
import { openTownPage } from "../skills/page/townPage";
import { openTradingPage } from "../town/trading/tradingPage";

/** What each page does when the player comes to it. */
export const pageOpenings: PageOpenings = {
  // Wrapped in a function so that the opener runs on arrival, not while this table is being built.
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
  community: openTownPage,
  combat: openCombatPage,
  inventory: openInventory,
  bear_game: openBearGamePage,
  home: openHomePage,
  trading: () => {
    openTradingPage();
    // Comes after the page's own opening. The flag is only read here, so the help returns at each
    // visit until it is set elsewhere.
    if (!getHasSeenTradeScreenHelp()) openScreenHelp("trading");
  },
};
