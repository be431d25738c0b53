import { type CSSProperties, useState } from "react";
import {
  enemyAttackIntervalMillis,
  playerAttackIntervalFactor,
  playerAttackIntervalMillis,
} from "../../rules/combat/attackIntervals";
import { enemyAttackPhase, playerAttackPhase } from "../../rules/combat/attackPhases";
import {
  type DamageType,
  getLastDamageToEnemy,
  getLastDamageToPlayer,
  type ShownDamage,
} from "../../rules/combat/fightDisplay";
import { isMaxHit } from "../../rules/combat/playerInFight";
import { isFightShown, selectedCombatLocation, shownEnemy } from "../../rules/combat/selectedLocation";
import { tones } from "../../text/colours";
import { formatDecimals } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import type { BarPhase } from "../../ui/bars/ProgressBarView";
import { ProgressBarView } from "../../ui/bars/ProgressBarView";
import { useGame } from "../../ui/useGame";
import styles from "./FightTimerRow.module.css";
import { damageKey, useNewDamage } from "./useNewDamage";

/** How long the player takes for a blow, and what the last ones did. */
export function PlayerTimerRow() {
  const millis = useGame(playerAttackIntervalMillis);
  const isQuickened = useGame(() => playerAttackIntervalFactor() < 1);
  return (
    <FightTimerRow
      name={translateText("Player")}
      colour="#33ccff"
      millis={useGame(shownEnemy) === undefined ? undefined : millis}
      phase={useGame(shownPlayerPhase)}
      textColour={isQuickened ? tones.good : undefined}
      getDamage={getLastDamageToEnemy}
    />
  );
}

export function EnemyTimerRow() {
  const millis = useGame(() => enemyAttackIntervalMillis(selectedCombatLocation()));
  return (
    <FightTimerRow
      name={translateText("Enemy")}
      colour="#ff4433"
      millis={useGame(shownEnemy) === undefined ? undefined : millis}
      phase={useGame(shownEnemyPhase)}
      getDamage={getLastDamageToPlayer}
      isOfEnemy
    />
  );
}

const shownPlayerPhase = () => (isFightShown() ? playerAttackPhase() : undefined);
const shownEnemyPhase = () => (isFightShown() ? enemyAttackPhase() : undefined);

interface FightTimerRowProps {
  readonly name: string;
  readonly colour: string;
  /** Nothing while there is nobody to fight. */
  readonly millis: number | undefined;
  readonly phase: BarPhase | undefined;
  readonly textColour?: string;
  readonly getDamage: () => ShownDamage;
  readonly isOfEnemy?: boolean;
}

function FightTimerRow(props: FightTimerRowProps) {
  const { name, colour, millis, phase, textColour, getDamage, isOfEnemy = false } = props;
  const interval = millis === undefined ? "?" : translateText("{}s", formatDecimals(millis / 1000, 2, 2));
  return (
    <div className={styles.row} data-enemy={isOfEnemy || undefined}>
      <div className={styles.timer}>
        <span className="only-spoken">{translateText("{} attack speed: {}", name, interval)}</span>
        <span style={{ color: textColour }} aria-hidden>
          {interval}
        </span>
        <ProgressBarView
          phase={phase}
          colour={phase ? colour : "transparent"}
          height={3}
          className={styles.bar}
        />
      </div>
      <HitNumbers colour={colour} getDamage={getDamage} isOfEnemy={isOfEnemy} />
    </div>
  );
}

type HitNumbersProps = Pick<FightTimerRowProps, "colour" | "getDamage"> & { readonly isOfEnemy: boolean };

/** Each blow's damage rises to its end, whatever follows. */
function HitNumbers({ colour, getDamage, isOfEnemy }: HitNumbersProps) {
  const { shown, end } = useNewDamage(getDamage, isFightShown);
  return (
    <span className={styles.numbers} aria-hidden>
      {shown.map((damage) => (
        <HitNumber
          key={damageKey(damage)}
          damage={damage}
          colour={colour}
          isOfEnemy={isOfEnemy}
          onEnd={() => end(damage)}
        />
      ))}
    </span>
  );
}

/** Players know them from the tomes. */
const damageColours: { readonly [Type in DamageType]?: string } = {
  poison: "#33dd33",
  fire: "#dd592c",
  dark: "#ce64d7",
  reflected: "#ffffff",
  flood: "#3079f7",
};

const gold = "#ffd700";

function edgeColour(damage: ShownDamage, isOfEnemy: boolean) {
  if (damage.type === "crit") return "#ff4433";
  if (damage.type === "dark") return "#9c32a5";
  if (damage.type === "reflected") return gold;
  return !isOfEnemy && isMaxHit(damage) ? gold : undefined;
}

interface HitNumberProps {
  readonly damage: ShownDamage;
  readonly colour: string;
  readonly isOfEnemy: boolean;
  readonly onEnd: () => void;
}

function HitNumber({ damage, colour, isOfEnemy, onEnd }: HitNumberProps) {
  // As it was when the blow fell: the enemy may be gone by now.
  const [edge] = useState(() => edgeColour(damage, isOfEnemy));
  return (
    <b
      className={styles.number}
      data-type={damage.type}
      data-edged={edge ? "" : undefined}
      style={{ color: damageColours[damage.type] ?? colour, "--edge": edge } as CSSProperties}
      onAnimationEnd={onEnd}
    >
      {damage.amount}
    </b>
  );
}
