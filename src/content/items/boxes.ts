// biome-ignore-all format: a record is one line of a table.
import { carpentrySkill } from "../progression/ids";
import {
  bigBoxOfMemories, boxOfInsight, boxOfMemories, cedarHatBox, elderwoodFoodBox, elderwoodPotionBox, elderwoodWardrobe, hemlockRingBox,
  mapleRingBox, mapleWardrobe, oakFoodBox, oakPotionBox, redFirHatBox, searchBox,
} from "./ids";
import type { ItemTable } from "./itemTable";
import type { InventoryBoxItem } from "./types";

/**
 * Only the skill is shared, because the time for an action runs from 4 to 10 seconds. Each storing
 * box limits its contents through acceptsItem and comes in two sizes, such as the ring boxes with
 * 10 and 30 slots. The last four rows have 0 slots: their "anything" does not make them storage,
 * and what they offer is a view of the inventory. The description is separate text, so a new
 * acceptsItem needs a new description too, and the 15 and 30 items of the memory boxes appear here
 * only in words. The rows are not sorted by level throughout: level 90 is followed by 12.
 */
export const boxTable: ItemTable<InventoryBoxItem, "skill"> = {
  shared: { kind: "box", skill: carpentrySkill },
  rows: [
    { id: hemlockRingBox, name: "Hemlock Ring Box", worth: 25, level: 3, xpPerAction: 5, secondsPerAction: 4,
      slots: 10, acceptsItem: "rings", description: "only stores rings" },
    { id: redFirHatBox, name: "Red Fir Hat Box", worth: 130, level: 10, xpPerAction: 15, secondsPerAction: 6,
      slots: 10, acceptsItem: "helms", description: "only stores helms" },
    { id: oakFoodBox, name: "Oak Food Box", worth: 800, level: 25, xpPerAction: 45, secondsPerAction: 8,
      slots: 10, acceptsItem: "food", description: "only stores food" },
    { id: oakPotionBox, name: "Oak Potion Box", worth: 750, level: 35, xpPerAction: 75, secondsPerAction: 8,
      slots: 10, acceptsItem: "potions", description: "only stores potions" },
    { id: mapleRingBox, name: "Maple Ring Box", worth: 180, level: 40, xpPerAction: 21, secondsPerAction: 4,
      slots: 30, acceptsItem: "rings", description: "only stores rings" },
    { id: mapleWardrobe, name: "Maple Wardrobe", worth: 1350, level: 50, xpPerAction: 75, secondsPerAction: 10,
      slots: 10, acceptsItem: "equipment", description: "only stores equipment" },
    { id: cedarHatBox, name: "Cedar Hat Box", worth: 800, level: 57, xpPerAction: 180, secondsPerAction: 6,
      slots: 30, acceptsItem: "helms", description: "only stores helms" },
    { id: elderwoodFoodBox, name: "Elderwood Food Box", worth: 3800, level: 70, xpPerAction: 750, secondsPerAction: 8,
      slots: 30, acceptsItem: "food", description: "only stores food" },
    { id: elderwoodPotionBox, name: "Elderwood Potion Box", worth: 3750, level: 75, xpPerAction: 750, secondsPerAction: 8,
      slots: 30, acceptsItem: "potions", description: "only stores potions" },
    { id: elderwoodWardrobe, name: "Elderwood Wardrobe", worth: 5200, level: 80, xpPerAction: 1250, secondsPerAction: 10,
      slots: 30, acceptsItem: "equipment", description: "only stores equipment" },
    { id: boxOfInsight, name: "Box of Insight", worth: 28_000, level: 90, xpPerAction: 10_000, secondsPerAction: 10,
      slots: 0, acceptsItem: "anything", description: "allows filtering of items in inventory\n\n*does not allow storage" },
    { id: boxOfMemories, name: "Box of Memories", worth: 11_000, level: 12, xpPerAction: 18, secondsPerAction: 10,
      slots: 0, acceptsItem: "anything", description: "shows the last 15 items added to inventory\n\n*does not allow storage" },
    { id: bigBoxOfMemories, name: "Big Box of Memories", worth: 36_000, level: 67, xpPerAction: 680, secondsPerAction: 10,
      slots: 0, acceptsItem: "anything", description: "shows the last 30 items added to inventory\n\n*does not allow storage" },
    { id: searchBox, name: "Search Box", worth: 15_500, level: 52, xpPerAction: 80, secondsPerAction: 10,
      slots: 0, acceptsItem: "anything", description: "allows searching of items in inventory\n\n*does not allow storage" },
  ],
};
