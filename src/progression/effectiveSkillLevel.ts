import { getSkillXp } from "../state/values";
import { levelForXp } from "./levels";

/** The level that decides what the player can do. No effect raises it yet. */
export function effectiveSkillLevel(skill: number) {
  return levelForXp(getSkillXp(skill));
}
