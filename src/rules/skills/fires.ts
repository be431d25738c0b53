import { itemForId } from "../../catalogue/itemLookup";
import { getItemDisplayName } from "../../catalogue/itemNames";
import { hemlockLogs } from "../../content/items/ids";
import { logItemsSet } from "../../content/items/itemSets";
import type { ItemId } from "../../content/items/types";
import { smithingSkill, teachingFriendOfTheFire } from "../../content/progression/ids";
import { allStations } from "../../content/skills/stations";
import type { Station } from "../../content/skills/types";
import { activeSpot } from "../../player/activity/activeSpot";
import { noteLogBurned } from "../../player/activity/awayTally";
import { countItemInInventory, removeOneFromBags } from "../../player/bags/bags";
import { actionDurationFactor } from "../../player/effects/effects";
import { getUpgradeCurrentValue } from "../../player/levels/perks";
import {
  type DueEvent,
  dropEvents,
  nextEventOf,
  periodStart,
  reachedTime,
  scheduleEvent,
} from "../../state/eventQueue";
import { simulationAwareNowMillis } from "../../state/gameClock";
import { announce } from "../../state/notices";
import {
  getActiveCookingLogId,
  getActiveSmithingLogId,
  getCookingLogMillis,
  getCookingLogStartMillis,
  getSelectedCookingLogId,
  getSelectedSmithingLogId,
  getSmithingLogMillis,
  getSmithingLogStartMillis,
  setActiveCookingLogId,
  setActiveSmithingLogId,
  setCookingLogMillis,
  setCookingLogStartMillis,
  setSelectedCookingLogId,
  setSelectedSmithingLogId,
  setSmithingLogMillis,
  setSmithingLogStartMillis,
} from "../../state/values";
import { translateText } from "../../text/translate";
import { tellOfLast } from "./missingSupplies";
import { hasRoomForWork } from "./roomForWork";

/** The event at which the log of a station has burnt out. */
export const fireEvent = "fire";

const smithingFire = {
  getSelected: getSelectedSmithingLogId,
  setSelected: setSelectedSmithingLogId,
  getBurning: getActiveSmithingLogId,
  setBurning: setActiveSmithingLogId,
  getStart: getSmithingLogStartMillis,
  setStart: setSmithingLogStartMillis,
  getMillis: getSmithingLogMillis,
  setMillis: setSmithingLogMillis,
};

const cookingFire: typeof smithingFire = {
  getSelected: getSelectedCookingLogId,
  setSelected: setSelectedCookingLogId,
  getBurning: getActiveCookingLogId,
  setBurning: setActiveCookingLogId,
  getStart: getCookingLogStartMillis,
  setStart: setCookingLogStartMillis,
  getMillis: getCookingLogMillis,
  setMillis: setCookingLogMillis,
};

function fireOf({ skill }: Station) {
  return skill === smithingSkill ? smithingFire : cookingFire;
}

function knownLog(log: ItemId | undefined) {
  return log !== undefined && logItemsSet.includes(log) ? log : undefined;
}

/** The kind of log that the next fire there will burn. */
export function selectedFireLog(station: Station): ItemId {
  return knownLog(fireOf(station).getSelected()) ?? hemlockLogs;
}

export function burningLog(station: Station): ItemId | undefined {
  return station.hasFire ? knownLog(fireOf(station).getBurning()) : undefined;
}

/** How long one log keeps a fire going, in whole seconds. */
export function logBurnSeconds(log: ItemId) {
  const item = itemForId(log);
  const seconds = item?.kind === "log" ? item.burnSeconds : 0;
  return Math.ceil(seconds * actionDurationFactor() * (1 + getUpgradeCurrentValue(teachingFriendOfTheFire)));
}

/** A log burns for as long as it was lit for, whatever changes meanwhile. */
function scheduleBurnOut(station: Station, startMillis: number, duration: number) {
  scheduleEvent({ kind: fireEvent, subject: station.id, duration, dueMillis: startMillis + duration });
  keepFires();
}

/** Lets another log burn from now on. */
function burnNext(station: Station, log: ItemId) {
  scheduleBurnOut(station, simulationAwareNowMillis(), logBurnSeconds(log) * 1000);
}

/** The save says when each log was lit and for how long; its start moves when the game goes on at another time. */
export function keepFires() {
  for (const station of allStations) {
    const { dueMillis = 0, duration = 0 } = nextEventOf(fireEvent, station.id) ?? {};
    if (duration === 0) continue;
    fireOf(station).setStart(dueMillis - duration);
    fireOf(station).setMillis(duration);
  }
}

/** Takes a log of the selected kind and burns it; false when the bags have none. */
export function lightSelectedFireLog(station: Station): boolean {
  const log = selectedFireLog(station);
  if (countItemInInventory(log) <= 0 || !removeOneFromBags(log)) return false;
  fireOf(station).setBurning(log);
  dropEvents(fireEvent, station.id);
  burnNext(station, log);
  return true;
}

export function clearStationFuel(station: Station) {
  fireOf(station).setBurning(undefined);
  fireOf(station).setStart(undefined);
  fireOf(station).setMillis(0);
  dropEvents(fireEvent, station.id);
}

/** Feeds the fire with one more log of its kind while the player works there; else it goes out. */
export function consumeSpotSupplyIfHeld(station: Station): boolean {
  const log = burningLog(station);
  const isNeeded = log !== undefined && activeSpot()?.id === station.id;
  if (isNeeded && removeOneFromBags(log)) return true;
  if (isNeeded) tellOfLast(log);
  clearStationFuel(station);
  return false;
}

export function onFireBurntOut({ subject }: DueEvent) {
  const station = allStations.find(({ id }) => id === subject);
  const log = station && burningLog(station);
  if (!station || log === undefined) return;
  // While what is made there has no room, the fire burns on by itself.
  const servesNobody = activeSpot()?.id === station.id && !hasRoomForWork(station);
  if (!servesNobody) {
    if (!consumeSpotSupplyIfHeld(station)) return;
    noteLogBurned();
  }
  burnNext(station, log);
}

/** After a start each log goes on burning from where it was when the game was last seen. */
export function resumeFires() {
  for (const station of allStations) {
    const log = burningLog(station);
    if (log === undefined) continue;
    const { getStart, getMillis } = fireOf(station);
    const duration = getMillis() > 0 ? getMillis() : logBurnSeconds(log) * 1000;
    scheduleBurnOut(station, periodStart(getStart() ?? reachedTime(), duration), duration);
  }
}

/** Chooses the next kind of log that the bags have. */
export function cycleFireLog(station: Station) {
  const place = logItemsSet.indexOf(selectedFireLog(station));
  const others = [...logItemsSet.slice(place + 1), ...logItemsSet.slice(0, place + 1)];
  const next = itemForId(others.find((log) => countItemInInventory(log) > 0));
  if (!next) return;
  fireOf(station).setSelected(next.id);
  announce(translateText("Fire logs set to {}", getItemDisplayName(next)));
}

/** How long the log that burns has left, or how long the next one will burn. */
export function fireMillisLeft(station: Station) {
  const burnOut = nextEventOf(fireEvent, station.id);
  return burnOut
    ? Math.max(0, burnOut.dueMillis - simulationAwareNowMillis())
    : logBurnSeconds(selectedFireLog(station)) * 1000;
}

/** How long the fire can burn: the log in it, and all that will follow. */
export function firewoodMillis(station: Station) {
  const burning = burningLog(station);
  const log = burning ?? selectedFireLog(station);
  const following = countItemInInventory(log) * logBurnSeconds(log) * 1000;
  return burning === undefined ? following : fireMillisLeft(station) + following;
}
