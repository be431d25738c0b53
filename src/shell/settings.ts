import { vanguardsValorItem } from "../items/data/ids";
import { isExpeditionsEchoOpen } from "../player/activity/echoPreparation";
import { playerOwnsItem } from "../player/bags/ownership";
import { skillsAtMaxLevel } from "../player/levels/levels";
import { isCloudSignedIn } from "../state/cloudSave";
import {
  getCurrentSaveName,
  getHasSeenBetaThanksOverlay,
  getShowNotificationForLevelUp,
  getShowNotificationForLocationUnlocked,
  getShowNotificationForResourceDepleted,
} from "../state/values";
import { session } from "../state/valueTable";

/** Whether the player can begin the game anew and keep what the run has earned. */
export function startOverAvailable() {
  return skillsAtMaxLevel() && !isExpeditionsEchoOpen();
}

/** The early players' present stays to be had, in case it was lost. */
export function isVanguardsValorOffered() {
  return getHasSeenBetaThanksOverlay() && !playerOwnsItem(vanguardsValorItem) && !isExpeditionsEchoOpen();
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
