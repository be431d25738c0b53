import { beforeEach, expect, test } from "vitest";
import { itemForId } from "../../catalogue/itemLookup";
import { findRecipeByOutput, recipeProduct } from "../../catalogue/recipeLookup";
import { cookingTableSlot, smithingTableSlot } from "../../content/inventory/ids";
import {
  apple,
  calmwaterElixir,
  catfish,
  hemlockLogs,
  hugeBag,
  ironBar,
  ironBoots,
  lunarElixir,
  mapleTable,
  masteryPotion,
  oakLogs,
  redFirWeir,
  royalTable,
  seaweed,
} from "../../content/items/ids";
import { communitySkill, miningSkill } from "../../content/progression/ids";
import { allSkills } from "../../content/progression/skills";
import { ironRoadRecipe, mentoringRecipes } from "../../content/recipes/community";
import type { RecipeDefinition } from "../../content/recipes/types";
import { townOrchardSpot, townWeirSpot } from "../../content/skills/ids";
import type { Station } from "../../content/skills/types";
import { allMentees } from "../../content/town/mentoring/mentees";
import { allQuests } from "../../content/town/quests/quests";
import { type MemoryDevice, memoryDevice } from "../../device/memoryDevice";
import {
  activeSpot,
  type GatheringPlace,
  isGatheringPlace,
  setActiveSpot,
} from "../../player/activity/activeSpot";
import { recipeWithoutInputs, setChosenRecipe } from "../../player/activity/runningRecipe";
import { applyPotionDose } from "../../player/effects/effects";
import { xpForFractionalLevel } from "../../player/levels/levels";
import { startPlaying, stopPlaying } from "../../state/gameLoop";
import { everythingWritten } from "../../state/store";
import {
  getSkillXp,
  setCompletedQuestIds,
  setEquippedItemId,
  setMenteeXp,
  setStoredOrchardDayUses,
  setStoredWeirDayUses,
  setUnlockedPetIds,
} from "../../state/values";
import {
  completeBuilding,
  leaveStoryBehind,
  putBag,
  reachLevel,
  skipFirstHelps,
  takeMessages,
} from "../../testing/testGame";
import { openGame } from "../engine";
import { activeActionDuration } from "./activity";
import { playCommunityRecipe, townCenter } from "./communityRecipes";
import { finishAction } from "./finishAction";
import { recipesToChoose } from "./page/recipeChooser";
import { shownCategory } from "./page/shownRecipes";
import { spotRateText } from "./page/spotRateText";
import { stationXpRateText } from "./page/stationPage";
import {
  chooseTownRecipe,
  isTownRecipeRunning,
  pickTownCategory,
  recipesOfShownMentee,
  townRateText,
  townRecipe,
  townWorkplace,
  visitTownPlace,
} from "./page/townPage";

let phone: MemoryDevice;

beforeEach(async () => {
  phone = memoryDevice({ at: Date.parse("2026-03-02T10:00:00") });
  await openGame(phone);
  leaveStoryBehind();
  skipFirstHelps();
  setCompletedQuestIds(allQuests.map(({ id }) => id));
  reachLevel(99, ...allSkills.map(({ id }) => id));
  return () => stopPlaying();
});

/** All that the menu of the town page leads to: each kind's recipes, and each mentee's items. */
function recipesInMenu(): readonly RecipeDefinition[] {
  const listed = (["infrastructure", "events", "mentoring"] as const).flatMap((kind) => {
    pickTownCategory(kind);
    return recipesToChoose(townCenter());
  });
  return listed.flatMap((recipe) => {
    if (!mentoringRecipes.includes(recipe)) return recipe;
    chooseTownRecipe(recipe);
    return recipesOfShownMentee();
  });
}

/** What the page of the place's own skill tells. */
function ownRateText(place: GatheringPlace | Station) {
  return isGatheringPlace(place) ? spotRateText(place) : stationXpRateText(place);
}

const xpOfAll = () => allSkills.reduce((sum, { id }) => sum + getSkillXp(id), 0);

function toldXp() {
  return Number(/(\d+) xp/.exec(townRateText())?.[1]);
}

/** Potions and gear add to XP, each rounding it up. */
function wearAllThatTeaches() {
  for (const potion of [lunarElixir, calmwaterElixir, masteryPotion])
    applyPotionDose(potion, phone.clock.now());
  setEquippedItemId(cookingTableSlot, royalTable);
  setEquippedItemId(smithingTableSlot, mapleTable);
}

