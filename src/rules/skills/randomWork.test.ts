/*
 * Plays whole games by chance and checks that work never takes more than its results account for,
 * and that it gives a reason when it ends. Each round chooses a task, fills the bags, starts the
 * work, lets time pass in one of several ways and compares item counts from before and after. The
 * test's choices come from one seeded source, so a failing game can be played again by its seed;
 * adding, removing or moving a draw changes all that follows in that game.
 */
import { expect, test } from "vitest";
import { itemForId } from "../../catalogue/itemLookup";
import { allItems } from "../../catalogue/items";
import { spiceSlot } from "../../content/inventory/ids";
import { grunion, hemlockLogs, hugeBag, oil, seaweed, smallBag } from "../../content/items/ids";
import { boxItems, gemItems, oreItems } from "../../content/items/itemSets";
import type { ItemAmount, ItemId } from "../../content/items/types";
import { enchantEnclaveStation, townCenterStation } from "../../content/skills/ids";
import type { Station } from "../../content/skills/types";
import { type Chance, pickRandomSetMember, randomBelow, seededChance } from "../../device/chance";
import { dayMillis, hourMillis } from "../../device/clock";
import { type MemoryDevice, memoryDevice } from "../../device/memoryDevice";
import {
  activeSpot,
  allSpots,
  type GatheringPlace,
  isGatheringPlace,
  isStation,
} from "../../player/activity/activeSpot";
import { offeringRecipe } from "../../player/activity/offerings";
import { setChosenRecipe } from "../../player/activity/runningRecipe";
import { stationRecipes } from "../../player/activity/stations";
import { freeInventorySlots } from "../../player/bags/bagRoom";
import { addItemStackToInventory, countItemInInventory } from "../../player/bags/bags";
import { getRecipeInputs, getRecipeOutputs } from "../../player/knowledge/recipeAmounts";
import { startPlaying, stopPlaying } from "../../state/gameLoop";
import { getEquippedItemId, setHowManyLeftToMakeX } from "../../state/values";
import { arrangeGame } from "../../testing/randomGame";
import { leaveStoryBehind, putBag, reopen, stayAway, takeMessages } from "../../testing/testGame";
import { closeOfflineReport } from "../away/offlineProgress";
import { restoreStateAfterEcho } from "../echo/echoRun";
import { openGame } from "../engine";
import { todayOrchardUses, todayWeirUses } from "./dailyQuotas";
import { toggleSkillAction, toggleStationAction } from "./startWork";

/** `SEED=1000 GAMES=500 npx vitest run src/rules/skills/randomWork.test.ts` plays others. */
const { SEED = 1, GAMES = 12 } = process.env;
/**
 * Values from the environment are strings, so both are turned into numbers before they are added.
 * The defaults give seeds 1 to 12; the example above gives 1000 to 1499.
 */
const seeds = Array.from({ length: Number(GAMES) }, (_, index) => Number(SEED) + index);

/** What the player wants to work for, and what each time takes. */
interface Task {
  readonly spot: GatheringPlace | Station;
  /**
   * Amounts for a single action; timesDone divides by them.
   */
  readonly products: readonly ItemAmount[];
  /**
   * Empty for gathering places, which take no ingredients.
   */
  readonly inputs: readonly ItemAmount[];
}

function chooseTask(chance: Chance): Task {
  const any = <One>(list: readonly One[]) => pickRandomSetMember(list, chance);
  if (chance() < 0.4) {
    const spot = any(allSpots().filter(isGatheringPlace));
    // Where a place lists several resources, grunion counts as one more possible result, so an
    // action that brings it is not taken for one that brought nothing.
    const products = "resource" in spot ? [spot.resource] : [...spot.resources, grunion];
    return { spot, products: products.map((item) => [item, 1]), inputs: [] };
  }
  const spot = any(allSpots().filter(isStation));
  const isOffering = spot.id === enchantEnclaveStation && chance() < 0.7;
  const recipe = isOffering
    ? offeringRecipe(any([...oreItems, ...gemItems]), 1 + randomBelow(10, chance))
    : any(stationRecipes(spot));
  // A station works on its chosen recipe, so this must be set before press starts it.
  setChosenRecipe(spot, recipe);
  return { spot, products: getRecipeOutputs(recipe), inputs: getRecipeInputs(recipe) };
}

