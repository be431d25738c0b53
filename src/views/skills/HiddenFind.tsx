import type { CSSProperties } from "react";
import type { GatheringPlace } from "../../player/activity/activeSpot";
import { hiddenPlaceAt, seesThroughWaterfalls } from "../../rules/skills/page/hiddenPlaces";
import { useGame } from "../../ui/useGame";
import styles from "./HiddenFind.module.css";

/** What a picture gives to those who touch it at the right place. */
export function HiddenFind({ spot }: { readonly spot: GatheringPlace }) {
  const place = useGame(() => hiddenPlaceAt(spot));
  const isSeen = useGame(seesThroughWaterfalls);
  if (!place) return null;
  // The picture tells nobody of it, so neither does a screen reader.
  if (!place.label) return <div className={styles.picture} onPointerUp={place.take} />;
  const isWaterfall = place.left !== undefined;
  return (
    <button
      type="button"
      className={isWaterfall ? styles.waterfall : styles.picture}
      style={{ "--left": place.left } as CSSProperties}
      data-seen={(isWaterfall && isSeen) || undefined}
      aria-label={place.label()}
      onClick={place.take}
    />
  );
}
