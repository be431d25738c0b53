import { type EffectConsumable, isEffectConsumable } from "../../catalogue/itemKinds";
import { itemForId } from "../../catalogue/itemLookup";
import { getItemDisplayName, nameOfItem } from "../../catalogue/itemNames";
import { reflectedRealmLocation } from "../../content/combat/ids";
import { riverOutfitItems, tomeItems } from "../../content/items/gearSets";
import { frontierFastlane, potionOfChoice, tomeOfFire, visionPotion } from "../../content/items/ids";
import type { ItemDefinition, ItemId } from "../../content/items/types";
import { teachingTheChosenOne, teachingWellRead } from "../../content/progression/ids";
import { minuteMillis } from "../../device/clock";
import { whileConditionsHoldFor } from "../../state/conditions";
import { type DueEvent, dropEvents, isAway, scheduleEvent } from "../../state/eventQueue";
import { simulationAwareNowMillis } from "../../state/gameClock";
import { showAmount } from "../../state/notices";
import { getActiveSpotId, getRetakesPotion, setEquippedItemId } from "../../state/values";
import { translateText } from "../../text/translate";
import { activeCombatSpot, setActiveSpot } from "../activity/activeSpot";
import { tellSetback } from "../activity/awayTally";
import { ownBagsHoldItem } from "../bags/bagContents";
import { countItemInInventory, removeOneFromBags } from "../bags/bags";
import { isItemEquipped, wornPieces } from "../gear/equipmentSlots";
import { lowerHealthToMaximum } from "../gear/playerHealth";
import { getItemImageFileWithAlt, pictureOfItem } from "../knowledge/itemPictures";
import { getUpgradeCurrentValue } from "../levels/perks";
import { startFireTicks } from "./fireTicks";
import {
  isEffectRunning,
  mostEffects,
  type RunningEffect,
  runningEffects,
  setRunningEffects,
  stackedEffects,
  stackingEffect,
  withEffect,
} from "./runningEffects";
import { addWornSyrup, syrupExtraMillis, takeSyrupOut } from "./syrups";
import { tidekeeperPearlBonus } from "./tidekeeper";
import { isUsableNow } from "./usableNow";

/** The event at which an effect ends or its potion is taken again. */
export const effectEndEvent = "effectEnd";
/** Due at once when the player has become quicker or slower in a fight. */
export const speedChangeEvent = "speedChange";

function consumableForId(itemId: ItemId): EffectConsumable | undefined {
  const item = itemForId(itemId);
  return isEffectConsumable(item) ? item : undefined;
}

/** River clothes and the teaching Well Read make tomes last longer, in whole seconds. */
function tomeDuration(duration: number) {
  const riverPieces = riverOutfitItems.filter((piece) => isItemEquipped(piece)).length;
  const seconds = Math.trunc(duration / 1000) + riverPieces;
  return (seconds + Math.ceil(seconds * getUpgradeCurrentValue(teachingWellRead))) * 1000;
}

function potionOfChoiceDuration(duration: number) {
  const minutes = Math.trunc(duration / minuteMillis);
  return Math.round(minutes * (1 + getUpgradeCurrentValue(teachingTheChosenOne))) * minuteMillis;
}

/** How long the effect lasts, with all that lengthens it at this moment, in milliseconds. */
export const effectiveEffectDuration = whileConditionsHoldFor((itemId: ItemId): number => {
  const effect = consumableForId(itemId)?.effect;
  if (!effect) return 0;
  if (effect.sourceItemId === undefined) return effect.duration;
  if (tomeItems.includes(itemId)) return tomeDuration(effect.duration);
  const duration = itemId === potionOfChoice ? potionOfChoiceDuration(effect.duration) : effect.duration;
  return duration + syrupExtraMillis(itemId);
});

/** What durations are multiplied by. The Frontier Fastlane speeds up only live play. */
export function actionDurationFactor() {
  return isEffectRunning(frontierFastlane) && !isAway() ? 1 - tidekeeperPearlBonus() : 1;
}

/** To be called when gear or effects have changed: the blow under way follows them. */
export function noteSpeedChange() {
  if (activeCombatSpot()) scheduleEvent({ kind: speedChangeEvent, dueMillis: simulationAwareNowMillis() });
}

