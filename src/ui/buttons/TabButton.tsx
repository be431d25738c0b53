import type { CSSProperties } from "react";
import { fittingSize } from "../fittingSize";
import { legibleColour } from "../legibleColour";
import { LockableImage } from "../pictures/LockableImage";
import { Picture } from "../pictures/Picture";
import styles from "./TabButton.module.css";

interface TabButtonProps {
  readonly picture: string;
  readonly caption: string;
  /** What a screen reader says. */
  readonly label: string;
  readonly active: boolean;
  readonly compact?: boolean;
  readonly onTap: () => void;
  readonly activeColour: string;
  readonly inactiveColour: string;
}

/** The wide button with a picture that opens one part of a page, such as "Rewards". */
export function TabButton(props: TabButtonProps) {
  const { picture, caption, label, active, compact = false, onTap } = props;
  return (
    <button
      type="button"
      className={styles.tab}
      style={
        { "--colour": legibleColour(active ? props.activeColour : props.inactiveColour) } as CSSProperties
      }
      data-compact={compact || undefined}
      aria-label={label}
      aria-current={active || undefined}
      onClick={onTap}
    >
      <LockableImage locked={!active} isLabelled>
        <span className={styles.content}>
          <Picture name={picture} className={styles.picture} />
          <span style={{ fontSize: compact ? fittingSize(14, 30, caption) : fittingSize(16, 25.5, caption) }}>
            {caption}
          </span>
        </span>
      </LockableImage>
    </button>
  );
}
