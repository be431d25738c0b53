import { itemForId } from "../../catalogue/itemLookup";
import type { ItemId } from "../../content/items/types";
import { communitySkill } from "../../content/progression/ids";
import { currentItemXp } from "../../player/knowledge/itemValues";
import { resourceUnlockLevel } from "../../player/knowledge/requiredLevels";
import { multipliedXp } from "../../player/levels/xp";
import { whileConditionsHoldFor } from "../../state/conditions";
import { menteeForItem } from "../town/mentoring/mentees";
import { menteeXpMultiplier } from "../town/mentoring/menteeXp";

/* What one gathered or made item teaches: pages tell it by these rules, and actions give it by them. */

/** The skill that an item teaches, and how much, with all that adds to it. */
export const lessonOf = whileConditionsHoldFor((itemId: ItemId) => {
  const skill = itemForId(itemId)?.skill;
  const xp = currentItemXp(itemId);
  return skill === undefined || xp === undefined ? undefined : { skill, xp: multipliedXp(skill, xp) };
});

const townWorkOf = whileConditionsHoldFor((itemId: ItemId) => ({
  xp: currentItemXp(itemId),
  level: resourceUnlockLevel(itemId),
  mentee: menteeForItem(itemId)?.id,
}));

/** What an item made for the town teaches: the mentee whom it trains, and Community with all that adds to it. */
export function townLessonOf(itemId: ItemId) {
  const { xp: itemXp, level, mentee } = townWorkOf(itemId);
  if (itemXp === undefined) return undefined;
  // The more the item suits the mentee, the better; nobody is trained for nothing.
  const xp =
    mentee === undefined ? itemXp : Math.max(1, Math.round(itemXp * menteeXpMultiplier(mentee, level)));
  return { mentee, menteeXp: xp, xp: multipliedXp(communitySkill, xp) };
}

/** The XP that the player has of one item. */
export function xpOfItem(itemId: ItemId, { isMentoring = false } = {}) {
  return (isMentoring ? townLessonOf(itemId) : lessonOf(itemId))?.xp ?? 0;
}
