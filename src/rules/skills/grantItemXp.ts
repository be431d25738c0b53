import { itemForId } from "../../catalogue/itemLookup";
import type { ItemId } from "../../content/items/types";
import { communitySkill } from "../../content/progression/ids";
import { isCommunityPlaySelected } from "../../player/activity/activeSpot";
import { resourceXpValue } from "../../player/knowledge/itemValues";
import { grantSkillXp } from "../../player/levels/xp";
import { whileConditionsHold } from "../../state/conditions";
import { getMenteeXp, setMenteeXp } from "../../state/values";
import { addInfrastructurePoints } from "../town/infrastructure";
import { lessonOf, townLessonOf } from "./lessons";

/** Work for the town trains a mentee and the Community skill. */
function grantMentoringXp(itemId: ItemId, units: number) {
  const lesson = townLessonOf(itemId);
  if (!lesson) return;
  const { mentee, menteeXp, xp } = lesson;
  if (mentee !== undefined) setMenteeXp(mentee, getMenteeXp(mentee) + units * menteeXp);
  grantSkillXp(communitySkill, units * xp, { rawAmount: true });
}

const servesTown = whileConditionsHold(isCommunityPlaySelected);

function build(itemId: ItemId, units: number) {
  const item = itemForId(itemId);
  if (item?.kind !== "townBuilding") return;
  addInfrastructurePoints(item.infrastructure, units * (resourceXpValue(itemId) ?? 0));
}

/** What the items of one action teach, each as much as the others, and what a building adds to its project. */
export function grantItemXp(itemId: ItemId, units: number) {
  if (servesTown()) return grantMentoringXp(itemId, units);
  const lesson = lessonOf(itemId);
  if (lesson) grantSkillXp(lesson.skill, units * lesson.xp, { rawAmount: true });
  if (lesson?.skill === communitySkill) build(itemId, units);
}
