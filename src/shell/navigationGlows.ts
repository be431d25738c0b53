/*
 * Decides whether the buttons of the navigation draw attention, and in which colour. The glow
 * functions ask quests, combat, home and tutorial for their state and return a colour, or
 * undefined for no glow; they change nothing. Where several reasons hold at once, the order of the
 * checks decides which colour wins. The menu's glow gathers reasons from the pages behind it, so a
 * new reason for one of those pages may have to be added there as well.
 */
import { isDeepWaterNew } from "../combat/isDeepWaterNew";
import { shouldShowEquipHint } from "../inventory/equipHint";
import { isFoodMissed } from "../inventory/foodChoice";
import { tidekeeper } from "../items/data/ids";
import { dreamChestColour } from "../items/dreamChestColour";
import { isExpeditionsEchoOpen } from "../player/activity/echoPreparation";
import { playerOwnsItem } from "../player/bags/ownership";
import { isQuestCompleted } from "../player/knowledge/questProgress";
import { currentTutorialStep } from "../player/knowledge/tutorialStep";
import { skillsAtMaxLevel } from "../player/levels/levels";
import { getCurrentPage, getPlacesMenuOpen } from "../state/pages";
import {
  getBedRewardLevelOutstanding,
  getHasSeenPlayAgainScreen,
  getHasSeenPotionManager,
  getHasSeenTradeScreenHelp,
} from "../state/values";
import { outstandingBedRewardItem } from "../town/home/outstandingBedReward";
import { questClearingSpaces } from "../town/quests/data/questIds";
import { isTradingUnlocked } from "../town/trading/tradePrices";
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
  // All four must hold; having seen the screen, owning the item or being in an echo is enough to
  // silence it.
  return (
    skillsAtMaxLevel() &&
    !getHasSeenPlayAgainScreen() &&
    !playerOwnsItem(tidekeeper) &&
    !isExpeditionsEchoOpen()
  );
}

/** The colour of the chest that waits at home; nobody sleeps there during an expedition's echo. */
function dreamChestGlow() {
  const chest = outstandingBedRewardItem();
  return chest === undefined || isExpeditionsEchoOpen() ? undefined : dreamChestColour(chest);
}

export function combatGlow() {
  if (getCurrentPage() === "combat") return undefined;
  // The hint outranks the news: if both hold, the glow is yellow.
  if (shouldHighlightCombatForBattleBasics()) return glowOfHint;
  return isDeepWaterNew() ? glowOfNews : undefined;
}

export function equipmentGlow() {
  if (getCurrentPage() === "equipment") return undefined;
  if (shouldShowEquipHint()) return glowOfHint;
  return isQuestCompleted(questClearingSpaces) && !getHasSeenPotionManager() ? glowOfReady : undefined;
}

export function skillsMenuGlow() {
  // From the most to the least urgent: a quest to hand in, news from home, the chest, then hints.
  if (anyQuestReadyToHandIn()) return glowOfReady;
  if (homesteadNewsPending() && !getPlacesMenuOpen()) return glowOfNews;
  // An outstanding reward ends the search here, so the hints below have no say until it is taken;
  // during an echo they do.
  if (getBedRewardLevelOutstanding() > 0 && !isExpeditionsEchoOpen()) return dreamChestGlow();
  const step = currentTutorialStep();
  // An unviewed quest counts only once the tutorial is completed, while the journal's own glow
  // shows it regardless.
  const isHint =
    step === "select_skills_menu" ||
    (step === "completed" && hasUnviewedAvailableQuest()) ||
    tradingIsNew() ||
    cookingGlow() !== undefined;
  return isHint ? glowOfHint : undefined;
}

/** Whoever lost a fight without food learns where it comes from. */
export function cookingGlow() {
  // On the cooking page itself the hint goes out, and with it this reason for the menu's glow.
  return isFoodMissed() && getCurrentPage() !== "cooking" ? glowOfHint : undefined;
}

export function tradingIsNew() {
  return !getHasSeenTradeScreenHelp() && isTradingUnlocked();
}

export function journalGlow() {
  if (anyQuestReadyToHandIn()) return glowOfReady;
  return hasUnviewedAvailableQuest() ? glowOfHint : undefined;
}

export function homesteadGlow() {
  // An echo silences news from home too, not only the chest.
  if (isExpeditionsEchoOpen()) return undefined;
  if (homesteadNewsPending()) return glowOfNews;
  // The suffix is an alpha value: #33ff33 would become #33ff33bb, about 73 % opaque.
  const chest = dreamChestGlow();
  // Softer than news.
  return chest && `${chest}bb`;
}
