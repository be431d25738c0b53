// biome-ignore-all format: a record is one line of a table.
import { cookingSkill, gatheringSkill } from "../progression/ids";
import { citron, ginger, hazelnut, pumpkinSpice, truffle } from "./ids";
import type { ItemTable } from "./itemTable";
import type { SkillGearItem } from "./types";

/**
 * `skill` is how a spice is obtained, while `skills` is what its bonus serves. Pumpkin Spice is
 * the odd one: it is made by cooking, not gathered, and its empty `skills` list replaces the
 * shared one, which leaves it to the skill of its slot alone. Bonus doesn't follow level strictly:
 * Pumpkin Spice gives 0.3 at level 40, Citron 0.25 at level 45.
 */
export const spiceTable: ItemTable<SkillGearItem, "equipmentType" | "skills" | "secondBonus"> = {
  shared: { kind: "skillGear", equipmentType: "spice", skills: [cookingSkill], secondBonus: 0 },
  rows: [
    { id: hazelnut, name: "Hazelnut", worth: 20, level: 17, skill: gatheringSkill, xpPerAction: 5, secondsPerAction: 4, bonus: 0.1 },
    { id: citron, name: "Citron", worth: 75, level: 45, skill: gatheringSkill, xpPerAction: 30, secondsPerAction: 6, bonus: 0.25 },
    { id: pumpkinSpice, name: "Pumpkin Spice",
      worth: 50, level: 40, skill: cookingSkill, xpPerAction: 8, secondsPerAction: 3, skills: [], bonus: 0.3 },
    { id: ginger, name: "Ginger", worth: 512, level: 70, skill: gatheringSkill, xpPerAction: 64, secondsPerAction: 8, bonus: 0.4 },
    { id: truffle, name: "Truffle", worth: 925, level: 90, skill: gatheringSkill, xpPerAction: 200, secondsPerAction: 10, bonus: 0.8 },
  ],
};
