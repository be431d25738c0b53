/*
 * Shows a thank-you letter that names a reward item, and calls thankEarlyPlayer when the player
 * answers with OK.
 */
import { nameOfItem } from "../../catalogue/itemNames";
import { vanguardsValorItem } from "../../content/items/ids";
import { thankEarlyPlayer } from "../../rules/help/thankEarlyPlayer";
import { translateText } from "../../text/translate";
import { HelpOverlay } from "../../ui/overlays/HelpOverlay";
import styles from "./helpTexts.module.css";

/** A letter to the players of the first builds. */
export function BetaThanksOverlay() {
  const title = translateText("Thank you!");
  // The paragraphs are translated one by one and then joined by blank lines into a single text
  // element, so their spacing rests on the stylesheet keeping line breaks. The item's name is put
  // in from the catalogue, not written into the sentence.
  const paragraphs = [
    translateText("Putting togethter this app has been an adventure!"),
    translateText(
      "Thanks to everyone who reported bugs, gave feedback, and most of all just played the game. I couldn't have done it without you!",
    ),
    translateText("Please enjoy a new reward for being a beta tester:\n{}", nameOfItem(vanguardsValorItem)),
    translateText("Thanks again!\n- the maker of Osrel Wilds"),
  ];
  return (
    <HelpOverlay label={title} onOk={thankEarlyPlayer}>
      <div className={styles.card}>
        <h2 className={styles.thanks}>{title}</h2>
        <p className={styles.text}>{paragraphs.join("\n\n")}</p>
      </div>
    </HelpOverlay>
  );
}
