/*
 * Taps the sheet buttons of a sample of items and checks that what the player owns changes only as
 * announced. A prepared save is made once, and a trial starts from a copy of it with a freshly
 * filled bag. The first test compares the owned counts before and after two taps in a row with the
 * change that the button stands for. The second presses buttons that were built before the item
 * vanished and expects no change. The expected change has to be computed after the tap, because
 * the tap records the held count that it uses.
 */
import { beforeAll, describe, expect, test } from "vitest";
import { itemForId } from "../../catalogue/itemLookup";
import { baseItemId, enchantedItemId } from "../../catalogue/itemMatches";
import { allItems } from "../../catalogue/items";
import { dugoutSlot, houseSlot } from "../../content/inventory/ids";
import {
  blackPearl,
  bookOfMastery,
  cedarDugout,
  clarifyingPotion,
  copperDagger,
  elderwoodLodge,
  enchantWeaponForestForce,
  pearl,
  smallBag,
  tidekeeper,
  writOfAttack,
} from "../../content/items/ids";
import type { ItemAmount, ItemId } from "../../content/items/types";
import { allSkills } from "../../content/progression/skills";
import { questWelcomeHome } from "../../content/town/quests/ids";
import { memoryDevice } from "../../device/memoryDevice";
import type { StoredValue } from "../../device/storage";
import { bagHolding, bagsInUse, isBagKind, setBagInSlot } from "../../player/bags/bagContents";
import { allInventoryStacks, countItemInInventory, removeStackFromBags } from "../../player/bags/bags";
import { wornPieces } from "../../player/gear/equipmentSlots";
import { everythingWritten } from "../../state/store";
import {
  getBookOfMasteryWritIds,
  setBookOfMasteryWritIds,
  setCompletedQuestIds,
  setCurrentPlayerHealth,
  setEquippedItemId,
  setFirstTidekeeperPearlId,
  setHasUnlockedRiverOutfitPink,
  setNumTimesRestartedGame,
  setSecondTidekeeperPearlId,
  setSkillXp,
  setStoredTutorialStep,
} from "../../state/values";
import { openGame } from "../engine";
import { confirmEnchant, enchantCandidates, toggleEnchantCandidate } from "./enchantItem";
import { getLootSummary, getSelectedStack, openItemSheet } from "./inventoryPage";
import { buildItemSheetActions, runItemSheetAction } from "./itemSheetActions";
import { confirmRemoveEnchant, deleteSelectedItems, deleteStack, toggleBookmark } from "./sheetStack";
import { pearlSockets, tapPearlSocket } from "./tidekeeperPearls";

type Counts = ReadonlyMap<ItemId, number>;

/**
 * Filled once by beforeAll; openWith hands out copies, so what one trial stores doesn't leak into
 * the next.
 */
let prepared: ReadonlyMap<string, StoredValue>;

/** Somebody who can do everything that items offer. */
beforeAll(async () => {
  const device = memoryDevice();
  await openGame(device);
  setStoredTutorialStep("TutorialStep.completed");
  setNumTimesRestartedGame(1);
  for (const { id } of allSkills) setSkillXp(id, 50_000_000);
  setCompletedQuestIds([questWelcomeHome]);
  setHasUnlockedRiverOutfitPink(true);
  setEquippedItemId(houseSlot, elderwoodLodge);
  setEquippedItemId(dugoutSlot, cedarDugout);
  setBookOfMasteryWritIds([writOfAttack]);
  setFirstTidekeeperPearlId(pearl);
  setSecondTidekeeperPearlId(blackPearl);
  setCurrentPlayerHealth(1);
  // Writes must have reached the device before its values are copied, or the snapshot could lack
  // some of the settings above.
  await everythingWritten();
  prepared = new Map(device.storage.values);
});

/**
 * Supplies for two taps in a row: cleaning twice leaves 3 - 2 = 1 potion, and there is a dagger
 * for both enchantments.
 */
const helpers: readonly ItemAmount[] = [
  [bookOfMastery, 1],
  [tidekeeper, 1],
  [clarifyingPotion, 3],
  [copperDagger, 2],
];

/** Puts the item into a small bag that has so many places left. */
function fillBag(itemId: ItemId, held: number, freePlaces: number) {
  const bag = itemForId(smallBag);
  const item = itemForId(itemId);
  if (!isBagKind(bag) || !item) throw new Error(`No item ${itemId}.`);
  const cost = item.kind === "unfinished" ? item.finishCost : [];
  // Later entries win in a Map, so the tested item gets the count asked for even when it is also a
  // helper. Twice the finishing cost is added, so that one repair doesn't empty those stacks and
  // free their places.
  const stacks = new Map([
    ...helpers,
    ...cost.map(([id, count]) => [id, 2 * count] as const),
    [itemId, held],
  ]);
  const fillers = allItems().filter(({ id, kind }) => kind === "log" && !stacks.has(id));
  // Single logs take up the rest: with 15 slots, 5 stacks and 1 place to stay free, 15 - 5 - 1 = 9
  // kinds are added.
  for (const { id } of fillers.slice(0, bag.slots - stacks.size - freePlaces)) stacks.set(id, 1);
  setBagInSlot(0, bag, stacks);
  openItemSheet(itemId);
}

