import type { CSSProperties } from "react";
import { combatExplanations } from "../../content/combat/combatExplanations";
import { attackSkill, defenceSkill, strengthSkill } from "../../content/progression/ids";
import type { SkillId } from "../../content/progression/types";
import { skillDisplayName, skillForId } from "../../player/levels/skills";
import { nextCombatStyle, selectedCombatStyle, trainNextCombatStyle } from "../../rules/combat/combatStyle";
import { getHasClickedThroughCombatStyles } from "../../state/values";
import { translateText } from "../../text/translate";
import { Picture } from "../../ui/pictures/Picture";
import { useGame } from "../../ui/useGame";
import { SkillLevelHeader } from "../progression/SkillLevelHeader";
import styles from "./CombatStyleChooser.module.css";

const hintColours: { readonly [style: number]: string } = {
  [attackSkill]: "#ffeb3b",
  [strengthSkill]: "#33ff33",
  [defenceSkill]: "#ff41e7",
};

function combatStyleDescription(style: SkillId) {
  const text = combatExplanations.find(({ skill }) => skill === style)?.text ?? "";
  return `${skillDisplayName(style)}\n\n${translateText(text)}`;
}

/** Which of the three skills the player trains in fights, and how far it has come. */
export function CombatStyleChooser() {
  const style = useGame(selectedCombatStyle);
  const isKnown = useGame(getHasClickedThroughCombatStyles);
  return (
    <div className={styles.chooser}>
      <button
        type="button"
        className={styles.style}
        style={{ "--glow": isKnown ? undefined : hintColours[style] } as CSSProperties}
        data-hinted={!isKnown || undefined}
        aria-label={translateText(
          "Change selected combat skill to {}. Current skill: {} (button)",
          skillDisplayName(nextCombatStyle(style)),
          combatStyleDescription(style),
        )}
        onClick={trainNextCombatStyle}
      >
        <Picture name={skillForId(style)?.iconFile ?? ""} className={styles.picture} />
      </button>
      <div className={styles.level}>
        <SkillLevelHeader skill={style} />
      </div>
    </div>
  );
}
