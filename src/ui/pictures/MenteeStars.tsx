import type { CSSProperties } from "react";
import type { ItemId } from "../../content/items/types";
import { menteeStarLevel, mostMenteeStars } from "../../player/levels/menteeStars";
import { contrastingShade, lightenColor } from "../../text/colours";
import { useGame } from "../useGame";
import styles from "./MenteeStars.module.css";
import { Sign } from "./Sign";

/** The five stars of a mentee, the earned ones filled, in shades of the colour on which they stand. */
export function MenteeStars({ mentee, colour }: { readonly mentee: ItemId; readonly colour: string }) {
  const stars = useGame(() => Math.floor(menteeStarLevel(mentee)));
  const colours = {
    "--shade": contrastingShade(colour),
    "--pale": lightenColor(colour, 50),
  };
  return (
    <span
      className={styles.stars}
      style={colours as CSSProperties}
      role="img"
      aria-label={`${stars} / ${mostMenteeStars}`}
    >
      {Array.from({ length: mostMenteeStars }, (_, index) => (
        <span key={index} className={index < stars ? `${styles.star} ${styles.earned}` : styles.star}>
          {index < stars && <Sign name="star" className={styles.filled} />}
          <Sign name="emptyStar" />
        </span>
      ))}
    </span>
  );
}
