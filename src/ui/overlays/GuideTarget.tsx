import type { ReactNode } from "react";
import type { TutorialStep } from "../../content/help/types";
import { currentTutorialStep } from "../../player/knowledge/tutorialStep";
import { useGame } from "../useGame";
import styles from "./GuideTarget.module.css";

interface GuideTargetProps {
  /** The step of the first lesson that asks the player to tap what is inside. */
  readonly step: TutorialStep;
  /** The player has done it, and has only to wait: another tap would undo it. */
  readonly isDone?: boolean;
  /** One button. */
  readonly children: ReactNode;
}

/** Lets a light fall on a button for as long as the first lesson asks for it. */
export function GuideTarget({ step, isDone = false, children }: GuideTargetProps) {
  const isAsked = useGame(() => currentTutorialStep() === step);
  return (
    <span className={styles.target} data-guide={step} data-asked={(isAsked && !isDone) || undefined}>
      {children}
    </span>
  );
}
