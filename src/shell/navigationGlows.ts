import { isDeepWaterNew } from "../combat/isDeepWaterNew";
import { currentTutorialStep } from "../help/tutorialStep";
import { shouldShowEquipHint } from "../inventory/equipHint";
import { playerOwnsItem } from "../inventory/ownership";
import { tidekeeper } from "../items/data/ids";
import { dreamChestColour } from "../items/dreamChestColour";
import { skillsAtMaxLevel } from "../progression/levels";
import {
  getBedRewardLevelOutstanding,
  getExpeditionsEchoStartMillis,
  getHasSeenPlayAgainScreen,
  getHasSeenPotionManager,
  getHasSeenTradeScreenHelp,
} from "../state/values";
import { questClearingSpaces } from "../town/data/questIds";
import { outstandingBedRewardItem } from "../town/outstandingBedReward";
import { isQuestCompleted } from "../town/questProgress";
import { isTradingUnlocked } from "../town/tradePrices";
import { getCurrentPage, getPlacesMenuOpen } from "./pages";
import {
  anyQuestReadyToHandIn,
  hasUnviewedAvailableQuest,
  homesteadNewsPending,
  shouldHighlightCombatForBattleBasics,
} from "./questNews";

/** Something that the player hasn't seen. */
export const glowOfNews = "#ff41e7";
/** Something that only waits to be taken, or a first visit. */
export const glowOfReady = "#33ff33";
/** The next step, or a hint. */
export const glowOfHint = "#ffff00";

/** Whether starting over has become worth a thought. */
export function settingsAttention() {
  return (
    skillsAtMaxLevel() &&
    !getHasSeenPlayAgainScreen() &&
    !playerOwnsItem(tidekeeper) &&
    getExpeditionsEchoStartMillis() === undefined
  );
}

/** The colour of the chest that waits at home; nobody sleeps there during an expedition's echo. */
function dreamChestGlow() {
  const chest = outstandingBedRewardItem();
  return chest === undefined || getExpeditionsEchoStartMillis() !== undefined
    ? undefined
    : dreamChestColour(chest);
}

export function combatGlow() {
  if (getCurrentPage() === "combat") return undefined;
  if (shouldHighlightCombatForBattleBasics()) return glowOfHint;
  return isDeepWaterNew() ? glowOfNews : undefined;
}

export function equipmentGlow() {
  if (getCurrentPage() === "equipment") return undefined;
  if (shouldShowEquipHint()) return glowOfHint;
  return isQuestCompleted(questClearingSpaces) && !getHasSeenPotionManager() ? glowOfReady : undefined;
}

export function skillsMenuGlow() {
  if (anyQuestReadyToHandIn()) return glowOfReady;
  if (homesteadNewsPending() && !getPlacesMenuOpen()) return glowOfNews;
  if (getBedRewardLevelOutstanding() > 0 && getExpeditionsEchoStartMillis() === undefined)
    return dreamChestGlow();
  const step = currentTutorialStep();
  const isHint =
    step === "select_skills_menu" || (step === "completed" && hasUnviewedAvailableQuest()) || tradingIsNew();
  return isHint ? glowOfHint : undefined;
}

export function tradingIsNew() {
  return !getHasSeenTradeScreenHelp() && isTradingUnlocked();
}

export function journalGlow() {
  if (anyQuestReadyToHandIn()) return glowOfReady;
  return hasUnviewedAvailableQuest() ? glowOfHint : undefined;
}

export function homesteadGlow() {
  if (getExpeditionsEchoStartMillis() !== undefined) return undefined;
  if (homesteadNewsPending()) return glowOfNews;
  const chest = dreamChestGlow();
  // Softer than news.
  return chest && `${chest}bb`;
}
