import { menteePilar } from "../items/data/ids";
import { hasAllStars } from "../player/levels/menteeStars";
import { showMessage } from "../state/notices";
import { getCollectGrunionsWhenAvailable, setCollectGrunionsWhenAvailable } from "../state/values";
import { translateText } from "../text/translate";
import { isGrunionCollectionDue } from "./spotResources";

const warningDelay = 2000;

export function hasGrunionCollectionUnlocked() {
  return hasAllStars(menteePilar);
}

/** The player wants grunions or no longer does; they come with high water only. */
export function onGrunionToggleTap(isWanted: boolean) {
  setCollectGrunionsWhenAvailable(isWanted);
  const setting = translateText(getCollectGrunionsWhenAvailable() ? "ON" : "OFF");
  showMessage(translateText("collect grunions: {}", setting));
  if (isWanted && !isGrunionCollectionDue()) {
    showMessage(translateText("requires high tide (25% or lower)"), { afterMillis: warningDelay });
  }
}
