/*
 * Draws a mentee's badge: the picture, the number of whole stars, and a track that fills towards
 * the next one. Stars and progress are read through useGame, while the skill and its colour follow
 * from the mentee's item at each render. The colour reaches the stylesheet as custom properties on
 * the outer element.
 */
import type { CSSProperties } from "react";
import { itemForId } from "../../catalogue/itemLookup";
import { nameOfItem } from "../../catalogue/itemNames";
import type { ItemId } from "../../content/items/types";
import { pictureOfItem } from "../../player/knowledge/itemPictures";
import { menteeStarLevel, menteeStarProgress } from "../../player/levels/menteeStars";
import { skillDisplayName, skillForId } from "../../player/levels/skills";
import { contrastingShade } from "../../text/colours";
import { translateText } from "../../text/translate";
import { Picture } from "../../ui/pictures/Picture";
import { Sign } from "../../ui/pictures/Sign";
import { useGame } from "../../ui/useGame";
import styles from "./MenteeGoal.module.css";

/** The mentee who learns by the shown work: the stars earned, and the way to the next one. */
export function MenteeGoal({ mentee }: { readonly mentee: ItemId }) {
  // Rounded down, so 3.7 shows as 3 and the fraction is left to the track. The number is also the
  // key of the b element, so React builds that element anew when a star is gained.
  const stars = useGame(() => Math.floor(menteeStarLevel(mentee)));
  // Goes unclamped into the horizontal scale of the fill: 0.25 draws it at a quarter of its width.
  const progress = useGame(() => menteeStarProgress(mentee));
  const skill = itemForId(mentee)?.skill;
  // Grey stands in when the item or its skill isn't found, so contrastingShade is always given a
  // colour.
  const colour = skillForId(skill)?.colour ?? "#444444";
  // The cast is needed because CSSProperties has no custom properties.
  const look = { "--colour": colour, "--shade": contrastingShade(colour) } as CSSProperties;
  return (
    <div className={styles.goal} style={look}>
      <Picture
        name={pictureOfItem(mentee)}
        label={translateText("Currently mentoring {} in {}", nameOfItem(mentee), skillDisplayName(skill))}
        className={styles.face}
      />
      <b key={stars} className={styles.stars}>
        <span className="only-spoken">{translateText("Star level: {}", stars)}</span>
        <span aria-hidden>{stars}</span>
        <Sign name="star" />
      </b>
      <span className={styles.track} aria-hidden>
        <span className={styles.progress} data-fill style={{ scale: `${progress} 1` }} />
      </span>
    </div>
  );
}
