/*
 * Puts a question over the page and passes the answer to its owner, who alone decides when the
 * dialog goes. The confirming button is marked busy from the tap until a promised action settles;
 * cancelling, by button or backdrop, stays open meanwhile.
 */
import { useState } from "react";
import { translateText } from "../../text/translate";
import { LabeledIconButton } from "../buttons/LabeledIconButton";
import styles from "./ConfirmCancelDialog.module.css";
import { HelpOverlayFrame } from "./HelpOverlayFrame";

interface ConfirmCancelDialogProps {
  /** The question, in the player's language already. */
  readonly title: string;
  readonly text?: string;
  /** The owner removes the dialog. An action that ends and leaves it there can be tried again. */
  readonly onConfirm: () => unknown;
  readonly onCancel: () => void;
}

/** Every question whether the player really wants something. */
export function ConfirmCancelDialog({ title, text, onConfirm, onCancel }: ConfirmCancelDialogProps) {
  const [confirmPending, setConfirmPending] = useState(false);
  // An action that returns no promise leaves the button busy for good, since its owner is expected
  // to remove the dialog. With a promise, a rejection is logged and goes no further, so that the
  // last line runs either way and the button can be used again.
  const confirm = async () => {
    const action = onConfirm();
    setConfirmPending(true);
    if (!(action instanceof Promise)) return;
    await action.catch(console.error);
    setConfirmPending(false);
  };
  return (
    <HelpOverlayFrame label={title} onBackdropTap={onCancel}>
      <div className={styles.box}>
        <p className={styles.title}>{title}</p>
        {text && <p className={styles.text}>{text}</p>}
      </div>
      <ConfirmCancelButtons busy={confirmPending} onConfirm={confirm} onCancel={onCancel} />
    </HelpOverlayFrame>
  );
}

interface ConfirmCancelButtonsProps {
  readonly busy: boolean;
  readonly onConfirm: () => void;
  readonly onCancel: () => void;
}

export function ConfirmCancelButtons({ busy, onConfirm, onCancel }: ConfirmCancelButtonsProps) {
  return (
    <div className={styles.buttons}>
      <LabeledIconButton
        sign="cross"
        label={translateText("Cancel")}
        pressedColour="#f44336"
        onTap={onCancel}
      />
      <LabeledIconButton
        sign="tick"
        label={translateText("Confirm")}
        pressedColour="#4caf50"
        busy={busy}
        onTap={onConfirm}
      />
    </div>
  );
}
