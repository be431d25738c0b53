import { combatLocationById, enemyById } from "../../catalogue/enemies";
import { equipmentTypeOf, isEdible } from "../../catalogue/itemKinds";
import { itemForId } from "../../catalogue/itemLookup";
import { expeditionsEchoLocation } from "../../content/combat/ids";
import type { EnemyDefinition, EnemyId } from "../../content/combat/types";
import { botanicalBountyDrops, salvagedStrengthDrops, type UpgradedDrop } from "../../content/echo/echoDrops";
import { rawFishItems } from "../../content/items/itemSets";
import type { ItemId } from "../../content/items/types";
import {
  echoPerkBotanicalBounty,
  echoPerkPickyPlundering,
  echoPerkSalvagedStrength,
  echoPerkStarvingSkeletons,
} from "../../content/progression/ids";
import { isPerkComplete, perkLevel } from "../../player/levels/perks";
import { whileConditionsHoldFor } from "../../state/conditions";

/** Whether an enemy is one of those that an echo run leads to. */
export function isEchoEnemy(enemy: EnemyId) {
  return combatLocationById(expeditionsEchoLocation)?.enemies.some(([one]) => one === enemy) ?? false;
}

function upgradedBy(perk: number, drops: readonly UpgradedDrop[], item: ItemId) {
  const level = perkLevel(perk);
  return level > 0 ? drops.find(([dropped]) => dropped === item)?.[level] : undefined;
}

/** What an enemy of the echo drops in place of an item. */
export function echoUpgradedDrop(item: ItemId) {
  return (
    upgradedBy(echoPerkBotanicalBounty, botanicalBountyDrops, item) ??
    upgradedBy(echoPerkSalvagedStrength, salvagedStrengthDrops, item) ??
    item
  );
}

function isUnwanted(itemId: ItemId) {
  const item = itemForId(itemId);
  const isGear = equipmentTypeOf(item) !== undefined && !isEdible(item);
  if (isGear && isPerkComplete(echoPerkPickyPlundering)) return true;
  return rawFishItems.includes(itemId) && isPerkComplete(echoPerkStarvingSkeletons);
}

/** What an enemy may drop, after what echo perks make of it. Everybody who asks about drops asks here. */
export const echoAdjustedDrops = whileConditionsHoldFor((enemy: EnemyId): EnemyDefinition["drops"] => {
  const drops = enemyById(enemy)?.drops ?? [];
  if (!isEchoEnemy(enemy)) return drops;
  return drops
    .filter(([drop]) => !drop || !isUnwanted(drop[0]))
    .map(([drop, weight]) => [drop && [echoUpgradedDrop(drop[0]), 1], weight]);
});
