/*
 * Log records. At 4 seconds and 3 XP an action, Hemlock Logs come to 900 actions and 2,700 XP an
 * hour before any bonuses.
 */
import { woodcuttingSkill } from "../../progression/data/ids";
import type { LogItem } from "../types";
import { hemlockLogs } from "./ids";

export const logItems: readonly LogItem[] = [
  {
    kind: "log",
    id: hemlockLogs,
    name: "Hemlock Logs",
    imageFile: "hemlock_log.png",
    worth: 5,
    level: 1,
    skill: woodcuttingSkill,
    xpPerAction: 3,
    secondsPerAction: 4,
    burnSeconds: 5,
  },
];
