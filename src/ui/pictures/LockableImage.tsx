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
}

/** Shows its content greyed out while it is locked. */
export function LockableImage({ locked, children, ignoreTaps = false, opacity }: LockableImageProps) {
  return (
    <>
      <div
        className={locked ? `${styles.content} ${styles.locked}` : styles.content}
        style={{ "--opacity": opacity } as CSSProperties}
        inert={locked && ignoreTaps}
      >
        {children}
      </div>
      {locked && <span className="only-spoken">{translateText("(greyed out)")}</span>}
    </>
  );
}
