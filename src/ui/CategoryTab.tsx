import type { CSSProperties } from "react";
import { formatAbbreviatedCount } from "../text/formatNumbers";
import styles from "./CategoryTab.module.css";
import { highlightYellow } from "./highlightYellow";
import { legibleColour } from "./legibleColour";
import { Picture } from "./Picture";
import { Sign } from "./Sign";
import { useLongPress } from "./useLongPress";
import { WithLongPressButton } from "./WithLongPressButton";

interface CategoryTabProps {
  readonly picture: string;
  /** What a screen reader says. */
  readonly label: string;
  readonly onTap: () => void;
  readonly onLongPress?: () => void;
  /** What a screen reader calls the action of a long press. */
  readonly longPressLabel?: string;
  /** The skill's colour, which the tab takes while it is pressed. */
  readonly colour?: string;
  /** Shows a lock in place of the picture. */
  readonly locked?: boolean;
  /** Stands in the corner. */
  readonly count?: number;
  /** Makes it glow, in yellow or in a colour of its own. */
  readonly highlight?: boolean | string;
  readonly dimmed?: boolean;
  readonly scale?: number;
}

/** The square button with a picture that stands for a group, a tool or what is chosen. */
export function CategoryTab(props: CategoryTabProps) {
  const { picture, label, onTap, colour = "#252525", locked, count, highlight, dimmed, scale } = props;
  const longPress = useLongPress(props.onLongPress);
  const glow = highlight === true ? highlightYellow : highlight || "transparent";
  const tab = (
    <button
      type="button"
      className={styles.tab}
      style={{ "--pressed": legibleColour(colour), "--glow": glow, "--scale": scale } as CSSProperties}
      data-dimmed={dimmed || undefined}
      data-counted={count === undefined ? undefined : ""}
      aria-label={label}
      onClick={() => onTap()}
      {...longPress}
    >
      <span className={styles.face}>
        {locked ? (
          <Sign name="lock" size="calc(5 * var(--h) * var(--scale, 1))" />
        ) : (
          <Picture name={picture} className={styles.picture} />
        )}
        {count !== undefined && <span className={styles.count}>{formatAbbreviatedCount(count)}</span>}
      </span>
    </button>
  );
  return (
    <WithLongPressButton label={label} longPressLabel={props.longPressLabel} onLongPress={props.onLongPress}>
      {tab}
    </WithLongPressButton>
  );
}
