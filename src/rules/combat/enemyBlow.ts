/*
 * Carries out the enemy's side of a fight as a chain of events, in which each blow plans the next.
 * A blow is rolled, heard and shown; if it lands, it takes health, may return damage to the enemy
 * and lets the player eat, and only then is defeat judged. The chain ends when either side has
 * fallen.
 */
import { itemForId } from "../../catalogue/itemLookup";
import { soundEnemyCrit, soundEnemyHit, soundEnemyMiss } from "../../content/audio/soundEffects";
import type { EnemyId } from "../../content/combat/types";
import { etherealElixir } from "../../content/items/ids";
import { activeCombatSpot, enemyBlowEvent } from "../../player/activity/activeSpot";
import { noteFoodEaten } from "../../player/activity/awayTally";
import { currentEnemy } from "../../player/fight/currentEnemy";
import { effectiveEnemyStats } from "../../player/fight/effectiveEnemyStats";
import { type HitType, maxHit, rollDamage, rollHitNegated, rollHitType } from "../../player/fight/rolls";
import { getItemImageFile, pictureOfItem } from "../../player/knowledge/itemPictures";
import { isAway, scheduleEvent } from "../../state/eventQueue";
import { simulationAwareNowMillis } from "../../state/gameClock";
import { noticeInterval, showAmount } from "../../state/notices";
import { getCurrentPlayerHealth, setCurrentPlayerHealth } from "../../state/values";
import { translateText } from "../../text/translate";
import { enemyAttackIntervalMillis } from "./attackIntervals";
import { reflectedDamage } from "./damage";
import { damageCurrentEnemy } from "./damageToEnemy";
import { checkPlayerDefeat } from "./defeat";
import { showDamageToPlayer, soundOfFight, tellOfFight } from "./fightDisplay";
import { autoEatFood } from "./food";
import { playerInFight } from "./playerInFight";

const sounds: Readonly<Record<HitType, readonly [name: string, volume: number]>> = {
  miss: [soundEnemyMiss, 0.25],
  hit: [soundEnemyHit, 0.4],
  crit: [soundEnemyCrit, 0.5],
};

/**
 * The interval counts from the given start, or from now in the game's time, which may be
 * simulated.
 */
export function scheduleEnemyBlow(startMillis = simulationAwareNowMillis()) {
  const duration = enemyAttackIntervalMillis();
  scheduleEvent({ kind: enemyBlowEvent, duration, dueMillis: startMillis + duration });
}

function rollEnemyHit(enemy: EnemyId): HitType {
  const { defence, etherealElixirRuns } = playerInFight();
  const result = rollHitType(effectiveEnemyStats(enemy).attack, defence);
  // Only a plain hit can be negated; critical blows go through the elixir. The chance is rolled
  // last, so it is drawn only when it matters.
  if (result !== "hit" || !etherealElixirRuns || !rollHitNegated()) return result;
  const elixir = itemForId(etherealElixir);
  tellOfFight(translateText("damage negated"), { image: elixir && getItemImageFile(elixir) });
  return "miss";
}

/** What the player eats after a blow, one kind of food after the other. */
function eat() {
  const eaten = [...autoEatFood()];
  noteFoodEaten(eaten);
  if (isAway()) return;
  // Messages follow each other by one interval: the first food shows at once, the second after one
  // interval, the third after two.
  for (const [place, [food, count]] of eaten.entries()) {
    showAmount(-count, pictureOfItem(food), { afterMillis: place * noticeInterval, isGain: true });
  }
}

function strikePlayer(enemy: EnemyId) {
  const { softensBlows, reflection } = playerInFight();
  const rolled = rollDamage(maxHit(effectiveEnemyStats(enemy).strength));
  // A roll of 0 stays 0 instead of healing the player by one.
  const damage = softensBlows ? Math.max(0, rolled - 1) : rolled;
  showDamageToPlayer(damage);
  // Health may fall below zero for a moment; the check for defeat sets it back to 0.
  setCurrentPlayerHealth(getCurrentPlayerHealth() - damage);
  // With mask and potion, 20 damage returns 5 and 2, together 7. This may kill the enemy.
  const returned = reflectedDamage(damage, reflection);
  if (returned > 0) damageCurrentEnemy(returned, "reflected");
  eat();
}

/** One blow of the enemy. The next one follows while both stand. */
export function onEnemyBlow() {
  const location = activeCombatSpot();
  const enemy = location && currentEnemy(location.id);
  if (!location || enemy === undefined) return;
  const result = rollEnemyHit(enemy);
  soundOfFight(...sounds[result]);
  if (result === "miss") showDamageToPlayer(0);
  else {
    strikePlayer(enemy);
    // Judged after the meal, so food eaten in answer to the blow can still save the player.
    if (checkPlayerDefeat()) return;
  }
  // Reflected damage may have emptied the place, and then no further blow is planned.
  if (currentEnemy(location.id) !== undefined) scheduleEnemyBlow();
}
