import { beforeEach, expect, test } from "vitest";
import {
  forestKinEnemy,
  highCouncilLocation,
  jeffreyEnemy,
  mouseCadetEnemy,
  mouseketeerEnemy,
  smallDemonEnemy,
  tinyBanditsLocation,
  tinyDemonEnemy,
} from "../../../content/combat/ids";
import { weaponSlot } from "../../../content/inventory/ids";
import {
  aCowsPoem,
  axemansRing,
  azuriteGolemToken,
  cookedBluegill,
  copperDagger,
  goldenLetter,
  menteeWilliam,
  oakLibrary,
  sasquatchFur,
  virginiasDress,
} from "../../../content/items/ids";
import {
  attackSkill,
  carpentrySkill,
  defenceSkill,
  enchantingSkill,
  fishingSkill,
  gatheringSkill,
  healthSkill,
  strengthSkill,
  woodcuttingSkill,
} from "../../../content/progression/ids";
import { sandelieStraitSpot } from "../../../content/skills/ids";
import { infrastructureLibrary } from "../../../content/town/ids";
import { questDialogues, questTasks } from "../../../content/town/quests/dialogues";
import {
  questAntiThiefBrigade,
  questAVerySpecialDress,
  questCook10Bluegill,
  questPlantLife,
  questProblemOrcs,
  questSquatchWatch,
  questStayGolden,
  questTheLostExpedition,
  questWorkingWood,
} from "../../../content/town/quests/ids";
import { allQuests } from "../../../content/town/quests/quests";
import type { QuestCondition } from "../../../content/town/quests/types";
import { memoryDevice } from "../../../device/memoryDevice";
import { addItemStackToInventory, countItemInInventory } from "../../../player/bags/bags";
import {
  markQuestCompleted,
  markQuestViewed,
  unspentExplorersMarks,
} from "../../../player/knowledge/questProgress";
import { takeNotices } from "../../../state/notices";
import {
  setEquippedFood,
  setEquippedItemId,
  setInfrastructureProgress,
  setMenteeXp,
  setNumBearGamesWon,
  setNumBluegillCooked,
  setStoredEnemyKills,
} from "../../../state/values";
import { reachLevel } from "../../../testing/testGame";
import { setLanguage } from "../../../text/translate";
import { openGame } from "../../engine";
import { completeQuest } from "./completeQuest";
import { isConditionMet } from "./questConditions";
import { questRequirementIcons, questRequirementText } from "./questRequirements";
import { questStage } from "./quests";
import { letterText } from "./questTexts";

beforeEach(() => openGame(memoryDevice()));

function setCombatLevel(level: number) {
  reachLevel(level, ...[attackSkill, strengthSkill, defenceSkill, healthSkill]);
}

test("every quest is whole and says what it asks for", () => {
  expect(allQuests).toHaveLength(52);
  expect(allQuests.reduce((sum, quest) => sum + quest.explorersMarks, 0)).toBe(90);
  for (const quest of allQuests) {
    expect(quest.goal ?? quest.requiredItems, quest.title).toBeDefined();
    expect(questDialogues[quest.id] ?? questTasks[quest.id], quest.title).toBeDefined();
    const text = questRequirementText(quest.id);
    expect(text === undefined, quest.title).toBe(quest.prerequisites === undefined);
    expect(text ?? "", quest.title).not.toMatch(/\{\}|undefined|NaN| $/);
  }
});

/** Each condition with what just fails it and what meets it. */
const conditions: readonly (readonly [QuestCondition, fails: () => void, meets: () => void])[] = [
  [
    ["itemLevel", azuriteGolemToken, 2],
    () => reachLevel(37, enchantingSkill),
    () => reachLevel(38, enchantingSkill),
  ],
  [["skillLevel", fishingSkill, 42], () => reachLevel(41, fishingSkill), () => reachLevel(42, fishingSkill)],
  [
    ["fishingSpotLevel", sandelieStraitSpot, 1],
    () => reachLevel(75, fishingSkill),
    () => reachLevel(76, fishingSkill),
  ],
  [["totalLevel", 60], () => reachLevel(36, fishingSkill), () => reachLevel(37, fishingSkill)],
  [["combatLevel", highCouncilLocation], () => setCombatLevel(79), () => setCombatLevel(80)],
  [
    ["explorersMarks", 3],
    () => markQuestCompleted(questCook10Bluegill),
    () => markQuestCompleted(questSquatchWatch),
  ],
  [
    ["defeats", jeffreyEnemy, 10],
    () => setStoredEnemyKills(jeffreyEnemy, 9),
    () => setStoredEnemyKills(jeffreyEnemy, 10),
  ],
  [
    ["everyEnemyDefeated", tinyBanditsLocation],
    () => {
      for (const enemy of [mouseCadetEnemy, mouseketeerEnemy, tinyDemonEnemy]) setStoredEnemyKills(enemy, 50);
    },
    () => setStoredEnemyKills(smallDemonEnemy, 1),
  ],
  [
    ["buildingCompleted", oakLibrary],
    () => setInfrastructureProgress(infrastructureLibrary, 1),
    () => setInfrastructureProgress(infrastructureLibrary, 10_000_000),
  ],
  [
    ["skillUnlocked", carpentrySkill],
    () => reachLevel(20, carpentrySkill),
    () => markQuestCompleted(questWorkingWood),
  ],
  [
    ["questCompleted", questProblemOrcs],
    () => markQuestViewed(questProblemOrcs),
    () => markQuestCompleted(questProblemOrcs),
  ],
  [
    ["menteeFullyTrained", menteeWilliam],
    () => setMenteeXp(menteeWilliam, 77_496),
    () => setMenteeXp(menteeWilliam, 77_497),
  ],
  [
    ["bluegillCooked", 10],
    () => setNumBluegillCooked(9),
    () => addItemStackToInventory([cookedBluegill, 10]),
  ],
  [
    ["bluegillCooked", 10],
    () => addItemStackToInventory([cookedBluegill, 9]),
    () => setNumBluegillCooked(10),
  ],
  [["weaponMade", copperDagger], () => {}, () => setEquippedItemId(weaponSlot, copperDagger)],
  [["weaponMade", copperDagger], () => {}, () => addItemStackToInventory([copperDagger, 1])],
  [
    ["weaponEquipped"],
    () => addItemStackToInventory([copperDagger, 1]),
    () => setEquippedItemId(weaponSlot, copperDagger),
  ],
  [
    ["foodEquipped"],
    () => addItemStackToInventory([cookedBluegill, 1]),
    () => setEquippedFood(cookedBluegill),
  ],
  [["bearGamesWon", 5], () => setNumBearGamesWon(4), () => setNumBearGamesWon(5)],
];

