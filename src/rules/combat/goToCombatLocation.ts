import { expeditionsEndLocation, pirateCoveLocation } from "../../content/combat/ids";
import type { CombatLocation } from "../../content/combat/types";
import { getCombatLevel } from "../../player/levels/combatLevel";
import { showMessage } from "../../state/notices";
import { selectPage } from "../../state/pages/selectPage";
import {
  getHasFoundExpeditionsEnd,
  getHasFoundPirateCove,
  setSelectedCombatSpotId,
} from "../../state/values";
import { translateText } from "../../text/translate";

const image = "crossed_swords.png";

/** Two places have to be found before anybody can go there. */
export function isCombatLocationFound({ id }: CombatLocation) {
  if (id === pirateCoveLocation) return getHasFoundPirateCove();
  return id !== expeditionsEndLocation || getHasFoundExpeditionsEnd();
}

export function meetsCombatLevel({ requiredCombatLevel }: CombatLocation) {
  return getCombatLevel() >= requiredCombatLevel;
}

export function tellCombatLevel({ requiredCombatLevel }: CombatLocation) {
  showMessage(translateText("unlocked at combat level {}", requiredCombatLevel), { image });
}

/** Opens the place on the combat page, or tells why that can't be and returns false. */
export function goToCombatLocation(location: CombatLocation) {
  if (!meetsCombatLevel(location)) {
    tellCombatLevel(location);
    return false;
  }
  if (!isCombatLocationFound(location)) {
    showMessage(translateText("Location Not Yet Found"), { image });
    return false;
  }
  setSelectedCombatSpotId(location.id);
  selectPage("combat");
  return true;
}
