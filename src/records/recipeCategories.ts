/*
 * Sorts a recipe into the category of its skill by looking for it in the recipe lists. The lookups
 * compare objects by identity, so they work for recipes taken from those lists and not for copies.
 * Except for smithing, the last category is a fallback: a recipe found in none of the lists tested
 * gets it too, so callers must pass a recipe of the right skill.
 */
import type { ItemId } from "../items/types";
import { alchemyPotionRecipes } from "../recipes/data/alchemy";
import { carpentryBoxRecipes } from "../recipes/data/carpentry";
import { communityEventRecipes, communityInfrastructureRecipes } from "../recipes/data/community";
import { craftingContainerRecipes, craftingJewelryRecipes } from "../recipes/data/crafting";
import { enchantingMainRecipes, enchantingTokenRecipes } from "../recipes/data/enchanting";
import { smithingTiers } from "../recipes/data/smithing";
import type {
  AlchemyType,
  CarpentryType,
  CommunityType,
  CraftType,
  EnchantingType,
  RecipeDefinition,
} from "../recipes/types";
import { carpentryRecipesFirstGroup } from "./recipeSets";

/**
 * "tools" is the fallback, so the list of tool recipes is not consulted.
 */
export function craftCategoryOfRecipe(recipe: RecipeDefinition): CraftType {
  if (craftingJewelryRecipes.includes(recipe)) return "jewelry";
  return craftingContainerRecipes.includes(recipe) ? "containers" : "tools";
}

/** The bar of the metal to which a smithing recipe belongs. */
export function smithingMetalOfRecipe(recipe: RecipeDefinition): ItemId | undefined {
  // Each tier is a pair of a bar and its recipes, and the first tier that holds the recipe wins. A
  // recipe in no tier gives undefined.
  return smithingTiers.find(([, recipes]) => recipes.includes(recipe))?.[0];
}

export function alchemyCategoryOfRecipe(recipe: RecipeDefinition): AlchemyType {
  return alchemyPotionRecipes.includes(recipe) ? "combat" : "skills";
}

/**
 * The first group is a function because its list is joined only when first asked for.
 */
export function carpentryCategoryOfRecipe(recipe: RecipeDefinition): CarpentryType {
  if (carpentryRecipesFirstGroup().includes(recipe)) return "building";
  return carpentryBoxRecipes.includes(recipe) ? "boxes" : "furniture";
}

/**
 * Core upgrades are not tested by name; they end up in "offering".
 */
export function enchantingCategoryOfRecipe(recipe: RecipeDefinition): EnchantingType {
  if (enchantingMainRecipes.includes(recipe)) return "enchant";
  return enchantingTokenRecipes.includes(recipe) ? "token" : "offering";
}

export function communityCategoryOfRecipe(recipe: RecipeDefinition): CommunityType {
  if (communityInfrastructureRecipes.includes(recipe)) return "infrastructure";
  return communityEventRecipes.includes(recipe) ? "events" : "mentoring";
}
