/*
 * Draws the congratulation for a skill: its icon with the highest level, then the shadow broker's
 * face and a question mark for the item to come. It only displays. The skill's level isn't checked
 * here and no offer is made here, so the card must be opened at the right moment.
 */
import type { SkillId } from "../../content/progression/types";
import { tradePartnerShadowBroker } from "../../content/town/ids";
import { allTradePartners } from "../../content/town/trading/partners";
import { highestLevel } from "../../player/levels/levels";
import { skillDisplayName, skillForId } from "../../player/levels/skills";
import { closeCard } from "../../state/pages/pages";
import { translateText } from "../../text/translate";
import { Rays } from "../../ui/celebration/Rays";
import { HelpOverlay } from "../../ui/overlays/HelpOverlay";
import { Picture } from "../../ui/pictures/Picture";
import styles from "./LevelUpDialog.module.css";

/** Celebrates the last level of a skill, and what it brings to the market. */
export function LevelUpDialog({ subject: skill }: { readonly subject: SkillId }) {
  // Face and name both come from the partner's entry. Without one the dialog still opens, with an
  // empty picture name and an empty name in the sentence.
  const broker = allTradePartners.find(({ id }) => id === tradePartnerShadowBroker);
  // The row with the arrow is hidden from screen readers because the sentence below it tells the
  // same in words.
  return (
    <HelpOverlay label={translateText("Congratulations!")} onOk={() => closeCard("LevelUpDialog")} special>
      <div className={styles.content}>
        <div
          className={styles.level}
          role="img"
          aria-label={translateText("Level {} {}", highestLevel, skillDisplayName(skill))}
        >
          <Rays className={styles.rays} />
          <Picture name={skillForId(skill)?.iconFile ?? ""} className={styles.skill} />
          <b>{highestLevel}</b>
        </div>
        <h2 className={styles.title}>{translateText("Congratulations!")}</h2>
        <hr className={styles.rule} />
        <div className={styles.offer} aria-hidden>
          <Picture name={broker?.faceImage ?? ""} className={styles.tile} />
          <b>➔</b>
          <Picture name="question_mark" className={styles.tile} />
        </div>
        <p className={styles.text}>
          {translateText(
            "The {} will have a new item for sale on their next visit!",
            translateText(broker?.name ?? ""),
          )}
        </p>
      </div>
    </HelpOverlay>
  );
}
