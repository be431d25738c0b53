import { itemForId } from "../records/itemLookup";
import { getItemDisplayName } from "../records/itemNames";
import { openCard } from "../state/pages";
import { translateText } from "../text/translate";
import { seasonalEventForId } from "./seasonalEvents";
import type { SeasonalEventId, TeamMember } from "./types";

export function openTeamMemberPage(event: SeasonalEventId, member: number) {
  openCard("TeamMemberCard", { event, member });
}

export function teamMemberForId(event: SeasonalEventId, member: number): TeamMember | undefined {
  return seasonalEventForId(event).teamMembers.find(({ id }) => id === member);
}

/** What the member does for the team. */
export function teamMemberPerkText({ perkText, perkItem }: TeamMember) {
  const item = itemForId(perkItem);
  return item ? translateText(perkText, getItemDisplayName(item)) : translateText(perkText);
}
