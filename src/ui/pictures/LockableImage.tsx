import type { CSSProperties, ReactNode } from "react";
import { translateText } from "../../text/translate";
import styles from "./LockableImage.module.css";

interface LockableImageProps {
  readonly locked: boolean;
  readonly children: ReactNode;
  /** Keeps taps, keys and readers away from the locked view; else it still reacts. */
  readonly ignoreTaps?: boolean;
  /** How much of it shows through, from 0 to 1. */
  readonly opacity?: number;
  /** It lies in a button or picture whose label covers all other spoken words, and says this too (`greyedOut`). */
  readonly isLabelled?: boolean;
}

/** The label of a button whose picture may be locked. */
export function greyedOut(label: string, locked: boolean) {
  return locked ? `${label} ${translateText("(greyed out)")}` : label;
}

/** Shows its content greyed out while it is locked. */
export function LockableImage(props: LockableImageProps) {
  const { locked, children, ignoreTaps = false, opacity, isLabelled = false } = props;
  return (
    <>
      <div
        className={locked ? `${styles.content} ${styles.locked}` : styles.content}
        style={{ "--opacity": opacity } as CSSProperties}
        inert={locked && ignoreTaps}
      >
        {children}
      </div>
      {locked && !isLabelled && <span className="only-spoken">{translateText("(greyed out)")}</span>}
    </>
  );
}
