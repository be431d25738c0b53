import { type ComponentType, useEffect, useRef } from "react";
import type { GatheringPage, GatheringPart } from "../../content/skills/types";
import type { GatheringPlace } from "../../player/activity/activeSpot";
import { skillForId } from "../../player/levels/skills";
import { spotAfter } from "../../rules/skills/page/cycleSpot";
import { nextGatheringUnlock } from "../../rules/skills/page/nextUnlock";
import { holdSwitcher, pressSwitcher } from "../../rules/skills/page/pressSwitcher";
import { picturesOfScenes } from "../../rules/skills/page/sceneOfSpot";
import { shownSpot, showSpotAtWork, spotAtWork } from "../../rules/skills/page/shownSpots";
import { spotRateText } from "../../rules/skills/page/spotRateText";
import { unlockedSpotResources } from "../../rules/skills/spotResources";
import { toggleSkillAction } from "../../rules/skills/startWork";
import { getSkillXp } from "../../state/values";
import { translateText } from "../../text/translate";
import { preloadPictures } from "../../ui/pictures/Picture";
import { useGame } from "../../ui/useGame";
import { ActivityControlBar } from "./ActivityControlBar";
import { GatheringChoosers } from "./GatheringChoosers";
import { GrunionSwitch } from "./GrunionSwitch";
import { MapleSapBucket } from "./MapleSapBucket";
import { ResourceChoices, ResourceSpotSummary } from "./ResourceSpotSummary";
import { Sawmill } from "./Sawmill";
import { SkillPage, SkillPageFoot, SkillPageScene } from "./SkillPage";
import { SpotResource } from "./SpotResource";
import { SpotScene } from "./SpotScene";
import { TideColumn } from "./TideColumn";
import { ToolTab } from "./ToolTab";
import type { RunningWork } from "./XpRateLine";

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
  useEffect(() => preloadPictures(() => (next ? picturesOfScenes([next]) : [])), [next]);
  const controls = useRef<HTMLDivElement>(null);
  const workAt = (place: GatheringPlace): RunningWork => ({
    name: translateText(place.name),
    brings: unlockedSpotResources(place),
    onShow: isActive ? undefined : () => showSpotAtWork(page),
  });
  return (
    <SkillPage skill={skill}>
      <SkillPageScene
        before={<Part name={page.beforePicture} spot={spot} />}
        after={<Part name={page.afterPicture} spot={spot} />}
      >
        <SpotScene spot={spot} />
      </SkillPageScene>
      <SkillPageFoot
        skill={skill}
        rateText={rateText}
        work={working && workAt(working)}
        unlock={unlock}
        tab={<ToolTab skill={skill} tool={tool} />}
        recipe={"resource" in spot ? <SpotResource spot={spot} /> : <ResourceSpotSummary spot={spot} />}
        buttons={<SpotControls page={page} spot={spot} isActive={isActive} />}
        settings={"resources" in spot && <ResourceChoices spot={spot} />}
        ref={controls}
      />
      <GatheringChoosers page={page} above={controls} />
    </SkillPage>
  );
}

function Part({ name, spot }: { readonly name?: GatheringPart; readonly spot: GatheringPlace }) {
  const View = name && parts[name];
  return View ? <View spot={spot} /> : null;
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
