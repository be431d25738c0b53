/*
 * Plays quest hand-ins on a fresh in-memory game and checks what they move: items, marks, notices
 * and teaching levels. The first tests trace fixed cases, from completing the whole list to the
 * refusals and the screen after the first fight. The last one plays 1500 seeded random turns and
 * compares the holdings before and after each act with what the quest or price says. The helpers
 * raise every deed a quest may ask about, pack the bags, and turn two snapshots of holdings into a
 * sorted list of changes.
 */
import { beforeEach, expect, test } from "vitest";
import { allItems } from "../../../catalogue/items";
import { allEnemies } from "../../../content/combat/enemies";
import { houseSlot, weaponSlot } from "../../../content/inventory/ids";
import {
  baguette,
  copperDagger,
  elderwoodLodge,
  hugeBag,
  rareShell,
  smallBag,
  steak,
  tomeOfFire,
} from "../../../content/items/ids";
import type { ItemId } from "../../../content/items/types";
import { allSkills } from "../../../content/progression/skills";
import { allTeachingsList } from "../../../content/progression/teachings";
import { allMentees } from "../../../content/town/mentoring/mentees";
import { allInfrastructureProjects } from "../../../content/town/projects";
import {
  questBattleBasics,
  questCookingCritique,
  questRowdyRaccoons,
  questSquatchWatch,
} from "../../../content/town/quests/ids";
import { allQuests } from "../../../content/town/quests/quests";
import { reclaimableQuestRewards } from "../../../content/town/quests/reclaimableQuestRewards";
import type { QuestDefinition } from "../../../content/town/quests/types";
import { type Chance, randomBelow, seededChance } from "../../../device/chance";
import { memoryDevice } from "../../../device/memoryDevice";
import { allInventoryStacks, countItemInInventory } from "../../../player/bags/bags";
import { applyPotionDose, effectiveEffectDuration } from "../../../player/effects/effects";
import { maxPlayerHealth } from "../../../player/gear/playerHealth";
import { totalExplorersMarksEarned, unspentExplorersMarks } from "../../../player/knowledge/questProgress";
import { isPerkComplete, perkLevel } from "../../../player/levels/perks";
import { simulationAwareNowMillis } from "../../../state/gameClock";
import { takeNotices } from "../../../state/notices";
import { getOpenCards } from "../../../state/pages/pages";
import * as values from "../../../state/values";
import { putBag, reachLevel, takeMessages } from "../../../testing/testGame";
import { openGame } from "../../engine";
import { buyTeachingLevel } from "../../progression/perkPoints";
import { costToResetTeachings, resetTeachings } from "../../progression/teachings";
import { completeQuest, reclaimQuestReward } from "./completeQuest";
import { selectJournalQuests } from "./journal";
import { isQuestReady, questForId } from "./quests";

// Each test starts from its own empty storage, so completed quests, marks and prices don't carry
// over from one test to the next.
beforeEach(() => openGame(memoryDevice()));

/** All that quests ask for besides items. */
function doAllDeeds() {
  reachLevel(99, ...allSkills.map(({ id }) => id));
  for (const { id } of allEnemies) values.setStoredEnemyKills(id, 1000);
  for (const { id } of allInfrastructureProjects) values.setInfrastructureProgress(id, 10_000_000);
  for (const { id } of allMentees) values.setMenteeXp(id, 10_000_000);
  values.setNumBearGamesWon(5);
  values.setNumBluegillCooked(10);
  values.setEquippedItemId(weaponSlot, copperDagger);
  values.setEquippedFood(baguette);
}

/**
 * One quest can open another that stands earlier in the list, so a single pass isn't enough. As
 * long as a round completes at least one quest, as many rounds as there are quests will do,
 * whatever their order.
 */
function handInAllQuests() {
  for (let round = 0; round < allQuests.length; round += 1) {
    for (const { id, requiredItems = [] } of allQuests) {
      // The bag is packed anew for each quest, before the readiness check, so that neither
      // leftovers nor rewards of the last one take up the room.
      putBag(0, hugeBag, requiredItems);
      if (isQuestReady(id)) completeQuest(id);
    }
  }
}

/**
 * The loop ends only when each teaching is complete. With too few marks a purchase changes nothing
 * and the loop would run forever, so the quests have to be handed in first.
 */
function buyAllTeachings() {
  for (const { id } of allTeachingsList) while (!isPerkComplete(id)) buyTeachingLevel(id);
}

