import { seaweed } from "../../items/data/ids";
import {
  alchemySkill,
  carpentrySkill,
  communitySkill,
  cookingSkill,
  craftingSkill,
  enchantingSkill,
  smithingSkill,
} from "../../progression/data/ids";
import type { SkillId } from "../../progression/types";
import { cookingRecipes } from "../../recipes/data/cooking";
import type { RecipeDefinition } from "../../recipes/types";
import { hasFirstOutput } from "../../records/recipeLookup";
import {
  alchemyRecipes,
  allCommunityRecipes,
  carpentryRecipes,
  craftingRecipes,
  enchantingRecipes,
  smithingRecipes,
} from "../../records/recipeSets";
import { allStations } from "../../skills/data/stations";
import type { Station } from "../../skills/types";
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
