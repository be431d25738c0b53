import { getHasSeenSplashScreen } from "../../state/values";
import { useGame } from "../../ui/useGame";
import { StartScreen } from "./StartScreen";
import { TutorialStoryView } from "./TutorialStoryView";

/** All that a new player goes through after the first questions, each part until it is done; it lies over the whole game. */
export function FirstStart() {
  const hasStarted = useGame(getHasSeenSplashScreen);
  return (
    <>
      <TutorialStoryView />
      {!hasStarted && <StartScreen />}
    </>
  );
}