test("all 52 quests bring 90 marks, which buy all 87 levels of teachings, and a reset gives them back", () => {
  doAllDeeds();
  handInAllQuests();
  expect(selectJournalQuests().map(({ stage }) => stage)).toEqual(allQuests.map(() => "completed"));
  expect(totalExplorersMarksEarned()).toBe(90);
  buyAllTeachings();
  expect(allTeachingsList.reduce((sum, { id }) => sum + perkLevel(id), 0)).toBe(87);
  // A level costs one mark, so 90 earned less 87 spent leaves 3.
  expect(unspentExplorersMarks()).toBe(3);

  // Health and the potion are set while the teachings are still bought, so that the checks at the
  // end can show that neither stays above what is left after the reset.
  values.setCurrentPlayerHealth(maxPlayerHealth());
  applyPotionDose(tomeOfFire, simulationAwareNowMillis());
  const duration = effectiveEffectDuration(tomeOfFire);
  // The stored price starts below zero on purpose: the first reset is still expected to cost 1.
  values.setCostToResetTeachings(-5);
  // Exactly the sum of the four prices expected below: 1 + 5 + 25 + 100 = 131. The fifth reset
  // then finds no shells.
  putBag(0, hugeBag, [[rareShell, 131]]);
  const prices = Array.from({ length: 5 }, () => {
    // The price is read before the reset, which raises it for the next time. A refused reset puts
    // false in the list in place of its price.
    const price = costToResetTeachings();
    return resetTeachings() && price;
  });
  expect(prices).toEqual([1, 5, 25, 100, false]);
  expect(countItemInInventory(rareShell)).toBe(0);
  expect(unspentExplorersMarks()).toBe(90);
  expect(values.getCurrentPlayerHealth()).toBeLessThanOrEqual(maxPlayerHealth());
  expect(effectiveEffectDuration(tomeOfFire)).toBeLessThanOrEqual(duration);
});

/** Of things that no quest asks for or pays. */
function otherStacks(count: number) {
  // Both sides of each quest are left out, so that filler stacks can neither meet a requirement
  // nor merge with a reward and blur the counts.
  const moved = allQuests.flatMap(({ requiredItems = [], rewardItems = [] }) => [
    ...requiredItems,
    ...rewardItems,
  ]);
  // Callers may ask for fewer than none, when the wanted stacks already fill the bag. A negative
  // end would make slice count from the back and return nearly the whole catalogue, hence the
  // floor of zero.
  return allItems()
    .filter(({ id }) => id > 0 && !moved.some(([item]) => item === id))
    .slice(0, Math.max(0, count))
    .map(({ id }) => [id, 1] as const);
}

test("what can't be handed in says why, and nothing changes", () => {
  const refusal = (id: number) => {
    // Drops what earlier steps have said, so that the messages returned belong to this refusal
    // alone.
    takeNotices();
    expect(completeQuest(id)).toBe(false);
    return takeMessages();
  };
  doAllDeeds();
  putBag(0, smallBag, [[baguette, 1]]);
  values.setExpeditionsEchoStartMillis(1);
  putBag(-1, hugeBag, [[baguette, 1]]);
  // The requirements are checked before the expedition, so this message also shows that the quest
  // got past them.
  expect(refusal(questRowdyRaccoons)).toEqual(["expedition in progress"]);
  expect(isQuestReady(questRowdyRaccoons)).toBe(false);
  values.setExpeditionsEchoStartMillis(undefined);

  expect(refusal(questSquatchWatch)).toEqual(["requirements not met"]);
  // The fallback is there for the types. Were it ever used, the count of 3 at the end of the test
  // would fail.
  const [camas = [steak, 0] as const] = questForId(questCookingCritique)?.requiredItems ?? [];
  // Packed once just to learn how many slots the bag has.
  const { kind } = putBag(0, smallBag);
  // The camas and slots - 2 others leave one slot free, which is too little for the reward. Below,
  // slots - 1 others leave none, and the message changes.
  putBag(0, smallBag, [camas, ...otherStacks(kind.slots - 2)]);
  expect(refusal(questCookingCritique)).toEqual(["not enough space in inventory"]);
  putBag(0, smallBag, [camas, ...otherStacks(kind.slots - 1)]);
  expect(refusal(questCookingCritique)).toEqual(["inventory is full"]);
  // The camas are all still there: the room is checked before anything is taken.
  expect(countItemInInventory(camas[0])).toBe(3);
});

test("after the first fight the player reads how work goes on, once nothing else is open", () => {
  doAllDeeds();
  values.setCompletedQuestIds([1000, 1500]);
  expect(completeQuest(questBattleBasics)).toBe(true);
  // The overlay goes out as a notice to be shown later and is no open card yet.
  expect(getOpenCards()).toEqual([]);
  expect(takeNotices()).toContainEqual(expect.objectContaining({ name: "PassiveProgressOverlay" }));
});

/** How many of each item the player has, worn or in the bags. */
function holdings() {
  // Counts are set and not added up, so this relies on each item coming once among the stacks; a
  // second entry would replace the first.
  const held = new Map<number, number>();
  for (const [item, count] of allInventoryStacks()) if (count > 0) held.set(item, count);
  return held;
}

/**
 * Items that appear on one side only count as zero on the other. From 3 of item 5 to 1 of it and 2
 * of item 8, the result is [[5, -2], [8, 2]]. Sorting by id lets the lists be compared whatever
 * the order of the bags.
 */
