/*
 * Wires the game's subsystems together and opens the game on a given device. furnishRooms hands
 * over lists of functions for loading, for ticks, for timed events and for catching up, while
 * openGame runs the start in a fixed order: device, rooms, store, chance, device names, backups
 * and at last the state. The waits between these steps matter, because a later step starts only
 * once the store and the files before it are done.
 */
import { unlockEarnedAudioTracks } from "./audio/music";
import { type Device, installDevice } from "./device/device";
import { downloadTidePredictions } from "./events/tidePredictions";
import { loadBags } from "./inventory/bags";
import { loadSteamboatDugouts } from "./inventory/steamboats";
import { effectEndEvent, onEffectEnd, scheduleEffectEnds } from "./items/effects";
import { loadSkillXp } from "./progression/levels";
import { loadPets } from "./progression/pets";
import { recordRunWhenComplete } from "./progression/runSummary";
import { actionEvent, activityStartEvent } from "./skills/activeSpot";
import { onAction, onActivityStart, resumeActivity } from "./skills/activity";
import { computeOfflineProgress, getOfflineSummary } from "./skills/offlineProgress";
import { rollBackupFiles, rollBackupsNowAndThen } from "./state/backups";
import { readDeviceNames, saveToCloudNowAndThen } from "./state/cloudSave";
import { seedEngineChance } from "./state/engineChance";
import { installRooms, loadAllState } from "./state/gameFrame";
import { checkNetworkTime } from "./state/networkTime";
import { openStore } from "./state/store";
import { setLastInteractionMillis } from "./state/values";
import { bankPayoutEvent, onBankPayout, payBankInterest, scheduleBankPayout } from "./town/bank";
import { forgetCommunityShares } from "./town/communityShare";
import {
  collectMenteeWorkOrders,
  onWorkOrderEnd,
  scheduleWorkOrders,
  workOrderEvent,
} from "./town/workOrders";

/** All rooms without a screen, each step in the order in which it has to run. */
export function furnishRooms() {
  // A new subsystem joins by adding its function to the list for the right moment. An event needs
  // both its identifier and its handler in the map.
  installRooms({
    load: [
      forgetCommunityShares,
      loadSkillXp,
      loadPets,
      loadBags,
      loadSteamboatDugouts,
      unlockEarnedAudioTracks,
      resumeActivity,
      scheduleEffectEnds,
      scheduleBankPayout,
      scheduleWorkOrders,
      downloadTidePredictions,
    ],
    reset: [],
    tick: [
      setLastInteractionMillis,
      recordRunWhenComplete,
      payBankInterest,
      collectMenteeWorkOrders,
      rollBackupsNowAndThen,
      saveToCloudOfItself,
    ],
    events: new Map([
      [activityStartEvent, onActivityStart],
      [actionEvent, onAction],
      [effectEndEvent, onEffectEnd],
      [bankPayoutEvent, onBankPayout],
      [workOrderEvent, onWorkOrderEnd],
    ]),
    afterEvent: recordRunWhenComplete,
    // The two network calls are not awaited, so offline progress is worked out at once and doesn't
    // hang on a connection. It can't count on what they fetch.
    catchUp: (nowMillis) => {
      void checkNetworkTime();
      void downloadTidePredictions();
      computeOfflineProgress(nowMillis);
    },
  });
}

/**
 * Runs at each tick, but holds the cloud save back as long as the offline summary has an elapsed
 * time other than 0.
 */
function saveToCloudOfItself(nowMillis: number) {
  // What the player has gained while away is theirs to see before it is sent anywhere.
  if (getOfflineSummary().elapsedMs === 0) saveToCloudNowAndThen(nowMillis);
}

/** The one way into the game, for the app, the console, the bench and the tests alike. */
export async function openGame(device: Device, writeFailed?: (error: unknown) => void) {
  // The device comes first, so that it is in place before the store and the files are opened.
  installDevice(device);
  furnishRooms();
  // If opening the store fails, the error goes to the caller and none of the steps below run, so
  // no state is loaded.
  await openStore(writeFailed);
  seedEngineChance();
  await readDeviceNames();
  // Before the loading steps change anything.
  await rollBackupFiles();
  // Not awaited, unlike the steps before it. Once openGame resolves, this call has returned.
  loadAllState();
}
