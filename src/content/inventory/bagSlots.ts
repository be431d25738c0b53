import { elderwoodLodge, mapleCabin, redFirHut } from "../items/ids";
import type { BagSlot } from "./types";

/** The places for bags and boxes. */
export const bagSlots: readonly BagSlot[] = [
  { id: 0 },
  { id: 1 },
  { id: 2 },
  { id: 3 },
  { id: 4, isBoxSlot: true },
  { id: 5, isBoxSlot: true },
  { id: 6, isBoxSlot: true },
  { id: 7, isBoxSlot: true },
  { id: 8, unlockingHouses: [redFirHut, mapleCabin, elderwoodLodge] },
  { id: 9, unlockingHouses: [mapleCabin, elderwoodLodge] },
  { id: 10, unlockingHouses: [mapleCabin, elderwoodLodge] },
  { id: 11, unlockingHouses: [elderwoodLodge] },
  { id: 12, unlockingHouses: [elderwoodLodge] },
  { id: 13, unlockingHouses: [elderwoodLodge] },
  { id: 14, unlockingHouses: [elderwoodLodge] },
  { id: 15, unlockingHouses: [elderwoodLodge] },
  { id: 16, unlockingHouses: [elderwoodLodge] },
  { id: 17, unlockingHouses: [elderwoodLodge] },
];

/** The one place that an expedition's echo offers; it holds a Huge Bag. */
export const echoStorageSlots: readonly BagSlot[] = [{ id: -1 }];
