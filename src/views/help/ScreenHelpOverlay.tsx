/*
 * Shows the help of one page as a card: title, whichever of sign, picture and vector image the
 * page has, and the text split into sentences and points. The page's name is the only input, and
 * screenHelpOf supplies the content. For combat, three buttons to further cards follow. Opening
 * the help already marks it as seen.
 */
import { useEffect } from "react";
import { combatExplanations } from "../../content/combat/combatExplanations";
import type { PageWithHelp } from "../../content/help/destinationHelp";
import { tomeOfFire } from "../../content/items/ids";
import { pictureOfItem } from "../../player/knowledge/itemPictures";
import { skillForId } from "../../player/levels/skills";
import { markScreenHelpSeen, screenHelpOf } from "../../rules/help/screenHelp";
import { closeCard, openCard } from "../../state/pages/pages";
import { translateText } from "../../text/translate";
import { HelpCard } from "../../ui/overlays/HelpCard";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { Picture } from "../../ui/pictures/Picture";
import { Sign } from "../../ui/pictures/Sign";
import { VectorImage } from "../../ui/pictures/VectorImage";
import styles from "./ScreenHelpOverlay.module.css";

/** What the help button of a page shows; the subject is the page. */
export function ScreenHelpOverlay({ subject: page }: { readonly subject: PageWithHelp }) {
  const { title, sign, picture, vectorImage, text } = screenHelpOf(page);
  // Done in an effect because it changes the game, which a render must not do. It runs after the
  // help is drawn, and again if the subject changes while the card is open; closing plays no part.
  useEffect(() => markScreenHelpSeen(page), [page]);
  return (
    <HelpOverlayFrame label={title} onBackdropTap={() => closeCard("ScreenHelpOverlay")}>
      <HelpCard title={title} className={styles.card}>
        {sign && <Sign name={sign} size="calc(8 * var(--h))" />}
        {picture && <Picture name={picture} className={styles.picture} />}
        {vectorImage && <VectorImage name={vectorImage} className={styles.picture} />}
        <hr className={styles.divider} />
        <HelpText text={text} />
      </HelpCard>
      {page === "combat" && <CombatExplanations />}
    </HelpOverlayFrame>
  );
}

/** Such as "- Two points" and "Box - a container". */
const isPoint = (line: string) => /(^| )- /.test(line);

/** Sentences stand in the middle, a list and what leads to it on the left. */
function HelpText({ text }: { readonly text: string }) {
  // Blank lines and the spaces around line breaks vanish, so "Use:\n\n  - Fire" becomes "Use:" and
  // "- Fire", and the dash is at the start where isPoint looks for it. A hyphen within a word
  // makes no point, as a space must follow it. One point is enough to mark the whole text as a
  // list. Each line is its own key, so a text shouldn't repeat a line.
  const lines = text.trim().split(/\s*\n\s*/);
  return (
    <div className={styles.text} data-list={lines.some(isPoint) || undefined}>
      {lines.map((line) => (
        <p key={line} className={isPoint(line) ? styles.point : styles.sentence}>
          {line}
        </p>
      ))}
    </div>
  );
}

/** Further cards; closed, they lead back to this help. */
function CombatExplanations() {
  // The pictures in the first button come from the combat explanations, one for each, so the
  // button follows that list when it changes.
  return (
    <div className={styles.explanations}>
      <button
        type="button"
        className={styles.tile}
        aria-label={translateText("Combat Stats Explained")}
        onClick={() => openCard("CombatStatsOverlay")}
      >
        <span className={styles.skills}>
          {combatExplanations.map(({ skill }) => (
            <Picture key={skill} name={skillForId(skill)?.iconFile ?? ""} />
          ))}
        </span>
        <Picture name="question_mark.png" className={styles.sign} />
      </button>
      <button
        type="button"
        className={styles.tile}
        aria-label={translateText("Critical Strikes Explained")}
        onClick={() => openCard("CriticalStrikesCard")}
      >
        <Picture name="critical_strike_icon.png" className={styles.sign} />
      </button>
      <button
        type="button"
        className={styles.tile}
        aria-label={translateText("Tomes")}
        onClick={() => openCard("TomesCard")}
      >
        <Picture name={pictureOfItem(tomeOfFire)} className={styles.sign} />
      </button>
    </div>
  );
}
