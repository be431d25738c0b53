import { itemForId } from "../../../catalogue/itemLookup";
import { materialName, nameOfItem } from "../../../catalogue/itemNames";
import { recipeProduct } from "../../../catalogue/recipeLookup";
import { copperBar, seaweed } from "../../../content/items/ids";
import { barItems } from "../../../content/items/itemSets";
import type { ItemId } from "../../../content/items/types";
import {
  alchemySkill,
  carpentrySkill,
  communitySkill,
  craftingSkill,
  enchantingSkill,
  smithingSkill,
} from "../../../content/progression/ids";
import type { SkillId } from "../../../content/progression/types";
import { dugoutRecipes } from "../../../content/recipes/carpentry";
import { recipeCategories } from "../../../content/recipes/categories";
import type { RecipeCategory, RecipeDefinition } from "../../../content/recipes/types";
import type { Station } from "../../../content/skills/types";
import { offeringRecipe } from "../../../player/activity/offerings";
import { pickCategory, pickedCategory } from "../../../player/activity/pickedCategories";
import { chosenRecipe } from "../../../player/activity/runningRecipe";
import { stationRecipes } from "../../../player/activity/stations";
import { areDugoutsUnlocked } from "../../../player/gear/dugouts";
import { pictureOfItem } from "../../../player/knowledge/itemPictures";
import { resourceUnlockLevel } from "../../../player/knowledge/requiredLevels";
import { effectiveSkillLevel } from "../../../player/levels/effectiveSkillLevel";
import { isSkillUnlocked } from "../../../player/levels/skills";
import { getSelectedOfferingResourceId } from "../../../state/values";
import { translateText } from "../../../text/translate";
import {
  alchemyCategoryOfRecipe,
  carpentryCategoryOfRecipe,
  communityCategoryOfRecipe,
  craftCategoryOfRecipe,
  enchantingCategoryOfRecipe,
  smithingMetalOfRecipe,
} from "../recipeCategories";

type CategoryId = RecipeCategory["id"];

const categoryOfSkillsRecipe: {
  readonly [skill: SkillId]: (recipe: RecipeDefinition) => CategoryId | undefined;
} = {
  [smithingSkill]: smithingMetalOfRecipe,
  [craftingSkill]: craftCategoryOfRecipe,
  [alchemySkill]: alchemyCategoryOfRecipe,
  [carpentrySkill]: carpentryCategoryOfRecipe,
  [enchantingSkill]: enchantingCategoryOfRecipe,
  [communitySkill]: communityCategoryOfRecipe,
};

function isMetalLocked(bar: ItemId) {
  return effectiveSkillLevel(smithingSkill) < resourceUnlockLevel(bar);
}

/** All metals that the player can smelt, and the one that comes next. */
function metalCategories(): readonly RecipeCategory[] {
  const next = barItems.find(isMetalLocked);
  return [...barItems.filter((bar) => !isMetalLocked(bar)), ...(next === undefined ? [] : [next])].map(
    (bar) => ({
      id: bar,
      label: nameOfItem(bar),
      caption: isMetalLocked(bar) ? translateText("Level {}", resourceUnlockLevel(bar)) : materialName(bar),
      picture: pictureOfItem(bar),
    }),
  );
}

/** The kinds of recipes of a station; none where all lie together. */
export function stationCategories({ skill }: Station): readonly RecipeCategory[] {
  if (skill === smithingSkill) return metalCategories();
  return (recipeCategories[skill] ?? []).map((category) => ({
    ...category,
    label: translateText(category.label),
    caption: translateText(category.caption),
  }));
}

export function isCategoryLocked({ id }: RecipeCategory) {
  return typeof id === "number" && isMetalLocked(id);
}

/** The kind that the page shows: the one that the player looked at last, else that of the chosen recipe. */
export function shownCategory(station: Station): RecipeCategory | undefined {
  const categories = stationCategories(station);
  const id = pickedCategory(station.id) ?? categoryOfSkillsRecipe[station.skill]?.(chosenRecipe(station));
  return categories.find((category) => category.id === id) ?? categories[0];
}

export function cycleCategory(station: Station) {
  const categories = stationCategories(station);
  const place = categories.findIndex(({ id }) => id === shownCategory(station)?.id);
  const next = categories[(place + 1) % categories.length];
  if (next) pickCategory(station.id, next.id);
  return next;
}

/** What the player offers for cores. */
export function selectedOffering() {
  return itemForId(getSelectedOfferingResourceId())?.id ?? seaweed;
}

function isOpen(recipe: RecipeDefinition) {
  if (dugoutRecipes.includes(recipe)) return areDugoutsUnlocked();
  const product = itemForId(recipeProduct(recipe));
  return product?.kind !== "mentee" || isSkillUnlocked(product.skill ?? communitySkill);
}

/** What the station's menus show in time: no dugout before the player knows of any, nobody to train in a closed skill. */
export function openRecipes(station: Station) {
  return stationRecipes(station).filter(isOpen);
}

/** The station's recipes of a kind, known to the player or not. */
export function recipesOfCategory(
  station: Station,
  category: RecipeCategory | undefined,
): readonly RecipeDefinition[] {
  if (category?.id === "offering") return [offeringRecipe(selectedOffering())];
  const kindOf = categoryOfSkillsRecipe[station.skill];
  return openRecipes(station).filter((recipe) => !kindOf || (kindOf(recipe) ?? copperBar) === category?.id);
}
