/*
 * Lists the three steps of starting over and, in a row of its own, what gets reset. It only shows
 * text: the buttons that lead on or back belong to PlayAgainScreen.
 */
import { translateText } from "../../../text/translate";
import styles from "./OverviewStep.module.css";
import { StepHeader } from "./StepHeader";

/** What lies ahead, and what it costs. */
export function OverviewStep() {
  // These rows are written out by hand and don't follow from the steps in PlayAgainScreen, so a
  // change there has to be repeated here. The translated label is also the React key, which means
  // that the three labels must differ from one another in each language.
  const steps = [
    [translateText("Step 1:"), translateText("Specialize"), translateText("(make skills faster)")],
    [translateText("Step 2:"), translateText("Choose a Legacy"), translateText("(bigger changes)")],
    [translateText("Step 3:"), translateText("Confirm Choices"), translateText("(pets stay unlocked)")],
  ] as const;
  return (
    <>
      <StepHeader title={translateText("Start a Legacy")} hint={translateText("Play Again?")} />
      <ol className={styles.rows}>
        {steps.map(([label, title, hint]) => (
          <li key={label} className={styles.row}>
            <span className={styles.label}>{label}</span>
            <span className={styles.content}>
              {title}
              <small className={styles.hint}>{hint}</small>
            </span>
          </li>
        ))}
        <li className={`${styles.row} ${styles.lost}`}>
          <span className={styles.label}>{translateText("Reset:")}</span>
          <span className={`${styles.content} ${styles.list}`}>
            <span>{translateText("- Levels")}</span>
            <span>{translateText("- Journal progress")}</span>
            <span>{translateText("- Everything else")}</span>
          </span>
        </li>
      </ol>
    </>
  );
}
