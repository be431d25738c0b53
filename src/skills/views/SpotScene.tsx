/*
 * Draws a gathering place inside a banner, in one of two forms. A place not yet reached shows a
 * lock and its required level instead of its name and picture; a reached one shows its picture,
 * birds and any extras. HiddenFind belongs to both forms.
 */
import type { GatheringPlace } from "../../player/activity/activeSpot";
import { spotRequiredLevel } from "../../player/knowledge/requiredLevels";
import { translateText } from "../../text/translate";
import { PictureFrames } from "../../ui/pictures/PictureFrames";
import { Sign } from "../../ui/pictures/Sign";
import { useGame } from "../../ui/useGame";
import { mistyMireSpot } from "../data/ids";
import { isSpotReached } from "../page/isSpotReached";
import { birdsOver, movingPictures, stillPicture } from "../page/sceneOfSpot";
import { BirdFlight } from "./BirdFlight";
import { HiddenFind } from "./HiddenFind";
import { MireLights } from "./MireLights";
import { SpotBanner } from "./SpotBanner";
import styles from "./SpotScene.module.css";

/** A place as the player sees it, with all that moves there; a locked one keeps its secret. */
export function SpotScene({ spot }: { readonly spot: GatheringPlace }) {
  const isReached = useGame(() => isSpotReached(spot));
  const frames = movingPictures(spot);
  // For a locked place that needs level 30, the banner gets the level text with 30 in it, and the
  // real name isn't passed on.
  const name = isReached ? translateText(spot.name) : translateText("Level {}", spotRequiredLevel(spot));
  if (!isReached) {
    return (
      <SpotBanner name={name}>
        <span className={styles.locked}>
          <Sign name="lock" size="calc(16 * var(--h))" />
        </span>
        <HiddenFind spot={spot} />
      </SpotBanner>
    );
  }
  // Moving pictures and the still one exclude each other: with frames the banner gets no picture,
  // and without them stillPicture supplies it.
  return (
    <SpotBanner name={name} picture={frames ? undefined : stillPicture(spot)}>
      {frames && <PictureFrames pictures={frames} order="back and forth" className={styles.frames} />}
      {spot.id === mistyMireSpot && <MireLights />}
      <BirdFlight {...birdsOver(spot)} />
      <HiddenFind spot={spot} />
    </SpotBanner>
  );
}
