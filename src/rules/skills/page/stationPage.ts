import { isSameRecipe } from "../../../catalogue/recipeLookup";
import type { TutorialStep } from "../../../content/help/types";
import { largeBagRecipe } from "../../../content/recipes/crafting";
import { craftCornerStation } from "../../../content/skills/ids";
import type { Station } from "../../../content/skills/types";
import { isCommunityPlaySelected } from "../../../player/activity/activeSpot";
import { closeChoosers, toggleChooser } from "../../../player/activity/openChooser";
import { chosenRecipe, runningRecipe } from "../../../player/activity/runningRecipe";
import { currentTutorialStep, setTutorialStep } from "../../../player/knowledge/tutorialStep";
import { showMessage } from "../../../state/notices";
import { setHasSeenInventoryCostSwitcher } from "../../../state/values";
import { translateText } from "../../../text/translate";
import { toggleStationAction } from "../startWork";
import { actionDurationText, formatXpRate } from "../xpRates";
import { getShowingInventory, setShowingInventory } from "./openStationPage";
import { cycleCategory } from "./shownRecipes";

/** Whether what the page shows is what the player makes. */
export function isChosenRecipeRunning(station: Station) {
  return isSameRecipe(runningRecipe(station), chosenRecipe(station));
}

/** The bag of the first lesson is made whatever the player's level. */
function isLessonsBag(station: Station) {
  const step = currentTutorialStep();
  return (step === "craft_bag" || step === "select_inventory") && chosenRecipe(station) === largeBagRecipe;
}

/** What the chosen recipe brings; in the first lesson only how long it takes. */
export function stationXpRateText(station: Station) {
  if (isLessonsBag(station)) return actionDurationText(station);
  // Who makes it for the town learns what that teaches.
  return formatXpRate(station, { isMentoring: isCommunityPlaySelected() && isChosenRecipeRunning(station) });
}

/** The page's start button, or an order for so many. */
export function pressStationStart(station: Station, howMany?: number) {
  toggleStationAction(station, { ignoresLevel: isLessonsBag(station), howMany });
  closeChoosers();
}

export function pressRecipeChooser(station: Station) {
  const isAskedFor = currentTutorialStep() === "open_item_menu";
  toggleChooser(station.id);
  if (isAskedFor) setTutorialStep("select_bag");
}

export function pressCategoryTab(station: Station) {
  const next = cycleCategory(station);
  if (currentTutorialStep() === "cycle_to_containers" && next?.id === "containers") {
    setTutorialStep("open_item_menu");
  }
  closeChoosers();
}

/** Switches the numbers of a recipe between what it takes and what the player holds. */
export function onCostInventoryTap() {
  const wasShowingInventory = getShowingInventory();
  showMessage(translateText(wasShowingInventory ? "show cost" : "show inventory"));
  // Whoever is led through the first steps looks at what the lesson is about.
  if (currentTutorialStep() === "completed") setShowingInventory(!wasShowingInventory);
  setHasSeenInventoryCostSwitcher(true);
  closeChoosers();
}

type StationControl = "help" | "category" | "buttons";

const stepsOfControls: Readonly<Record<StationControl, readonly TutorialStep[]>> = {
  help: [],
  category: ["cycle_to_containers"],
  buttons: ["open_item_menu", "craft_bag"],
};

/** Whether the first lesson leaves a control of the crafting page to the player. */
export function isControlUsable(station: Station, control: StationControl) {
  const step = currentTutorialStep();
  return step === "completed" || station.id !== craftCornerStation || stepsOfControls[control].includes(step);
}
