import { device } from "../device/device";
import { rest } from "../device/rest";
import { exportAllSaves, exportSave } from "../rules/saves/saveFiles";
import { session } from "../state/sessionValues";
import {
  getLastOpenThroughMainMillis,
  getStartUnderWay,
  setLastOpenThroughMainMillis,
  setStartUnderWay,
} from "../state/values";
import { translateText } from "../text/translate";

const recentMillis = 10_000;
const timeToReport = 2000;

/** The start before this one, a moment ago, never got as far as the game. */
export const [isRecentRestart, setRecentRestart] = session(false);

/** To be called once the stored values are there: what comes now may be what went wrong the last time. */
export function noteStart() {
  const nowMillis = device.clock.now();
  const sinceLast = nowMillis - (getLastOpenThroughMainMillis() ?? 0);
  setRecentRestart(getStartUnderWay() && sinceLast < recentMillis);
  setLastOpenThroughMainMillis(nowMillis);
  setStartUnderWay(true);
}

/** Leaves the player time to report what keeps going wrong. */
export async function waitAfterFailedStart() {
  await rest(timeToReport);
}

export function noteGameReached() {
  setStartUnderWay(false);
  setRecentRestart(false);
}

function reportMail(details = "") {
  const support = device.links.addressOf("support");
  const invitation = translateText("Find a bug? Add any details below, and send this message!");
  const body = details ? `${invitation}\n\n${details}` : invitation;
  return { body, recipients: support ? [support] : [] };
}

export function reportBug() {
  void exportSave(reportMail());
}

/** What can't be read can't be sent either, and must not take the place of a good save. */
export function reportUnreadableGame({ message }: Error) {
  void exportAllSaves(reportMail(message));
}