test.each<[who: string, levelOf: (item: number) => number, prepare?: () => void]>([
  // Mentees learn most from what suits them.
  ["mentees whom it suits", (level) => level / 2.2],
  ["beginners", () => 0, wearAllThatTeaches],
])(
  "each work for the town begins at its place and gives %s the XP that the page told",
  (_, menteeLevel, prepare) => {
    prepare?.();
    const recipes = recipesInMenu();
    expect(recipes.length).toBeGreaterThan(120);
    startPlaying();
    const wrong: unknown[] = [];
    for (const recipe of recipes) {
      const product = itemForId(recipeProduct(recipe));
      const inputs = recipe.inputs.map(([item, count]) => [item, count * 3] as const);
      putBag(0, hugeBag, [...inputs.filter(([item]) => item !== hemlockLogs), [hemlockLogs, 500]]);
      chooseTownRecipe(recipe);
      const place = townWorkplace();
      // Whatever the place's own page is left on counts for nothing here.
      if (!isGatheringPlace(place) && place !== townCenter()) {
        const other = recipesToChoose(place).find((one) => one !== recipe);
        if (other) setChosenRecipe(place, other);
      }
      const beginAnew = () => {
        // A pet that is found meanwhile would bring more.
        setUnlockedPetIds([]);
        for (const { id } of allMentees)
          setMenteeXp(id, xpForFractionalLevel(menteeLevel(product?.level ?? 1)));
      };
      beginAnew();
      const told = toldXp();
      playCommunityRecipe(townRecipe());
      const isAtWork = activeSpot() === place && place.skill === product?.skill && isTownRecipeRunning();
      const isToldThere = place === townCenter() || ownRateText(place) === townRateText();
      const before = xpOfAll();
      const actions = isGatheringPlace(place) && "resources" in place ? 400 : 1;
      // Among many ores there is a gem.
      const isAverage = actions > 1 || place.skill === miningSkill;
      for (let action = 0; action < actions; action += 1) {
        finishAction(place);
        beginAnew();
      }
      const brought = (xpOfAll() - before) / actions;
      const isTold = isAverage ? Math.abs(brought - told) <= Math.max(1, told * 0.2) : brought === told;
      if (!isAtWork || !isTold || !isToldThere || told < 1)
        wrong.push([product?.name, isAtWork, told, brought, ownRateText(place), takeMessages()]);
      setActiveSpot(undefined);
    }
    expect(wrong).toEqual([]);
  },
);

const weir = recipeWithoutInputs(seaweed);

test.each<[what: string, recipe: () => RecipeDefinition]>([
  ["logs", () => recipeWithoutInputs(oakLogs)],
  ["one fish of several", () => recipeWithoutInputs(catfish)],
  ["boots at the forge", () => findRecipeByOutput(ironBoots) as RecipeDefinition],
  ["the weir", () => weir],
])(
  "after a start the page shows the work for the town, so that its button ends it: %s",
  async (_, recipe) => {
    completeBuilding(redFirWeir);
    putBag(0, hugeBag, [
      [ironBar, 500],
      [hemlockLogs, 500],
    ]);
    startPlaying();
    chooseTownRecipe(recipe());
    playCommunityRecipe(townRecipe());
    // The page was left on something else.
    chooseTownRecipe(ironRoadRecipe);
    stopPlaying();
    await everythingWritten();
    await openGame(phone);
    startPlaying();
    expect(isTownRecipeRunning()).toBe(true);
    playCommunityRecipe(townRecipe());
    expect([activeSpot(), takeMessages()]).toEqual([undefined, []]);
  },
);

test("a visit to the weir leaves the kind as it is; the weir tells its level or its quota", () => {
  pickTownCategory("events");
  visitTownPlace(weir);
  expect([shownCategory(townCenter())?.id, townWorkplace().id]).toEqual(["events", townWeirSpot]);
  completeBuilding(redFirWeir);
  reachLevel(59, communitySkill);
  playCommunityRecipe(townRecipe());
  reachLevel(60, communitySkill);
  setStoredWeirDayUses("2:500");
  playCommunityRecipe(townRecipe());
  expect(takeMessages()).toEqual(["unlocked at level 60", "daily quota has been met"]);
});

test("work at the orchard ends with the last use of the day, and says so", () => {
  setStoredOrchardDayUses("2:498");
  startPlaying();
  playCommunityRecipe(recipeWithoutInputs(apple));
  const duration = activeActionDuration();
  phone.time.advance(duration);
  expect([activeSpot()?.id, takeMessages().at(-1)]).toEqual([townOrchardSpot, expect.stringMatching(/^\+/)]);
  phone.time.advance(duration);
  expect([activeSpot(), takeMessages().at(-1)]).toEqual([undefined, "daily quota has been met"]);
});
