import { expect, test } from "vitest";
import { getOfflineSummary } from "./away/offlineProgress";
import { expeditionsEchoLocation } from "./combat/data/ids";
import { healPlayer } from "./combat/health";
import { loadCombat } from "./combat/loadCombat";
import { type Chance, pickRandomSetMember, randomBelow, seededChance } from "./device/chance";
import { dayMillis, hourMillis } from "./device/clock";
import { type MemoryDevice, memoryDevice } from "./device/memoryDevice";
import { restoreStateAfterEcho, startExpeditionsEcho } from "./expeditions/echo/echoRun";
import { allEquipmentSlots } from "./inventory/data/equipmentSlots";
import { helmSlot } from "./inventory/data/ids";
import { allEffectConsumables } from "./items/data/gearSets";
import {
  enchantHelmSpiceLover,
  frontierFastlane,
  hasteTea,
  hugeBag,
  klyniteHelm,
  oil,
} from "./items/data/ids";
import { combatTokenItems, foodItems, logItemsSet, spiceItems, syrupItems } from "./items/data/itemSets";
import type { BagItem, ItemId } from "./items/types";
import {
  actionEvent,
  activeCombatSpot,
  activeSpot,
  allSpots,
  isCombatLocation,
  isGatheringPlace,
  isStation,
  playerBlowEvent,
  setActiveSpot,
} from "./player/activity/activeSpot";
import { isExpeditionsEchoOpen } from "./player/activity/echoPreparation";
import { runningRecipe, setChosenRecipe, setRunningRecipe } from "./player/activity/runningRecipe";
import { stationRecipes } from "./player/activity/stations";
import { setBagInSlot } from "./player/bags/bagContents";
import { addItemStackToInventory, allInventoryStacks } from "./player/bags/bags";
import { applyPotionDose } from "./player/effects/effects";
import { maxPlayerHealth } from "./player/gear/playerHealth";
import { xpForFractionalLevel } from "./player/levels/levels";
import { perkLevelCount, setPerkLevel } from "./player/levels/perks";
import { attackSkill, communitySkill, defenceSkill, strengthSkill } from "./progression/data/ids";
import { allLegacies } from "./progression/data/legacies";
import { allPets } from "./progression/data/pets";
import { allSkills } from "./progression/data/skills";
import { allTeachingsList } from "./progression/data/teachings";
import type { RecipeDefinition } from "./recipes/types";
import { allItems } from "./records/catalogue";
import { equipmentTypeOf } from "./records/itemKinds";
import { itemForId } from "./records/itemLookup";
import { enchantedItemId } from "./records/itemMatches";
import { openGame } from "./rooms";
import { activeWorkplace } from "./skills/activity";
import { fireEvent, lightSelectedFireLog } from "./skills/fires";
import { seedEngineChance } from "./state/engineChance";
import { gameMillis, nextEventOf } from "./state/eventQueue";
import { startPlaying, stopPlaying } from "./state/gameFrame";
import { conditionsChanged, copyOfAllValues, everythingWritten, type StoredValue } from "./state/store";
import {
  setCollectGrunionsWhenAvailable,
  setEquippedFood,
  setEquippedItemId,
  setGameStartMillis,
  setInfrastructureProgress,
  setLastPlayButtonPressedSkillId,
  setMenteeXp,
  setRetakesPotion,
  setSelectedCombatType,
  setSkillXp,
  setStoredTides,
  setUnlockedPetIds,
} from "./state/values";
import { entryOfKey } from "./state/valueTable";
import { stayAway } from "./testGame";
import { allInfrastructureProjects } from "./town/data/projects";
import { allMentees } from "./town/mentoring/data/mentees";

/** Fastlane shortens only what the player is there to see. */
const consumables = allEffectConsumables.filter((item) => item !== frontierFastlane);
const plenty = [...foodItems, ...logItemsSet, oil];

