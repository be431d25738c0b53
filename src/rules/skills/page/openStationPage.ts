import { menteeCatarina, menteeLeif, menteeMateo, oolichan } from "../../../content/items/ids";
import { petOtto } from "../../../content/progression/ids";
import {
  cookedGeoduckRecipe,
  cookedGrunionRecipe,
  cookedOolichanRecipe,
  cookedShellfishRecipe,
  mapleSyrupRecipe,
} from "../../../content/recipes/cooking";
import { lunarRingRecipe, shellseekersRingRecipe } from "../../../content/recipes/crafting";
import {
  timberDummyTokenEasyRecipe,
  timberDummyTokenHardRecipe,
  timberDummyTokenNormalRecipe,
} from "../../../content/recipes/enchanting";
import type { RecipeDefinition } from "../../../content/recipes/types";
import {
  cooksCampStation,
  craftCornerStation,
  enchantEnclaveStation,
  forestForgeStation,
} from "../../../content/skills/ids";
import type { StationPage } from "../../../content/skills/types";
import { closeChoosers } from "../../../player/activity/openChooser";
import { bagsHoldItem } from "../../../player/bags/bags";
import { isRecipeAvailable } from "../../../player/knowledge/recipeAvailability";
import { hasAllStars } from "../../../player/levels/menteeStars";
import { isPetUnlocked } from "../../../player/levels/pets";
import { sessionOfGame } from "../../../state/sessionValues";
import { learnRecipe } from "../../progression/learnedRecipes";
import { isOakLibraryBuilt } from "../../town/townBuildings";
import { hasGrunionCollectionUnlocked } from "../grunions";
import { setOfferingChooserOpen } from "./chooseOffering";
import { tellOfSilver } from "./openGatheringPage";

/** Whether the numbers of a recipe say how many the player holds, not how many it takes. */
export const [getShowingInventory, setShowingInventory] = sessionOfGame(true);

/** Recipes that are learned without a page, each as soon as its condition holds. */
const recipesToLearn: {
  readonly [station: number]: readonly (readonly [RecipeDefinition, isMet: () => boolean])[];
} = {
  [cooksCampStation]: [
    [cookedShellfishRecipe, () => isPetUnlocked(petOtto)],
    [cookedGeoduckRecipe, isOakLibraryBuilt],
    [cookedOolichanRecipe, () => bagsHoldItem(oolichan)],
    [mapleSyrupRecipe, () => hasAllStars(menteeCatarina)],
    [cookedGrunionRecipe, hasGrunionCollectionUnlocked],
  ],
  [craftCornerStation]: [
    [shellseekersRingRecipe, () => hasAllStars(menteeMateo)],
    [lunarRingRecipe, () => hasAllStars(menteeMateo)],
  ],
  [enchantEnclaveStation]: [
    [timberDummyTokenEasyRecipe, () => hasAllStars(menteeLeif)],
    [timberDummyTokenNormalRecipe, () => hasAllStars(menteeLeif)],
    [timberDummyTokenHardRecipe, () => hasAllStars(menteeLeif)],
  ],
};

/** Before the player chooses among a station's recipes, those are learned whose condition holds. */
export function learnWhatWasMet(station: number | undefined) {
  for (const [recipe, isMet] of recipesToLearn[station ?? -1] ?? []) {
    if (!isRecipeAvailable(recipe) && isMet()) learnRecipe(recipe, false);
  }
}

/** What happens when the player comes to a page. */
export function openStationPage({ station }: StationPage) {
  closeChoosers();
  setOfferingChooserOpen(false);
  setShowingInventory(true);
  learnWhatWasMet(station);
  if (station === forestForgeStation) tellOfSilver();
}
