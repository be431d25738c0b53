import { itemForId } from "../../catalogue/itemLookup";
import { isSameRecipe, recipeProduct } from "../../catalogue/recipeLookup";
import { apple, seaweed } from "../../content/items/ids";
import { forageItems, logItemsSet, oreItems, rawFishItems } from "../../content/items/itemSets";
import type { ItemId } from "../../content/items/types";
import { communitySkill } from "../../content/progression/ids";
import type { RecipeDefinition } from "../../content/recipes/types";
import { townCenterStation, townOrchardSpot, townWeirSpot } from "../../content/skills/ids";
import { fishingSpots, gatheringSpots, miningSpots, woodcuttingSpots } from "../../content/skills/spots";
import { allStations, townPlaces } from "../../content/skills/stations";
import type { Station } from "../../content/skills/types";
import {
  activeSpot,
  type GatheringPlace,
  isCombatLocation,
  isCommunityPlaySelected,
  isGatheringPlace,
  spotForId,
} from "../../player/activity/activeSpot";
import { pickCategory } from "../../player/activity/pickedCategories";
import {
  chosenRecipe,
  recipeWithoutInputs,
  runningRecipe,
  setChosenRecipe,
} from "../../player/activity/runningRecipe";
import { stationForId, stationRecipes } from "../../player/activity/stations";
import { showMessage } from "../../state/notices";
import { menteeForItem } from "../town/mentoring/mentees";
import { quotaRefusal } from "./dailyQuotas";
import { shownCategory } from "./page/shownRecipes";
import { currentSpotResources } from "./spotResources";
import { toggleSkillAction, toggleStationAction } from "./startWork";

/** The day's work at the Town Weir and at the Town Orchard, told apart by what they bring. */
export const weirRecipe = () => recipeWithoutInputs(seaweed);
export const orchardRecipe = () => recipeWithoutInputs(apple);

export function townCenter() {
  return stationForId(townCenterStation);
}

/** Whether both recipes make the same items, however many. */
export function sameOutputItems(one: RecipeDefinition, other: RecipeDefinition) {
  const items = [one, other].map(({ outputs }) => new Set(outputs.map(([item]) => item)));
  const [first = new Set(), second = new Set()] = items;
  return first.size === second.size && [...first].every((item) => second.has(item));
}

const placesOfResources: readonly (readonly [items: readonly ItemId[], spots: readonly GatheringPlace[]])[] =
  [
    [logItemsSet, woodcuttingSpots],
    [oreItems, miningSpots],
    [rawFishItems, fishingSpots],
    [forageItems, gatheringSpots],
  ];

/** Where a community recipe is made; nothing when no place is known for it. */
export function spotForRecipe(recipe: RecipeDefinition): GatheringPlace | Station | undefined {
  const product = recipeProduct(recipe);
  if (product === undefined) return undefined;
  if (sameOutputItems(recipe, weirRecipe())) return placeOfWork(townWeirSpot);
  if (sameOutputItems(recipe, orchardRecipe())) return placeOfWork(townOrchardSpot);
  if (itemForId(product)?.skill === undefined) return undefined;
  const places = placesOfResources.filter(([items]) => items.includes(product)).flatMap(([, spots]) => spots);
  return (
    places.find((spot) => currentSpotResources(spot).includes(product)) ??
    allStations.find((station) => stationRecipes(station).includes(recipe))
  );
}

function placeOfWork(id: number) {
  const spot = spotForId(id);
  return isCombatLocation(spot) ? undefined : spot;
}

/** The mentee who is trained while the recipe runs. */
export function menteeForRecipe(recipe: RecipeDefinition) {
  const product = itemForId(recipeProduct(recipe));
  return product?.skill === undefined ? undefined : menteeForItem(product.id);
}

/** Whether the running activity is work for the town. */
export function isCommunityActive() {
  return townPlaces.includes(activeSpot()?.id ?? -1) || isCommunityPlaySelected();
}

/** What the Community page shows for the running work; nothing while the player works for nobody else. */
export function recipeOfTownWork(): RecipeDefinition | undefined {
  const spot = activeSpot();
  if (!spot || isCombatLocation(spot) || !isCommunityActive()) return undefined;
  if (!isGatheringPlace(spot)) return runningRecipe(spot);
  if (spot.id === townWeirSpot) return weirRecipe();
  if (spot.id === townOrchardSpot) return orchardRecipe();
  // Where there are several resources, it is the one that the player has chosen.
  const chosen = chosenRecipe(townCenter());
  if (spotForRecipe(chosen)?.id === spot.id) return chosen;
  const [first] = currentSpotResources(spot);
  return first === undefined ? undefined : recipeWithoutInputs(first);
}

/** Makes the Community page show a recipe. The weir and the orchard leave it at the kind that it has come to. */
export function showTownRecipe(recipe: RecipeDefinition) {
  const center = townCenter();
  const kind = shownCategory(center)?.id;
  setChosenRecipe(center, recipe);
  if (recipe === weirRecipe() || recipe === orchardRecipe()) pickCategory(center.id, kind);
}

/** Makes the Community page show the running work, so that its button ends it. */
export function showTownWork() {
  const recipe = recipeOfTownWork();
  if (recipe && !isSameRecipe(recipe, chosenRecipe(townCenter()))) showTownRecipe(recipe);
}

export function isCommunityRecipeRunning(spot: GatheringPlace | Station, recipe: RecipeDefinition) {
  if (activeSpot()?.id !== spot.id) return false;
  return isGatheringPlace(spot) || isSameRecipe(runningRecipe(spot), recipe);
}

/** The play button of the Community page; a station stops by itself after `howMany`. */
export function playCommunityRecipe(recipe: RecipeDefinition, howMany?: number) {
  const spot = spotForRecipe(recipe) ?? townCenter();
  const refusal = quotaRefusal(spot.id);
  if (refusal !== undefined) return showMessage(refusal);
  const isRunning = isCommunityActive() && isCommunityRecipeRunning(spot, recipe);
  if (isGatheringPlace(spot)) return toggleSkillAction(spot, { pageSkill: communitySkill, isRunning });
  // The page goes on with the kind that it shows.
  if (chosenRecipe(spot) !== recipe) setChosenRecipe(spot, recipe);
  toggleStationAction(spot, { pageSkill: communitySkill, isRunning, howMany });
}
