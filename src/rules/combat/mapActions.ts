import { combatLocationById } from "../../catalogue/enemies";
import { conjuredCombatLocation, sasquatchEnemy } from "../../content/combat/ids";
import type { EnemyId } from "../../content/combat/types";
import { sasquatchFur } from "../../content/items/ids";
import { activeCombatSpot } from "../../player/activity/activeSpot";
import { addOneItemToInventory, bagsHoldItem, inventoryFullText } from "../../player/bags/bags";
import { rollEnemyForLocation } from "../../player/fight/enemyChoice";
import { showItems } from "../../player/knowledge/itemAmounts";
import { showMessage } from "../../state/notices";
import { openCard } from "../../state/pages/pages";
import { getStoredEnemyKills, setSelectedConjuredCombatEnemyId } from "../../state/values";
import { translateText } from "../../text/translate";
import { conjureTokenForEnemy } from "./conjureTokens";
import { goToCombatLocation } from "./goToCombatLocation";
import { beginFight, chooseCombatLocation } from "./selectedLocation";

/** Whether the player has ever defeated the enemy, and so knows it. */
export function isEnemyKnown(enemy: EnemyId) {
  return getStoredEnemyKills(enemy) !== undefined;
}

/** Calls an opponent, for which the player needs its token. A fight there begins anew. False when it can't be. */
export function chooseConjuredEnemy(enemy: EnemyId): boolean {
  const location = combatLocationById(conjuredCombatLocation);
  const token = conjureTokenForEnemy(enemy);
  if (!location || token === undefined || !bagsHoldItem(token)) {
    showMessage(translateText("no tokens available"));
    return false;
  }
  setSelectedConjuredCombatEnemyId(enemy);
  rollEnemyForLocation(location);
  if (activeCombatSpot() === location) beginFight(location);
  return chooseCombatLocation(location);
}

/** Shows an opponent for whom the player may have no token yet. A fight that goes on there isn't disturbed. */
export function visitConjuredEnemy(enemy: EnemyId) {
  const location = combatLocationById(conjuredCombatLocation);
  if (!location) return;
  if (activeCombatSpot() !== location) {
    setSelectedConjuredCombatEnemyId(enemy);
    rollEnemyForLocation(location);
  }
  goToCombatLocation(location);
}

/** What a long press on an enemy of the map does: it tells about the enemy; the Sasquatch leaves some fur first. */
export function enemySecondAction(enemy: EnemyId) {
  if (!isEnemyKnown(enemy)) return;
  if (enemy !== sasquatchEnemy || bagsHoldItem(sasquatchFur)) {
    openCard("EnemyInfoView", enemy);
    return;
  }
  if (addOneItemToInventory(sasquatchFur)) showItems(1, sasquatchFur);
  else showMessage(inventoryFullText());
}
