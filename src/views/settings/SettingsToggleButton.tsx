import { Sign } from "../../ui/pictures/Sign";
import type { SignName } from "../../ui/pictures/signs";
import styles from "./SettingsToggleButton.module.css";

interface SettingsToggleButtonProps {
  /** What a tap will do, in the player's language, such as "Turn music off". */
  readonly label: string;
  readonly sign: SignName;
  readonly on: boolean;
  readonly onTap: () => void;
}

/** A square button that stands out flat while its setting is on and sinks in while it is off. */
export function SettingsToggleButton({ label, sign, on, onTap }: SettingsToggleButtonProps) {
  return (
    <button
      type="button"
      className={styles.button}
      data-on={on || undefined}
      aria-label={label}
      onClick={onTap}
    >
      <span className={styles.inner}>
        <Sign name={sign} size="calc(4.5 * var(--h))" />
      </span>
    </button>
  );
}
