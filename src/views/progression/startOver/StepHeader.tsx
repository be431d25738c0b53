/*
 * Draws the head of a panel from its props alone: a title and, where given, a hint, a tally of
 * points and a reset button. It keeps no state, so the numbers and what a reset does are the
 * caller's.
 */
import { LabeledIconButton } from "../../../ui/buttons/LabeledIconButton";
import { fittingSize } from "../../../ui/fittingSize";
import styles from "./StepHeader.module.css";

interface StepHeaderProps {
  readonly title: string;
  readonly hint?: string;
  readonly points?: { readonly spent: number; readonly granted: number; readonly label: string };
  readonly reset?: { readonly label: string; readonly onTap: () => void };
}

/** The head of each panel; the points stand in the same spot on all of them. */
export function StepHeader({ title, hint, points, reset }: StepHeaderProps) {
  // `data-spent` is there from the moment all is spent: at 3 / 3, not at 2 / 3. Without `||
  // undefined` React would write the value "false", and a selector on the bare attribute would
  // still match.
  return (
    <header className={styles.header}>
      {points && (
        <p className={styles.points} data-spent={points.spent >= points.granted || undefined}>
          <span className="only-spoken">{points.label} </span>
          {`${points.spent} / ${points.granted}`}
        </p>
      )}
      <div className={styles.titles}>
        <h2 className={styles.title} style={{ fontSize: fittingSize(20, 55, title) }}>
          {title}
        </h2>
        {hint && <p className={styles.hint}>{hint}</p>}
      </div>
      {reset && (
        <span className={styles.reset}>
          <LabeledIconButton
            label={reset.label}
            sign="reset"
            signColour="#e69f00"
            margins={[0, 0]}
            onTap={reset.onTap}
          />
        </span>
      )}
    </header>
  );
}
