import { addItemStackToInventory } from "../inventory/bags";
import { itemForId } from "../items/itemLookup";
import type { ItemAmount } from "../items/types";
import { dropEvents, nextEventOf, scheduleEvent } from "../state/eventQueue";
import { showMessage } from "../state/notices";
import { simulationAwareNowMillis } from "../state/store";
import {
  getActiveSpotId,
  getActiveSpotStartMillis,
  getLastInteractionMillis,
  getSkillXp,
  setActiveSpotId,
  setActiveSpotStartMillis,
  setSkillXp,
} from "../state/values";
import { translateText } from "../text/translate";
import { actionDuration } from "./actionDuration";
import { woodcuttingSpots } from "./data/spots";
import type { SingleResourceSpot } from "./types";

/** The event that ends an action and begins the next one. */
export const resourceEvent = "resource";

export function spotForId(id: number | undefined) {
  return woodcuttingSpots.find((spot) => spot.id === id);
}

export function activeSpot() {
  return spotForId(getActiveSpotId());
}

/** Starts the activity at a spot, or ends the running one. */
export function setActiveSpot(spot: SingleResourceSpot | undefined) {
  dropEvents(resourceEvent);
  setActiveSpotId(spot?.id);
  const nowMillis = simulationAwareNowMillis();
  setActiveSpotStartMillis(spot ? nowMillis : 0);
  if (spot) scheduleAction(spot, nowMillis);
}

export function toggleSpot(spot: SingleResourceSpot) {
  setActiveSpot(activeSpot()?.id === spot.id ? undefined : spot);
}

function scheduleAction(spot: SingleResourceSpot, startMillis: number) {
  scheduleEvent({ kind: resourceEvent, dueMillis: startMillis + actionDuration(spot) });
}

/** After a start the running action goes on where it was when the game was last seen. */
export function resumeActivity() {
  const spot = activeSpot();
  if (!spot) return;
  const duration = actionDuration(spot);
  const lastSeen = getLastInteractionMillis() ?? simulationAwareNowMillis();
  const sinceStart = lastSeen - getActiveSpotStartMillis();
  const done = ((sinceStart % duration) + duration) % duration;
  scheduleAction(spot, lastSeen - done);
}

export function onResourceEvent() {
  const spot = activeSpot();
  if (!spot) return;
  if (performAction(spot)) scheduleAction(spot, simulationAwareNowMillis());
  else setActiveSpot(undefined);
}

function performAction(spot: SingleResourceSpot): ItemAmount[] | undefined {
  const gained: ItemAmount = [spot.resource, 1];
  if (!addItemStackToInventory(gained)) {
    showMessage(translateText("inventory is full"));
    return undefined;
  }
  setSkillXp(spot.skill, getSkillXp(spot.skill) + (itemForId(spot.resource)?.xpPerAction ?? 0));
  return [gained];
}

/** What the activity bar needs to run in phase with the clock by itself. */
export function activityPhase() {
  const spot = activeSpot();
  const next = nextEventOf(resourceEvent);
  if (!spot || !next) return undefined;
  const duration = actionDuration(spot);
  return { duration, originMillis: next.dueMillis % duration };
}
