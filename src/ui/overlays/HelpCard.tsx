import type { ReactNode } from "react";
import styles from "./HelpCard.module.css";

interface HelpCardProps {
  /** In the player's language already. */
  readonly title?: string;
  /** Lets grey buttons and tiles stand out from it. */
  readonly dark?: boolean;
  readonly className?: string;
  readonly children: ReactNode;
}

/** The panel that overlays put first on their dimmed page. */
export function HelpCard({ title, dark = false, className = "", children }: HelpCardProps) {
  return (
    <div className={`${styles.card} ${className}`} data-dark={dark || undefined}>
      {title && <h2 className={styles.title}>{title}</h2>}
      {children}
    </div>
  );
}
