import { combatLocationById } from "../../catalogue/enemies";
import { expeditionsEchoLocation } from "../../content/combat/ids";
import type { EnemyId } from "../../content/combat/types";
import { enemiesInAWave } from "../../player/fight/enemyChoice";
import {
  getBestExpeditionsEchoEnemyIndex,
  getExpeditionsEchoEnemyIndex,
  getNumExpeditionsEchoEthereals,
  setBestExpeditionsEchoEnemyIndex,
  setExpeditionsEchoEnemyIndex,
  setNumExpeditionsEchoEthereals,
} from "../../state/values";

/** So many waves pay twice as much as the one before. */
const doublingWaves = 7;

/** What the defeat of an enemy pays: 1 for the first kind of an echo run, twice as much for each further one. */
export function echoEtherealsForEnemy(enemy: EnemyId) {
  const place =
    combatLocationById(expeditionsEchoLocation)?.enemies.findIndex(([one]) => one === enemy) ?? -1;
  return place < 0 ? 0 : 2 ** place;
}

/** What all defeats of a run up to the one with this index have paid. */
export function etherealsEarnedInRun(index: number) {
  const defeats = Math.max(0, index + 1);
  const waves = Math.trunc(defeats / enemiesInAWave);
  const doubled = Math.min(waves, doublingWaves);
  const perDefeat = 2 ** doubled;
  return enemiesInAWave * (perDefeat - 1) + (defeats - doubled * enemiesInAWave) * perDefeat;
}

/** Pays for the defeat of an echo enemy and leads to the next one. */
export function countEchoDefeat(enemy: EnemyId) {
  const ethereals = echoEtherealsForEnemy(enemy);
  if (ethereals === 0) return;
  setNumExpeditionsEchoEthereals(getNumExpeditionsEchoEthereals() + ethereals);
  const index = getExpeditionsEchoEnemyIndex() + 1;
  setExpeditionsEchoEnemyIndex(index);
  if (getBestExpeditionsEchoEnemyIndex() < index) setBestExpeditionsEchoEnemyIndex(index);
}
