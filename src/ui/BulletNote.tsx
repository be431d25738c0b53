import type { ReactNode } from "react";
import styles from "./BulletNote.module.css";

/** A remark on a panel of its own, perhaps with a picture or a button under it. */
export function BulletNote({ text, children }: { readonly text: string; readonly children?: ReactNode }) {
  return (
    <div className={styles.note}>
      <p className={styles.text}>
        <span aria-hidden>-</span>
        <span>{text}</span>
      </p>
      {children}
    </div>
  );
}
