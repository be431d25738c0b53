import { carpentryRecipesFirstGroup } from "../../catalogue/recipeSets";
import type { ItemId } from "../../content/items/types";
import { alchemyPotionRecipes } from "../../content/recipes/alchemy";
import { carpentryBoxRecipes } from "../../content/recipes/carpentry";
import { communityEventRecipes, communityInfrastructureRecipes } from "../../content/recipes/community";
import { craftingContainerRecipes, craftingJewelryRecipes } from "../../content/recipes/crafting";
import { enchantingMainRecipes, enchantingTokenRecipes } from "../../content/recipes/enchanting";
import { smithingTiers } from "../../content/recipes/smithing";
import type {
  AlchemyType,
  CarpentryType,
  CommunityType,
  CraftType,
  EnchantingType,
  RecipeDefinition,
} from "../../content/recipes/types";

export function craftCategoryOfRecipe(recipe: RecipeDefinition): CraftType {
  if (craftingJewelryRecipes.includes(recipe)) return "jewelry";
  return craftingContainerRecipes.includes(recipe) ? "containers" : "tools";
}

/** The bar of the metal to which a smithing recipe belongs. */
export function smithingMetalOfRecipe(recipe: RecipeDefinition): ItemId | undefined {
  return smithingTiers.find(([, recipes]) => recipes.includes(recipe))?.[0];
}

export function alchemyCategoryOfRecipe(recipe: RecipeDefinition): AlchemyType {
  return alchemyPotionRecipes.includes(recipe) ? "combat" : "skills";
}

export function carpentryCategoryOfRecipe(recipe: RecipeDefinition): CarpentryType {
  if (carpentryRecipesFirstGroup().includes(recipe)) return "building";
  return carpentryBoxRecipes.includes(recipe) ? "boxes" : "furniture";
}

export function enchantingCategoryOfRecipe(recipe: RecipeDefinition): EnchantingType {
  if (enchantingMainRecipes.includes(recipe)) return "enchant";
  return enchantingTokenRecipes.includes(recipe) ? "token" : "offering";
}

export function communityCategoryOfRecipe(recipe: RecipeDefinition): CommunityType {
  if (communityInfrastructureRecipes.includes(recipe)) return "infrastructure";
  return communityEventRecipes.includes(recipe) ? "events" : "mentoring";
}
