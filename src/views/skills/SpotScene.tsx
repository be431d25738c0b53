import { mistyMireSpot } from "../../content/skills/ids";
import type { GatheringPlace } from "../../player/activity/activeSpot";
import { spotRequiredLevel } from "../../player/knowledge/requiredLevels";
import { isSpotReached } from "../../rules/skills/page/isSpotReached";
import { birdsOver, movingPictures, stillPicture } from "../../rules/skills/page/sceneOfSpot";
import { translateText } from "../../text/translate";
import { Picture } from "../../ui/pictures/Picture";
import { PictureFrames } from "../../ui/pictures/PictureFrames";
import { Sign } from "../../ui/pictures/Sign";
import { useGame } from "../../ui/useGame";
import { BirdFlight } from "./BirdFlight";
import { HiddenFind } from "./HiddenFind";
import { MireLights } from "./MireLights";
import { SceneAtWork } from "./SceneAtWork";
import { SpotBanner } from "./SpotBanner";
import styles from "./SpotScene.module.css";

/** A place as the player sees it, with all that moves there; a locked one keeps its secret. */
export function SpotScene({ spot }: { readonly spot: GatheringPlace }) {
  const isReached = useGame(() => isSpotReached(spot));
  const frames = movingPictures(spot);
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
  const still = frames ? undefined : stillPicture(spot);
  const moving = frames && (
    <PictureFrames pictures={frames} order="back and forth" className={styles.frames} />
  );
  return (
    <SpotBanner name={name} picture={still}>
      {moving}
      {spot.id === mistyMireSpot && <MireLights />}
      <SceneAtWork place={spot}>{still ? <Picture name={still} /> : moving}</SceneAtWork>
      <BirdFlight {...birdsOver(spot)} />
      <HiddenFind spot={spot} />
    </SpotBanner>
  );
}
