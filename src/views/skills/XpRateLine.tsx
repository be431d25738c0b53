import type { CSSProperties } from "react";
import type { ItemId } from "../../content/items/types";
import {
  communitySkill,
  cookingSkill,
  craftingSkill,
  fishingSkill,
  gatheringSkill,
} from "../../content/progression/ids";
import type { SkillId } from "../../content/progression/types";
import { isCommunityPlaySelected, isGatheringPlace } from "../../player/activity/activeSpot";
import { inventoryFullText } from "../../player/bags/bags";
import { pictureOfItem } from "../../player/knowledge/itemPictures";
import { skillForId } from "../../player/levels/skills";
import { estimateActivityFinishMillis } from "../../rules/settings/notifications/notificationEstimates";
import { activeWorkplace, activityPhase } from "../../rules/skills/activity";
import { remainingDailyQuota } from "../../rules/skills/dailyQuotas";
import { hasRoomForWork } from "../../rules/skills/roomForWork";
import { showMessage } from "../../state/notices";
import { getShowXpDurationAsAnHour, setShowXpDurationAsAnHour } from "../../state/values";
import { lightenColor } from "../../text/colours";
import { formatDurationCompact } from "../../text/formatDurations";
import { translateText } from "../../text/translate";
import { ProgressBarView } from "../../ui/bars/ProgressBarView";
import { Picture } from "../../ui/pictures/Picture";
import { Sign } from "../../ui/pictures/Sign";
import { useGame } from "../../ui/useGame";
import styles from "./XpRateLine.module.css";

/** Of a place that has more, the first ones. */
const mostPictures = 3;

/** What runs on a page, whatever the page shows. */
export interface RunningWork {
  /** In the player's language already. */
  readonly name: string;
  readonly brings: readonly ItemId[];
  /** Goes back to it, where the page shows something else. */
  readonly onShow?: () => void;
}

interface XpRateLineProps {
  readonly skill: SkillId;
  /** What an action or an hour brings of what the page shows, in the player's language. */
  readonly rateText: string;
  readonly work?: RunningWork;
}

/** The bar of the running action, and under it what the shown place or recipe brings. */
export function XpRateLine({ skill, rateText, work }: XpRateLineProps) {
  const perHour = useGame(getShowXpDurationAsAnHour);
  const isForTown = useGame(isCommunityPlaySelected) && work !== undefined && !work.onShow;
  const colour = skillForId(skill)?.colour ?? "#444444";
  const signColour = isBright(skill) ? colour : lightenColor(colour, 50);
  return (
    <div className={styles.line} style={{ "--colour": signColour } as CSSProperties}>
      {work ? (
        <WorkBar work={work} colour={colour} />
      ) : (
        <div className={styles.bar}>
          <ProgressBarView height={4} />
        </div>
      )}
      <button type="button" className={styles.rate} onClick={() => setShowXpDurationAsAnHour(!perHour)}>
        {isForTown && skill !== communitySkill && <TownSign />}
        {rateText}
        {perHour && <Sign name="perHour" className={styles.perHour} />}
      </button>
    </div>
  );
}

/** What a mentor does teaches Community, not the page's own skill. */
function TownSign() {
  const { name, iconFile } = skillForId(communitySkill) ?? {};
  return (
    <>
      <span className="only-spoken">{translateText(name ?? "")}</span>
      <Picture name={iconFile ?? ""} className={styles.town} />
    </>
  );
}

/** A tap leads back to the work; where that is shown already, it tells how long it can go on. */
function WorkBar({ work, colour }: { readonly work: RunningWork; readonly colour: string }) {
  const { name, brings, onShow } = work;
  const phase = useGame(activityPhase);
  const endsByItself = useGame(usesSomethingUp);
  const content = (
    <>
      <ProgressBarView phase={phase} colour={colour} height={4} />
      <span className={styles.work}>
        {onShow && <span className={styles.name}>{name}</span>}
        {brings.slice(0, mostPictures).map((item) => (
          <Picture key={item} name={pictureOfItem(item)} className={styles.product} />
        ))}
      </span>
    </>
  );
  if (!onShow && !endsByItself) return <div className={styles.bar}>{content}</div>;
  return (
    <button
      type="button"
      className={styles.bar}
      data-elsewhere={onShow ? "" : undefined}
      aria-label={
        onShow
          ? translateText("Now at work: {}. Tap to go back to it.", name)
          : translateText("Show how long it would take to use up all the reagents")
      }
      onClick={onShow ?? tellTimeLeft}
    >
      {content}
    </button>
  );
}

function tellTimeLeft() {
  const place = activeWorkplace();
  const isFull = place !== undefined && !hasRoomForWork(place);
  showMessage(
    isFull ? inventoryFullText() : formatDurationCompact(Math.max(0, estimateActivityFinishMillis())),
  );
}

/** Whether the running work ends once its reagents or the town's daily share are used up. */
function usesSomethingUp() {
  const place = activeWorkplace();
  return place !== undefined && (!isGatheringPlace(place) || remainingDailyQuota(place.id) !== undefined);
}

/** Whether the skill's colour is seen well on the dark page. */
function isBright(skill: SkillId) {
  return [craftingSkill, cookingSkill, fishingSkill, gatheringSkill].includes(skill);
}
