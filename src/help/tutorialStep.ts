import { getStoredTutorialStep, setStoredTutorialStep } from "../state/values";

/** The way from the first story to the first bag, in this order. */
const tutorialSteps = [
  "unstarted",
  "prologue0",
  "prologue1",
  "prologue2",
  "select_skills_menu",
  "select_crafting_skill",
  "cycle_to_containers",
  "open_item_menu",
  "select_bag",
  "craft_bag",
  "select_inventory",
  "select_bag_in_inventory",
  "equip_bag",
  "epilogue",
  "completed",
] as const;

export type TutorialStep = (typeof tutorialSteps)[number];

const storedPrefix = "TutorialStep.";

export function currentTutorialStep(): TutorialStep {
  return tutorialSteps.find((step) => storedPrefix + step === getStoredTutorialStep()) ?? "unstarted";
}

export function setTutorialStep(step: TutorialStep) {
  setStoredTutorialStep(storedPrefix + step);
}

/** Whether the player is being led through the first steps. */
export function isTutorialUnderWay() {
  const step = currentTutorialStep();
  return step !== "unstarted" && step !== "completed";
}
