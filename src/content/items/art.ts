// biome-ignore-all format: a record is one line of a table.

import {
  ichtacasSecret, warFeatherPainting, woodlandArtBear, woodlandArtDuck, woodlandArtMoose, woodlandArtSasquatch, woodlandArtWolf,
} from "./ids";
import type { ItemTable } from "./itemTable";
import type { UsableArtItem } from "./types";

/**
 * Paintings that give something when used. useResult takes two forms: the five Woodland Art rows
 * name a shared reward, "woodlandArtReward", while the War Feather Painting holds a pair of an
 * item id and a number, here ichtacasSecret and 1. Code that reads the field must handle both.
 * Only the kind is common to the rows, so worth and level stand in each.
 */
export const artTable: ItemTable<UsableArtItem> = {
  shared: { kind: "art" },
  rows: [
    { id: woodlandArtDuck, name: "Woodland Art - Duck", worth: 1500, level: 1, useResult: "woodlandArtReward" },
    { id: woodlandArtBear, name: "Woodland Art - Bear", worth: 1500, level: 1, useResult: "woodlandArtReward" },
    { id: woodlandArtWolf, name: "Woodland Art - Wolf", worth: 1500, level: 1, useResult: "woodlandArtReward" },
    { id: woodlandArtMoose, name: "Woodland Art - Moose", worth: 1500, level: 1, useResult: "woodlandArtReward" },
    { id: woodlandArtSasquatch, name: "Woodland Art - Sasquatch", worth: 1500, level: 1, useResult: "woodlandArtReward" },
    { id: warFeatherPainting, name: "War Feather Painting", worth: 10_000, level: 70, useResult: [ichtacasSecret, 1] },
  ],
};
