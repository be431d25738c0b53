import { largeBag } from "../../content/items/ids";
import { copperAxeRecipe, largeBagRecipe } from "../../content/recipes/crafting";
import { craftCornerStation } from "../../content/skills/ids";
import { allStations } from "../../content/skills/stations";
import { setActiveSpot } from "../../player/activity/activeSpot";
import { setChosenRecipe } from "../../player/activity/runningRecipe";
import { bagInSlot } from "../../player/bags/bagContents";
import { activeBagSlots } from "../../player/bags/bagSlots";
import { addItemStackToInventory, packStartItems, removeFromBag } from "../../player/bags/bags";
import { showItems } from "../../player/knowledge/itemAmounts";
import { getRecipeInputs } from "../../player/knowledge/recipeAmounts";
import {
  currentTutorialStep,
  isStoryTutorialStep,
  setTutorialStep,
} from "../../player/knowledge/tutorialStep";
import { setCurrentPage } from "../../state/pages/pages";
import { recordFirstRunMetric } from "../../state/recordFirstRunMetric";

/** Cora gives what the first bag is made of. */
export function grantBagMaterials() {
  for (const [item, count] of getRecipeInputs(largeBagRecipe)) {
    if (addItemStackToInventory([item, count])) showItems(count, item, { text: String(count) });
  }
}

/** Takes back what the lesson gave, so that nobody collects it by starting over. */
function takeBackBagMaterials() {
  const bag = bagInSlot(activeBagSlots()[0]?.id ?? 0);
  if (!bag) return;
  removeFromBag(bag, [largeBag, 10], { force: true });
  for (const [item] of getRecipeInputs(largeBagRecipe)) removeFromBag(bag, [item, 100], { force: true });
}

/** Whoever left in the middle of the lesson begins it anew, with all that it takes. */
export function loadTutorial() {
  const step = currentTutorialStep();
  if (step === "completed") return;
  takeBackBagMaterials();
  if (step === "unstarted" || isStoryTutorialStep(step)) return;
  setTutorialStep("select_skills_menu");
  // The lesson begins with the tools and leads to the bags.
  chooseAxeToCraft();
  setActiveSpot(undefined);
  setCurrentPage("inventory");
  for (const stack of getRecipeInputs(largeBagRecipe)) addItemStackToInventory(stack);
}

export function chooseAxeToCraft() {
  const corner = allStations.find(({ id }) => id === craftCornerStation);
  if (corner) setChosenRecipe(corner, copperAxeRecipe);
}

export function completeTutorial() {
  setTutorialStep("completed");
  packStartItems();
  recordFirstRunMetric("tutorial_completed");
}

export function skipTutorial() {
  takeBackBagMaterials();
  completeTutorial();
}
