import { allEnemies } from "../content/combat/enemies";
import { combatLocations } from "../content/combat/locations";
import type { CombatLocation, EnemyDefinition, EnemyId } from "../content/combat/types";

let enemiesById: ReadonlyMap<EnemyId | undefined, EnemyDefinition> | undefined;

export function enemyById(id: EnemyId | undefined): EnemyDefinition | undefined {
  enemiesById ??= new Map(allEnemies.map((enemy) => [enemy.id, enemy]));
  return enemiesById.get(id);
}

/** The pictures of an enemy are this followed by 0, 1 or 2; the one with 1 is its still picture. */
export function enemyImageKey({ imageKey, name }: EnemyDefinition) {
  return imageKey ?? name.toLowerCase().replaceAll(" ", "_");
}

export function combatLocationById(id: number | undefined): CombatLocation | undefined {
  return combatLocations.find((location) => location.id === id);
}

export function enemiesOfLocation({ enemies }: CombatLocation): EnemyDefinition[] {
  return enemies.map(([id]) => enemyById(id)).filter((enemy) => enemy !== undefined);
}

/** The weight of the rarest enemies of a place. */
export function lowestEnemyWeight({ enemies }: CombatLocation) {
  return Math.min(...enemies.map(([, weight]) => weight));
}

/** Deep Water can be reached while the water stands in its upper half: it has fallen by 0 at high water, by 1 at low water. */
export function isDeepWaterOpen(fallen: number) {
  return Math.trunc(100 * fallen) <= 50;
}
