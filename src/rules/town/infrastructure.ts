import { infrastructureTiers } from "../../catalogue/infrastructureTiers";
import type { TownBuilding } from "../../content/items/types";
import { communitySkill, legacyBuildingCodes } from "../../content/progression/ids";
import { resourceUnlockLevel } from "../../player/knowledge/requiredLevels";
import { effectiveSkillLevel } from "../../player/levels/effectiveSkillLevel";
import { levelForXp, xpForFractionalLevel } from "../../player/levels/levels";
import { perkLevel } from "../../player/levels/perks";
import { conditionsChanged } from "../../state/changes";
import { whileConditionsHoldFor } from "../../state/conditions";
import { getInfrastructureProgress, setInfrastructureProgress } from "../../state/values";
import { infrastructureContribution } from "./communityShare";

/** What the player and the town have given to a project together. */
export function skillXpWithDayBonus(project: number) {
  return getInfrastructureProgress(project) + infrastructureContribution(project);
}

function levelOfProject(project: number) {
  return levelForXp(skillXpWithDayBonus(project));
}

/** Adds what the player has built to a project. A new tier works for the player at once. */
export function addInfrastructurePoints(project: number, points: number) {
  const levelBefore = levelOfProject(project);
  setInfrastructureProgress(project, getInfrastructureProgress(project) + points);
  if (levelOfProject(project) !== levelBefore) conditionsChanged();
}

/** Whether a town building stands. */
export function meetsRequiredLevel({ infrastructure, infrastructureLevel }: TownBuilding) {
  return levelOfProject(infrastructure) >= infrastructureLevel;
}

/** The tier of a project that works for the player; it takes the community's skill besides the points. */
export const activeInfrastructureTier = whileConditionsHoldFor(
  (project: number): TownBuilding | undefined => {
    const level = effectiveSkillLevel(communitySkill);
    const isFirstTierOpen = perkLevel(legacyBuildingCodes) >= 1;
    return infrastructureTiers(project).findLast(
      (tier, index) =>
        meetsRequiredLevel(tier) &&
        (level >= resourceUnlockLevel(tier.id) || (isFirstTierOpen && index === 0)),
    );
  },
);

/** The Community's level that a project waits for although it has a building. Nothing, if it works or has none. */
export function awaitedCommunityLevel(project: number): number | undefined {
  const [first] = infrastructureTiers(project);
  const waits = first && meetsRequiredLevel(first) && !activeInfrastructureTier(project);
  return waits ? resourceUnlockLevel(first.id) : undefined;
}

/** What a project is to build after the tier that works; once all do, the last one. */
export function nextInfrastructureTier(project: number) {
  const tiers = infrastructureTiers(project);
  const place = tiers.findIndex(({ id }) => id === activeInfrastructureTier(project)?.id);
  return (tiers[place + 1] ?? tiers.at(-1)) as TownBuilding;
}

/** Whether the Community's level lets the player work at a building, and vote for its project. */
export function isBuildingOpen({ id }: TownBuilding) {
  return effectiveSkillLevel(communitySkill) >= resourceUnlockLevel(id);
}

/** How a project stands, for its tile. */
export function projectProgress(project: number) {
  const tiers = infrastructureTiers(project);
  const built = tiers.filter(meetsRequiredLevel).length;
  const next = nextInfrastructureTier(project);
  return {
    next: next.id,
    isOpen: isBuildingOpen(next),
    tiers: tiers.length,
    built,
    percent: built === tiers.length ? 100 : townBuildingProgressPercent(next),
  };
}

/** The tier that the town builds before this one. */
export function previousTownBuilding({ id, infrastructure }: TownBuilding): TownBuilding | undefined {
  const tiers = infrastructureTiers(infrastructure);
  return tiers[tiers.findIndex((tier) => tier.id === id) - 1];
}

/** How far the town is on its way from the tier before to this one, in whole percent. */
export function townBuildingProgressPercent(building: TownBuilding) {
  const previous = previousTownBuilding(building);
  const start = previous ? xpForFractionalLevel(previous.infrastructureLevel) : 0;
  const points = skillXpWithDayBonus(building.infrastructure) - start;
  return Math.max(
    0,
    Math.floor((points / (xpForFractionalLevel(building.infrastructureLevel) - start)) * 100),
  );
}
