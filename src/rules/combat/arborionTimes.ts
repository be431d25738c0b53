import { arborionEnemy, conjuredCombatLocation } from "../../content/combat/ids";
import type { CombatLocation } from "../../content/combat/types";
import { arborionRewardTiers } from "../../content/progression/arborionRewards";
import { activeCombatSpot } from "../../player/activity/activeSpot";
import { currentEnemy, enemyHealth, fullEnemyHealth } from "../../player/fight/currentEnemy";
import { simulationAwareNowMillis } from "../../state/gameClock";
import { showMessage } from "../../state/notices";
import { sessionOfGame } from "../../state/sessionValues";
import {
  getArborionStartMillis,
  getBestArborionTime,
  getLastArborionTimes,
  setArborionStartMillis,
  setBestArborionTime,
  setLastArborionTimes,
} from "../../state/values";
import { formatDecimals } from "../../text/formatNumbers";
import { isArborionRewardReceived, isArborionTierReached } from "../progression/arborionRewards";
import { selectedConjuredEnemy } from "./conjureTokens";

const timesKept = 5;

/** Whether the player has looked at Arborion for a while. */
export const [isArborionInSight, setArborionInSight] = sessionOfGame(false);

/** To be called at the moment at which a fight begins: against an unhurt Arborion the time begins to count. */
export function timeArborion(location: number) {
  const isUnhurt = enemyHealth(location) >= fullEnemyHealth(location);
  if (currentEnemy(location) === arborionEnemy && isUnhurt) {
    setArborionStartMillis(simulationAwareNowMillis());
  }
}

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

/** The last tier is left for the player to find. */
export function isArborionRewardWaiting() {
  return arborionRewardTiers
    .slice(0, -1)
    .some((tier) => isArborionTierReached(tier) && !isArborionRewardReceived(tier));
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
