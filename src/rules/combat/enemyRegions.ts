import { fullStats } from "../../catalogue/combatStats";
import { enemyById } from "../../catalogue/enemies";
import type { EnemyId } from "../../content/combat/types";
import type { CombatStats } from "../../content/items/types";
import { regionDesert, regionForest, regionMountain, regionOcean } from "../../content/progression/ids";
import { allRegions } from "../../content/progression/regions";
import type { Region } from "../../content/progression/types";
import { effectiveEnemyStats } from "../../player/fight/effectiveEnemyStats";
import { skillDisplayName } from "../../player/levels/skills";
import { showMessage } from "../../state/notices";
import { translateText } from "../../text/translate";

type StatNames = readonly [region: keyof CombatStats, stat: keyof CombatStats];

const statsOfRegions: ReadonlyMap<number, StatNames> = new Map<number, StatNames>([
  [regionDesert, ["desert", "attack"]],
  [regionOcean, ["ocean", "strength"]],
  [regionMountain, ["mountain", "defence"]],
  [regionForest, ["forest", "health"]],
]);

const adviceDelay = 1500;

/** The regions that an enemy belongs to, and whether the player's gear takes their power away. */
export function enemyRegions(enemy: EnemyId | undefined) {
  const baseStats = enemyById(enemy)?.baseStats;
  if (enemy === undefined || !baseStats) return [];
  const base = fullStats(baseStats);
  const effective = effectiveEnemyStats(enemy);
  return allRegions.flatMap(({ id }) => {
    const [region, stat] = statsOfRegions.get(id) ?? [];
    if (!region || !stat || effective[region] < 1) return [];
    return { id, value: effective[region], isNegated: effective[stat] <= base[stat] };
  });
}

/** Tells what a region does for its enemies, and then what helps. */
export function tellOfRegion({ name, skill, badgeImage }: Region, isNegated: boolean) {
  const region = translateText(name);
  const options = { image: badgeImage };
  showMessage(translateText("{}: +{}% {}", region, isNegated ? 0 : 50, skillDisplayName(skill)), options);
  if (isNegated) return;
  showMessage(translateText("equip {} gear to negate", region), { ...options, afterMillis: adviceDelay });
}
