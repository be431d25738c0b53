import { device } from "../../../device/device";
import type { LocalNotification } from "../../../device/notifications";

let isAllowed: boolean | undefined;
/** Changes with each schedule, so that an answer that comes late adds nothing to the next one. */
let schedule = Symbol("schedule");

/** Whether the player allows notifications. They are asked once a run, and again when it is forced. */
export async function requestNotificationPermission({ force = false } = {}) {
  if (isAllowed === undefined || force) {
    isAllowed = await device.notifications.requestPermission().catch(() => false);
  }
  return isAllowed;
}

export function clearNotificationSchedule() {
  schedule = Symbol("schedule");
  device.notifications.cancelAll();
}

interface PlannedNotification extends Omit<LocalNotification, "delayMillis"> {
  /** Nothing is planned for what can't be foreseen or has been already. */
  readonly delayMillis: number | undefined;
}

export async function scheduleNotification({ delayMillis = 0, ...notification }: PlannedNotification) {
  const plannedIn = schedule;
  if (!Number.isFinite(delayMillis) || delayMillis <= 0 || !(await requestNotificationPermission())) return;
  if (plannedIn === schedule) device.notifications.schedule({ ...notification, delayMillis });
}
