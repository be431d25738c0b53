import type { CSSProperties, ReactNode } from "react";
import styles from "./ToggleSwitch.module.css";

interface ToggleSwitchProps {
  /** What a screen reader calls the setting. */
  readonly label: string;
  readonly value: boolean;
  /** Asked for the opposite of what the switch shows; it moves once the value does. */
  readonly onChanged: (value: boolean) => void;
  /** The knob's and the track's colour while it is off and on. */
  readonly colours?: ToggleColours;
  /** The knob's diameter in percent of the frame's height. */
  readonly size?: number;
  /** Drawn on the knob. */
  readonly children?: ReactNode;
}

export interface ToggleColours {
  readonly knobOff: string;
  readonly trackOff: string;
  readonly knobOn: string;
  readonly trackOn: string;
}

const usualColours: ToggleColours = {
  knobOff: "#aaaaaa",
  trackOff: "#555555",
  knobOn: "#33cc66",
  trackOn: "#1e6b3a",
};

export function ToggleSwitch(props: ToggleSwitchProps) {
  const { label, value, onChanged, colours = usualColours, size = 2.5, children } = props;
  return (
    <button
      type="button"
      role="switch"
      aria-checked={value}
      aria-label={label}
      className={styles.switch}
      style={
        {
          "--size": `calc(${size} * var(--h))`,
          "--knob": value ? colours.knobOn : colours.knobOff,
          "--track": value ? colours.trackOn : colours.trackOff,
        } as CSSProperties
      }
      onClick={() => onChanged(!value)}
    >
      <span className={styles.track}>
        <span className={styles.knob}>{children}</span>
      </span>
    </button>
  );
}
