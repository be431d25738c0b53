import { fullStats } from "../../catalogue/combatStats";
import { enemyById } from "../../catalogue/enemies";
import type { CombatLocation } from "../../content/combat/types";
import { currentEnemy, enemyHealth } from "../../player/fight/currentEnemy";
import { effectiveEnemyStats } from "../../player/fight/effectiveEnemyStats";
import { translateText } from "../../text/translate";
import { Picture } from "../../ui/pictures/Picture";
import { useGame } from "../../ui/useGame";
import styles from "./EnemyStatsLine.module.css";

const pictures = ["atk_icon.png", "str_icon.png", "def_icon.png", "hp_icon.png"];

/** What the enemy can do now, each figure with how it stands beside what the enemy is born with. */
function shownStats({ id }: CombatLocation) {
  const enemy = enemyById(currentEnemy(id));
  if (!enemy) return undefined;
  const base = fullStats(enemy.baseStats);
  const { attack, strength, defence } = effectiveEnemyStats(enemy.id);
  const health = enemyHealth(id);
  return {
    name: enemy.name,
    figures: [
      { value: attack, change: Math.sign(attack - base.attack) },
      { value: strength, change: Math.sign(strength - base.strength) },
      { value: defence, change: Math.sign(defence - base.defence) },
      // One that has been hit isn't weak for that.
      { value: health, change: health > base.health ? 1 : 0 },
    ],
  };
}

const unknown = [0, 1, 2, 3].map(() => ({ value: undefined, change: 0 }));

export function EnemyStatsLine({ location }: { readonly location: CombatLocation }) {
  const stats = useGame(() => shownStats(location));
  const figures = stats?.figures ?? unknown;
  const spoken = figures.map(({ value = "?", change }) => {
    if (change > 0) return translateText("{} (buffed)", value);
    return change < 0 ? translateText("{} (weakened)", value) : value;
  });
  return (
    <div className={styles.line}>
      <span className="only-spoken">
        {translateText(
          "{} Stats\nAttack: {}. Strength: {}. Defence: {}. Hitpoints: {}",
          translateText(stats?.name ?? "Enemy"),
          ...spoken,
        )}
      </span>
      {figures.map(({ value = "?", change }, index) => (
        <span key={pictures[index]} className={styles.stat} aria-hidden>
          <Picture name={pictures[index] ?? ""} className={styles.picture} />
          <span className={styles.figure} data-change={change || undefined}>
            {value}
          </span>
        </span>
      ))}
    </div>
  );
}
