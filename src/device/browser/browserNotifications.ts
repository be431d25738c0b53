import type { LocalNotification, Notifications } from "../notifications";
import { isIPhone } from "./iphone";

declare global {
  interface Window {
    /** A phone app that shows the game in a page of its own can lend it the phone's notifications. */
    readonly phoneNotifications?: Notifications;
  }
}

/** `setTimeout` runs a longer timer at once. */
const longestTimer = 2 ** 31 - 1;
const timers = new Map<number, ReturnType<typeof setTimeout>>();

/** An iPhone stops a page as soon as it is left. */
const isMissing = !("Notification" in window) || isIPhone;

/** A page can only tell what falls due while the browser keeps it running in the background. */
const pageNotifications: Notifications = {
  isMissing,
  outliveGame: false,
  isRefused: () => isMissing || Notification.permission === "denied",
  async requestPermission() {
    if (isMissing) return false;
    const { permission } = Notification;
    return (permission === "default" ? await Notification.requestPermission() : permission) === "granted";
  },
  schedule(notification) {
    const { id, delayMillis } = notification;
    clearTimeout(timers.get(id));
    if (delayMillis > longestTimer) return;
    timers.set(
      id,
      setTimeout(() => show(notification).catch(console.error), delayMillis),
    );
  },
  cancelAll() {
    for (const timer of timers.values()) clearTimeout(timer);
    timers.clear();
  },
};

async function show({ id, title, body }: LocalNotification) {
  // Whoever looks at the game sees it there.
  if (document.visibilityState === "visible") return;
  const icon = `${import.meta.env.BASE_URL}assets/app_icon.webp`;
  const options = { body, icon, tag: `osrel-wilds-${id}` };
  // Phones take notifications from the service worker only; it also answers the tap (`notificationTaps.js`).
  const worker = await navigator.serviceWorker?.getRegistration();
  if (worker) await worker.showNotification(title, options);
  else new Notification(title, options).onclick = () => window.focus();
}

export const browserNotifications = window.phoneNotifications ?? pageNotifications;
