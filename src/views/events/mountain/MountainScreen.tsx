/*
 * Shows the winter climb as one page: the board with its panels, the current triangle, and below
 * it either the next steps or the defeat. MountainScreen chooses between this page and the
 * season's menu. Climb decides in one place whether peak and triangle come from the lost climb or
 * the running one and hands them down, so that board and panels agree. TossedBoard reads the roll
 * itself and lays it over the board until a move is ready.
 */
import { useEffect, useRef } from "react";
import { mountainExpeditionEvent, seasonWinter } from "../../../content/events/ids";
import { brazierPictures } from "../../../rules/combat/defeat";
import { openEventHelp } from "../../../rules/events/eventMenu";
import {
  currentRoll,
  currentTriangle,
  getLostClimb,
  isReadyToMove,
  startMountainExpedition,
} from "../../../rules/events/mountain/mountainExpedition";
import { mountainPeakIndex } from "../../../rules/events/mountain/mountainStrength";
import { trianglePlace } from "../../../rules/events/mountain/triangles";
import { isSeasonEventOpen } from "../../../rules/events/seasons";
import { getMountainExpeditionStarted } from "../../../state/values";
import { translateText } from "../../../text/translate";
import { PageHeader } from "../../../ui/bars/PageHeader";
import { messagesOfBoardRiseHere } from "../../../ui/overlays/messageSpot";
import { LockableImage } from "../../../ui/pictures/LockableImage";
import { Picture, preloadPictures } from "../../../ui/pictures/Picture";
import { PictureFrames } from "../../../ui/pictures/PictureFrames";
import { useClock } from "../../../ui/useClock";
import { useGame } from "../../../ui/useGame";
import { RollResultView } from "../RollResultView";
import { SeasonalEventMenu } from "../SeasonalEventMenu";
import { CurrentTrianglePanel } from "./CurrentTrianglePanel";
import { MountainBoard } from "./MountainBoard";
import { ClimbPanel, TeamPanel } from "./MountainPanels";
import styles from "./MountainScreen.module.css";
import { NextSteps } from "./NextSteps";

/** The winter's climb; while nobody climbs, the way to begin one. */
export function MountainScreen() {
  const isStarted = useGame(getMountainExpeditionStarted);
  const isOpen = useClock(() => Number(isSeasonEventOpen(seasonWinter)));
  const lost = useGame(getLostClimb);
  // A lost climb is shown even if the expedition no longer counts as started or the season has
  // closed; otherwise the menu would cut off the defeat. A climb that is started but out of season
  // leads to the menu.
  if ((isStarted && isOpen) || lost) return <Climb />;
  return <SeasonalEventMenu season={seasonWinter} start={startMountainExpedition} />;
}

function Climb() {
  const lost = useGame(getLostClimb);
  const peakNow = useGame(mountainPeakIndex);
  const current = useGame(currentTriangle);
  // The lost climb's peak wins over the live one. It has to be ?? because index 0 is the first
  // peak and a valid value, which || would pass over.
  const peakIndex = lost?.peakIndex ?? peakNow;
  // useRef keeps the value of the first render. A page opened at index 2 shows nothing new; on
  // reaching 3 the peak is new, and stays so until the page is mounted again. The board and the
  // coin have the index in their keys, so each further peak mounts them afresh.
  const firstSeen = useRef(peakIndex);
  const isNewPeak = peakIndex > firstSeen.current;
  const shownTriangle = lost ? lost.current : current;
  // Asked for once on mounting, so that the brazier's frames, which change every 100 milliseconds,
  // needn't first be fetched when the defeat appears.
  useEffect(() => preloadPictures(() => brazierPictures), []);
  return (
    <div className={styles.page}>
      <PageHeader
        title={translateText("Mountain Expedition")}
        colour="#2196f3"
        hasBoard
        onHelp={() => openEventHelp(mountainExpeditionEvent)}
      />
      <div className={styles.area} {...messagesOfBoardRiseHere}>
        <TossedBoard>
          <MountainBoard key={peakIndex} peakIndex={peakIndex} isNew={isNewPeak} lost={lost} />
        </TossedBoard>
        <ClimbPanel peakIndex={peakIndex} isLost={lost !== undefined} />
        <TeamPanel isLost={lost !== undefined} />
        {isNewPeak && <Picture key={`coin ${peakIndex}`} name="snow_coin.png" className={styles.coin} />}
      </div>
      {shownTriangle ? (
        <CurrentTrianglePanel triangle={shownTriangle} peakIndex={peakIndex} lost={lost} />
      ) : (
        <div className={styles.gap} />
      )}
      {lost ? <Defeat /> : <NextSteps current={current} peakIndex={peakIndex} isNewPeak={isNewPeak} />}
    </div>
  );
}

/** Stands for a moment where the next steps were, and looks like the end of a lost fight. */
function Defeat() {
  return (
    <div className={styles.defeat}>
      <PictureFrames pictures={brazierPictures} order="round" stepMillis={100} className={styles.brazier} />
      {translateText("You were defeated!")}
    </div>
  );
}

/** The board steps back while a toss lies on it. */
function TossedBoard({ children }: { readonly children: React.ReactNode }) {
  const current = useGame(currentTriangle);
  const isReady = useGame(isReadyToMove);
  const roll = useGame(currentRoll);
  const isShown = roll !== undefined && !isReady;
  // The place only makes a seed: row 3 and column 2 give 32, the same at each render for that
  // triangle. Without a triangle the seed is 0.
  const [row, column] = current ? trianglePlace(current) : [0, 0];
  return (
    <>
      <LockableImage locked={isShown} ignoreTaps>
        {children}
      </LockableImage>
      {isShown && (
        <div className={styles.toss}>
          <RollResultView event={mountainExpeditionEvent} roll={roll} seed={10 * row + column} />
        </div>
      )}
    </>
  );
}
