/*
 * Builds the phone's notification schedule from scratch out of the present game state and decides
 * when a schedule has gone stale. The full rebuild runs each kind whose setting is on, with
 * trading partners and dream chests also waiting for their unlock. The refresh compares the
 * remembered revision and time with the present ones and rebuilds only if either has moved too
 * far.
 */
import { carpentrySkill } from "../../../content/progression/ids";
import { device } from "../../../device/device";
import { isSkillUnlocked } from "../../../player/levels/skills";
import { conditionsRevision } from "../../../state/conditions";
import {
  getShowNotificationForCombatDefeat,
  getShowNotificationForDreamChest,
  getShowNotificationForLevelUp,
  getShowNotificationForLocationUnlocked,
  getShowNotificationForNewTradingPartner,
  getShowNotificationForResourceDepleted,
} from "../../../state/values";
import { isTradingUnlocked } from "../../town/trading/tradePrices";
import {
  notifyActivityFinished,
  notifyCombatDefeat,
  notifyDreamChest,
  notifyLevelUp,
  notifyLocationUnlocked,
  notifyTradingPartner,
} from "./notificationKinds";
import { clearNotificationSchedule } from "./notificationSchedule";

const longestAgeMillis = 30_000;

/**
 * Revision and clock time belong to one plan, so both are replaced together.
 */
let planned = { conditions: -1, atMillis: 0 };

/** Throws away what was planned and plans anew from the present state. */
export function rescheduleNotifications() {
  planned = { conditions: conditionsRevision(), atMillis: device.clock.now() };
  // Clearing comes first, so a kind that was switched off since the last plan drops out by not
  // being added again.
  clearNotificationSchedule();
  if (getShowNotificationForResourceDepleted()) notifyActivityFinished();
  if (getShowNotificationForLocationUnlocked()) notifyLocationUnlocked();
  if (getShowNotificationForLevelUp()) notifyLevelUp();
  if (getShowNotificationForCombatDefeat()) notifyCombatDefeat();
  if (isTradingUnlocked() && getShowNotificationForNewTradingPartner()) notifyTradingPartner();
  if (isSkillUnlocked(carpentrySkill) && getShowNotificationForDreamChest()) notifyDreamChest();
}

/** Keeps the plan fresh while the game runs: nobody knows when the phone will close it. */
export function refreshNotifications(nowMillis: number) {
  // The absolute difference also catches a clock that was set back: planned at 100,000 and asked
  // at 65,000 gives 35,000, which counts as old.
  const isOld = Math.abs(nowMillis - planned.atMillis) >= longestAgeMillis;
  if (isOld || planned.conditions !== conditionsRevision()) rescheduleNotifications();
}
