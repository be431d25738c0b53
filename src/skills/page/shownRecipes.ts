import { copperBar, seaweed } from "../../items/data/ids";
import { barItems } from "../../items/data/itemSets";
import { offeringRecipe } from "../../player/activity/offerings";
import { pickCategory, pickedCategory } from "../../player/activity/pickedCategories";
import { chosenRecipe } from "../../player/activity/runningRecipe";
import { stationRecipes } from "../../player/activity/stations";
import { areDugoutsUnlocked } from "../../player/bags/steamboats";
import { pictureOfItem } from "../../player/knowledge/itemPictures";
import { resourceUnlockLevel } from "../../player/knowledge/requiredLevels";
import { effectiveSkillLevel } from "../../player/levels/effectiveSkillLevel";
import {
  alchemySkill,
  carpentrySkill,
  craftingSkill,
  enchantingSkill,
  smithingSkill,
} from "../../progression/data/ids";
import { dugoutRecipes } from "../../recipes/data/carpentry";
import { recipeCategories } from "../../recipes/data/categories";
import type { RecipeCategory, RecipeDefinition } from "../../recipes/types";
import { itemForId } from "../../records/itemLookup";
import { materialName, nameOfItem } from "../../records/itemNames";
import {
  alchemyCategoryOfRecipe,
  carpentryCategoryOfRecipe,
  craftCategoryOfRecipe,
  enchantingCategoryOfRecipe,
  smithingMetalOfRecipe,
} from "../../records/recipeCategories";
import { getSelectedOfferingResourceId } from "../../state/values";
import { translateText } from "../../text/translate";
import type { Station } from "../types";

type CategoryId = RecipeCategory["id"];

const categoryOfSkillsRecipe: {
  readonly [skill: number]: (recipe: RecipeDefinition) => CategoryId | undefined;
} = {
  [smithingSkill]: smithingMetalOfRecipe,
  [craftingSkill]: craftCategoryOfRecipe,
  [alchemySkill]: alchemyCategoryOfRecipe,
  [carpentrySkill]: carpentryCategoryOfRecipe,
  [enchantingSkill]: enchantingCategoryOfRecipe,
};

function isMetalLocked(bar: number) {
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
  return areDugoutsUnlocked() || !dugoutRecipes.includes(recipe);
}

/** What the station's menus show in time: no dugout before the player knows of any. */
export function openRecipes(station: Station) {
  return stationRecipes(station).filter(isOpen);
}

/** The recipes of the shown kind, known to the player or not. */
export function recipesOfShownCategory(station: Station): readonly RecipeDefinition[] {
  const category = shownCategory(station)?.id;
  if (category === "offering") return [offeringRecipe(selectedOffering())];
  const kindOf = categoryOfSkillsRecipe[station.skill];
  return openRecipes(station).filter((recipe) => !kindOf || (kindOf(recipe) ?? copperBar) === category);
}
