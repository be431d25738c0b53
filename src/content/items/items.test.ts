/*
 * Checks the item content through the functions the game itself uses: lookup by id, completed
 * records, membership of sets, box filters, pictures and the rules for using a consumable again.
 * The first tests read the catalogue as it stands, while the last two change the game's state step
 * by step, so the order of their calls matters. Expected names and numbers are written out by
 * hand, so a change to a record quoted here has to be made in both places.
 */
import { beforeEach, expect, test } from "vitest";
import { equipmentTypeOf, isEdible, isEffectConsumable } from "../../catalogue/itemKinds";
import { itemForId } from "../../catalogue/itemLookup";
import { enchantedItemId } from "../../catalogue/itemMatches";
import { allItems, itemsBySkill } from "../../catalogue/items";
import { findRecipeByOutput } from "../../catalogue/recipeLookup";
import { memoryDevice } from "../../device/memoryDevice";
import { addItemStackToInventory } from "../../player/bags/bags";
import { boxAcceptsItem } from "../../player/bags/boxFilters";
import { isUsableNow } from "../../player/effects/usableNow";
import { getItemImageFile, getItemImageFileWithAlt, itemPictureNames } from "../../player/knowledge/itemPictures";
import { unlockPet } from "../../player/levels/pets";
import { openGame } from "../../rules/engine";
import {
  setActiveSpotId,
  setLastPlayButtonPressedSkillId,
  setRiverShirtColorIndex,
  setShowAltImagesForSkillPotions,
} from "../../state/values";
import { hayloftLocation } from "../combat/ids";
import { arborbiterLogs } from "../combat/specialWeapons";
import { communitySkill, cookingSkill, enchantingSkill, healthSkill, miningSkill, petHelio, petRufus } from "../progression/ids";
import { allSkills } from "../progression/skills";
import { forestForgeStation, hemlockSpot, townCenterStation } from "../skills/ids";
import { barTable } from "./bars";
import { catalogueOrder } from "./catalogueOrder";
import { forageTable } from "./forage";
import * as gearSets from "./gearSets";
import * as ids from "./ids";
import * as itemSets from "./itemSets";
import { minedTable } from "./oresAndGems";
import { rawFishTable } from "./rawFish";
import { smithedArmourTable } from "./smithedArmour";
import { toolHeadTable } from "./toolHeads";
import type { ItemDefinition, ItemId, ItemKind, UsableRule } from "./types";
import { weaponTable } from "./weapons";

// Every test gets a new memory device, so nothing is carried over by way of a saved game. The
// result of openGame goes back to vitest, which waits for it if it is a promise.
beforeEach(() => openGame(memoryDevice()));

/**
 * The cast hides the undefined that itemForId gives for an unknown id, so a wrong id shows up as a
 * failed expectation further on.
 */
function item(id: ItemId) {
  return itemForId(id) as ItemDefinition;
}

test("items are found by their identifiers, and each page teaches what has to be learned", () => {
  for (const unknown of [-3, 99_999, undefined]) expect(itemForId(unknown as ItemId)).toBeUndefined();
  const pages = allItems().filter((record) => record.kind === "recipePage");
  // Keeps the pages that break the rule, so a failure lists them. A product with no recipe gives
  // undefined, which also differs from false: the recipe must exist and say availableByDefault:
  // false outright.
  expect(pages.filter(({ product }) => findRecipeByOutput(product)?.availableByDefault !== false)).toEqual([]);
});

const ofKind = (kind: ItemKind) => (one: ItemDefinition) => one.kind === kind;
/**
 * Needed where the kind is too broad: ores, raw fish and keepsakes are all "plain". Ids are
 * compared, so it doesn't matter whether the catalogue holds the row itself or a completed copy.
 */
const ofTable =
  ({ rows }: { readonly rows: readonly Pick<ItemDefinition, "id">[] }) =>
  (one: ItemDefinition) =>
    rows.some(({ id }) => id === one.id);

