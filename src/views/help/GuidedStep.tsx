import { guidedLines } from "../../content/help/story";
import type { TutorialStep } from "../../content/help/types";
import { translateText } from "../../text/translate";
import styles from "./GuidedStep.module.css";
import { SkipTutorial } from "./SkipTutorial";
import { ToldLines } from "./ToldLines";
import { useGuideTarget } from "./useGuideTarget";

/** Cora says what to do next; every tap goes to the page below. */
export function GuidedStep({ step }: { readonly step: TutorialStep }) {
  const target = useGuideTarget(step);
  return (
    <aside
      className={styles.guided}
      data-step={step}
      data-target={target}
      aria-label={translateText(guidedLines[step]?.speaker ?? "")}
    >
      <ToldLines />
      {/* Nobody may be left with a page that lacks what the lesson asks for. */}
      {target === "lost" && <SkipTutorial />}
    </aside>
  );
}
