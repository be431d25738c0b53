/*
 * Shows a villager's face and speech about Arborion inside the shared FirstHelp frame. The card
 * passes mustBeAnswered, which the plainer help cards leave out. The speech goes through
 * translateText as one string, so its blank lines between paragraphs are part of the text to
 * translate.
 */
import { translateText } from "../../text/translate";
import { Picture } from "../../ui/pictures/Picture";
import { FirstHelp } from "../help/FirstHelp";
import styles from "../help/helpTexts.module.css";

/** What a villager has to say the first time that the player meets Arborion. */
export function ArborionHelpOverlay() {
  // Used twice, as the label of the card and as the heading beside the face.
  const title = translateText("Is that Arborion?!");
  return (
    <FirstHelp card="ArborionHelpOverlay" label={title} mustBeAnswered>
      <div className={styles.speaker}>
        <Picture name="face_joseph.png" className={styles.picture} />
        <h2 className={styles.title}>{title}</h2>
      </div>
      <p className={styles.points}>
        {translateText(
          "Wow! I haven't seen him in ages. He looks great.\n\nI bet he hates all the tree felling you've been doing. He was always real protective of the other trees, and well... there's just not as many of 'em these days.\n\nAnywho, we used to have rewards for who could defeat Arborion the fastest. I'm sure there's still a few left if you wanna give it a shot.",
        )}
      </p>
    </FirstHelp>
  );
}