/** Sets that stand for all items of a kind. Rules ask them, and leave out whoever isn't there. */
const setsOfKinds: Readonly<Record<string, readonly [readonly ItemId[], (one: ItemDefinition) => boolean]>> = {
  allEffectConsumables: [gearSets.allEffectConsumables, isEffectConsumable],
  tomeItems: [gearSets.tomeItems, ofKind("tome")],
  gunItems: [gearSets.gunItems, ofKind("gun")],
  foodItems: [itemSets.foodItems, isEdible],
  spiceItems: [itemSets.spiceItems, (one) => equipmentTypeOf(one) === "spice"],
  syrupItems: [itemSets.syrupItems, ofKind("syrup")],
  rawFishItems: [itemSets.rawFishItems, ofTable(rawFishTable)],
  forageItems: [itemSets.forageItems, ofTable(forageTable)],
  oresAndGems: [[...itemSets.oreItems, ...itemSets.gemItems], ofTable(minedTable)],
  barItems: [itemSets.barItems, ofTable(barTable)],
  toolHeadItems: [itemSets.toolHeadItems, ofTable(toolHeadTable)],
  weaponItems: [gearSets.weaponItems, ofTable(weaponTable)],
  metalArmourItems: [gearSets.metalArmourItems, ofTable(smithedArmourTable)],
  logItemsSet: [itemSets.logItemsSet, ofKind("log")],
  arborbiterLogs: [arborbiterLogs.map(([log]) => log), ofKind("log")],
  writItems: [itemSets.writItems, ofKind("writ")],
  bagItems: [itemSets.bagItems, ofKind("bag")],
  boxItems: [itemSets.boxItems, ofKind("box")],
  combatTokenItems: [itemSets.combatTokenItems, ofKind("combatToken")],
  enchantmentItems: [itemSets.enchantmentItems, ofKind("enchantment")],
  knowledgeItems: [itemSets.knowledgeItems, ofKind("knowledge")],
  townBuildings: [itemSets.townBuildings, ofKind("townBuilding")],
  communityEventItems: [itemSets.communityEventItems, ofKind("communityEvent")],
};

test("sets hold what they should, each item once", () => {
  // Goes through every export of both modules, so each must be a list of item ids. If both
  // exported the same name, only the one from gearSets would be checked.
  for (const [name, members] of Object.entries({ ...itemSets, ...gearSets })) {
    // The sizes agree only if each id is known and none comes twice: five ids with one repeated,
    // or one unknown, give 4 against 5.
    expect(new Set(members.filter(itemForId)).size, name).toBe(members.length);
  }
  // Looks one way only: an item that fits the test but is absent from the set is reported as
  // "name: set". A member that doesn't fit goes unnoticed here.
  const missing = Object.entries(setsOfKinds).flatMap(([set, [members, isOfKind]]) =>
    allItems().flatMap((one) => (isOfKind(one) && !members.includes(one.id) ? `${one.name}: ${set}` : [])),
  );
  expect(missing, "sets that lack an item of their kind").toEqual([]);
  const inNoSet = allItems().filter(({ id }) => !catalogueOrder.includes(id));
  expect(
    inNoSet.map(({ name }) => name),
    "each item belongs in a set of content/items/itemSets.ts or gearSets.ts: rules ask these, and lists follow their order",
  ).toEqual([]);
});

test("a level-up names an ore before the gem of its level", () => {
  // Silver Ore and Turquoise are both mined from level 30, so the level can't settle their order,
  // and toEqual on the ids does check it.
  const opened = itemsBySkill(miningSkill).filter(({ level }) => level === 30);
  expect(opened.map(({ id }) => id)).toEqual([ids.silverOre, ids.turquoise]);
  // Mentees stand outside itemTables, yet must be listed under their skill. toContain compares by
  // identity, so both functions have to hand out the same object.
  expect(itemsBySkill(enchantingSkill)).toContain(itemForId(ids.menteeLeif));
});

test("records are completed with what goes without saying", () => {
  // Compares the whole record, so an extra field with a value fails too. The checks below use
  // toMatchObject and look only at the fields they name.
  expect(item(ids.oil)).toEqual({
    kind: "plain",
    id: 510,
    name: "Oil",
    imageFile: "oil.png",
    worth: 160,
    level: 64,
    skill: 6,
    xpPerAction: 50,
    secondsPerAction: 3,
  });
  expect(item(ids.hasteTea)).toMatchObject({
    effect: { duration: 600_000, sourceItemId: 167, skillLevelBoosts: [], skillMultipliers: [], value: 0.5 },
  });
  expect(item(ids.writOfHealth)).toMatchObject({
    worth: 50_000,
    effect: { duration: 300_000, sourceItemId: undefined, skillLevelBoosts: [[healthSkill, 99]] },
  });
  // Built from allSkills, so a newly added skill must get the boost of 3 as well.
  expect(item(ids.afterglowHarvestFestival)).toMatchObject({
    effect: { duration: 8 * 3_600_000, skillLevelBoosts: allSkills.map(({ id }) => [id, 3]) },
  });
  expect(item(ids.mirroredMask)).toMatchObject({ equipmentType: "helm", stats: { attack: 0, defence: -10 } });
  expect(item(ids.cherry)).toMatchObject({
    skills: [cookingSkill],
    bonus: 0.5,
    secondBonus: 0,
    healAmount: 5,
  });
  // Leaves out the first four entries of allSkills, so reordering that list changes what is
  // expected here.
  expect(item(ids.royalCrown)).toMatchObject({ skills: allSkills.slice(4).map(({ id }) => id), bonus: 0.03 });
});

