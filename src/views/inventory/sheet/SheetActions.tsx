/*
 * Turns the list of actions for a stack into buttons and sends the taps back to the rules by
 * action id. What is rendered is a plain description without functions, so a tap can't run a
 * function left over from an earlier render. `Action` then draws one of two forms: a wide button
 * with its text, or an icon button that may also carry a badge, a dot and a guide.
 */
import type { ChosenStack } from "../../../rules/inventory/inventoryPage";
import type { ActionButton } from "../../../rules/inventory/itemActions/actionButton";
import { buildItemSheetActions, runItemSheetAction } from "../../../rules/inventory/itemSheetActions";
import { LabeledIconButton } from "../../../ui/buttons/LabeledIconButton";
import { oneTapAtATime } from "../../../ui/buttons/secondTaps";
import { GuideTarget } from "../../../ui/overlays/GuideTarget";
import { greyedOut, LockableImage } from "../../../ui/pictures/LockableImage";
import { Picture } from "../../../ui/pictures/Picture";
import { Sign } from "../../../ui/pictures/Sign";
import { useGame } from "../../../ui/useGame";
import styles from "./SheetActions.module.css";

/** An action without its functions: `runItemSheetAction` asks for them again at the tap. */
function lookOf({ run: _run, onLongPress, ...look }: ActionButton) {
  // The functions are taken out, and just the fact that there is a long press is kept, since the
  // button must know whether to listen for one.
  return { ...look, hasLongPress: onLongPress !== undefined };
}

/**
 * Derived from `lookOf`, so a new field of `ActionButton` reaches the buttons without a second
 * list of fields.
 */
type ActionLook = ReturnType<typeof lookOf>;

/** The buttons for everything that this item is good for. */
export function SheetActions(stack: ChosenStack) {
  // The id is both the key and what the tap is run by, so it must be unique within one stack's
  // actions.
  const actions = useGame(() => buildItemSheetActions(stack.itemId, stack.slotId).map(lookOf));
  if (actions.length === 0) return null;
  return (
    <div className={styles.actions}>
      {actions.map((action) => (
        <Action
          key={action.id}
          action={action}
          onTap={() => runItemSheetAction(stack, action.id)}
          onLongPress={action.hasLongPress ? () => runItemSheetAction(stack, action.id, true) : undefined}
        />
      ))}
    </div>
  );
}

interface ActionProps {
  readonly action: ActionLook;
  readonly onTap: () => void;
  readonly onLongPress: (() => void) | undefined;
}

function Action({ action, onTap, onLongPress }: ActionProps) {
  const {
    label,
    sign,
    image,
    badge,
    colour,
    dotColour,
    disabled = false,
    selected,
    guideStep,
    showsLabel,
  } = action;
  // The wide form draws picture and label. Long press, badge, dot and guide step belong to the
  // icon form below. `selected || undefined` leaves the attribute out when it is false.
  if (showsLabel) {
    return (
      <button
        type="button"
        className={styles.wide}
        aria-current={selected || undefined}
        onClick={onTap}
        {...oneTapAtATime}
      >
        {image && (
          <LockableImage locked={disabled}>
            <Picture name={image} className={styles.picture} />
          </LockableImage>
        )}
        {label.trim()}
      </button>
    );
  }
  // The spoken label includes the badge: "Use" with the badge "3" becomes "Use 3" before
  // `greyedOut` gets it. `disabled` changes the looks and the label, but the tap is still passed
  // on, so `runItemSheetAction` has to deal with it. An image wins over a sign when both are
  // given.
  const button = (
    <LabeledIconButton
      label={greyedOut(badge ? `${label} ${badge}` : label, disabled)}
      colour={colour}
      signColour={disabled ? "#8a8a8a" : undefined}
      selected={selected}
      cornerLabel={badge}
      margins={[0, 0]}
      oneTapAtATime
      onTap={onTap}
      onLongPress={onLongPress}
    >
      {image ? (
        <LockableImage locked={disabled} isLabelled>
          <Picture name={image} className={styles.picture} />
        </LockableImage>
      ) : (
        sign && <Sign name={sign} className={styles.picture} />
      )}
      {dotColour && <span className={styles.dot} style={{ background: dotColour }} />}
    </LabeledIconButton>
  );
  // `GuideTarget` is wrapped around the button only when the action names a step.
  return guideStep ? <GuideTarget step={guideStep}>{button}</GuideTarget> : button;
}
