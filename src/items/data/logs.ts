import { woodcuttingSkill } from "../../progression/data/ids";
import type { ItemDefinition } from "../types";
import { hemlockLogs } from "./ids";

export const logItems: readonly ItemDefinition[] = [
  {
    id: hemlockLogs,
    name: "Hemlock Logs",
    imageFile: "hemlock_log.png",
    worth: 5,
    level: 1,
    skill: woodcuttingSkill,
    xpPerAction: 3,
    secondsPerAction: 4,
  },
];
