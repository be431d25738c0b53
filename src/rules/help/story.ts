import { guidedLines, storyScenes } from "../../content/help/story";
import type { StoryLine, TutorialStep } from "../../content/help/types";
import { device } from "../../device/device";
import type { StopTimer } from "../../device/timers";
import { currentTutorialStep, setTutorialStep } from "../../player/knowledge/tutorialStep";
import { announce } from "../../state/notices";
import { sessionOfGame } from "../../state/sessionValues";
import { translateText } from "../../text/translate";
import { completeTutorial, grantBagMaterials } from "./bagLesson";

const nextSteps: { readonly [Step in TutorialStep]?: TutorialStep } = {
  prologue0: "prologue1",
  prologue1: "prologue2",
  prologue2: "select_skills_menu",
};

/** The line up to which the scene has been told. */
const [getStoryLineIndex, setStoryLineIndex] = sessionOfGame(0);

/** Whether the scene has been told to its end, and the next one waits for a tap. */
export const [isReadyForTap, setReadyForTap] = sessionOfGame(false);

let stopWaiting: StopTimer = () => {};

function linesOfStep(): readonly StoryLine[] {
  const step = currentTutorialStep();
  const guided = guidedLines[step];
  return guided ? [guided] : (storyScenes[step]?.lines ?? []);
}

/** What has been said so far in this step. */
export function toldLines() {
  return linesOfStep().slice(0, getStoryLineIndex() + 1);
}

/** Tells the story from the line that was reached, line by line. Returns how to interrupt it. */
export function tellStory(): StopTimer {
  stopWaiting();
  const line = linesOfStep()[getStoryLineIndex()];
  if (!line) return stopWaiting;
  announce(`${translateText(line.speaker)}: ${translateText(line.text)}`);
  if (line.millis !== undefined) stopWaiting = device.timers.after(line.millis, onStoryLineDelay);
  return () => stopWaiting();
}

function onStoryLineDelay() {
  const index = getStoryLineIndex();
  if (currentTutorialStep() === "prologue2" && index === 0) grantBagMaterials();
  if (index < linesOfStep().length - 1) {
    setStoryLineIndex(index + 1);
    tellStory();
  } else setReadyForTap(true);
}

/** A tap brings the next line at once; after the last one, the next scene. */
export function advanceStoryStep() {
  if (getStoryLineIndex() < linesOfStep().length - 1) onStoryLineDelay();
  else beginNextScene();
}

function beginNextScene() {
  stopWaiting();
  const next = nextSteps[currentTutorialStep()];
  setStoryLineIndex(0);
  setReadyForTap(false);
  if (next) setTutorialStep(next);
  else completeTutorial();
}
