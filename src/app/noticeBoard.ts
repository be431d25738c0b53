import { device } from "../device/device";
import { watchStore } from "../state/changes";
import { hasNotices, type MessageNotice, type Notice, takeNotices } from "../state/notices";
import { announceCard, openCard } from "../state/pages/pages";
import { session } from "../state/sessionValues";
import { getShownMessage, type Numbered, setShownMessage } from "../state/shownMessage";
import { getFxVolumeOn } from "../state/values";

const messageMillis = 1500;
const momentMillis = 500;

interface Announcement extends Numbered {
  readonly text: string;
  readonly millis: number;
}

/** What has been said in the last moment: two things told at once are both read out. */
export const [getAnnouncements, setAnnouncements] = session<readonly Announcement[]>([]);

let place = 0;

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
  if (notice.kind === "message") showShortMessage(notice);
  else if (notice.kind === "announcement") say(notice.text);
  else if (notice.kind === "sound") playSound(notice.name, notice.volume);
  else if (notice.answersTap) openCard(notice.name, notice.subject);
  else announceCard(notice.name, notice.subject);
}

function recentAnnouncements(nowMillis: number) {
  return getAnnouncements().filter(({ millis }) => Math.abs(nowMillis - millis) < momentMillis);
}

function wasJustSaid(text: string) {
  return recentAnnouncements(device.clock.now()).some((one) => one.text === text);
}

function say(text: string) {
  place += 1;
  const millis = device.clock.now();
  setAnnouncements([...recentAnnouncements(millis), { text, place, millis }]);
}

function playSound(name: string, volume: number) {
  if (getFxVolumeOn()) device.sound.playEffect(`audio/${name}`, volume);
}

/** Another one follows soon. */
function isPlainGain({ isGain = false, success }: MessageNotice) {
  return isGain && !success;
}

/**
 * There is only ever one; the next takes its place at once. But a plain gain never does so with anything else, such as
 * the answer to a tap: it isn't shown at all, for later it would be old.
 */
function showShortMessage(notice: MessageNotice) {
  const { text, isGain, spoken = isGain || text.startsWith("+") ? "" : text } = notice;
  // One tap can fail time and again for one reason, as with each piece of an outfit that finds no room.
  if (spoken && !(spoken === text && wasJustSaid(text))) say(spoken);
  const before = getShownMessage();
  if (before && isPlainGain(notice) && !isPlainGain(before)) return;
  place += 1;
  const shown = { ...notice, place };
  setShownMessage(shown);
  device.timers.after(messageMillis, () => {
    if (getShownMessage() === shown) setShownMessage(undefined);
  });
}
