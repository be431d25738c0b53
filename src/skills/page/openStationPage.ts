import { menteeCatarina, menteeLeif, menteeMateo, oolichan } from "../../items/data/ids";
import { closeChoosers } from "../../player/activity/openChooser";
import { bagsHoldItem } from "../../player/bags/bags";
import { isRecipeAvailable } from "../../player/knowledge/recipeAvailability";
import { hasAllStars } from "../../player/levels/menteeStars";
import { isPetUnlocked } from "../../player/levels/pets";
import { petOtto } from "../../progression/data/ids";
import { learnRecipe } from "../../progression/learnedRecipes";
import {
  cookedGeoduckRecipe,
  cookedGrunionRecipe,
  cookedOolichanRecipe,
  cookedShellfishRecipe,
  mapleSyrupRecipe,
} from "../../recipes/data/cooking";
import { lunarRingRecipe, shellseekersRingRecipe } from "../../recipes/data/crafting";
import {
  timberDummyTokenEasyRecipe,
  timberDummyTokenHardRecipe,
  timberDummyTokenNormalRecipe,
} from "../../recipes/data/enchanting";
import type { RecipeDefinition } from "../../recipes/types";
import { sessionOfGame } from "../../state/valueTable";
import { isOakLibraryBuilt } from "../../town/townBuildings";
import { cooksCampStation, craftCornerStation, enchantEnclaveStation, forestForgeStation } from "../data/ids";
import { hasGrunionCollectionUnlocked } from "../grunions";
import type { StationPage } from "../types";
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
