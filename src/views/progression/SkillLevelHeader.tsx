/*
 * Draws a skill's level, its bonus levels, the progress bar and the XP figures as one large
 * button. The values are read from the game for the given skill. The tap calls toggleShowTotalXp
 * without naming a skill, so the way of counting isn't chosen for this skill alone.
 */
import type { SkillId } from "../../content/progression/types";
import { effectiveSkillLevel } from "../../player/levels/effectiveSkillLevel";
import { skillDisplayName } from "../../player/levels/skills";
import {
  bonusLevels,
  levelChange,
  levelProgress,
  toggleShowTotalXp,
  xpFiguresText,
} from "../../rules/progression/skillLevelFigures";
import { celebratedLevel } from "../../state/shownMessage";
import { translateText } from "../../text/translate";
import { ProgressBarView } from "../../ui/bars/ProgressBarView";
import { Flash } from "../../ui/celebration/Flash";
import { useGame } from "../../ui/useGame";
import styles from "./SkillLevelHeader.module.css";

/** A skill's level and the way to the next one; a tap counts the XP from this level or from the first. */
export function SkillLevelHeader({ skill }: { readonly skill: SkillId }) {
  const level = useGame(() => effectiveSkillLevel(skill));
  // A change of 0 becomes undefined below, which leaves the data-change attribute out.
  const change = useGame(() => levelChange(skill));
  // Carries its sign: 3 is shown as "+3", -2 brings its own minus, and 0 shows nothing. The styles
  // get only 1 or -1.
  const bonus = useGame(() => bonusLevels(skill));
  const progress = useGame(() => levelProgress(skill));
  const figures = useGame(() => xpFiguresText(skill));
  // Undefined when there is nothing to celebrate. Otherwise it is also the key of the Flash, so
  // that a different value, such as 13 right after 12, mounts a new Flash in place of the old one.
  const news = useGame(() => celebratedLevel(skill));
  const name = skillDisplayName(skill);
  return (
    <button type="button" className={styles.header} onClick={toggleShowTotalXp}>
      <span className={styles.line}>
        <span className="only-spoken">{name} </span>
        <span
          className={styles.level}
          data-change={change || undefined}
          data-jumps={news !== undefined || undefined}
        >
          {translateText("Level {}", level)}
        </span>
        {bonus !== 0 && (
          <span className={styles.bonus} data-change={Math.sign(bonus)}>
            <span className="only-spoken">{translateText("Bonus levels:")} </span>
            {bonus > 0 ? `+${bonus}` : bonus}
          </span>
        )}
      </span>
      <span className={styles.bar}>
        <ProgressBarView value={progress} colour="#3db7e9" height={1.1} />
        {news !== undefined && <Flash key={news} />}
      </span>
      <span className={styles.xp}>
        <span className="only-spoken">{translateText("{} Experience", name)} </span>
        {figures}
      </span>
    </button>
  );
}
