import type { CSSProperties, ReactNode } from "react";
import styles from "./LogoPanel.module.css";
import { Picture } from "./Picture";

const logo = "app_icon_1.png";

/** The game's sign in its own light. */
export function LogoStack({ scale = 1 }: { readonly scale?: number }) {
  return (
    <span className={styles.logo} style={{ "--scale": scale } as CSSProperties} aria-hidden>
      <Picture name={logo} className={styles.glow} />
      <Picture name={logo} className={styles.sharp} />
    </span>
  );
}

/** A panel that the game's sign crowns. */
export function LogoPanel({
  children,
  logoScale = 0.7,
}: {
  readonly children: ReactNode;
  readonly logoScale?: number;
}) {
  return (
    <div className={styles.panel}>
      <LogoStack scale={logoScale} />
      <div className={styles.content}>{children}</div>
    </div>
  );
}
