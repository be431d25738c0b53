import { vanguardsValorItem } from "../items/data/ids";
import { playerOwnsItem } from "../player/bags/ownership";
import { skillsAtMaxLevel } from "../player/levels/levels";
import { isCloudSignedIn } from "../state/cloudSave";
import {
  getCurrentSaveName,
  getExpeditionsEchoStartMillis,
  getHasSeenBetaThanksOverlay,
  getShowNotificationForLevelUp,
  getShowNotificationForLocationUnlocked,
  getShowNotificationForResourceDepleted,
} from "../state/values";
import { session } from "../state/valueTable";

const isEchoRun = () => getExpeditionsEchoStartMillis() !== undefined;

/** Whether the player can begin the game anew and keep what the run has earned. */
export function startOverAvailable() {
  return skillsAtMaxLevel() && !isEchoRun();
}

/** The early players' present stays to be had, in case it was lost. */
export function isVanguardsValorOffered() {
  return getHasSeenBetaThanksOverlay() && !playerOwnsItem(vanguardsValorItem) && !isEchoRun();
}

export function anyNotificationKindOn() {
  return (
    getShowNotificationForResourceDepleted() ||
    getShowNotificationForLocationUnlocked() ||
    getShowNotificationForLevelUp()
  );
}

const [getCloudSignedIn, setCloudSignedIn] = session(false);

export async function readCloudSignInForSettings() {
  setCloudSignedIn(await isCloudSignedIn());
}

/** Whether saving the game also sends it to the games service. */
export function savesGoToCloud() {
  return getCloudSignedIn() && getCurrentSaveName() !== undefined;
}
