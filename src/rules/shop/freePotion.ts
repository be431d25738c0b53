/*
 * Hands out the shop's free potion, with the reward growing by full waiting periods and a count of
 * claims that raises the shop's grade. A claim works out reward and wait first, then passes the
 * checks, and only a successful addition to the bags records the new times and count. The reward
 * is measured from the last claim time, while the wait uses the latest entry in the list of recent
 * claims.
 */
import { masteryPotion, miniMasteryPotion } from "../../content/items/ids";
import type { ItemAmount } from "../../content/items/types";
import { minuteMillis } from "../../device/clock";
import { waitsForEcho } from "../../player/activity/echoPreparation";
import { addItemStackToInventory, hasInventoryRoomFor, inventoryFullText } from "../../player/bags/bags";
import { showItems } from "../../player/knowledge/itemAmounts";
import { simulationAwareNowMillis } from "../../state/gameClock";
import { showMessage } from "../../state/notices";
import {
  getFreePotionCount,
  getLastFreePotionTime,
  getLastFreePotionTimes,
  getRewardAsMiniMasteryPotions,
  setFreePotionCount,
  setLastFreePotionTime,
  setLastFreePotionTimes,
  setRewardAsMiniMasteryPotions,
} from "../../state/values";
import { formatDurationShort } from "../../text/formatDurations";
import { translateText } from "../../text/translate";
import { bearGameRewardIntervalMillis } from "../events/bear/bearPlay";

const mostPeriods = 999_999;
const miniPotionsForOne = 6;

/** What a claim gives now: a potion for each full period since the last one. */
export function freePotionReward(): ItemAmount {
  const last = getLastFreePotionTime();
  const periods =
    last === 0 ? 1 : Math.trunc((simulationAwareNowMillis() - last) / bearGameRewardIntervalMillis);
  // The lower bound gives one potion even before a full period has passed or if the clock went
  // back. The cap applies before the conversion to mini potions, so those can reach six times as
  // many.
  const count = Math.min(mostPeriods, Math.max(1, periods));
  return getRewardAsMiniMasteryPotions()
    ? [miniMasteryPotion, miniPotionsForOne * count]
    : [masteryPotion, count];
}

export function toggleFreePotionReward() {
  setRewardAsMiniMasteryPotions(!getRewardAsMiniMasteryPotions());
}

/** How long until the next claim; 0 when it can be made. */
export function freePotionWaitMillis() {
  // The leading 0 keeps the maximum defined when the list is empty.
  const last = Math.max(0, ...getLastFreePotionTimes());
  return Math.max(0, last + bearGameRewardIntervalMillis - simulationAwareNowMillis());
}

/** The wait as the button has room for it: "19:05" hours or "07:42" minutes. */
export function freePotionCountdownText(millis: number) {
  const minutes = Math.trunc(millis / minuteMillis);
  // From 60 minutes on the parts are hours and minutes, below that minutes and seconds: 65 minutes
  // give "01:05", while 90 seconds give "01:30".
  const parts = minutes > 59 ? [minutes / 60, minutes % 60] : [minutes, (millis / 1000) % 60];
  return parts.map((part) => String(Math.trunc(part)).padStart(2, "0")).join(":");
}

export function claimFreePotion() {
  const reward = freePotionReward();
  const wait = freePotionWaitMillis();
  if (waitsForEcho()) return;
  // Room is checked before the wait, so full bags are reported even while no claim is due.
  if (!hasInventoryRoomFor(reward[0])) showMessage(inventoryFullText());
  else if (wait > 0) showMessage(translateText("available in {}", formatDurationShort(wait)));
  else if (addItemStackToInventory(reward)) noteClaim(reward);
}

function noteClaim([potion, count]: ItemAmount) {
  const nowMillis = simulationAwareNowMillis();
  showItems(count, potion);
  setLastFreePotionTime(nowMillis);
  // Claims older than one interval can no longer delay the next one, so the list stays short; the
  // new claim is always kept.
  const isRecent = (millis: number) => millis >= nowMillis - bearGameRewardIntervalMillis;
  setLastFreePotionTimes([...getLastFreePotionTimes(), nowMillis].filter(isRecent));
  setFreePotionCount(getFreePotionCount() + 1);
}

/**
 * One entry for each grade from 0 to 4, in rising order, since the grade is the index.
 */
const shopGradeWords = ["a simple", "a common", "a nice", "a grand", "an extravagant"];

/** The shop grows with its customers: 0 to 4, one for each ten claims. */
export function shopGrade() {
  return Math.min(4, Math.trunc(getFreePotionCount() / 10));
}

export function shopGradeWord() {
  return translateText(shopGradeWords[shopGrade()] ?? "");
}
