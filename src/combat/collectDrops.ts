/*
 * Turns what a defeated enemy leaves into stacks in the bags and reports the result. Only the
 * stacks that were stored go into the tally and the notice, and the notice is left out while the
 * player is away.
 */
import { noteGains, tellSetback } from "../player/activity/awayTally";
import { addItemStackToInventory, inventoryFullText } from "../player/bags/bags";
import { doubleFish } from "../skills/actionExtras";
import { showGains } from "../skills/gainNotices";
import { isAway } from "../state/eventQueue";
import { combatDropGains } from "./combatDrops";
import type { CombatLocation, EnemyId } from "./types";

/** Puts what a defeated enemy leaves into the bags. Full bags don't end the fight. */
export function collectCombatDrops(location: CombatLocation, enemy: EnemyId) {
  const gains = doubleFish(combatDropGains(location.id, enemy));
  // The filter does the storing itself, so it must run exactly once.
  const stored = gains.filter(addItemStackToInventory);
  noteGains(stored);
  // An enemy that left nothing is no setback, and neither is a haul of which at least one stack
  // was stored.
  if (gains.length > 0 && stored.length === 0) tellSetback({ text: inventoryFullText() });
  else if (!isAway()) showGains(location, stored, { isLucky: false, hasExtras: stored.length > 1 });
}
