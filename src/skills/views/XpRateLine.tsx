import type { CSSProperties } from "react";
import { isGatheringPlace } from "../../player/activity/activeSpot";
import { skillForId } from "../../player/levels/skills";
import { cookingSkill, craftingSkill, fishingSkill, gatheringSkill } from "../../progression/data/ids";
import { estimateActivityFinishMillis } from "../../shell/notifications/notificationEstimates";
import { showMessage } from "../../state/notices";
import { getShowXpDurationAsAnHour, setShowXpDurationAsAnHour } from "../../state/values";
import { lightenColor } from "../../text/colours";
import { formatDurationCompact } from "../../text/formatDurations";
import { translateText } from "../../text/translate";
import { ProgressBarView } from "../../ui/bars/ProgressBarView";
import { Sign } from "../../ui/pictures/Sign";
import { useGame } from "../../ui/useGame";
import { activeWorkplace, activityPhase } from "../activity";
import { remainingDailyQuota } from "../dailyQuotas";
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
  const perHour = useGame(getShowXpDurationAsAnHour);
  const colour = skillForId(skill)?.colour ?? "#444444";
  const signColour = isBright(skill) ? colour : lightenColor(colour, 50);
  return (
    <div className={styles.line} style={{ "--colour": signColour } as CSSProperties}>
      <ActivityBar colour={colour} isActive={isActive} />
      <button type="button" className={styles.rate} onClick={() => setShowXpDurationAsAnHour(!perHour)}>
        {rateText}
        {perHour && <Sign name="perHour" className={styles.perHour} />}
      </button>
    </div>
  );
}

/** Tells on a tap how long the work can go on, where that has an end. */
function ActivityBar({ colour, isActive }: { readonly colour: string; readonly isActive: boolean }) {
  const phase = useGame(activityPhase);
  const endsByItself = useGame(usesSomethingUp) && isActive;
  const bar = <ProgressBarView phase={isActive ? phase : undefined} colour={colour} height={5} />;
  if (!endsByItself) return <div className={styles.bar}>{bar}</div>;
  return (
    <button
      type="button"
      className={styles.bar}
      aria-label={translateText("Show how long it would take to use up all the reagents")}
      onClick={() => showMessage(formatDurationCompact(Math.max(0, estimateActivityFinishMillis())))}
    >
      {bar}
    </button>
  );
}

/** Whether the running work ends once its reagents or the town's daily share are used up. */
function usesSomethingUp() {
  const place = activeWorkplace();
  return place !== undefined && (!isGatheringPlace(place) || remainingDailyQuota(place.id) !== undefined);
}

/** Whether the skill's colour is seen well on the dark page. */
function isBright(skill: number) {
  return [craftingSkill, cookingSkill, fishingSkill, gatheringSkill].includes(skill);
}
