import { itemForId } from "../../catalogue/itemLookup";
import { mapleTownHall } from "../../content/items/ids";
import type { TownInfrastructure } from "../../content/town/types";
import { showMessage } from "../../state/notices";
import { closeCard } from "../../state/pages/pages";
import { translateText } from "../../text/translate";
import {
  communityOutputForDay,
  daysSinceGameStart,
  recordTownHallVote,
  todaysTownHallVote,
} from "./communityShare";
import { meetsRequiredLevel } from "./infrastructure";

/** What the town does today, for the project that has the vote. */
export function todaysCommunityOutput() {
  const last = itemForId(mapleTownHall);
  const bonus = last?.kind === "townBuilding" && meetsRequiredLevel(last) ? last.primaryValue : 0;
  return communityOutputForDay(daysSinceGameStart(), 1 + bonus);
}

/** Leaves the town hall. Without a choice, today's vote is still to come. */
export function confirmTownHallVote(project: TownInfrastructure | undefined) {
  if (project && todaysTownHallVote() === undefined) {
    recordTownHallVote(project.id);
    showMessage(translateText("{} vote recorded", translateText(project.name)));
  }
  closeCard("TownHallVoteScreen");
}
