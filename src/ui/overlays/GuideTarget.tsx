import type { ReactNode } from "react";
import type { TutorialStep } from "../../help/types";
import { currentTutorialStep } from "../../player/knowledge/tutorialStep";
import { useGame } from "../useGame";
import styles from "./GuideTarget.module.css";

interface GuideTargetProps {
  /** The step of the first lesson that asks the player to tap what is inside. */
  readonly step: TutorialStep;
  /** One button. */
  readonly children: ReactNode;
}

/** Lets a light fall on a button for as long as the first lesson asks for it. */
export function GuideTarget({ step, children }: GuideTargetProps) {
  const isAsked = useGame(() => currentTutorialStep() === step);
  return (
    <span className={styles.target} data-guide={step} data-asked={isAsked || undefined}>
      {children}
    </span>
  );
}
