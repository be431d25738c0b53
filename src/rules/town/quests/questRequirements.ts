import { enemyById, enemyImageKey } from "../../../catalogue/enemies";
import { itemForId } from "../../../catalogue/itemLookup";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import type { EnemyId } from "../../../content/combat/types";
import type { ItemId } from "../../../content/items/types";
import type { SkillId } from "../../../content/progression/types";
import type { QuestCondition } from "../../../content/town/quests/types";
import { getItemImageFile } from "../../../player/knowledge/itemPictures";
import { skillDisplayName, skillForId } from "../../../player/levels/skills";
import { percentText } from "../../../text/formatNumbers";
import { translateText } from "../../../text/translate";
import { conditionProgress } from "./questConditions";
import { questForId } from "./quests";

/** A picture with a number, on the tile of a locked quest. */
export interface RequirementIcon {
  readonly imageFile: string;
  readonly caption: string;
  /** In percent of the frame's height, where it isn't the usual one. */
  readonly height?: number;
  readonly secondImageFile?: string;
}

interface Requirement {
  /** What fills the places of the requirement text. */
  readonly values?: readonly (string | number)[];
  readonly icon?: RequirementIcon;
}

const combatImage = "crossed_swords.png";

function levelRequirement(skill: SkillId | undefined, level: number, isLevelWrittenOut = false): Requirement {
  if (skill === undefined) return {};
  const name = skillDisplayName(skill);
  return {
    values: isLevelWrittenOut ? [name] : [level, name],
    icon: { imageFile: skillForId(skill)?.iconFile ?? "", caption: `${level}` },
  };
}

function defeatsRequirement(enemyId: EnemyId, left: number, height?: number): Requirement {
  const enemy = enemyById(enemyId);
  if (!enemy) return {};
  return {
    values: [translateText(enemy.name)],
    icon: {
      imageFile: `${enemyImageKey(enemy)}1.png`,
      caption: `x ${left}`,
      height,
      secondImageFile: combatImage,
    },
  };
}

function buildingRequirement(itemId: ItemId): Requirement {
  const building = itemForId(itemId);
  if (!building) return {};
  return {
    values: [getItemDisplayName(building)],
    icon: { imageFile: getItemImageFile(building), caption: percentText(100) },
  };
}

function requirementOf(condition: QuestCondition): Requirement {
  const { reached, needed, skill } = conditionProgress(condition);
  switch (condition[0]) {
    case "itemLevel":
    case "fishingSpotLevel":
      return levelRequirement(skill, needed);
    case "skillLevel":
      return levelRequirement(skill, needed, true);
    case "totalLevel":
      return { icon: { imageFile: "levels_icon.png", caption: `${needed}` } };
    case "combatLevel":
      return { values: [needed], icon: { imageFile: combatImage, caption: `${needed}` } };
    case "explorersMarks":
      return { icon: { imageFile: "explorers_mark.png", caption: `x ${needed}`, height: 4 } };
    case "defeats":
      return defeatsRequirement(condition[1], needed - reached, condition[3]);
    case "buildingCompleted":
      return buildingRequirement(condition[1]);
    case "skillUnlocked":
      return { values: [skillDisplayName(condition[1])] };
    default:
      return {};
  }
}

function requirementsOf(questId: number) {
  return (questForId(questId)?.prerequisites ?? []).map(requirementOf);
}

const usualTexts: Partial<Record<QuestCondition[0], string>> = {
  itemLevel: "requires level {} {}",
  combatLevel: "requires level {} combat",
};

/** What unlocks the quest, in words; nothing for a quest that is never locked. */
export function questRequirementText(questId: number) {
  const quest = questForId(questId);
  const firstWord = quest?.prerequisites?.[0]?.[0];
  const text = quest?.requirementText ?? (firstWord && usualTexts[firstWord]);
  return text && translateText(text, ...requirementsOf(questId).flatMap(({ values = [] }) => values));
}

export function questRequirementIcons(questId: number): readonly RequirementIcon[] {
  return requirementsOf(questId).flatMap(({ icon }) => icon ?? []);
}
