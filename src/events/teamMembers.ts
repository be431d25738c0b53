import { itemForId } from "../records/itemLookup";
import { getItemDisplayName } from "../records/itemNames";
import { openCard } from "../state/pages";
import { translateText } from "../text/translate";
import { seasonalEventForId } from "./seasonalEvents";
import type { TeamMember } from "./types";

/** Members are counted anew within each event, so a card has to know both. */
export function openTeamMemberPage(event: number, member: number) {
  openCard("TeamMemberCard", `${event} ${member}`);
}

export function teamMemberOfSubject(subject: string): TeamMember | undefined {
  const [event = -1, member = -1] = subject.split(" ").map(Number);
  return seasonalEventForId(event)?.teamMembers.find(({ id }) => id === member);
}

/** What the member does for the team. */
export function teamMemberPerkText({ perkText, perkItem }: TeamMember) {
  const item = itemForId(perkItem);
  return item ? translateText(perkText, getItemDisplayName(item)) : translateText(perkText);
}
