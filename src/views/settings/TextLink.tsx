import type { ReactNode } from "react";
import styles from "./TextLink.module.css";

interface TextLinkProps {
  readonly children: ReactNode;
  readonly onTap: () => void;
}

/** An underlined text that leads somewhere. */
export function TextLink({ children, onTap }: TextLinkProps) {
  return (
    <button type="button" className={styles.link} onClick={onTap}>
      {children}
    </button>
  );
}
