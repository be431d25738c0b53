import { device } from "../../../device/device";
import { showMessage } from "../../../state/notices";
import { sessionOfGame } from "../../../state/sessionValues";
import { translateText } from "../../../text/translate";
import { requestNotificationPermission } from "./notificationSchedule";
import { rescheduleNotifications } from "./notifications";

let permissionRequestsThisRun = 0;

/** Whether the player is being told how to allow what they have refused. */
export const [getShowPermissionPrompt, setShowPermissionPrompt] = sessionOfGame(false);

/** Turning a kind on takes the player's permission; turning it off never does. */
export async function onNotificationToggle(isOn: boolean, setOn: (isOn: boolean) => void) {
  if (isOn && !(await requestPermissionFromSettings())) return;
  setOn(isOn);
  rescheduleNotifications();
}

async function requestPermissionFromSettings() {
  if (device.notifications.isMissing) {
    showMessage(noNotificationsText());
    return false;
  }
  permissionRequestsThisRun += 1;
  const isAnsweredAlready = permissionRequestsThisRun > 1 || device.notifications.isRefused();
  const isAllowed = await requestNotificationPermission({ force: true });
  // The first refusal was the player's answer to the phone's own question, if it was asked.
  if (!isAllowed && isAnsweredAlready) {
    showMessage(translateText("permission not granted"));
    setShowPermissionPrompt(true);
  }
  return isAllowed;
}

function noNotificationsText() {
  return translateText("There are no notifications in this phone's browser.");
}

/** What the player should know before turning any on. */
export function notificationsNote() {
  if (device.notifications.isMissing) return noNotificationsText();
  if (device.notifications.outliveGame) return undefined;
  return translateText(
    "They come while the game stays open in the background. Once your phone closes it, it can't tell you anything.",
  );
}

export function canOpenSystemSettings() {
  return device.notifications.openSystemSettings !== undefined;
}

export function openSystemSettings() {
  setShowPermissionPrompt(false);
  device.notifications.openSystemSettings?.();
}
