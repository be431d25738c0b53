import { combatLocationById } from "../../catalogue/enemies";
import type { Destination } from "../../state/pages/cards";
import { closeCard } from "../../state/pages/pages";
import { selectPage } from "../../state/pages/selectPage";
import { goToCombatLocation } from "../combat/goToCombatLocation";
import { goToEnemy } from "../combat/goToEnemy";

/** Takes the player where a card has shown the way to, or tells what is missing. */
export function goToDestination({ combatLocation, enemy, isBearGame }: Destination) {
  closeCard("DestinationPopup");
  const location = combatLocationById(combatLocation);
  if (isBearGame) selectPage("bear_game");
  else if (enemy !== undefined) goToEnemy(enemy);
  else if (location) goToCombatLocation(location);
}
