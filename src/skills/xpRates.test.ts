/*
 * Checks the XP rate that a page states against the XP that finishing actions really brings,
 * averaged over many runs because single results vary. Each row sets up one kind of work, and all
 * share the same loop.
 */
import { beforeEach, expect, test } from "vitest";
import { memoryDevice } from "../device/memoryDevice";
import { coho } from "../items/data/ids";
import { type GatheringPlace, setActiveSpot, spotForId } from "../player/activity/activeSpot";
import { offeringCoreYield, offeringRecipe } from "../player/activity/offerings";
import { setChosenRecipe, setRunningRecipe } from "../player/activity/runningRecipe";
import { stationForId } from "../player/activity/stations";
import { addItemStackToInventory } from "../player/bags/bags";
import { enchantingSkill, fishingSkill, gatheringSkill } from "../progression/data/ids";
import type { SkillId } from "../progression/types";
import { openGame } from "../rooms";
import { getSkillXp } from "../state/values";
import { reachLevel } from "../testGame";
import { enchantEnclaveStation, klikamukWoodsSpot, lemoloRiverSpot } from "./data/ids";
import { finishAction } from "./finishAction";
import type { Station } from "./types";
import { xpPerAction } from "./xpRates";

beforeEach(() => openGame(memoryDevice()));

/**
 * Puts the offering in place as both chosen and running recipe. Two kinds of cores are required
 * first, as the row is there to test a sum over kinds, and the 10,000 items exceed the 4000
 * actions at one each.
 */
function offerCohos() {
  const recipe = offeringRecipe(coho, 1);
  expect(offeringCoreYield([coho, 1])).toHaveLength(2);
  addItemStackToInventory([coho, 10_000]);
  setChosenRecipe(stationForId(enchantEnclaveStation), recipe);
  setRunningRecipe(recipe);
}

test.each<[what: string, spot: number, skill: SkillId, prepare?: () => void]>([
  ["fishing, where some tries end with seaweed", lemoloRiverSpot, fishingSkill],
  ["gathering", klikamukWoodsSpot, gatheringSkill],
  ["an offering of several kinds of cores", enchantEnclaveStation, enchantingSkill, offerCohos],
])("%s teaches as much as its page tells", (_, id, skill, prepare) => {
  const spot = spotForId(id) as GatheringPlace | Station;
  const actions = 4000;
  reachLevel(42, skill);
  setActiveSpot(spot);
  prepare?.();
  // Must follow prepare, since for a station the rate is taken from its chosen recipe.
  const told = xpPerAction(spot);
  let taught = 0;
  for (let action = 0; action < actions; action += 1) {
    // Read anew each turn, so the XP changed by reachLevel isn't counted as taught.
    const before = getSkillXp(skill);
    finishAction(spot);
    taught += getSkillXp(skill) - before;
    // At a higher level less goes wrong.
    reachLevel(42, skill);
  }
  // One decimal place means a difference below 0.05. With 20 told, an average of 20.9 gives 1.045
  // and passes, while 21.2 gives 1.06 and fails.
  expect(taught / actions / told).toBeCloseTo(1, 1);
});
