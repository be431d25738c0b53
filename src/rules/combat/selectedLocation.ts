import { combatLocationById } from "../../catalogue/enemies";
import { nameOfItem } from "../../catalogue/itemNames";
import {
  deepWaterLocation,
  expeditionsEchoLocation,
  hayloftLocation,
  reflectedRealmLocation,
} from "../../content/combat/ids";
import type { CombatLocation } from "../../content/combat/types";
import { visionPotion } from "../../content/items/ids";
import { activeSpot, setActiveSpot } from "../../player/activity/activeSpot";
import { isEchoPreparationOver } from "../../player/activity/echoPreparation";
import { currentEnemy } from "../../player/fight/currentEnemy";
import { showMessage } from "../../state/notices";
import { getOpenCards, setOpenCards } from "../../state/pages/pages";
import {
  getSelectedCombatSpotId,
  setHasSeenASpecialCombatSpot,
  setSelectedCombatSpotId,
} from "../../state/values";
import { translateText } from "../../text/translate";
import { timeArborion } from "./arborionTimes";
import { meetsCombatLevel } from "./goToCombatLocation";
import { isCombatLocationAvailable } from "./locationAvailability";

/** The place that the combat page shows. Once an echo run is prepared, there is only the echo. */
export function selectedCombatLocation(): CombatLocation {
  const id = isEchoPreparationOver() ? expeditionsEchoLocation : getSelectedCombatSpotId();
  return (combatLocationById(id) ?? combatLocationById(hayloftLocation)) as CombatLocation;
}

/** Who stands there; nobody between two enemies. */
export function shownEnemy() {
  return currentEnemy(selectedCombatLocation().id);
}

/** Whether the player fights at the place that the page shows. */
export function isFightShown() {
  return activeSpot() === selectedCombatLocation();
}

/** What keeps the player from fighting there now. */
function blockedText({ id }: CombatLocation) {
  if (isEchoPreparationOver()) return translateText("no prep time remaining");
  if (id === reflectedRealmLocation) return translateText("requires active {}", nameOfItem(visionPotion));
  if (id === deepWaterLocation) return translateText("requires tide ≥ 50%");
  if (id === expeditionsEchoLocation) {
    return translateText("requires active {}", translateText("Expedition's Echo"));
  }
  return translateText("no tokens available");
}

/** Shows another place on the page; a fight goes on where it is. False when the player can't fight there. */
export function chooseCombatLocation(location: CombatLocation): boolean {
  if (!meetsCombatLevel(location)) {
    showMessage(translateText("location locked"));
    return false;
  }
  if (!isCombatLocationAvailable(location)) {
    showMessage(blockedText(location));
    return false;
  }
  if (location.id === reflectedRealmLocation) setHasSeenASpecialCombatSpot(true);
  if (location !== selectedCombatLocation()) setSelectedCombatSpotId(location.id);
  closeCombatMap();
  return true;
}

function closeCombatMap() {
  const rest = getOpenCards().filter(
    ({ name }) => name !== "CombatLocationMap" && name !== "GatedCombatSpots",
  );
  if (rest.length < getOpenCards().length) setOpenCards(rest);
}

/** Starts the fight at the place that the page shows, or stops it. */
export function toggleCombat() {
  const location = selectedCombatLocation();
  if (isFightShown()) setActiveSpot(undefined);
  else if (!isCombatLocationAvailable(location)) showMessage(blockedText(location));
  else if (currentEnemy(location.id) === undefined) showMessage(translateText("you have no enemy"));
  else beginFight(location);
}

export function beginFight(location: CombatLocation) {
  setActiveSpot(location);
  timeArborion(location.id);
}
