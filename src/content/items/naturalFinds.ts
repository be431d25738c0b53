// biome-ignore-all format: a record is one line of a table.

import {
  blackPearl, honeycomb, ice, luckyClover, mapleSap, massiveLog, moonflower, normalShell, pearl, pineKnot, pumpkin, rareShell, seaweed,
} from "./ids";
import type { ItemTable } from "./itemTable";
import type { PlainItem } from "./types";

/** What nature gives without a skill for it. */
export const naturalFindTable: ItemTable<PlainItem> = {
  shared: { kind: "plain" },
  rows: [
    { id: seaweed, name: "Seaweed", worth: 3, level: 1 },
    { id: normalShell, name: "Normal Shell", worth: 3, level: 1 },
    { id: rareShell, name: "Rare Shell", worth: 2500, level: 60 },
    { id: pearl, name: "Pearl", worth: 25_000, level: 70 },
    { id: blackPearl, name: "Black Pearl", worth: 25_000_000, level: 90 },
    { id: luckyClover, name: "Lucky Clover", worth: 30, level: 30 },
    { id: pineKnot, name: "Pine Knot", worth: 500, level: 30 },
    { id: massiveLog, name: "Massive Log", worth: 10_000, level: 30 },
    { id: mapleSap, name: "Maple Sap", worth: 200, level: 30 },
    { id: honeycomb, name: "Honeycomb", worth: 200, level: 30 },
    { id: moonflower, name: "Moonflower", worth: 420, level: 80 },
    { id: pumpkin, name: "Pumpkin", worth: 150, level: 1 },
    { id: ice, name: "Ice", worth: 420, level: 50 },
  ],
};
