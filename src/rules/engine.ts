import { type Device, installDevice } from "../device/device";
import { actionEvent, activityStartEvent } from "../player/activity/activeSpot";
import { loadBags, packStartItems } from "../player/bags/bags";
import {
  effectEndEvent,
  emptySlotsOfGoneTomes,
  onEffectEnd,
  scheduleEffectEnds,
} from "../player/effects/effects";
import { loadRunningEffects } from "../player/effects/runningEffects";
import { loadSteamboatDugouts } from "../player/gear/dugouts";
import { isTutorialUnderWay } from "../player/knowledge/tutorialStep";
import { loadSkillXp } from "../player/levels/levels";
import { loadPets } from "../player/levels/pets";
import { seedEngineChance } from "../state/engineChance";
import { reachedTime } from "../state/eventQueue";
import { installRooms, loadAllState, skipTimeAway, type TimeAway } from "../state/gameLoop";
import { checkNetworkTime } from "../state/networkTime";
import { installPageOpenings } from "../state/pages/selectPage";
import { bringStartsToNow, loadStarts } from "../state/startTimes";
import { forgetUnwrittenChanges, openStore } from "../state/store";
import { setLastInteractionMillis } from "../state/values";
import { resumeSound, unlockEarnedAudioTracks } from "./audio/music";
import { computeOfflineProgress, getOfflineSummary } from "./away/offlineProgress";
import { fightEvents, resumeFight, startFight, startTomeOfFireBurn } from "./combat/fight";
import { loadCombat } from "./combat/loadCombat";
import { echoPreparationEvent, endEchoPreparation, scheduleEchoPreparationEnd } from "./echo/echoRun";
import { coinTossEvent, onCoinTossStep } from "./events/coinToss";
import { climbLostEvent, leaveLostClimb } from "./events/mountain/mountainExpedition";
import { loadTutorial } from "./help/bagLesson";
import { noteFirstBuild } from "./help/noteFirstBuild";
import { showJournal, showPageOfActivity } from "./pages/pageOfActivity";
import { pageOpenings } from "./pages/pageOpenings";
import { recordRunWhenComplete } from "./progression/runSummary";
import { rollBackupFiles, rollBackupsNowAndThen, runningGame } from "./saves/backups";
import { readDeviceNames, saveToCloudNowAndThen } from "./saves/cloudSave";
import { copyGameNowAndThen } from "./saves/saveCopies";
import { adviseHomeScreenAfter } from "./settings/homeScreen";
import { expectLanguage, restoreLanguage } from "./settings/language";
import { refreshNotifications } from "./settings/notifications/notifications";
import { beginWork, keepRunningAction, onAction, resumeWork } from "./skills/activity";
import { fireEvent, keepFires, onFireBurntOut, resumeFires } from "./skills/fires";
import { downloadTidePredictions } from "./tides/tidePredictions";
import { bankPayoutEvent, onBankPayout, payBankInterest, scheduleBankPayout } from "./town/bank";
import { forgetCommunityShares } from "./town/communityShare";
import {
  collectMenteeWorkOrders,
  onWorkOrderEnd,
  scheduleWorkOrders,
  workOrderEvent,
} from "./town/mentoring/workOrders";
import { loadSalesOfEcho } from "./town/trading/tradeOffers";
import { rotateTradingPartner } from "./town/trading/tradingPartnerRotation";

/** What falls due by the clock. */
const plansByClock = [scheduleEchoPreparationEnd, scheduleEffectEnds, scheduleBankPayout, scheduleWorkOrders];

/** Once a clock that was ahead is right again, all that goes by it is planned anew. */
function followClock(nowMillis: number) {
  if (!bringStartsToNow(nowMillis)) return;
  loadRunningEffects();
  for (const plan of plansByClock) plan();
}

/** All rooms without a screen, each step in the order in which it has to run. */
export function furnishRooms() {
  installPageOpenings(pageOpenings);
  installRooms({
    load: [
      loadStarts,
      forgetCommunityShares,
      loadRunningEffects,
      loadSkillXp,
      loadPets,
      loadBags,
      loadSteamboatDugouts,
      unlockEarnedAudioTracks,
      loadCombat,
      noteFirstBuild,
      loadTutorial,
      resumeWork,
      showPageOfActivity,
      resumeFires,
      resumeFight,
      startTomeOfFireBurn,
      loadSalesOfEcho,
      ...plansByClock,
      resumeSound,
    ],
    reset: [showJournal],
    begin: [packStartItems],
    tick: [
      followClock,
      keepRunningAction,
      keepFires,
      setLastInteractionMillis,
      recordRunWhenComplete,
      endEchoPreparation,
      emptySlotsOfGoneTomes,
      payBankInterest,
      rotateTradingPartner,
      collectMenteeWorkOrders,
      downloadTidePredictions,
      rollBackupsNowAndThen,
      copyGameNowAndThen,
      saveToCloudOfItself,
      refreshNotifications,
    ],
    events: new Map([
      [activityStartEvent, beginActivity],
      [actionEvent, onAction],
      [fireEvent, onFireBurntOut],
      [effectEndEvent, onEffectEnd],
      [bankPayoutEvent, onBankPayout],
      [workOrderEvent, onWorkOrderEnd],
      [echoPreparationEvent, endEchoPreparation],
      [coinTossEvent, onCoinTossStep],
      [climbLostEvent, leaveLostClimb],
      ...fightEvents,
    ]),
    afterEvent: recordRunWhenComplete,
    beginTimeAway: (nowMillis) => {
      adviseHomeScreenAfter(nowMillis - reachedTime());
      void checkNetworkTime();
      return isTutorialUnderWay() ? skippedTimeAway : computeOfflineProgress(nowMillis);
    },
  });
}

/** During the first lesson, time away changes nothing. */
const skippedTimeAway: TimeAway = {
  workFor: () => {
    skipTimeAway();
    return true;
  },
};

/** The first action or the first blows begin with the activity. */
function beginActivity() {
  beginWork();
  startFight();
}

function saveToCloudOfItself(nowMillis: number) {
  // What the player has gained while away is theirs to see before it is sent anywhere.
  if (getOfflineSummary().elapsedMs === 0) saveToCloudNowAndThen(nowMillis);
}

/** What a start does one after the other, as far as the player can see it. */
export type StartStep = "loading raw data" | "processing data" | "processing backups" | "loading state";

/**
 * The one way into the game, for the app, the console, the bench and the tests alike. `beforeStep` may take
 * its time.
 */
export async function openGame(
  device: Device,
  writeFailed?: (error: unknown) => void,
  beforeStep: (step: StartStep) => unknown = () => {},
) {
  installDevice(device);
  furnishRooms();
  await beforeStep("loading raw data");
  expectLanguage();
  const opened = openStore(writeFailed);
  const installation = device.info.installationId().catch(() => "");
  await opened;
  await restoreLanguage();
  seedEngineChance();
  await beforeStep("processing data");
  const named = readDeviceNames(await installation);
  await beforeStep("processing backups");
  // As the game is before the loading steps change anything; nobody has to wait until that is written.
  void rollBackupFiles(runningGame());
  await named;
  await beforeStep("loading state");
  try {
    loadAllState();
  } catch (error) {
    forgetUnwrittenChanges();
    throw error;
  }
}
