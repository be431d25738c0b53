import type { ReactNode } from "react";
import styles from "./HelpCard.module.css";

/** The panel that overlays put first on their dimmed page. */
export function HelpCard({
  children,
  className = "",
}: {
  readonly children: ReactNode;
  readonly className?: string;
}) {
  return <div className={`${styles.card} ${className}`}>{children}</div>;
}
