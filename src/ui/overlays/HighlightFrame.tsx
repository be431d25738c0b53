import type { CSSProperties, ReactNode } from "react";
import styles from "./HighlightFrame.module.css";

interface HighlightFrameProps {
  readonly children: ReactNode;
  /** In percent of the frame's width. */
  readonly width: number;
  /** Free space above, in percent of the frame's height. */
  readonly topSpace?: number;
  /** Without it the border stays empty. */
  readonly animated?: boolean;
  /** In percent of the frame's height. */
  readonly borderWidth?: number;
}

/** A slowly turning band of purple round what is special. */
export function HighlightFrame(props: HighlightFrameProps) {
  const { children, width, topSpace = 0, animated = true, borderWidth = 0.75 } = props;
  return (
    <div
      className={styles.frame}
      style={{ "--width": width, "--border": borderWidth, "--space": topSpace } as CSSProperties}
      data-animated={animated || undefined}
    >
      <div className={styles.content}>{children}</div>
    </div>
  );
}
