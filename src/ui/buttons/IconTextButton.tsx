import type { CSSProperties } from "react";
import { Sign } from "../pictures/Sign";
import type { SignName } from "../pictures/signs";
import styles from "./IconTextButton.module.css";
import { does } from "./secondTaps";

interface IconTextButtonProps {
  readonly text: string;
  readonly onTap?: () => void;
  /** What a screen reader says where the text alone is too short. */
  readonly label?: string;
  readonly sign?: SignName;
  readonly textColour?: string;
  readonly colour?: string;
  /** In steps of text. */
  readonly fontSize?: number;
  readonly className?: string;
  /** Where the same text does several things in turn: what the next tap does. */
  readonly does?: string;
}

/** The flat button with a text and perhaps a sign before it. */
export function IconTextButton(props: IconTextButtonProps) {
  const { text, onTap, label, sign, textColour, colour, fontSize = 14, className = "" } = props;
  return (
    <button
      type="button"
      className={`${styles.button} ${className}`}
      style={
        { "--colour": colour, color: textColour, fontSize: `calc(${fontSize} * var(--t))` } as CSSProperties
      }
      data-signed={sign && true}
      aria-label={label}
      onClick={() => onTap?.()}
      {...does(props.does)}
    >
      {sign && <Sign name={sign} size="calc(4.5 * var(--h))" />}
      {text}
    </button>
  );
}
