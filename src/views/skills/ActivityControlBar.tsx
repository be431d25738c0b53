import type { CSSProperties, ReactNode } from "react";
import type { TutorialStep } from "../../content/help/types";
import { getSpotWithOpenChooser } from "../../player/activity/openChooser";
import { showMessage } from "../../state/notices";
import { getHowManyLeftToMakeX } from "../../state/values";
import { formatNumberForLocale } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { highlightColour } from "../../ui/highlightColour";
import { legibleColour } from "../../ui/legibleColour";
import { GuideTarget } from "../../ui/overlays/GuideTarget";
import { useGame } from "../../ui/useGame";
import styles from "./ActivityControlBar.module.css";

interface ActivityControlBarProps {
  /** The skill's colour. */
  readonly colour: string;
  /** Whether the screen's activity runs. */
  readonly running: boolean;
  /** The English texts, such as "Start mining" and "Stop mining". */
  readonly startLabel: string;
  readonly stopLabel: string;
  readonly onStart: () => void;
  readonly onStartLongPress?: () => void;
  /** The English text, such as "Switch mining spots". */
  readonly chooserLabel: string;
  readonly onChoose: () => void;
  readonly onChooserLongPress?: () => void;
  /** Shows the hint at making a number of things even while none is being made. */
  readonly alwaysShowCount?: boolean;
  /** Wins over `alwaysShowCount`. */
  readonly neverShowCount?: boolean;
  /** Stands under the start button. */
  readonly caption?: string;
  /** False where the screen has no room to spare. */
  readonly fixedHeight?: boolean;
  readonly noLeftInset?: boolean;
  /** Makes a button glow, in yellow or in a colour of its own. */
  readonly highlightStart?: boolean | string;
  readonly highlightChooser?: boolean | string;
  /** The steps of the first lesson that ask for a tap on each button. */
  readonly guides?: { readonly start: TutorialStep; readonly chooser: TutorialStep };
}

/** The pair at the foot of a skill's screen that starts and stops its activity and chooses what to do. */
export function ActivityControlBar(props: ActivityControlBarProps) {
  const { colour, running, caption, fixedHeight = true, noLeftInset = false } = props;
  const ordered = useGame(getHowManyLeftToMakeX);
  const left = running && !props.neverShowCount ? ordered : 0;
  const isChooserOpen = useGame(() => getSpotWithOpenChooser() !== undefined);
  const startColour = legibleColour(colour);
  return (
    <div
      className={styles.bar}
      style={{ "--colour": startColour } as CSSProperties}
      data-fixed={fixedHeight || undefined}
      data-inset={!noLeftInset || undefined}
    >
      <div className={styles.start}>
        <Guided step={props.guides?.start} isDone={running}>
          <LabeledIconButton
            sign={running ? "stop" : "start"}
            label={translateText(running ? props.stopLabel : props.startLabel)}
            colour={running ? undefined : startColour}
            pressedColour={startColour}
            borderColour={running ? startColour : undefined}
            signColour="#ffffff"
            scale={1.2}
            signScale={1.2}
            margins={[0, 0]}
            selected={running}
            glowColour={highlightColour(props.highlightStart)}
            onTap={props.onStart}
            onLongPress={props.onStartLongPress}
            longPressLabel={translateText("Make how many?")}
          />
        </Guided>
        {caption && <span className={styles.caption}>{caption}</span>}
        {left > 0 && <OrderCount left={left} />}
      </div>
      <div className={styles.chooser}>
        <Guided step={props.guides?.chooser}>
          <LabeledIconButton
            sign="switch"
            label={translateText(props.chooserLabel)}
            pressedColour={startColour}
            margins={[0, 0]}
            scale={1.05}
            glowColour={highlightColour(props.highlightChooser)}
            does={isChooserOpen ? "close" : "choose"}
            onTap={props.onChoose}
            onLongPress={props.onChooserLongPress}
            longPressLabel={translateText("The switch spots button should.")}
          />
        </Guided>
      </div>
      {props.alwaysShowCount && !running && !props.neverShowCount && <OrderHint />}
    </div>
  );
}

interface GuidedProps {
  readonly step?: TutorialStep;
  readonly isDone?: boolean;
  readonly children: ReactNode;
}

function Guided({ step, isDone, children }: GuidedProps) {
  if (!step) return children;
  return (
    <GuideTarget step={step} isDone={isDone}>
      {children}
    </GuideTarget>
  );
}

function OrderCount({ left }: { readonly left: number }) {
  const count = formatNumberForLocale(left);
  return (
    <b className={styles.count}>
      <span aria-hidden>{count}</span>
      <span className="only-spoken">{translateText("{} still to make", count)}</span>
    </b>
  );
}

/** A long tap on the start button asks for a number. */
function OrderHint() {
  const hint = translateText("long-tap to make X");
  return (
    <div className={styles.chooser}>
      <LabeledIconButton
        sign="longTap"
        label={hint}
        margins={[0, 0]}
        scale={1.05}
        signScale={0.8}
        onTap={() => showMessage(hint)}
      />
    </div>
  );
}
