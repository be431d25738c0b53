import { expect, test } from "vitest";
import { type Chance, pickRandomSetMember, randomBelow, seededChance } from "../device/chance";
import { hourMillis } from "../device/clock";
import { type MemoryDevice, memoryDevice } from "../device/memoryDevice";
import { restoreStateAfterEcho, startExpeditionsEcho } from "../expeditions/echo/echoRun";
import { bagSlots, echoStorageSlots } from "../inventory/data/bagSlots";
import { allEquipmentSlots } from "../inventory/data/equipmentSlots";
import {
  elderwoodLodge,
  mapleBank,
  mapleCabin,
  mapleLogs,
  redFirHut,
  smallBag,
  workOrder,
} from "../items/data/ids";
import { barItems, furnitureAndBedItems } from "../items/data/itemSets";
import { isExpeditionsEchoOpen } from "../player/activity/echoPreparation";
import { closeChoosers, getSlotWithOpenChooser } from "../player/activity/openChooser";
import { bagInSlot } from "../player/bags/bagContents";
import { addItemStackToInventory } from "../player/bags/bags";
import { toggleEquipItem } from "../player/gear/equipment";
import { gearForSlot } from "../player/gear/ownedGear";
import { getRecipeInputs } from "../player/knowledge/recipeAmounts";
import { communitySkill } from "../progression/data/ids";
import { allSkills } from "../progression/data/skills";
import type { RecipeDefinition } from "../recipes/types";
import { equipmentTypeOf } from "../records/itemKinds";
import { itemForId } from "../records/itemLookup";
import { openGame } from "../rooms";
import { recipesToOrder } from "../skills/page/workOrderMenu";
import { startPlaying, stopPlaying } from "../state/gameFrame";
import {
  getBankPayoutAmount,
  getBankPayoutResourceId,
  getEquippedItemId,
  getLastBankPayoutDay,
  getMenteeWorkOrderAmount,
  getMenteeWorkOrderResourceId,
  getMenteeWorkOrderStartMillis,
  setCompletedQuestIds,
  setMenteeXp,
} from "../state/values";
import { completeBuilding, leaveStoryBehind, putBag, reachLevel, stayAway, takeMessages } from "../testGame";
import { confirmBankChoice } from "./bank";
import { daysSinceGameStart, townHallVotes } from "./communityShare";
import { allInfrastructureProjects } from "./data/projects";
import { claimDreamChest, pressHomeSlot } from "./home/homestead";
import { outstandingBedRewardItem } from "./home/outstandingBedReward";
import { allMentees } from "./mentoring/data/mentees";
import { startWorkOrder } from "./mentoring/delegateWork";
import { allQuests } from "./quests/data/quests";
import { confirmTownHallVote } from "./townHallVote";

const { SEED = 1, GAMES = 8 } = process.env;
const seeds = Array.from({ length: Number(GAMES) }, (_, index) => Number(SEED) + index);
const homeSlots = allEquipmentSlots.filter(({ equipmentType }) =>
  ["house", "bed", "chair", "table"].includes(equipmentType),
);

type Counts = ReadonlyMap<number, number>;

/** All that the player owns: in the bags of both kinds, and at home. */
function owned(): Counts {
  const counts = new Map<number, number>();
  const add = (item: number, count: number) => counts.set(item, (counts.get(item) ?? 0) + count);
  for (const { id } of [...bagSlots, ...echoStorageSlots]) {
    for (const [item, count] of bagInSlot(id)?.stacks ?? []) add(item, count);
  }
  for (const { id } of homeSlots) {
    const worn = getEquippedItemId(id);
    if (worn !== undefined) add(worn, 1);
  }
  return counts;
}

/** What has changed, without what has stayed the same. */
function change(before: Counts, after: Counts) {
  const items = new Set([...before.keys(), ...after.keys()]);
  const changes = [...items].map((item) => [item, (after.get(item) ?? 0) - (before.get(item) ?? 0)] as const);
  return Object.fromEntries(changes.filter(([, count]) => count !== 0));
}

type Change = Readonly<Record<number, number>>;

function sum(...parts: readonly (readonly [item: number, count: number])[]): Change {
  const total = new Map<number, number>();
  for (const [item, count] of parts) total.set(item, (total.get(item) ?? 0) + count);
  return Object.fromEntries([...total].filter(([, count]) => count !== 0));
}

function ordersOfMentees() {
  return allMentees.map(({ id }) => ({
    id,
    start: getMenteeWorkOrderStartMillis(id),
    goods: [getMenteeWorkOrderResourceId(id) ?? -1, getMenteeWorkOrderAmount(id) ?? 0] as const,
  }));
}

/** One step of the player, and what it may change. */
type Step = (chance: Chance) => Change;
const nothing: Change = {};

