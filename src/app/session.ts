import * as soundEffects from "../audio/data/soundEffects";
import { resumeMusic } from "../audio/music";
import { browserDevice } from "../device/browser/browserDevice";
import { fetchAssetsAhead } from "../device/browser/fetchAssetsAhead";
import { device, installDevice } from "../device/device";
import { openGame } from "../rooms";
import { startPlaying, stopPlaying, workInSlicesOf } from "../state/gameFrame";
import { showMessage } from "../state/notices";
import { isTakenOver, markChanged } from "../state/store";
import { session } from "../state/valueTable";
import { translateText } from "../text/translate";

/** While a long time away is worked out, a tap waits no longer than this, in milliseconds. */
const longestSlice = 30;

/** How far the game has come on its way to being played in this window. */
export type Stage = "loading" | "playing" | "elsewhere" | "unreadable";

export const [getStage, setStage] = session<Stage>("loading");

let loadError: unknown;

export function getLoadError() {
  return loadError;
}

/** Opens the game, or leaves it be when another window plays it. */
export async function startApp() {
  installDevice(browserDevice());
  if (await device.soleWindow.claim(onLost)) await play();
  else setStage("elsewhere");
}

/** The player wants to go on here; the other window stops. */
export async function playHere() {
  setStage("loading");
  await device.soleWindow.takeOver(onLost);
  await play();
}

async function play() {
  workInSlicesOf(longestSlice);
  try {
    await openGame(device, onWriteFailed);
  } catch (error) {
    // Playing on would write a new game over the one that could not be read.
    console.error(error);
    loadError = error;
    setStage("unreadable");
    return;
  }
  device.visibility.watch((visible) => {
    if (visible && getStage() === "playing") enterGame();
    else leaveGame();
  });
  setStage("playing");
  if (device.visibility.isVisible()) enterGame();
  device.sound.prepare(Object.values(soundEffects).map((file) => `audio/${file}`));
  void fetchAssetsAhead();
  markChanged();
}

function enterGame() {
  startPlaying();
  resumeMusic();
}

function leaveGame() {
  stopPlaying();
  device.sound.pauseMusic();
}

function onLost() {
  leaveGame();
  setStage("elsewhere");
}

function onWriteFailed(error: unknown) {
  if (isTakenOver(error)) onLost();
  else showMessage(translateText("Your progress can't be saved right now."));
}
