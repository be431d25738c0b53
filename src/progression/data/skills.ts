/*
 * A read-only table that pairs a skill's id with its name, colour and icon.
 */
import type { SkillDefinition } from "../types";
import { woodcuttingSkill } from "./ids";

export const allSkills: readonly SkillDefinition[] = [
  { id: woodcuttingSkill, name: "Woodcutting", colour: "#338855", iconFile: "woodcutting_icon.png" },
];
