import { beforeEach, expect, test } from "vitest";
import { pickaxeSlot } from "../../content/inventory/ids";
import { catfish, coho, jeweledPickaxe, potionOfChoice } from "../../content/items/ids";
import {
  enchantingSkill,
  fishingSkill,
  gatheringSkill,
  miningSkill,
  teachingShinyObjects,
} from "../../content/progression/ids";
import type { SkillId } from "../../content/progression/types";
import {
  copperSpot,
  enchantEnclaveStation,
  klikamukWoodsSpot,
  klipCreekSpot,
  lemoloRiverSpot,
} from "../../content/skills/ids";
import type { Station } from "../../content/skills/types";
import { memoryDevice } from "../../device/memoryDevice";
import { type GatheringPlace, setActiveSpot, spotForId } from "../../player/activity/activeSpot";
import { offeringCoreYield, offeringRecipe } from "../../player/activity/offerings";
import { setChosenRecipe, setRunningRecipe } from "../../player/activity/runningRecipe";
import { stationForId } from "../../player/activity/stations";
import { addItemStackToInventory } from "../../player/bags/bags";
import { applyPotionDose } from "../../player/effects/effects";
import { setPerkLevel } from "../../player/levels/perks";
import { simulationAwareNowMillis } from "../../state/gameClock";
import { getSkillXp, setEquippedItemId, setPotionOfChoiceResourceId } from "../../state/values";
import { reachLevel } from "../../testing/testGame";
import { openGame } from "../engine";
import { finishAction } from "./finishAction";
import { xpPerAction } from "./xpRates";

beforeEach(() => openGame(memoryDevice()));

function offerCohos() {
  const recipe = offeringRecipe(coho, 1);
  expect(offeringCoreYield([coho, 1])).toHaveLength(2);
  addItemStackToInventory([coho, 10_000]);
  setChosenRecipe(stationForId(enchantEnclaveStation), recipe);
  setRunningRecipe(recipe);
}

function lookForGems() {
  setPerkLevel(teachingShinyObjects, 3);
  setEquippedItemId(pickaxeSlot, jeweledPickaxe);
}

function drinkForCatfish() {
  setPotionOfChoiceResourceId(catfish);
  applyPotionDose(potionOfChoice, simulationAwareNowMillis());
}

test.each<[what: string, spot: number, skill: SkillId, prepare?: () => void]>([
  ["fishing, where some tries end with seaweed", lemoloRiverSpot, fishingSkill],
  ["fishing for what a potion names", klipCreekSpot, fishingSkill, drinkForCatfish],
  ["mining, where gems come in place of ore", copperSpot, miningSkill, lookForGems],
  ["gathering", klikamukWoodsSpot, gatheringSkill],
  ["an offering of several kinds of cores", enchantEnclaveStation, enchantingSkill, offerCohos],
])("%s teaches as much as its page tells", (_, id, skill, prepare) => {
  const spot = spotForId(id) as GatheringPlace | Station;
  const actions = 25_000;
  reachLevel(42, skill);
  setActiveSpot(spot);
  prepare?.();
  const told = xpPerAction(spot);
  let taught = 0;
  for (let action = 0; action < actions; action += 1) {
    const before = getSkillXp(skill);
    finishAction(spot);
    taught += getSkillXp(skill) - before;
    // At a higher level less goes wrong.
    reachLevel(42, skill);
  }
  expect(taught / actions / told).toBeCloseTo(1, 1);
});
