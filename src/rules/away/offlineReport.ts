import { itemForId } from "../../catalogue/itemLookup";
import { isRareFind } from "../../catalogue/rareFinds";
import type { ItemAmount, ItemId } from "../../content/items/types";
import { allSkills } from "../../content/progression/skills";
import type { SkillId } from "../../content/progression/types";
import { resourceUnlockLevel } from "../../player/knowledge/requiredLevels";
import { nonCombatSkillForId } from "../../player/levels/skills";
import { getShowTimeOfflineInSeconds, setShowTimeOfflineInSeconds } from "../../state/values";
import { formatDurationShort } from "../../text/formatDurations";
import { translateText } from "../../text/translate";
import { getOfflineSummary } from "./offlineProgress";

type SkillFigure = readonly [skill: SkillId, figure: number];

/** A longer report leaves no room for tips. */
const mostEntriesWithTips = 7;
const levelWeight = 10_000;

export function timeOfflineText() {
  const { elapsedMs } = getOfflineSummary();
  const seconds = Math.trunc(elapsedMs / 1000);
  return getShowTimeOfflineInSeconds() || seconds < 60
    ? translateText("{} seconds", seconds)
    : formatDurationShort(elapsedMs);
}

export function toggleTimeOfflineInSeconds() {
  setShowTimeOfflineInSeconds(!getShowTimeOfflineInSeconds());
}

function inOrderOfSkills(figures: ReadonlyMap<SkillId, number>) {
  return allSkills.flatMap(({ id }): SkillFigure[] => {
    const figure = figures.get(id);
    return figure ? [[id, figure]] : [];
  });
}

/** The new levels, the highest first. */
export function reportedLevels(): readonly SkillFigure[] {
  return inOrderOfSkills(getOfflineSummary().levelsGained).sort(([, one], [, other]) => other - one);
}

export function reportedXp(): readonly SkillFigure[] {
  return inOrderOfSkills(getOfflineSummary().xpGained).filter(([, xp]) => xp > 0);
}

/** What was hardest to get comes first. */
export function reportedItems(): readonly ItemAmount[] {
  const weight = ([item, count]: ItemAmount) => resourceUnlockLevel(item) * levelWeight + count;
  return [...getOfflineSummary().itemsGained].sort((one, other) => weight(other) - weight(one));
}

/** Whether players tell one another about finding the item where they were. */
export function isRareReportedItem(item: ItemId) {
  return isRareFind(item, getOfflineSummary().spot);
}

export function hasRoomForTips() {
  const entries = reportedLevels().length + reportedXp().length + reportedItems().length;
  return entries <= mostEntriesWithTips;
}

/** Fights and finds that belong to no skill have no colour of their own. */
export function reportColour(skill: SkillId | undefined) {
  return nonCombatSkillForId(skill)?.colour ?? "#444444";
}

export function reportColourOfItem(item: ItemId) {
  return reportColour(itemForId(item)?.skill);
}
