import { itemForId } from "../../catalogue/itemLookup";
import { musicTrackExplorersAnthem } from "../../content/audio/ids";
import { expeditionsEchoLocation } from "../../content/combat/ids";
import { echoStorageSlots } from "../../content/inventory/bagSlots";
import { hugeBag } from "../../content/items/ids";
import { expeditionsEchoPerks } from "../../content/progression/echoPerks";
import { minuteMillis } from "../../device/clock";
import { activeSpot, setActiveSpot } from "../../player/activity/activeSpot";
import { tellSetback } from "../../player/activity/awayTally";
import {
  echoPreparationEndMillis,
  echoPrepMinutes,
  isEchoPreparationOver,
  isExpeditionsEchoOpen,
} from "../../player/activity/echoPreparation";
import { setBagInSlot } from "../../player/bags/bagContents";
import { endPotionEffect, scheduleEffectEnds } from "../../player/effects/effects";
import { activePotions } from "../../player/effects/runningEffects";
import { setCurrentEnemy } from "../../player/fight/currentEnemy";
import { echoEnemyForIndex } from "../../player/fight/enemyChoice";
import { setPerkLevel } from "../../player/levels/perks";
import { dropEvents, nextEventOf, scheduleEvent } from "../../state/eventQueue";
import { simulationAwareNowMillis } from "../../state/gameClock";
import { announce, showMessage } from "../../state/notices";
import { forgetSessionAtEcho } from "../../state/sessionValues";
import {
  getExpeditionsEchoEnemyIndex,
  setEchoRunEnded,
  setExpeditionsEchoEnemyIndex,
  setExpeditionsEchoHealthStorage,
  setExpeditionsEchoStartMillis,
} from "../../state/values";
import { formatDurationWords } from "../../text/formatDurations";
import { translateText } from "../../text/translate";
import { announceAudioTrack } from "../audio/music";
import { writeSaveFile } from "../saves/saveFiles";
import { echoCopyName, saveFileName } from "../saves/saveNames";
import { forgetSalesOfEcho, takeBackSalesOfEcho } from "../town/trading/tradeOffers";
import { giveEchoStartingItems } from "./echoStartingItems";
import { returnPlayerState, storePlayerState, suppliesFromBeforeRun } from "./stateBeforeRun";

/** From then on only the fights of the echo are left to do. */
export const echoPreparationEvent = "echoPreparationEnds";

/** Writs and all that was brewed stop; tomes and gifts go on. */
function endBrewedEffects() {
  for (const itemId of new Set(activePotions())) {
    const item = itemForId(itemId);
    if (item?.kind === "writ" || item?.skill !== undefined) endPotionEffect(itemId);
  }
  scheduleEffectEnds();
}

/** Plans the end of the preparation; also after the game was opened. */
export function scheduleEchoPreparationEnd() {
  dropEvents(echoPreparationEvent);
  const dueMillis = echoPreparationEndMillis();
  if (dueMillis !== undefined) scheduleEvent({ kind: echoPreparationEvent, dueMillis, isByClock: true });
}

/** Once the preparation is over, whatever is not a fight of the echo ends. */
export function endEchoPreparation() {
  if (!isExpeditionsEchoOpen()) return;
  if (!isEchoPreparationOver()) {
    // The perk Scout Master can make it longer while it lasts.
    if (!nextEventOf(echoPreparationEvent)) scheduleEchoPreparationEnd();
    return;
  }
  const spot = activeSpot();
  if (!spot || spot.id === expeditionsEchoLocation) return;
  setActiveSpot(undefined);
  tellSetback({ text: translateText("no prep time remaining") });
}

/** Gives back the points that echo perks hold, for others; not while a run uses the perks. */
export function resetEchoPerks() {
  if (isExpeditionsEchoOpen()) showMessage(translateText("expedition in progress"));
  else for (const { id } of expeditionsEchoPerks) setPerkLevel(id, 0);
}

/** Begins a run with nothing but an empty bag. */
export function startExpeditionsEcho() {
  if (isExpeditionsEchoOpen()) {
    showMessage(translateText("already started"));
    return false;
  }
  // The text of the copy is made at once, before anything changes.
  void writeSaveFile(saveFileName(echoCopyName));
  storePlayerState();
  forgetSalesOfEcho();
  forgetSessionAtEcho();
  setExpeditionsEchoStartMillis(simulationAwareNowMillis());
  const bag = itemForId(hugeBag);
  if (bag?.kind === "bag") for (const { id } of echoStorageSlots) setBagInSlot(id, bag);
  setActiveSpot(undefined);
  setExpeditionsEchoEnemyIndex(0);
  setCurrentEnemy(expeditionsEchoLocation, echoEnemyForIndex(0));
  giveEchoStartingItems();
  endBrewedEffects();
  scheduleEchoPreparationEnd();
  tellBeginning();
  return true;
}

/** Whoever doesn't see the bar with the time left hears of it. */
function tellBeginning() {
  const preparation = formatDurationWords(echoPrepMinutes() * minuteMillis, { showSeconds: false });
  announce(translateText("Expedition's Echo"));
  announce(translateText("{} remaining", preparation));
}

/** Ends the run; after a defeated enemy the player first reads how far it went. */
export function closeEchoRun() {
  // Nothing may go on behind the summary, whose figures stand still.
  setActiveSpot(undefined);
  if (getExpeditionsEchoEnemyIndex() < 1) restoreStateAfterEcho();
  else setEchoRunEnded(true);
}

/** A beaten player comes out of the run beaten, whatever is read first. */
export function loseEchoRun() {
  setExpeditionsEchoHealthStorage(1);
  closeEchoRun();
}

export function closeEchoRunEndOverlay() {
  announceAudioTrack(musicTrackExplorersAnthem);
  restoreStateAfterEcho();
}

/** Gives the player back the state from before the run; once, or gear that was put on since would be lost. */
export function restoreStateAfterEcho() {
  if (!isExpeditionsEchoOpen()) return;
  const supplies = suppliesFromBeforeRun();
  setExpeditionsEchoStartMillis(undefined);
  setEchoRunEnded(false);
  setExpeditionsEchoEnemyIndex(0);
  setActiveSpot(undefined);
  forgetSessionAtEcho();
  returnPlayerState(supplies);
  takeBackSalesOfEcho();
}
