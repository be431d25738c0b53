import type { SkillId } from "../../../content/progression/types";
import type { RecipeCategory, RecipeDefinition } from "../../../content/recipes/types";
import { allStations } from "../../../content/skills/stations";
import { resourcesToOrder } from "../../town/mentoring/delegateWork";
import { recipesToChoose } from "./recipeChooser";
import { shownCategory, stationCategories } from "./shownRecipes";

/** Where a skill makes things; nothing where it gathers them. */
export function stationOfSkill(skill: SkillId) {
  return allStations.find((station) => station.skill === skill);
}

/** The kinds of recipes among which a mentee's work is chosen. Offerings are the player's own. */
export function workOrderCategories(skill: SkillId): readonly RecipeCategory[] {
  const station = stationOfSkill(skill);
  return station ? stationCategories(station).filter(({ id }) => id !== "offering") : [];
}

/** The kind that the station's own page shows; tokens, where that is offerings. */
export function shownWorkOrderCategory(skill: SkillId) {
  const station = stationOfSkill(skill);
  const shown = station && shownCategory(station);
  return shown?.id === "offering" ? workOrderCategories(skill).find(({ id }) => id === "token") : shown;
}

/** What a mentee of the skill can be asked for. */
export function recipesToOrder(skill: SkillId): readonly RecipeDefinition[] {
  const station = stationOfSkill(skill);
  return station ? recipesToChoose(station, shownWorkOrderCategory(skill)) : resourcesToOrder(skill);
}
