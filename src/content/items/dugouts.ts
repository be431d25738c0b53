// biome-ignore-all format: a record is one line of a table.
import { carpentrySkill } from "../progression/ids";
import { cedarDugout, redFirDugout } from "./ids";
import type { ItemTable } from "./itemTable";
import type { DugoutItem } from "./types";

/**
 * Both dugouts share skill, slot and the 100-second action, so rows hold only the differences.
 * Read as milliseconds, tripCooldown is 6 hours for red fir and 4 for cedar, which also takes 6
 * partners instead of 3.
 */
export const dugoutTable: ItemTable<DugoutItem, "skill" | "equipmentType" | "secondsPerAction"> = {
  shared: { kind: "dugout", skill: carpentrySkill, equipmentType: "dugout", secondsPerAction: 100 },
  rows: [
    { id: redFirDugout, name: "Red Fir Dugout", worth: 15_000, level: 30, xpPerAction: 1000, partnerCount: 3, tripCooldown: 21_600_000 },
    { id: cedarDugout, name: "Cedar Dugout", worth: 20_000, level: 72, xpPerAction: 5000, partnerCount: 6, tripCooldown: 14_400_000 },
  ],
};
