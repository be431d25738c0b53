/*
 * Explains the Combat Level, with the player's current one as the caption of the picture. The
 * level is read through useGame, while the names of the skills come from the list of combat
 * explanations, so the text uses the same names as the rest of the game.
 */
import { combatExplanations } from "../../content/combat/combatExplanations";
import { getCombatLevel } from "../../player/levels/combatLevel";
import { skillDisplayName } from "../../player/levels/skills";
import { translateText } from "../../text/translate";
import { CaptionedImage } from "../../ui/pictures/CaptionedImage";
import { useGame } from "../../ui/useGame";
import { FirstHelp } from "../help/FirstHelp";
import styles from "../help/helpTexts.module.css";

export function CombatLevelOverlay() {
  const level = useGame(getCombatLevel);
  // The sentence below has four gaps, filled in the order of this list, so combatExplanations has
  // to hold exactly four entries to match it.
  const skills = combatExplanations.map(({ skill }) => skillDisplayName(skill));
  return (
    <FirstHelp card="CombatLevelOverlay" label={translateText("This is your Combat Level.")}>
      <CaptionedImage picture="crossed_swords.png" caption={String(level)} size={5} fontSize={22} noTap />
      <p className={styles.text}>{translateText("This is your Combat Level.")}</p>
      <p className={styles.text}>
        {translateText(
          "Your Combat Level is the average of the 4 combat skills: {}, {}, {}, and {}.",
          ...skills,
        )}
      </p>
      <p className={styles.text}>
        {translateText("Combat Levels are used to unlock things like new combat spots.")}
      </p>
    </FirstHelp>
  );
}
