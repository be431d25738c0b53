/*
 * Shows what went wrong with the saved games. A tap on the backdrop clears the error in the shared
 * state, and that takes the box away, as SavedGamesScreen shows it only while an error is set.
 */
import { PlatformError } from "../../device/savedGames";
import { changeSavedGames, errorText } from "../../rules/saves/savedGamesState";
import { translateText } from "../../text/translate";
import { HelpCard } from "../../ui/overlays/HelpCard";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import styles from "./SavedGamesErrorBox.module.css";

/**
 * The error can be anything, so its code and message are read only after the check for
 * PlatformError. A failed sign-in gets advice in place of its own message.
 */
export function SavedGamesErrorBox({ error }: { readonly error: unknown }) {
  return (
    <HelpOverlayFrame
      label={translateText("there was an error")}
      onBackdropTap={() => changeSavedGames({ error: undefined })}
    >
      <HelpCard dark className={styles.card}>
        {error instanceof PlatformError ? (
          <>
            <strong className={styles.code}>{error.code}</strong>
            <span>
              {error.code === "failed_to_authenticate"
                ? translateText(
                    "Check to make sure the device has a network connection and the user is signed in to their Google account",
                  )
                : translateText(error.message)}
            </span>
          </>
        ) : (
          errorText(error)
        )}
      </HelpCard>
    </HelpOverlayFrame>
  );
}
