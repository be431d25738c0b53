import { cherryCobbler, rareShell } from "../../items/ids";
import {
  blessingBear,
  blessingEagle,
  blessingSalmon,
  raceAcorn,
  raceBalloon,
  raceBasket,
  raceComradery,
  raceHourglass,
  racePie,
  raceQuilt,
  raceTinyIdol,
  raceTorch,
  raceTreasureMap,
  raceTreasureNotes,
  raceWoodenKey,
} from "./ids";
import type { RiverBlessing, RiverItem, RiverUpgrade } from "./types";

// biome-ignore format: an item is one line of a table.
export const allRiverItems: readonly RiverItem[] = [
  { id: raceBasket, name: "Enormous Basket", effectText: "Add 1 health", picture: "enormous_basket.png" },
  { id: raceQuilt, name: "Giant Quilt", effectText: "On sand, 50% chance to gain an extra row", picture: "giant_quilt.png" },
  { id: raceTorch, name: "Torch", effectText: "Gain an extra token for the next event", picture: "torch.png" },
  { id: raceHourglass, name: "Hourglass", effectText: "Take 2 hours off the timer", picture: "hourglass.png" },
  { id: raceAcorn, name: "Acorn", effectText: "-1 to spaces 2 to the left (or right) of water", picture: "acorn.png" },
  { id: racePie, name: "Pie", effectText: "Add 3 Trader events", item: cherryCobbler },
  { id: raceTreasureNotes, name: "Treasure Notes", effectText: "Add 3 Chest events", picture: "treasure_notes.png" },
  { id: raceTinyIdol, name: "Tiny Idol", effectText: "Add 1 Shortcut event", picture: "tiny_idol.png" },
  { id: raceWoodenKey, name: "Wooden Key", effectText: "-2 to storm spaces", picture: "wooden_key.png" },
];

// biome-ignore format: an upgrade is two lines of a table.
export const riverUpgrades: readonly RiverUpgrade[] = [
  { id: raceBalloon, name: "Balloon", effectText: "All spaces are 2s", picture: "hot_air_balloon.png",
    ingredients: [raceBasket, raceQuilt, raceTorch] },
  { id: raceComradery, name: "Comradery", effectText: "-10 hours (costs 50 {})", labelItem: rareShell, picture: "comradery.png",
    ingredients: [racePie, raceAcorn, raceHourglass] },
  { id: raceTreasureMap, name: "Treasure Map", effectText: "+5 Chest events", picture: "treasure_map.png",
    ingredients: [raceTreasureNotes, raceTinyIdol, raceWoodenKey] },
];

// biome-ignore format: a blessing is one line of a table.
export const riverBlessings: readonly RiverBlessing[] = [
  { id: blessingBear, image: "polar-bear.svg", colour: "#00530e", effectText: "-1 to Tree terrain" },
  { id: blessingEagle, image: "eagle.svg", colour: "#505c64", effectText: "Move {} spaces forward" },
  { id: blessingSalmon, image: "salmon.svg", colour: "#007ba8", effectText: "+1 token when on Water terrain" },
];
