import type { TownBuilding } from "../items/types";
import { levelForXp } from "../progression/levels";
import { getInfrastructureProgress } from "../state/values";

/** The points that the town itself has given to a project; none before the first vote in the town hall. */
export function infrastructureContribution(_project: number) {
  return 0;
}

/** Whether a town building stands. */
export function meetsRequiredLevel({ infrastructure, infrastructureLevel }: TownBuilding) {
  const points = getInfrastructureProgress(infrastructure) + infrastructureContribution(infrastructure);
  return levelForXp(points) >= infrastructureLevel;
}
