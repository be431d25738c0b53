/*
 * Plays through the uses of inventory items against a game in memory: equipping bags and boxes,
 * cooldowns, pearls, enchanting, the book's writs and the buttons offered. A new game is opened
 * before each test, so tests share no progress. They set up stored values and bags, call the rule,
 * then compare slots, item counts and messages. Notices pile up until taken, so they are emptied
 * before steps whose messages are checked.
 */
import { beforeEach, expect, test } from "vitest";
import { itemForId } from "../../catalogue/itemLookup";
import { enchantedItemId } from "../../catalogue/itemMatches";
import { dugoutSlot, weaponSlot } from "../../content/inventory/ids";
import {
  blackPearl,
  bookOfMastery,
  cedarDugout,
  copperDagger,
  elderwoodWardrobe,
  enchantWeaponForestForce,
  frozenChest,
  hemlockChair,
  hemlockRingBox,
  hugeBag,
  largeBag,
  mapleRingBox,
  mapleWardrobe,
  paddle,
  pearl,
  redFirLogs,
  riverHat,
  secretMap,
  smallBag,
  sunkenChest,
  tomeOfDarkness,
  tomeOfFire,
  writOfAttack,
  writOfWoodcutting,
} from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import { dayMillis, hourMillis } from "../../device/clock";
import { type MemoryDevice, memoryDevice } from "../../device/memoryDevice";
import { bagInSlot, isBagKind } from "../../player/bags/bagContents";
import { addItemStackToInventory, countItemInInventory } from "../../player/bags/bags";
import { hasNotices, takeNotices } from "../../state/notices";
import {
  getEquippedItemId,
  getStoredWritTimes,
  setBookOfMasteryWritIds,
  setEquippedItemId,
  setHasUnlockedRiverOutfitPink,
  setLastDugoutUseMillis,
  setNumTimesRestartedGame,
} from "../../state/values";
import { oneOfEach, putBag, takeMessages } from "../../testing/testGame";
import { openGame } from "../engine";
import { bookWrits, useWrit } from "./bookOfMastery";
import { confirmEnchant, enchantCandidates, toggleEnchantCandidate } from "./enchantItem";
import { equipBagFromSheet } from "./equipBag";
import { buildItemSheetActions } from "./itemSheetActions";
import { usePaddle, useTidekeeper } from "./powerItems";
import { fitPearl, pearlSocketFor, pearlSockets, tapPearlSocket } from "./tidekeeperPearls";

let device: MemoryDevice;

beforeEach(async () => {
  device = memoryDevice();
  await openGame(device);
  takeNotices();
});

function equipBag(bagItem: ItemId) {
  const kind = itemForId(bagItem);
  addItemStackToInventory([bagItem, 1]);
  if (isBagKind(kind)) equipBagFromSheet(kind);
}

function kindsInSlots(...slots: readonly number[]) {
  return slots.map((slot) => bagInSlot(slot)?.kind.id);
}

test("a bag takes a free place, then that of a smaller one, which comes back with nothing lost", () => {
  putBag(0, smallBag, [[redFirLogs, 7]]);
  for (const _ of [1, 2, 3]) equipBag(smallBag);
  // Slots 1 to 3 got small bags, so the large one replaces the small bag in slot 0; its 7 logs are
  // kept and the bag itself returns.
  equipBag(largeBag);
  expect(kindsInSlots(0, 1, 2, 3)).toEqual([largeBag, smallBag, smallBag, smallBag]);
  expect([redFirLogs, smallBag, largeBag].map(countItemInInventory)).toEqual([7, 1, 0]);
  for (const slot of [0, 1, 2, 3]) putBag(slot, hugeBag);
  takeNotices();
  equipBag(largeBag);
  // No slot holds anything smaller now, so the bag stays in the inventory.
  expect([takeMessages(), countItemInInventory(largeBag)]).toEqual([["max bags reached"], 1]);
});

test("a box gives way to a bigger one of its kind, or to one for all gear that is as big", () => {
  for (const slot of [4, 5, 6, 7]) putBag(slot, mapleRingBox);
  for (const box of [hemlockRingBox, mapleWardrobe, elderwoodWardrobe]) equipBag(box);
  // Only slot 4 differs in the end. Of the four maple ring boxes three are still in place and one
  // is held, so none was lost.
  expect(kindsInSlots(4, 5, 6, 7)).toEqual([elderwoodWardrobe, mapleRingBox, mapleRingBox, mapleRingBox]);
  expect([hemlockRingBox, mapleWardrobe, mapleRingBox].map(countItemInInventory)).toEqual([1, 1, 1]);
});

