/*
 * Tests putting gear on and off against the whole game state, opened on a device in memory.
 * setEquippedItemId writes a slot directly and leaves the bags alone, which sets up a situation;
 * toggleEquipItem is the path under test, with its checks, its moves between slot and bags and its
 * notices. The results are read back from slots, bags, health and the sums over worn gear. The
 * last test taps at random during an echo run and compares what is owned before and after.
 */
import { beforeEach, expect, test } from "vitest";
import { enchantedItemId } from "../../catalogue/itemMatches";
import { octopusEnemy, spiderEnemy } from "../../content/combat/ids";
import { combatLocations } from "../../content/combat/locations";
import { bagSlots } from "../../content/inventory/bagSlots";
import { allEquipmentSlots } from "../../content/inventory/equipmentSlots";
import {
  craftingChairSlot,
  dugoutSlot,
  firstTomeSlot,
  houseSlot,
  legsSlot,
  secondTomeSlot,
  smithingChairSlot,
  weaponSlot,
} from "../../content/inventory/ids";
import {
  batWing,
  cedarDugout,
  copperAxe,
  copperDagger,
  elderwoodLodge,
  enchantLegsHealthI,
  gloamDuster,
  goldBar,
  hemlockChair,
  ironAxe,
  ironBody,
  ironBoots,
  ironLegs,
  ironSword,
  klyniteDagger,
  mapleCabin,
  redFirChair,
  redFirDugout,
  redFirHut,
  thirstThief,
  tomeOfFire,
} from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import {
  craftingSkill,
  legacySteamboats,
  petJane,
  smithingSkill,
  teachingHealthyAura,
} from "../../content/progression/ids";
import { pickRandomSetMember, seededChance } from "../../device/chance";
import { memoryDevice } from "../../device/memoryDevice";
import { closeEchoRun, startExpeditionsEcho } from "../../rules/echo/echoRun";
import { openGame } from "../../rules/engine";
import { takeNotices } from "../../state/notices";
import {
  getCurrentPlayerHealth,
  getEquippedItemId,
  getStoredBagContents,
  setCombatSpotEnemyId,
  setCurrentPlayerHealth,
  setEquippedItemId,
} from "../../state/values";
import { oneOfEach } from "../../testing/testGame";
import { setActiveSpot } from "../activity/activeSpot";
import { bagsInUse, setBagInSlot } from "../bags/bagContents";
import { freeInventorySlots } from "../bags/bagRoom";
import { isBagSlotOpen } from "../bags/bagSlots";
import { addItemStackToInventory, countItemInInventory } from "../bags/bags";
import { setPerkLevel } from "../levels/perks";
import { unlockPet } from "../levels/pets";
import { loadSteamboatDugouts } from "./dugouts";
import { toggleEquipItem } from "./equipment";
import { wornPieces } from "./equipmentSlots";
import { gearXpBonus, totalAttackBonus, totalDefenceBonus, totalStrengthBonus } from "./gearSums";
import { maxPlayerHealth } from "./playerHealth";
import { wornCombatGear } from "./wornStats";

// The state is shared by the modules and not passed to the functions, so each test opens a game of
// its own.
beforeEach(() => openGame(memoryDevice()));

function counts(...items: readonly ItemId[]) {
  return items.map(countItemInInventory);
}

/**
 * Each item goes into the bags first, because toggleEquipItem refuses one that is neither worn nor
 * in the bags.
 */
function putOn(...items: readonly ItemId[]) {
  for (const item of items) {
    addItemStackToInventory([item, 1]);
    toggleEquipItem(item);
  }
}

test("what is worn comes out of the bags and goes back there", () => {
  // With two of each, one stays in the bags while the other is worn, so both directions show in
  // the counts.
  for (const item of [ironSword, copperDagger]) addItemStackToInventory([item, 2]);
  toggleEquipItem(ironSword);
  expect([getEquippedItemId(weaponSlot), ...counts(ironSword, copperDagger)]).toEqual([ironSword, 1, 2]);
  toggleEquipItem(copperDagger);
  expect([getEquippedItemId(weaponSlot), ...counts(ironSword, copperDagger)]).toEqual([copperDagger, 2, 1]);
  // With force the worn dagger goes into the bags and straight out again, so the count stays 1.
  // The same tap without force takes it off.
  toggleEquipItem(copperDagger, { force: true });
  expect([getEquippedItemId(weaponSlot), ...counts(copperDagger)]).toEqual([copperDagger, 1]);
  toggleEquipItem(copperDagger);
  expect([getEquippedItemId(weaponSlot), ...counts(copperDagger)]).toEqual([undefined, 2]);
  // The bags hold no such dagger, so the slot stays empty and only a notice appears.
  toggleEquipItem(klyniteDagger);
  expect(getEquippedItemId(weaponSlot)).toBeUndefined();
  expect(takeNotices()).toMatchObject([{ text: "not enough resources" }]);
});

