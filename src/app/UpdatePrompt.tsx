import { useRegisterSW } from "virtual:pwa-register/react";
import { translateText } from "../text/translate";
import styles from "./Prompt.module.css";

/** A new version waits until the player says so: a sudden reload would interrupt play. */
export function UpdatePrompt() {
  const {
    needRefresh: [needRefresh, setNeedRefresh],
    updateServiceWorker,
  } = useRegisterSW();
  if (!needRefresh) return null;
  const update = async () => {
    await updateServiceWorker();
    // The page of a player's first session began without a service worker, and hears of no change.
    if (!navigator.serviceWorker.controller) window.location.reload();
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
