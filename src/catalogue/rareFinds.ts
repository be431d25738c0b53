import { allEnemies } from "../content/combat/enemies";
import { questDrops } from "../content/combat/questDrops";
import {
  ancientCoin,
  fireOpal,
  hiddenCache,
  jade,
  kuroshiosBoots,
  luckyClover,
  massiveLog,
  rareShell,
  secretMap,
  sunkenChest,
  workOrder,
} from "../content/items/ids";
import type { ItemId } from "../content/items/types";
import { combatLocationById } from "./enemies";
import { recipeProduct } from "./recipeLookup";
import { allRecipes } from "./recipeSets";

/** What work brings once in some hundred actions, or far less often. */
const findsAtWork: readonly ItemId[] = [
  massiveLog,
  hiddenCache,
  sunkenChest,
  luckyClover,
  ancientCoin,
  fireOpal,
  jade,
  rareShell,
  kuroshiosBoots,
  workOrder,
];

const rareShare = 0.02;

let rareDrops: ReadonlySet<ItemId> | undefined;

/** What no enemy leaves behind often and nobody can make, and what only a quest or a map is about. */
function findRareDrops() {
  const shares = new Map<ItemId, number>();
  for (const { drops } of Object.values(allEnemies)) {
    const total = drops.reduce((sum, [, weight]) => sum + weight, 0);
    for (const [drop, weight] of drops) {
      if (drop) shares.set(drop[0], Math.max(weight / total, shares.get(drop[0]) ?? 0));
    }
  }
  const made = new Set(allRecipes().map(recipeProduct));
  const rare = [...shares].filter(([item, share]) => share <= rareShare && !made.has(item));
  return new Set([...rare.map(([item]) => item), ...questDrops.flatMap(({ items }) => items), secretMap]);
}

/** Whether the item, brought by work or a fight at the spot, is what players tell one another about. */
export function isRareFind(item: ItemId, spot: number | undefined) {
  if (!combatLocationById(spot)) return findsAtWork.includes(item);
  rareDrops ??= findRareDrops();
  return rareDrops.has(item);
}
