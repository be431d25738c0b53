import { recipeProduct } from "../../catalogue/recipeLookup";
import { allStations } from "../../content/skills/stations";
import { setActiveSpot } from "../../player/activity/activeSpot";
import { tellSetback } from "../../player/activity/awayTally";
import {
  chosenRecipe,
  runningRecipe,
  setChosenRecipe,
  setRunningRecipe,
} from "../../player/activity/runningRecipe";
import { defaultRecipe } from "../../player/activity/stations";
import { pictureOfItem } from "../../player/knowledge/itemPictures";
import { isRecipeAvailable } from "../../player/knowledge/recipeAvailability";
import { noticeInterval } from "../../state/notices";
import { translateText } from "../../text/translate";

/** Without the teaching or legacy that opened it nothing more is made of a recipe, and no station shows it. */
export function leaveClosedRecipes() {
  for (const station of allStations) {
    const running = runningRecipe(station);
    if (running && !isRecipeAvailable(running)) {
      setActiveSpot(undefined);
      setRunningRecipe(undefined);
      const image = pictureOfItem(recipeProduct(running));
      // What the player has paid is read first.
      tellSetback({ text: translateText("prerequisites not met"), image }, noticeInterval);
    }
    if (!isRecipeAvailable(chosenRecipe(station))) setChosenRecipe(station, defaultRecipe(station));
  }
}
