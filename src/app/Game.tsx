import { Activity, useEffect, useState } from "react";
import { device } from "../device/device";
import { lockedTunes } from "../rules/audio/music";
import { getTimeAwayProgress } from "../rules/away/offlineProgress";
import { getGameNumber } from "../state/replaceGame";
import { useGame } from "../ui/useGame";
import { FoundGamesScreen } from "./FoundGamesScreen";
import { GameScreen } from "./firstPage";
import { LiveRegion } from "./LiveRegion";
import { LoadingScreen } from "./LoadingScreen";
import { Messages } from "./Messages";
import { ElsewhereScreen, UnreadableScreen } from "./StoppedScreens";
import { StoragePrompt } from "./StoragePrompt";
import { getStage, isBeforeGame } from "./stage";
import { prepareSoon } from "./startApp";
import { UpdatePrompt } from "./UpdatePrompt";

/** Then the start is over, and the browser looks for a new version; the first time it keeps this one for offline play. */
const settledMillis = 2500;

const isCatchingUp = () => getTimeAwayProgress() !== undefined;

/** Whatever of the game has to be on the screen: the game itself, or what keeps the player from it. */
export function Game() {
  const stage = useGame(getStage);
  const catchingUp = useGame(isCatchingUp);
  const isAhead = useGame(isBeforeGame);
  // Another game is another page: nothing that was open for the old one stays.
  const gameNumber = useGame(getGameNumber);
  const [isEntered, setEntered] = useState(false);
  if (stage === "playing" && !catchingUp && !isEntered) setEntered(true);
  const tunesToCome = useGame(lockedTunes);
  useEffect(() => {
    if (isEntered) return prepareSoon(tunesToCome);
  }, [isEntered, tunesToCome]);
  // Also where the game can't start: a new version may be what it needs.
  const [isSettled, setSettled] = useState(false);
  useEffect(() => device.timers.after(settledMillis, () => setSettled(true)), []);
  return (
    <>
      {stage === "playing" && isEntered && (
        // Drawn meanwhile, so that it's there at the last answer.
        <Activity mode={isAhead ? "hidden" : "visible"}>
          <GameScreen key={gameNumber} />
        </Activity>
      )}
      {isAhead && (
        <>
          <Messages />
          <LiveRegion />
        </>
      )}
      {stage === "lost" && <FoundGamesScreen />}
      {(stage === "loading" || (catchingUp && !isAhead)) && <LoadingScreen />}
      {stage === "elsewhere" && <ElsewhereScreen />}
      {stage === "unreadable" && <UnreadableScreen />}
      {isSettled && <UpdatePrompt />}
      <StoragePrompt />
    </>
  );
}
