// biome-ignore-all format: a record is one line of a table.

import { airRifle, flintlock, powderRifle } from "./ids";
import type { ItemTable } from "./itemTable";
import type { GunItem } from "./types";

/**
 * Guns share only their kind and slot. Reloading is in milliseconds, unlike secondsPerAction
 * elsewhere: 60_000 is a minute and 3000 three seconds, so the Air Rifle fires far more often than
 * the harder-hitting Powder Rifle.
 */
export const gunTable: ItemTable<GunItem, "equipmentType"> = {
  shared: { kind: "gun", equipmentType: "gun" },
  rows: [
    { id: flintlock, name: "Flintlock", worth: 1000, level: 50, gunStats: { maxDamage: 10, reloadMillis: 60_000, accuracy: 0.5 } },
    { id: powderRifle, name: "Powder Rifle", worth: 4000, level: 78, gunStats: { maxDamage: 20, reloadMillis: 60_000, accuracy: 0.7 } },
    { id: airRifle, name: "Air Rifle", worth: 8000, level: 88, gunStats: { maxDamage: 15, reloadMillis: 3000, accuracy: 0.8 } },
  ],
};
