/*
 * Checks how outfits are saved, put on and shown, and also gear bonuses and the food slot. Each
 * test starts from a new game whose bags have been reset. Pieces are set into slots directly and
 * stock is added to the bags separately, so a test chooses what is worn and what is held. The
 * tests of wearing save an outfit, change the gear and put the outfit on again, then compare slots
 * and messages. The perk level that outfits depend on has to be set first.
 */
import { beforeEach, expect, test } from "vitest";
import { itemForId } from "../../catalogue/itemLookup";
import { enchantedItemId } from "../../catalogue/itemMatches";
import { axeSlot, bootsSlot, helmSlot, shieldSlot, weaponSlot } from "../../content/inventory/ids";
import {
  cookedBluegill,
  cookedCoho,
  copperAxe,
  copperBoots,
  copperHelm,
  copperLantern,
  copperSword,
  enchantWeaponForestForce,
  ironBoots,
  ironHelm,
  ironSword,
  minersCap,
  oil,
  royalCrown,
} from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import { miningSkill, teachingSwiftStylist } from "../../content/progression/ids";
import { memoryDevice } from "../../device/memoryDevice";
import { bagsInUse, setBagInSlot } from "../../player/bags/bagContents";
import { addItemStackToInventory, countItemInInventory, removeStackFromBags } from "../../player/bags/bags";
import { toggleEquipItem } from "../../player/gear/equipment";
import { setPerkLevel } from "../../player/levels/perks";
import { takeNotices } from "../../state/notices";
import { getOpenCards } from "../../state/pages/pages";
import {
  getCurrentOutfitId,
  getEquippedFood,
  getEquippedItemId,
  getStoredOutfitItems,
  setCurrentOutfitId,
  setEquippedFood,
  setEquippedItemId,
  setPlaceholderResourceIds,
  setStoredOutfitItems,
} from "../../state/values";
import { fillInventory, takeMessages } from "../../testing/testGame";
import { openGame } from "../engine";
import { chooseFood, foodAtHand, pressFoodSlot } from "./foodChoice";
import { gearSkillBonuses } from "./gearSkillBonuses";
import {
  canHideEmptyOutfits,
  currentOutfit,
  outfitColour,
  outfitsToShow,
  saveOutfit,
  wearOutfit,
} from "./outfits";

const forestSword = enchantedItemId(enchantWeaponForestForce, ironSword);

beforeEach(async () => {
  await openGame(memoryDevice());
  takeNotices();
  // Sets the same bag kinds again without contents, so starting items can't affect counts or room.
  for (const bag of bagsInUse()) setBagInSlot(bag.slotId, bag.kind);
});

function wear(...items: readonly (readonly [slot: number, item: ItemId])[]) {
  for (const [slot, item] of items) setEquippedItemId(slot, item);
}

test("an outfit brings back an enchanted piece, and names what the player no longer has", () => {
  setPerkLevel(teachingSwiftStylist, 2);
  wear([helmSlot, ironHelm], [weaponSlot, forestSword], [axeSlot, copperAxe]);
  setCurrentOutfitId(2);
  saveOutfit();
  // Outfits count from 0 but are stored and named from 1, so outfit 2 is found under 3. The axe
  // isn't part of what is saved.
  expect(getStoredOutfitItems(3)).toEqual([ironHelm, forestSword].map(String));
  expect(takeMessages()).toEqual(["outfit saved: 3"]);

  addItemStackToInventory([ironSword, 1]);
  // This swaps the enchanted sword into the bags, where wearOutfit must find it and not settle for
  // the plain one.
  toggleEquipItem(ironSword);
  toggleEquipItem(ironHelm);
  removeStackFromBags([ironHelm, 1]);
  setCurrentOutfitId(0);
  wearOutfit(2);
  expect([getEquippedItemId(weaponSlot), getEquippedItemId(helmSlot), getCurrentOutfitId()]).toEqual([
    forestSword,
    undefined,
    2,
  ]);
  expect([countItemInInventory(ironSword), countItemInInventory(forestSword)]).toEqual([1, 0]);
  expect(takeMessages()).toEqual(["Missing Pieces:\n- Iron Helm"]);

  // Worn already, with none in the bags: it stays on.
  wearOutfit(2);
  expect(getEquippedItemId(weaponSlot)).toBe(forestSword);
});

test("with full bags, pieces for empty places make room for those that replace others", () => {
  setPerkLevel(teachingSwiftStylist, 1);
  wear([helmSlot, ironHelm], [weaponSlot, ironSword], [bootsSlot, ironBoots]);
  saveOutfit();
  wear([helmSlot, copperHelm], [weaponSlot, copperSword]);
  setEquippedItemId(bootsSlot, undefined);
  for (const piece of [ironHelm, ironSword, ironBoots]) addItemStackToInventory([piece, 1]);
  fillInventory();
  takeMessages();
  // The boots must go first: their slot is empty, so wearing them frees a bag place, which the
  // helm and sword can use for the copper pieces they displace.
  wearOutfit(0);
  expect([helmSlot, weaponSlot, bootsSlot].map(getEquippedItemId)).toEqual([ironHelm, ironSword, ironBoots]);
  expect([takeMessages(), ...[copperHelm, copperSword].map(countItemInInventory)]).toEqual([[], 1, 1]);
});

