// biome-ignore-all format: a record is one line of a table.
import { cookingSkill, gatheringSkill } from "../progression/ids";
import { apple, blackberry, blueberry, cherry, pear } from "./ids";
import type { ItemTable } from "./itemTable";
import type { EdibleSpiceItem } from "./types";

/** Eaten like food, or worn to cook with. */
export const fruitTable: ItemTable<EdibleSpiceItem, "skill" | "equipmentType" | "skills" | "secondBonus"> = {
  shared: { kind: "edibleSpice", skill: gatheringSkill, equipmentType: "spice", skills: [cookingSkill], secondBonus: 0 },
  rows: [
    { id: blackberry, name: "Blackberry", worth: 8, level: 3, xpPerAction: 2, secondsPerAction: 3, bonus: 0.05, healAmount: 1 },
    { id: blueberry, name: "Blueberry", worth: 50, level: 35, xpPerAction: 10, secondsPerAction: 5, bonus: 0.15, healAmount: 5 },
    { id: apple, name: "Apple", worth: 250, level: 1, xpPerAction: 72, secondsPerAction: 6, bonus: 0.2, healAmount: 15 },
    { id: pear, name: "Pear", worth: 250, level: 1, xpPerAction: 72, secondsPerAction: 6, bonus: 0.3, healAmount: 10 },
    { id: cherry, name: "Cherry", worth: 250, level: 1, xpPerAction: 72, secondsPerAction: 6, bonus: 0.5, healAmount: 5 },
  ],
};
