import { echoPerkScoutMaster } from "../../content/progression/ids";
import { minuteMillis } from "../../device/clock";
import { simulationAwareNowMillis } from "../../state/gameClock";
import { showMessage } from "../../state/notices";
import { getExpeditionsEchoStartMillis } from "../../state/values";
import { translateText } from "../../text/translate";
import { isPerkComplete } from "../levels/perks";

/** After the phone's clock was set back, nobody prepares for longer than this. */
const longestPreparation = 1_000_000;

/** Whether a run of the expedition's echo is under way, its preparation included. */
export function isExpeditionsEchoOpen() {
  return getExpeditionsEchoStartMillis() !== undefined;
}

/**
 * For what is earned outside of a run: what a run's bag holds ends with it, and the player's own bags are out of
 * reach. Tells so.
 */
export function waitsForEcho() {
  if (isExpeditionsEchoOpen()) showMessage(translateText("expedition in progress"));
  return isExpeditionsEchoOpen();
}

export function echoPrepMinutes() {
  return isPerkComplete(echoPerkScoutMaster) ? 5 : 4;
}

/** When the preparation of the present run ends. */
export function echoPreparationEndMillis(): number | undefined {
  const start = getExpeditionsEchoStartMillis();
  return start === undefined ? undefined : start + echoPrepMinutes() * minuteMillis;
}

/** How much time is left to gather and craft; nothing without a run. */
export function remainingEchoPrepMillis(): number | undefined {
  const end = echoPreparationEndMillis();
  if (end === undefined) return undefined;
  const remaining = end - simulationAwareNowMillis();
  return Math.min(Math.max(0, remaining), longestPreparation);
}

/** Whether only the fights of the echo are left to do. */
export function isEchoPreparationOver() {
  const remaining = remainingEchoPrepMillis();
  return remaining !== undefined && remaining < 1;
}
