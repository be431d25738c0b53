import type { CSSProperties, ReactNode, RefObject } from "react";
import { does } from "../buttons/secondTaps";
import { useLongPress } from "../buttons/useLongPress";
import styles from "./ChooserPanel.module.css";
import { HelpOverlayFrame } from "./HelpOverlayFrame";

interface ChooserPanelProps {
  /** What a screen reader calls it. */
  readonly label: string;
  readonly children: ReactNode;
  readonly onClose: () => void;
  /** Keeps the panel open on taps between its controls. */
  readonly keepsTaps?: boolean;
  /** The part of the page that stays in sight. */
  readonly above?: RefObject<HTMLElement | null>;
  /** In percent of the frame's height, where nothing has to stay in sight. */
  readonly spaceBelow?: number;
  /** How many tiles fill a row; there must be as many. */
  readonly columns?: number;
}

/** The small panel over the foot of a page from which a spot or a piece of gear is chosen. */
export function ChooserPanel(props: ChooserPanelProps) {
  const { label, children, onClose, keepsTaps = false, above, spaceBelow = 25, columns = 1 } = props;
  return (
    <HelpOverlayFrame
      label={label}
      backdropColour="var(--menu-shade)"
      onBackdropTap={onClose}
      passTapsThrough={!keepsTaps}
      above={above}
      spaceBelow={spaceBelow}
    >
      <div className={styles.panel} style={{ "--columns": Math.max(1, columns) } as CSSProperties}>
        {children}
      </div>
    </HelpOverlayFrame>
  );
}

interface ChooserTileProps {
  readonly label: string;
  /** Taken while the tile is pressed. */
  readonly colour: string;
  readonly selected?: boolean;
  /** What a tap chooses, where the label tells figures that change meanwhile. */
  readonly does?: string;
  readonly onTap: () => void;
  readonly onLongPress?: () => void;
  readonly children: ReactNode;
}

/** One square to choose; what lies on it is placed from its corners. */
export function ChooserTile(props: ChooserTileProps) {
  const { label, colour, selected, onTap, onLongPress, children } = props;
  const longPress = useLongPress(onLongPress);
  return (
    <button
      type="button"
      className={styles.tile}
      style={{ "--pressed": colour } as CSSProperties}
      aria-label={label}
      aria-current={selected || undefined}
      onClick={onTap}
      {...does(props.does)}
      {...longPress}
    >
      {children}
    </button>
  );
}