/**
 * Also the tolerance in the checks below: that many actions may have filled the last places with
 * something other than the products.
 */
const mostFreePlaces = 2;

/** Bags with hardly a free place, and often with none for what the work brings. */
function packBags({ products, inputs }: Task, chance: Chance) {
  // Enough for 1 to 1500 actions: an input of 3 with a factor of 200 gives 600.
  const supplies = inputs.map(([item, count]) => [item, count * (1 + randomBelow(1500, chance))] as const);
  for (const slot of [0, 1, 2, 3]) putBag(slot, smallBag);
  // Boxes take only some things.
  if (chance() < 0.3) putBag(4, pickRandomSetMember(boxItems, chance));
  for (const stack of [...supplies, [oil, 5000], [hemlockLogs, 9000], [seaweed, 1]] as const) {
    addItemStackToInventory(stack);
  }
  const freePlaces = randomBelow(mostFreePlaces + 1, chance);
  for (const { id } of allItems()) {
    // Asked before each item, so bags that are already full enough get no filler at all.
    if (freeInventorySlots() <= freePlaces) return;
    // Other items always serve as filler, but a product gets in only one time in five, so the work
    // mostly has to find a place of its own for what it brings.
    if (chance() < 0.2 || !products.some(([item]) => item === id)) addItemStackToInventory([id, 1]);
  }
}

/**
 * The same call starts and stops work. It returns true only if this spot is the active one
 * afterwards, so a refused start gives false.
 */
function press({ spot }: Task) {
  if (isGatheringPlace(spot)) toggleSkillAction(spot);
  else toggleStationAction(spot);
  return activeSpot() === spot;
}

/** How often the work has brought what it is there for. */
function timesDone({ spot, products }: Task, changeOf: (item: ItemId) => number) {
  // The town keeps what it gets, and some of what is made is used up by the next action.
  const usedAtOnce = [oil, getEquippedItemId(spiceSlot)];
  // Here the bags can't tell how often the work was done. Infinity makes the limit on used inputs
  // impossible to exceed and skips the checks for work that brought nothing.
  if (spot.id === townCenterStation || products.some(([item]) => usedAtOnce.includes(item))) {
    return Number.POSITIVE_INFINITY;
  }
  const made = products.map(([item, count]) => changeOf(item) / count);
  // A gathering action brings one thing or another, so 4 of one and 2 of another make 6 actions. A
  // recipe brings all its products together, so the one with the fewest complete amounts decides.
  return isGatheringPlace(spot) ? made.reduce((sum, times) => sum + times) : Math.min(...made);
}

type Pastime = (phone: MemoryDevice, chance: Chance) => void | Promise<void>;

const watch: Pastime = (phone, chance) => phone.time.advance(randomBelow(hourMillis, chance));
const sleep: Pastime = (phone, chance) => stayAway(phone, randomBelow(10 * hourMillis, chance));

/** How the player spends the time while the work goes on. */
const pastimes: readonly Pastime[] = [
  watch,
  sleep,
  sleep,
  async (phone, chance) => {
    await reopen(phone);
    await pickRandomSetMember([watch, sleep], chance)(phone, chance);
  },
  async (phone, chance) => {
    // The phone's clock is set ahead, or back.
    phone.time.setClock(phone.time.now() + (randomBelow(60, chance) - 30) * dayMillis);
    // The draw of 0 to 59, less 30, moves the clock between 30 days back and 29 ahead. A quarter
    // of a second then passes on the new time before the longer watch.
    phone.time.advance(250);
    await watch(phone, chance);
  },
];

/** Without oil the work only goes on more slowly. */
const reasons =
  /full$|^out of (?!Oil)|^not enough|equires level|^unlocked at|quota has been met$|: completed$/;

