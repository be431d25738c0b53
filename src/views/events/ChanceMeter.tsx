import { chanceText } from "../../rules/events/eventChoices";
import { tones } from "../../text/colours";
import styles from "./ChanceMeter.module.css";

interface ChanceMeterProps {
  /** The chance of passing, and perhaps a lower one that may turn out to be the true one. */
  readonly chances: readonly number[];
}

const thresholds = [0, 0.2, 0.4, 0.6, 0.8];

function colourOf(chance: number) {
  if (chance <= 0.4) return tones.alarm;
  return chance <= 0.6 ? tones.fair : tones.good;
}

/** How likely a choice is to pass: five segments, the lower ones in the colour of the harder case. */
export function ChanceMeter({ chances }: ChanceMeterProps) {
  const [chance = 0, harder = 0] = chances;
  return (
    <span className={styles.meter} role="img" aria-label={chanceText(chances)}>
      {thresholds.map((threshold) => {
        const isLit = chance > threshold;
        const colour = colourOf(harder > threshold ? harder : chance);
        return (
          <span
            key={threshold}
            className={styles.segment}
            style={{ background: isLit ? colour : undefined }}
          />
        );
      })}
    </span>
  );
}
