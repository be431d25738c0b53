import type { CSSProperties } from "react";
import { Picture } from "./Picture";
import styles from "./ShortMessageView.module.css";

interface ShortMessageViewProps {
  /** In the player's language already. */
  readonly text: string;
  readonly colour?: string;
  readonly image?: string;
  /** How large the image is drawn; 0.5 is the usual size. */
  readonly scale?: number;
}

/**
 * The short message that rises over the page for a second and a half. Give each one a key of its own, so
 * that the next starts anew. It is said elsewhere, so readers skip it here.
 */
export function ShortMessageView({ text, colour, image, scale = 0.5 }: ShortMessageViewProps) {
  return (
    <p
      className={styles.message}
      style={{ color: colour, "--image-scale": scale / 0.5 } as CSSProperties}
      aria-hidden
    >
      {image && <Picture name={image} className={styles.image} />}
      {text}
    </p>
  );
}
