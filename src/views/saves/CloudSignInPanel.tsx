/*
 * Draws a panel with a cloud sign, a way to sign in and a help button. It reads the sign-in state
 * from the shared saved games state and leaves showing the help to its parent.
 */
import { getSavedGamesState, signInFromSavedGames } from "../../rules/saves/savedGamesState";
import { translateText } from "../../text/translate";
import { LoadingSpinner } from "../../ui/bars/LoadingSpinner";
import { IconTextButton } from "../../ui/buttons/IconTextButton";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { Sign } from "../../ui/pictures/Sign";
import { useGame } from "../../ui/useGame";
import styles from "./CloudSignInPanel.module.css";

export function CloudSignInPanel({ onHelp }: { readonly onHelp: () => void }) {
  // While signedIn is undefined a spinner stands in for the button. Both false and true show the
  // button, so the parent has to leave the panel out once the player is signed in.
  const { signedIn } = useGame(getSavedGamesState);
  return (
    <div className={styles.panel}>
      <Sign name="cloud" size="calc(4 * var(--h))" />
      {signedIn === undefined ? (
        <LoadingSpinner />
      ) : (
        <IconTextButton
          text={translateText("Sign in")}
          onTap={signInFromSavedGames}
          className={styles.signIn}
        />
      )}
      <LabeledIconButton
        sign="help"
        label={translateText("Show cloud save help")}
        onTap={onHelp}
        margins={[0, 0]}
      />
    </div>
  );
}
