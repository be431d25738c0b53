import type { CSSProperties, ReactNode } from "react";
import styles from "./BoardCorner.module.css";

interface BoardCornerProps {
  readonly edge: "top" | "bottom";
  readonly side: "left" | "right";
  readonly style?: CSSProperties;
  readonly isHidden?: boolean;
  readonly children: ReactNode;
}

/** What lies over a corner of an event's board, one below the other. */
export function BoardCorner({ edge, side, style, isHidden = false, children }: BoardCornerProps) {
  return (
    <div
      className={`${styles.corner} ${styles[edge]} ${styles[side]}`}
      style={style}
      data-hidden={isHidden || undefined}
    >
      {children}
    </div>
  );
}
