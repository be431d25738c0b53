import { healthSkill } from "../progression/data/ids";
import { effectiveSkillLevel } from "../progression/effectiveSkillLevel";
import { storedKeys } from "../state/store";
import { getCombatSpotEnemyHealth, getCurrentPlayerHealth, setCurrentPlayerHealth } from "../state/values";
import { currentEnemy, resetEnemyHealth, setCurrentEnemy } from "./currentEnemy";
import { hayloftLocation, spiderEnemy } from "./data/ids";
import { combatLocations } from "./data/locations";
import { enemyById } from "./enemies";
import { rollEnemyForLocation } from "./enemyChoice";
import type { CombatLocation } from "./types";

function loadEnemy(location: CombatLocation) {
  const enemy = enemyById(currentEnemy(location.id));
  if (!enemy) {
    if (location.id === hayloftLocation) setCurrentEnemy(location.id, spiderEnemy);
    else rollEnemyForLocation(location);
    return;
  }
  // Old saves can hold the health of the enemy before this one.
  const left = getCombatSpotEnemyHealth(location.id);
  const most = (enemy.baseStats.health ?? 0) * 1.5;
  if (left !== undefined && (left < 1 || left > most)) resetEnemyHealth(location.id);
}

/** Everybody who waits for the player stands there, and so does the player. */
export function loadCombat() {
  for (const location of combatLocations) loadEnemy(location);
  if (!storedKeys().has("CurrentPlayerHealth")) setCurrentPlayerHealth(effectiveSkillLevel(healthSkill));
  // The game was closed before the player read of the defeat.
  else if (getCurrentPlayerHealth() < 1) setCurrentPlayerHealth(1);
}
