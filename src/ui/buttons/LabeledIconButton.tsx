import type { CSSProperties, ReactNode } from "react";
import { LoadingSpinner } from "../bars/LoadingSpinner";
import { Sign } from "../pictures/Sign";
import type { SignName } from "../pictures/signs";
import { beckons } from "./beckoning";
import styles from "./LabeledIconButton.module.css";
import { does, oneTapAtATime } from "./secondTaps";
import { useLongPress } from "./useLongPress";
import { WithLongPressButton } from "./WithLongPressButton";

interface LabeledIconButtonProps {
  /** What a screen reader says. */
  readonly label: string;
  /** What a screen reader adds: how to use it. */
  readonly hint?: string;
  readonly sign?: SignName;
  /** Shown instead of the sign. */
  readonly children?: ReactNode;
  readonly onTap: () => void;
  /** Where the same label does several things in turn: what the next tap does. */
  readonly does?: string;
  /** The second tap of a double tap does nothing, such as to spend once more. */
  readonly oneTapAtATime?: boolean;
  readonly onLongPress?: () => void;
  /** What a screen reader calls the action of a long press. */
  readonly longPressLabel?: string;
  /** Shows that the action is under way; taps wait until it is over. */
  readonly busy?: boolean;
  /** Marks the current page or the active choice. */
  readonly selected?: boolean;
  /** Of a button that opens and closes a menu: whether it is open. */
  readonly expanded?: boolean;
  readonly colour?: string;
  readonly pressedColour?: string;
  readonly signColour?: string;
  readonly borderColour?: string;
  readonly glowColour?: string;
  readonly glowStrength?: number;
  readonly scale?: number;
  readonly signScale?: number;
  /** Replace the square's side, as any CSS length. */
  readonly width?: string;
  readonly height?: string;
  /** Space on the left and on the right, in percent of the frame's width. */
  readonly margins?: readonly [left: number, right: number];
  readonly cornerLabel?: string;
  readonly cornerLabelColour?: string;
  /** Seen only; the spoken label says it where it matters. */
  readonly bottomLabel?: string;
  readonly bottomLabelColour?: string;
}

/** The square button with a sign that most screens of the game use. */
export function LabeledIconButton(props: LabeledIconButtonProps) {
  const { label, sign, children, onTap, busy = false, selected = false, margins } = props;
  const longPress = useLongPress(props.onLongPress);
  const content = busy ? (
    <LoadingSpinner />
  ) : (
    (children ?? (sign && <Sign name={sign} className={styles.sign} />))
  );
  const button = (
    <button
      type="button"
      className={styles.button}
      style={lookOf(props, margins)}
      aria-label={label}
      aria-description={props.hint}
      aria-busy={busy || undefined}
      aria-current={selected || undefined}
      aria-expanded={props.expanded}
      onClick={busy ? undefined : () => onTap()}
      {...does(props.does)}
      {...(props.oneTapAtATime && oneTapAtATime)}
      {...beckons(props.glowColour ? sign : undefined)}
      {...longPress}
    >
      <span className={styles.face}>
        {content}
        {props.cornerLabel && (
          <b className={styles.corner} style={{ color: props.cornerLabelColour }}>
            {props.cornerLabel}
          </b>
        )}
        {props.bottomLabel && (
          <span className={styles.bottom} style={{ color: props.bottomLabelColour }}>
            {props.bottomLabel}
          </span>
        )}
      </span>
    </button>
  );
  return (
    <WithLongPressButton label={label} longPressLabel={props.longPressLabel} onLongPress={props.onLongPress}>
      {button}
    </WithLongPressButton>
  );
}

function lookOf(props: LabeledIconButtonProps, [left, right] = [2.5, 2.5] as readonly [number, number]) {
  const strength = props.glowStrength ?? 1;
  return {
    "--scale": props.scale,
    "--sign-scale": props.signScale,
    "--colour": props.colour,
    "--pressed-colour": props.pressedColour,
    "--sign-colour": props.signColour,
    "--face-width": props.width,
    "--face-height": props.height,
    "--border": props.borderColour && `calc(0.25 * var(--h)) solid ${props.borderColour}`,
    "--glow":
      props.glowColour &&
      `0 0 calc(${1.5 * strength} * var(--h)) calc(${0.5 * strength} * var(--h)) ${props.glowColour}`,
    marginLeft: space(left),
    marginRight: space(right),
  } as CSSProperties;
}

function space(percent: number) {
  return `clamp(0px, ${percent} * var(--w), 1000px)`;
}
