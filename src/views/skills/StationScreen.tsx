import { type RefObject, useRef, useState } from "react";
import { nameOfItem } from "../../catalogue/itemNames";
import { recipeMakesCore, recipeProduct } from "../../catalogue/recipeLookup";
import type { RecipeDefinition } from "../../content/recipes/types";
import type { Station, StationPage } from "../../content/skills/types";
import {
  closeChoosers,
  getSlotWithOpenChooser,
  getSpotWithOpenChooser,
} from "../../player/activity/openChooser";
import { chosenRecipe, runningRecipe, setChosenRecipe } from "../../player/activity/runningRecipe";
import { stationForId } from "../../player/activity/stations";
import { getRecipeOutputs } from "../../player/knowledge/recipeAmounts";
import { skillForId } from "../../player/levels/skills";
import { getOfferingChooserOpen } from "../../rules/skills/page/chooseOffering";
import { nextStationUnlock } from "../../rules/skills/page/recipeChooser";
import {
  isChosenRecipeRunning,
  isControlUsable,
  pressRecipeChooser,
  pressStationStart,
  stationXpRateText,
} from "../../rules/skills/page/stationPage";
import { EquipmentChooser } from "../../ui/overlays/EquipmentChooser";
import { useGame } from "../../ui/useGame";
import { CostInventorySwitcher } from "../recipes/CostInventorySwitcher";
import { RecipeChooserPanel } from "../recipes/RecipeChooserPanel";
import { RecipeCostPanel } from "../recipes/RecipeCostPanel";
import { ActivityControlBar } from "./ActivityControlBar";
import { FireLogPanel } from "./FireLogPanel";
import { MakeHowManyDialog } from "./MakeHowManyDialog";
import { OfferingChooser } from "./OfferingChooser";
import { OfferingPanel } from "./OfferingPanel";
import { RecipeCategoryTab } from "./RecipeCategoryTab";
import { SkillPage, SkillPageFoot } from "./SkillPage";
import { StationScene } from "./StationScene";
import { ToolTab } from "./ToolTab";
import type { RunningWork } from "./XpRateLine";

/** The page of a skill that makes things: its place, the chosen recipe, and what that takes. */
export function StationScreen({ page }: { readonly page: StationPage }) {
  const station = stationForId(page.station);
  const { skill } = station;
  const running = useGame(() => runningRecipe(station));
  const isShown = useGame(() => isChosenRecipeRunning(station));
  const rateText = useGame(() => stationXpRateText(station));
  const unlock = useGame(() => nextStationUnlock(station));
  const isOffering = useGame(() => recipeMakesCore(chosenRecipe(station)));
  const [asksHowMany, setAsksHowMany] = useState(false);
  const controls = useRef<HTMLDivElement>(null);
  const workOn = (recipe: RecipeDefinition): RunningWork => ({
    name: nameOfItem(recipeProduct(recipe)),
    brings: getRecipeOutputs(recipe).map(([item]) => item),
    onShow: isShown ? undefined : () => setChosenRecipe(station, recipe),
  });
  return (
    <SkillPage skill={skill}>
      <StationScene station={station} birdColours={page.birdColours} />
      <SkillPageFoot
        skill={skill}
        rateText={rateText}
        work={running && workOn(running)}
        unlock={unlock}
        tab={page.tool ? <ToolTab skill={skill} tool={page.tool} /> : <RecipeCategoryTab station={station} />}
        recipe={isOffering ? <OfferingPanel station={station} /> : <RecipeCostPanel station={station} />}
        buttons={
          <StationControls
            page={page}
            station={station}
            isOffering={isOffering}
            onAskHowMany={() => setAsksHowMany(true)}
          />
        }
        settings={
          <>
            {station.hasFire && <FireLogPanel station={station} />}
            <CostInventorySwitcher />
          </>
        }
        ref={controls}
      />
      <StationChoosers page={page} station={station} above={controls} />
      {asksHowMany && (
        <MakeHowManyDialog
          recipe={chosenRecipe(station)}
          onChoose={(howMany) => pressStationStart(station, howMany)}
          onClose={() => setAsksHowMany(false)}
          above={controls}
        />
      )}
    </SkillPage>
  );
}

interface StationViewProps {
  readonly page: StationPage;
  readonly station: Station;
}

interface StationControlsProps extends StationViewProps {
  readonly isOffering: boolean;
  readonly onAskHowMany: () => void;
}

function StationControls({ page, station, isOffering, onAskHowMany }: StationControlsProps) {
  const isRunning = useGame(() => isChosenRecipeRunning(station));
  const isUsable = useGame(() => isControlUsable(station, "buttons"));
  return (
    <span inert={!isUsable}>
      <ActivityControlBar
        colour={skillForId(station.skill)?.colour ?? ""}
        running={isRunning}
        startLabel={page.startLabel}
        stopLabel={page.stopLabel}
        chooserLabel={page.chooserLabel}
        fixedHeight={false}
        noLeftInset
        alwaysShowCount={isOffering}
        guides={{ start: "craft_bag", chooser: "open_item_menu" }}
        onStart={() => pressStationStart(station)}
        onStartLongPress={isRunning ? undefined : onAskHowMany}
        onChoose={() => pressRecipeChooser(station)}
      />
    </span>
  );
}

interface StationChoosersProps extends StationViewProps {
  readonly above: RefObject<HTMLElement | null>;
}

/** The menus that can lie over a page: of recipes, of tools, of what to offer. */
function StationChoosers({ page, station, above }: StationChoosersProps) {
  const isRecipeChooserOpen = useGame(() => getSpotWithOpenChooser() === station.id);
  const slot = useGame(getSlotWithOpenChooser);
  const isOfferingChooserOpen = useGame(getOfferingChooserOpen);
  return (
    <>
      {isRecipeChooserOpen && <RecipeChooserPanel page={page} station={station} above={above} />}
      {slot !== undefined && slot === page.tool?.slot && (
        <EquipmentChooser
          slot={slot}
          colour={skillForId(station.skill)?.colour ?? ""}
          above={above}
          onEquipped={closeChoosers}
          onClose={closeChoosers}
        />
      )}
      {isOfferingChooserOpen && <OfferingChooser />}
    </>
  );
}
