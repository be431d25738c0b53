/*
 * Puts the screen of saved games together from the current game, the other slots, the sign-in
 * panel and the layers above them. The shared saved games state decides about the name dialog and
 * the error box, while the question before deleting and the help are local to the screen. Rows
 * hand their name to setDeleting, and the deletion itself happens only after the player confirms.
 */
import { useEffect, useState } from "react";
import { device } from "../../device/device";
import { getSavedGamesState, openSavedGames, savedGameRows } from "../../rules/saves/savedGamesState";
import { askForNewGame, deleteSaveSlot } from "../../rules/saves/saveSlots";
import { belongsOnHomeScreen } from "../../rules/settings/homeScreen";
import { closeCard } from "../../state/pages/pages";
import { translateText } from "../../text/translate";
import { IconTextButton } from "../../ui/buttons/IconTextButton";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { ConfirmCancelDialog } from "../../ui/overlays/ConfirmCancelDialog";
import { HelpCard } from "../../ui/overlays/HelpCard";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { useGame } from "../../ui/useGame";
import { HomeScreenAdvice } from "../settings/HomeScreenAdvice";
import { CloudSaveHelpOverlay } from "./CloudSaveHelpOverlay";
import { CloudSignInPanel } from "./CloudSignInPanel";
import { SavedGameRowView } from "./SavedGameRowView";
import { SavedGamesErrorBox } from "./SavedGamesErrorBox";
import styles from "./SavedGamesScreen.module.css";
import { SaveNameDialog } from "./SaveNameDialog";

/** Where the player names the game, changes to another one and signs in to the games service. */
export function SavedGamesScreen() {
  // The help button in the foot needs signedIn to be true, and the sign-in panel with its own help
  // button needs it not to be, so the two never show together. An undefined signedIn still shows
  // the panel, with its spinner.
  const { signedIn, naming, error } = useGame(getSavedGamesState);
  // Without a current slot the row is drawn all the same, under a note that the save is unnamed,
  // and the button for a new game is left out.
  const { current, others } = useGame(savedGameRows);
  // The name of the slot in question. It is compared with undefined rather than tested for truth,
  // so that any name at all brings up the question.
  const [deleting, setDeleting] = useState<string>();
  const [helpOpen, setHelpOpen] = useState(false);
  // Handed over without a wrapper, so a function returned by openSavedGames would run as the
  // cleanup when the screen closes.
  useEffect(openSavedGames, []);
  const showHelp = () => setHelpOpen(true);
  return (
    <HelpOverlayFrame
      label={translateText("Saved Games")}
      onBackdropTap={() => closeCard("SavedGamesScreen")}
      passTapsThrough
      extraLayers={
        <>
          {naming && <SaveNameDialog />}
          {error !== undefined && <SavedGamesErrorBox error={error} />}
          {deleting !== undefined && (
            <ConfirmCancelDialog
              title={translateText("Remove from saves?\n\n{}", deleting)}
              onConfirm={async () => {
                // The question stays open until the deletion has succeeded. Otherwise deleting
                // keeps its name, and the player can try again or cancel.
                if (await deleteSaveSlot(deleting)) setDeleting(undefined);
              }}
              onCancel={() => setDeleting(undefined)}
            />
          )}
          {helpOpen && <CloudSaveHelpOverlay onClose={() => setHelpOpen(false)} />}
        </>
      }
    >
      <HelpCard dark className={styles.card}>
        {belongsOnHomeScreen() && <HomeScreenAdvice className={styles.advice} />}
        <h2 className={styles.heading}>{translateText("Current Game")}</h2>
        {!current && <p className={styles.unnamed}>{translateText("(this save is unnamed)")}</p>}
        <SavedGameRowView row={current} isCurrent onDelete={setDeleting} />
        {others.length > 0 && <h2 className={styles.heading}>{translateText("Saved Games")}</h2>}
        {others.map((row) => (
          <SavedGameRowView key={row.name} row={row} onDelete={setDeleting} />
        ))}
        <div className={styles.foot}>
          {current && <IconTextButton text={translateText("New Game")} onTap={askForNewGame} />}
          {signedIn && (
            <LabeledIconButton
              sign="help"
              label={translateText("Show cloud save help")}
              onTap={showHelp}
              margins={[0, 0]}
            />
          )}
        </div>
      </HelpCard>
      {!signedIn && !device.savedGames.isMissing && <CloudSignInPanel onHelp={showHelp} />}
    </HelpOverlayFrame>
  );
}
