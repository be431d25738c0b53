import { isDeepStrictEqual } from "node:util";
import { expect, test } from "vitest";
import { allEffectConsumables } from "../content/items/gearSets";
import { hasteTea } from "../content/items/ids";
import { combatTokenItems, spiceItems, syrupItems } from "../content/items/itemSets";
import type { ItemId } from "../content/items/types";
import { allTeachingsList } from "../content/progression/teachings";
import { type Chance, pickRandomSetMember, randomBelow, seededChance } from "../device/chance";
import { dayMillis, hourMillis } from "../device/clock";
import { type MemoryDevice, memoryDevice } from "../device/memoryDevice";
import {
  actionEvent,
  activeCombatSpot,
  activeSpot,
  isGatheringPlace,
  isStation,
  playerBlowEvent,
} from "../player/activity/activeSpot";
import { runningRecipe } from "../player/activity/runningRecipe";
import { allInventoryStacks } from "../player/bags/bags";
import { applyPotionDose } from "../player/effects/effects";
import { setPerkLevel } from "../player/levels/perks";
import { conditionsChanged } from "../state/changes";
import { seedEngineChance } from "../state/engineChance";
import { nextEventOf } from "../state/eventQueue";
import { startPlaying, stopPlaying } from "../state/gameLoop";
import { copyOfAllValues, everythingWritten, type StoredValue } from "../state/store";
import { entryOfKey } from "../state/valueTable";
import { arrangeGame, consumables, plenty, startSomething } from "../testing/randomGame";
import { reopen, stayAway } from "../testing/testGame";
import { getOfflineSummary } from "./away/offlineProgress";
import { restoreStateAfterEcho } from "./echo/echoRun";
import { openGame } from "./engine";
import { buildSaveDocument, readSaveDocument } from "./saves/saveDocument";
import { activeWorkplace } from "./skills/activity";
import { fireEvent } from "./skills/fires";

/** What the player has after some hours, spent as `pass` says. */
async function playGame(
  seed: number,
  pass: (phone: MemoryDevice, millis: number, chance: Chance) => void | Promise<void>,
) {
  const chance = seededChance(seed);
  const at = Date.UTC(2026, 0, 5) + randomBelow(300 * dayMillis, chance);
  const phone = memoryDevice({ at, seed });
  await openGame(phone);
  startPlaying();
  arrangeGame(chance);
  // Not everything can be done with what the player has.
  for (let tries = 0; tries < 20 && !activeSpot(); tries += 1) {
    startSomething(chance);
    phone.time.advance(randomBelow(90_000, chance));
  }
  const before = new Map(allInventoryStacks());
  await pass(phone, randomBelow(3 * hourMillis, chance), chance);
  stopPlaying();
  await everythingWritten();
  expectReadableSave();
  const values = valuesOfGame(copyOfAllValues());
  expect(valuesOfGame(phone.storage.values)).toEqual(values);
  const underWay = [actionEvent, fireEvent].map((kind) => nextEventOf(kind)?.dueMillis);
  return { values, before, after: new Map(allInventoryStacks()), underWay };
}

/** In letters; a few hours bring none of today's lists near it. */
const longestList = 2000;

/** Slots, backups and exports all hold the save: a single value that it can't hold would cost the player all of them. */
function expectReadableSave() {
  const values = [...copyOfAllValues()];
  const endless = values.filter(
    ([, value]) => typeof value === "object" && value.join().length > longestList,
  );
  expect(
    endless.map(([key]) => key),
    "these lists of state/values.ts grow with play: let them end somewhere, or one day no save can be read any more",
  ).toEqual([]);
  const read = readSaveDocument(buildSaveDocument());
  const changed = values.filter(([key, value]) => !isDeepStrictEqual(read?.get(key), value));
  expect(
    changed,
    'a save gives these back otherwise: an `int` is a whole number, and no text has "::", a line\'s end or, in a list, ", "',
  ).toEqual([]);
}

/**
 * Nobody sleeps while playing, so there is no bed's reward; trading partners come by a chance of their own, and as
 * often as the inn lets them that stands when the player is back. After a start the Community page shows what runs.
 */
const differsAway =
  /^bedRewardLevelOutstanding$|^CurrentTradePartnerId$|^PartnerStartMillis$|^PartnerTrades$|^SelectedCommunityRecipe$|^seenItems$/;

/** All but what belongs to the device, and what time away brings otherwise. */
function valuesOfGame(values: ReadonlyMap<string, StoredValue>) {
  return Object.fromEntries(
    [...values].filter(([key]) => entryOfKey(key)?.owner !== "device" && !differsAway.test(key)).sort(),
  );
}

