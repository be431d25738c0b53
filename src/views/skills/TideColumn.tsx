import { communitySkill } from "../../content/progression/ids";
import { pechughBayGatheringSpot } from "../../content/skills/ids";
import type { GatheringPlace } from "../../player/activity/activeSpot";
import { skillForId } from "../../player/levels/skills";
import { isSpotReached } from "../../rules/skills/page/isSpotReached";
import { currentTideState } from "../../rules/tides/tides";
import { openCard } from "../../state/pages/pages";
import { tones } from "../../text/colours";
import { percentText } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { Sign } from "../../ui/pictures/Sign";
import { useGame } from "../../ui/useGame";
import styles from "./TideColumn.module.css";

export function TideColumn({ spot }: { readonly spot: GatheringPlace }) {
  const isAtOpenBeach = useGame(() => spot.id === pechughBayGatheringSpot && isSpotReached(spot));
  return isAtOpenBeach && <Tide />;
}

/** How far the water has gone out, which makes the gathering faster, and the way to the coming tides. */
function Tide() {
  const percent = useGame(() => Math.trunc(100 * currentTideState().fallen));
  const isGoingOut = useGame(() => {
    const { minutesToNextTide, minutesSinceLastTide } = currentTideState();
    return minutesToNextTide < minutesSinceLastTide;
  });
  const sentence = isGoingOut
    ? "Tide is {}% to low tide, and the tide is going out."
    : "Tide is {}% to low tide, and the tide is coming in.";
  return (
    <div className={styles.column}>
      <LabeledIconButton
        sign="tide"
        label={translateText("show tide data")}
        colour={skillForId(communitySkill)?.colour}
        margins={[0, 0]}
        onTap={() => openCard("TideHelpView", "speedBonus")}
      />
      <span className="only-spoken">{translateText(sentence, percent)}</span>
      <span className={styles.level} style={{ color: tideLevelColour(percent) }} aria-hidden>
        <Sign name={isGoingOut ? "tideFalling" : "tideRising"} size="calc(3.4 * var(--h))" />
        {percentText(percent)}
      </span>
    </div>
  );
}

function tideLevelColour(percent: number) {
  if (percent > 50) return tones.good;
  return percent > 25 ? tones.fair : tones.bad;
}
