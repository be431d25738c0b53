import { vanguardsValorItem } from "../../items/data/ids";
import { nameOfItem } from "../../records/itemNames";
import { HelpOverlay } from "../../ui/overlays/HelpOverlay";
import { thankEarlyPlayer } from "../thankEarlyPlayer";
import styles from "./helpTexts.module.css";

/** A letter to the players of the first builds, in the language in which it was written. */
export function BetaThanksOverlay() {
  const text = [
    "Putting togethter this app has been an adventure!",
    "Thanks to everyone who reported bugs, gave feedback, and most of all just played the game. I couldn't have done it without you!",
    `Please enjoy a new reward for being a beta tester:\n${nameOfItem(vanguardsValorItem)}`,
    "Thanks again!\n- the maker of Osrel Wilds",
  ].join("\n\n");
  return (
    <HelpOverlay label="Thank you!" onOk={thankEarlyPlayer}>
      <div className={styles.card} lang="en">
        <h2 className={styles.thanks}>Thank you!</h2>
        <p className={styles.text}>{text}</p>
      </div>
    </HelpOverlay>
  );
}
