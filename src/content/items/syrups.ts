// biome-ignore-all format: a record is one line of a table.
import { cookingSkill } from "../progression/ids";
import { blackberrySyrup, blueberrySyrup, camasSyrup, mapleSyrup } from "./ids";
import type { ItemTable } from "./itemTable";
import type { SyrupItem } from "./types";

/**
 * `extraSeconds` is in seconds, whereas the `duration` of an effect is in milliseconds, so the two
 * can't be added as they stand: Maple Syrup's 180 equals 180_000 there. Each syrup takes the same
 * 6 seconds to cook; XP and added time rise with level.
 */
export const syrupTable: ItemTable<SyrupItem, "equipmentType" | "skill" | "secondsPerAction"> = {
  shared: { kind: "syrup", equipmentType: "syrup", skill: cookingSkill, secondsPerAction: 6 },
  rows: [
    { id: blackberrySyrup, name: "Blackberry Syrup", worth: 50, level: 5, xpPerAction: 24, extraSeconds: 30 },
    { id: camasSyrup, name: "Camas Syrup", worth: 100, level: 20, xpPerAction: 28, extraSeconds: 60 },
    { id: blueberrySyrup, name: "Blueberry Syrup", worth: 250, level: 35, xpPerAction: 40, extraSeconds: 90 },
    { id: mapleSyrup, name: "Maple Syrup", worth: 530, level: 55, xpPerAction: 80, extraSeconds: 180 },
  ],
};
