import type { ReactNode } from "react";
import styles from "./BulletNote.module.css";

interface BulletNoteProps {
  readonly text: string;
  /** A picture or a button under the text. */
  readonly children?: ReactNode;
  readonly className?: string;
}

/** A remark on a panel of its own. */
export function BulletNote({ text, children, className = "" }: BulletNoteProps) {
  return (
    <div className={`${styles.note} ${className}`}>
      <p className={styles.text}>
        <span aria-hidden>-</span>
        <span>{text}</span>
      </p>
      {children}
    </div>
  );
}
