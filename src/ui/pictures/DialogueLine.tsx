import type { CSSProperties } from "react";
import { translateText } from "../../text/translate";
import { isVeryTallScreen } from "../sizes";
import styles from "./DialogueLine.module.css";
import { Picture } from "./Picture";

interface DialogueLineProps {
  /** The English name. */
  readonly speaker: string;
  readonly faceImage: string;
  /** The English text. */
  readonly line: string;
  readonly faceOnRight?: boolean;
  readonly subtitle?: string;
  readonly glowColour?: string;
  /** In percent of the frame's height. */
  readonly faceHeight?: number;
  /** Any CSS length. */
  readonly width?: string;
}

/** One spoken line with the face of the speaker. */
export function DialogueLine(props: DialogueLineProps) {
  const { speaker, faceImage, line, faceOnRight = false, subtitle, glowColour, faceHeight, width } = props;
  const text = translateText(line);
  return (
    <div
      className={faceOnRight ? `${styles.dialogue} ${styles.turned}` : styles.dialogue}
      style={
        {
          "--face-height": faceHeight,
          "--glow": glowColour,
          "--dialogue-width": width ?? usualWidth(),
        } as CSSProperties
      }
      data-glows={glowColour ? "" : undefined}
    >
      <span className="only-spoken">{`${translateText(speaker)}: ${text}`}</span>
      <Picture name={faceImage} className={styles.face} />
      <p className={styles.line} aria-hidden>
        {subtitle && <span className={styles.subtitle}>{subtitle}</span>}
        {text}
      </p>
    </div>
  );
}

/** Long screens have the room for short, wide lines. */
function usualWidth() {
  return `calc(${isVeryTallScreen() ? 95 : 85.5} * var(--w))`;
}
