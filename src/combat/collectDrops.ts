import { addItemStackToInventory, inventoryFullText } from "../inventory/bags";
import { doubleFish } from "../skills/actionExtras";
import { noteGains } from "../skills/awayTally";
import { combatDropGains } from "./combatDrops";
import { tellOfFight } from "./fightDisplay";

/** Puts what a defeated enemy leaves into the bags. A full bag doesn't end the fight. */
export function collectCombatDrops(location: number, enemy: number) {
  const gains = doubleFish(combatDropGains(location, enemy));
  const stored = gains.filter(addItemStackToInventory);
  noteGains(stored);
  if (gains.length > 0 && stored.length === 0) tellOfFight(inventoryFullText());
}
