/*
 * Checks the journal's list for a new player, and that handing in doesn't shuffle what is already
 * on view. The second test takes the list before and after three completions and merges them with
 * inShownOrder.
 */
import { beforeEach, expect, test } from "vitest";
import {
  questBattleBasics,
  questCook10Bluegill,
  questCreateACopperDagger,
  questPerformanceEnhancingPotions,
} from "../../../content/town/quests/ids";
import { memoryDevice } from "../../../device/memoryDevice";
import { markQuestCompleted, markQuestViewed } from "../../../player/knowledge/questProgress";
import { openGame } from "../../engine";
import { inShownOrder, selectJournalQuests } from "./journal";
import { questForId } from "./quests";

beforeEach(() => openGame(memoryDevice()));

test("the journal of a new player has two quests to do, and a look at five of other skills", () => {
  const quests = selectJournalQuests();
  expect(quests.map(({ stage }) => stage)).toEqual(["new", "new", ...Array(5).fill("locked")]);
  // The first two are the quests to do; the five after them are locked and must each belong to a
  // different skill.
  const skills = quests.slice(2).map(({ id }) => questForId(id)?.skill);
  expect(new Set(skills).size).toBe(5);
});

test("whoever hands in finds each quest where it was, and what it opens right below those to do", () => {
  markQuestViewed(questCreateACopperDagger);
  const before = selectJournalQuests();
  markQuestCompleted(questCreateACopperDagger);
  markQuestCompleted(questCook10Bluegill);
  markQuestCompleted(questBattleBasics);
  const now = selectJournalQuests();
  const shown = inShownOrder(before, now);
  // Compares ids alone, since the stages have changed between the two lists.
  const places = (quests: typeof now) => quests.map(({ id }) => id);
  // The three completed quests keep their places, and the newly opened one comes fourth, above
  // those still locked.
  expect(places(shown).slice(0, 4)).toEqual([
    questCook10Bluegill,
    questCreateACopperDagger,
    questBattleBasics,
    questPerformanceEnhancingPotions,
  ]);
  expect(shown.slice(0, 4).map(({ stage }) => stage)).toEqual(["completed", "completed", "completed", "new"]);
  // The merge may reorder but neither lose nor double a quest.
  expect(places(shown).toSorted()).toEqual(places(now).toSorted());
  // Another look changes nothing.
  expect(inShownOrder(shown, now)).toEqual(shown);
});
