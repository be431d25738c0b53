/*
 * Lets the player share out skill points among the non-combat skills and offers a reset in the
 * header. The tiles do the spending themselves; this panel supplies only the totals and the list.
 */
import { nonCombatSkills } from "../../../content/progression/skills";
import { availableSkillPoints, spentSkillPoints } from "../../../rules/progression/skillPoints";
import { resetSkillPoints } from "../../../rules/progression/startOver/startOverFlow";
import { getAssistiveMode } from "../../../state/values";
import { translateText } from "../../../text/translate";
import { useGame } from "../../../ui/useGame";
import { SkillPointTile } from "./SkillPointTile";
import { StepHeader } from "./StepHeader";
import styles from "./steps.module.css";

/** Where the player makes skills faster for good. */
export function SpecializeStep() {
  const points = useGame(() => ({ spent: spentSkillPoints(), granted: availableSkillPoints(true) }));
  // The useGame call inside the markup below is a hook like the one above, so it must run at each
  // render and can't move into a condition or into the loop over the skills.
  return (
    <>
      <StepHeader
        title={translateText("Specialize")}
        hint={translateText("( go faster )")}
        points={{ ...points, label: translateText("Skill Points Spent") }}
        reset={{ label: translateText("Reset Skill Points"), onTap: resetSkillPoints }}
      />
      <div className={styles.tiles} data-tight={useGame(getAssistiveMode) || undefined}>
        {nonCombatSkills.map(({ id }) => (
          <SkillPointTile key={id} skill={id} />
        ))}
      </div>
    </>
  );
}
