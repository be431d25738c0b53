import { equipmentTypeOf } from "../../catalogue/itemKinds";
import { getItemDisplayName } from "../../catalogue/itemNames";
import { itemsBySkill } from "../../catalogue/items";
import { findRecipeByOutput } from "../../catalogue/recipeLookup";
import { soundLevelUp } from "../../content/audio/soundEffects";
import {
  azuriteAdzeHead,
  basaltAdzeHead,
  copperAdzeHead,
  ironAdzeHead,
  klyniteAdzeHead,
} from "../../content/items/ids";
import { gemItems } from "../../content/items/itemSets";
import type { ItemDefinition, ItemId } from "../../content/items/types";
import { carpentrySkill } from "../../content/progression/ids";
import { allSkills } from "../../content/progression/skills";
import type { SkillDefinition, SkillId } from "../../content/progression/types";
import { getItemImageFile } from "../../player/knowledge/itemPictures";
import { isRecipeAvailable } from "../../player/knowledge/recipeAvailability";
import { resourceUnlockLevel } from "../../player/knowledge/requiredLevels";
import { highestLevel, learnedSkillLevel } from "../../player/levels/levels";
import { isSkillUnlocked } from "../../player/levels/skills";
import { noticeInterval, openScreen, playSoundEffect, showMessage } from "../../state/notices";
import { tones } from "../../text/colours";
import { translateText } from "../../text/translate";
import { maybeAskForReview } from "./maybeAskForReview";

const levelUpScale = 0.75;
const adzeHeads: readonly ItemId[] = [
  copperAdzeHead,
  ironAdzeHead,
  azuriteAdzeHead,
  basaltAdzeHead,
  klyniteAdzeHead,
];

/** The levels of all skills, without what lifts them for a while; to be compared after an action. */
export function skillLevels(): readonly number[] {
  return allSkills.map(({ id }) => learnedSkillLevel(id));
}

/** How messages of new levels, and of what they open, look. */
const levelMessage = { colour: tones.good, scale: levelUpScale } as const;

function servesCarpentry(item: ItemDefinition) {
  return equipmentTypeOf(item) === "adze" || adzeHeads.includes(item.id);
}

/** The first item that is none of these ends the list of a level, whatever follows it. */
function isAnnounced(item: ItemDefinition) {
  const recipe = findRecipeByOutput(item.id);
  if (recipe && !isRecipeAvailable(recipe)) return false;
  if (servesCarpentry(item) && !isSkillUnlocked(carpentrySkill)) return false;
  return item.kind !== "townBuilding" && !gemItems.includes(item.id);
}

/** What the skill's new level makes available, as far as the player is told. */
export function itemsUnlockedAt(skill: SkillId, level: number): readonly ItemDefinition[] {
  const unlocked = itemsBySkill(skill).filter(({ id }) => resourceUnlockLevel(id) === level);
  const end = unlocked.findIndex((item) => !isAnnounced(item));
  return end < 0 ? unlocked : unlocked.slice(0, end);
}

/** Says that a skill has reached a level. */
export function announceLevelUp({ id, iconFile }: SkillDefinition, afterMillis = 0) {
  const level = learnedSkillLevel(id);
  const success = level === highestLevel ? "lastLevel" : "level";
  showMessage(translateText("Level {}", level), {
    ...levelMessage,
    image: iconFile,
    afterMillis,
    success,
    skill: id,
  });
  playSoundEffect(soundLevelUp, 0.5, { afterMillis });
  if (level === highestLevel) openScreen("LevelUpDialog", id, { afterMillis });
  void maybeAskForReview();
}

/** Tells of each skill that has risen since `levelsBefore`, then of what that makes available, a second apart. */
export function announceLevelUps(levelsBefore: readonly number[], { afterMillis = 0 } = {}) {
  const levels = skillLevels();
  const risen = allSkills.filter((_, index) => (levels[index] ?? 0) > (levelsBefore[index] ?? 0));
  let shown = 0;
  const levelTimes = risen.map((skill) => {
    shown += 1;
    const time = afterMillis + shown * noticeInterval;
    announceLevelUp(skill, time);
    return time;
  });
  for (const [index, { id }] of risen.entries()) {
    for (const item of itemsUnlockedAt(id, learnedSkillLevel(id))) {
      const time = (levelTimes[index] ?? 0) + shown * noticeInterval;
      const text = translateText("{} Unlocked", getItemDisplayName(item));
      showMessage(text, {
        ...levelMessage,
        image: getItemImageFile(item),
        afterMillis: time,
        success: "opening",
      });
      shown += 1;
    }
  }
}
