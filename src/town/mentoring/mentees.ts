import { isRecipeAvailable } from "../../player/knowledge/recipeAvailability";
import { findRecipeByOutput } from "../../records/recipeLookup";
import type { MenteeDefinition } from "../types";
import { allMentees } from "./data/mentees";

function canMake(item: number) {
  const recipe = findRecipeByOutput(item);
  return recipe !== undefined && isRecipeAvailable(recipe);
}

/** The items in which the player can mentor the villager now. */
export function getMentoringItems({ mentoringItems, mentoringItemsOnceLearned = [] }: MenteeDefinition) {
  return [...mentoringItems, ...mentoringItemsOnceLearned.filter(canMake)];
}

/** The mentee whom the making of the item trains. */
export function menteeForItem(item: number): MenteeDefinition | undefined {
  return allMentees.find(
    ({ mentoringItems, mentoringItemsOnceLearned }) =>
      mentoringItems.includes(item) || (mentoringItemsOnceLearned?.includes(item) && canMake(item)),
  );
}

export function menteeForSkill(skill: number): MenteeDefinition | undefined {
  return allMentees.find((mentee) => mentee.skill === skill);
}
