/*
 * Checks which pieces a slot offers and in what order, by filling the bags, putting some pieces on
 * and comparing identifiers.
 */
import { beforeEach, expect, test } from "vitest";
import { axeSlot, firstTomeSlot, houseSlot, secondTomeSlot } from "../../content/inventory/ids";
import {
  azuriteAxe,
  copperAxe,
  elderwoodLodge,
  mapleCabin,
  redFirHut,
  tomeOfFire,
  tomeOfWater,
} from "../../content/items/ids";
import { memoryDevice } from "../../device/memoryDevice";
import { openGame } from "../../rules/engine";
import { addItemStackToInventory } from "../bags/bags";
import { toggleEquipItem } from "./equipment";
import { gearForSlot } from "./ownedGear";

beforeEach(() => openGame(memoryDevice()));

const offered = (slot: number) => gearForSlot(slot).map(({ id }) => id);

test("a slot offers what is held and what it holds, the weakest first", () => {
  // The better axe goes in first, so the expected order can only come from sorting, not from the
  // order of arrival.
  for (const axe of [azuriteAxe, copperAxe]) addItemStackToInventory([axe, 1]);
  toggleEquipItem(azuriteAxe);
  expect(offered(axeSlot)).toEqual([copperAxe, azuriteAxe]);
});

test("a tome of another slot isn't offered, nor a house that is no better", () => {
  for (const item of [tomeOfFire, tomeOfWater, redFirHut, mapleCabin, elderwoodLodge]) {
    addItemStackToInventory([item, 1]);
  }
  toggleEquipItem(tomeOfFire, { slot: firstTomeSlot });
  toggleEquipItem(tomeOfWater, { slot: secondTomeSlot });
  // `isWornInOtherSlot` keeps out the tome in the second slot, while the one in this slot stays on
  // offer so that it can be taken off.
  expect(offered(firstTomeSlot)).toEqual([tomeOfFire]);

  expect(offered(houseSlot)).toEqual([redFirHut, mapleCabin, elderwoodLodge]);
  toggleEquipItem(mapleCabin);
  // A house needs strictly more storage than the present one, so the cabin lived in drops out
  // along with the hut.
  expect(offered(houseSlot)).toEqual([elderwoodLodge]);
});
