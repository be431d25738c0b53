import { infrastructureTiers } from "../../../catalogue/infrastructureTiers";
import { itemForId } from "../../../catalogue/itemLookup";
import { musicTrackHistoryAgain } from "../../../content/audio/ids";
import { bagSlots } from "../../../content/inventory/bagSlots";
import {
  alchemyChairSlot,
  alchemyTableSlot,
  bedSlot,
  cookingChairSlot,
  cookingTableSlot,
  craftingChairSlot,
  craftingTableSlot,
  houseSlot,
  smithingChairSlot,
  smithingTableSlot,
} from "../../../content/inventory/ids";
import {
  applePie,
  azuriteLantern,
  elderwoodBed,
  elderwoodLodge,
  enchantWeaponForestForce,
  largeBag,
  mapleTable,
  miniMasteryPotion,
  oil,
  redFirChair,
} from "../../../content/items/ids";
import type { ItemAmount, ItemId } from "../../../content/items/types";
import {
  legacyArithmometer,
  legacyBuildingCodes,
  legacyElectricity,
  legacyHomesteading,
  legacyTelegraph,
} from "../../../content/progression/ids";
import { allInfrastructureProjects } from "../../../content/town/projects";
import { questCitizenInvolvement, questWelcomeHome } from "../../../content/town/quests/ids";
import { bagInSlot, isBagKind, setBagInSlot } from "../../../player/bags/bagContents";
import { addItemStackToInventory } from "../../../player/bags/bags";
import { grantSteamboatDugouts } from "../../../player/gear/dugouts";
import { markQuestCompleted, markQuestViewed } from "../../../player/knowledge/questProgress";
import { xpForFractionalLevel } from "../../../player/levels/levels";
import { perkLevel } from "../../../player/levels/perks";
import { simulationAwareNowMillis } from "../../../state/gameClock";
import { resetGameState } from "../../../state/gameLoop";
import { showMessage } from "../../../state/notices";
import { setOpenCards } from "../../../state/pages/pages";
import { replaceGame } from "../../../state/replaceGame";
import {
  getNumTimesRestartedGame,
  setEquippedItemId,
  setInfrastructureProgress,
  setNumTimesRestartedGame,
  setSawmillLastCollectionMillis,
} from "../../../state/values";
import { translateText } from "../../../text/translate";
import { announceAudioTrack } from "../../audio/music";
import { inheritedStacks, rememberStartOver, setChosenStacks, startOverAvailable } from "./startOverFlow";

/** The house and what stands in it, each in its place. */
const homestead: readonly (readonly [item: ItemId, ...slots: readonly number[]])[] = [
  [elderwoodLodge, houseSlot],
  [elderwoodBed, bedSlot],
  [redFirChair, craftingChairSlot, smithingChairSlot, cookingChairSlot, alchemyChairSlot],
  [mapleTable, craftingTableSlot, smithingTableSlot, cookingTableSlot, alchemyTableSlot],
];

/** A quest whose gift the legacy brings; the journal has nothing new to tell about it. */
function settleQuest(quest: number) {
  markQuestCompleted(quest);
  markQuestViewed(quest);
}

function grantHomestead() {
  for (const [item, ...slots] of homestead) for (const slot of slots) setEquippedItemId(slot, item);
  settleQuest(questWelcomeHome);
  const bag = itemForId(largeBag);
  for (const { id, isBoxSlot } of bagSlots) {
    if (!isBoxSlot && !bagInSlot(id) && isBagKind(bag)) setBagInSlot(id, bag);
  }
  addItemStackToInventory([applePie, 99]);
}

function grantFirstBuildings() {
  settleQuest(questCitizenInvolvement);
  for (const { id } of allInfrastructureProjects) {
    const first = infrastructureTiers(id)[0];
    if (first) setInfrastructureProgress(id, xpForFractionalLevel(first.infrastructureLevel));
  }
}

/** What legacies put into the hands of whoever begins a run, in this order. */
const grants: readonly (readonly [legacy: number, grant: () => void])[] = [
  [
    legacyElectricity,
    () => {
      addItemStackToInventory([oil, 500]);
      addItemStackToInventory([azuriteLantern, 1]);
    },
  ],
  [legacyHomesteading, grantHomestead],
  [legacyBuildingCodes, grantFirstBuildings],
  [legacyTelegraph, () => addItemStackToInventory([enchantWeaponForestForce, 1])],
  [legacyArithmometer, () => addItemStackToInventory([miniMasteryPotion, 10])],
];

function beginNextRun(carriedStacks: readonly ItemAmount[]) {
  resetGameState({ keepProgressAcrossRuns: true, carriedStacks });
  // `loadSteamboatDugouts` gives them only once in a game's life.
  grantSteamboatDugouts();
  for (const stack of carriedStacks) addItemStackToInventory(stack);
  for (const [legacy, grant] of grants) if (perkLevel(legacy) > 0) grant();
  setSawmillLastCollectionMillis(simulationAwareNowMillis());
  setNumTimesRestartedGame(getNumTimesRestartedGame() + 1);
}

/**
 * Begins the next run with the stacks of these items. Answers once it is on disk; until then, and when that
 * fails, the old run is the one that counts.
 */
export async function confirmRestart(chosenItems: readonly ItemId[]): Promise<boolean> {
  let isBegun = false;
  setChosenStacks(chosenItems);
  const showLastStep = rememberStartOver();
  const isKept = await replaceGame(() => {
    // A second tap waits until the first one's run is there.
    isBegun = startOverAvailable();
    if (!isBegun) return;
    beginNextRun(inheritedStacks());
    // The player is to see that something is under way.
    showLastStep();
  });
  if (!isBegun) return false;
  if (!isKept) {
    showLastStep();
    showMessage(translateText("there was an error"));
    return false;
  }
  setOpenCards([]);
  showMessage(translateText("thanks for playing :)"));
  announceAudioTrack(musicTrackHistoryAgain);
  return true;
}