test("boxes take what they are made for", () => {
  // The check of the kind lets TypeScript treat the record as a box. An id that isn't a box gives
  // false, which matches no expected list.
  const accepted = (box: ItemId, ...items: ItemId[]) => {
    const record = item(box);
    return record.kind === "box" && items.filter((id) => boxAcceptsItem(record, item(id)));
  };
  // The order counts, since the slices below pick by position: 0 to 2 go in the potion box and 5
  // to 8 in the food box. The chair, at 3, goes in none of the three, while the tome goes in two.
  const things = [
    ids.tomeOfFire,
    ids.writOfFishing,
    ids.oil,
    ids.hemlockChair,
    ids.airRifle,
    ids.hazelnut,
    ids.camasBulb,
    ids.blueberrySyrup,
    ids.cookedTuna,
  ];
  expect(accepted(ids.mapleWardrobe, ...things)).toEqual([ids.tomeOfFire, ids.airRifle]);
  expect(accepted(ids.oakPotionBox, ...things)).toEqual(things.slice(0, 3));
  expect(accepted(ids.oakFoodBox, ...things)).toEqual(things.slice(5));
});

test("pictures follow the chosen colour, the oil and the player's taste", () => {
  const enchantedShirt = item(enchantedItemId(ids.enchantBodyHealthI, ids.riverShirt));
  const lanterns = [ids.copperLantern, enchantedItemId(ids.enchantShieldForest, ids.copperLantern)];
  const candles = [ids.offensiveCandle, enchantedItemId(ids.enchantWeaponOcean, ids.offensiveCandle)];
  // A function rather than a list, so that each call reads the colour and the inventory afresh.
  const shown = () => [ids.riverShirt, enchantedShirt.id, ...lanterns, ...candles].map((id) => getItemImageFile(item(id)));
  const unlit = ["copper_lantern.png", "copper_lantern.png", "offensive_candle.png", "offensive_candle.png"];
  expect(shown()).toEqual(["river_shirt.png", "river_shirt.png", ...unlit]);

  setRiverShirtColorIndex(2);
  addItemStackToInventory([ids.oil, 1]);
  // Three names only: with oil in the bags, both lanterns and the plain candle are lit, but the
  // enchanted candle keeps its unlit picture.
  const lit = ["copper_lantern_lit.png", "copper_lantern_lit.png", "offensive_candle_lit.png"];
  expect(shown()).toEqual(["river_shirt_orange.png", "river_shirt_orange.png", ...lit, "offensive_candle.png"]);

  setShowAltImagesForSkillPotions(true);
  const potions = [ids.miningPotion, ids.hasteTea, ids.afterglowSupper].map(item);
  const alternatives = potions.map(getItemImageFileWithAlt);
  // Only the mining potion changes its picture; the tea and the supper keep theirs with the
  // setting on.
  expect(alternatives).toEqual(["mining_potion_alt.png", "haste_tea.png", "supper.png"]);
  // Calls shown() again, so the orange and lit pictures are checked as well. A picture absent from
  // itemPictureNames would be listed.
  expect([...shown(), ...alternatives].filter((picture) => !itemPictureNames().has(picture))).toEqual([]);
});

test("a consumable is taken again only where it helps", () => {
  const rules: UsableRule[] = ["anyActivity", "combat", "forestForge", "miningSpotOrCombat", "petSearch"];
  // Called without a place it clears the active spot, and then no rule holds. The answer keeps the
  // order of rules, which the expected lists follow.
  const usableAt = (place?: number) => {
    setActiveSpotId(place);
    return rules.filter(isUsableNow);
  };
  expect(usableAt()).toEqual([]);
  expect(usableAt(hemlockSpot)).toEqual(["anyActivity", "petSearch"]);
  expect(usableAt(hayloftLocation)).toEqual(["anyActivity", "combat", "miningSpotOrCombat"]);
  expect(usableAt(forestForgeStation)).toEqual(["anyActivity", "forestForge", "petSearch"]);

  // Unlocked pets stay unlocked for the rest of this test, so the steps can't be reordered. At the
  // forge the search ends with Rufus, opens again once the community skill's button was the last
  // pressed, and ends again with Helio.
  unlockPet(petRufus);
  expect(usableAt(forestForgeStation)).toEqual(["anyActivity", "forestForge"]);
  setLastPlayButtonPressedSkillId(communitySkill);
  expect(usableAt(forestForgeStation)).toEqual(["anyActivity", "forestForge", "petSearch"]);
  unlockPet(petHelio);
  expect(usableAt(forestForgeStation)).toEqual(["anyActivity", "forestForge"]);
  expect(usableAt(townCenterStation)).toEqual(["anyActivity"]);
});
