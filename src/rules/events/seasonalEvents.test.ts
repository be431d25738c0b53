/*
 * Checks that teams are kept apart by event while two events share one purse. The stored values
 * are given to the in-memory phone before the game opens.
 */
import { expect, test } from "vitest";
import { teamMemberCatarina, teamMemberRiverPilar } from "../../content/events/creek/ids";
import {
  bloomFestivalEvent,
  comingEventuallyEvent,
  creekToCoastEvent,
  mountainExpeditionEvent,
} from "../../content/events/ids";
import { teamMemberMountainPilar } from "../../content/events/mountain/ids";
import { memoryDevice } from "../../device/memoryDevice";
import { openGame } from "../engine";
import {
  coinBalance,
  isTeamMemberSelected,
  selectedTeam,
  setSelectedTeam,
  spendCoins,
} from "./seasonalEvents";

test("each event has its own team; a stored member that it doesn't know is left out", async () => {
  await openGame(memoryDevice({ values: new Map([["SelectedRiverTeamMemberIds", ["2", "x", "9"]]]) }));
  // Of the three stored texts only "2" belongs to a member of this event; "x" and "9" are dropped
  // without an error.
  expect(selectedTeam(creekToCoastEvent).map(({ id }) => id)).toEqual([teamMemberCatarina]);
  setSelectedTeam(mountainExpeditionEvent, [teamMemberMountainPilar]);
  expect(isTeamMemberSelected(mountainExpeditionEvent, teamMemberMountainPilar)).toBe(true);
  // Choosing the mountain's Pilar must not hire the one of the river.
  expect(isTeamMemberSelected(creekToCoastEvent, teamMemberRiverPilar)).toBe(false);
});

test("fall and winter pay in the same coins", async () => {
  await openGame(memoryDevice({ values: new Map([["numSnowCoins", 10]]) }));
  expect(spendCoins(comingEventuallyEvent, 4)).toBe(6);
  // The 4 coins were spent through the other event, yet the mountain also sees 10 - 4 = 6.
  expect([coinBalance(mountainExpeditionEvent), coinBalance(bloomFestivalEvent)]).toEqual([6, 0]);
});
