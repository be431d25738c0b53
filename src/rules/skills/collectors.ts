import { itemForId } from "../../catalogue/itemLookup";
import { getItemDisplayName } from "../../catalogue/itemNames";
import { hemlockLogs, mapleSap, menteeCatarina } from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import { legacySawmill, woodcuttingSkill } from "../../content/progression/ids";
import { mapleSpot } from "../../content/skills/ids";
import { minuteMillis } from "../../device/clock";
import type { GatheringPlace } from "../../player/activity/activeSpot";
import { waitsForEcho } from "../../player/activity/echoPreparation";
import { addItemStackToInventory, inventoryFullText } from "../../player/bags/bags";
import { showItems } from "../../player/knowledge/itemAmounts";
import { resourceUnlockLevel } from "../../player/knowledge/requiredLevels";
import { learnedSkillLevel } from "../../player/levels/levels";
import { hasAllStars } from "../../player/levels/menteeStars";
import { perkLevel } from "../../player/levels/perks";
import { simulationAwareNowMillis } from "../../state/gameClock";
import { noticeInterval, showMessage } from "../../state/notices";
import {
  getMapleSapLastCollectionMillis,
  getSawmillLastCollectionMillis,
  getSawmillSelectedLogId,
  setMapleSapLastCollectionMillis,
  setSawmillLastCollectionMillis,
  setSawmillSelectedLogId,
} from "../../state/values";
import { formatAbbreviatedCount, signedNumber } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";

/** As much sap as the bucket holds. */
export const fullSapBucket = 30;
/** How many times as long as the player the sawmill takes for a log. */
const sawmillSlowness = 2;

/** How long something has been going on; nothing for a start that lies ahead, as a moment after the clock was set. */
function millisSince(startMillis: number) {
  return Math.max(0, simulationAwareNowMillis() - startMillis);
}

export function isMapleSapTapReady() {
  return hasAllStars(menteeCatarina);
}

export function hasMapleSapBucket({ id }: GatheringPlace) {
  return id === mapleSpot && isMapleSapTapReady();
}

export function hasSawmill() {
  return perkLevel(legacySawmill) >= 1;
}

/** The bucket begins to fill when the player first sees it. */
export function startMapleSapBucket() {
  if (getMapleSapLastCollectionMillis() === 0) setMapleSapLastCollectionMillis(simulationAwareNowMillis());
}

export function startSawmill() {
  if (getSawmillLastCollectionMillis() === 0) setSawmillLastCollectionMillis(simulationAwareNowMillis());
}

/** One sap a minute. */
export function mapleSapCount() {
  const start = getMapleSapLastCollectionMillis();
  return start === 0 ? 0 : Math.min(fullSapBucket, Math.floor(millisSince(start) / minuteMillis));
}

/** The log that the sawmill cuts. */
export function sawmillLog() {
  return itemForId(getSawmillSelectedLogId())?.id ?? hemlockLogs;
}

export function sawmillLogCount() {
  const start = getSawmillLastCollectionMillis();
  const seconds = itemForId(sawmillLog())?.secondsPerAction ?? 0;
  return start === 0 || seconds === 0
    ? 0
    : Math.floor(millisSince(start) / 1000 / (sawmillSlowness * seconds));
}

/** Brings what a collector holds into the bags, and tells so; false if it has to stay there. */
function empty(id: ItemId, count: number, restart: (nowMillis: number) => void) {
  if (count === 0) return true;
  if (waitsForEcho()) return false;
  if (!addItemStackToInventory([id, count])) {
    showMessage(inventoryFullText());
    return false;
  }
  showItems(count, id, { text: signedNumber(count, formatAbbreviatedCount) });
  restart(simulationAwareNowMillis());
  return true;
}

export function collectMapleSap() {
  empty(mapleSap, mapleSapCount(), setMapleSapLastCollectionMillis);
}

/** Also moves the sawmill to the log of the spot that the player is looking at. */
export function collectSawmillLogs(shownLog: ItemId) {
  const cut = sawmillLog();
  const count = sawmillLogCount();
  if (!empty(cut, count, setSawmillLastCollectionMillis)) return;
  const log = itemForId(shownLog);
  const level = learnedSkillLevel(woodcuttingSkill);
  if (!log || shownLog === cut || level < resourceUnlockLevel(shownLog)) return;
  setSawmillSelectedLogId(shownLog);
  showMessage(translateText("{} Selected", getItemDisplayName(log)), {
    image: log.imageFile,
    afterMillis: count > 0 ? noticeInterval : 0,
  });
}
