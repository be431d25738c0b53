import { baseItemId } from "../../catalogue/itemMatches";
import { paddle, tidekeeper } from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import { dayMillis, hourMillis } from "../../device/clock";
import { simulationAwareNowMillis } from "../../state/gameClock";
import { parseWholeNumber } from "../../state/valueFields";
import { getLastPaddleUseMillis, getLastTidekeeperMillis, getStoredWritTimes } from "../../state/values";
import { formatDurationShort } from "../../text/formatDurations";
import { translateText } from "../../text/translate";

/** When the writ was last used: each entry of the list is a writ's identifier, a comma and the time. */
export function lastWritUseMillis(writ: ItemId) {
  const entry = getStoredWritTimes().find((text) => text.startsWith(`${writ},`));
  return parseWholeNumber(entry?.slice(entry.indexOf(",") + 1) ?? "") ?? 0;
}

function lastUseAndCooldown(item: ItemId): readonly [lastUseMillis: number, cooldownMillis: number] {
  if (item === tidekeeper) return [getLastTidekeeperMillis(), 6 * hourMillis];
  if (baseItemId(item) === paddle) return [getLastPaddleUseMillis(), dayMillis];
  return [lastWritUseMillis(item), hourMillis];
}

/** How long a writ, the Tidekeeper or the Paddle must rest before its next use; 0 or less when it is ready. */
export function remainingCooldownMillis(item: ItemId) {
  const [lastUseMillis, cooldownMillis] = lastUseAndCooldown(item);
  return lastUseMillis + cooldownMillis - simulationAwareNowMillis();
}

export function cooldownText(item: ItemId) {
  const remaining = remainingCooldownMillis(item);
  return remaining > 0 ? formatDurationShort(remaining) : translateText("READY");
}