async function openWith(itemId: ItemId, held: number, freePlaces: number) {
  await openGame(memoryDevice({ values: new Map(prepared), seed: itemId + freePlaces }));
  fillBag(itemId, held, freePlaces);
}

/** Everything that the player has, wherever it is. */
function possessions(): Counts {
  // Worn gear, socketed pearls, writs in the book and bags in use count as well, so moving
  // something between these places leaves the totals unchanged.
  const all = [
    ...allInventoryStacks(),
    ...[
      ...wornPieces().map(({ item }) => item.id),
      ...pearlSockets.flatMap(({ get }) => get() ?? []),
      ...getBookOfMasteryWritIds(),
      ...bagsInUse().map(({ kind }) => kind.id),
    ].map((id) => [id, 1] as const),
  ];
  const counts = new Map<ItemId, number>();
  for (const [id, count] of all) counts.set(id, (counts.get(id) ?? 0) + count);
  return counts;
}

/** What a deed changed, as `{ identifier: difference }`. */
function changeBy(deed: () => void) {
  const before = possessions();
  deed();
  const after = possessions();
  const ids = [...new Set([...before.keys(), ...after.keys()])];
  return sumOf(ids.map((id) => [id, (after.get(id) ?? 0) - (before.get(id) ?? 0)]));
}

function sumOf(stacks: readonly ItemAmount[]) {
  const sum: Record<number, number> = {};
  for (const [id, count] of stacks) sum[id] = (sum[id] ?? 0) + count;
  // Zero differences are dropped, so an empty object means that nothing changed.
  return Object.fromEntries(Object.entries(sum).filter(([, count]) => count !== 0));
}

/** What one tap may take and give, if it does anything; all other buttons take and give nothing. */
function announcedChange(itemId: ItemId, action: string, change: Record<number, number>) {
  const item = itemForId(itemId);
  const one: ItemAmount = [itemId, -1];
  if (/^(eat|consume|learnRecipe|studyMap|knowledge)/.test(action)) return sumOf([one]);
  if (action === "repair" && item?.kind === "unfinished") {
    return sumOf([one, ...item.finishCost.map(([id, count]) => [id, -count] as const), [item.result, 1]]);
  }
  if (action === "cleanDocument") {
    // The kind of the find isn't known beforehand, so it is read from the actual change, but its
    // count is fixed at 1: a find of 2, or of two kinds, makes the comparison fail.
    const found = Object.entries(change).filter(([, count]) => count > 0);
    return {
      ...sumOf([one, [clarifyingPotion, -1]]),
      ...(found.length === 1 && { [found[0]?.[0] ?? ""]: 1 }),
    };
  }
  if (/^open(Chest|All)/.test(action)) {
    // Net loss of the container: 12 before and 2 after give 10. A container found inside another
    // is already in that figure, hence the filter on the finds.
    const opened = heldBefore - countItemInInventory(itemId);
    return sumOf([[itemId, -opened], ...(getLootSummary()?.finds ?? []).filter(([id]) => id !== itemId)]);
  }
  if (action === "delete") return sumOf([[itemId, -heldBefore]]);
  if (action === "removeEnchant") return sumOf([one, [baseItemId(itemId), 1]]);
  if (action === "applyEnchant")
    return sumOf([one, [copperDagger, -1], [enchantedItemId(itemId, copperDagger), 1]]);
  return {};
}

/**
 * Set by tap before it acts, so announcedChange is valid only for the latest tap.
 */
let heldBefore = 0;

/** Buttons that ask or let choose first are answered at once. */
const answers: { readonly [action: string]: (itemId: ItemId) => void } = {
  removeEnchant: confirmRemoveEnchant,
  applyEnchant: (itemId) => {
    const enchantment = itemForId(itemId);
    if (enchantment?.kind !== "enchantment") return;
    const candidate = enchantCandidates(enchantment).find((one) => one.itemId === copperDagger);
    if (candidate) toggleEnchantCandidate(candidate);
    confirmEnchant(enchantment);
  },
};

/** The buttons of every sheet besides those that depend on the item. */
const commonButtons: { readonly [action: string]: (itemId: ItemId) => void } = {
  bookmark: (itemId) => toggleBookmark([itemId]),
  delete: () => {
    deleteSelectedItems();
    deleteStack();
  },
  socket0: () => tapPearlSocket(0),
  socket1: () => tapPearlSocket(1),
  socket2: () => tapPearlSocket(2),
};

