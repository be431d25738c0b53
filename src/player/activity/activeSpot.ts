import { combatLocations } from "../../content/combat/locations";
import type { CombatLocation } from "../../content/combat/types";
import { communitySkill } from "../../content/progression/ids";
import { fishingSpots, gatheringSpots, miningSpots, woodcuttingSpots } from "../../content/skills/spots";
import { allStations, townPlaces } from "../../content/skills/stations";
import type { MultiResourceSpot, SingleResourceSpot, Station } from "../../content/skills/types";
import { dropEvents, scheduleEvent } from "../../state/eventQueue";
import { simulationAwareNowMillis } from "../../state/gameClock";
import {
  getActiveSpotId,
  getActiveSpotName,
  getLastPlayButtonPressedSkillId,
  setActiveSpotActionMillis,
  setActiveSpotId,
  setActiveSpotName,
  setActiveSpotStartMillis,
  setHowManyLeftToMakeX,
} from "../../state/values";
import { translateText } from "../../text/translate";
import { forgetLostGains } from "./lostGains";

/** A place of gathering: each of its actions brings something without using anything up. */
export type GatheringPlace = SingleResourceSpot | MultiResourceSpot;
export type AnySpot = GatheringPlace | Station | CombatLocation;

/** Due at once after a start; its handler knows how long the first action or blow takes. */
export const activityStartEvent = "activityStart";
/** The end of an action, which begins the next one. */
export const actionEvent = "action";
export const playerBlowEvent = "playerBlow";
export const enemyBlowEvent = "enemyBlow";

/** What ends with the activity. A late hit or the next enemy still comes. */
const eventsOfActivity = [activityStartEvent, actionEvent, playerBlowEvent, enemyBlowEvent];

let spotsById: ReadonlyMap<number, AnySpot> | undefined;

export function allSpots(): readonly AnySpot[] {
  return [allStations, woodcuttingSpots, miningSpots, fishingSpots, gatheringSpots, combatLocations].flat();
}

export function spotForId(id: number | undefined): AnySpot | undefined {
  spotsById ??= new Map(allSpots().map((spot) => [spot.id, spot]));
  return id === undefined ? undefined : spotsById.get(id);
}

export function isCombatLocation(spot: AnySpot | undefined): spot is CombatLocation {
  return spot !== undefined && "enemies" in spot;
}

export function isGatheringPlace(spot: AnySpot | undefined): spot is GatheringPlace {
  return spot !== undefined && ("resource" in spot || "resources" in spot);
}

export function isStation(spot: AnySpot | undefined): spot is Station {
  return spot !== undefined && !isCombatLocation(spot) && !isGatheringPlace(spot);
}

/** Where the one running activity takes place. */
export function activeSpot(): AnySpot | undefined {
  return spotForId(getActiveSpotId());
}

/** Where the player fights, if that is the running activity. */
export function activeCombatSpot(): CombatLocation | undefined {
  const spot = activeSpot();
  return isCombatLocation(spot) ? spot : undefined;
}

/** Starts the activity at a spot from its beginning, or ends the running one. */
export function setActiveSpot(spot: AnySpot | undefined) {
  const nowMillis = simulationAwareNowMillis();
  for (const kind of eventsOfActivity) dropEvents(kind);
  forgetLostGains();
  setActiveSpotName(undefined);
  setActiveSpotId(spot?.id);
  setActiveSpotStartMillis(spot ? nowMillis : 0);
  setActiveSpotActionMillis(0);
  // An order for a number of items belongs to the start that it follows.
  setHowManyLeftToMakeX(-1);
  if (spot) scheduleEvent({ kind: activityStartEvent, dueMillis: nowMillis });
}

/** Whether the running activity was started for the town at a place that isn't the town's own. */
export function isCommunityPlaySelected() {
  const spot = activeSpot();
  return (
    spot !== undefined &&
    !isCombatLocation(spot) &&
    !townPlaces.includes(spot.id) &&
    getLastPlayButtonPressedSkillId() === communitySkill
  );
}

/** Early games stored the place's name in the player's language in place of its identifier. */
export function loadActiveSpot() {
  const name = getActiveSpotName();
  if (name === undefined || getActiveSpotId() !== undefined) return;
  const named = allSpots().filter((spot) => [spot.name, translateText(spot.name)].includes(name));
  // One can fish and gather in Pechugh Bay.
  const spot = named.find((place) => "skill" in place && place.skill === getLastPlayButtonPressedSkillId());
  setActiveSpotId((spot ?? named[0])?.id);
}
