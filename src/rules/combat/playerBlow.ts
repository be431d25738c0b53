/*
 * Runs the player's side of a fight as a chain of queued events. Each blow rolls its hit type and
 * damage, lets gear change the damage and use up supplies, strikes the current enemy and then
 * queues the next blow. Poison, fire and floods are queued as events of their own and come back
 * through a separate handler. The stored flood count links the steps: a blow raises it before the
 * late hits read it.
 */
import { soundBlockedHit, soundCriticalHit, soundRegularHit } from "../../content/audio/soundEffects";
import { arborbiterLogs } from "../../content/combat/specialWeapons";
import type { EnemyId } from "../../content/combat/types";
import { oil } from "../../content/items/ids";
import { healthSkill, teachingBadApple } from "../../content/progression/ids";
import { activeCombatSpot, playerBlowEvent } from "../../player/activity/activeSpot";
import { countItemInInventory, removeOneFromBags } from "../../player/bags/bags";
import { currentEnemy } from "../../player/fight/currentEnemy";
import { type HitType, rollDamage, rollHitType, rollProcChance } from "../../player/fight/rolls";
import { skillForId } from "../../player/levels/skills";
import { type DueEvent, scheduleEvent } from "../../state/eventQueue";
import { simulationAwareNowMillis } from "../../state/gameClock";
import { getFloodbringerHitCount, setFloodbringerHitCount } from "../../state/values";
import { signedNumber } from "../../text/formatNumbers";
import { playerAttackIntervalMillis } from "./attackIntervals";
import { announceCombatLevelUp } from "./combatXp";
import { applyDamageModifiers } from "./damage";
import { damageCurrentEnemy } from "./damageToEnemy";
import { showDamageToEnemy, soundOfFight, tellOfFight } from "./fightDisplay";
import { healPlayer } from "./health";
import { playerAgainst, playerAttack, playerInFight, playerMaxHit } from "./playerInFight";

/** What lands later on whoever the player fights then: poison, fire and floods. */
export const lateHitEvents = { poison: "poisonHit", fire: "fireHit", flood: "floodHit" } as const;

const lateHitTypes = Object.keys(lateHitEvents) as (keyof typeof lateHitEvents)[];
const lateHitDelay = 750;
const hitsUntilFlood = 10;

const sounds: Readonly<Record<HitType, readonly [name: string, volume: number]>> = {
  miss: [soundBlockedHit, 0.4],
  hit: [soundRegularHit, 0.4],
  crit: [soundCriticalHit, 1],
};

/**
 * The full interval is kept beside the due time, so the start of a blow can be worked out as due
 * time minus duration.
 */
export function schedulePlayerBlow(startMillis = simulationAwareNowMillis()) {
  const duration = playerAttackIntervalMillis();
  scheduleEvent({ kind: playerBlowEvent, duration, dueMillis: startMillis + duration });
}

/** The best log in the bags, for the Arborbiter to burn, and what it adds to the damage. */
export function chooseLogToBurn() {
  // Takes the first log in list order that the bags hold, so the list has to run from best to
  // worst. Nothing is used up here.
  return arborbiterLogs.find(([log]) => countItemInInventory(log) > 0);
}

function rollPlayerHit(enemy: EnemyId): HitType {
  const { critChanceBonus, everyHitIsCritical } = playerInFight();
  const result = rollHitType(playerAttack(), playerAgainst(enemy).enemyDefence, critChanceBonus);
  // Only a hit is raised to a crit; a miss stays a miss.
  return result === "hit" && everyHitIsCritical ? "crit" : result;
}

function rollPlayerDamage(enemy: EnemyId, isCrit: boolean) {
  const { criticalRolls, minimumDamage } = playerInFight();
  // A crit changes the number of rolls, not the maximum: 2, or 3 with Echo's Embrace, against 1
  // for a plain hit.
  return rollDamage(playerMaxHit(enemy), { rolls: isCrit ? criticalRolls : 1, minimum: minimumDamage });
}

