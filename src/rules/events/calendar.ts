import { allSeasons } from "../../content/events/seasons";
import type { SeasonId } from "../../content/events/types";
import { dayMillis, hourMillis, minuteMillis } from "../../device/clock";
import { simulationAwareNowMillis } from "../../state/gameClock";
import { showMessage } from "../../state/notices";
import { selectPage } from "../../state/pages/selectPage";
import { translateText } from "../../text/translate";
import { wasHelpSeen } from "../help/firstHelps";
import { seasonalEventForId } from "./seasonalEvents";
import { isSeasonEventOpen, pastSeasonsOpen, seasonAfter, seasonForId, seasonOfDate } from "./seasons";

/** When the season after the one of the given moment begins: its first day's local midnight. */
export function nextSeasonStart(nowMillis: number) {
  const [month, day] = seasonForId(seasonAfter(seasonOfDate(nowMillis))).firstDay;
  const year = new Date(nowMillis).getFullYear();
  const thisYear = new Date(year, month - 1, day).getTime();
  return thisYear > nowMillis ? thisYear : new Date(year + 1, month - 1, day).getTime();
}

function countdownParts(nowMillis: number) {
  const left = nextSeasonStart(nowMillis) - nowMillis;
  return [
    Math.trunc(left / dayMillis),
    Math.trunc(left / hourMillis) % 24,
    Math.trunc(left / minuteMillis) % 60,
    Math.trunc(left / 1000) % 60,
  ] as const;
}

/** Such as "05:03:07:09": days, hours, minutes and seconds. */
export function seasonCountdown(nowMillis = simulationAwareNowMillis()) {
  return countdownParts(nowMillis)
    .map((part) => String(part).padStart(2, "0"))
    .join(":");
}

export function seasonCountdownText(nowMillis = simulationAwareNowMillis()) {
  const next = seasonForId(seasonAfter(seasonOfDate(nowMillis))).title;
  return translateText(
    "{} days, {} hours, {} minutes, and {} seconds until {}",
    ...countdownParts(nowMillis),
    translateText(next),
  );
}

const arcDays = 120;

/**
 * Where a season begins on an arc of 120 days with now in its middle, as a part of its length; nothing for one
 * that begins beyond it.
 */
export function seasonStartPosition(season: SeasonId, nowMillis = simulationAwareNowMillis()) {
  const [month, day] = seasonForId(season).firstDay;
  const now = new Date(nowMillis);
  for (let index = 1; index < arcDays; index += 1) {
    const date = new Date(now.getFullYear(), now.getMonth(), now.getDate() - arcDays / 2 + index);
    if (date.getMonth() + 1 === month && date.getDate() === day) return index / arcDays;
  }
  return undefined;
}

/** All seasons as seen at a Community level: first those whose events are open, then those to come. */
export function seasonsByAccess(communityLevel: number, current = seasonOfDate()) {
  const past = pastSeasonsOpen(communityLevel);
  const steps = [0, -1, -2].slice(0, past + 1);
  const coming = [1, 2, 3].slice(0, allSeasons.length - steps.length);
  return [...steps, ...coming].map((step) => seasonAfter(current, step));
}

/** Goes to the page of the season's event. One that is closed still opens to whoever has read its help. */
export function openSeasonEvent(season: SeasonId) {
  const { page, helpCard, title } = seasonalEventForId(seasonForId(season).event);
  if (!page) return showMessage(translateText(title));
  if (!wasHelpSeen(helpCard) && !isSeasonEventOpen(season))
    return showMessage(translateText("not in season"));
  selectPage(page);
}
