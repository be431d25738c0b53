import type { CSSProperties } from "react";
import { Picture } from "../pictures/Picture";
import styles from "./ShortMessageView.module.css";

interface ShortMessageViewProps {
  /** In the player's language already. */
  readonly text: string;
  readonly colour?: string;
  readonly image?: string;
  /** How large the image is drawn; 0.5 is the usual size. */
  readonly scale?: number;
  /** Rises out of the picture at the top of a page, and so hides no figures below it. */
  readonly inScene?: boolean;
}

/**
 * The short message that rises over the page for a second and a half. Give each one a key of its own, so
 * that the next starts anew. It is said elsewhere, so readers skip it here.
 */
export function ShortMessageView(props: ShortMessageViewProps) {
  const { text, colour, image, scale = 0.5, inScene = false } = props;
  return (
    <p
      className={inScene ? `${styles.message} ${styles.inScene}` : styles.message}
      style={{ color: colour, "--image-scale": scale / 0.5 } as CSSProperties}
      aria-hidden
    >
      {image && <Picture name={image} className={styles.image} />}
      {text}
    </p>
  );
}
