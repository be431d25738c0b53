/*
 * Shows a repeating four-part animation for as long as barPhase finds a phase for the location's
 * next enemy event. FoldingSquares reads that phase from the game, and Squares passes it on to the
 * stylesheet as custom properties. React works out the starting point once per mount and leaves
 * the movement itself to CSS.
 */
import { type CSSProperties, useState } from "react";
import { device } from "../../device/device";
import { nextEnemyEvent } from "../../rules/combat/damageToEnemy";
import { barPhase } from "../../state/eventQueue";
import { useGame } from "../../ui/useGame";
import styles from "./FoldingSquares.module.css";

/** Four squares fold in one after the other until the next enemy comes. */
export function FoldingSquares({ location }: { readonly location: number }) {
  // Without a phase the line below renders nothing, so the squares vanish as soon as no enemy
  // event is pending.
  const phase = useGame(() => barPhase(nextEnemyEvent, location));
  // The origin is the key because Squares reads the clock only when it mounts. A new origin
  // therefore mounts a fresh copy, where the old one would keep its outdated elapsed time.
  return phase && <Squares key={phase.originMillis} {...phase} />;
}

interface SquaresProps {
  readonly duration: number;
  readonly originMillis: number;
}

function Squares({ duration, originMillis }: SquaresProps) {
  // The remainder puts a late mount at the right point of the cycle: with a duration of 3000 and
  // 7500 ms since the origin, elapsed is 1500. Keeping it in state stops later renders from
  // shifting an animation that already runs.
  const [elapsed] = useState(() => (device.clock.now() - originMillis) % duration);
  return (
    <span
      className={styles.squares}
      style={{ "--cycle": `${duration}ms`, "--elapsed": `${elapsed}ms` } as CSSProperties}
      aria-hidden
    >
      {[0, 1, 2, 3].map((index) => (
        <span key={index} className={styles.square} style={{ "--index": index } as CSSProperties} />
      ))}
    </span>
  );
}
