import { itemForId } from "../../../catalogue/itemLookup";
import { recipeProduct } from "../../../catalogue/recipeLookup";
import type { ItemId } from "../../../content/items/types";
import type { RecipeCategory, RecipeDefinition } from "../../../content/recipes/types";
import { allStations, townPlaces } from "../../../content/skills/stations";
import type { Station } from "../../../content/skills/types";
import { allMentees } from "../../../content/town/mentoring/mentees";
import { allInfrastructureProjects } from "../../../content/town/projects";
import { type GatheringPlace, isGatheringPlace } from "../../../player/activity/activeSpot";
import { closeChoosers, getSpotWithOpenChooser, toggleChooser } from "../../../player/activity/openChooser";
import { pickCategory } from "../../../player/activity/pickedCategories";
import { chosenRecipe, setChosenRecipe } from "../../../player/activity/runningRecipe";
import { isTutorialUnderWay } from "../../../player/knowledge/tutorialStep";
import { showMessage } from "../../../state/notices";
import { openCard } from "../../../state/pages/pages";
import { sessionOfGame } from "../../../state/sessionValues";
import { getHasSeenMentoringHelp } from "../../../state/values";
import { translateText } from "../../../text/translate";
import { todaysTownHallVote } from "../../town/communityShare";
import { isBuildingOpen, meetsRequiredLevel, nextInfrastructureTier } from "../../town/infrastructure";
import { recipesOfMentee } from "../../town/mentoring/mentees";
import {
  isCommunityActive,
  isCommunityRecipeRunning,
  menteeForRecipe,
  showTownRecipe,
  spotForRecipe,
  townCenter,
} from "../communityRecipes";
import { remainingDailyQuota } from "../dailyQuotas";
import { formatXpRate } from "../xpRates";
import { learnWhatWasMet, setShowingInventory } from "./openStationPage";
import { byUnlockLevel, isOffered, refuseLockedRecipe } from "./recipeChooser";
import { cycleCategory, shownCategory } from "./shownRecipes";

/** The mentee whose items the menu lists in place of all mentees. */
export const [getMenteeInChooser, setMenteeInChooser] = sessionOfGame<ItemId | undefined>(undefined);

export function townRecipe() {
  return chosenRecipe(townCenter());
}

/** Where the shown recipe is made. */
export function townWorkplace(): GatheringPlace | Station {
  return spotForRecipe(townRecipe()) ?? townCenter();
}

/** Whether the page shows what the player does for the town. */
export function isTownRecipeRunning() {
  return isCommunityActive() && isCommunityRecipeRunning(townWorkplace(), townRecipe());
}

/** What an action or an hour of the shown work brings. At another place than the town's own, it trains a mentee. */
export function townRateText() {
  const place = townWorkplace();
  const rate = formatXpRate(place, { recipe: townRecipe(), isMentoring: !townPlaces.includes(place.id) });
  return "resources" in place ? `~ ${rate}` : rate;
}

/** How often the shown place can still be used today. */
export function townQuotaText() {
  const left = remainingDailyQuota(townWorkplace().id);
  return left === undefined ? undefined : String(Math.max(0, left));
}

/** The mentee whom the page is about. */
export function menteeInTraining() {
  return shownCategory(townCenter())?.id === "mentoring" ? menteeForRecipe(townRecipe())?.id : undefined;
}

/** Whether so many of the shown recipe can be ordered: events come one at a time, and gathering counts nothing. */
export function canOrderTownRecipe() {
  const isEvent = itemForId(recipeProduct(townRecipe()))?.kind === "communityEvent";
  return !isEvent && !isGatheringPlace(townWorkplace());
}

/** Whether the shown building stands, and another one is there to be built. */
export function isNextBuildingDue() {
  const building = itemForId(recipeProduct(townRecipe()));
  if (building?.kind !== "townBuilding" || !meetsRequiredLevel(building)) return false;
  return allInfrastructureProjects
    .map(({ id }) => nextInfrastructureTier(id))
    .some((next) => isBuildingOpen(next) && !meetsRequiredLevel(next));
}

/** What happens when the player comes to the page. */
export function openTownPage() {
  closeChoosers();
  // What the town asks for counts here, not what the player has.
  setShowingInventory(false);
}

/** The help comes with the first tap that leads to the mentees. */
function explainMentoring(category: RecipeCategory["id"] | undefined) {
  if (category === "mentoring" && !getHasSeenMentoringHelp()) openCard("MentoringHelpOverlay");
}

/** The button that goes on to the next kind of work for the town. */
export function pressTownCategoryTab() {
  explainMentoring(cycleCategory(townCenter())?.id);
  closeChoosers();
}

/** A kind of work in the menu. */
export function pickTownCategory(category: RecipeCategory["id"]) {
  if (isTutorialUnderWay()) return;
  setMenteeInChooser(undefined);
  pickCategory(townCenter().id, category);
  explainMentoring(category);
}

/** The menu opens with the items of the mentee who is being trained. */
export function pressTownChooser() {
  const center = townCenter();
  toggleChooser(center.id);
  if (getSpotWithOpenChooser() === center.id) showMentee(menteeInTraining());
}

/** Lists the items in which a mentee can be trained; nobody's, to come back to all mentees. */
export function showMentee(id: ItemId | undefined) {
  const skill = allMentees.find((mentee) => mentee.id === id)?.skill;
  learnWhatWasMet(allStations.find((station) => station.skill === skill)?.id);
  setMenteeInChooser(id);
}

/** The items of the mentee whom the menu shows, the first to learn first. */
export function recipesOfShownMentee(): readonly RecipeDefinition[] {
  const mentee = allMentees.find(({ id }) => id === getMenteeInChooser());
  return mentee ? recipesOfMentee(mentee).filter(isOffered).sort(byUnlockLevel) : [];
}

/** What a tap on a tile of the menu does: a mentee shows what they learn, all else is the work to do. */
export function chooseTownRecipe(recipe: RecipeDefinition) {
  const center = townCenter();
  const product = itemForId(recipeProduct(recipe));
  if (refuseLockedRecipe(center.skill, recipe)) return;
  if (product?.kind === "mentee") {
    showMentee(product.id);
    return;
  }
  const place = spotForRecipe(recipe);
  if (place && !isGatheringPlace(place)) setChosenRecipe(place, recipe);
  setChosenRecipe(center, recipe);
  closeChoosers();
}

/** Goes to the weir or the orchard, by what the day's work there brings. */
export function visitTownPlace(recipe: RecipeDefinition) {
  showTownRecipe(recipe);
  closeChoosers();
}

/** The daily vote; there is one a day. */
export function pressVoteButton() {
  const voted = allInfrastructureProjects.find(({ id }) => id === todaysTownHallVote());
  if (voted) showMessage(translateText("already voted today ({})", translateText(voted.name)));
  else openCard("TownHallVoteScreen");
}