function scheduleEffectEnd({ itemId, startMillis }: RunningEffect) {
  // The last millisecond still belongs to the effect.
  const dueMillis = startMillis + effectiveEffectDuration(itemId) + 1;
  scheduleEvent({ kind: effectEndEvent, subject: itemId, dueMillis, isByClock: true });
}

/** Plans the end of each effect anew: after loading, and when other clothes are worn, since some lengthen tomes. */
export function scheduleEffectEnds() {
  dropEvents(effectEndEvent);
  for (const effect of runningEffects()) scheduleEffectEnd(effect);
}

/** Starts the effect, or starts it anew; only the one that stacks up adds to those that run. */
export function applyPotionDose(itemId: ItemId, startMillis: number) {
  const consumable = consumableForId(itemId);
  if (!consumable) return;
  const isAnother = itemId === stackingEffect && stackedEffects() < mostEffects;
  if (!isAnother) forgetDose(itemId);
  if (consumable.effect.sourceItemId !== undefined && consumable.kind !== "tome") addWornSyrup(itemId);
  const others = isAnother ? runningEffects() : runningEffects().filter((effect) => effect.itemId !== itemId);
  const started = { itemId, startMillis };
  const isNew = setRunningEffects(withEffect(others, started));
  scheduleEffectEnd(started);
  if (isNew) noteSpeedChange();
  if (itemId === tomeOfFire) startFireTicks(startMillis, effectiveEffectDuration(itemId));
}

function forgetDose(itemId: ItemId) {
  dropEvents(effectEndEvent, itemId);
  takeSyrupOut(itemId);
}

/** Whether the last one was read to its end, sold or thrown away. */
function isTomeGone({ id, kind }: ItemDefinition) {
  if (kind !== "tome" || isEffectRunning(id)) return false;
  // During an echo run the player's own bags are out of reach, but not empty.
  return countItemInInventory(id) === 0 && !ownBagsHoldItem(id);
}

/** A tome stays in the bags while it is in a slot, so the slot is free once none is left there. */
export function emptySlotsOfGoneTomes() {
  for (const { slot, item } of wornPieces()) if (isTomeGone(item)) setEquippedItemId(slot.id, undefined);
}

/** Only with the potion does the player see whom to fight there. */
function leaveReflectedRealm() {
  setActiveSpot(undefined);
  const text = translateText("requires active {}", nameOfItem(visionPotion));
  tellSetback({ text, image: pictureOfItem(visionPotion) });
}

export function endPotionEffect(itemId: ItemId) {
  forgetDose(itemId);
  setRunningEffects(runningEffects().filter((effect) => effect.itemId !== itemId));
  if (itemForId(itemId)?.kind === "tome") emptySlotsOfGoneTomes();
  lowerHealthToMaximum();
  noteSpeedChange();
  if (itemId === visionPotion && getActiveSpotId() === reflectedRealmLocation) leaveReflectedRealm();
}

export function onEffectEnd({ subject }: DueEvent) {
  const ended = subject as ItemId;
  const [oldest, ...others] = runningEffects().filter(({ itemId }) => itemId === ended);
  if (!oldest) return;
  const nowMillis = simulationAwareNowMillis();
  // A teaching learned meanwhile may lengthen what runs.
  if (oldest.startMillis + effectiveEffectDuration(ended) >= nowMillis) scheduleEffectEnd(oldest);
  else if (others.length > 0) setRunningEffects(runningEffects().filter((effect) => effect !== oldest));
  else retakeOrEndEffect(ended, nowMillis);
}

/** Whether the player wants the potion taken again by itself, and it can be. */
function canRetake({ id, name, usableNow }: EffectConsumable) {
  return getRetakesPotion(name) && isUsableNow(usableNow) && countItemInInventory(id) > 0;
}

/** True when the effect has ended, false when the potion was taken again. */
export function retakeOrEndEffect(itemId: ItemId, nowMillis: number) {
  const consumable = consumableForId(itemId);
  if (!consumable || !canRetake(consumable)) {
    endPotionEffect(itemId);
    return true;
  }
  applyPotionDose(itemId, nowMillis);
  removeOneFromBags(itemId);
  if (!isAway())
    showAmount(-1, getItemImageFileWithAlt(consumable), { name: getItemDisplayName(consumable) });
  return false;
}
