import { itemForId } from "../../catalogue/itemLookup";
import { grunion } from "../../content/items/ids";
import { gatheringSkill } from "../../content/progression/ids";
import { pechughBayGatheringSpot } from "../../content/skills/ids";
import type { GatheringPlace } from "../../player/activity/activeSpot";
import { skillForId } from "../../player/levels/skills";
import { hasGrunionCollectionUnlocked, onGrunionToggleTap } from "../../rules/skills/grunions";
import { getCollectGrunionsWhenAvailable } from "../../state/values";
import { translateText } from "../../text/translate";
import { ToggleSwitch } from "../../ui/buttons/ToggleSwitch";
import { Picture } from "../../ui/pictures/Picture";
import { useGame } from "../../ui/useGame";
import styles from "./GrunionSwitch.module.css";

/** Whether the player gathers grunions at the bay while the water is high enough for them. */
export function GrunionSwitch({ spot }: { readonly spot: GatheringPlace }) {
  const isUnlocked = useGame(hasGrunionCollectionUnlocked);
  const isOn = useGame(getCollectGrunionsWhenAvailable);
  if (spot.id !== pechughBayGatheringSpot || !isUnlocked) return null;
  const colour = skillForId(gatheringSkill)?.colour ?? "";
  const setting = translateText(isOn ? "ON" : "OFF");
  return (
    <div className={styles.panel}>
      <ToggleSwitch
        label={translateText("Collect grunions when available. Currently set to: {}", setting)}
        value={isOn}
        colours={{
          knobOff: "#888888",
          trackOff: "#25252580",
          knobOn: colour,
          trackOn: `${colour}80`,
        }}
        onChanged={onGrunionToggleTap}
      />
      <Picture name={itemForId(grunion)?.imageFile ?? ""} className={styles.picture} />
    </div>
  );
}
