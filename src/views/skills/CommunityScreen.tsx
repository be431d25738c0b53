import { type RefObject, useRef, useState } from "react";
import { itemForId } from "../../catalogue/itemLookup";
import { nameOfItem } from "../../catalogue/itemNames";
import { recipeProduct } from "../../catalogue/recipeLookup";
import { communitySkill } from "../../content/progression/ids";
import type { BirdColourWeights } from "../../content/skills/types";
import { isGatheringPlace } from "../../player/activity/activeSpot";
import { getSpotWithOpenChooser } from "../../player/activity/openChooser";
import { chosenRecipe } from "../../player/activity/runningRecipe";
import { skillForId } from "../../player/levels/skills";
import { activeWorkplace } from "../../rules/skills/activity";
import {
  playCommunityRecipe,
  recipeOfTownWork,
  showTownWork,
  townCenter,
} from "../../rules/skills/communityRecipes";
import { nextStationUnlock } from "../../rules/skills/page/recipeChooser";
import {
  canOrderTownRecipe,
  isNextBuildingDue,
  isTownRecipeRunning,
  menteeInTraining,
  pressTownCategoryTab,
  pressTownChooser,
  townQuotaText,
  townRateText,
  townRecipe,
  townWorkplace,
} from "../../rules/skills/page/townPage";
import { unlockedSpotResources } from "../../rules/skills/spotResources";
import { translateText } from "../../text/translate";
import { useGame } from "../../ui/useGame";
import { CostInventorySwitcher } from "../recipes/CostInventorySwitcher";
import { RecipeCostPanel } from "../recipes/RecipeCostPanel";
import { InfrastructureProgressCard } from "../town/InfrastructureProgressCard";
import { ActivityControlBar } from "./ActivityControlBar";
import { CommunityChooser } from "./CommunityChooser";
import { FireLogPanel } from "./FireLogPanel";
import { MakeHowManyDialog } from "./MakeHowManyDialog";
import { MenteeGoal } from "./MenteeGoal";
import { RecipeCategoryTab } from "./RecipeCategoryTab";
import { ResourceChoices, ResourceSpotSummary } from "./ResourceSpotSummary";
import { SkillPage, SkillPageFoot, SkillPageScene } from "./SkillPage";
import { SpotResource } from "./SpotResource";
import { SpotScene } from "./SpotScene";
import { StationScene } from "./StationScene";
import { TownPlaceButtons } from "./TownPlaceButtons";
import type { RunningWork } from "./XpRateLine";

const birdsOverTown: BirdColourWeights = { black: 7, brown: 13, white: 1 };

/** The page of the town: what the player builds, whom they train, what they celebrate. */
export function CommunityScreen() {
  const center = townCenter();
  const place = useGame(townWorkplace);
  const rateText = useGame(townRateText);
  const work = useGame(townWork);
  const isRunning = useGame(isTownRecipeRunning);
  const unlock = useGame(() => nextStationUnlock(center));
  const mentee = useGame(menteeInTraining);
  const [asksHowMany, setAsksHowMany] = useState(false);
  const controls = useRef<HTMLDivElement>(null);
  const hasFire = !isGatheringPlace(place) && place.hasFire;
  return (
    <SkillPage skill={communitySkill}>
      <SkillPageScene
        before={!hasFire && <TownPlaceButtons places={["vote", "weir"]} />}
        after={!hasFire && <TownPlaceButtons places={["orchard", "bank"]} />}
      >
        {isGatheringPlace(place) ? (
          <SpotScene spot={place} />
        ) : (
          <StationScene station={place} birdColours={birdsOverTown} />
        )}
      </SkillPageScene>
      <SkillPageFoot
        skill={communitySkill}
        rateText={rateText}
        work={work && { ...work, onShow: isRunning ? undefined : showTownWork }}
        unlock={unlock}
        goal={mentee === undefined ? undefined : <MenteeGoal mentee={mentee} />}
        tab={<RecipeCategoryTab station={center} onTap={pressTownCategoryTab} />}
        recipe={<TownRecipe />}
        buttons={<TownControls hasFire={hasFire} onAskHowMany={() => setAsksHowMany(true)} />}
        settings={
          <>
            {hasFire && <FireLogPanel station={place} />}
            {"resources" in place && <ResourceChoices spot={place} />}
            {!isGatheringPlace(place) && <CostInventorySwitcher />}
          </>
        }
        ref={controls}
      />
      <OpenChooser above={controls} />
      {asksHowMany && (
        <MakeHowManyDialog
          recipe={chosenRecipe(center)}
          onChoose={(howMany) => playCommunityRecipe(townRecipe(), howMany)}
          onClose={() => setAsksHowMany(false)}
          above={controls}
        />
      )}
    </SkillPage>
  );
}

/** What the player does for the town, whatever the page shows. */
function townWork(): RunningWork | undefined {
  const recipe = recipeOfTownWork();
  const place = activeWorkplace();
  if (!recipe || !place) return undefined;
  return isGatheringPlace(place)
    ? { name: translateText(place.name), brings: unlockedSpotResources(place) }
    : { name: nameOfItem(recipeProduct(recipe)), brings: recipe.outputs.map(([item]) => item) };
}

interface TownControlsProps {
  readonly hasFire: boolean | undefined;
  readonly onAskHowMany: () => void;
}

function TownControls({ hasFire, onAskHowMany }: TownControlsProps) {
  const isRunning = useGame(isTownRecipeRunning);
  const canOrder = useGame(canOrderTownRecipe);
  const quota = useGame(townQuotaText);
  const isNextDue = useGame(isNextBuildingDue);
  return (
    <ActivityControlBar
      colour={skillForId(communitySkill)?.colour ?? ""}
      running={isRunning}
      startLabel="Start community recipe"
      stopLabel="Stop community recipe"
      chooserLabel="Choose community recipe"
      fixedHeight={false}
      noLeftInset
      neverShowCount={hasFire}
      caption={quota}
      highlightChooser={isNextDue}
      onStart={() => playCommunityRecipe(townRecipe())}
      onStartLongPress={canOrder && !isRunning ? onAskHowMany : undefined}
      onChoose={pressTownChooser}
    />
  );
}

/** What the work takes or brings. */
function TownRecipe() {
  const place = useGame(townWorkplace);
  const product = useGame(() => itemForId(recipeProduct(townRecipe())));
  if ("resource" in place) return <SpotResource spot={place} skill={communitySkill} />;
  if ("resources" in place) return <ResourceSpotSummary spot={place} />;
  if (product?.kind === "townBuilding") return <InfrastructureProgressCard building={product} />;
  return <RecipeCostPanel station={townCenter()} />;
}

function OpenChooser({ above }: { readonly above: RefObject<HTMLElement | null> }) {
  const isOpen = useGame(() => getSpotWithOpenChooser() === townCenter().id);
  return isOpen && <CommunityChooser above={above} />;
}
