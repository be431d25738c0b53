import { isAway } from "../../state/eventQueue";
import { simulationAwareNowMillis } from "../../state/gameClock";
import { type MessageNotice, playSoundEffect, showMessage } from "../../state/notices";
import { sessionOfGame } from "../../state/sessionValues";

/** What dealt the last damage to an enemy; it colours the number that is shown. */
export type DamageType = "normal" | "crit" | "fire" | "poison" | "reflected" | "flood" | "dark";

/** A number that the combat page shows for a moment; 0 for a miss. */
export interface ShownDamage {
  readonly amount: number;
  readonly type: DamageType;
  /** When it was dealt; a new number starts its movement anew. */
  readonly atMillis: number;
}

const noDamage: ShownDamage = { amount: 0, type: "normal", atMillis: 0 };

/** What the enemy suffered last. */
export const [getLastDamageToEnemy, setLastDamageToEnemy] = sessionOfGame(noDamage);
/** What the player suffered last. */
export const [getLastDamageToPlayer, setLastDamageToPlayer] = sessionOfGame(noDamage);

export function showDamageToEnemy(amount: number, type: DamageType = "normal") {
  if (!isAway()) setLastDamageToEnemy({ amount, type, atMillis: simulationAwareNowMillis() });
}

export function showDamageToPlayer(amount: number) {
  if (!isAway()) setLastDamageToPlayer({ amount, type: "normal", atMillis: simulationAwareNowMillis() });
}

/** A message about a single blow; nobody reads those of the time away. */
export function tellOfFight(text: string, options: Omit<MessageNotice, "kind" | "text"> = {}) {
  if (!isAway()) showMessage(text, options);
}

export function soundOfFight(name: string, volume: number) {
  if (!isAway()) playSoundEffect(name, volume);
}
