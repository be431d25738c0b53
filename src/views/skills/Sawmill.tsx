/*
 * Shows the sawmill as a button with a turning saw, the log being cut and the number ready. The
 * outer component decides whether there is anything to show, and the inner one starts the saw and
 * reads its state. A tap collects the logs and hands over the log of this place.
 */
import { useEffect } from "react";
import { nameOfItem } from "../../catalogue/itemNames";
import type { ItemId } from "../../content/items/types";
import type { GatheringPlace } from "../../player/activity/activeSpot";
import { pictureOfItem } from "../../player/knowledge/itemPictures";
import {
  collectSawmillLogs,
  hasSawmill,
  sawmillLog,
  sawmillLogCount,
  startSawmill,
} from "../../rules/skills/collectors";
import { formatAbbreviatedCount } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { Picture } from "../../ui/pictures/Picture";
import { Sign } from "../../ui/pictures/Sign";
import { VectorImage } from "../../ui/pictures/VectorImage";
import { useGame } from "../../ui/useGame";
import styles from "./Collector.module.css";

export function Sawmill({ spot }: { readonly spot: GatheringPlace }) {
  // The test for a resource also narrows the type, so that spot.resource may be read. If either
  // test fails the result is false, which React draws as nothing.
  return useGame(hasSawmill) && "resource" in spot && <Saw log={spot.resource} />;
}

/** The saw goes on by itself, and moves to the log of the place where it is emptied. */
function Saw({ log }: { readonly log: ItemId }) {
  // The log in the saw now, which can differ from the log of the place: picture and label show
  // this one, while a tap passes the other.
  const cut = useGame(sawmillLog);
  const count = useGame(sawmillLogCount);
  // The empty list makes it run when the button appears, not at each render. As Saw is drawn only
  // after hasSawmill holds, nothing is started without a sawmill.
  useEffect(startSawmill, []);
  // Used for both the visible count and the spoken label.
  const text = `+${formatAbbreviatedCount(count)}`;
  return (
    <button
      type="button"
      className={styles.collector}
      aria-label={`${translateText("Sawmill")}. ${nameOfItem(cut)} ${text}`}
      onClick={() => collectSawmillLogs(log)}
    >
      <span className={styles.work}>
        {/* Phones turn a box without the page's work, but not an SVG. */}
        <span className={styles.saw}>
          <VectorImage name="saw.svg" size="calc(3.4 * var(--h))" />
        </span>
        <Sign name="arrow" size="calc(1.6 * var(--h))" className={styles.arrow} />
        <Picture name={pictureOfItem(cut)} className={styles.product} />
      </span>
      <span className={styles.count}>{text}</span>
    </button>
  );
}
