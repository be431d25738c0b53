import {
  alchemySkill,
  attackSkill,
  carpentrySkill,
  communitySkill,
  cookingSkill,
  craftingSkill,
  defenceSkill,
  enchantingSkill,
  fishingSkill,
  gatheringSkill,
  healthSkill,
  miningSkill,
  smithingSkill,
  strengthSkill,
  woodcuttingSkill,
} from "./ids";
import type { SkillId } from "./types";

/** As the player's progress lists them: fights first, and last what has to be opened. */
export const skillsInOrderOfProgress: readonly SkillId[] = [
  attackSkill,
  strengthSkill,
  defenceSkill,
  healthSkill,
  woodcuttingSkill,
  miningSkill,
  fishingSkill,
  gatheringSkill,
  craftingSkill,
  smithingSkill,
  cookingSkill,
  alchemySkill,
  carpentrySkill,
  enchantingSkill,
  communitySkill,
];
