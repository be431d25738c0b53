import { combatLocationById, lowestEnemyWeight } from "../../catalogue/enemies";
import { conjuredCombatLocation, copperGolemEnemy, expeditionsEchoLocation } from "../../content/combat/ids";
import type { CombatLocation, EnemyId, WeightedDrop } from "../../content/combat/types";
import { helmSlot } from "../../content/inventory/ids";
import { alchemistsMask, headhunterPotion } from "../../content/items/ids";
import { pickWeightedRandom } from "../../device/chance";
import { whileConditionsHoldFor } from "../../state/conditions";
import { engineChance } from "../../state/engineChance";
import { getExpeditionsEchoEnemyIndex, getSelectedConjuredCombatEnemyId } from "../../state/values";
import { isEffectRunning } from "../effects/runningEffects";
import { slotHoldsItem } from "../gear/equipmentSlots";
import { setCurrentEnemy } from "./currentEnemy";

/** How many enemies of a kind an echo run brings one after the other. */
export const enemiesInAWave = 4;

/** The enemies of a place with their weights; the Headhunter Potion makes the rarest ones come more often. */
export const weightedEnemies = whileConditionsHoldFor(
  (location: CombatLocation): readonly WeightedDrop<EnemyId>[] => {
    if (!isEffectRunning(headhunterPotion)) return location.enemies;
    const lowest = lowestEnemyWeight(location);
    const factor = slotHoldsItem(helmSlot, alchemistsMask) ? 20 : 10;
    return location.enemies.map(([enemy, weight]) => [enemy, weight === lowest ? weight * factor : weight]);
  },
);

/** The enemy of an echo run after so many defeats: each fights four times, the last one from then on. */
export function echoEnemyForIndex(index: number): EnemyId {
  const enemies = combatLocationById(expeditionsEchoLocation)?.enemies ?? [];
  const wave = Math.min(Math.max(0, Math.trunc(index / enemiesInAWave)), enemies.length - 1);
  return enemies[wave]?.[0] ?? copperGolemEnemy;
}

function conjuredEnemy({ enemies }: CombatLocation) {
  const chosen = getSelectedConjuredCombatEnemyId();
  return enemies.some(([enemy]) => enemy === chosen) ? chosen : copperGolemEnemy;
}

function nextEnemy(location: CombatLocation) {
  if (location.id === conjuredCombatLocation) return conjuredEnemy(location);
  if (location.id === expeditionsEchoLocation) return echoEnemyForIndex(getExpeditionsEchoEnemyIndex());
  return pickWeightedRandom(weightedEnemies(location), engineChance);
}

/** Brings the next enemy to a place. */
export function rollEnemyForLocation(location: CombatLocation) {
  setCurrentEnemy(location.id, nextEnemy(location));
}
