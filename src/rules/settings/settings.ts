import { vanguardsValorItem } from "../../content/items/ids";
import { isExpeditionsEchoOpen } from "../../player/activity/echoPreparation";
import { playerOwnsItem } from "../../player/bags/ownership";
import { session } from "../../state/sessionValues";
import {
  getCurrentSaveName,
  getHasSeenBetaThanksOverlay,
  getShowNotificationForLevelUp,
  getShowNotificationForLocationUnlocked,
  getShowNotificationForResourceDepleted,
} from "../../state/values";
import { isCloudSignedIn } from "../saves/cloudSave";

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
