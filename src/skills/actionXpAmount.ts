import { gearXpBonus } from "../player/gear/gearSums";
import { currentItemXp } from "../player/knowledge/itemValues";
import { resourceUnlockLevel } from "../player/knowledge/requiredLevels";
import { menteeForItem } from "../town/mentoring/mentees";
import { menteeXpMultiplier } from "../town/mentoring/menteeXp";
import type { Station } from "./types";

/** The XP of one action that makes `count` of an item, with worn gear; when mentoring, with the mentee's fit. */
export function actionXpAmount(station: Station, item: number, count: number, { isMentoring = false } = {}) {
  const itemXp = currentItemXp(item) ?? 0;
  if (!isMentoring) return count * itemXp * (1 + gearXpBonus(station.skill));
  const mentee = menteeForItem(item);
  const menteeXp = mentee && Math.ceil(itemXp * menteeXpMultiplier(mentee.id, resourceUnlockLevel(item)));
  return count * (menteeXp ?? itemXp);
}