function changeOf(before: ReadonlyMap<number, number>, after: ReadonlyMap<number, number>) {
  const items = new Set([...before.keys(), ...after.keys()]);
  return [...items]
    .map((item) => [item, (after.get(item) ?? 0) - (before.get(item) ?? 0)] as const)
    .filter(([, change]) => change !== 0)
    .sort(([one], [other]) => one - other);
}

/**
 * Adds up stacks of the same item, so that one both taken and paid shows its net change: [7, -3]
 * and [7, 5] become [7, 2]. Going through changeOf gives the same order and drops zeros, as in the
 * measured changes.
 */
function sumOf(stacks: readonly (readonly [item: ItemId, count: number])[]) {
  const sum = new Map<number, number>();
  for (const [item, count] of stacks) sum.set(item, (sum.get(item) ?? 0) + count);
  return changeOf(new Map(), sum);
}

/** The bag has what the quest asks for, or not quite, and is full or nearly so. */
function fillBag({ requiredItems = [] }: QuestDefinition, chance: Chance) {
  const { kind } = putBag(0, smallBag);
  // About one stack in ten is a single item short. A stack of one is left alone, since it would
  // become a stack of zero.
  const required = requiredItems.map(
    ([item, count]) => [item, count > 1 && chance() < 0.1 ? count - 1 : count] as const,
  );
  // Being a map, it holds each item once: a quest that asks for rare shells replaces the random
  // number of them. That number is at least 25, enough for the prices of 1, 5 and 25 that the
  // resets run through.
  const wanted = new Map([[rareShell, 25 + randomBelow(30, chance)], ...required]);
  // Mostly zero to three slots stay free, so hand-ins often fail for want of room; one time in ten
  // no filler is added.
  const free = chance() < 0.1 ? kind.slots : randomBelow(4, chance);
  putBag(0, smallBag, [...wanted, ...otherStacks(kind.slots - wanted.size - free)]);
}

/** `SEED=1000 npx vitest run src/rules/town/quests` plays another. */
const { SEED = 1 } = process.env;

test(`random hand-ins, rewards, purchases and resets move only what they say (SEED=${SEED})`, () => {
  const chance = seededChance(Number(SEED));
  doAllDeeds();
  values.setEquippedItemId(houseSlot, elderwoodLodge);
  for (let turn = 0; turn < 1500; turn += 1) {
    const quest = allQuests[randomBelow(allQuests.length, chance)] as QuestDefinition;
    const { id, requiredItems = [], rewardItems = [], keepsItems } = quest;
    fillBag(quest, chance);
    const before = holdings();
    const marks = unspentExplorersMarks();
    // Half of the turns hand in, two in ten reclaim, two in ten buy a teaching and one in ten
    // resets.
    const act = randomBelow(10, chance);
    if (act < 5) {
      const isDone = completeQuest(id);
      // The second tap of a double tap.
      expect(completeQuest(id)).toBe(false);
      // Quests that keep their items leave the bags as they were, apart from the rewards.
      const taken = keepsItems ? [] : requiredItems.map(([item, count]) => [item, -count] as const);
      expect(changeOf(before, holdings())).toEqual(isDone ? sumOf([...taken, ...rewardItems]) : []);
      expect(unspentExplorersMarks() - marks).toBe(isDone ? quest.explorersMarks : 0);
    } else if (act < 7) {
      for (const [item, count] of rewardItems) {
        const had = holdings();
        reclaimQuestReward(id, item);
        // Asked twice before the change is measured: had the second call given the reward again,
        // the change would be double the count.
        reclaimQuestReward(id, item);
        const change = changeOf(had, holdings());
        if (change.length > 0) expect(change).toEqual([[item, count]]);
        if (change.length > 0) expect(reclaimableQuestRewards).toContain(item);
      }
    } else if (act < 9) {
      const teaching = allTeachingsList[randomBelow(allTeachingsList.length, chance)]?.id ?? 0;
      const level = perkLevel(teaching);
      buyTeachingLevel(teaching);
      // Two purchases in a row may raise the level by two, one or none; the marks must fall by
      // just as much.
      buyTeachingLevel(teaching);
      expect(marks - unspentExplorersMarks()).toBe(perkLevel(teaching) - level);
    } else {
      const price = costToResetTeachings();
      const isReset = resetTeachings();
      expect(changeOf(before, holdings())).toEqual(isReset ? [[rareShell, -price]] : []);
      if (isReset) expect(unspentExplorersMarks()).toBe(totalExplorersMarksEarned());
      // Keeps the price from climbing to 100, which the shells in the bag could not pay.
      if (price > 5) values.setCostToResetTeachings(1);
    }
    expect(unspentExplorersMarks()).toBeGreaterThanOrEqual(0);
    takeNotices();
    // After turns 499, 999 and 1499 the quests can be done afresh. The teaching levels go back to
    // zero with them, as levels without the marks that paid for them would put the unspent marks
    // below zero.
    if (turn % 500 === 499) {
      values.setCompletedQuestIds([]);
      for (const { id: teaching } of allTeachingsList) values.setStoredPerkLevel(teaching, 0);
    }
  }
});
