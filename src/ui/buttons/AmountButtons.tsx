import { type PointerEvent, type ReactNode, useEffect, useRef } from "react";
import { device } from "../../device/device";
import { LockableImage } from "../pictures/LockableImage";
import type { SignName } from "../pictures/signs";
import styles from "./AmountButtons.module.css";
import { LabeledIconButton } from "./LabeledIconButton";

export type AmountStep = "fewest" | "less" | "more" | "most";

interface AmountButtonsProps {
  /** What a screen reader calls each button. */
  readonly labels: Readonly<Record<AmountStep, string>>;
  /** What leads nowhere is greyed, but still answers a tap. */
  readonly canLower: boolean;
  readonly canRaise: boolean;
  readonly onStep: (step: AmountStep) => void;
  /** Runs ten times a second while a finger rests on a button, with the number of the turn, from 1 on. */
  readonly onHold?: (direction: 1 | -1, turn: number) => void;
  readonly colour?: string;
  /** What stands between less and more. Without it, the buttons stand in a column, the most on top. */
  readonly children?: ReactNode;
}

const holdMillis = 100;

const signs: Readonly<Record<AmountStep, SignName>> = {
  fewest: "fewest",
  less: "minus",
  more: "plus",
  most: "most",
};

/** The four buttons that change an amount by one, or as far as it goes. */
export function AmountButtons(props: AmountButtonsProps) {
  const { labels, canLower, canRaise, onStep, onHold, colour, children } = props;
  const button = (step: AmountStep) => {
    const raises = step === "more" || step === "most";
    return (
      <Holdable onHold={onHold && ((turn) => onHold(raises ? 1 : -1, turn))}>
        <LockableImage locked={raises ? !canRaise : !canLower}>
          <LabeledIconButton
            sign={signs[step]}
            label={labels[step]}
            pressedColour={colour}
            margins={[0, 0]}
            onTap={() => onStep(step)}
          />
        </LockableImage>
      </Holdable>
    );
  };
  return (
    <div className={styles.buttons} data-row={children !== undefined || undefined}>
      {button("fewest")}
      {button("less")}
      {children}
      {button("more")}
      {button("most")}
    </div>
  );
}

interface HoldableProps {
  readonly onHold: ((turn: number) => void) | undefined;
  readonly children: ReactNode;
}

/** Ends when the finger lifts or slides off, when the phone takes the touch away, and with the button. */
function Holdable({ onHold, children }: HoldableProps) {
  const stop = useRef(() => {});
  useEffect(() => () => stop.current(), []);
  const hold = ({ button, target, pointerId }: PointerEvent) => {
    stop.current();
    if (button !== 0 || !onHold) return;
    // The button captures the pointer of a touch, and `pointerleave` would never come.
    if (target instanceof Element && target.hasPointerCapture(pointerId)) {
      target.releasePointerCapture(pointerId);
    }
    let turn = 0;
    stop.current = device.timers.every(holdMillis, () => {
      turn += 1;
      onHold(turn);
    });
  };
  const release = () => stop.current();
  return (
    <span
      className={styles.button}
      onPointerDown={hold}
      onPointerUp={release}
      onPointerLeave={release}
      onPointerCancel={release}
    >
      {children}
    </span>
  );
}
