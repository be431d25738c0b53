import { musicTrackExplorersAnthem } from "../../audio/data/ids";
import { announceAudioTrack } from "../../audio/music";
import { expeditionsEchoLocation } from "../../combat/data/ids";
import { echoStorageSlots } from "../../inventory/data/bagSlots";
import { combatEquipmentSlots } from "../../inventory/data/equipmentSlots";
import { hugeBag } from "../../items/data/ids";
import { activeSpot, setActiveSpot } from "../../player/activity/activeSpot";
import {
  echoPreparationEndMillis,
  isEchoPreparationOver,
  isExpeditionsEchoOpen,
} from "../../player/activity/echoPreparation";
import { setBagInSlot } from "../../player/bags/bagContents";
import { countItemInInventory } from "../../player/bags/bags";
import { endPotionEffect, scheduleEffectEnds } from "../../player/effects/effects";
import { activePotions } from "../../player/effects/runningEffects";
import { setCurrentEnemy } from "../../player/fight/currentEnemy";
import { echoEnemyForIndex } from "../../player/fight/enemyChoice";
import { lowerHealthToMaximum, maxPlayerHealth } from "../../player/gear/playerHealth";
import { setPerkLevel } from "../../player/levels/perks";
import { expeditionsEchoPerks } from "../../progression/data/echoPerks";
import { isEdible } from "../../records/itemKinds";
import { itemForId } from "../../records/itemLookup";
import { dropEvents, nextEventOf, scheduleEvent } from "../../state/eventQueue";
import { showMessage } from "../../state/notices";
import { writeSaveFile } from "../../state/saveFiles";
import { echoCopyName, saveFileName } from "../../state/saveNames";
import { simulationAwareNowMillis } from "../../state/store";
import {
  getCurrentPlayerHealth,
  getEquippedFood,
  getEquippedItemId,
  getExpeditionsEchoEnemyIndex,
  getExpeditionsEchoFoodStorage,
  getExpeditionsEchoGearStorage,
  getExpeditionsEchoHealthStorage,
  setCurrentPlayerHealth,
  setEchoRunEnded,
  setEquippedFood,
  setExpeditionsEchoEnemyIndex,
  setExpeditionsEchoFoodStorage,
  setExpeditionsEchoGearStorage,
  setExpeditionsEchoHealthStorage,
  setExpeditionsEchoStartMillis,
} from "../../state/values";
import { translateText } from "../../text/translate";
import { forgetSalesOfEcho, takeBackSalesOfEcho } from "../../town/trading/tradeOffers";
import { putOnAsGift, takeCombatGearOff } from "./echoGear";
import { giveEchoStartingItems } from "./echoStartingItems";

/** From then on only the fights of the echo are left to do. */
export const echoPreparationEvent = "echoPreparationEnds";

/** Puts aside what the player wears and eats, and how the player is. */
function storePlayerState() {
  const worn = combatEquipmentSlots
    .map(({ id }) => getEquippedItemId(id))
    .filter((item) => item !== undefined);
  takeCombatGearOff();
  setExpeditionsEchoGearStorage(worn);
  forgetSalesOfEcho();
  setExpeditionsEchoFoodStorage(getEquippedFood());
  // The player may not have read of a defeat yet.
  setExpeditionsEchoHealthStorage(Math.max(1, getCurrentPlayerHealth()));
  setCurrentPlayerHealth(maxPlayerHealth());
}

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
  showMessage(translateText("no prep time remaining"));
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
  setExpeditionsEchoStartMillis(simulationAwareNowMillis());
  const bag = itemForId(hugeBag);
  if (bag?.kind === "bag") for (const { id } of echoStorageSlots) setBagInSlot(id, bag);
  setActiveSpot(undefined);
  setExpeditionsEchoEnemyIndex(0);
  setCurrentEnemy(expeditionsEchoLocation, echoEnemyForIndex(0));
  giveEchoStartingItems();
  endBrewedEffects();
  scheduleEchoPreparationEnd();
  return true;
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

/** Gear of the run is gone; what was worn before comes out of no bag. */
function putStoredGearOn() {
  takeCombatGearOff();
  for (const itemId of getExpeditionsEchoGearStorage()) putOnAsGift(itemId);
  scheduleEffectEnds();
}

/** Gives the player back the state from before the run; once, or gear that was put on since would be lost. */
export function restoreStateAfterEcho() {
  if (!isExpeditionsEchoOpen()) return;
  setExpeditionsEchoStartMillis(undefined);
  setEchoRunEnded(false);
  setExpeditionsEchoEnemyIndex(0);
  setActiveSpot(undefined);
  putStoredGearOn();
  takeBackSalesOfEcho();
  const food = getExpeditionsEchoFoodStorage();
  if (food !== undefined && isEdible(itemForId(food)) && countItemInInventory(food) > 0)
    setEquippedFood(food);
  const health = getExpeditionsEchoHealthStorage();
  if (health !== undefined) setCurrentPlayerHealth(Math.max(1, health));
  // What made up for it may have ended meanwhile.
  lowerHealthToMaximum();
}
