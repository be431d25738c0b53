/*
 * Works out which items a mentee can be trained with, how those are made, and which mentee an item
 * belongs to. Some items count from the start, others only while their recipe is available to the
 * player. Nothing is stored, so each call reflects what the player knows at that moment.
 */
import { findRecipeByOutput } from "../../../catalogue/recipeLookup";
import type { ItemId } from "../../../content/items/types";
import {
  fishingSkill,
  gatheringSkill,
  miningSkill,
  woodcuttingSkill,
} from "../../../content/progression/ids";
import type { SkillId } from "../../../content/progression/types";
import type { RecipeDefinition } from "../../../content/recipes/types";
import { allMentees } from "../../../content/town/mentoring/mentees";
import type { MenteeDefinition } from "../../../content/town/mentoring/types";
import { recipeWithoutInputs } from "../../../player/activity/runningRecipe";
import { isRecipeAvailable } from "../../../player/knowledge/recipeAvailability";

const gatheringSkills: readonly SkillId[] = [woodcuttingSkill, miningSkill, fishingSkill, gatheringSkill];

function canMake(item: ItemId) {
  const recipe = findRecipeByOutput(item);
  return recipe !== undefined && isRecipeAvailable(recipe);
}

/** The items in which the player can mentor the villager now. */
export function getMentoringItems({ mentoringItems, mentoringItemsOnceLearned = [] }: MenteeDefinition) {
  return [...mentoringItems, ...mentoringItemsOnceLearned.filter(canMake)];
}

/** How each of these items is made; what is gathered takes nothing. */
export function recipesOfMentee(mentee: MenteeDefinition): readonly RecipeDefinition[] {
  // An empty array drops the item. A recipe that exists but isn't available is dropped even for a
  // gathering skill; only items with no recipe at all get one without inputs.
  return getMentoringItems(mentee).flatMap((item) => {
    const recipe = findRecipeByOutput(item);
    if (recipe) return isRecipeAvailable(recipe) ? recipe : [];
    return gatheringSkills.includes(mentee.skill) ? recipeWithoutInputs(item) : [];
  });
}

/** The mentee whom the making of the item trains. */
export function menteeForItem(item: ItemId): MenteeDefinition | undefined {
  // The first match in the list wins. Items in `mentoringItems` match even when the player can't
  // make them yet.
  return allMentees.find(
    ({ mentoringItems, mentoringItemsOnceLearned }) =>
      mentoringItems.includes(item) || (mentoringItemsOnceLearned?.includes(item) && canMake(item)),
  );
}