// The last number is how many milliseconds past the cooldown the item works again: 0 for the
// Paddle means exactly at its end, 1 means one millisecond later.
test.each([
  ["a writ", () => useWrit(writOfAttack), hourMillis, "double time", 1],
  ["the Tidekeeper", useTidekeeper, 6 * hourMillis, "double time", 1],
  ["the Paddle", usePaddle, dayMillis, "Reset", 0],
])("%s rests after its use", (_name, use, cooldown, done, further) => {
  setEquippedItemId(dugoutSlot, cedarDugout);
  addItemStackToInventory([pearl, 1]);
  tapPearlSocket(0);
  const useNow = () => {
    takeNotices();
    setLastDugoutUseMillis(device.clock.now());
    use();
    return takeMessages().at(-1);
  };
  expect(useNow()).toBe(done);
  // With 1 further the clock stands at the cooldown itself and the item still rests; with 0 it
  // stands one millisecond short. The refused try must not start the rest again, as the next
  // millisecond ends it.
  device.time.advance(cooldown + further - 1);
  expect(useNow()).toMatch("ready in:");
  device.time.advance(1);
  expect(useNow()).toBe(done);
  // A second use must replace the stored time instead of adding another.
  expect(getStoredWritTimes().length).toBeLessThanOrEqual(1);
});

test("a black pearl takes the place of a plain one, which comes back", () => {
  addItemStackToInventory([pearl, 4]);
  addItemStackToInventory([blackPearl, 1]);
  // Three of the 4 pearls go into the sockets, which leaves 1.
  for (const _ of pearlSockets) fitPearl(pearl);
  expect(pearlSocketFor(pearl)).toBeUndefined();
  fitPearl(blackPearl);
  // There was just one black pearl, so this second call must change nothing.
  fitPearl(blackPearl);
  expect(pearlSockets.map(({ get }) => get())).toEqual([blackPearl, pearl, pearl]);
  expect([pearl, blackPearl].map(countItemInInventory)).toEqual([2, 0]);
  // Tap 0 takes the black pearl out, tap 1 swaps it for the plain one there, and tap 2 empties its
  // socket: the plain pearls held go from 2 to 3 to 4.
  for (const socket of [0, 1, 2]) tapPearlSocket(socket);
  expect(pearlSockets.map(({ get }) => get())).toEqual([undefined, blackPearl, undefined]);
  expect([pearl, blackPearl].map(countItemInInventory)).toEqual([4, 0]);
});

test("an enchantment goes on the chosen piece, worn or not, and full bags refuse", () => {
  const enchantment = itemForId(enchantWeaponForestForce);
  if (enchantment?.kind !== "enchantment") throw new Error("No enchantment.");
  const enchanted = enchantedItemId(enchantment.id, copperDagger);
  setEquippedItemId(weaponSlot, copperDagger);
  putBag(0, smallBag, [[enchantment.id, 3], [copperDagger, 1], ...oneOfEach(redFirLogs, 13)]);
  const [worn, held] = enchantCandidates(enchantment);
  if (!worn || !held) throw new Error("Nothing to enchant.");
  toggleEnchantCandidate(held);
  confirmEnchant(enchantment);
  expect([takeMessages(), countItemInInventory(copperDagger)]).toEqual([["inventory is full"], 1]);
  // The worn piece changes in its slot and needs no bag place, so this works with the same full
  // bags and uses 1 of the 3 enchantments.
  toggleEnchantCandidate(worn);
  confirmEnchant(enchantment);
  expect([getEquippedItemId(weaponSlot), countItemInInventory(enchantment.id)]).toEqual([enchanted, 2]);
  expect(hasNotices()).toBe(true);
});

test("the Book of Mastery shows its writs in the order of their skills", () => {
  // Stored out of order and with logs among them: the list must be sorted and skip what is no
  // writ.
  setBookOfMasteryWritIds([writOfWoodcutting, redFirLogs, writOfAttack]);
  expect(bookWrits().map(({ id }) => id)).toEqual([writOfAttack, writOfWoodcutting]);
});

test("each item offers what it is good for", () => {
  const buttons = (itemId: ItemId, count = 1) => {
    // Refills the same bag, so the item asked about is the only content of slot 0.
    putBag(0, hugeBag, [[itemId, count]]);
    return buildItemSheetActions(itemId, 0).map(({ id }) => id);
  };
  expect(buttons(tomeOfFire)).toEqual(["consume"]);
  setNumTimesRestartedGame(1);
  expect([tomeOfFire, tomeOfDarkness, hemlockChair, secretMap].map((item) => buttons(item)[0])).toEqual([
    "consume",
    "consume",
    undefined,
    "studyMap",
  ]);
  expect([buttons(tomeOfFire).includes("retake"), buttons(tomeOfDarkness).includes("retake")]).toEqual([
    true,
    false,
  ]);
  const chestButtons = (item: ItemId, count: number) =>
    buttons(item, count).filter((id) => id.startsWith("openChest"));
  // The sunken chest gains a third button at 10 held; the frozen one has two even then.
  expect(
    [chestButtons(sunkenChest, 9), chestButtons(sunkenChest, 10), chestButtons(frozenChest, 10)].map(
      (ids) => ids.length,
    ),
  ).toEqual([2, 3, 2]);
  const colours = () => buttons(riverHat).filter((id) => id.startsWith("river"));
  expect(colours()).toEqual([]);
  setHasUnlockedRiverOutfitPink(true);
  expect(colours()).toEqual(["riverColour0", "riverColour1"]);
  expect([paddle, bookOfMastery].map((item) => buttons(item))).toEqual([["equip", "usePaddle"], []]);
});
