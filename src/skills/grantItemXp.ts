import { itemForId } from "../items/itemLookup";
import { communityEventXp, resourceXpValue } from "../items/itemValues";
import { communitySkill } from "../progression/data/ids";
import { grantSkillXp } from "../progression/xp";
import {
  getInfrastructureProgress,
  getMenteeXp,
  setInfrastructureProgress,
  setMenteeXp,
} from "../state/values";
import { menteeForItem } from "../town/mentees";
import { menteeXpMultiplier } from "../town/menteeXp";
import { isCommunityPlaySelected } from "./activeSpot";
import { resourceUnlockLevel } from "./requiredLevels";

/** Work for the town trains a mentee and the Community skill; the more the item suits the mentee, the better. */
function grantMentoringXp(item: number, itemXp: number) {
  const mentee = menteeForItem(item);
  if (!mentee) return grantSkillXp(communitySkill, itemXp);
  const xp = Math.round(itemXp * menteeXpMultiplier(mentee.id, resourceUnlockLevel(item)));
  setMenteeXp(mentee.id, getMenteeXp(mentee.id) + xp);
  grantSkillXp(communitySkill, xp);
}

/** What one gathered or made item teaches, and what a building adds to its project. */
export function grantItemXp(itemId: number) {
  const item = itemForId(itemId);
  const xp = item?.kind === "communityEvent" ? communityEventXp(itemId) : resourceXpValue(itemId);
  if (isCommunityPlaySelected()) {
    if (xp !== undefined) grantMentoringXp(itemId, xp);
    return;
  }
  if (item?.skill !== undefined) grantSkillXp(item.skill, xp);
  if (item?.kind !== "townBuilding") return;
  setInfrastructureProgress(
    item.infrastructure,
    getInfrastructureProgress(item.infrastructure) + (resourceXpValue(itemId) ?? 0),
  );
}
