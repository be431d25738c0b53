import { type ComponentType, useEffect, useRef } from "react";
import type { GatheringPlace } from "../../player/activity/activeSpot";
import { countItemInInventory } from "../../player/bags/bags";
import { skillForId } from "../../player/levels/skills";
import { itemForId } from "../../records/itemLookup";
import { getItemDisplayName } from "../../records/itemNames";
import { getSkillXp } from "../../state/values";
import { formatNumberForLocale } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { ItemCountChip } from "../../ui/pictures/ItemCountChip";
import { preloadPictures } from "../../ui/pictures/Picture";
import { useGame } from "../../ui/useGame";
import { spotAfter } from "../page/cycleSpot";
import { isSpotReached } from "../page/isSpotReached";
import { nextGatheringUnlock } from "../page/nextUnlock";
import { holdSwitcher, pressSwitcher } from "../page/pressSwitcher";
import { picturesOfScenes } from "../page/sceneOfSpot";
import { shownSpot, showSpotAtWork, spotAtWork } from "../page/shownSpots";
import { spotRateText } from "../page/spotRateText";
import { unlockedSpotResources } from "../spotResources";
import { toggleSkillAction } from "../startWork";
import type { GatheringPage, GatheringPart, SingleResourceSpot } from "../types";
import { ActivityControlBar } from "./ActivityControlBar";
import { GatheringChoosers } from "./GatheringChoosers";
import styles from "./GatheringScreen.module.css";
import { GrunionSwitch } from "./GrunionSwitch";
import { MapleSapBucket } from "./MapleSapBucket";
import { ResourceSpotSummary } from "./ResourceSpotSummary";
import { Sawmill } from "./Sawmill";
import { SkillPage, SkillPageControls, SkillPageHalves } from "./SkillPage";
import { SpotScene } from "./SpotScene";
import { TideColumn } from "./TideColumn";
import { ToolTab } from "./ToolTab";
import { type RunningWork, XpRateLine } from "./XpRateLine";

const parts: Readonly<Record<GatheringPart, ComponentType<{ readonly spot: GatheringPlace }>>> = {
  mapleSapBucket: MapleSapBucket,
  sawmill: Sawmill,
  tide: TideColumn,
  grunionSwitch: GrunionSwitch,
};

/** The page of a skill that gathers: one place after the other, and what can be done there. */
export function GatheringScreen({ page }: { readonly page: GatheringPage }) {
  const { skill, tool } = page;
  const spot = useGame(() => shownSpot(page));
  const working = useGame(() => spotAtWork(page));
  const isActive = working === spot;
  const rateText = useGame(() => spotRateText(spot));
  const unlock = useGame(() => nextGatheringUnlock(page));
  const next = useGame(() => spotAfter(page, spot));
  // The next place appears at once when the player goes on.
  useEffect(() => preloadPictures(next ? picturesOfScenes([next]) : []), [next]);
  const controls = useRef<HTMLDivElement>(null);
  const workAt = (place: GatheringPlace): RunningWork => ({
    name: translateText(place.name),
    brings: unlockedSpotResources(place),
    onShow: isActive ? undefined : () => showSpotAtWork(page),
  });
  return (
    <SkillPage skill={skill}>
      <div className={styles.scene}>
        <Part name={page.beforePicture} spot={spot} />
        <div className={styles.middle}>
          <SpotScene spot={spot} />
        </div>
        <Part name={page.afterPicture} spot={spot} />
      </div>
      <XpRateLine skill={skill} rateText={rateText} work={working && workAt(working)} />
      <SkillPageHalves skill={skill} unlock={unlock}>
        <ToolTab skill={skill} tool={tool} />
      </SkillPageHalves>
      <SkillPageControls
        ref={controls}
        buttons={
          <>
            <SpotControls page={page} spot={spot} isActive={isActive} />
            <Part name={page.underControls} spot={spot} />
          </>
        }
      >
        {"resource" in spot ? <SpotResource spot={spot} /> : <ResourceSpotSummary spot={spot} />}
      </SkillPageControls>
      <GatheringChoosers page={page} above={controls} />
    </SkillPage>
  );
}

function Part({ name, spot }: { readonly name?: GatheringPart; readonly spot: GatheringPlace }) {
  const View = name && parts[name];
  return <div className={styles.part}>{View && <View spot={spot} />}</div>;
}

interface SpotControlsProps {
  readonly page: GatheringPage;
  readonly spot: GatheringPlace;
  readonly isActive: boolean;
}

function SpotControls({ page, spot, isActive }: SpotControlsProps) {
  const colour = skillForId(page.skill)?.colour ?? "";
  const isBeginner = useGame(() => getSkillXp(page.skill) < 1);
  return (
    <ActivityControlBar
      colour={colour}
      running={isActive}
      startLabel={page.startLabel}
      stopLabel={page.stopLabel}
      chooserLabel={page.chooserLabel}
      fixedHeight={false}
      noLeftInset
      highlightStart={isBeginner && colour}
      onStart={() => toggleSkillAction(spot, { isRunning: isActive })}
      onChoose={() => pressSwitcher(page)}
      onChooserLongPress={() => holdSwitcher(page)}
    />
  );
}

function SpotResource({ spot }: { readonly spot: SingleResourceSpot }) {
  const count = useGame(() => countItemInInventory(spot.resource));
  const isOpen = useGame(() => isSpotReached(spot));
  const item = itemForId(spot.resource);
  return (
    <ItemCountChip
      item={spot.resource}
      count={count}
      tileColour={skillForId(spot.skill)?.colour}
      locked={!isOpen}
      label={translateText(
        "{}. {} in inventory.",
        item ? getItemDisplayName(item) : "",
        formatNumberForLocale(count),
      )}
      details={{ showRequiredLevel: true }}
    />
  );
}
