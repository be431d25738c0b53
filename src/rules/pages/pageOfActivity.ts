import { communitySkill } from "../../content/progression/ids";
import { activeSpot, isCombatLocation } from "../../player/activity/activeSpot";
import { nonCombatSkillForId } from "../../player/levels/skills";
import { getCurrentPage, setCurrentPage } from "../../state/pages/pages";
import { openPage } from "../../state/pages/selectPage";
import { getLastPlayButtonPressedSkillId } from "../../state/values";

function pageOfActivity() {
  const spot = activeSpot();
  if (!spot) return undefined;
  if (isCombatLocation(spot)) return "combat";
  // What is done for the town happens at other skills' places too.
  if (getLastPlayButtonPressedSkillId() === communitySkill) return "community";
  return nonCombatSkillForId(spot.skill)?.page;
}

/** A game that is opened shows what the player is busy with. */
export function showPageOfActivity() {
  openPage(pageOfActivity() ?? (getCurrentPage() === "journal" ? "journal" : "inventory"));
}

/** A new game begins where the villagers tell what they need. */
export function showJournal() {
  setCurrentPage("journal");
}