test("with full bags the worn piece stays on", () => {
  setEquippedItemId(weaponSlot, ironSword);
  const [bag] = bagsInUse();
  if (bag) setBagInSlot(bag.slotId, bag.kind, oneOfEach(batWing, 30));
  expect(freeInventorySlots()).toBe(0);
  // Taking the sword off needs room for it. As there is none, toggleEquipItem returns before it
  // writes the slot, and the sword is neither lost nor doubled.
  toggleEquipItem(ironSword);
  expect([getEquippedItemId(weaponSlot), ...counts(ironSword)]).toEqual([ironSword, 0]);
  expect(takeNotices()).toMatchObject([{ text: "inventory is full" }]);
});

test("a piece that only a newer version knows makes way, also with full bags, and is kept for that version", () => {
  // The catalogue has no item for this id, so takeIntoBags hands it to keepUnknownItem and doesn't
  // ask for a free slot.
  const newSword = 98765 as ItemId;
  setEquippedItemId(weaponSlot, newSword);
  const [bag] = bagsInUse();
  if (bag) setBagInSlot(bag.slotId, bag.kind, [...oneOfEach(batWing, 29), [copperDagger, 1]]);
  toggleEquipItem(copperDagger);
  expect([getEquippedItemId(weaponSlot), ...counts(copperDagger)]).toEqual([copperDagger, 0]);
  // The unknown piece is looked for in the stored text of the bag, with its id and an amount of 1.
  expect(getStoredBagContents(0)).toContain(`${newSword}\`\`1`);
});

test("a tome in use stays in the bags, and has one place", () => {
  addItemStackToInventory([tomeOfFire, 1]);
  toggleEquipItem(tomeOfFire);
  // The tome is already in use in the first slot, so asking for the second one is refused and
  // changes neither.
  toggleEquipItem(tomeOfFire, { slot: secondTomeSlot });
  expect([firstTomeSlot, secondTomeSlot].map(getEquippedItemId)).toEqual([tomeOfFire, undefined]);
  toggleEquipItem(tomeOfFire);
  // The count is 1 although nothing was put back: a tome isn't taken out of the bags when it is
  // put on.
  expect([getEquippedItemId(firstTomeSlot), ...counts(tomeOfFire)]).toEqual([undefined, 1]);
});

test("health that gear gave goes with it", () => {
  const legs = enchantedItemId(enchantLegsHealthI, ironLegs);
  putOn(legs, ironBody);
  setPerkLevel(teachingHealthyAura, 2);
  expect(maxPlayerHealth()).toBe(10 + 3 + 1 + 2);
  setCurrentPlayerHealth(16);
  toggleEquipItem(legs);
  // Without the legs the maximum falls from 16 to 11, and lowerHealthToMaximum cuts the current
  // health down to it.
  expect(getCurrentPlayerHealth()).toBe(11);
  toggleEquipItem(legs);
  // Putting the legs on again raises the maximum to 16 but heals nothing.
  expect([getCurrentPlayerHealth(), maxPlayerHealth()]).toEqual([11, 16]);
});

test("worn gear adds up, with what pets, the Gloam Duster and the Thirst Thief make of it", () => {
  const totals = () => [totalAttackBonus(), totalStrengthBonus(), totalDefenceBonus()];
  expect(totals()).toEqual([0, 0, 0]);
  putOn(klyniteDagger, ironLegs, ironBoots);
  expect(totals()).toEqual([10, 15, 5]);
  putOn(gloamDuster);
  expect(totals()).toEqual([10, 15, 10]);
  unlockPet(petJane);
  putOn(thirstThief);
  expect(totals()).toEqual([25, 40, 10]);
  // The Thirst Thief has taken the dagger's place, and the Gloam Duster doesn't count as combat
  // gear although it raised the defence above.
  expect(wornCombatGear().map(({ id }) => id)).toEqual([thirstThief, ironLegs, ironBoots]);

  const [location] = combatLocations;
  if (!location) return;
  // The place has to be active first, since the strength bonus now depends on the enemy that
  // stands there.
  setActiveSpot(location);
  setCombatSpotEnemyId(location.id, spiderEnemy);
  expect(totalStrengthBonus()).toBe(40);
  // Of the octopus's strength of 30 the thief leaves it 22.
  setCombatSpotEnemyId(location.id, octopusEnemy);
  // The 8 that the octopus loses, 30 - 22, come on top of the 40.
  expect(totalStrengthBonus()).toBe(48);
});

