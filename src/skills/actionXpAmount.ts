import { chosenRecipe } from "../player/activity/runningRecipe";
import { gearXpBonus } from "../player/gear/gearSums";
import { currentItemXp } from "../player/knowledge/itemValues";
import { resourceUnlockLevel } from "../player/knowledge/requiredLevels";
import { recipeMakesCore } from "../records/recipeLookup";
import { menteeForItem } from "../town/mentoring/mentees";
import { menteeXpMultiplier } from "../town/mentoring/menteeXp";
import type { Station } from "./types";

/** The XP of one action that makes `count` of an item, with worn gear; when mentoring, with the mentee's fit. */
export function actionXpAmount(station: Station, item: number, count: number, { isMentoring = false } = {}) {
  const itemXp = currentItemXp(item) ?? 0;
  // An offering pays for what is offered, not for the cores that come of it.
  const units = recipeMakesCore(chosenRecipe(station)) ? 1 : count;
  if (!isMentoring) return units * itemXp * (1 + gearXpBonus(station.skill));
  const mentee = menteeForItem(item);
  const menteeXp = mentee && Math.ceil(itemXp * menteeXpMultiplier(mentee.id, resourceUnlockLevel(item)));
  return units * (menteeXp ?? itemXp);
}
