import { useEffect, useInsertionEffect, useState } from "react";
import { lockedTunes } from "../audio/music";
import { getTimeAwayProgress } from "../away/offlineProgress";
import { device } from "../device/device";
import { currentLanguage } from "../shell/language";
import { getGameNumber } from "../state/gameFrame";
import { GameFrame } from "../ui/GameFrame";
import { useGame } from "../ui/useGame";
import { FoundGamesScreen } from "./FoundGamesScreen";
import { GameScreen } from "./firstPage";
import { getFoundGames } from "./foundGames";
import { LoadingScreen } from "./LoadingScreen";
import { ElsewhereScreen, UnreadableScreen } from "./StoppedScreens";
import { StoragePrompt } from "./StoragePrompt";
import { getStage, prepareSoon } from "./startApp";
import { UpdatePrompt } from "./UpdatePrompt";

/** Then the start is over, and the browser looks for a new version; the first time it keeps this one for offline play. */
const settledMillis = 2500;

const isCatchingUp = () => getTimeAwayProgress() !== undefined;
const isPlayerAsked = () => getFoundGames().length > 0;

export function App() {
  const stage = useGame(getStage);
  const catchingUp = useGame(isCatchingUp);
  const isAsked = useGame(isPlayerAsked);
  // Draws the whole game anew in another language.
  const language = useGame(currentLanguage);
  // Letters and line heights follow from `lang`, so it comes before any view measures itself. While the game starts,
  // `index.html` has told already what it will speak.
  const isStarting = stage === "loading";
  useInsertionEffect(() => {
    if (!isStarting) document.documentElement.lang = language.locale.replace("_", "-");
  }, [isStarting, language]);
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
    <GameFrame>
      {stage === "playing" && isEntered && <GameScreen key={gameNumber} />}
      {isAsked && <FoundGamesScreen />}
      {!isAsked && (stage === "loading" || catchingUp) && <LoadingScreen />}
      {stage === "elsewhere" && <ElsewhereScreen />}
      {stage === "unreadable" && <UnreadableScreen />}
      {isSettled && <UpdatePrompt />}
      <StoragePrompt />
    </GameFrame>
  );
}
