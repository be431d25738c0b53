import { itemForId } from "../../catalogue/itemLookup";
import { rarityFor } from "../../catalogue/rarity";
import { containerFinds } from "../../content/items/containerFinds";
import { blackPearl } from "../../content/items/ids";
import type { ItemId, LootEntry } from "../../content/items/types";
import { formatDecimals, percentText } from "../../text/formatNumbers";

/** The chances that follow from how a container is filled, for one whose record states none. */
function drawnDrops(container: ItemId): readonly LootEntry[] {
  const { draws = [], oneInHundred = [] } = containerFinds[container] ?? {};
  const drawn = draws.flatMap((bands) =>
    bands.map(([below, item, count], index): LootEntry => {
      const above = bands[index - 1]?.[0] ?? 0;
      return [item, count, Math.round(100 * (below - above))];
    }),
  );
  return [
    ...drawn.sort(([, , one], [, , other]) => other - one),
    ...oneInHundred.map((item) => [item, 1, 1] as const),
  ];
}

/** What the player learns of a container's contents; the Black Pearl stays a secret. */
export function possibleDrops(container: ItemId): readonly LootEntry[] {
  const item = itemForId(container);
  if (item?.kind !== "lootContainer") return [];
  return item.loot.length > 0 ? item.loot.filter(([drop]) => drop !== blackPearl) : drawnDrops(container);
}

/** The chances in percent above which a drop is common, uncommon and rare. */
const rarityLimits = [20, 10, 2] as const;

export function containerDropRarity(chance: number) {
  return rarityFor(chance, rarityLimits);
}

/** Whether what was in a container is rare there, or a surprise: something that its table doesn't name. */
export function isRareInContainer(container: ItemId, found: ItemId) {
  const chances = possibleDrops(container).filter(([drop]) => drop === found);
  return chances.reduce((sum, [, , chance]) => sum + chance, 0) <= rarityLimits[1];
}

export function dropChanceText(chance: number) {
  return percentText(formatDecimals(chance, 1));
}
