/*
 * Offers a button to skip the tutorial and asks before doing so: the first tap only opens the
 * question, and skipTutorial runs on confirming.
 */
import { useState } from "react";
import { skipTutorial } from "../../rules/help/bagLesson";
import { translateText } from "../../text/translate";
import { IconTextButton } from "../../ui/buttons/IconTextButton";
import { ConfirmCancelDialog } from "../../ui/overlays/ConfirmCancelDialog";
import styles from "./SkipTutorial.module.css";

/** The way past the story for those who know it. */
export function SkipTutorial() {
  // Only cancelling sets this back. Confirming leaves it alone and relies on skipTutorial for what
  // comes next.
  const [asks, setAsks] = useState(false);
  return (
    <>
      <IconTextButton
        sign="skip"
        text={translateText("Skip tutorial")}
        className={styles.skip}
        onTap={() => setAsks(true)}
      />
      {asks && (
        <ConfirmCancelDialog
          title={translateText("Skip the intro and tutorial?\n(~ 1 minute)")}
          onConfirm={skipTutorial}
          onCancel={() => setAsks(false)}
        />
      )}
    </>
  );
}
