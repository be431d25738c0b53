/*
 * Covers perks from stored level to displayed text: the value a level gives, the limits on setting
 * one, prerequisites, and the points that levels cost. Most tests set levels directly through
 * setPerkLevel, which checks the range but not the price; the last one goes through the spending
 * of skill points instead. Each test starts from a newly opened game, so no perk level carries
 * over.
 */
import { beforeEach, expect, test } from "vitest";
import {
  echoPerkArmoredAdvantage,
  echoPerkBasicBundle,
  echoPerkPrivateChef,
  legacyElectricity,
  smithingSkill,
  teachingBadApple,
  teachingCutOnce,
  teachingGiantSlayer,
  teachingHiddenResources,
  teachingLuckyStrikes,
  teachingOverflowingVials,
  teachingSwiftStylist,
} from "../../content/progression/ids";
import { questWorkingWood } from "../../content/town/quests/ids";
import { memoryDevice } from "../../device/memoryDevice";
import { resetEchoPerks } from "../../rules/echo/echoRun";
import { openGame } from "../../rules/engine";
import { perkDescriptionText } from "../../rules/progression/perkTexts";
import { spendSkillPoint } from "../../rules/progression/skillPoints";
import { takeNotices } from "../../state/notices";
import {
  getSkillLegacyPoints,
  setCompletedQuestIds,
  setExpeditionsEchoStartMillis,
  setNumPerkPoints,
} from "../../state/values";
import {
  arePrerequisitesComplete,
  getUpgradeCurrentValue,
  isPerkComplete,
  perkNextLevelValue,
  setPerkLevel,
  unspentPerkPoints,
} from "./perks";

beforeEach(() => openGame(memoryDevice()));

test("a perk is worth what its level says, and takes no level that it doesn't have", () => {
  // Nothing has been bought yet, so the lookup at index -1 finds no value and the perk's default
  // of 0.25 applies.
  expect(getUpgradeCurrentValue(teachingBadApple)).toBe(0.25);
  expect(arePrerequisitesComplete(teachingHiddenResources)).toBe(false);
  setPerkLevel(teachingLuckyStrikes, 5);
  // The perk has five levels, so this call is ignored and level 5 stays. Had 6 been stored,
  // perkLevel would read it as 0.
  setPerkLevel(teachingLuckyStrikes, 6);
  expect([getUpgradeCurrentValue(teachingLuckyStrikes), perkNextLevelValue(teachingLuckyStrikes)]).toEqual([
    0.05,
    undefined,
  ]);
  expect(isPerkComplete(teachingLuckyStrikes)).toBe(true);
  expect(arePrerequisitesComplete(teachingHiddenResources)).toBe(true);
});

test.each([
  [teachingBadApple, 0, "25% chance to poison an enemy when using Weapon Poison"],
  [teachingHiddenResources, 1, "+0.5% chance to get Powpow Powder when woodcutting, mining, or gathering"],
  [teachingOverflowingVials, 2, "Every 85th potion created will conserve resources"],
  [teachingSwiftStylist, 3, "+6 saved outfits on the Equipment screen"],
  [teachingCutOnce, 1, "+1% chance to conserve [new skill] resources"],
  [teachingGiantSlayer, 0, "Gain max hit on enemies with combat levels ≥\n120 ➜ +0\n  80 ➜ +0\n  40 ➜ +0"],
  [teachingGiantSlayer, 1, "Gain max hit on enemies with combat levels ≥\n120 ➜ +3\n  80 ➜ +2\n  40 ➜ +1"],
  [legacyElectricity, 1, "Get 5x more when producing oil\n\nStart with 500 Oil + an Azurite Lantern"],
  [echoPerkPrivateChef, 1, "Start with 20 x Truffle"],
  [echoPerkArmoredAdvantage, 0, "Start with no armor"],
  [echoPerkArmoredAdvantage, 2, "Start with full basalt armor"],
  [
    echoPerkBasicBundle,
    1,
    "Start with all of the following:\n\n10 x Coho\n5 x Ginger\n3 x Red Fir Logs\n1 x Klynite Bar",
  ],
])("perk %i at level %i says what it does", (perk, level, text) => {
  // Level 0 rows check the text for a perk not yet bought, which shows the default value or,
  // without one, 0.
  setPerkLevel(perk, level);
  expect(perkDescriptionText(perk)).toBe(text);
});

test("Carpentry is named once it is known", () => {
  setCompletedQuestIds([questWorkingWood]);
  // The level is still 0, hence "+0%"; the finished quest alone replaces "[new skill]" with the
  // skill's name.
  expect(perkDescriptionText(teachingCutOnce)).toBe("+0% chance to conserve carpentry resources");
});

test("each level of an echo perk ties up a point until the perks are reset, which waits for the run's end", () => {
  setNumPerkPoints(3);
  setPerkLevel(echoPerkPrivateChef, 2);
  // Three points less two levels held leave 1. The points owned stay at 3 throughout; only the
  // levels held change the result.
  expect(unspentPerkPoints()).toBe(1);
  // Any start time marks a run as under way, so the reset below is refused with a notice and the
  // perk keeps its two levels.
  setExpeditionsEchoStartMillis(1);
  resetEchoPerks();
  expect(takeNotices()).toMatchObject([{ text: "expedition in progress" }]);
  expect(unspentPerkPoints()).toBe(1);
  setExpeditionsEchoStartMillis(undefined);
  resetEchoPerks();
  expect(unspentPerkPoints()).toBe(3);
});

test("a start-over grants five skill points", () => {
  // Six taps for five points: the sixth must fail, which shows as a single notice and a count that
  // stops at 5.
  for (let tap = 0; tap < 6; tap++) spendSkillPoint(smithingSkill);
  expect(getSkillLegacyPoints(smithingSkill)).toBe(5);
  expect(takeNotices()).toMatchObject([{ text: "insufficient funds" }]);
});
