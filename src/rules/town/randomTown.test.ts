import { isDeepStrictEqual } from "node:util";
import { expect, test } from "vitest";
import { equipmentTypeOf } from "../../catalogue/itemKinds";
import { itemForId } from "../../catalogue/itemLookup";
import { bagSlots, echoStorageSlots } from "../../content/inventory/bagSlots";
import { allEquipmentSlots } from "../../content/inventory/equipmentSlots";
import { ringItems } from "../../content/items/gearSets";
import {
  copperBar,
  elderwoodLodge,
  hemlockLogs,
  mapleBank,
  mapleCabin,
  mapleLogs,
  redFirHut,
  smallBag,
  workOrder,
} from "../../content/items/ids";
import { barItems, furnitureAndBedItems } from "../../content/items/itemSets";
import type { ItemId } from "../../content/items/types";
import { communitySkill, petJay } from "../../content/progression/ids";
import { allPets } from "../../content/progression/pets";
import { allSkills } from "../../content/progression/skills";
import { communityEventRecipes, communityInfrastructureRecipes } from "../../content/recipes/community";
import type { RecipeDefinition } from "../../content/recipes/types";
import { allMentees } from "../../content/town/mentoring/mentees";
import { allInfrastructureProjects } from "../../content/town/projects";
import { allQuests } from "../../content/town/quests/quests";
import { type Chance, pickRandomSetMember, randomBelow, seededChance } from "../../device/chance";
import { hourMillis } from "../../device/clock";
import { type MemoryDevice, memoryDevice } from "../../device/memoryDevice";
import { isExpeditionsEchoOpen } from "../../player/activity/echoPreparation";
import { closeChoosers, getSlotWithOpenChooser } from "../../player/activity/openChooser";
import { bagInSlot } from "../../player/bags/bagContents";
import { addItemStackToInventory } from "../../player/bags/bags";
import { toggleEquipItem } from "../../player/gear/equipment";
import { gearForSlot } from "../../player/gear/ownedGear";
import { getRecipeInputs, getRecipeOutputs } from "../../player/knowledge/recipeAmounts";
import { isPetUnlocked, unlockPet } from "../../player/levels/pets";
import { startPlaying, stopPlaying } from "../../state/gameLoop";
import {
  getActiveCookingLogId,
  getActiveSmithingLogId,
  getBankPayoutAmount,
  getBankPayoutResourceId,
  getEquippedItemId,
  getLastBankPayoutDay,
  getMenteeWorkOrderAmount,
  getMenteeWorkOrderResourceId,
  getMenteeWorkOrderStartMillis,
  setCompletedQuestIds,
  setMenteeXp,
} from "../../state/values";
import {
  completeBuilding,
  leaveStoryBehind,
  putBag,
  reachLevel,
  startsAhead,
  stayAway,
  takeMessages,
} from "../../testing/testGame";
import { restoreStateAfterEcho, startExpeditionsEcho } from "../echo/echoRun";
import { openGame } from "../engine";
import { claimDreamChest, pressHomeSlot } from "../home/homestead";
import { outstandingBedRewardItem } from "../home/outstandingBedReward";
import { allInputsHeld } from "../skills/canCraftRecipe";
import { playCommunityRecipe, recipeOfTownWork } from "../skills/communityRecipes";
import { chooseTownRecipe, townRecipe } from "../skills/page/townPage";
import { recipesToOrder } from "../skills/page/workOrderMenu";
import { confirmBankChoice } from "./bank";
import { daysSinceGameStart, townHallVotes } from "./communityShare";
import { startWorkOrder } from "./mentoring/delegateWork";
import { recipesOfMentee } from "./mentoring/mentees";
import { confirmTownHallVote } from "./townHallVote";

const { SEED = 1, GAMES = 8 } = process.env;
const seeds = Array.from({ length: Number(GAMES) }, (_, index) => Number(SEED) + index);
const homeSlots = allEquipmentSlots.filter(({ equipmentType }) =>
  ["house", "bed", "chair", "table"].includes(equipmentType),
);

/** The first log that fires burn. The town builds with it too, and nobody could tell which. */
const firewood = hemlockLogs;

type Counts = ReadonlyMap<ItemId, number>;

/** All that the player owns: in the bags of both kinds, and at home. */
function owned(): Counts {
  const counts = new Map<ItemId, number>();
  const add = (item: ItemId, count: number) => counts.set(item, (counts.get(item) ?? 0) + count);
  for (const { id } of [...bagSlots, ...echoStorageSlots]) {
    for (const [item, count] of bagInSlot(id)?.stacks ?? []) add(item, count);
  }
  for (const { id } of homeSlots) {
    const worn = getEquippedItemId(id);
    if (worn !== undefined) add(worn, 1);
  }
  return counts;
}

/** How many more there are now of each item. */
function changesSince(before: Counts) {
  const after = owned();
  const items = new Set([...before.keys(), ...after.keys()]);
  return [...items].map((item) => [item, (after.get(item) ?? 0) - (before.get(item) ?? 0)] as const);
}

type Change = Readonly<Record<number, number>>;

function sum(...parts: readonly (readonly [item: ItemId, count: number])[]): Change {
  const total = new Map<number, number>();
  for (const [item, count] of parts) total.set(item, (total.get(item) ?? 0) + count);
  return Object.fromEntries([...total].filter(([, count]) => count !== 0));
}

