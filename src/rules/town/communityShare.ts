import { infrastructureTiers } from "../../catalogue/infrastructureTiers";
import { infrastructureTownHall } from "../../content/town/ids";
import { allInfrastructureProjects } from "../../content/town/projects";
import { dayMillis } from "../../device/clock";
import { xpForFractionalLevel } from "../../player/levels/levels";
import { simulationAwareNowMillis } from "../../state/gameClock";
import { parseWholeNumber } from "../../state/valueFields";
import {
  getGameStartMillis,
  getInfrastructureProgress,
  getStoredTownHallVotes,
  setStoredTownHallVotes,
} from "../../state/values";

const firstDayOutput = 2000;
const dailyGrowth = 1.1;
const highestOutput = 500_000;
/** A stored vote is the project's number times this, plus the day. */
const voteProjectFactor = 100_000;

/** Days of 24 hours, counted from the moment at which the game began. */
export function daysSinceGameStart() {
  return Math.trunc((simulationAwareNowMillis() - Math.max(0, getGameStartMillis())) / dayMillis);
}

/** The project that the player voted for, by day. */
export function townHallVotes(): ReadonlyMap<number, number> {
  const votes = getStoredTownHallVotes()
    .map(parseWholeNumber)
    .filter((vote) => vote !== undefined && vote >= 0);
  return new Map(votes.map((vote = 0) => [vote % voteProjectFactor, Math.trunc(vote / voteProjectFactor)]));
}

/** The project that the player has voted for today. */
export function todaysTownHallVote() {
  return townHallVotes().get(daysSinceGameStart());
}

/** Lets a project have all that the town does today. */
export function recordTownHallVote(project: number) {
  const votes = new Map(townHallVotes()).set(daysSinceGameStart(), project);
  setStoredTownHallVotes([...votes].map(([day, voted]) => String(voted * voteProjectFactor + day)));
}

/** The points that the town itself gives to its projects on a day. */
export function communityOutputForDay(day: number, multiplier: number) {
  return Math.round(Math.min(firstDayOutput * dailyGrowth ** (day + 1) * multiplier, highestOutput));
}

/** What the town has given to each project up to a day. The current day counts once there is a vote for it. */
function sharesUpTo(lastDay: number): ReadonlyMap<number, number> {
  const votes = townHallVotes();
  const projects = allInfrastructureProjects.map(({ id }) => {
    const lastTier = infrastructureTiers(id).at(-1);
    const completionXp = xpForFractionalLevel(lastTier?.infrastructureLevel ?? 0);
    return { id, completionXp, lastTier, points: getInfrastructureProgress(id) };
  });
  const townHall = projects.find(({ id }) => id === infrastructureTownHall);
  for (let day = 0; day <= lastDay; day += 1) {
    const vote = votes.get(day);
    if (vote === undefined && day === lastDay) break;
    // The last tier of the town hall makes the whole town work harder.
    const isTownHallComplete = townHall !== undefined && townHall.points > townHall.completionXp;
    const output = communityOutputForDay(
      day,
      1 + (isTownHallComplete ? (townHall.lastTier?.primaryValue ?? 0) : 0),
    );
    const open = projects.filter(({ points, completionXp }) => points < completionXp);
    const withoutVote = open.length > 0 ? open : projects;
    const receivers = vote === undefined ? withoutVote : projects.filter(({ id }) => id === vote);
    for (const project of receivers) project.points += Math.trunc(output / receivers.length);
  }
  return new Map(projects.map(({ id, points }) => [id, points - getInfrastructureProgress(id)]));
}

let knownShares: { readonly day: number; readonly shares: ReadonlyMap<number, number> } | undefined;

/** Another game has other votes. */
export function forgetCommunityShares() {
  knownShares = undefined;
}

/** The points that the town itself has given to a project; worked out once a day, so that a vote shows on the next. */
export function infrastructureContribution(project: number, day = daysSinceGameStart()) {
  if (knownShares?.day !== day) knownShares = { day, shares: sharesUpTo(day) };
  return knownShares.shares.get(project) ?? 0;
}
