/** How rare something is, as it is called and shown. */
export interface Rarity {
  readonly word: string;
  /** How much of its bar is filled. */
  readonly bar: number;
  readonly colour: string;
}

const veryRare: Rarity = { word: "very rare", bar: 0.4, colour: "#f44336" };
const rarities: readonly Rarity[] = [
  { word: "common", bar: 1, colour: "#33ff33" },
  { word: "uncommon", bar: 0.8, colour: "#ffeb3b" },
  { word: "rare", bar: 0.6, colour: "#ff9800" },
];

/** `limits` are the chances above which something is common, uncommon and rare. */
export function rarityFor(chance: number, limits: readonly [number, number, number]) {
  return rarities[limits.findIndex((limit) => chance > limit)] ?? veryRare;
}
