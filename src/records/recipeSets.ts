/*
 * Builds the full recipe list of each skill, and one list of all recipes, out of the smaller sets
 * in the data. Each export is a function that joins its sets when first called and then keeps the
 * result. The larger lists call the smaller ones, so asking for all recipes fills those of the
 * skills on the way.
 */
import { alchemyPotionRecipes, alchemySkillRecipes } from "../recipes/data/alchemy";
import {
  boardRecipes,
  carpentryBoxRecipes,
  dugoutRecipes,
  furnitureRecipes,
  houseRecipes,
} from "../recipes/data/carpentry";
import {
  communityEventRecipes,
  communityInfrastructureRecipes,
  mentoringRecipes,
} from "../recipes/data/community";
import { cookingRecipes } from "../recipes/data/cooking";
import {
  craftingContainerRecipes,
  craftingJewelryRecipes,
  craftingToolRecipes,
} from "../recipes/data/crafting";
import {
  coreUpgradeRecipes,
  enchantingMainRecipes,
  enchantingTokenRecipes,
} from "../recipes/data/enchanting";
import { smithingTiers } from "../recipes/data/smithing";
import type { RecipeDefinition } from "../recipes/types";

/** Joins the sets of a skill at the first call; later calls return the same list. */
function joinedOnce(sets: () => readonly (readonly RecipeDefinition[])[]) {
  // Each call of joinedOnce has its own variable here, so the lists don't share a store.
  let joined: readonly RecipeDefinition[] | undefined;
  return () => {
    // An empty list is kept as well, since only null or undefined triggers the join. Sets that
    // change after the first call don't show up in the result.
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
 * Drops the bar from each tier and keeps the recipes, in the order of the tiers.
 */
export const smithingRecipes = joinedOnce(() => smithingTiers.map(([, recipes]) => recipes));

export const alchemyRecipes = joinedOnce(() => [alchemyPotionRecipes, alchemySkillRecipes]);

/**
 * Kept apart from the rest of carpentry because it also decides which recipes count as "building".
 */
export const carpentryRecipesFirstGroup = joinedOnce(() => [boardRecipes, houseRecipes, dugoutRecipes]);

/**
 * The first group arrives already flat, so flattening by one level is enough here too.
 */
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
