import { hasFirstOutput } from "../../catalogue/recipeLookup";
import {
  alchemyRecipes,
  allCommunityRecipes,
  carpentryRecipes,
  craftingRecipes,
  enchantingRecipes,
  smithingRecipes,
} from "../../catalogue/recipeSets";
import { seaweed } from "../../content/items/ids";
import {
  alchemySkill,
  carpentrySkill,
  communitySkill,
  cookingSkill,
  craftingSkill,
  enchantingSkill,
  smithingSkill,
} from "../../content/progression/ids";
import type { SkillId } from "../../content/progression/types";
import { cookingRecipes } from "../../content/recipes/cooking";
import type { RecipeDefinition } from "../../content/recipes/types";
import { allStations } from "../../content/skills/stations";
import type { Station } from "../../content/skills/types";
import { offeringRecipe } from "./offerings";

const recipesOfSkills: { readonly [skill: SkillId]: () => readonly RecipeDefinition[] } = {
  [craftingSkill]: craftingRecipes,
  [smithingSkill]: smithingRecipes,
  [cookingSkill]: () => cookingRecipes,
  [alchemySkill]: alchemyRecipes,
  [carpentrySkill]: carpentryRecipes,
  [enchantingSkill]: enchantingRecipes,
  [communitySkill]: allCommunityRecipes,
};

/** What a station can make; at the Enchant Enclave offerings join them. */
export function stationRecipes(station: Station): readonly RecipeDefinition[] {
  return recipesOfSkills[station.skill]?.() ?? [];
}

/** The recipe that a station starts with in a new game. */
export function defaultRecipe({ defaultProduct, ...station }: Station): RecipeDefinition {
  const recipe =
    defaultProduct === undefined ? undefined : stationRecipes(station).find(hasFirstOutput(defaultProduct));
  return recipe ?? offeringRecipe(seaweed);
}

export function stationForId(id: number) {
  return allStations.find((station) => station.id === id) as Station;
}
