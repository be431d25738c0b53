import { type CSSProperties, useLayoutEffect, useRef } from "react";
import { Picture } from "../pictures/Picture";
import { placeMessage } from "./messageSpot";
import styles from "./ShortMessageView.module.css";

interface ShortMessageViewProps {
  /** In the player's language already. */
  readonly text: string;
  readonly colour?: string;
  readonly image?: string;
  /** How large the image is drawn; 0.5 is the usual size. */
  readonly scale?: number;
  /** Stays with the page, whatever lies over it. */
  readonly ofPage?: boolean;
}

/**
 * The short message that rises for a second and a half where the page says (`messagesRiseHere`). Give each one a
 * key of its own, so that the next starts anew. It is said elsewhere, so readers skip it here.
 */
export function ShortMessageView(props: ShortMessageViewProps) {
  const { text, colour, image, scale = 0.5, ofPage = false } = props;
  const message = useRef<HTMLParagraphElement>(null);
  useLayoutEffect(() => {
    if (message.current) placeMessage(message.current, ofPage);
  }, [ofPage]);
  return (
    <p
      className={styles.message}
      style={{ color: colour, "--image-scale": scale / 0.5 } as CSSProperties}
      aria-hidden
      ref={message}
    >
      {image && <Picture name={image} className={styles.image} />}
      {text}
    </p>
  );
}
