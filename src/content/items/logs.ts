// biome-ignore-all format: a record is one line of a table.
import { woodcuttingSkill } from "../progression/ids";
import { cedarLogs, elderwoodLogs, hemlockLogs, mapleLogs, oakLogs, redFirLogs } from "./ids";
import type { ItemTable } from "./itemTable";
import type { LogItem } from "./types";

/**
 * Each row names its picture because the file is singular where the name is plural: "Oak Logs"
 * uses oak_log.png. burnSeconds equals the level from Red Fir (15) to Cedar (60), but not at the
 * ends, where Hemlock has 5 at level 1 and Elderwood 90 at level 75. A new log must be added to
 * both logItemsSet and arborbiterLogs to pass the set test.
 */
export const logTable: ItemTable<LogItem, "skill"> = {
  shared: { kind: "log", skill: woodcuttingSkill },
  rows: [
    { id: hemlockLogs, name: "Hemlock Logs", imageFile: "hemlock_log.png", worth: 5, level: 1, xpPerAction: 3, secondsPerAction: 4, burnSeconds: 5 },
    { id: redFirLogs, name: "Red Fir Logs", imageFile: "red_fir_log.png",
      worth: 15, level: 15, xpPerAction: 6, secondsPerAction: 6, burnSeconds: 15 },
    { id: oakLogs, name: "Oak Logs", imageFile: "oak_log.png", worth: 40, level: 30, xpPerAction: 8, secondsPerAction: 6, burnSeconds: 30 },
    { id: mapleLogs, name: "Maple Logs", imageFile: "maple_log.png", worth: 50, level: 45, xpPerAction: 14, secondsPerAction: 6, burnSeconds: 45 },
    { id: cedarLogs, name: "Cedar Logs", imageFile: "cedar_log.png", worth: 150, level: 60, xpPerAction: 30, secondsPerAction: 6, burnSeconds: 60 },
    { id: elderwoodLogs, name: "Elderwood Logs", imageFile: "elderwood_log.png",
      worth: 300, level: 75, xpPerAction: 200, secondsPerAction: 10, burnSeconds: 90 },
  ],
};