function ordersOfMentees() {
  return allMentees.map(({ id }) => ({
    id,
    start: getMenteeWorkOrderStartMillis(id),
    goods: [getMenteeWorkOrderResourceId(id) ?? id, getMenteeWorkOrderAmount(id) ?? 0] as const,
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

/** What the town builds and celebrates, and what its people learn at stations, if there are ingredients for it. */
function recipesForTown() {
  const recipes = [
    ...communityInfrastructureRecipes,
    ...communityEventRecipes,
    ...allMentees.flatMap(recipesOfMentee),
  ];
  return recipes
    .filter(({ inputs }) => inputs.length > 0 && !inputs.some(([item]) => item === firewood))
    .filter(allInputsHeld);
}

/** Begins work for the town, or ends it. A cold fire takes its first log. */
function workForTown(chance: Chance): Change {
  const recipe = pickRandomSetMember(recipesForTown(), chance);
  if (recipe && chance() < 0.8) chooseTownRecipe(recipe);
  const fires = () =>
    [getActiveSmithingLogId(), getActiveCookingLogId()].filter((log) => log !== undefined).length;
  const before = fires();
  playCommunityRecipe(townRecipe());
  return sum([firewood, Math.min(0, before - fires())]);
}

/** Whether this is what the work brings and costs, however often it was done. Jay doubles some of the rings. */
function comesFromWork(recipe: RecipeDefinition | undefined, changes: Change) {
  const { [firewood]: burnt = 0, [workOrder]: found = 0, ...made } = changes;
  if (!recipe) return Object.keys(changes).length === 0;
  const [[first, count] = [-1, 1]] = getRecipeInputs(recipe);
  const times = -(made[first] ?? 0) / count;
  const costs = getRecipeInputs(recipe).map(([item, each]) => [item, -each * times] as const);
  const products = getRecipeOutputs(recipe).filter(([item]) => !isForTownItself(item));
  const most = isPetUnlocked(petJay) ? 2 : 1;
  const expected = sum(
    ...costs,
    ...products.map(([item, each]) => {
      const plain = each * times;
      const isWithinLuck = ringItems.includes(item) && (made[item] ?? 0) <= most * plain;
      return [item, isWithinLuck ? Math.max(plain, made[item] ?? 0) : plain] as const;
    }),
  );
  return burnt <= 0 && found >= 0 && isDeepStrictEqual(made, expected);
}

function isForTownItself(item: ItemId) {
  return ["townBuilding", "communityEvent"].includes(itemForId(item)?.kind ?? "");
}

const steps: readonly Step[] = [
  orderWork,
  orderWork,
  workForTown,
  workForTown,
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

/** Today's payment of the bank comes at once, another one at midnight. */
function letTimePass(phone: MemoryDevice, chance: Chance) {
  expectDueGains(() => phone.time.advance(2000));
  const millis = randomBelow(11 * hourMillis, chance);
  expectDueGains(() => {
    if (chance() < 0.5) stayAway(phone, millis);
    else phone.time.advance(Math.min(millis, hourMillis));
  });
}

/** The phone's clock is set ahead, or back: nobody is busy for longer than they ever are. */
function setClock(phone: MemoryDevice, chance: Chance) {
  const millis = randomBelow(40 * 24 * hourMillis, chance);
  phone.time.setClock(phone.time.now() + (chance() < 0.5 ? -millis : millis));
  phone.time.advance(250);
  expect(startsAhead(phone.time.now())).toEqual([]);
}

/** Time brings what is worked for, what mentees have finished, each order once, and at most one payment of the bank. */
function expectDueGains(pass: () => void) {
  const before = owned();
  const work = recipeOfTownWork();
  const orders = ordersOfMentees();
  const [bar = copperBar, interest, day] = [
    getBankPayoutResourceId(),
    getBankPayoutAmount(),
    getLastBankPayoutDay(),
  ];
  pass();
  const delivered = orders.filter(
    ({ id, start }) => start !== undefined && getMenteeWorkOrderStartMillis(id) === undefined,
  );
  const known = delivered.map((order) => order.goods);
  const rest = (...gains: typeof known) =>
    sum(...changesSince(before), ...gains.map(([item, count]) => [item, -count] as const));
  const possible = [rest(...known)];
  if (getLastBankPayoutDay() !== day) possible.push(rest(...known, [bar, interest]));
  const message = `time has brought what no work, order or bank explains: ${JSON.stringify([work, possible])}`;
  expect(
    possible.some((changes) => comesFromWork(work, changes)),
    message,
  ).toBe(true);
}

/** Bags that are full, or nearly so. */
function fillBags(chance: Chance) {
  const goods = [
    workOrder,
    firewood,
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
  if (chance() < 0.5) for (const { id } of allPets) unlockPet(id);
  startPlaying();
  for (let turn = 0; turn < 60; turn += 1) {
    const step = pickRandomSetMember(steps, chance);
    for (const _tap of chance() < 0.3 ? [1, 2] : [1]) {
      const before = owned();
      const expected = step(chance);
      expect(sum(...changesSince(before)), `${step.name} ${takeMessages()}`).toEqual(expected);
    }
    if (chance() < 0.1 && !isExpeditionsEchoOpen()) startExpeditionsEcho();
    else if (chance() < 0.3 && isExpeditionsEchoOpen()) restoreStateAfterEcho();
    if (chance() < 0.5) letTimePass(phone, chance);
    if (chance() < 0.1) setClock(phone, chance);
  }
  stopPlaying();
});
