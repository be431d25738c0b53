import { townOrchardSpot, townWeirSpot } from "../../content/skills/ids";
import { infrastructureWeir } from "../../content/town/ids";
import { simulationAwareNow } from "../../state/gameClock";
import { parseWholeNumber } from "../../state/valueFields";
import {
  getStoredOrchardDayUses,
  getStoredWeirDayUses,
  setStoredOrchardDayUses,
  setStoredWeirDayUses,
} from "../../state/values";
import { translateText } from "../../text/translate";
import { activeInfrastructureTier, awaitedCommunityLevel } from "../town/infrastructure";

export const orchardDailyQuota = 500;

/** How often a day the player may fish at the Town Weir; a better weir allows more. */
export function getWeirDailyQuota() {
  return Math.trunc(activeInfrastructureTier(infrastructureWeir)?.primaryValue ?? 0);
}

/** Of a text such as "17:42" the count, if the day of the month is today's. */
function usesToday(stored: string | undefined) {
  const [day, count, ...others] = (stored ?? "").split(":").map(parseWholeNumber);
  const isToday = day === simulationAwareNow().getDate() && others.length === 0;
  return isToday ? (count ?? 0) : 0;
}

export function todayWeirUses() {
  return usesToday(getStoredWeirDayUses());
}

export function todayOrchardUses() {
  return usesToday(getStoredOrchardDayUses());
}

/** How often the place can still be used today; nothing where no day has a limit. */
export function remainingDailyQuota(spotId: number): number | undefined {
  if (spotId === townWeirSpot) return getWeirDailyQuota() - todayWeirUses();
  return spotId === townOrchardSpot ? orchardDailyQuota - todayOrchardUses() : undefined;
}

export function isQuotaMet(spotId: number) {
  return (remainingDailyQuota(spotId) ?? 1) <= 0;
}

/** Why there is nothing more to do today at a place of the town's own. */
export function quotaRefusal(spotId: number) {
  if (!isQuotaMet(spotId)) return undefined;
  const level = spotId === townWeirSpot ? awaitedCommunityLevel(infrastructureWeir) : undefined;
  return level === undefined
    ? translateText("daily quota has been met")
    : translateText("unlocked at level {}", level);
}

/** Notes that the place was used once more today, where that matters. */
export function countDailyUse(spotId: number) {
  if (spotId === townWeirSpot) setStoredWeirDayUses(oneMoreToday(todayWeirUses()));
  if (spotId === townOrchardSpot) setStoredOrchardDayUses(oneMoreToday(todayOrchardUses()));
}

function oneMoreToday(uses: number) {
  return `${simulationAwareNow().getDate()}:${uses + 1}`;
}
