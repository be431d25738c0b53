/*
 * Joins the recipe tables of the content folder into one list per skill, one for the community and
 * one for everything. Each exported name is a function, because the joining waits until somebody
 * asks. The larger lists call the smaller ones inside their own callbacks, so the first request
 * for the whole list also fills the caches of those it calls. Callers share the stored arrays,
 * which are typed read-only for that reason.
 */
import { alchemyPotionRecipes, alchemySkillRecipes } from "../content/recipes/alchemy";
import {
  boardRecipes,
  carpentryBoxRecipes,
  dugoutRecipes,
  furnitureRecipes,
  houseRecipes,
} from "../content/recipes/carpentry";
import {
  communityEventRecipes,
  communityInfrastructureRecipes,
  mentoringRecipes,
} from "../content/recipes/community";
import { cookingRecipes } from "../content/recipes/cooking";
import {
  craftingContainerRecipes,
  craftingJewelryRecipes,
  craftingToolRecipes,
} from "../content/recipes/crafting";
import {
  coreUpgradeRecipes,
  enchantingMainRecipes,
  enchantingTokenRecipes,
} from "../content/recipes/enchanting";
import { smithingTiers } from "../content/recipes/smithing";
import type { RecipeDefinition } from "../content/recipes/types";

/** Joins the sets of a skill at the first call; later calls return the same list. */
function joinedOnce(sets: () => readonly (readonly RecipeDefinition[])[]) {
  let joined: readonly RecipeDefinition[] | undefined;
  return () => {
    // `flat` takes away one level, from sets of recipes to recipes, and keeps their order. An
    // empty result is stored as well, since `??=` only replaces null or undefined.
    joined ??= sets().flat();
    return joined;
  };
}

export const craftingRecipes = joinedOnce(() => [
  craftingJewelryRecipes,
  craftingContainerRecipes,
  craftingToolRecipes,
]);

/**
 * Each tier is a pair with its recipes in second place; the first part is dropped here.
 */
export const smithingRecipes = joinedOnce(() => smithingTiers.map(([, recipes]) => recipes));

export const alchemyRecipes = joinedOnce(() => [alchemyPotionRecipes, alchemySkillRecipes]);

export const carpentryRecipesFirstGroup = joinedOnce(() => [boardRecipes, houseRecipes, dugoutRecipes]);

export const carpentryRecipes = joinedOnce(() => [
  carpentryRecipesFirstGroup(),
  carpentryBoxRecipes,
  furnitureRecipes,
]);

export const enchantingRecipes = joinedOnce(() => [
  enchantingMainRecipes,
  enchantingTokenRecipes,
  coreUpgradeRecipes,
]);

/** What the Town Center offers. */
export const allCommunityRecipes = joinedOnce(() => [
  communityInfrastructureRecipes,
  mentoringRecipes,
  communityEventRecipes,
]);

/** Searches return the first match in this order. */
export const allRecipes = joinedOnce(() => [
  craftingRecipes(),
  smithingRecipes(),
  cookingRecipes,
  alchemyRecipes(),
  carpentryRecipes(),
  enchantingRecipes(),
  mentoringRecipes,
  communityInfrastructureRecipes,
  communityEventRecipes,
]);
