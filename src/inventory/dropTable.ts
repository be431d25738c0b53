import { blackPearl } from "../items/data/ids";
import { itemForId } from "../items/itemLookup";

/** What the player learns of a container's contents; the Black Pearl stays a secret. */
export function possibleDrops(container: number) {
  const item = itemForId(container);
  return item?.kind === "lootContainer" ? item.loot.filter(([drop]) => drop !== blackPearl) : [];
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

export function chanceText(chance: number) {
  return `${Number.isInteger(chance) ? chance.toFixed(1) : chance}%`;
}
