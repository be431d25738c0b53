import { type CSSProperties, useLayoutEffect, useRef } from "react";
import type { InfoChip } from "../content/items/infoTable";
import type { SkillId } from "../content/progression/types";
import type { Success } from "../state/notices";
import { getCurrentPage } from "../state/pages/pages";
import { Celebration, PageShine } from "../ui/celebration/Celebration";
import { placeMessage } from "../ui/overlays/messageSpot";
import { ChipGroups } from "../ui/pictures/ChipGroups";
import { Picture } from "../ui/pictures/Picture";
import { useGame } from "../ui/useGame";
import styles from "./ShortMessageView.module.css";

interface ShortMessageViewProps {
  /** In the player's language already. */
  readonly text: string;
  readonly colour?: string;
  readonly image?: string;
  readonly chips?: readonly InfoChip[];
  /** How large the image is drawn; 0.5 is the usual size. */
  readonly scale?: number;
  /** What is celebrated behind it, in the skill's colour if it is one's. */
  readonly success?: Success;
  readonly skill?: SkillId;
  /** Stays with the page, whatever lies over it. */
  readonly ofPage?: boolean;
}

/**
 * The short message that rises for a second and a half where the page says (`messagesRiseHere`). Give each one a key of
 * its own, so that the next starts anew. Screen readers hear it from `LiveRegion` and skip it here.
 */
export function ShortMessageView(props: ShortMessageViewProps) {
  const { text, colour, image, chips, scale = 0.5, success, skill, ofPage = false } = props;
  const message = useRef<HTMLParagraphElement>(null);
  // Whoever turns the page takes the message along to its place there: at the old one it would cover something else.
  const page = useGame(getCurrentPage);
  // The browser lays out the page before each frame anyway; here, it would be one long task with the blow.
  useLayoutEffect(() => {
    const frame = requestAnimationFrame(() => {
      if (message.current) placeMessage(message.current, ofPage);
    });
    return () => cancelAnimationFrame(frame);
  }, [ofPage, page]);
  return (
    <>
      {success && <PageShine success={success} />}
      <p
        className={styles.message}
        style={{ color: colour, "--image-scale": scale / 0.5 } as CSSProperties}
        aria-hidden
        ref={message}
      >
        {success && <Celebration success={success} skill={skill} />}
        <span className={styles.chip} data-success={success}>
          {image && <Picture name={image} className={styles.image} />}
          {text}
          {chips && (
            <span className={styles.chips}>
              <ChipGroups chips={chips} />
            </span>
          )}
        </span>
      </p>
    </>
  );
}
