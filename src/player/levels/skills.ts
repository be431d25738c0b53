import { allSkills, nonCombatSkills } from "../../content/progression/skills";
import type { NonCombatSkillDefinition, SkillDefinition, SkillId } from "../../content/progression/types";
import { darkenColor } from "../../text/colours";
import { translateText } from "../../text/translate";
import { isQuestCompleted } from "../knowledge/questProgress";

export function skillForId(id: SkillId | undefined): SkillDefinition | undefined {
  return allSkills.find((skill) => skill.id === id);
}

/** With what the pages of such skills need. */
export function nonCombatSkillForId(id: SkillId | undefined): NonCombatSkillDefinition | undefined {
  return nonCombatSkills.find((skill) => skill.id === id);
}

export function skillWithPage(page: string): NonCombatSkillDefinition | undefined {
  return nonCombatSkills.find((skill) => skill.page === page);
}

export function skillDisplayName(id: SkillId | undefined) {
  return translateText(skillForId(id)?.name ?? "");
}

/** Three skills stay closed until a villager's quest is done. */
export function isSkillUnlocked(id: SkillId) {
  const quest = skillForId(id)?.unlockQuest;
  return quest === undefined || isQuestCompleted(quest);
}

/** The colour of the panels on a skill's page. */
export function darkSkillColour(skill: NonCombatSkillDefinition) {
  return darkenColor(skill.colour, skill.shadeOffset);
}
