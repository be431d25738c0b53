/*
 * Decides which buttons of the navigation draw attention, and in what colour. The glow functions
 * return a tone, or undefined for no glow, and their early returns set the priority: the first
 * condition that holds wins. The button of the skills menu gathers news that lies behind it, so it
 * reuses the checks for cooking, trading, the homestead and quests. Nothing is stored here; the
 * answers follow from the state at each call.
 */
import { tidekeeper } from "../../content/items/ids";
import { questClearingSpaces } from "../../content/town/quests/ids";
import { isExpeditionsEchoOpen } from "../../player/activity/echoPreparation";
import { playerOwnsItem } from "../../player/bags/ownership";
import { isQuestCompleted } from "../../player/knowledge/questProgress";
import { currentTutorialStep } from "../../player/knowledge/tutorialStep";
import { skillsAtMaxLevel } from "../../player/levels/levels";
import { getCurrentPage, getPlacesMenuOpen } from "../../state/pages/pages";
import {
  getBedRewardLevelOutstanding,
  getHasSeenPlayAgainScreen,
  getHasSeenPotionManager,
  getHasSeenTradeScreenHelp,
} from "../../state/values";
import { tones } from "../../text/colours";
import { isDeepWaterNew } from "../combat/isDeepWaterNew";
import { dreamChestColour } from "../descriptions/dreamChestColour";
import { outstandingBedRewardItem } from "../home/outstandingBedReward";
import { shouldShowEquipHint } from "../inventory/equipHint";
import { foodCandidates, isFoodMissed } from "../inventory/foodChoice";
import { isTradingUnlocked } from "../town/trading/tradePrices";
import {
  anyQuestReadyToHandIn,
  hasUnviewedAvailableQuest,
  homesteadNewsPending,
  shouldHighlightCombatForBattleBasics,
} from "./questNews";

/** Whether starting over has become worth a thought. */
export function settingsAttention() {
  // An expedition's echo silences this, as does owning the item or having seen the screen once.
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
  // A page that is already open needs no glow to lead there.
  if (getCurrentPage() === "combat") return undefined;
  if (shouldHighlightCombatForBattleBasics()) return tones.hint;
  return isDeepWaterNew() ? tones.news : undefined;
}

export function equipmentGlow() {
  if (getCurrentPage() === "equipment") return undefined;
  if (shouldShowEquipHint()) return tones.hint;
  // Only reached without an equip hint, so the hint's colour outranks this one.
  return isQuestCompleted(questClearingSpaces) && !getHasSeenPotionManager() ? tones.good : undefined;
}

export function skillsMenuGlow() {
  if (anyQuestReadyToHandIn()) return tones.good;
  // With the places menu open this is passed over, and the checks below decide instead.
  if (homesteadNewsPending() && !getPlacesMenuOpen()) return tones.news;
  // Ends the search while a bed reward is outstanding, so the hints below wait until it is taken.
  if (getBedRewardLevelOutstanding() > 0 && !isExpeditionsEchoOpen()) return dreamChestGlow();
  const step = currentTutorialStep();
  // An unread quest counts only after the tutorial, so that it doesn't distract from the lesson's
  // own step.
  const isHint =
    step === "select_skills_menu" ||
    (step === "completed" && hasUnviewedAvailableQuest()) ||
    tradingIsNew() ||
    cookingGlow() !== undefined;
  return isHint ? tones.hint : undefined;
}

/** Cooking is where the food comes from that the player lacks in fights, unless some only waits to be chosen. */
export function cookingGlow() {
  // Also read by skillsMenuGlow, so a change here alters the glow of the menu button as well.
  const isWanted = isFoodMissed() && foodCandidates().length === 0 && getCurrentPage() !== "cooking";
  return isWanted ? tones.hint : undefined;
}

export function tradingIsNew() {
  // The flag is the one that the trading page checks before it opens its help.
  return !getHasSeenTradeScreenHelp() && isTradingUnlocked();
}

export function journalGlow() {
  if (anyQuestReadyToHandIn()) return tones.good;
  return hasUnviewedAvailableQuest() ? tones.hint : undefined;
}

export function homesteadGlow() {
  // During an echo news about the homestead is held back too, not only the chest.
  if (isExpeditionsEchoOpen()) return undefined;
  if (homesteadNewsPending()) return tones.news;
  // Without a chest the undefined is passed on, so the suffix is never joined to a missing colour.
  const chest = dreamChestGlow();
  // Softer than news.
  return chest && `${chest}bb`;
}