function orderWork(chance: Chance): Change {
  const { id, skill } = pickRandomSetMember(allMentees, chance);
  const recipe = pickRandomSetMember(recipesToOrder(skill), chance) as RecipeDefinition;
  const wasBusy = getMenteeWorkOrderStartMillis(id) !== undefined;
  const orders = 1 + randomBelow(4, chance);
  const held = owned();
  if (!startWorkOrder(orders, recipe, id)) return nothing;
  expect(wasBusy).toBe(false);
  const runs = (getMenteeWorkOrderAmount(id) ?? 0) / (recipe.outputs[0]?.[1] ?? 1);
  const costs = getRecipeInputs(recipe).map(([item, count]) => [item, -count * runs] as const);
  for (const [item, count] of costs) expect((held.get(item) ?? 0) + count).toBeGreaterThanOrEqual(0);
  return sum([workOrder, -orders], ...costs);
}

function vote(chance: Chance): Change {
  const before = townHallVotes();
  confirmTownHallVote(chance() < 0.2 ? undefined : pickRandomSetMember(allInfrastructureProjects, chance));
  const after = new Map(townHallVotes());
  // What was voted stays, and only today can have joined it.
  if (!before.has(daysSinceGameStart())) after.delete(daysSinceGameStart());
  expect(after).toEqual(new Map(before));
  return nothing;
}

function changeHome(chance: Chance): Change {
  const slot = pickRandomSetMember(homeSlots, chance).id;
  // The page doesn't let anybody touch house and bed then.
  if (
    isExpeditionsEchoOpen() &&
    ["house", "bed"].includes(homeSlots.find(({ id }) => id === slot)?.equipmentType ?? "")
  ) {
    return nothing;
  }
  pressHomeSlot(slot);
  if (getSlotWithOpenChooser() === slot) {
    const piece = pickRandomSetMember(gearForSlot(slot), chance);
    toggleEquipItem(piece.id, { slot });
    // The second tap of a double tap.
    if (chance() < 0.3) toggleEquipItem(piece.id, { slot });
  }
  closeChoosers();
  return nothing;
}

function claim(): Change {
  const chest = outstandingBedRewardItem();
  claimDreamChest();
  return chest !== undefined && outstandingBedRewardItem() === undefined ? { [chest]: 1 } : nothing;
}

const steps: readonly Step[] = [
  orderWork,
  orderWork,
  vote,
  changeHome,
  changeHome,
  claim,
  (chance) => {
    if (!isExpeditionsEchoOpen())
      confirmBankChoice(chance() < 0.3 ? undefined : pickRandomSetMember(barItems, chance));
    return nothing;
  },
];

/** Time brings what mentees have finished, each order once, and at most one payment of the bank. */
function letTimePass(phone: MemoryDevice, chance: Chance) {
  const before = owned();
  const orders = ordersOfMentees();
  const [bar = -1, interest, day] = [
    getBankPayoutResourceId(),
    getBankPayoutAmount(),
    getLastBankPayoutDay(),
  ];
  const millis = randomBelow(11 * hourMillis, chance);
  if (chance() < 0.5) stayAway(phone, millis);
  else phone.time.advance(Math.min(millis, hourMillis));
  const delivered = orders.filter(
    ({ id, start }) => start !== undefined && getMenteeWorkOrderStartMillis(id) === undefined,
  );
  const goods = delivered.map((order) => order.goods);
  const changes = change(before, owned());
  const possible = [sum(...goods)];
  if (getLastBankPayoutDay() !== day) possible.push(sum(...goods, [bar, interest]));
  expect(possible).toContainEqual(changes);
}

/** Bags that are full, or nearly so. */
function fillBags(chance: Chance) {
  const goods = [
    workOrder,
    mapleLogs,
    ...barItems,
    ...furnitureAndBedItems,
    redFirHut,
    mapleCabin,
    elderwoodLodge,
  ];
  putBag(0, smallBag);
  const free = randomBelow(3, chance);
  for (const item of goods.toSorted(() => chance() - 0.5).slice(0, 15 - free)) {
    const isPiece = equipmentTypeOf(itemForId(item)) !== undefined;
    addItemStackToInventory([item, isPiece ? 1 + randomBelow(3, chance) : 1 + randomBelow(5000, chance)]);
  }
}

test.each(seeds)("game %i: nobody loses or doubles anything in town and at home", async (seed) => {
  const chance = seededChance(seed);
  const phone = memoryDevice({ at: Date.parse("2026-03-02T10:00:00"), seed });
  await openGame(phone);
  leaveStoryBehind();
  setCompletedQuestIds(allQuests.map(({ id }) => id));
  reachLevel(75, communitySkill, ...allSkills.map(({ id }) => id));
  completeBuilding(mapleBank);
  for (const { id } of allMentees) setMenteeXp(id, randomBelow(200_000, chance));
  fillBags(chance);
  startPlaying();
  for (let turn = 0; turn < 60; turn += 1) {
    const step = pickRandomSetMember(steps, chance);
    for (const _tap of chance() < 0.3 ? [1, 2] : [1]) {
      const before = owned();
      const expected = step(chance);
      expect(change(before, owned()), `${step.name} ${takeMessages()}`).toEqual(expected);
    }
    if (chance() < 0.1 && !isExpeditionsEchoOpen()) startExpeditionsEcho();
    else if (chance() < 0.3 && isExpeditionsEchoOpen()) restoreStateAfterEcho();
    if (chance() < 0.5) letTimePass(phone, chance);
  }
  stopPlaying();
});
