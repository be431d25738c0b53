import type { CSSProperties, ReactNode } from "react";
import { markedNumber } from "../../text/formatNumbers";
import styles from "./UprightAmount.module.css";

interface UprightAmountProps {
  /** What it is about. */
  readonly picture: ReactNode;
  /** Stands beside the picture, for the eye only: what an action takes or brings. */
  readonly note?: string;
  /** Stands below; a long one is written smaller, and without the sign before it. */
  readonly count?: string;
  readonly prefix?: string;
}

/** "123,456" and no more. */
const roomBesidePrefix = 7;

/** A picture over its number, as narrow as both allow. */
export function UprightAmount({ picture, note, count, prefix }: UprightAmountProps) {
  const text = prefix && count && count.length <= roomBesidePrefix ? markedNumber(prefix, count) : count;
  return (
    <span className={styles.amount}>
      <span className={styles.pictured}>
        {picture}
        {note && (
          <span className={styles.note} aria-hidden>
            {note}
          </span>
        )}
      </span>
      {text && (
        <span className={styles.count} style={{ "--length": text.length } as CSSProperties}>
          {text}
        </span>
      )}
    </span>
  );
}
