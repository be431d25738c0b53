import { grunion, menteePilar } from "../../content/items/ids";
import { gatheringSkill } from "../../content/progression/ids";
import { resourceUnlockLevel } from "../../player/knowledge/requiredLevels";
import { effectiveSkillLevel } from "../../player/levels/effectiveSkillLevel";
import { hasAllStars } from "../../player/levels/menteeStars";
import { whileConditionsHold } from "../../state/conditions";
import { showMessage } from "../../state/notices";
import { getCollectGrunionsWhenAvailable, setCollectGrunionsWhenAvailable } from "../../state/values";
import { translateText } from "../../text/translate";
import { currentTideState } from "../tides/tides";

const highestGrunionTide = 0.25;
const warningDelay = 2000;

export function hasGrunionCollectionUnlocked() {
  return hasAllStars(menteePilar);
}

const canCollectGrunions = whileConditionsHold(
  () => hasGrunionCollectionUnlocked() && effectiveSkillLevel(gatheringSkill) >= resourceUnlockLevel(grunion),
);

function isWaterHighEnough() {
  return currentTideState().fallen <= highestGrunionTide;
}

/**
 * Whether grunions come now: the player wants them, and the water is high enough. The wish outlasts the run in
 * which Pilar taught it; until she has her stars again, the bay gives what it gives to everybody.
 */
export function isGrunionCollectionDue() {
  return getCollectGrunionsWhenAvailable() && canCollectGrunions() && isWaterHighEnough();
}

/** The player wants grunions or no longer does; they come with high water only. */
export function onGrunionToggleTap(isWanted: boolean) {
  setCollectGrunionsWhenAvailable(isWanted);
  const setting = translateText(getCollectGrunionsWhenAvailable() ? "ON" : "OFF");
  showMessage(translateText("collect grunions: {}", setting));
  if (isWanted && !isWaterHighEnough()) {
    showMessage(translateText("requires high tide (25% or lower)"), { afterMillis: warningDelay });
  }
}