test.each(seeds)("game %i: work uses up only what brings something, and says why it ends", async (seed) => {
  const chance = seededChance(seed);
  const phone = memoryDevice({ at: Date.UTC(2026, 0, 5) + randomBelow(300 * dayMillis, chance), seed });
  await openGame(phone);
  leaveStoryBehind();
  startPlaying();
  arrangeGame(chance);
  restoreStateAfterEcho();
  let started = 0;
  // Refused starts use up a try but don't count as started, and the limit of 100 keeps a game in
  // which nothing can start from running forever.
  for (let tries = 0; started < 8 && tries < 100; tries += 1) {
    const task = chooseTask(chance);
    const { spot, products, inputs } = task;
    // Clears what earlier rounds said, so that a message found after a refused start belongs to
    // this one.
    takeMessages();
    // In one round of five the bags are tight before the start, which may then be refused.
    // Otherwise the start has roomy bags with the inputs for one action, and the bags are swapped
    // under the running work.
    const isPackedBefore = chance() < 0.2;
    if (isPackedBefore) packBags(task, chance);
    else
      for (const slot of [0, 1, 2, 3]) putBag(slot, hugeBag, slot === 0 ? [...inputs, [hemlockLogs, 9]] : []);
    if (!press(task)) {
      expect(takeMessages(), spot.name).not.toEqual([]);
      continue;
    }
    started += 1;
    if (!isPackedBefore) packBags(task, chance);
    const order = isStation(spot) && chance() < 0.3 ? 1 + randomBelow(50, chance) : -1;
    // Set after the start, so it applies to the work under way; -1 stands for no order.
    setHowManyLeftToMakeX(order);

    const used = [...inputs.map(([item]) => item), oil, hemlockLogs];
    // Counted only after the bags are packed, or the packing itself would look like something the
    // work had made or used.
    const counts = new Map(
      [...used, ...products.map(([item]) => item)].map((item) => [item, countItemInInventory(item)]),
    );
    const changeOf = (item: ItemId) => countItemInInventory(item) - (counts.get(item) ?? 0);
    const uses = todayWeirUses() + todayOrchardUses();
    // Remembered before time passes, since the slot may hold something else by the end.
    const spice = getEquippedItemId(spiceSlot);
    takeMessages();
    await pickRandomSetMember(pastimes, chance)(phone, chance);
    closeOfflineReport();
    const told = takeMessages().filter((text) => reasons.test(text));

    const times = timesDone(task, changeOf);
    // Added to each failed check, so that it shows the place, the order and the changes in the
    // bags.
    const what = JSON.stringify([spot.name, order, times, used.map((item) => [item, changeOf(item)]), told]);
    for (const [item, count] of inputs) {
      const seasoning = item === spice ? 1 : 0;
      // Four actions with 3 of an item each may use up to 12, or 16 if the same item is also the
      // worn spice, of which each action may take one more.
      expect(-changeOf(item), what).toBeLessThanOrEqual(times * (count + seasoning));
    }
    if (times === 0) {
      // Something else may have taken the last places.
      expect(todayWeirUses() + todayOrchardUses() - uses, what).toBeLessThanOrEqual(mostFreePlaces);
      expect(-changeOf(oil), what).toBeLessThanOrEqual(mostFreePlaces);
      // The first product may take longer than some logs burn.
      expect(-changeOf(hemlockLogs), what).toBeLessThan(20);
    }
    // An order that is filled or an event that is over ends the work by itself, so no reason is
    // demanded then.
    const isDone = order > 0 || products.some(([item]) => itemForId(item)?.kind === "communityEvent");
    if (activeSpot() === undefined && !isDone) expect(told, what).not.toEqual([]);
    // Work that still runs must be stopped here: if the next round chose the same spot, its press
    // would stop the work rather than start it.
    if (activeSpot() === spot) press(task);
  }
  stopPlaying();
  // Guards against a game that passes because nearly every start was refused.
  expect(started).toBe(8);
});
