/*
 * Works out which stacks the boxes without contents of their own display. The kind of box picks
 * the source: the Box of Insight and the search box filter all inventory stacks, while the boxes
 * of memories start from the recently gained items. A Box of Insight keeps its chosen filter per
 * slot as a stored number, which is written on choosing and turned back into a list position on
 * reading. The search text is shared, so the search box and the name filter of a Box of Insight
 * match against the same words.
 */
import { equipmentTypeOf } from "../../catalogue/itemKinds";
import { itemForId } from "../../catalogue/itemLookup";
import { baseItemId, enchantmentIdOf } from "../../catalogue/itemMatches";
import { getItemDisplayName } from "../../catalogue/itemNames";
import { allEnemies } from "../../content/combat/enemies";
import { bigBoxOfMemories, boxOfInsight, boxOfMemories, searchBox } from "../../content/items/ids";
import type { ItemAmount } from "../../content/items/types";
import { nonCombatSkills } from "../../content/progression/skills";
import type { Bag } from "../../player/bags/bagContents";
import { allInventoryStacks, countItemInInventory } from "../../player/bags/bags";
import { resourceWorth } from "../../player/knowledge/resourceWorth";
import { whileConditionsHold } from "../../state/conditions";
import { showMessage } from "../../state/notices";
import { getRecentItemIds, getStoredBagFilter, setStoredBagFilter } from "../../state/values";
import { nameContains } from "../../text/names";
import { translateText } from "../../text/translate";
import { everydayResources } from "../combat/combatDrops";
import { echoAdjustedDrops } from "../echo/echoAdjustedDrops";
import { sortedBy } from "./bagOrder";
import { getInventorySearchText, setInventorySearchText, stepBackItemSheet } from "./inventoryPage";

/** Boxes that hold nothing of their own: they show stacks of all bags. */
export function isVirtualBox({ kind }: Bag) {
  // A kind added here also needs its own case in virtualBoxContents, or the box will show nothing.
  return [boxOfInsight, searchBox, boxOfMemories, bigBoxOfMemories].includes(kind.id);
}

/**
 * The limit is applied after used-up items have been left out, so older gains move up to fill the
 * fifteen places.
 */
const mostInBoxOfMemories = 15;

/**
 * An empty drop entry becomes an empty list, which flatMap removes, so the set holds item ids
 * only.
 */
const droppedItems = whileConditionsHold(
  () =>
    new Set(
      allEnemies.flatMap(({ id }) => echoAdjustedDrops(id).flatMap(([drop]) => (drop ? [drop[0]] : []))),
    ),
);

/** What only enemies give, be it enchanted by now. */
function isCombatDrop([itemId]: ItemAmount) {
  // One dropped form is enough. The everyday resources, however, are compared with the item's own
  // id alone.
  const forms = [itemId, baseItemId(itemId), enchantmentIdOf(itemId)];
  const isDropped = forms.some((id) => id !== undefined && droppedItems().has(id));
  return isDropped && !everydayResources.some((items) => items.includes(itemId));
}

function totalWorth([itemId, count]: ItemAmount) {
  return resourceWorth(itemId) * count;
}

/** By the name of their type, from Z to A. */
function byEquipmentType(stacks: readonly ItemAmount[]) {
  return sortedBy(stacks, ([id]) => equipmentTypeOf(itemForId(id)) ?? "").toReversed();
}

function skillPlace([itemId]: ItemAmount) {
  const skill = itemForId(itemId)?.skill;
  // A skill that isn't in the list gives -1, which sorts before the place of every listed skill.
  return nonCombatSkills.findIndex(({ id }) => id === skill);
}

function matchesSearch([itemId]: ItemAmount) {
  const item = itemForId(itemId);
  return item !== undefined && nameContains(getItemDisplayName(item), getInventorySearchText());
}

interface InsightFilter {
  readonly label: string;
  readonly accepts: (stack: ItemAmount) => boolean;
  /**
   * Without this, the accepted stacks stay in the order in which the inventory gives them.
   */
  readonly sorted?: (stacks: readonly ItemAmount[]) => readonly ItemAmount[];
}

/**
 * The negated worth brings the largest total to the front: 20 pieces worth 3 each count as -60 and
 * come before a single one worth 50.
 */
const dearestFirst = (stacks: readonly ItemAmount[]) => sortedBy(stacks, (stack) => -totalWorth(stack));

/** What a Box of Insight can show. The place in this list, times 1000, is what is stored. */
export const insightFilters: readonly InsightFilter[] = [
  { label: "show combat drops", accepts: isCombatDrop, sorted: dearestFirst },
  {
    label: "show equipment",
    accepts: ([id]) => equipmentTypeOf(itemForId(id)) !== undefined,
    sorted: byEquipmentType,
  },
  {
    label: "show skill items",
    accepts: ([id]) => itemForId(id)?.skill !== undefined,
    sorted: (stacks) => sortedBy(stacks, skillPlace),
  },
  { label: "sort by value", accepts: ([id]) => resourceWorth(id) >= 1, sorted: dearestFirst },
  { label: "search by name", accepts: matchesSearch },
];
/**
 * Category 2 is stored as 2000, and anything from 2000 to 2999 is read back as 2.
 */
const filterStep = 1000;
/**
 * This is the position of the name search in insightFilters. Moving entries there means changing
 * this number, and it also changes what already stored values select.
 */
const searchFilter = 4;

export function bagFilterCategory({ slotId }: Bag) {
  return Math.floor(getStoredBagFilter(slotId) / filterStep);
}

/** Whether a field for the searched name belongs to the box. */
export function hasSearchField(bag: Bag) {
  return (
    bag.kind.id === searchBox || (bag.kind.id === boxOfInsight && bagFilterCategory(bag) === searchFilter)
  );
}

export function chooseInsightFilter({ slotId }: Bag, category: number) {
  // Must happen only for this category, as the search box uses the same text.
  if (category === searchFilter) setInventorySearchText("");
  setStoredBagFilter(slotId, category * filterStep);
  showMessage(translateText(insightFilters[category]?.label ?? ""));
  stepBackItemSheet();
}

function insightContents(bag: Bag) {
  // A stored category beyond the list finds no filter; all stacks are then shown unsorted instead
  // of none.
  const filter = insightFilters[bagFilterCategory(bag)];
  const stacks = allInventoryStacks().filter((stack) => filter?.accepts(stack) ?? true);
  return filter?.sorted?.(stacks) ?? stacks;
}

/** The latest gains that are still there, the newest first. */
function recentStacks() {
  // The ids are stored with the oldest first. Counting them anew drops what has been used up, and
  // since map and filter make new arrays, reversing in place leaves the stored list untouched.
  return getRecentItemIds()
    .map((id): ItemAmount => [id, countItemInInventory(id)])
    .filter(([, count]) => count > 0)
    .reverse();
}

/** The stacks that a box shows which holds none itself. */
export function virtualBoxContents(bag: Bag): readonly ItemAmount[] {
  switch (bag.kind.id) {
    case boxOfInsight:
      return insightContents(bag);
    case searchBox:
      return getInventorySearchText() === "" ? [] : allInventoryStacks().filter(matchesSearch);
    case boxOfMemories:
      return recentStacks().slice(0, mostInBoxOfMemories);
    case bigBoxOfMemories:
      return recentStacks();
  }
  // Other bags end up here, because their stacks are their own and not gathered from elsewhere.
  return [];
}
