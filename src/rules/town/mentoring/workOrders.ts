import { itemForId } from "../../../catalogue/itemLookup";
import type { ItemId } from "../../../content/items/types";
import { allMentees } from "../../../content/town/mentoring/mentees";
import { minuteMillis } from "../../../device/clock";
import { noteGains } from "../../../player/activity/awayTally";
import { isExpeditionsEchoOpen } from "../../../player/activity/echoPreparation";
import { addItemStackToInventory } from "../../../player/bags/bags";
import { showItems } from "../../../player/knowledge/itemAmounts";
import { type DueEvent, dropEvents, isAway, scheduleEvent } from "../../../state/eventQueue";
import { simulationAwareNowMillis } from "../../../state/gameClock";
import {
  getMenteeNumWorkOrders,
  getMenteeWorkOrderAmount,
  getMenteeWorkOrderResourceId,
  getMenteeWorkOrderStartMillis,
  setMenteeNumWorkOrders,
  setMenteeWorkOrderAmount,
  setMenteeWorkOrderResourceId,
  setMenteeWorkOrderStartMillis,
} from "../../../state/values";

/** The event at which a mentee has finished. */
export const workOrderEvent = "workOrder";
export const workOrderMillis = 20 * minuteMillis;
/** How many orders one piece of work can take. */
export const mostWorkOrders = 100;

function workOrderEnd(menteeId: ItemId) {
  const start = getMenteeWorkOrderStartMillis(menteeId);
  const orders = Math.min(mostWorkOrders, Math.max(1, getMenteeNumWorkOrders(menteeId) ?? 1));
  return start === undefined ? undefined : start + orders * workOrderMillis;
}

/** How long a mentee still works; nothing when they have no order. */
export function remainingWorkOrderMillis(menteeId: ItemId) {
  const end = workOrderEnd(menteeId);
  return end === undefined ? undefined : Math.max(0, end - simulationAwareNowMillis());
}

function scheduleWorkOrder(menteeId: ItemId) {
  dropEvents(workOrderEvent, menteeId);
  const dueMillis = workOrderEnd(menteeId);
  if (dueMillis === undefined) return;
  scheduleEvent({ kind: workOrderEvent, subject: menteeId, dueMillis, isByClock: true });
}

export function scheduleWorkOrders() {
  for (const { id } of allMentees) scheduleWorkOrder(id);
}

/** Lets a mentee make `amount` of an item in as many orders of 20 minutes. */
export function saveMenteeWorkOrder(menteeId: ItemId, item: ItemId, amount: number, orders: number) {
  clearMenteeWorkOrder(menteeId);
  setMenteeWorkOrderResourceId(menteeId, item);
  setMenteeWorkOrderAmount(menteeId, amount);
  setMenteeWorkOrderStartMillis(menteeId, simulationAwareNowMillis());
  setMenteeNumWorkOrders(menteeId, orders);
  scheduleWorkOrder(menteeId);
}

export function clearMenteeWorkOrder(menteeId: ItemId) {
  dropEvents(workOrderEvent, menteeId);
  setMenteeWorkOrderResourceId(menteeId, undefined);
  setMenteeWorkOrderAmount(menteeId, undefined);
  setMenteeWorkOrderStartMillis(menteeId, undefined);
  setMenteeNumWorkOrders(menteeId, undefined);
}

/** Delivers a finished order once the bags have room for it. An echo run has bags of its own and lets it wait. */
export function collectMenteeWorkOrder(menteeId: ItemId) {
  if (remainingWorkOrderMillis(menteeId) !== 0 || isExpeditionsEchoOpen()) return;
  const item = itemForId(getMenteeWorkOrderResourceId(menteeId));
  const amount = getMenteeWorkOrderAmount(menteeId) ?? 0;
  // Nobody could ever deliver an order that can't be read.
  if (item && amount > 0) {
    if (!addItemStackToInventory([item.id, amount])) return;
    noteGains([[item.id, amount]]);
    if (!isAway()) showItems(amount, item.id);
  }
  clearMenteeWorkOrder(menteeId);
}

export function collectMenteeWorkOrders() {
  for (const { id } of allMentees) collectMenteeWorkOrder(id);
}

export function onWorkOrderEnd({ subject }: DueEvent) {
  collectMenteeWorkOrder(subject as ItemId);
}
