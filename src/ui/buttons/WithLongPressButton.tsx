import type { ReactNode } from "react";
import { getAssistiveMode } from "../../state/values";
import { translateText } from "../../text/translate";
import { Sign } from "../pictures/Sign";
import { useGame } from "../useGame";
import { oneTapAtATime } from "./secondTaps";
import styles from "./WithLongPressButton.module.css";

interface WithLongPressButtonProps {
  /** What the button does on a tap. */
  readonly label: string;
  readonly longPressLabel?: string;
  readonly onLongPress?: () => void;
  /** The button itself. */
  readonly children: ReactNode;
}

/** In assistive mode, what a long press does is a button of its own behind the first. */
export function WithLongPressButton(props: WithLongPressButtonProps) {
  const { label, longPressLabel, onLongPress, children } = props;
  const isAssistive = useGame(getAssistiveMode);
  if (!isAssistive || !onLongPress) return children;
  return (
    <span className={styles.pair}>
      {children}
      <button
        type="button"
        className={styles.second}
        aria-label={longPressLabel ?? translateText("{} (long tap)", label)}
        onClick={onLongPress}
        {...oneTapAtATime}
      >
        <Sign name="longTap" />
      </button>
    </span>
  );
}
