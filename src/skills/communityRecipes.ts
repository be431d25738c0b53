import { apple, seaweed } from "../items/data/ids";
import { forageItems, logItemsSet, oreItems, rawFishItems } from "../items/data/itemSets";
import {
  activeSpot,
  type GatheringPlace,
  isCombatLocation,
  isCommunityPlaySelected,
  isGatheringPlace,
  spotForId,
} from "../player/activity/activeSpot";
import {
  chosenRecipe,
  recipeWithoutInputs,
  runningRecipe,
  setChosenRecipe,
} from "../player/activity/runningRecipe";
import { stationRecipes } from "../player/activity/stations";
import { isSkillUnlocked } from "../player/levels/skills";
import { communitySkill } from "../progression/data/ids";
import {
  communityEventRecipes,
  communityInfrastructureRecipes,
  mentoringRecipes,
} from "../recipes/data/community";
import type { CommunityType, RecipeDefinition } from "../recipes/types";
import { itemForId } from "../records/itemLookup";
import { communityCategoryOfRecipe } from "../records/recipeCategories";
import { recipeProduct } from "../records/recipeLookup";
import { showMessage } from "../state/notices";
import { sessionOfGame } from "../state/valueTable";
import { translateText } from "../text/translate";
import { menteeForItem } from "../town/mentoring/mentees";
import { remainingDailyQuota } from "./dailyQuotas";
import { townCenterStation, townOrchardSpot, townWeirSpot } from "./data/ids";
import { fishingSpots, gatheringSpots, miningSpots, woodcuttingSpots } from "./data/spots";
import { allStations, townPlaces } from "./data/stations";
import { currentSpotResources } from "./spotResources";
import { toggleSkillAction, toggleStationAction } from "./startWork";
import type { Station } from "./types";

/** The day's work at the Town Weir and at the Town Orchard, told apart by what they bring. */
export const weirRecipe = () => recipeWithoutInputs(seaweed);
export const orchardRecipe = () => recipeWithoutInputs(apple);

export const [getChosenCommunityType, setSelectedCommunityType] = sessionOfGame<CommunityType | undefined>(
  undefined,
);

export function townCenter() {
  return allStations.find(({ id }) => id === townCenterStation) as Station;
}

/** The kind of community work that the page shows; at first, that of the chosen recipe. */
export function selectedCommunityType(): CommunityType {
  return getChosenCommunityType() ?? communityCategoryOfRecipe(chosenRecipe(townCenter()));
}

const nextCommunityType: Readonly<Record<CommunityType, CommunityType>> = {
  mentoring: "events",
  events: "infrastructure",
  infrastructure: "mentoring",
};

export function cycleCommunityType() {
  setSelectedCommunityType(nextCommunityType[selectedCommunityType()]);
}

function isMenteeOpen(recipe: RecipeDefinition) {
  const skill = itemForId(recipeProduct(recipe))?.skill;
  return skill === undefined || isSkillUnlocked(skill);
}

export function recipesOfSelectedCommunityType(): readonly RecipeDefinition[] {
  const type = selectedCommunityType();
  if (type === "mentoring") return mentoringRecipes.filter(isMenteeOpen);
  return type === "events" ? communityEventRecipes : communityInfrastructureRecipes;
}

/** Whether both recipes make the same items, however many. */
export function sameOutputItems(one: RecipeDefinition, other: RecipeDefinition) {
  const items = [one, other].map(({ outputs }) => new Set(outputs.map(([item]) => item)));
  const [first = new Set(), second = new Set()] = items;
  return first.size === second.size && [...first].every((item) => second.has(item));
}

const placesOfResources: readonly (readonly [items: readonly number[], spots: readonly GatheringPlace[]])[] =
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

export function isCommunityRecipeRunning(spot: GatheringPlace | Station, recipe: RecipeDefinition) {
  if (activeSpot()?.id !== spot.id) return false;
  return isGatheringPlace(spot) || runningRecipe(spot) === recipe;
}

/** The play button of the Community page. */
export function playCommunityRecipe(recipe: RecipeDefinition, spot = spotForRecipe(recipe) ?? townCenter()) {
  if ((remainingDailyQuota(spot.id) ?? 1) <= 0) {
    showMessage(translateText("daily quota has been met"));
    return;
  }
  const isRunning = isCommunityActive() && isCommunityRecipeRunning(spot, recipe);
  if (isGatheringPlace(spot)) {
    toggleSkillAction(spot, { pageSkill: communitySkill, isRunning });
    return;
  }
  setChosenRecipe(spot, recipe);
  toggleStationAction(spot, { pageSkill: communitySkill, isRunning });
}