test.each<[what: string, leaveStack: () => void]>([
  ["of which there is another", () => addItemStackToInventory([ironHelm, 1])],
  ["that is bookmarked", () => setPlaceholderResourceIds([ironHelm])],
])("a piece %s takes the last place only after the others", (_, leaveStack) => {
  setPerkLevel(teachingSwiftStylist, 1);
  wear([helmSlot, ironHelm], [weaponSlot, ironSword], [bootsSlot, ironBoots]);
  saveOutfit();
  wear([helmSlot, copperHelm], [weaponSlot, copperSword], [bootsSlot, copperBoots]);
  for (const piece of [ironHelm, ironSword, ironBoots]) addItemStackToInventory([piece, 1]);
  // The helm's stack now keeps its place after the helm is taken, so the copper helm needs the one
  // place left.
  leaveStack();
  fillInventory(1);
  takeMessages();
  wearOutfit(0);
  // Sword and boots hand over the places they came from; only the helm uses up the free one, so it
  // must come last.
  expect([helmSlot, weaponSlot, bootsSlot].map(getEquippedItemId)).toEqual([ironHelm, ironSword, ironBoots]);
  expect(takeMessages()).toEqual([]);
});

test("empty outfits show on request, or while there are no others", () => {
  expect(outfitsToShow(true)).toEqual([]);
  setPerkLevel(teachingSwiftStylist, 2);
  expect([outfitsToShow(false), canHideEmptyOutfits()]).toEqual([[0, 1, 2], false]);
  // Storage number 2 is outfit 1. One valid id makes it count as filled despite the unusable
  // entries beside it.
  setStoredOutfitItems(2, [String(ironHelm), "nonsense", "-5"]);
  expect([outfitsToShow(false), outfitsToShow(true), canHideEmptyOutfits()]).toEqual([[1], [0, 1, 2], true]);
});

test("after the teachings were reset, an outfit is saved where the menu shows it", () => {
  wear([helmSlot, ironHelm]);
  // An outfit this high isn't shown at level 1, so saving must fall back to outfit 0, stored under
  // 1.
  setCurrentOutfitId(9);
  setPerkLevel(teachingSwiftStylist, 1);
  saveOutfit();
  expect([takeMessages(), outfitsToShow(false), currentOutfit()]).toEqual([["outfit saved: 1"], [0], 0]);
  expect(getStoredOutfitItems(1)).toEqual([String(ironHelm)]);
});

test("an outfit has the colour of the skill that it serves most", () => {
  const pieces = (...ids: readonly ItemId[]) => ids.map(itemForId).filter((item) => item !== undefined);
  expect(outfitColour(pieces(royalCrown, ironHelm))).toBe("#181818");
  expect(outfitColour(pieces(royalCrown, minersCap))).toMatch(/^#\w{6}99$/);
});

test("worn gear is told by what it does for the skills; a lantern needs oil", () => {
  wear([shieldSlot, copperLantern], [helmSlot, minersCap]);
  // Without oil the lantern adds nothing, and just the cap's 5 percent for mining remains.
  expect(gearSkillBonuses()).toEqual([{ percent: 5, skills: [miningSkill], isForAll: false }]);
  addItemStackToInventory([oil, 1]);
  // Skills are grouped by their total: ten get the lantern's 20 percent, while mining gets 20 + 5
  // = 25.
  expect(gearSkillBonuses().map(({ percent, skills }) => [percent, skills.length])).toEqual([
    [20, 10],
    [25, 1],
  ]);
  setEquippedItemId(shieldSlot, undefined);
  wear([helmSlot, royalCrown]);
  expect(gearSkillBonuses()).toMatchObject([{ percent: 3, isForAll: true }]);
});

test("the only food is taken and put away by a tap; one that has run out stays chosen", () => {
  pressFoodSlot();
  expect(takeMessages()).toEqual(["no food"]);
  addItemStackToInventory([cookedCoho, 3]);
  pressFoodSlot();
  expect(getEquippedFood()).toBe(cookedCoho);
  pressFoodSlot();
  expect(getEquippedFood()).toBeUndefined();

  // Chosen though none is held: nothing is at hand, yet the choice must not be cleared.
  setEquippedFood(cookedBluegill);
  expect([foodAtHand(), getEquippedFood()]).toEqual([undefined, cookedBluegill]);
  addItemStackToInventory([cookedBluegill, 1]);
  // With coho and bluegill both held there is a choice to make, so the slot opens the chooser
  // instead of acting at once.
  pressFoodSlot();
  expect(getOpenCards()).toMatchObject([{ name: "FoodChooser" }]);
  // Choosing the food that is already chosen puts it away and closes the card.
  chooseFood(cookedBluegill);
  expect([getEquippedFood(), getOpenCards()]).toEqual([undefined, []]);
});
