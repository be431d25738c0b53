import { copperGolemToken } from "../../content/items/ids";
import { pictureOfFirst } from "../../rules/help/pictureOfFirst";
import { translateText } from "../../text/translate";
import { Picture } from "../../ui/pictures/Picture";
import { SignedText, signHere } from "../../ui/SignedText";
import { useGame } from "../../ui/useGame";
import { FirstHelp } from "../help/FirstHelp";
import styles from "../help/helpTexts.module.css";

const tokenPicture = () => pictureOfFirst("combatToken", copperGolemToken);

export function CombatTokenHelpOverlay() {
  const title = translateText("You have a Combat Token!");
  return (
    <FirstHelp card="CombatTokenHelpOverlay" label={title}>
      <Picture name={useGame(tokenPicture)} className={styles.picture} />
      <h2 className={styles.title}>{title}</h2>
      <p className={styles.points} data-list>
        {translateText(
          "- Combat Tokens are used to conjur opponents for battle!\n\n- If you have Combat Tokens in your inventory, you can summon those opponents to combat on the Combat Screen:",
        )}
      </p>
      <p className={styles.points} data-list>
        <SignedText
          text={translateText(
            "1: Open the combat selector ({})\n2: Tap the button in the upper right ({})\n3: Choose the enemy you want to conjur",
            signHere,
            signHere,
          )}
          signs={["switch", "gate"]}
        />
      </p>
    </FirstHelp>
  );
}
