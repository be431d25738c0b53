import { blackPearl } from "../items/data/ids";
import type { LootEntry } from "../items/types";
import { itemForId } from "../records/itemLookup";
import { formatDecimals } from "../text/formatNumbers";
import { containerFinds } from "./data/containerFinds";

/** The chances that follow from how a container is filled, for one whose record states none. */
function drawnDrops(container: number): readonly LootEntry[] {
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
export function possibleDrops(container: number): readonly LootEntry[] {
  const item = itemForId(container);
  if (item?.kind !== "lootContainer") return [];
  return item.loot.length > 0 ? item.loot.filter(([drop]) => drop !== blackPearl) : drawnDrops(container);
}

/** From the most common on: how a chance above so many percent is called and shown. */
const rarities = [
  { above: 20, word: "common", bar: 1, colour: "#33ff33" },
  { above: 10, word: "uncommon", bar: 0.8, colour: "#ffeb3b" },
  { above: 2, word: "rare", bar: 0.6, colour: "#ff9800" },
] as const;
const rarest = { word: "very rare", bar: 0.4, colour: "#f44336" } as const;

/** The chance is in percent. */
export function containerDropRarity(chance: number) {
  return rarities.find(({ above }) => chance > above) ?? rarest;
}

export function dropChanceText(chance: number) {
  return `${formatDecimals(chance, 1)}%`;
}
