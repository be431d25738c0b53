import { tutorialSteps } from "../../content/help/tutorialSteps";
import type { TutorialStep } from "../../content/help/types";
import { getPlacesMenuOpen } from "../../state/pages/pages";
import { getHasSeenSplashScreen, getStoredTutorialStep, setStoredTutorialStep } from "../../state/values";
import { getSpotWithOpenChooser } from "../activity/openChooser";

const storedPrefix = "TutorialStep.";

export function currentTutorialStep(): TutorialStep {
  const stored = tutorialSteps.find((step) => storedPrefix + step === getStoredTutorialStep()) ?? "unstarted";
  // Early games could end between the start button and the first step, and never got past it.
  if (stored === "unstarted" && getHasSeenSplashScreen()) return "prologue0";
  // Whoever closes a menu has to open it again before they can choose from it.
  if (stored === "select_crafting_skill" && !getPlacesMenuOpen()) return "select_skills_menu";
  if (stored === "select_bag" && getSpotWithOpenChooser() === undefined) return "open_item_menu";
  return stored;
}

export function setTutorialStep(step: TutorialStep) {
  setStoredTutorialStep(storedPrefix + step);
}

/** Whether the player is being led through the first steps. */
export function isTutorialUnderWay() {
  const step = currentTutorialStep();
  return step !== "unstarted" && step !== "completed";
}

/** The part of the story before the player does anything. */
export function isPrologueStep(step: TutorialStep) {
  return step === "prologue0" || step === "prologue1" || step === "prologue2";
}

export function isEpilogueStep(step: TutorialStep) {
  return step === "epilogue";
}

/** The player listens; in the steps between, they do what Cora says. */
export function isStoryTutorialStep(step: TutorialStep) {
  return isPrologueStep(step) || isEpilogueStep(step);
}
