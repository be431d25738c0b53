/*
 * Looks up a seasonal event by its number and reads or writes the team and coins that belong to
 * it. Two tables pair each stored value with its getter and setter, so the functions need no
 * branch per event. An event or coin without an entry reads as empty or zero, and writes to it do
 * nothing.
 */
import { snowCoin, springCoin, summerCoin } from "../items/data/ids";
import {
  getNumSnowCoins,
  getNumSpringCoins,
  getNumSummerCoins,
  getSelectedBloomTeamMemberIds,
  getSelectedRiverTeamMemberIds,
  getSelectedTeamMemberIds,
  setNumSnowCoins,
  setNumSpringCoins,
  setNumSummerCoins,
  setSelectedBloomTeamMemberIds,
  setSelectedRiverTeamMemberIds,
  setSelectedTeamMemberIds,
} from "../state/values";
import { bloomFestivalEvent, creekToCoastEvent, mountainExpeditionEvent } from "./data/ids";
import { allSeasonalEvents } from "./data/seasonalEvents";
import type { SeasonalEventDefinition, TeamMember } from "./types";

type Stored<Value> = readonly [get: () => Value, set: (value: Value) => void];

/**
 * Keyed by event. The event still to come has no entry, so its team stays empty.
 */
const storedTeams: Readonly<Record<number, Stored<readonly number[]>>> = {
  [bloomFestivalEvent]: [getSelectedBloomTeamMemberIds, setSelectedBloomTeamMemberIds],
  [creekToCoastEvent]: [getSelectedRiverTeamMemberIds, setSelectedRiverTeamMemberIds],
  [mountainExpeditionEvent]: [getSelectedTeamMemberIds, setSelectedTeamMemberIds],
};

/**
 * Keyed by coin item, not by event: events that name the same coin share one balance.
 */
const storedCoins: Readonly<Record<number, Stored<number>>> = {
  [springCoin]: [getNumSpringCoins, setNumSpringCoins],
  [summerCoin]: [getNumSummerCoins, setNumSummerCoins],
  [snowCoin]: [getNumSnowCoins, setNumSnowCoins],
};

export function seasonalEventForId(id: number): SeasonalEventDefinition | undefined {
  return allSeasonalEvents.find((event) => event.id === id);
}

/** The hired members, in the order in which they were chosen. */
export function selectedTeam(event: number): readonly TeamMember[] {
  const members = seasonalEventForId(event)?.teamMembers ?? [];
  const chosen = storedTeams[event]?.[0]() ?? [];
  // Ids that match no member of the event are dropped, because an empty array flattens to nothing.
  return chosen.flatMap((id) => members.find((member) => member.id === id) ?? []);
}

export function setSelectedTeam(event: number, memberIds: readonly number[]) {
  storedTeams[event]?.[1](memberIds);
}

/** Members are counted within their event, so Pilar's two numbers mean nothing without it. */
export function isTeamMemberSelected(event: number, member: number) {
  return storedTeams[event]?.[0]().includes(member) ?? false;
}

function coinsOf(event: number) {
  // An unknown event falls back to -1, which has no entry in the table.
  return storedCoins[seasonalEventForId(event)?.coinItem ?? -1];
}

export function coinBalance(event: number) {
  return coinsOf(event)?.[0]() ?? 0;
}

/** Takes coins away and returns what is left. Whether there are enough is up to the caller. */
export function spendCoins(event: number, amount: number) {
  // Nothing stops at zero: 3 coins less 5 stores and returns -2.
  const left = coinBalance(event) - amount;
  coinsOf(event)?.[1](left);
  return left;
}
