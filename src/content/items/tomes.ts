// biome-ignore-all format: a record is one line of a table.

import { tomeOfDarkness, tomeOfFire, tomeOfIce, tomeOfLightning, tomeOfWater } from "./ids";
import type { ItemTable } from "./itemTable";
import type { TomeItem } from "./types";

/**
 * Tomes differ only in name, picture, colour and how long they work; worth, level and slot are
 * shared. No row has a `skill` or action time. Durations are milliseconds, so Darkness lasts 1.5
 * seconds against 20 or 30 for the others. The pictures are called "book_of_", unlike the names,
 * so each row must give its `imageFile`.
 */
export const tomeTable: ItemTable<TomeItem, "worth" | "level" | "equipmentType" | "usableNow"> = {
  shared: { kind: "tome", worth: 500, level: 80, equipmentType: "tome", usableNow: "combat" },
  rows: [
    { id: tomeOfLightning, name: "Tome of Lightning", imageFile: "book_of_lightning.png", colour: "#ffe24f", effect: { duration: 20_000 } },
    { id: tomeOfFire, name: "Tome of Fire", imageFile: "book_of_fire.png", colour: "#dd592c", effect: { duration: 30_000 } },
    { id: tomeOfWater, name: "Tome of Water", imageFile: "book_of_water.png", colour: "#599aff", effect: { duration: 30_000 } },
    { id: tomeOfDarkness, name: "Tome of Darkness", imageFile: "book_of_darkness.png", colour: "#ce64d7", effect: { duration: 1500 } },
    { id: tomeOfIce, name: "Tome of Ice", imageFile: "book_of_ice.png", colour: "#00ffff", effect: { duration: 30_000 } },
  ],
};