function sleepOften(phone: MemoryDevice, millis: number, chance: Chance) {
  for (let left = millis; left > 0; ) {
    const part = Math.min(left, randomBelow(hourMillis, chance));
    if (chance() < 0.5) stayAway(phone, part);
    else phone.time.advance(part);
    left -= part;
  }
}

const watchedMillis = 10_000;
/** A new level, the end of the work: no condition changes more often than that. */
const mostChanges = 5;

/**
 * Plays live in short steps, and fails when a condition changes with single actions. Between the steps all that
 * is kept while conditions hold is worked out anew: where a condition is missing, the game goes on otherwise here.
 */
function playWatched(phone: MemoryDevice, millis: number) {
  const changes = new Map<string, number>();
  let before = copyOfAllValues();
  for (let left = millis; left > 0; left -= watchedMillis) {
    phone.time.advance(Math.min(left, watchedMillis));
    conditionsChanged();
    const after = copyOfAllValues();
    for (const [key, value] of after) {
      if (before.get(key) !== value) changes.set(key, (changes.get(key) ?? 0) + 1);
    }
    before = after;
  }
  const busy = [...changes].filter(([, count]) => count > mostChanges).map(([key]) => key);
  const unmarked = busy.filter((key) => entryOfKey(key)?.isCondition === true);
  expect(unmarked, "to be marked as busy in state/values.ts").toEqual([]);
}

/** What fights and work can use up: all else that was gained has to be there. */
function isUsedUp(item: ItemId) {
  const spot = activeSpot();
  const inputs = isStation(spot) ? (runningRecipe(spot)?.inputs ?? []) : [];
  const supplies = [...plenty, ...consumables, ...combatTokenItems, ...spiceItems, ...syrupItems];
  return inputs.some(([input]) => input === item) || supplies.includes(item);
}

/** `SEED=1000 GAMES=500 npx vitest run src/rules/engine.test.ts` plays others. */
const { SEED = 1, GAMES = 24 } = process.env;
const seeds = Array.from({ length: Number(GAMES) }, (_, index) => Number(SEED) + index);

test.each(seeds)("game %i brings the same live, in one jump and in many", async (seed) => {
  const live = await playGame(seed, playWatched);
  expect([...live.after.values()].filter((count) => count < 0)).toEqual([]);

  const away = await playGame(seed, stayAway);
  expect(away.values).toEqual(live.values);
  const kept = [...getOfflineSummary().itemsGained].filter(
    ([item]) => away.after.has(item) && !isUsedUp(item),
  );
  const more = kept.map(([item]) => [item, (away.after.get(item) ?? 0) - (away.before.get(item) ?? 0)]);
  expect(more).toEqual(kept);

  expect((await playGame(seed, sleepOften)).values).toEqual(live.values);
});

/** Works here and there, and takes a potion or learns something now and then; perhaps the game is opened anew then. */
function work({ isReopened }: { readonly isReopened: boolean }) {
  return async (phone: MemoryDevice, millis: number, chance: Chance) => {
    const fight = activeCombatSpot();
    await reopen(phone);
    // A fight goes on with the enemy who was there, or with the next one.
    if (fight) expect([activeCombatSpot(), nextEventOf(playerBlowEvent)]).toEqual([fight, expect.anything()]);
    restoreStateAfterEcho();
    for (let left = millis; left > 0; ) {
      if (!activeWorkplace()) {
        startSomething(chance, [isGatheringPlace, isStation]);
        // A start puts right what no player could have arranged.
        await reopen(phone);
      }
      // Each start has a chance of its own. Here whoever stays gets the same one.
      seedEngineChance(left);
      const part = Math.min(left, randomBelow(hourMillis / 2, chance));
      phone.time.advance(part);
      // What has begun keeps the length that it had then.
      const potion = chance() < 0.3 ? hasteTea : pickRandomSetMember(allEffectConsumables, chance);
      applyPotionDose(potion, phone.time.now());
      setPerkLevel(pickRandomSetMember(allTeachingsList, chance).id, 1);
      if (isReopened) await reopen(phone);
      left -= part;
    }
  };
}

/** Each third game is enough to notice what a start forgets. */
const reopenedSeeds = seeds.filter((seed) => seed % 3 === 0);

test.each(reopenedSeeds)(
  "game %i is opened anew and goes on as if it had never been closed",
  async (seed) => {
    const stayed = await playGame(seed, work({ isReopened: false }));
    const reopened = await playGame(seed, work({ isReopened: true }));
    expect(reopened.values).toEqual(stayed.values);
    expect(reopened.underWay).toEqual(stayed.underWay);
  },
);
