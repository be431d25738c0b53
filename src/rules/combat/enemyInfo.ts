import { rarityFor } from "../../catalogue/rarity";
import { droppedByEnemy } from "../../content/combat/droppedByEnemy";
import { combatLocations } from "../../content/combat/locations";
import { questDrops } from "../../content/combat/questDrops";
import type { EnemyDefinition, EnemyId } from "../../content/combat/types";
import type { ItemId } from "../../content/items/types";
import { attackSkill, defenceSkill, teachingCombatInsight } from "../../content/progression/ids";
import { playerOwnsItem } from "../../player/bags/ownership";
import { effectiveEnemyStats } from "../../player/fight/effectiveEnemyStats";
import { maxHit } from "../../player/fight/rolls";
import { totalAttackBonus, totalDefenceBonus } from "../../player/gear/gearSums";
import { isQuestCompleted } from "../../player/knowledge/questProgress";
import { effectiveSkillLevel } from "../../player/levels/effectiveSkillLevel";
import { isPerkComplete } from "../../player/levels/perks";
import { echoAdjustedDrops } from "../echo/echoAdjustedDrops";
import { hitChancePercent } from "./hitChancePercent";
import { isEnemyKnown } from "./mapActions";
import { playerMaxHit } from "./playerInFight";

type EnemyDrop = EnemyDefinition["drops"][number];

/** `share` is the part of all drops. */
export function enemyDropRarity(share: number) {
  return rarityFor(share, [0.2, 0.02, 0.003125]);
}

/** The most common first; of equals, what is worth a fight before nothing. */
function compareDropsForList([one, weight]: EnemyDrop, [other, otherWeight]: EnemyDrop) {
  return otherWeight - weight || Number(one === undefined) - Number(other === undefined);
}

/** What an enemy leaves behind, each with its share of all. What potions and gear change doesn't count. */
export function listedDrops(enemy: EnemyId) {
  const drops = echoAdjustedDrops(enemy).toSorted(compareDropsForList);
  const total = drops.reduce((sum, [, weight]) => sum + weight, 0);
  return drops.map(([drop, weight]) => ({ drop, share: weight / total }));
}

/** The enemy whose page was opened, and those of the shown one's place that the player has defeated. */
function enemyPagingSet(opened: EnemyId, shown: EnemyId): readonly EnemyId[] {
  const place = combatLocations.find(({ enemies }) => enemies.some(([enemy]) => enemy === shown));
  const known = place?.enemies.map(([enemy]) => enemy).filter(isEnemyKnown) ?? [];
  return [...new Set([opened, ...known])];
}

export function hasOtherEnemies(opened: EnemyId, shown: EnemyId) {
  return enemyPagingSet(opened, shown).length > 1;
}

/** The enemy one step further, round and round. */
export function stepEnemy(opened: EnemyId, shown: EnemyId, step: 1 | -1): EnemyId {
  const enemies = enemyPagingSet(opened, shown);
  const next = enemies.indexOf(shown) + step;
  return enemies[next < 0 ? enemies.length - 1 : next % enemies.length] ?? shown;
}

/** What the teaching Combat Insight tells of a fight; nothing before it is learned. */
export function combatInsight(enemy: EnemyId) {
  if (!isPerkComplete(teachingCombatInsight)) return undefined;
  const { attack, strength, defence } = effectiveEnemyStats(enemy);
  const ownAttack = effectiveSkillLevel(attackSkill) + totalAttackBonus();
  const ownDefence = effectiveSkillLevel(defenceSkill) + totalDefenceBonus();
  return {
    maxHit: playerMaxHit(enemy),
    accuracy: Math.trunc(hitChancePercent(ownAttack - defence)),
    enemyMaxHit: maxHit(strength),
    enemyAccuracy: Math.trunc(hitChancePercent(attack - ownDefence)),
  };
}

export function isJournalItemQuestDone(item: ItemId) {
  const drop = questDrops.find(({ items }) => items.includes(item));
  return drop !== undefined && isQuestCompleted(drop.quest);
}

/** What an enemy has for the journal's quests, and whether the player has got it. */
export function journalItems(enemy: EnemyId) {
  const items = [...droppedByEnemy].filter(([, dropper]) => dropper === enemy).map(([item]) => item);
  const areAllDone = items.every(isJournalItemQuestDone);
  return {
    areAllDone: areAllDone && items.length > 0,
    items: items.map((item) => ({ item, isFound: areAllDone || playerOwnsItem(item) })),
  };
}
