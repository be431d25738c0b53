/*
 * Finds a team member within its event, opens the member's card and words the member's perk.
 * Numbers are unique only within an event, so both are passed together.
 */
import { itemForId } from "../../catalogue/itemLookup";
import { getItemDisplayName } from "../../catalogue/itemNames";
import type { SeasonalEventId, TeamMember } from "../../content/events/types";
import { openCard } from "../../state/pages/pages";
import { translateText } from "../../text/translate";
import { seasonalEventForId } from "./seasonalEvents";

export function openTeamMemberPage(event: SeasonalEventId, member: number) {
  openCard("TeamMemberCard", { event, member });
}

export function teamMemberForId(event: SeasonalEventId, member: number): TeamMember | undefined {
  // A number that the event doesn't know gives undefined.
  return seasonalEventForId(event).teamMembers.find(({ id }) => id === member);
}

/** What the member does for the team. */
export function teamMemberPerkText({ perkText, perkItem }: TeamMember) {
  // A perk tied to an item gets that item's name put into its text.
  const item = itemForId(perkItem);
  return item ? translateText(perkText, getItemDisplayName(item)) : translateText(perkText);
}
