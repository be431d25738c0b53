import type { CSSProperties } from "react";
import { itemForId } from "../../catalogue/itemLookup";
import { getItemDisplayName } from "../../catalogue/itemNames";
import type { ItemId } from "../../content/items/types";
import { getItemImageFile } from "../../player/knowledge/itemPictures";
import { menteeStarProgress } from "../../player/levels/menteeStars";
import { contrastingShade } from "../../text/colours";
import { MenteeStars } from "../../ui/pictures/MenteeStars";
import { Picture } from "../../ui/pictures/Picture";
import { useGame } from "../../ui/useGame";
import styles from "./StarCard.module.css";

/** A mentee with the stars it has earned and the way to the next one. */
export function StarCard({ mentee: id, colour }: { readonly mentee: ItemId; readonly colour: string }) {
  const mentee = itemForId(id);
  const progress = useGame(() => menteeStarProgress(id));
  if (!mentee) return null;
  const shade = contrastingShade(colour);
  return (
    <div className={styles.card} style={{ "--colour": colour, "--shade": shade } as CSSProperties}>
      <Picture name={getItemImageFile(mentee)} className={styles.face} />
      <span className={styles.track} aria-hidden>
        <span className={styles.progress} data-fill style={{ scale: `1 ${progress}` }} />
      </span>
      <div className={styles.about}>
        <span className={styles.name}>{getItemDisplayName(mentee)}</span>
        <MenteeStars mentee={id} colour={colour} />
      </div>
    </div>
  );
}
