import { isCommunityPlaySelected } from "../player/activity/activeSpot";
import { currentItemXp, resourceXpValue } from "../player/knowledge/itemValues";
import { resourceUnlockLevel } from "../player/knowledge/requiredLevels";
import { grantSkillXp, multipliedXp } from "../player/levels/xp";
import { communitySkill } from "../progression/data/ids";
import { itemForId } from "../records/itemLookup";
import { whileConditionsHold, whileConditionsHoldFor } from "../state/conditions";
import { getMenteeXp, setMenteeXp } from "../state/values";
import { addInfrastructurePoints } from "../town/infrastructure";
import { menteeForItem } from "../town/mentoring/mentees";
import { menteeXpMultiplier } from "../town/mentoring/menteeXp";

/** What an item teaches the town, and the mentee whom it trains. */
const townLessonOf = whileConditionsHoldFor((itemId: number) => ({
  xp: currentItemXp(itemId),
  level: resourceUnlockLevel(itemId),
  mentee: menteeForItem(itemId)?.id,
}));

/** Work for the town trains a mentee and the Community skill; the more the item suits the mentee, the better. */
function grantMentoringXp(itemId: number) {
  const { xp: itemXp, level, mentee } = townLessonOf(itemId);
  if (itemXp === undefined || mentee === undefined) return grantSkillXp(communitySkill, itemXp);
  const xp = Math.round(itemXp * menteeXpMultiplier(mentee, level));
  setMenteeXp(mentee, getMenteeXp(mentee) + xp);
  grantSkillXp(communitySkill, xp);
}

const servesTown = whileConditionsHold(isCommunityPlaySelected);

/** The skill that an item teaches, and how much, with all that adds to it. */
const lessonOf = whileConditionsHoldFor((itemId: number) => {
  const skill = itemForId(itemId)?.skill;
  const xp = currentItemXp(itemId);
  return skill === undefined || xp === undefined ? undefined : { skill, xp: multipliedXp(skill, xp) };
});

function build(itemId: number) {
  const item = itemForId(itemId);
  if (item?.kind !== "townBuilding") return;
  addInfrastructurePoints(item.infrastructure, resourceXpValue(itemId) ?? 0);
}

/** What one gathered or made item teaches, and what a building adds to its project. */
export function grantItemXp(itemId: number) {
  if (servesTown()) return grantMentoringXp(itemId);
  const lesson = lessonOf(itemId);
  if (lesson) grantSkillXp(lesson.skill, lesson.xp, { rawAmount: true });
  if (lesson?.skill === communitySkill) build(itemId);
}
