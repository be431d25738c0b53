import { useRegisterSW } from "virtual:pwa-register/react";
import { stopFetchingAssets } from "../device/browser/fetchAssetsAhead";
import { device } from "../device/device";
import { translateText } from "../text/translate";
import styles from "./Prompt.module.css";

/** By then the new worker has taken over, which reloads the page; else the game makes way for it. */
const takeoverMillis = 1000;

/** A new version waits until the player says so: a sudden reload would interrupt play. */
export function UpdatePrompt() {
  const {
    needRefresh: [needRefresh, setNeedRefresh],
    updateServiceWorker,
  } = useRegisterSW();
  if (!needRefresh) return null;
  const update = async () => {
    // The old worker stays as long as it has something to do.
    stopFetchingAssets();
    await updateServiceWorker();
    device.timers.after(takeoverMillis, () => window.location.replace("update.html"));
  };
  return (
    <div className={styles.prompt} role="status">
      <span>{translateText("A new version is ready.")}</span>
      <button type="button" onClick={update}>
        {translateText("Update")}
      </button>
      <button type="button" onClick={() => setNeedRefresh(false)}>
        {translateText("Later")}
      </button>
    </div>
  );
}
