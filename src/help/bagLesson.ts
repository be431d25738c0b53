import { bagInSlot } from "../inventory/bagContents";
import { activeBagSlots } from "../inventory/bagSlots";
import { addItemStackToInventory, addOneItemToInventory, removeFromBag } from "../inventory/bags";
import { hasteTea, largeBag, redFirLogs } from "../items/data/ids";
import { itemForId } from "../items/itemLookup";
import { getItemImageFile } from "../items/itemPictures";
import { copperAxeRecipe, largeBagRecipe } from "../recipes/data/crafting";
import { getRecipeInputs } from "../recipes/recipeAmounts";
import { setCurrentPage } from "../shell/pages";
import { setActiveSpot } from "../skills/activeSpot";
import { craftCornerStation } from "../skills/data/ids";
import { allStations } from "../skills/data/stations";
import { setChosenRecipe } from "../skills/runningRecipe";
import { showMessage } from "../state/notices";
import { recordFirstRunMetric } from "./recordFirstRunMetric";
import { currentTutorialStep, isStoryTutorialStep, setTutorialStep } from "./tutorialStep";

/** Cora gives what the first bag is made of. */
export function grantBagMaterials() {
  for (const stack of getRecipeInputs(largeBagRecipe)) {
    const item = itemForId(stack[0]);
    if (!item || !addItemStackToInventory(stack)) continue;
    showMessage(String(stack[1]), { image: getItemImageFile(item) });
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
  addOneItemToInventory(redFirLogs);
  addOneItemToInventory(hasteTea);
  recordFirstRunMetric("tutorial_completed");
}

export function skipTutorial() {
  takeBackBagMaterials();
  completeTutorial();
}
