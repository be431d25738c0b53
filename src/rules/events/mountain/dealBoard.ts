/*
 * Deals the triangles of a mountain board and uncovers some of them. A new board first clears the
 * visits, the current triangle and the perk choice, then deals and saves every triangle hidden,
 * and only then lets team members change the result. Their steps read the saved triangles back, so
 * they have to follow the deal, and their order among themselves matters too.
 */
import { harshPool, highPool, mixedPool } from "../../../content/events/mountain/eventPools";
import {
  crevasseEvent,
  fallingIceEvent,
  goodWeatherEvent,
  mountainCaveEvent,
  rockslideEvent,
  teamMemberDahlia,
  teamMemberDario,
  teamMemberMountainPilar,
  treasureEvent,
  yetiEvent,
} from "../../../content/events/mountain/ids";
import type { TriangleKey } from "../../../content/events/mountain/types";
import { pickRandomSetMember } from "../../../device/chance";
import { device } from "../../../device/device";
import {
  setHasChosenMountainExpeditionPerk,
  setStoredCurrentTriangle,
  setStoredVisitedTriangles,
} from "../../../state/values";
import { flipCoin } from "../coinToss";
import { isInMountainTeam, type MountainEvent, mountainEventKind } from "./mountainChoices";
import { allTriangleKeys, peakTriangle, saveTriangle, triangleOf, trianglePlace } from "./triangles";

/** How many triangles Dahlia lets the team see from the start. */
const spacesThatDahliaSees = 6;

export function makeMountainEvent(kind: number): MountainEvent {
  const odds = mountainEventKind(kind)?.flags ?? [];
  // An undefined chance stays undefined in its place, so each flag keeps the index of its odds.
  // The draws are made once here and saved with the event.
  return { kind, flags: odds.map((chance) => (chance === undefined ? undefined : device.chance() < chance)) };
}

function pick<Member>(members: readonly Member[]) {
  return pickRandomSetMember(members, device.chance);
}

/**
 * Rows 0 to 2 count as low. Row 2 draws from harshPool at peak 0, from mixedPool at peak 1 and
 * from highPool after that.
 */
function poolOf(key: TriangleKey, peakIndex: number) {
  if (peakIndex > 1) return highPool;
  const isLow = trianglePlace(key)[0] < 3;
  if (peakIndex === 1) return isLow ? mixedPool : highPool;
  return isLow ? harshPool : mixedPool;
}

/** Deals a whole board; its second row always has something bad, and the third a crevasse. */
export function dealMountainEvents(peakIndex: number) {
  const dealt = new Map(allTriangleKeys.map((key) => [key, pick(poolOf(key, peakIndex))]));
  const inRow = (row: number) => allTriangleKeys.filter((key) => trianglePlace(key)[0] === row);
  dealt.set(pick(inRow(1)), flipCoin(device.chance) ? rockslideEvent : fallingIceEvent);
  dealt.set(pick(inRow(2)), crevasseEvent);
  dealt.set(pick([...inRow(3), ...inRow(4)]), crevasseEvent);
  // A later set replaces an earlier one on the same key, so this may cover the crevasse just dealt
  // to row 4, but not the one in row 2.
  dealt.set(pick([...inRow(4), ...inRow(5)]), flipCoin(device.chance) ? mountainCaveEvent : yetiEvent);
  if (peakIndex > 0) dealt.set(peakTriangle, treasureEvent);
  for (const [key, kind] of dealt) {
    saveTriangle(key, { isRevealed: false, isResolved: false, event: makeMountainEvent(kind) });
  }
}

export function revealTriangle(key: TriangleKey) {
  saveTriangle(key, { ...triangleOf(key), isRevealed: true });
}

export function hiddenTriangles() {
  return allTriangleKeys.filter((key) => !triangleOf(key).isRevealed);
}

/** Shows so many triangles that nobody has seen yet, wherever they lie. */
export function revealSomeTriangles(count: number) {
  // The hidden triangles are listed anew on each pass, so none is picked twice. A count of 0 or
  // less shows nothing, and passes left over when all are seen do nothing.
  for (let left = count; left > 0; left -= 1) {
    const hidden = hiddenTriangles();
    if (hidden.length > 0) revealTriangle(pick(hidden));
  }
}

const isBadTriangle = (key: TriangleKey) => mountainEventKind(triangleOf(key).event.kind)?.isBad;

/** A new board for the next peak, with what the team knows of it. */
export function newMountainBoard(peakIndex: number) {
  setStoredVisitedTriangles([]);
  setStoredCurrentTriangle(undefined);
  setHasChosenMountainExpeditionPerk(false);
  dealMountainEvents(peakIndex);
  if (isInMountainTeam(teamMemberDario)) {
    revealTriangle(pick(allTriangleKeys.filter((key) => triangleOf(key).event.kind === crevasseEvent)));
  }
  if (isInMountainTeam(teamMemberDahlia)) {
    // Counts what is already seen towards the six: after Dario has shown one crevasse, five more
    // follow.
    revealSomeTriangles(spacesThatDahliaSees - (allTriangleKeys.length - hiddenTriangles().length));
  }
  if (isInMountainTeam(teamMemberMountainPilar)) {
    // Coming last, this leaves Dario every dealt crevasse to choose from. The triangle stays
    // revealed or hidden as it was; only its event is replaced.
    const key = pick(allTriangleKeys.filter(isBadTriangle));
    saveTriangle(key, { ...triangleOf(key), event: makeMountainEvent(goodWeatherEvent) });
  }
}
