import * as soundEffects from "../content/audio/soundEffects";
import { askToKeepGame, withoutDatabase, withoutStorage } from "../device/browser/browserDevice";
import { isStorageRefused } from "../device/browser/database";
import { fetchAssetsAhead } from "../device/browser/fetchAssetsAhead";
import { device, installDevice } from "../device/device";
import { StorageSilent } from "../device/storage";
import { resumeSound } from "../rules/audio/music";
import { openGame, type StartStep } from "../rules/engine";
import { showStatsHintWhenDue } from "../rules/pages/dueCards";
import { prepareLanguageQuestion } from "../rules/pages/firstStart";
import { signInWithSlot } from "../rules/saves/cloudSave";
import { copyBeforeLeaving, hasCopies, mendSlots } from "../rules/saves/saveCopies";
import { speakLikelyLanguage } from "../rules/settings/language";
import { clearNotificationSchedule } from "../rules/settings/notifications/notificationSchedule";
import { rescheduleNotifications } from "../rules/settings/notifications/notifications";
import { markChanged } from "../state/changes";
import { startPlaying, stopPlaying, workInSlicesOf } from "../state/gameLoop";
import { showMessage } from "../state/notices";
import { session } from "../state/sessionValues";
import { isTakenOver } from "../state/store";
import { getHasSeenSplashScreen } from "../state/values";
import { translateText } from "../text/translate";
import { fetchFirstPage, fetchFirstPageAhead } from "./firstPage";
import { askForLostGame } from "./foundGames";
import { goOnAtPage } from "./missingScreens";
import { watchNotices } from "./noticeBoard";
import { getStage, setStage, setStartStatus } from "./stage";
import { isRecentRestart, noteGameReached, noteStart, waitAfterFailedStart } from "./startStatus";

/** Whether a game that can't be read has a copy to go on with. */
export const [isCopyThere, setCopyThere] = session(false);

/** Whether the player has still to hear that this browser keeps nothing of the game. */
export const [isNothingKept, setNothingKept] = session(false);

/** How long a disk that can't be written lets the player play on before they hear of it again. */
const troubleRestMillis = 30_000;
let troubleToldMillis = Number.NEGATIVE_INFINITY;

/** A time away is worked out at most so long at a stretch, so that the page can still answer. */
const sliceMillis = 45;

/** How long the first page of the game has for itself. */
const restMillis = 1000;

let loadError = new Error();

export function getLoadError() {
  return loadError;
}

/** Opens the game, or leaves it be when another window plays it. */
export async function startApp() {
  watchNotices();
  fetchFirstPageAhead();
  const claimed = device.soleWindow.claim(onLost);
  // Where there is a copy, a game was kept before: it can't be read for the moment.
  if ((await isStorageRefused()) && !(await hasCopies())) keepNothing();
  device.visibility.watch(onVisibilityChange);
  if (await claimed) return play();
  setStage("elsewhere");
  await speakLikelyLanguage();
}

function onVisibilityChange(isVisible: boolean) {
  if (isVisible && getStage() === "playing") enterGame();
  else leaveGame();
  if (!isVisible && getStage() === "playing") copyBeforeLeaving();
}

function keepNothing() {
  installDevice(withoutStorage(device));
  setNothingKept(true);
}

/** The player wants to go on here; the other window stops. */
export async function playHere() {
  setStage("loading");
  await device.soleWindow.takeOver(onLost);
  await play();
}

/** The game that can't be read stays where it is; the next start that can read it asks which one to go on with. */
export async function playCopy() {
  setStage("loading");
  installDevice(withoutDatabase(device));
  await play();
}

async function play() {
  try {
    await openGame(device, onWriteFailed, beforeStep);
  } catch (error) {
    if (error instanceof StorageSilent && !(await hasCopies())) {
      keepNothing();
      return play();
    }
    // Playing on would write a new game over the one that could not be read.
    console.error(error);
    loadError = error instanceof Error ? error : new Error(String(error));
    setCopyThere(await hasCopies());
    setStage("unreadable");
    return speakLikelyLanguage();
  }
  await fetchFirstPage();
  noteGameReached();
  workInSlicesOf(sliceMillis);
  if (getStage() === "loading") prepareLanguageQuestion();
  if (device.visibility.isVisible()) enterGame();
  goOnAtPage();
  showStatsHintWhenDue();
  setStage("playing");
  void signInWithSlot();
  void mendSlots().catch(console.error);
  markChanged();
}

/**
 * Sounds and pictures wait until the player sees the game: the start and a long time away take less without them.
 * A tune is fetched once it is unlocked.
 */
export function prepareSoon(lockedTunes: readonly string[]) {
  return device.timers.after(restMillis, () => {
    device.sound.prepare(Object.values(soundEffects).map((file) => `audio/${file}`));
    void fetchAssetsAhead(lockedTunes);
  });
}

async function beforeStep(step: StartStep) {
  setStartStatus(step);
  if (step === "processing data") {
    await askForLostGame();
    if (getHasSeenSplashScreen()) askToKeepGame();
    noteStart();
  }
  if (step === "loading state" && isRecentRestart()) {
    // Also whoever is new here reads what they can do about it.
    setStage("loading");
    await waitAfterFailedStart();
  }
}

function enterGame() {
  startPlaying();
  resumeSound();
}

function leaveGame() {
  stopPlaying();
  device.sound.pauseMusic();
  // Nobody knows whether the phone keeps the page.
  if (getStage() === "playing") rescheduleNotifications();
}

function onLost() {
  leaveGame();
  clearNotificationSchedule();
  setStage("elsewhere");
}

function onWriteFailed(error: unknown) {
  if (isTakenOver(error)) return onLost();
  // Each change tries anew; told every time, nothing else could be read or heard.
  const nowMillis = device.clock.now();
  if (getStage() !== "playing" || Math.abs(nowMillis - troubleToldMillis) < troubleRestMillis) return;
  troubleToldMillis = nowMillis;
  showMessage(translateText("Your progress can't be saved right now."));
}
