import { itemForId } from "../../catalogue/itemLookup";
import { syrupSlot } from "../../content/inventory/ids";
import { blackberrySyrup, blueberrySyrup, camasSyrup, mapleSyrup } from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import { isAway } from "../../state/eventQueue";
import {
  getBlackberrySyrupPotionIds,
  getBlueberrySyrupPotionIds,
  getCamasSyrupPotionIds,
  getEquippedItemId,
  getMapleSyrupPotionIds,
  setBlackberrySyrupPotionIds,
  setBlueberrySyrupPotionIds,
  setCamasSyrupPotionIds,
  setEquippedItemId,
  setMapleSyrupPotionIds,
} from "../../state/values";
import { removeOneFromBags } from "../bags/bags";
import { showItems } from "../knowledge/itemAmounts";

/** Which running potions were taken with which syrup; the first one that lists a potion counts. */
const potionsOfSyrups = [
  { syrup: mapleSyrup, get: getMapleSyrupPotionIds, set: setMapleSyrupPotionIds },
  { syrup: blueberrySyrup, get: getBlueberrySyrupPotionIds, set: setBlueberrySyrupPotionIds },
  { syrup: camasSyrup, get: getCamasSyrupPotionIds, set: setCamasSyrupPotionIds },
  { syrup: blackberrySyrup, get: getBlackberrySyrupPotionIds, set: setBlackberrySyrupPotionIds },
];

/** By how much the syrup that the potion was taken with lengthens it. */
export function syrupExtraMillis(potion: ItemId) {
  const syrup = itemForId(potionsOfSyrups.find(({ get }) => get().includes(potion))?.syrup);
  return syrup?.kind === "syrup" ? syrup.extraSeconds * 1000 : 0;
}

export function takeSyrupOut(potion: ItemId) {
  for (const { get, set } of potionsOfSyrups) {
    if (get().includes(potion)) set(get().filter((id) => id !== potion));
  }
}

/** Uses up one of the worn syrup; the worn one itself is the last. */
export function addWornSyrup(potion: ItemId) {
  const worn = getEquippedItemId(syrupSlot);
  const potions = potionsOfSyrups.find(({ syrup }) => syrup === worn);
  if (!potions) return;
  potions.set([...potions.get(), potion]);
  if (!removeOneFromBags(potions.syrup)) setEquippedItemId(syrupSlot, undefined);
  if (!isAway()) showItems(-1, worn, { afterMillis: 1000 });
}
