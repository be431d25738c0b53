import {
  bloomFestivalEvent,
  comingEventuallyEvent,
  creekToCoastEvent,
  mountainExpeditionEvent,
} from "../../content/events/ids";
import { allSeasonalEvents } from "../../content/events/seasonalEvents";
import type { SeasonalEventDefinition, SeasonalEventId, TeamMember } from "../../content/events/types";
import {
  getBloomFestivalStarted,
  getCreekToCoastStarted,
  getMountainExpeditionStarted,
  getNumSnowCoins,
  getNumSpringCoins,
  getNumSummerCoins,
  getSelectedBloomTeamMemberIds,
  getSelectedMountainTeamMemberIds,
  getSelectedRiverTeamMemberIds,
  setNumSnowCoins,
  setNumSpringCoins,
  setNumSummerCoins,
  setSelectedBloomTeamMemberIds,
  setSelectedMountainTeamMemberIds,
  setSelectedRiverTeamMemberIds,
} from "../../state/values";

type Stored<Value> = readonly [get: () => Value, set: (value: Value) => void];

/** What a game keeps of an event. */
interface StoredEvent {
  readonly isStarted: () => boolean;
  /** The hired members, by their numbers. */
  readonly team: Stored<readonly number[]>;
  readonly coins: Stored<number>;
}

const snowCoins: Stored<number> = [getNumSnowCoins, setNumSnowCoins];

const storedEvents: { readonly [Event in SeasonalEventId]: StoredEvent } = {
  [bloomFestivalEvent]: {
    isStarted: getBloomFestivalStarted,
    team: [getSelectedBloomTeamMemberIds, setSelectedBloomTeamMemberIds],
    coins: [getNumSpringCoins, setNumSpringCoins],
  },
  [creekToCoastEvent]: {
    isStarted: getCreekToCoastStarted,
    team: [getSelectedRiverTeamMemberIds, setSelectedRiverTeamMemberIds],
    coins: [getNumSummerCoins, setNumSummerCoins],
  },
  // Nobody can play it yet.
  [comingEventuallyEvent]: {
    isStarted: () => false,
    team: [() => [], () => {}],
    coins: snowCoins,
  },
  [mountainExpeditionEvent]: {
    isStarted: getMountainExpeditionStarted,
    team: [getSelectedMountainTeamMemberIds, setSelectedMountainTeamMemberIds],
    coins: snowCoins,
  },
};

export function seasonalEventForId(id: SeasonalEventId) {
  return allSeasonalEvents.find((event) => event.id === id) as SeasonalEventDefinition;
}

export function isEventRunning(event: SeasonalEventId) {
  return storedEvents[event].isStarted();
}

/** The hired members, in the order in which they were chosen. */
export function selectedTeam(event: SeasonalEventId): readonly TeamMember[] {
  const { teamMembers } = seasonalEventForId(event);
  const [getChosen] = storedEvents[event].team;
  return getChosen().flatMap((id) => teamMembers.find((member) => member.id === id) ?? []);
}

export function setSelectedTeam(event: SeasonalEventId, memberIds: readonly number[]) {
  storedEvents[event].team[1](memberIds);
}

/** Members are counted within their event, so Pilar's two numbers mean nothing without it. */
export function isTeamMemberSelected(event: SeasonalEventId, member: number) {
  return storedEvents[event].team[0]().includes(member);
}

export function coinBalance(event: SeasonalEventId) {
  return storedEvents[event].coins[0]();
}

/** Takes coins away and returns what is left. Whether there are enough is up to the caller. */
export function spendCoins(event: SeasonalEventId, amount: number) {
  const left = coinBalance(event) - amount;
  storedEvents[event].coins[1](left);
  return left;
}
