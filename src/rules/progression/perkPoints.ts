import { expeditionsEchoPerks } from "../../content/progression/echoPerks";
import { legacySawmill } from "../../content/progression/ids";
import { allLegacies } from "../../content/progression/legacies";
import { noteSpeedChange, scheduleEffectEnds } from "../../player/effects/effects";
import { lowerHealthToMaximum } from "../../player/gear/playerHealth";
import { unspentExplorersMarks } from "../../player/knowledge/questProgress";
import {
  arePrerequisitesComplete,
  isPerkComplete,
  perkForId,
  perkLevel,
  perkLevelCount,
  setPerkLevel,
  spentLegacyPoints,
  unspentPerkPoints,
} from "../../player/levels/perks";
import { simulationAwareNowMillis } from "../../state/gameClock";
import { showAmount, showMessage } from "../../state/notices";
import { setSawmillLastCollectionMillis } from "../../state/values";
import { translateText } from "../../text/translate";
import { leaveClosedRecipes } from "./closedRecipes";
import { completedRunCount } from "./skillPoints";
import { isStartingOver } from "./startOver/startOverSteps";

const perkPoint = { pointImage: "perk_point.png", pointName: "Perk Point" };

/** What a level of a perk costs, and how the perk's card shows it. */
interface PerkFamily {
  readonly pointImage: string;
  readonly pointName: string;
  readonly unspentPoints: () => number;
  /** What the button bears that learns a level. */
  readonly sign: "learn" | "tick";
  /** The card tells what the next level brings. */
  readonly comparesLevels: boolean;
  /** Whether the card lets the player learn it at all. */
  readonly isOffered: () => boolean;
}

export function unspentLegacyPoints() {
  return completedRunCount(isStartingOver()) - spentLegacyPoints();
}

const teachings: PerkFamily = {
  pointImage: "explorers_mark.png",
  pointName: "Explorer's Mark",
  unspentPoints: unspentExplorersMarks,
  sign: "learn",
  comparesLevels: true,
  isOffered: () => true,
};

const echoPerks: PerkFamily = {
  ...perkPoint,
  unspentPoints: unspentPerkPoints,
  sign: "learn",
  comparesLevels: true,
  isOffered: () => true,
};

const legacies: PerkFamily = {
  ...perkPoint,
  unspentPoints: unspentLegacyPoints,
  // The warning before legacies are chosen for good names this sign.
  sign: "tick",
  comparesLevels: false,
  // Between two runs they are only looked at, unless a point was left.
  isOffered: () => isStartingOver() || unspentLegacyPoints() > 0,
};

export function familyOfPerk(id: number): PerkFamily {
  const isPerk = (perk: { readonly id: number }) => perk.id === id;
  if (allLegacies.some(isPerk)) return legacies;
  return expeditionsEchoPerks.some(isPerk) ? echoPerks : teachings;
}

/** Whether the perk's card has a button to learn one more level. */
export function canPerkBeLearned(id: number) {
  return !isPerkComplete(id) && familyOfPerk(id).isOffered();
}

/** Health, running effects, blows and what can be made change with the player's perks at once. */
export function followPerkChange() {
  leaveClosedRecipes();
  lowerHealthToMaximum();
  scheduleEffectEnds();
  noteSpeedChange();
}

function missingPrerequisiteText(id: number) {
  const missing = perkForId(id)?.prerequisites?.findLast((needed) => !isPerkComplete(needed));
  const perk = missing === undefined ? undefined : perkForId(missing);
  if (!perk) return translateText("prerequisites not met");
  const levels = perkLevelCount(perk.id);
  return translateText("requires {} {} of {}", translateText(perk.title), levels, levels);
}

/** Buys one more level of a teaching, a legacy or a perk of the echo with its family's points. */
export function buyTeachingLevel(id: number) {
  if (!canPerkBeLearned(id)) return;
  const { pointImage, pointName, unspentPoints } = familyOfPerk(id);
  if (!arePrerequisitesComplete(id)) showMessage(missingPrerequisiteText(id));
  else if (unspentPoints() <= 0) showMessage(translateText("insufficient funds"));
  else {
    setPerkLevel(id, perkLevel(id) + 1);
    // What nobody has yet cuts no logs.
    if (id === legacySawmill) setSawmillLastCollectionMillis(simulationAwareNowMillis());
    followPerkChange();
    showAmount(-1, pointImage, { name: translateText(pointName) });
  }
}
