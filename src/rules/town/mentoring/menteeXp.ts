import type { ItemId } from "../../../content/items/types";
import { infrastructureSchool } from "../../../content/town/ids";
import { menteeStarLevel } from "../../../player/levels/menteeStars";
import { activeInfrastructureTier } from "../infrastructure";

const itemLevelsForEachStar = 20;

/** How much a mentee makes of an item's XP: the most when the item's level suits their stars. */
export function menteeXpMultiplier(menteeId: ItemId, itemLevel: number) {
  const distance = Math.abs(menteeStarLevel(menteeId) - itemLevel / itemLevelsForEachStar);
  const fit = Math.min(Math.max(1 - 0.5 * distance, 0), 1);
  return fit + (activeInfrastructureTier(infrastructureSchool)?.primaryValue ?? 0);
}
