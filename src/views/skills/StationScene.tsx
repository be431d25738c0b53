import type { BirdColourWeights, Station } from "../../content/skills/types";
import { currentTutorialStep } from "../../player/knowledge/tutorialStep";
import { burningLog } from "../../rules/skills/fires";
import { fireFrames, sceneFrames } from "../../rules/skills/page/sceneOfStation";
import { translateText } from "../../text/translate";
import { Picture } from "../../ui/pictures/Picture";
import { PictureFrames } from "../../ui/pictures/PictureFrames";
import { useGame } from "../../ui/useGame";
import { BirdFlight } from "./BirdFlight";
import { SceneAtWork } from "./SceneAtWork";
import { SpotBanner } from "./SpotBanner";
import styles from "./StationScene.module.css";

interface StationSceneProps {
  readonly station: Station;
  readonly birdColours: BirdColourWeights;
}

/** The place of production, with its fire while one burns. */
export function StationScene({ station, birdColours }: StationSceneProps) {
  const burns = useGame(() => burningLog(station) !== undefined);
  // The first lesson leads the eye to the buttons.
  const isDark = useGame(() => currentTutorialStep() !== "completed");
  const still = station.hasFire ? undefined : station.imageKey;
  const moving = station.hasFire && (
    <>
      <PictureFrames pictures={sceneFrames(station)} order="back and forth" className={styles.frames} />
      <span className={styles.fire} data-burning={burns || undefined}>
        <PictureFrames pictures={fireFrames(station)} order="round" className={styles.frames} />
      </span>
    </>
  );
  return (
    <SpotBanner name={translateText(station.name)} picture={still}>
      {moving}
      <SceneAtWork place={station} low={station.hasFire ? 0.15 : 0}>
        {still ? <Picture name={still} /> : moving}
      </SceneAtWork>
      <BirdFlight colours={birdColours} />
      {isDark && <span className={styles.shade} />}
    </SpotBanner>
  );
}
