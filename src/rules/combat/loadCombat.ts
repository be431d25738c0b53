import { hayloftLocation, spiderEnemy } from "../../content/combat/ids";
import { combatLocations } from "../../content/combat/locations";
import type { CombatLocation } from "../../content/combat/types";
import { healthSkill } from "../../content/progression/ids";
import { currentEnemy, loadEnemyHealth, setCurrentEnemy } from "../../player/fight/currentEnemy";
import { rollEnemyForLocation } from "../../player/fight/enemyChoice";
import { effectiveSkillLevel } from "../../player/levels/effectiveSkillLevel";
import { storedKeys } from "../../state/store";
import { getCurrentPlayerHealth, setCurrentPlayerHealth } from "../../state/values";

function loadEnemy(location: CombatLocation) {
  if (currentEnemy(location.id) !== undefined) loadEnemyHealth(location.id);
  else if (location.id === hayloftLocation) setCurrentEnemy(location.id, spiderEnemy);
  else rollEnemyForLocation(location);
}

/** Gives each place its enemy, and the player their health. */
export function loadCombat() {
  for (const location of combatLocations) loadEnemy(location);
  if (!storedKeys().has("CurrentPlayerHealth")) setCurrentPlayerHealth(effectiveSkillLevel(healthSkill));
  // The game was closed before the player read of the defeat.
  else if (getCurrentPlayerHealth() < 1) setCurrentPlayerHealth(1);
}
