/*
 * Tells the player that there are Explorer's Marks to spend, shows their number with a picture,
 * and points to the Teachings as the place to tap.
 */
import { unspentExplorersMarks } from "../../player/knowledge/questProgress";
import { tones } from "../../text/colours";
import { translateText } from "../../text/translate";
import { CaptionedImage } from "../../ui/pictures/CaptionedImage";
import { useGame } from "../../ui/useGame";
import { FirstHelp } from "../help/FirstHelp";
import styles from "../help/helpTexts.module.css";

export function TeachingsHelpOverlay() {
  // The caption takes this number as it is: 3 marks read +3, and 0 would read +0, whereas
  // TeachingsView shows no number at zero.
  const marks = useGame(unspentExplorersMarks);
  const lead = translateText("Explorer's Marks can be spent on Teachings");
  return (
    <FirstHelp card="TeachingsHelpOverlay" label={lead} mustBeAnswered>
      <CaptionedImage
        picture="explorers_mark.png"
        caption={` +${marks}`}
        size={6}
        fontSize={20}
        textColour={tones.good}
        noTap
      />
      <p className={styles.title}>{lead}</p>
      <p className={styles.title}>{translateText("Click on a Teaching to learn more about it")}</p>
    </FirstHelp>
  );
}
