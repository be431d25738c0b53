import { useRegisterSW } from "virtual:pwa-register/react";
import { useState } from "react";
import { stopFetchingAssets } from "../device/browser/fetchAssetsAhead";
import { loadAnew } from "../device/browser/loadAnew";
import { device } from "../device/device";
import { dueCards } from "../rules/pages/dueCards";
import { translateText } from "../text/translate";
import { useGame } from "../ui/useGame";
import styles from "./Prompt.module.css";
import { getStage } from "./stage";

const makeWayMillis = 100;
const askEveryMillis = 500;

const lookEveryMillis = 60 * 60 * 1000;

/** A new version waits until the player says so: a sudden reload would interrupt play. */
export function UpdatePrompt() {
  const [isPutOff, setPutOff] = useState(false);
  const {
    needRefresh: [isNewThere],
    updateServiceWorker,
  } = useRegisterSW({
    // Another window, out of sight, waits until the player comes there: it would take the game from this one.
    onNeedReload: loadAnew,
    onRegisteredSW: (_, registration) => registration && lookOnReturn(registration, () => setPutOff(false)),
  });
  return isNewThere && !isPutOff && <Prompt onUpdate={updateServiceWorker} onLater={() => setPutOff(true)} />;
}

/**
 * Browsers look for a new version when a page is opened, but phones may keep a game on the home screen open for weeks.
 * @param onLook what a start does as well: the player is asked again what they have put off
 */
function lookOnReturn(registration: ServiceWorkerRegistration, onLook: () => void) {
  let lookedMillis = device.clock.now();
  device.visibility.watch(async (isVisible) => {
    const before = lookedMillis;
    const nowMillis = device.clock.now();
    // The clock may have been set back.
    if (!isVisible || Math.abs(nowMillis - before) < lookEveryMillis) return;
    lookedMillis = nowMillis;
    try {
      await registration.update();
      onLook();
    } catch {
      // Without a connection, the next return looks again.
      lookedMillis = before;
    }
  });
}

/** The page that makes way for the new version takes along what the game has told and nobody has read yet. */
const isSomethingUnread = () => getStage() === "playing" && dueCards().length > 0;

/**
 * The old worker stays as long as it waits for an answer, unless it is told to make way. Chromium looks only when the new
 * one asks, and finds the old one busy while that still reads its message. Some pages hear of no change, such as the first
 * one, which began without a worker.
 */
async function loadWithNewWorker(takeOver: () => Promise<void>) {
  const registration = await navigator.serviceWorker.getRegistration();
  if (!registration?.waiting) return loadAnew();
  await takeOver();
  device.timers.after(askEveryMillis, () => loadWithNewWorker(takeOver));
}

interface PromptProps {
  readonly onUpdate: () => Promise<void>;
  readonly onLater: () => void;
}

function Prompt({ onUpdate, onLater }: PromptProps) {
  if (useGame(isSomethingUnread)) return null;
  const update = async () => {
    stopFetchingAssets();
    const registration = await navigator.serviceWorker.getRegistration();
    registration?.active?.postMessage({ type: "MAKE_WAY" });
    device.timers.after(makeWayMillis, () => loadWithNewWorker(onUpdate));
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
