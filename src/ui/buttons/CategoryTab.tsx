import type { CSSProperties } from "react";
import { formatAbbreviatedCount } from "../../text/formatNumbers";
import { highlightColour } from "../highlightColour";
import { legibleColour } from "../legibleColour";
import { Picture } from "../pictures/Picture";
import { Sign } from "../pictures/Sign";
import styles from "./CategoryTab.module.css";
import { LabeledIconButton } from "./LabeledIconButton";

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
  const { picture, label, colour, locked, count, highlight, dimmed, scale = 1 } = props;
  const side = `calc(${7.8 * scale} * var(--h))`;
  return (
    <LabeledIconButton
      label={label}
      onTap={props.onTap}
      onLongPress={props.onLongPress}
      longPressLabel={props.longPressLabel}
      pressedColour={colour && legibleColour(colour)}
      glowColour={highlightColour(highlight)}
      glowStrength={0.6}
      width={side}
      height={side}
      margins={[0, 0]}
      cornerLabel={count === undefined ? undefined : formatAbbreviatedCount(count)}
    >
      <span className={styles.content} style={{ "--size": scale } as CSSProperties}>
        {locked ? (
          <Sign name="lock" className={styles.lock} />
        ) : (
          <Picture name={picture} className={styles.picture} />
        )}
      </span>
      {dimmed && <span className={styles.shade} />}
    </LabeledIconButton>
  );
}
