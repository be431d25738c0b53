import { hemlockLogs } from "../../items/data/ids";
import { woodcuttingSkill } from "../../progression/data/ids";
import type { SingleResourceSpot } from "../types";
import { hemlockSpot } from "./ids";

export const woodcuttingSpots: readonly SingleResourceSpot[] = [
  {
    id: hemlockSpot,
    name: "Hemlock",
    imageKey: "hemlock_spot",
    skill: woodcuttingSkill,
    resource: hemlockLogs,
  },
];
