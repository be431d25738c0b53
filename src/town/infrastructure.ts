import type { TownBuilding } from "../items/types";
import { resourceUnlockLevel } from "../player/knowledge/requiredLevels";
import { effectiveSkillLevel } from "../player/levels/effectiveSkillLevel";
import { levelForXp } from "../player/levels/levels";
import { perkLevel } from "../player/levels/perks";
import { communitySkill, legacyBuildingCodes } from "../progression/data/ids";
import { infrastructureTiers } from "../records/infrastructureTiers";
import { getInfrastructureProgress } from "../state/values";
import { infrastructureContribution } from "./communityShare";

/** What the player and the town have given to a project together. */
export function skillXpWithDayBonus(project: number) {
  return getInfrastructureProgress(project) + infrastructureContribution(project);
}

/** Whether a town building stands. */
export function meetsRequiredLevel({ infrastructure, infrastructureLevel }: TownBuilding) {
  return levelForXp(skillXpWithDayBonus(infrastructure)) >= infrastructureLevel;
}

/** The tier of a project that works for the player; it takes the community's skill besides the points. */
export function activeInfrastructureTier(project: number): TownBuilding | undefined {
  const level = effectiveSkillLevel(communitySkill);
  const isFirstTierOpen = perkLevel(legacyBuildingCodes) >= 1;
  return infrastructureTiers(project).findLast(
    (tier, index) =>
      meetsRequiredLevel(tier) && (level >= resourceUnlockLevel(tier.id) || (isFirstTierOpen && index === 0)),
  );
}
