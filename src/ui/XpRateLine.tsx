import type { CSSProperties } from "react";
import { cookingSkill, craftingSkill, fishingSkill, gatheringSkill } from "../progression/data/ids";
import { skillForId } from "../progression/skills";
import { activityPhase } from "../skills/activity";
import { getShowXpDurationAsAnHour, setShowXpDurationAsAnHour } from "../state/values";
import { lightenColor } from "../text/colours";
import { translateText } from "../text/translate";
import { ProgressBarView } from "./ProgressBarView";
import { Sign } from "./Sign";
import { useGame } from "./useGame";
import styles from "./XpRateLine.module.css";

interface XpRateLineProps {
  readonly skill: number;
  /** What an action or an hour brings, in the player's language. */
  readonly rateText: string;
  /** Whether the spot that the screen shows is the running one. */
  readonly isActive: boolean;
}

/** The bar of the running action, and under it what it brings. */
export function XpRateLine({ skill, rateText, isActive }: XpRateLineProps) {
  const phase = useGame(activityPhase);
  const perHour = useGame(getShowXpDurationAsAnHour);
  const colour = skillForId(skill)?.colour ?? "#444444";
  return (
    <div
      className={styles.line}
      style={{ "--colour": isBright(skill) ? colour : lightenColor(colour, 50) } as CSSProperties}
    >
      <ProgressBarView phase={isActive ? phase : undefined} colour={colour} height={5} />
      <button type="button" className={styles.rate} onClick={() => setShowXpDurationAsAnHour(!perHour)}>
        {rateText}
        {perHour && <Sign name="perHour" className={styles.perHour} />}
        <span className="only-spoken">{translateText("(button)")}</span>
      </button>
    </div>
  );
}

/** Whether the skill's colour is seen well on the dark page. */
function isBright(skill: number) {
  return [craftingSkill, cookingSkill, fishingSkill, gatheringSkill].includes(skill);
}
