import { useEffect } from "react";
import { itemForId } from "../../catalogue/itemLookup";
import { mapleSap } from "../../content/items/ids";
import type { GatheringPlace } from "../../player/activity/activeSpot";
import {
  collectMapleSap,
  fullSapBucket,
  hasMapleSapBucket,
  mapleSapCount,
  startMapleSapBucket,
} from "../../rules/skills/collectors";
import { formatAbbreviatedCount } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { Picture } from "../../ui/pictures/Picture";
import { Sign } from "../../ui/pictures/Sign";
import { useGame } from "../../ui/useGame";
import styles from "./Collector.module.css";

export function MapleSapBucket({ spot }: { readonly spot: GatheringPlace }) {
  return useGame(() => hasMapleSapBucket(spot)) && <Bucket />;
}

function Bucket() {
  const count = useGame(mapleSapCount);
  useEffect(startMapleSapBucket, []);
  const isFull = count >= fullSapBucket;
  const full = translateText("FULL");
  return (
    <button
      type="button"
      className={styles.collector}
      data-full={isFull || undefined}
      aria-label={translateText(
        "Maple Sap bucket. {}Contains {} sap. Tap to collect.",
        isFull ? `${full}. ` : "",
        count,
      )}
      onClick={collectMapleSap}
    >
      <span className={styles.work}>
        <Sign name="bucket" size="calc(2.6 * var(--h))" />
        <Sign name="arrow" size="calc(1.6 * var(--h))" className={styles.arrow} />
        <Picture name={itemForId(mapleSap)?.imageFile ?? ""} className={styles.product} />
      </span>
      <span className={styles.count}>{isFull ? full : `+${formatAbbreviatedCount(count)}`}</span>
    </button>
  );
}
