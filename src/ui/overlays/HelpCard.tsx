import type { ReactNode } from "react";
import styles from "./HelpCard.module.css";
import { HighlightFrame } from "./HighlightFrame";

interface HelpCardProps {
  /** In the player's language already. */
  readonly title?: string;
  /** Lets grey buttons and tiles stand out from it. */
  readonly dark?: boolean;
  /** Puts it in the frame of what comes once in a run. */
  readonly special?: boolean;
  readonly className?: string;
  readonly children: ReactNode;
}

/** The panel that overlays put first on their dimmed page. */
export function HelpCard({ title, dark = false, special = false, className = "", children }: HelpCardProps) {
  const card = (
    <div
      className={`${styles.card} ${className}`}
      data-dark={dark || undefined}
      data-special={special || undefined}
    >
      {title && <h2 className={styles.title}>{title}</h2>}
      {children}
    </div>
  );
  return special ? <HighlightFrame width={93}>{card}</HighlightFrame> : card;
}
