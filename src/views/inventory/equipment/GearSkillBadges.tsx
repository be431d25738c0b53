/*
 * Draws a badge for each skill bonus of the worn gear, with the skills' icons and the percentage.
 * The bonuses come ready grouped from gearSkillBonuses, and a tap on a badge shows its label as a
 * message, so that the names behind the icons can be read.
 */
import { isSkillUnlocked, skillDisplayName, skillForId } from "../../../player/levels/skills";
import { gearSkillBonuses } from "../../../rules/inventory/gearSkillBonuses";
import { showMessage } from "../../../state/notices";
import { percentText } from "../../../text/formatNumbers";
import { translateText } from "../../../text/translate";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import styles from "./GearSkillBadges.module.css";

type Bonus = ReturnType<typeof gearSkillBonuses>[number];

/**
 * The largest number of badges that keeps the normal layout: three use the plain style, a fourth
 * adds the second class.
 */
const fewBadges = 3;

/** How much faster the worn gear makes the skills. */
export function GearSkillBadges() {
  const bonuses = useGame(gearSkillBonuses);
  return (
    <div className={bonuses.length > fewBadges ? `${styles.badges} ${styles.many}` : styles.badges}>
      {bonuses.map((bonus) => (
        <Badge key={bonus.percent} bonus={bonus} />
      ))}
    </div>
  );
}

function Badge({ bonus: { percent, skills, isForAll } }: { readonly bonus: Bonus }) {
  // A bonus for all gets one common icon in place of a row of them. Otherwise each unlocked skill
  // gives its own icon, and locked ones are left out of the row.
  const icons = useGame(() =>
    isForAll
      ? ["skills_pixel_icon.png"]
      : skills.filter(isSkillUnlocked).map((skill) => skillForId(skill)?.iconFile ?? ""),
  );
  const names = isForAll ? translateText("non-combat skills") : skills.map(skillDisplayName).join(", ");
  const label = `${names} +${percentText(percent)}`;
  return (
    <button type="button" className={styles.badge} aria-label={label} onClick={() => showMessage(label)}>
      {[...icons, "quicker_icon.png"].map((icon) => (
        <Picture key={icon} name={icon} className={styles.icon} />
      ))}
      <span>{percentText(percent)}</span>
    </button>
  );
}
