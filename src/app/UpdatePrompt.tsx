import { useRegisterSW } from "virtual:pwa-register/react";
import { stopFetchingAssets } from "../device/browser/fetchAssetsAhead";
import { device } from "../device/device";
import { dueCards } from "../shell/dueCards";
import { translateText } from "../text/translate";
import { useGame } from "../ui/useGame";
import styles from "./Prompt.module.css";
import { getStage } from "./startApp";

/** By then the new worker has taken over, which reloads the page; else the game makes way for it. */
const takeoverMillis = 1000;

/** A new version waits until the player says so: a sudden reload would interrupt play. */
export function UpdatePrompt() {
  const {
    needRefresh: [needRefresh, setNeedRefresh],
    updateServiceWorker,
  } = useRegisterSW();
  return needRefresh && <Prompt onUpdate={updateServiceWorker} onLater={() => setNeedRefresh(false)} />;
}

/** The page that makes way for the new version takes along what the game has told and nobody has read yet. */
const isSomethingUnread = () => getStage() === "playing" && dueCards().length > 0;

interface PromptProps {
  readonly onUpdate: () => Promise<void>;
  readonly onLater: () => void;
}

function Prompt({ onUpdate, onLater }: PromptProps) {
  if (useGame(isSomethingUnread)) return null;
  const update = async () => {
    // The old worker stays as long as it has something to do.
    stopFetchingAssets();
    await onUpdate();
    device.timers.after(takeoverMillis, () => window.location.replace("update.html"));
  };
  return (
    <div className={styles.prompt} role="status">
      <span>{translateText("A new version is ready.")}</span>
      <button type="button" onClick={update}>
        {translateText("Update")}
      </button>
      <button type="button" onClick={onLater}>
        {translateText("Later")}
      </button>
    </div>
  );
}
