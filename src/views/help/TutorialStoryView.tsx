import { storyScenes } from "../../content/help/story";
import { currentTutorialStep } from "../../player/knowledge/tutorialStep";
import { useGame } from "../../ui/useGame";
import { GuidedStep } from "./GuidedStep";
import { StoryScene } from "./StoryScene";

/** Arthur and Cora lead a new player to the first bag; shown until that is done. */
export function TutorialStoryView() {
  const step = useGame(currentTutorialStep);
  if (step === "unstarted" || step === "completed") return null;
  return storyScenes[step] ? <StoryScene step={step} /> : <GuidedStep key={step} step={step} />;
}
