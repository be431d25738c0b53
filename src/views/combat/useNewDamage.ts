import { useState } from "react";
import type { ShownDamage } from "../../rules/combat/fightDisplay";
import { useGame } from "../../ui/useGame";

/** Numbers shown at once: a page in the background gets no "animationend" that would remove them. */
const mostAtOnce = 4;

/**
 * The damage that was dealt since the view is there, each until `end` says that it has been shown. What has
 * happened before isn't shown again.
 */
export function useNewDamage(getLast: () => ShownDamage, isWanted: (damage: ShownDamage) => boolean) {
  const last = useGame(getLast);
  const [seen, setSeen] = useState(last);
  const [shown, setShown] = useState<readonly ShownDamage[]>([]);
  if (last !== seen) {
    setSeen(last);
    if (isWanted(last)) setShown([...shown, last].slice(-mostAtOnce));
  }
  const end = (ended: ShownDamage) => setShown((all) => all.filter((one) => one !== ended));
  return { shown, end };
}

/** Tells one damage from another as long as both are shown. */
export function damageKey({ atMillis, type, amount }: ShownDamage) {
  return `${atMillis} ${type} ${amount}`;
}
