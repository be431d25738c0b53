/*
 * Plays one story step as a modal scene: picture, told lines, and a button that passes each tap to
 * advanceStoryStep. The step comes from outside, so a tap changes the game and the next scene
 * arrives as a new prop. Prologue steps also offer the way to skip.
 */
import { useRef } from "react";
import { storyScenes } from "../../content/help/story";
import type { TutorialStep } from "../../content/help/types";
import { isPrologueStep } from "../../player/knowledge/tutorialStep";
import { advanceStoryStep, isReadyForTap } from "../../rules/help/story";
import { isIntroOpening } from "../../rules/pages/startNewGame";
import { translateText } from "../../text/translate";
import { useModalFrame } from "../../ui/overlays/useModalFrame";
import { Picture } from "../../ui/pictures/Picture";
import { useGame } from "../../ui/useGame";
import { SkipTutorial } from "./SkipTutorial";
import styles from "./StoryScene.module.css";
import { ToldLines } from "./ToldLines";

/** A part of the story to watch. It tells itself, and a tap anywhere makes it go faster. */
export function StoryScene({ step }: { readonly step: TutorialStep }) {
  const frame = useRef<HTMLDivElement>(null);
  const isReady = useGame(isReadyForTap);
  const quakes = useGame(isIntroOpening);
  // The picture is keyed by its name and the lines by the step, so steps that share a picture keep
  // it in place while the lines start afresh.
  const picture = storyScenes[step]?.picture ?? "";
  // The button carries this as its name all along; the visible copy waits for isReady and is
  // hidden from screen readers.
  const hint = translateText("tap to continue");
  useModalFrame(frame);
  return (
    <div className={styles.story} role="dialog" aria-modal aria-label="Osrel Wilds" tabIndex={-1} ref={frame}>
      <div className={styles.stage} data-quakes={quakes || undefined}>
        <Picture key={picture} name={picture} className={styles.scene} />
        <div className={styles.light} />
        <ToldLines key={step} />
      </div>
      <button type="button" className={styles.onward} aria-label={hint} onClick={advanceStoryStep} />
      <div className={styles.foot}>
        {isReady && (
          <p className={styles.hint} aria-hidden>
            {hint}
          </p>
        )}
        {isPrologueStep(step) && <SkipTutorial />}
      </div>
    </div>
  );
}
