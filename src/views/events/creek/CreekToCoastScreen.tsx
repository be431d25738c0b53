import { Activity, type CSSProperties, useDeferredValue, useState } from "react";
import { creekToCoastEvent, seasonSummer } from "../../../content/events/ids";
import { isRaceFinished, isRacing, startCreekToCoastRace } from "../../../rules/events/creek/creekRace";
import { isPendingEventPlayable, isTorchShown, riverRoll } from "../../../rules/events/creek/raceChoice";
import { anyUpgradeReady } from "../../../rules/events/creek/raceItems";
import { raceRow, styleBonus } from "../../../rules/events/creek/raceProgress";
import { pendingSpace } from "../../../rules/events/creek/riverBoard";
import { openEventHelp } from "../../../rules/events/eventMenu";
import { showMessage } from "../../../state/notices";
import { openCard } from "../../../state/pages/pages";
import { getCreekToCoastMinimapUnlocked } from "../../../state/values";
import { darkenColor } from "../../../text/colours";
import { translateText } from "../../../text/translate";
import { PageHeader } from "../../../ui/bars/PageHeader";
import { messagesOfBoardRiseHere } from "../../../ui/overlays/messageSpot";
import { LockableImage } from "../../../ui/pictures/LockableImage";
import { Picture } from "../../../ui/pictures/Picture";
import { Sign } from "../../../ui/pictures/Sign";
import { useClock } from "../../../ui/useClock";
import { useGame } from "../../../ui/useGame";
import { BoardCorner } from "../BoardCorner";
import { eventColours } from "../eventColours";
import { RollResultView } from "../RollResultView";
import { SeasonalEventMenu } from "../SeasonalEventMenu";
import styles from "./CreekToCoastScreen.module.css";
import { RaceActions } from "./RaceActions";
import { RaceHeaderBar, RaceStatusRow } from "./RaceHeader";
import { RaceItemsPanel, TeamMembersPanel, UpgradesPanel } from "./RacePanels";
import { RaceResults } from "./RaceResults";
import { Minimap, RiverBoard } from "./RiverBoard";
import { tilePictures } from "./RiverTile";
import { useUntold } from "./useUntold";

/** The summer's race; while nobody races, the way to begin one. */
export function CreekToCoastScreen() {
  const isStarted = useGame(isRacing);
  // The season closes by the clock alone.
  const isOpen = useClock(() => Number(isRacing())) === 1;
  if (isStarted && isOpen) return <Race />;
  return <SeasonalEventMenu season={seasonSummer} start={startCreekToCoastRace} />;
}

type Panel = "team" | "items" | "upgrades";