test("a better home opens more places for bags", () => {
  const openPlaces = [redFirHut, mapleCabin, elderwoodLodge].map((house) => {
    setEquippedItemId(houseSlot, house);
    return bagSlots.filter(isBagSlotOpen).length;
  });
  // The count without a house is taken last but listed first; openPlaces already holds its numbers
  // by then.
  setEquippedItemId(houseSlot, undefined);
  expect([bagSlots.filter(isBagSlotOpen).length, ...openPlaces]).toEqual([8, 9, 11, 18]);
});

test("the legacy Steamboats gives a dugout for every free place, once", () => {
  setPerkLevel(legacySteamboats, 1);
  setEquippedItemId(dugoutSlot, cedarDugout);
  loadSteamboatDugouts();
  const dugouts = () => wornPieces().filter(({ slot }) => slot.equipmentType === "dugout").length;
  // The cedar dugout keeps its place and the legacy fills the 27 free ones.
  expect([getEquippedItemId(dugoutSlot), dugouts()]).toEqual([cedarDugout, 28]);
  toggleEquipItem(cedarDugout);
  loadSteamboatDugouts();
  // The place freed by the cedar dugout stays empty, because the first call has noted that the
  // dugouts were given.
  expect(dugouts()).toBe(27);
});

test("furniture serves the skill of its place, and what no slot takes is ignored", () => {
  // Writing the slots directly puts a gold bar on a chair's place and a sword on the legs; neither
  // may add to the sums.
  setEquippedItemId(craftingChairSlot, redFirChair);
  setEquippedItemId(smithingChairSlot, goldBar);
  setEquippedItemId(legsSlot, ironSword);
  expect([craftingSkill, smithingSkill].map(gearXpBonus)).toEqual([0.05, 0]);
  expect(totalAttackBonus()).toBe(0);
});

test("nothing from before an echo run gets into the bags of the run, whatever is tapped", () => {
  // A failed run names its seed, and setting SEED to that number repeats the same taps.
  const seed = Number(process.env.SEED ?? 1);
  const chance = seededChance(seed);
  const any = <One>(list: readonly One[]) => pickRandomSetMember(list, chance);
  // These are kinds that stay worn when a run begins, unlike combat gear, which is put aside.
  const pieces = new Map<string, readonly ItemId[]>([
    ["dugout", [redFirDugout, cedarDugout]],
    ["axe", [copperAxe, ironAxe]],
    ["chair", [redFirChair, hemlockChair]],
  ]);
  const slots = allEquipmentSlots.filter(({ equipmentType }) => pieces.has(equipmentType));
  const owned = () => {
    const stacks = [...pieces.values()].flat().map((item) => [item, countItemInInventory(item)] as const);
    return { stacks, worn: slots.map(({ id }) => getEquippedItemId(id)) };
  };
  // About half of the slots start filled, so the taps meet both worn pieces and empty places.
  for (const { id, equipmentType } of slots)
    if (chance() < 0.5) setEquippedItemId(id, any(pieces.get(equipmentType) ?? []));
  for (const item of [...pieces.values()].flat()) addItemStackToInventory([item, 1]);
  const before = owned();
  startExpeditionsEcho();
  // These belong to the run and must be gone from the bags after it; three of each let many taps
  // succeed.
  for (const item of [...pieces.values()].flat()) addItemStackToInventory([item, 3]);
  for (let taps = 0; taps < 200; taps += 1) {
    const { id, equipmentType } = any(slots);
    const worn = getEquippedItemId(id);
    toggleEquipItem(any(pieces.get(equipmentType) ?? []), { slot: id, force: chance() < 0.2 });
    // During the run a filled slot can't be changed or emptied, with or without force, even if its
    // piece was put on in the run itself.
    if (worn !== undefined) expect(getEquippedItemId(id), `seed ${seed}`).toBe(worn);
  }
  expect(takeNotices()).toContainEqual(expect.objectContaining({ text: "expedition in progress" }));
  closeEchoRun();
  const after = owned();
  expect(after.stacks, `seed ${seed}`).toEqual(before.stacks);
  // Only slots that were filled before are compared, since an empty one may have received a piece
  // during the run.
  before.worn.forEach((item, index) => {
    if (item !== undefined) expect(after.worn[index], `seed ${seed}`).toBe(item);
  });
});
