import { enemiesOfLocation } from "../records/enemies";
import { selectPage } from "../state/selectPage";
import { conjuredCombatLocation } from "./data/ids";
import { combatLocations } from "./data/locations";
import { goToCombatLocation } from "./goToCombatLocation";
import { chooseConjuredEnemy } from "./mapActions";

/** Leads to where the enemy fights; one that has to be called is called. */
export function goToEnemy(enemy: number) {
  const location = combatLocations.find((place) => enemiesOfLocation(place).some(({ id }) => id === enemy));
  if (!location) return;
  if (location.id !== conjuredCombatLocation) goToCombatLocation(location);
  else if (chooseConjuredEnemy(enemy)) selectPage("combat");
}
