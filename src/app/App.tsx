import { OfflineReportScreen } from "../skills/views/OfflineReportScreen";
import { WoodcuttingScreen } from "../skills/views/WoodcuttingScreen";
import { getGameNumber } from "../state/gameFrame";
import { CloudConflictDialog } from "../state/views/CloudConflictDialog";
import { translateText } from "../text/translate";
import { ErrorBoundary } from "../ui/ErrorBoundary";
import { GameFrame } from "../ui/GameFrame";
import { useGame } from "../ui/useGame";
import styles from "./App.module.css";
import { LiveRegion } from "./LiveRegion";
import { Messages } from "./Messages";
import { SavesCorner } from "./SavesCorner";
import { getStage, playHere } from "./session";
import { UpdatePrompt } from "./UpdatePrompt";

export function App() {
  const stage = useGame(getStage);
  // Another game is another page: nothing that was open for the old one stays.
  const gameNumber = useGame(getGameNumber);
  return (
    <GameFrame>
      {stage === "playing" ? <Game key={gameNumber} /> : <Waiting stage={stage} />}
      <UpdatePrompt />
    </GameFrame>
  );
}

function Game() {
  return (
    <>
      <ErrorBoundary>
        <WoodcuttingScreen />
      </ErrorBoundary>
      <ErrorBoundary>
        <OfflineReportScreen />
      </ErrorBoundary>
      <SavesCorner />
      <CloudConflictDialog />
      <Messages />
      <LiveRegion />
    </>
  );
}

function Waiting({ stage }: { readonly stage: string }) {
  if (stage === "loading") return <p className={styles.waiting}>{translateText("loading")}</p>;
  if (stage === "unreadable") {
    return (
      <div className={styles.waiting} role="alert">
        <p>{translateText("Your game could not be read. It is untouched.")}</p>
        <button type="button" className={styles.action} onClick={() => window.location.reload()}>
          {translateText("Try again")}
        </button>
      </div>
    );
  }
  return (
    <div className={styles.waiting}>
      <p>{translateText("Osrel Wilds is open in another window.")}</p>
      <button type="button" className={styles.action} onClick={playHere}>
        {translateText("Play here")}
      </button>
    </div>
  );
}
