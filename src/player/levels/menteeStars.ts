import type { ItemId } from "../../content/items/types";
import { getMenteeXp } from "../../state/values";
import { xpForFractionalLevel } from "./levels";

export const mostMenteeStars = 5;
const levelsForEachStar = 10;

/** How well a mentee is trained, from 0 to 5 stars with fractions. */
export function menteeStarLevel(menteeId: ItemId) {
  const xp = getMenteeXp(menteeId);
  const xpOfStar = (star: number) => xpForFractionalLevel(star * levelsForEachStar);
  for (let star = 0; star < mostMenteeStars; star += 1) {
    const next = xpOfStar(star + 1);
    if (xp < next) return star + (xp - xpOfStar(star)) / (next - xpOfStar(star));
  }
  return mostMenteeStars;
}

/** Mentees with all stars help the player, each in a way of their own. */
export function hasAllStars(menteeId: ItemId) {
  return menteeStarLevel(menteeId) >= mostMenteeStars;
}

/** How far the mentee is towards the next star, from 0 to 1. */
export function menteeStarProgress(menteeId: ItemId) {
  return hasAllStars(menteeId) ? 1 : menteeStarLevel(menteeId) % 1;
}
