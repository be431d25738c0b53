import type { ReactNode } from "react";
import styles from "./CaptionedTab.module.css";

interface CaptionedTabProps {
  readonly caption: string;
  /** What it is good for. */
  readonly bonus?: string;
  /** The tab itself, which says all this to a screen reader. */
  readonly children: ReactNode;
}

/** The square button in the middle of a skill's page, with what it stands for in words. */
export function CaptionedTab({ caption, bonus, children }: CaptionedTabProps) {
  return (
    <div className={styles.tab}>
      {children}
      <span className={styles.caption} aria-hidden>
        {caption} {bonus && <b className={styles.bonus}>{bonus}</b>}
      </span>
    </div>
  );
}
