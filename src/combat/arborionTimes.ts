import { borealRing, gloamDuster } from "../items/data/ids";
import { activeCombatSpot } from "../player/activity/activeSpot";
import { playerOwnsItem } from "../player/bags/ownership";
import { currentEnemy } from "../player/fight/currentEnemy";
import { showMessage } from "../state/notices";
import { simulationAwareNowMillis } from "../state/store";
import {
  getArborionStartMillis,
  getBestArborionTime,
  getHasReceivedFirstArborionReward,
  getLastArborionTimes,
  setBestArborionTime,
  setLastArborionTimes,
} from "../state/values";
import { sessionOfGame } from "../state/valueTable";
import { formatDecimals } from "../text/formatNumbers";
import { selectedConjuredEnemy } from "./conjureTokens";
import { arborionEnemy, conjuredCombatLocation } from "./data/ids";
import type { CombatLocation } from "./types";

const timesKept = 5;

/** Whether the player has looked at Arborion for a while. */
export const [isArborionInSight, setArborionInSight] = sessionOfGame(false);

/** Puts the newest time first. */
export function addLastArborionTime(millis: number) {
  setLastArborionTimes([millis, ...getLastArborionTimes()].slice(0, timesKept));
}

/** Notes how long the Arborion has stood, if the fight was timed. */
export function noteArborionTime() {
  const start = getArborionStartMillis();
  const elapsed = simulationAwareNowMillis() - start;
  if (start === 0 || elapsed <= 0) return;
  addLastArborionTime(elapsed);
  showMessage(formatDecimals(elapsed / 1000, 2, 2));
  if (elapsed < getBestArborionTime()) setBestArborionTime(elapsed);
}

/** What each time is worth, until the player has it. */
const rewards = [
  { upToMillis: 100_000, isGiven: getHasReceivedFirstArborionReward },
  { upToMillis: 60_000, isGiven: () => playerOwnsItem(borealRing) },
  { upToMillis: 20_000, isGiven: () => playerOwnsItem(gloamDuster) },
];

export function isArborionRewardWaiting() {
  return rewards.some(({ upToMillis, isGiven }) => getBestArborionTime() <= upToMillis && !isGiven());
}

/** Nobody has won in more than an hour: that stands for no time at all. */
const longestTime = 3_600_000;

/** The times that the combat page shows while Arborion stands there or is to be called; the newest first. */
export function arborionTimes(location: CombatLocation) {
  const isCalled = location.id === conjuredCombatLocation && selectedConjuredEnemy() === arborionEnemy;
  if (currentEnemy(location.id) !== arborionEnemy && !isCalled) return undefined;
  const place = activeCombatSpot();
  const isRunning = place !== undefined && currentEnemy(place.id) === arborionEnemy;
  const startMillis = isRunning ? getArborionStartMillis() : 0;
  const best = getBestArborionTime();
  return {
    startMillis: startMillis || undefined,
    last: getLastArborionTimes().slice(0, startMillis ? timesKept - 1 : timesKept),
    best: best < longestTime ? best : undefined,
    isRewardWaiting: isArborionRewardWaiting(),
  };
}
