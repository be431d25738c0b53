// biome-ignore-all format: a record is one line of a table.
import { craftingSkill } from "../progression/ids";
import { hugeBag, largeBag, mediumBag, smallBag } from "./ids";
import type { ItemTable } from "./itemTable";
import type { BagItem } from "./types";

/**
 * The second type argument names the fields that shared supplies besides kind, which is why no row
 * repeats the skill or the time. The number in imageFile follows slots, so a bag with 15 slots
 * uses bag_15.png; change the two together. At 3 seconds an action, a Small Bag gives 25 XP, or
 * 500 a minute before any bonus.
 */
export const bagTable: ItemTable<BagItem, "skill" | "secondsPerAction"> = {
  shared: { kind: "bag", skill: craftingSkill, secondsPerAction: 3 },
  rows: [
    { id: smallBag, name: "Small Bag", imageFile: "bag_15.png", worth: 275, level: 5, xpPerAction: 25, slots: 15 },
    { id: mediumBag, name: "Medium Bag", imageFile: "bag_20.png", worth: 1500, level: 12, xpPerAction: 75, slots: 20 },
    { id: largeBag, name: "Large Bag", imageFile: "bag_25.png", worth: 3000, level: 30, xpPerAction: 200, slots: 25 },
    { id: hugeBag, name: "Huge Bag", imageFile: "bag_30.png", worth: 6000, level: 60, xpPerAction: 750, slots: 30 },
  ],
};
