import type { CSSProperties } from "react";
import { getItemImageFile } from "../../player/knowledge/itemPictures";
import { menteeStarLevel, menteeStarProgress, mostMenteeStars } from "../../player/levels/menteeStars";
import { itemForId } from "../../records/itemLookup";
import { getItemDisplayName } from "../../records/itemNames";
import { contrastingShade, lightenColor } from "../../text/colours";
import { useGame } from "../useGame";
import { Picture } from "./Picture";
import { Sign } from "./Sign";
import styles from "./StarCard.module.css";

/** A mentee with the stars it has earned and the way to the next one. */
export function StarCard({ mentee: id, colour }: { readonly mentee: number; readonly colour: string }) {
  const mentee = itemForId(id);
  const stars = useGame(() => menteeStarLevel(id));
  if (!mentee) return null;
  const shade = contrastingShade(colour);
  return (
    <div className={styles.card} style={{ "--colour": colour, "--shade": shade } as CSSProperties}>
      <Picture name={getItemImageFile(mentee)} className={styles.face} />
      <span className={styles.track} aria-hidden>
        <span className={styles.progress} style={{ scale: `1 ${menteeStarProgress(id)}` }} />
      </span>
      <div className={styles.about}>
        <span className={styles.name}>{getItemDisplayName(mentee)}</span>
        <span className={styles.stars} role="img" aria-label={`${Math.floor(stars)} / ${mostMenteeStars}`}>
          {Array.from({ length: mostMenteeStars }, (_, index) => (
            <MenteeStar key={index} earned={stars >= index + 1} paleColour={lightenColor(colour, 50)} />
          ))}
        </span>
      </div>
    </div>
  );
}

function MenteeStar({ earned, paleColour }: { readonly earned: boolean; readonly paleColour: string }) {
  return (
    <span className={styles.star} style={{ color: earned ? "var(--shade)" : paleColour }}>
      {earned && <Sign name="star" className={styles.filled} />}
      <Sign name="emptyStar" />
    </span>
  );
}