/** Begins a game in its middle, with anything that can change what an hour brings. */
function arrangeGame(chance: Chance) {
  const below = (count: number) => randomBelow(count, chance);
  const oneOf = <Member>(members: readonly Member[]) => members[below(members.length)] as Member;
  const some = <Member>(members: readonly Member[], share: number) => members.filter(() => chance() < share);

  if (chance() < 0.15) startExpeditionsEcho();
  const bag = itemForId(hugeBag) as BagItem;
  for (const slot of [0, 1, 2, 3]) setBagInSlot(slot, bag);
  const mastery = below(100);
  for (const { id } of allSkills)
    setSkillXp(id, xpForFractionalLevel(Math.min(99, 1 + below(50) + below(mastery + 1))));
  for (const { id } of allMentees) setMenteeXp(id, xpForFractionalLevel(1 + below(60)));
  for (const { id } of allInfrastructureProjects)
    setInfrastructureProgress(id, xpForFractionalLevel(1 + below(90)));
  for (const { id } of some([...allTeachingsList, ...allLegacies], 0.3))
    setPerkLevel(id, 1 + below(perkLevelCount(id)));
  setUnlockedPetIds(some(allPets, 0.3).map(({ id }) => id));
  for (const slot of some(allEquipmentSlots, 0.6)) {
    const fitting = allItems().filter((item) => equipmentTypeOf(item) === slot.equipmentType);
    setEquippedItemId(slot.id, oneOf(fitting).id);
  }
  if (chance() < 0.2) setEquippedItemId(helmSlot, enchantedItemId(enchantHelmSpiceLover, klyniteHelm));
  for (const item of plenty) addItemStackToInventory([item, below(3000)]);
  for (const item of some(consumables, 0.15)) {
    addItemStackToInventory([item, below(8)]);
    setRetakesPotion(itemForId(item)?.name ?? "", chance() < 0.7);
    if (chance() < 0.5) applyPotionDose(item, gameMillis());
  }
  setEquippedFood(oneOf(foodItems));
  setCollectGrunionsWhenAvailable(chance() < 0.5);
  const waters = Array.from({ length: 8 }, (_, index) => gameMillis() + (index - 3) * 6.2 * hourMillis);
  setStoredTides(waters.map((millis, index) => `${index % 2}|${millis}|1.0`));
  // The town's day begins at any minute.
  setGameStartMillis(gameMillis() - below(20 * dayMillis));
  setSelectedCombatType(oneOf([attackSkill, strengthSkill, defenceSkill]));
  loadCombat();
  healPlayer(maxPlayerHealth());
}

/** Sets the player to work or to fight anywhere, with what that takes. */
function startSomething(chance: Chance, kinds = [isGatheringPlace, isStation, isCombatLocation]) {
  const open = isExpeditionsEchoOpen()
    ? allSpots().filter(({ id }) => id === expeditionsEchoLocation)
    : allSpots();
  const spots = open.filter(pickRandomSetMember(kinds, chance));
  const spot = spots[randomBelow(spots.length, chance)];
  if (!isStation(spot)) {
    for (const token of combatTokenItems) addItemStackToInventory([token, 20]);
    setActiveSpot(spot);
  } else {
    const recipes = stationRecipes(spot);
    const recipe = recipes[randomBelow(recipes.length, chance)] as RecipeDefinition;
    for (const [item, count] of recipe.inputs) {
      addItemStackToInventory([item, count * randomBelow(1500, chance)]);
    }
    setChosenRecipe(spot, recipe);
    if (spot.hasFire) lightSelectedFireLog(spot);
    setActiveSpot(spot);
    setRunningRecipe(recipe);
  }
  if (chance() < 0.4) setLastPlayButtonPressedSkillId(communitySkill);
}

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
  const values = valuesOfGame(copyOfAllValues());
  expect(valuesOfGame(phone.storage.values)).toEqual(values);
  const underWay = [actionEvent, fireEvent].map((kind) => nextEventOf(kind)?.dueMillis);
  return { values, before, after: new Map(allInventoryStacks()), underWay };
}

/**
 * Nobody sleeps while playing, so there is no bed's reward; trading partners come by a chance of their own, and as
 * often as the inn lets them that stands when the player is back.
 */
const differsAway =
  /^bedRewardLevelOutstanding$|^CurrentTradePartnerId$|^PartnerStartMillis$|^PartnerTrades$|^seenItems$/;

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

/** `SEED=1000 GAMES=500 npx vitest run src/engine.test.ts` plays others. */
const { SEED = 1, GAMES = 24 } = process.env;
const seeds = Array.from({ length: Number(GAMES) }, (_, index) => Number(SEED) + index);

test.each(seeds)(
  "game %i brings the same live, in one jump and in many",
  async (seed) => {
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
  },
  60_000,
);

async function reopen(phone: MemoryDevice) {
  stopPlaying();
  await everythingWritten();
  await openGame(phone);
  startPlaying();
}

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

test.each(seeds)("game %i is opened anew and goes on as if it had never been closed", async (seed) => {
  const stayed = await playGame(seed, work({ isReopened: false }));
  const reopened = await playGame(seed, work({ isReopened: true }));
  expect(reopened.values).toEqual(stayed.values);
  expect(reopened.underWay).toEqual(stayed.underWay);
});
