import { nameOfItem } from "../../../catalogue/itemNames";
import { potionOfChoice } from "../../../content/items/ids";
import type { ItemId } from "../../../content/items/types";
import { gatheringSkill } from "../../../content/progression/ids";
import { pechughBayGatheringSpot } from "../../../content/skills/ids";
import type { GatheringPlace } from "../../../player/activity/activeSpot";
import { countItemInInventory } from "../../../player/bags/bags";
import { isEffectRunning } from "../../../player/effects/runningEffects";
import { resourceUnlockLevel, spotRequiredLevel } from "../../../player/knowledge/requiredLevels";
import { effectiveSkillLevel } from "../../../player/levels/effectiveSkillLevel";
import { isNightHours } from "../../../player/levels/nightHours";
import { skillDisplayName } from "../../../player/levels/skills";
import { showMessage } from "../../../state/notices";
import { openItemCard } from "../../../state/pages/openItemCard";
import { formatNumberForLocale } from "../../../text/formatNumbers";
import { joinTexts, translateText } from "../../../text/translate";
import { currentSpotResources } from "../spotResources";

/** The level that gathering the resource takes at this place. */
export function resourceLevelAt(spot: GatheringPlace, item: ItemId) {
  return Math.max(resourceUnlockLevel(item), spotRequiredLevel(spot));
}

/** Whether the player is able to gather it there, by the level of the skill that counts. */
export function isResourceUnlocked(spot: GatheringPlace, item: ItemId, skill = spot.skill) {
  return effectiveSkillLevel(skill) >= resourceLevelAt(spot, item);
}

/** What a screen reader says of all that a place yields. */
export function spotSummaryText(spot: GatheringPlace, skill = spot.skill) {
  const texts = currentSpotResources(spot).map((item) => `${countItemInInventory(item)} ${nameOfItem(item)}`);
  return translateText(
    "Resources for {} spot, and inventory counts. {}",
    skillDisplayName(skill),
    joinTexts(texts),
  );
}

export function resourceRowText(item: ItemId, isUnlocked: boolean) {
  const count = isUnlocked ? formatNumberForLocale(countItemInInventory(item)) : 0;
  return translateText("{} {} (button)", nameOfItem(item), `x ${count}`);
}

export function tapResourceRow(spot: GatheringPlace, item: ItemId, skill = spot.skill) {
  if (isResourceUnlocked(spot, item, skill)) openItemCard(item, { showRequiredLevel: true });
  else showMessage(translateText("requires level {}", resourceLevelAt(spot, item)));
}

/** The Potion of Choice lets the player say what the place shall yield. */
export function canChooseResource() {
  return isEffectRunning(potionOfChoice);
}

export function resourceChoiceText(item: ItemId) {
  return translateText("Select {} with {}", nameOfItem(item), nameOfItem(potionOfChoice));
}

/** Rare things are found at night by those who know where to look. */
export function isNightHarvest({ id, skill }: GatheringPlace) {
  return skill === gatheringSkill && id !== pechughBayGatheringSpot && isNightHours({ needsWilliam: true });
}
