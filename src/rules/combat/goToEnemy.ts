import { enemiesOfLocation } from "../../catalogue/enemies";
import { conjuredCombatLocation } from "../../content/combat/ids";
import { combatLocations } from "../../content/combat/locations";
import type { EnemyId } from "../../content/combat/types";
import { bagsHoldItem } from "../../player/bags/bags";
import { selectPage } from "../../state/pages/selectPage";
import { conjureTokenForEnemy } from "./conjureTokens";
import { goToCombatLocation } from "./goToCombatLocation";
import { chooseConjuredEnemy, visitConjuredEnemy } from "./mapActions";

/** Leads to where the enemy fights; one that has to be called is called, or waits there for its token. */
export function goToEnemy(enemy: EnemyId) {
  const location = combatLocations.find((place) => enemiesOfLocation(place).some(({ id }) => id === enemy));
  if (!location) return;
  const token = conjureTokenForEnemy(enemy);
  if (location.id !== conjuredCombatLocation) goToCombatLocation(location);
  else if (token === undefined || !bagsHoldItem(token)) visitConjuredEnemy(enemy);
  else if (chooseConjuredEnemy(enemy)) selectPage("combat");
}
