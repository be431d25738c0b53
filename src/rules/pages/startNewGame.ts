import { device } from "../../device/device";
import { currentTutorialStep, setTutorialStep } from "../../player/knowledge/tutorialStep";
import { recordFirstRunMetric } from "../../state/recordFirstRunMetric";
import { sessionOfGame } from "../../state/sessionValues";
import { setHasSeenSplashScreen, setStartGameMillis } from "../../state/values";
import { dismissAll } from "../navigation/dismissAll";

const openingMillis = 7000;

/** The first seconds of a new game, in which the story opens. */
export const [isIntroOpening, setIntroOpening] = sessionOfGame(false);

/** What the start screen's button does. */
export function pressStartGame() {
  recordFirstRunMetric("splash_screen_start_game");
  startNewGame();
}

/** All of it is kept at once, so that no later start finds only a half. */
export function startNewGame() {
  const isNew = currentTutorialStep() === "unstarted";
  dismissAll();
  setHasSeenSplashScreen(true);
  if (!isNew) return;
  setStartGameMillis(device.clock.now());
  setTutorialStep("prologue0");
  setIntroOpening(true);
  device.timers.after(openingMillis, () => setIntroOpening(false));
}
