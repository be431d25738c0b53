import { type Device, installDevice } from "./device/device";
import { loadBags } from "./inventory/bags";
import { loadSkillXp } from "./progression/levels";
import { loadPets } from "./progression/pets";
import { onResourceEvent, resourceEvent, resumeActivity } from "./skills/activity";
import { computeOfflineProgress } from "./skills/offlineProgress";
import { installRooms, loadAllState } from "./state/gameFrame";
import { openStore } from "./state/store";
import { setLastInteractionMillis } from "./state/values";

/** All rooms without a screen, each step in the order in which it has to run. */
export function furnishRooms() {
  installRooms({
    load: [loadSkillXp, loadPets, loadBags, resumeActivity],
    reset: [],
    tick: [setLastInteractionMillis],
    events: new Map([[resourceEvent, onResourceEvent]]),
    catchUp: computeOfflineProgress,
  });
}

/** The one way into the game, for the app, the console, the bench and the tests alike. */
export async function openGame(device: Device, writeFailed?: (error: unknown) => void) {
  installDevice(device);
  furnishRooms();
  await openStore(writeFailed);
  loadAllState();
}
