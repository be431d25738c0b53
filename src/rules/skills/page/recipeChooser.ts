import { equipmentTypeOf } from "../../../catalogue/itemKinds";
import { itemForId } from "../../../catalogue/itemLookup";
import { recipeMakesCore, recipeProduct } from "../../../catalogue/recipeLookup";
import {
  azuriteAdzeHead,
  basaltAdzeHead,
  copperAdzeHead,
  ironAdzeHead,
  klyniteAdzeHead,
  normalCore,
  strongCore,
} from "../../../content/items/ids";
import type { ItemDefinition, ItemId } from "../../../content/items/types";
import { carpentrySkill, communitySkill, enchantingSkill } from "../../../content/progression/ids";
import type { SkillId } from "../../../content/progression/types";
import { carpentryPotionRecipe, enchantingPotionRecipe } from "../../../content/recipes/alchemy";
import { largeBagRecipe } from "../../../content/recipes/crafting";
import { normalCoreRecipe, strongCoreRecipe } from "../../../content/recipes/enchanting";
import type { RecipeDefinition } from "../../../content/recipes/types";
import type { Station } from "../../../content/skills/types";
import { closeChoosers } from "../../../player/activity/openChooser";
import { setChosenRecipe } from "../../../player/activity/runningRecipe";
import { isRecipeAvailable } from "../../../player/knowledge/recipeAvailability";
import { recipeUnlockLevel } from "../../../player/knowledge/recipeUnlockLevel";
import { resourceUnlockLevel } from "../../../player/knowledge/requiredLevels";
import { currentTutorialStep, setTutorialStep } from "../../../player/knowledge/tutorialStep";
import { effectiveSkillLevel } from "../../../player/levels/effectiveSkillLevel";
import { isSkillUnlocked } from "../../../player/levels/skills";
import { showMessage } from "../../../state/notices";
import { translateText } from "../../../text/translate";
import type { Unlock } from "./nextUnlock";
import { openRecipes, recipesOfCategory, shownCategory } from "./shownRecipes";

/** The item that a recipe's tile shows: what is offered, else what is made. */
export function tileItem(recipe: RecipeDefinition): ItemDefinition | undefined {
  return itemForId(recipeMakesCore(recipe) ? recipe.inputs[0]?.[0] : recipeProduct(recipe));
}

const adzeHeads: readonly (number | undefined)[] = [
  copperAdzeHead,
  ironAdzeHead,
  azuriteAdzeHead,
  basaltAdzeHead,
  klyniteAdzeHead,
];

/** Adzes and their heads are of no use before Carpentry, nor are the potions of skills still unknown. */
function isOfUse(recipe: RecipeDefinition) {
  const product = recipeProduct(recipe);
  const isForCarpentry =
    recipe === carpentryPotionRecipe ||
    adzeHeads.includes(product) ||
    equipmentTypeOf(itemForId(product)) === "adze";
  if (isForCarpentry) return isSkillUnlocked(carpentrySkill);
  return recipe !== enchantingPotionRecipe || isSkillUnlocked(enchantingSkill);
}

/** What the menu shows once it has come to the recipe's kind. */
export function isOffered(recipe: RecipeDefinition) {
  return isRecipeAvailable(recipe) && isOfUse(recipe);
}

export function byUnlockLevel(one: RecipeDefinition, other: RecipeDefinition) {
  return recipeUnlockLevel(one) - recipeUnlockLevel(other);
}

/** What the menu of recipes shows, the first to learn first. */
export function recipesToChoose(station: Station, category = shownCategory(station)) {
  return recipesOfCategory(station, category).filter(isOffered).sort(byUnlockLevel);
}

/** Stronger cores are made of weaker ones; the menu of offerings has room for that. */
export function coreUpgradesToChoose(station: Station): readonly RecipeDefinition[] {
  if (!recipesToChoose(station).some(recipeMakesCore)) return [];
  const isReached = (core: ItemId) => effectiveSkillLevel(enchantingSkill) >= resourceUnlockLevel(core);
  if (!isReached(normalCore)) return [];
  return isReached(strongCore) ? [normalCoreRecipe, strongCoreRecipe] : [normalCoreRecipe];
}

/** The first lesson makes a bag that is far above a beginner's level. */
export function isLessonsRecipe(recipe: RecipeDefinition) {
  return currentTutorialStep() === "select_bag" && recipe === largeBagRecipe;
}

/**
 * The skill whose level counts. The town lets people work at everything, each at its own level; and what a
 * mentee is sent for needs the skill that finds it: grunions are fish, but gathered.
 */
export function skillOfRecipe(pageSkill: SkillId, recipe: RecipeDefinition) {
  const hasOwnSkill = pageSkill === communitySkill || recipe.inputs.length === 0;
  return hasOwnSkill ? (itemForId(recipeProduct(recipe))?.skill ?? pageSkill) : pageSkill;
}

export function isRecipeLocked(pageSkill: SkillId, recipe: RecipeDefinition) {
  const level = effectiveSkillLevel(skillOfRecipe(pageSkill, recipe));
  return !isLessonsRecipe(recipe) && level < recipeUnlockLevel(recipe);
}

/** Tells the level that a locked recipe waits for. */
export function refuseLockedRecipe(pageSkill: SkillId, recipe: RecipeDefinition) {
  const isLocked = isRecipeLocked(pageSkill, recipe);
  if (isLocked) showMessage(translateText("unlocked at level {}", recipeUnlockLevel(recipe)));
  return isLocked;
}

/** What a tap on a recipe's tile does. */
export function chooseRecipe(station: Station, recipe: RecipeDefinition) {
  if (refuseLockedRecipe(station.skill, recipe)) return;
  if (isLessonsRecipe(recipe)) setTutorialStep("craft_bag");
  setChosenRecipe(station, recipe);
  closeChoosers();
}

/** The product that the player will be able to make next, and can't make in another way yet. */
export function nextStationUnlock(station: Station): Unlock | undefined {
  const level = effectiveSkillLevel(station.skill);
  const offered = openRecipes(station).filter(isOffered).sort(byUnlockLevel);
  const known = offered.filter((recipe) => recipeUnlockLevel(recipe) <= level).map(recipeProduct);
  const next = offered.slice(known.length).find((recipe) => !known.includes(recipeProduct(recipe)));
  const item = next && recipeProduct(next);
  return next && item !== undefined ? { item, level: recipeUnlockLevel(next) } : undefined;
}
