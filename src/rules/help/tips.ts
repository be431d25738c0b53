import { gameTips } from "../../content/help/gameTips";
import { randomBelow } from "../../device/chance";
import { device } from "../../device/device";
import { session } from "../../state/sessionValues";
import { getShowTipsOnOfflineProgressScreen, setShowTipsOnOfflineProgressScreen } from "../../state/values";
import { translateText } from "../../text/translate";

export const [getCurrentTipIndex, setCurrentTipIndex] = session(0);

/** With the names or places of the settings' two buttons, of which one tip speaks. */
export function currentTip(settings: string, moreSettings: string) {
  return translateText(gameTips[getCurrentTipIndex()] ?? "", settings, moreSettings);
}

export function showNextTip() {
  setCurrentTipIndex((getCurrentTipIndex() + 1) % gameTips.length);
}

export function showPreviousTip() {
  setCurrentTipIndex((getCurrentTipIndex() + gameTips.length - 1) % gameTips.length);
}

/** Each report of a time away begins with another one. */
export function showRandomTip() {
  setCurrentTipIndex(randomBelow(gameTips.length, device.chance));
}

export function toggleTipsOnOfflineProgressScreen() {
  setShowTipsOnOfflineProgressScreen(!getShowTipsOnOfflineProgressScreen());
}
