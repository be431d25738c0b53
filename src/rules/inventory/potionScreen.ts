import { nameOfItem } from "../../catalogue/itemNames";
import {
  allEffectConsumables,
  combatPotionItems,
  masteryPotions,
  skillPotionItems,
  specialConsumables,
} from "../../content/items/gearSets";
import type { ItemId } from "../../content/items/types";
import { allInventoryStacks, bagsHoldItem } from "../../player/bags/bags";
import { isEffectRunning } from "../../player/effects/runningEffects";
import { resourceUnlockLevel } from "../../player/knowledge/requiredLevels";
import { showMessage } from "../../state/notices";
import { openCard } from "../../state/pages/pages";
import { sessionOfGame } from "../../state/sessionValues";
import { getPotionSortIndex, setHasSeenPotionManager, setPotionSortIndex } from "../../state/values";
import { translateText } from "../../text/translate";

/** Which potions the screen lists: 0 all of them, 1 those for combat, 2 those for skills. */
export const [getPotionFilter, setPotionFilter] = sessionOfGame(0);

const filtered: readonly (readonly ItemId[])[] = [
  allEffectConsumables,
  [...combatPotionItems, ...masteryPotions],
  [...skillPotionItems, ...masteryPotions],
];

export function openPotionScreen() {
  setHasSeenPotionManager(true);
  setPotionFilter(0);
  openCard("PotionScreen");
}

/** Some consumables are used elsewhere, and the others are of interest while they are held or work. */
function isHiddenFromPotionScreen(potion: ItemId) {
  return specialConsumables.includes(potion) || !(isEffectRunning(potion) || bagsHoldItem(potion, false));
}

type Key = number | string;
/** What a potion is sorted by, the most important first; the smallest comes first. */
type SortKeys = (potion: ItemId, placeInBags: number) => readonly Key[];

const running = (potion: ItemId) => (isEffectRunning(potion) ? 0 : 1);
const level = (potion: ItemId) => -resourceUnlockLevel(potion);

const sortOrders: readonly { readonly message: string; readonly keys: SortKeys }[] = [
  { message: "sort by inventory", keys: (potion, place) => [place, level(potion), running(potion)] },
  { message: "sort by item level", keys: (potion) => [level(potion), nameOfItem(potion), running(potion)] },
  { message: "sort by status", keys: (potion) => [running(potion), level(potion), nameOfItem(potion)] },
];

function compareKeys(one: readonly Key[], other: readonly Key[]) {
  const index = one.findIndex((key, place) => key !== other[place]);
  return index < 0 ? 0 : (one[index] ?? 0) < (other[index] ?? 0) ? -1 : 1;
}

/** The potions to choose from, in the player's order. */
export function shownPotions(): readonly ItemId[] {
  const order = sortOrders[getPotionSortIndex()] ?? sortOrders[0];
  const places = new Map(allInventoryStacks().map(([item], place) => [item, place]));
  return (filtered[getPotionFilter()] ?? allEffectConsumables)
    .filter((potion) => !isHiddenFromPotionScreen(potion))
    .map((potion) => ({ potion, keys: order?.keys(potion, places.get(potion) ?? places.size) ?? [] }))
    .sort((one, other) => compareKeys(one.keys, other.keys))
    .map(({ potion }) => potion);
}

export function cyclePotionSortOrder() {
  const next = (getPotionSortIndex() + 1) % sortOrders.length;
  setPotionSortIndex(next);
  showMessage(translateText(sortOrders[next]?.message ?? ""));
}
