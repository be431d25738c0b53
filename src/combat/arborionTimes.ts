import { showMessage } from "../state/notices";
import { simulationAwareNowMillis } from "../state/store";
import {
  getArborionStartMillis,
  getBestArborionTime,
  getLastArborionTimes,
  setBestArborionTime,
  setLastArborionTimes,
} from "../state/values";
import { formatDecimals } from "../text/formatNumbers";

const timesKept = 5;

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