test.each(conditions)("%j is met at its number and not before", (condition, fail, meet) => {
  fail();
  expect(isConditionMet(condition)).toBe(false);
  meet();
  expect(isConditionMet(condition)).toBe(true);
});

test("a quest of a story goes from hidden to completed", () => {
  setCombatLevel(49);
  expect(questStage(questAntiThiefBrigade)).toBe("hidden");
  markQuestCompleted(questAVerySpecialDress);
  expect(questStage(questAntiThiefBrigade)).toBe("locked");
  setCombatLevel(50);
  expect(questStage(questAntiThiefBrigade)).toBe("new");
  markQuestViewed(questAntiThiefBrigade);
  expect(questStage(questAntiThiefBrigade)).toBe("open");
  expect(completeQuest(questAntiThiefBrigade)).toBe(false);
  addItemStackToInventory([virginiasDress, 1]);
  expect(questStage(questAntiThiefBrigade)).toBe("ready");
  completeQuest(questAntiThiefBrigade);
  expect(questStage(questAntiThiefBrigade)).toBe("completed");
});

test("handing in takes the goods, pays once, and leaves the first catch alone", () => {
  reachLevel(25, woodcuttingSkill);
  reachLevel(25, gatheringSkill);
  addItemStackToInventory([sasquatchFur, 3]);
  takeNotices();
  expect([completeQuest(questSquatchWatch), completeQuest(questSquatchWatch)]).toEqual([true, false]);
  expect([sasquatchFur, axemansRing].map(countItemInInventory)).toEqual([2, 1]);
  expect(takeNotices().filter(({ kind }) => kind === "message")).toMatchObject([
    { text: "-1", spoken: "minus 1 Sasquatch Fur", image: "sasquatch_fur.png", afterMillis: 0 },
    { text: "+2", spoken: "plus 2 Explorer's Mark", image: "explorers_mark.png", afterMillis: 1000 },
    { text: "+1", spoken: "plus 1 Axeman's Ring", image: "axemans_ring.png", afterMillis: 2000 },
  ]);
  expect(unspentExplorersMarks()).toBe(2);

  addItemStackToInventory([cookedBluegill, 10]);
  expect(completeQuest(questCook10Bluegill)).toBe(true);
  expect(countItemInInventory(cookedBluegill)).toBe(10);
  expect(unspentExplorersMarks()).toBe(3);
});

test("a locked quest says in words and pictures what it takes", () => {
  expect([questStayGolden, questTheLostExpedition, questSquatchWatch].map(questRequirementText)).toEqual([
    "requires level 40 combat and level 50 Smithing",
    "requires level 63 Community and level 76 Fishing",
    "requires level 25 Woodcutting and level 25 Gathering",
  ]);
  setStoredEnemyKills(forestKinEnemy, 1);
  expect(questRequirementIcons(questPlantLife)).toEqual([
    { imageFile: "forest_kin1.png", caption: "x 2", height: 5, secondImageFile: "crossed_swords.png" },
  ]);
});

test("letters are translated as a whole, but a cow says moo everywhere", () => {
  const english = letterText(goldenLetter) ?? "";
  setLanguage(
    "de",
    new Map([
      [english, "Glückwunsch"],
      [letterText(aCowsPoem) ?? "", "Muh"],
    ]),
  );
  expect(letterText(goldenLetter)).toBe("Glückwunsch");
  expect(letterText(aCowsPoem)).toBe("MOO\n\nMoo moo mooooo\nMoo m'oo mooo\nM'oo moooooo");
  setLanguage("en_US", new Map());
});
