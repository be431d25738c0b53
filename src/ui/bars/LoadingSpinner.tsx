import type { CSSProperties } from "react";
import styles from "./LoadingSpinner.module.css";

/** Turns until it is removed. What is going on is up to the text or button around it. */
export function LoadingSpinner({ colour = "#444444" }: { readonly colour?: string }) {
  return <span className={styles.spinner} style={{ "--track": colour } as CSSProperties} aria-hidden />;
}