function Race() {
  const [panel, setPanel] = useState<Panel>();
  const [wantsMinimap, setWantsMinimap] = useState(false);
  const hasMinimap = useUntold(getCreekToCoastMinimapUnlocked);
  const isFinished = useGame(isRaceFinished);
  const showsMinimap = wantsMinimap && hasMinimap;
  // Its hundreds of tiles are cleared away once the board is back in sight.
  const isMinimapDrawn = useDeferredValue(showsMinimap) || showsMinimap;
  const { colour, accent, dark, panel: panelShade, guide } = eventColours(creekToCoastEvent);
  const look = {
    ...tilePictures(),
    "--colour": colour,
    "--accent": accent,
    "--dark": dark,
    "--panel": panelShade,
    "--guide": guide,
  } as CSSProperties;
  const close = () => setPanel(undefined);
  // `Activity` hides what the minimap covers: drawn anew, a slow phone would take twice as long to close the minimap.
  const besideMinimap = showsMinimap ? "hidden" : "visible";
  return (
    <div className={styles.page} style={look}>
      <PageHeader
        title={translateText("Creek to Coast")}
        colour={colour}
        titleColour={darkenColor(colour, 200)}
        iconColour={darkenColor(colour, 175)}
        hasBoard
        onHelp={() => openEventHelp(creekToCoastEvent)}
      />
      <div className={styles.race} inert={isFinished}>
        <Activity mode={besideMinimap}>
          <RaceHeaderBar />
          <RaceStatusRow onTeam={() => setPanel("team")} onItems={() => setPanel("items")} />
        </Activity>
        <div className={styles.area} {...messagesOfBoardRiseHere}>
          {isMinimapDrawn && (
            <Activity mode={showsMinimap ? "visible" : "hidden"}>
              <Minimap />
            </Activity>
          )}
          <Activity mode={besideMinimap}>
            <TossedBoard />
          </Activity>
          <BoardCorner edge="bottom" side="left">
            {!showsMinimap && <UpgradesButton onTap={() => setPanel("upgrades")} />}
            {hasMinimap && (
              <button
                type="button"
                className={styles.control}
                data-large={showsMinimap || undefined}
                aria-label={translateText(showsMinimap ? "Close minimap" : "Open minimap")}
                onClick={() => setWantsMinimap(!showsMinimap)}
              >
                {showsMinimap ? (
                  <Sign name="cross" />
                ) : (
                  <Picture name="minimap.png" className={styles.picture} />
                )}
              </button>
            )}
          </BoardCorner>
          {!showsMinimap && <StyleBonusPanel />}
          <EventControls />
        </div>
        <Activity mode={besideMinimap}>
          <RaceActions />
        </Activity>
      </div>
      {panel === "team" && <TeamMembersPanel onClose={close} />}
      {panel === "items" && <RaceItemsPanel onClose={close} />}
      {panel === "upgrades" && <UpgradesPanel onClose={close} />}
      {isFinished && <RaceResults />}
    </div>
  );
}

/** The board steps back while a toss lies on it. */
function TossedBoard() {
  const roll = useGame(riverRoll);
  const space = useGame(pendingSpace);
  return (
    <>
      <LockableImage locked={roll !== undefined} ignoreTaps>
        <RiverBoard />
      </LockableImage>
      {roll && (
        <div className={styles.toss}>
          <RollResultView
            event={creekToCoastEvent}
            roll={roll}
            seed={11 * (space?.row ?? 0) + (space?.column ?? 0)}
          />
        </div>
      )}
    </>
  );
}

function UpgradesButton({ onTap }: { readonly onTap: () => void }) {
  const isReady = useGame(anyUpgradeReady);
  if (!isReady) return null;
  return (
    <button type="button" className={styles.control} aria-label={translateText("Upgrades")} onClick={onTap}>
      <Sign name="upgrades" />
    </button>
  );
}

/** What the event's choices are about, and what helps with them. */
function EventControls() {
  const hasTorch = useGame(isTorchShown);
  const isPlayable = useUntold(isPendingEventPlayable);
  return (
    <BoardCorner edge="bottom" side="right">
      {isPlayable && (
        <button
          type="button"
          className={styles.control}
          aria-label={translateText("Event Guide")}
          onClick={() => openCard("RiverEventGuide")}
        >
          <Sign name="guide" />
        </button>
      )}
      {hasTorch && (
        <span
          className={styles.torch}
          role="img"
          aria-label={translateText("Gain an extra token for the next event")}
        >
          <Picture name="torch.png" className={styles.sign} />
          <b className={styles.good}>+1</b>
          <Picture name="summer_coin_heads.png" className={styles.sign} />
        </span>
      )}
    </BoardCorner>
  );
}

const lastRows = 27;

/** Near the coast: what summer clothes will take off the time. */
function StyleBonusPanel() {
  const isNear = useUntold(raceRow) >= lastRows;
  const bonus = useGame(styleBonus);
  if (!isNear) return null;
  return (
    <button
      type="button"
      className={styles.bonus}
      aria-label={translateText("Style bonus -{} hours. Calculated as desert score divided by 2", bonus)}
      onClick={() => showMessage(translateText("Style Bonus: -{}", bonus))}
    >
      (
      <span className={styles.half}>
        <Picture name="desert_icon.png" className={styles.sign} />
        <sub>∕2</sub>
      </span>
      {bonus} ➜ <Picture name="stopwatch.png" className={styles.sign} /> {bonus === 0 ? 0 : -bonus} )
    </button>
  );
}
