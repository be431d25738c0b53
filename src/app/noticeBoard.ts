import { device } from "../device/device";
import { hasNotices, type MessageNotice, type Notice, takeNotices } from "../state/notices";
import { watchStore } from "../state/store";
import { getFxVolumeOn } from "../state/values";
import { session } from "../state/valueTable";

const messageMillis = 1500;

export const [getShownMessage, setShownMessage] = session<MessageNotice | undefined>(undefined);
export const [getAnnouncement, setAnnouncement] = session("");

/** Shows what the rules have appended to the list of notices, each at its time. */
export function watchNotices() {
  return watchStore(() => {
    if (!hasNotices()) return;
    for (const notice of takeNotices()) {
      if (notice.afterMillis) device.timers.after(notice.afterMillis, () => present(notice));
      else present(notice);
    }
  });
}

function present(notice: Notice) {
  if (notice.kind === "announcement") setAnnouncement(notice.text);
  if (notice.kind === "sound" && getFxVolumeOn()) {
    device.sound.playEffect(`audio/${notice.name}`, notice.volume);
  }
  if (notice.kind !== "message") return;
  setShownMessage(notice);
  setAnnouncement(notice.spoken ?? notice.text);
  device.timers.after(messageMillis, () => {
    if (getShownMessage() === notice) setShownMessage(undefined);
  });
}