/** The damage after gear and potions, with what they use up and heal. */
function useGearOnBlow(rolled: number, enemy: EnemyId) {
  const player = playerInFight();
  const { isSlayerTarget, isRegionWeaponTarget, isOfForest } = playerAgainst(enemy);
  if (player.floodWeapon) setFloodbringerHitCount(getFloodbringerHitCount() + 1);
  // This oil goes before the forest bonus counts what is left. With both candles in hand and one
  // oil in the bags, the count below is 0 and the bonus fails.
  if (player.carriesEternalCandle) removeOneFromBags(oil);
  const log = player.wieldsArborbiter ? chooseLogToBurn() : undefined;
  const { damage, healing } = applyDamageModifiers(rolled, {
    isSlayerTarget,
    isRegionWeaponTarget,
    ancientCombatPotionRuns: player.ancientCombatPotionRuns,
    soulboundSalveRuns: player.soulboundSalveRuns,
    candleBurnsForest: player.wieldsOffensiveCandle && isOfForest && countItemInInventory(oil) > 0,
    logBonus: log?.[1],
  });
  if (log) removeOneFromBags(log[0]);
  if (healing > 0) {
    healPlayer(healing);
    tellOfFight(signedNumber(healing), { image: skillForId(healthSkill)?.iconFile });
  }
  return damage;
}

function scheduleLateHit(type: keyof typeof lateHitEvents, amount: number, delay: number) {
  scheduleEvent({ kind: lateHitEvents[type], amount, dueMillis: simulationAwareNowMillis() + delay });
}

/** What weapons and their poison still do to an enemy that has survived the blow. */
function scheduleLateHits() {
  const { poison, wieldsOffensiveCandle, floodWeapon } = playerInFight();
  // The chance is rolled only if there is poison to deal.
  const poisons = poison > 0 && rollProcChance(teachingBadApple);
  if (poisons) scheduleLateHit("poison", poison, lateHitDelay);
  // Taking the oil is itself the condition, so no fire is queued unless one could be removed.
  if (wieldsOffensiveCandle && removeOneFromBags(oil)) scheduleLateHit("fire", 10, lateHitDelay);
  // Misses never reach the count, while killing blows raise it but don't get here. If the tenth
  // hit kills, its flood is lost and the next can come at 20.
  if (!floodWeapon || getFloodbringerHitCount() % hitsUntilFlood !== 0) return;
  // Poison lands after 750 ms; the flood follows after 1500, or after 3000 when this blow also
  // poisons.
  scheduleLateHit(floodWeapon.type, floodWeapon.damage, poisons ? 4 * lateHitDelay : 2 * lateHitDelay);
}

export function onLateHit({ kind, amount = 0 }: DueEvent) {
  const type = lateHitTypes.find((one) => lateHitEvents[one] === kind);
  if (type) damageCurrentEnemy(amount, type);
}

/** One blow of the player. The next one follows unless the enemy is dead. */
export function onPlayerBlow() {
  const location = activeCombatSpot();
  const enemy = location && currentEnemy(location.id);
  // Returning without a new blow ends the chain; it takes another call of schedulePlayerBlow to
  // start it again.
  if (enemy === undefined) return;
  const result = rollPlayerHit(enemy);
  soundOfFight(...sounds[result]);
  // A miss leaves before the gear step, so it costs no oil or log.
  if (result === "miss") {
    showDamageToEnemy(0);
    schedulePlayerBlow();
    return;
  }
  const isCrit = result === "crit";
  const damage = useGearOnBlow(rollPlayerDamage(enemy, isCrit), enemy);
  const { dealt, died } = damageCurrentEnemy(damage, isCrit ? "crit" : "normal");
  if (!died) {
    scheduleLateHits();
    schedulePlayerBlow();
  }
  announceCombatLevelUp(dealt, enemy);
}
