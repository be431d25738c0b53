import { conjuredCombatLocation } from "../../content/combat/ids";
import type { CombatLocation, EnemyId } from "../../content/combat/types";
import type { ItemId } from "../../content/items/types";
import { setActiveSpot } from "../../player/activity/activeSpot";
import { noteGains, tellSetback } from "../../player/activity/awayTally";
import { noRoomFor, storeGain, tellLostGains } from "../../player/activity/lostGains";
import { inventoryFullText } from "../../player/bags/bags";
import { isAway } from "../../state/eventQueue";
import { noticeInterval, showMessage } from "../../state/notices";
import { doubleFish } from "../skills/actionExtras";
import { showGains } from "../skills/gainNotices";
import { combatDropGains } from "./combatDrops";
import { timberDummies } from "./conjureTokens";

/** Whoever spends a token on an enemy wants what it leaves; dummies are called for the XP. */
function isFoughtForDrops(location: CombatLocation, enemy: EnemyId) {
  return location.id === conjuredCombatLocation && !timberDummies.includes(enemy);
}

/** Nothing that the enemy has left finds room. Most fights go on, for the XP. */
function onAllLost(location: CombatLocation, enemy: EnemyId, lost: ItemId) {
  if (isFoughtForDrops(location, enemy)) {
    setActiveSpot(undefined);
    tellSetback(noRoomFor(lost));
  } else if (tellLostGains() === 0 && !isAway()) showMessage(inventoryFullText(), { isGain: true });
}

/** Puts what a defeated enemy leaves into the bags. Returns how long it takes the player to read of it. */
export function collectCombatDrops(location: CombatLocation, enemy: EnemyId) {
  const gains = doubleFish(combatDropGains(location.id, enemy));
  const stored = gains.filter(storeGain);
  noteGains(stored);
  if (!isAway()) showGains(location, stored, { isLucky: false, hasExtras: stored.length > 1 });
  const [first] = gains;
  if (first && stored.length === 0) onAllLost(location, enemy, first[0]);
  else tellLostGains(stored.length * noticeInterval);
  return gains.length * noticeInterval;
}
