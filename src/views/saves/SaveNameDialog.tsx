/*
 * Asks for the name of a save and hands it to the save slot rules. The typed text lives here,
 * while the busy flag comes from the shared saved games state. The dialog never closes itself:
 * SavedGamesScreen shows it for as long as naming is set in that state.
 */
import { useState } from "react";
import { getSavedGamesState } from "../../rules/saves/savedGamesState";
import { cancelNaming, confirmSaveName } from "../../rules/saves/saveSlots";
import { translateText } from "../../text/translate";
import { ConfirmCancelButtons } from "../../ui/overlays/ConfirmCancelDialog";
import { HelpCard } from "../../ui/overlays/HelpCard";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { useGame } from "../../ui/useGame";
import styles from "./SaveNameDialog.module.css";

/** Long enough for any farm, short enough for a line. */
const longestName = 40;
/** In percent of the height: so much the keyboard of the smallest phones covers. */
const keyboardHeight = 47;

export function SaveNameDialog() {
  const { nameDialogBusy } = useGame(getSavedGamesState);
  // Starts empty at each opening, as the component is mounted anew each time.
  const [name, setName] = useState("");
  const title = translateText("Enter name of save");
  // Shared by two ways to confirm: the done key of the keyboard, which submits the form, and the
  // confirm button, which lies outside the form and so can't submit it.
  const confirm = () => confirmSaveName(name);
  return (
    <HelpOverlayFrame label={title} onBackdropTap={cancelNaming} spaceBelow={keyboardHeight}>
      <HelpCard dark title={title}>
        <form
          onSubmit={(event) => {
            // Without this the browser would submit the form by itself and load the page anew, in
            // the middle of the game.
            event.preventDefault();
            void confirm();
          }}
        >
          <label className={styles.label}>
            {translateText("Name")}
            <input
              className={styles.field}
              value={name}
              maxLength={longestName}
              autoCapitalize="off"
              autoComplete="off"
              // biome-ignore lint/a11y/noAutofocus: the dialog is there to type the name.
              autoFocus
              enterKeyHint="done"
              spellCheck={false}
              onChange={(event) => setName(event.target.value)}
            />
          </label>
        </form>
      </HelpCard>
      <ConfirmCancelButtons busy={nameDialogBusy} onConfirm={confirm} onCancel={cancelNaming} />
    </HelpOverlayFrame>
  );
}