function tap(itemId: ItemId, action: string) {
  heldBefore = countItemInInventory(itemId);
  const common = commonButtons[action];
  if (common) common(itemId);
  else {
    // A name such as `eat long` splits into the id and a marker for the long press, so ids must
    // contain no space.
    const [id = "", longPress] = action.split(" ");
    runItemSheetAction({ itemId, slotId: bagHolding(itemId)?.slotId ?? 0 }, id, longPress !== undefined);
    answers[id]?.(itemId);
  }
}

function buttonsOf(itemId: ItemId) {
  const ownButtons = buildItemSheetActions(itemId, 0).flatMap(({ id, onLongPress }) =>
    onLongPress ? [id, `${id} long`] : [id],
  );
  return [...ownButtons, ...Object.keys(commonButtons)];
}

/** Of all items with the same buttons one is enough, but what is inside containers and the like differs. */
function itemsToTry() {
  const seen = new Set<string>();
  const tried = [enchantWeaponForestForce, enchantedItemId(enchantWeaponForestForce, copperDagger)];
  for (const { id } of allItems()) {
    // An id without an item falls under a skipped kind, as fillBag would throw on it.
    const kind = itemForId(id)?.kind ?? "mentee";
    if (["mentee", "townBuilding", "communityEvent"].includes(kind)) continue;
    fillBag(id, 1, 3);
    const isOwnKind = ["lootContainer", "unfinished", "bag", "box", "art"].includes(kind);
    // Items of the kinds above are told apart by id and are all tried; others share a look when
    // their button lists agree, and only the first is kept.
    const look = `${kind} ${isOwnKind ? id : buttonsOf(id).join()}`;
    if (!seen.has(look)) tried.push(id);
    seen.add(look);
  }
  return tried;
}

describe("whatever is tapped on an item's sheet", () => {
  test("nothing is lost or doubled, with any room in the bags, also by two quick taps", async () => {
    const effective = new Set<string>();
    const wrong: unknown[] = [];
    for (const itemId of itemsToTry()) {
      // With 1 held, using it up frees its place; with 12 and no free place, a single use frees
      // nothing, so whatever comes out has nowhere new to go.
      for (const [held, freePlaces] of [
        [1, 5],
        [1, 1],
        [1, 0],
        [12, 0],
      ] as const) {
        await openWith(itemId, held, freePlaces);
        for (const action of buttonsOf(itemId)) {
          // Reopened for each action, but not between the two taps, so the second meets what the
          // first left.
          await openWith(itemId, held, freePlaces);
          for (const time of ["first", "second"]) {
            const change = changeBy(() => tap(itemId, action));
            const isUsedUp = heldBefore > 0 && countItemInInventory(itemId) === 0;
            // A sheet must close with the last of its item, except after a socket tap.
            if (isUsedUp && getSelectedStack() && !action.startsWith("socket")) {
              wrong.push({ item: itemForId(itemId)?.name, action, time, sheet: "open" });
            }
            // A button may refuse; the list of effective actions below makes sure that refusals
            // alone can't pass the test.
            if (Object.keys(change).length === 0) continue;
            effective.add(action.replace(/\d+$/, ""));
            const announced = announcedChange(itemId, action, change);
            if (JSON.stringify(change) !== JSON.stringify(announced)) {
              wrong.push({
                item: itemForId(itemId)?.name,
                action,
                time,
                held,
                freePlaces,
                change,
                announced,
              });
            }
          }
        }
      }
    }
    expect(wrong).toEqual([]);
    // Closing digits were cut off, so variants by number count once. No entry ends in `long`: a
    // long press may move things but not change the totals.
    expect([...effective].sort()).toEqual([
      "applyEnchant",
      "cleanDocument",
      "consume",
      "delete",
      "eat",
      "knowledge",
      "learnRecipe",
      "openAllShells",
      "openChest",
      "removeEnchant",
      "repair",
      "studyMap",
    ]);
  });

  test("a button that outlives the last of its item does nothing", async () => {
    const wrong: unknown[] = [];
    for (const itemId of itemsToTry()) {
      await openWith(itemId, 1, 3);
      for (const { id, run, onLongPress } of buildItemSheetActions(itemId, 0)) {
        // The buttons were built in the earlier game; the fresh one undoes whatever the previous
        // button did.
        await openWith(itemId, 1, 3);
        removeStackFromBags([itemId, 1]);
        const change = changeBy(() => {
          run();
          // `writ` begins the ids from bookActions, whose long press takes a writ out of the book;
          // that gesture isn't tried here.
          if (!id.startsWith("writ")) onLongPress?.();
          tap(itemId, id);
        });
        if (Object.keys(change).length > 0) wrong.push({ item: itemForId(itemId)?.name, id, change });
      }
    }
    expect(wrong).toEqual([]);
  });
});
