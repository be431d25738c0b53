import { addItemStackToInventory } from "../inventory/bags";
import { itemForId } from "../items/itemLookup";
import type { ItemAmount } from "../items/types";
import { nextEventOf, scheduleEvent } from "../state/eventQueue";
import { showMessage } from "../state/notices";
import { simulationAwareNowMillis } from "../state/store";
import { getActiveSpotStartMillis, getLastInteractionMillis, getSkillXp, setSkillXp } from "../state/values";
import { translateText } from "../text/translate";
import { actionDuration } from "./actionDuration";
import { actionEvent, activeSpot, setActiveSpot } from "./activeSpot";
import type { SingleResourceSpot } from "./types";

function gatheringSpot(): SingleResourceSpot | undefined {
  const spot = activeSpot();
  return spot && "resource" in spot ? spot : undefined;
}

export function toggleSpot(spot: SingleResourceSpot) {
  setActiveSpot(activeSpot()?.id === spot.id ? undefined : spot);
}

export function onActivityStart() {
  const spot = gatheringSpot();
  if (spot) scheduleAction(spot, simulationAwareNowMillis());
}

function scheduleAction(spot: SingleResourceSpot, startMillis: number) {
  scheduleEvent({ kind: actionEvent, dueMillis: startMillis + actionDuration(spot) });
}

/** After a start the running action goes on where it was when the game was last seen. */
export function resumeActivity() {
  const spot = gatheringSpot();
  if (!spot) return;
  const duration = actionDuration(spot);
  const lastSeen = getLastInteractionMillis() ?? simulationAwareNowMillis();
  const sinceStart = lastSeen - getActiveSpotStartMillis();
  const done = ((sinceStart % duration) + duration) % duration;
  scheduleAction(spot, lastSeen - done);
}

export function onAction() {
  const spot = gatheringSpot();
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
  const spot = gatheringSpot();
  const next = nextEventOf(actionEvent);
  if (!spot || !next) return undefined;
  const duration = actionDuration(spot);
  return { duration, originMillis: next.dueMillis % duration };
}
