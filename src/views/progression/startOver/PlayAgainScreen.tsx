/*
 * Leads through the panels that end in a new run. The current step is kept by the game and not by
 * this screen: the buttons call confirmStep or cancelStep, and the panel for the resulting step is
 * drawn. At "last chance" Confirm restarts with the chosen stacks instead of moving on.
 */
import { type ReactNode, useEffect, useRef, useState } from "react";
import { confirmRestart } from "../../../rules/progression/startOver/confirmRestart";
import { cancelStep, confirmStep, getChosenStacks } from "../../../rules/progression/startOver/startOverFlow";
import { getStartOverStep, type StartOverStep } from "../../../rules/progression/startOver/startOverSteps";
import { translateText } from "../../../text/translate";
import { LabeledIconButton } from "../../../ui/buttons/LabeledIconButton";
import { HelpOverlayFrame } from "../../../ui/overlays/HelpOverlayFrame";
import { HighlightFrame } from "../../../ui/overlays/HighlightFrame";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import { ChoicesStep } from "./ChoicesStep";
import { LegaciesStep } from "./LegaciesStep";
import { OverviewStep } from "./OverviewStep";
import styles from "./PlayAgainScreen.module.css";
import { SpecializeStep } from "./SpecializeStep";
import { StacksStep } from "./StacksStep";
import { StepHeader } from "./StepHeader";

/**
 * The type asks for a panel for each StartOverStep, so a step without one doesn't compile. The
 * order of the entries matters as well, since the list below is taken from it.
 */
const contents: { readonly [Step in StartOverStep]: () => ReactNode } = {
  overview: OverviewStep,
  specialize: SpecializeStep,
  legacies: LegaciesStep,
  stacks: StacksStep,
  choices: ChoicesStep,
  "last chance": LastChanceStep,
};
/**
 * Keys such as these come back in the order in which they are written, so "overview" is 0 and
 * "last chance" is 5.
 */
const order = Object.keys(contents);

/** The way to the next run: one panel takes the place of the other, until the last one is confirmed. */
export function PlayAgainScreen() {
  const step = useGame(getStartOverStep);
  const [isBeginning, setBeginning] = useState(false);
  const direction = useDirection(step);
  const Content = contents[step];
  // While the restart runs, the flag marks Confirm as busy and keeps goBack from changing the
  // step. A rejected restart is caught and logged, so the flag is cleared then too and the player
  // can try again.
  const begin = async () => {
    setBeginning(true);
    await confirmRestart(getChosenStacks()).catch(console.error);
    setBeginning(false);
  };
  const goBack = () => {
    if (!isBeginning) cancelStep();
  };
  // The key on the panel's element makes React build it anew at each step, so no state of the
  // former panel is carried over.
  return (
    <HelpOverlayFrame
      label={translateText("Start a Legacy")}
      backdropColour="rgb(0 0 0 / 87%)"
      onGoBack={goBack}
    >
      <HighlightFrame width={95}>
        <div className={styles.panel}>
          <div key={step} className={styles.step} data-from={direction}>
            <Content />
          </div>
        </div>
      </HighlightFrame>
      <div className={styles.buttons}>
        <LabeledIconButton
          sign="cross"
          label={translateText("Cancel")}
          signColour="var(--closing)"
          margins={[0, 0]}
          does={step}
          onTap={goBack}
        />
        <LabeledIconButton
          sign="tick"
          label={translateText("Confirm")}
          signColour="#48c8bc"
          margins={[0, 0]}
          busy={isBeginning}
          does={step}
          onTap={() => {
            if (step === "last chance") void begin();
            else confirmStep();
          }}
        />
      </div>
    </HelpOverlayFrame>
  );
}

/** From which side the panel comes; the first one is just there. */
function useDirection(step: StartOverStep) {
  const before = useRef(step);
  // From "specialize" at 1 to "legacies" at 2 the change is 1, which gives "ahead"; the way back
  // gives -1 and "behind".
  const change = order.indexOf(step) - order.indexOf(before.current);
  // The effect runs after the render, which can thus still compare with the former step. A later
  // render of the same step finds no change and returns undefined.
  useEffect(() => {
    before.current = step;
  }, [step]);
  if (change === 0) return undefined;
  return change > 0 ? "ahead" : "behind";
}

function LastChanceStep() {
  return (
    <div className={styles.middle}>
      <Picture name="fountain0.png" className={styles.fountain} />
      <StepHeader title={translateText("Start over?")} hint={translateText("(last chance to back out)")} />
    </div>
  );
}
