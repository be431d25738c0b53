/*
 * Checks what itemInfo tells about items, against a game opened on an in-memory device with a
 * clock the tests control. One table pins down the description and chips of chosen items for a new
 * player; a sweep over the whole catalogue looks for gaps in texts and pictures. The later tests
 * change bags, perks, gear or time and expect the next call to tell something else. infoOf and
 * chipsOf do the asking, the latter squeezing the chips into one line of text that is easy to
 * compare.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { applyEnchantment } from "../../catalogue/enchantedGear";
import { itemForId } from "../../catalogue/itemLookup";
import { enchantedItemId, isEnchantedItemId } from "../../catalogue/itemMatches";
import { allItems } from "../../catalogue/items";
import { pictureStem } from "../../catalogue/pictureStem";
import * as items from "../../content/items/ids";
import { enchantmentItems } from "../../content/items/itemSets";
import type { ItemDefinition, ItemId } from "../../content/items/types";
import { enchantingSkill, legacyCanning, petJane, teachingAfterglow } from "../../content/progression/ids";
import { levelXpTable } from "../../content/progression/levelXp";
import { allPets } from "../../content/progression/pets";
import { type MemoryDevice, memoryDevice } from "../../device/memoryDevice";
import { addItemStackToInventory } from "../../player/bags/bags";
import { toggleEquipItem } from "../../player/gear/equipment";
import { perkLevelCount, setPerkLevel } from "../../player/levels/perks";
import { unlockPet } from "../../player/levels/pets";
import { startPlaying, stopPlaying } from "../../state/gameLoop";
import {
  setBookOfMasteryWritIds,
  setFirstTidekeeperPearlId,
  setLastPaddleUseMillis,
  setLastTidekeeperMillis,
  setSkillXp,
  setStoredWritTimes,
} from "../../state/values";
import { openGame } from "../engine";
import type { InfoOptions } from "./infoParts";
import { itemInfo } from "./itemInfo";
import { itemTitles } from "./itemTitles";

let phone: MemoryDevice;

beforeEach(async () => {
  // The time has no zone, so it is read as local noon wherever the tests run. The moon phase and
  // the day and night percentages expected below depend on this start.
  phone = memoryDevice({ at: Date.parse("2026-03-03T12:00:00") });
  // The game must have finished opening on the new device before play starts; the tests then
  // change its state directly.
  await openGame(phone);
  startPlaying();
});

afterEach(stopPlaying);

function infoOf(id: ItemId, options?: InfoOptions) {
  // The cast quiets the type checker only: an id that isn't in the catalogue would reach itemInfo
  // as undefined.
  return itemInfo(itemForId(id) as ItemDefinition, options);
}

/** "+3 atk_icon | 5m stopwatch"; what belongs together stands without a stroke between. */
function chipsOf(id: ItemId, options?: InfoOptions) {
  // Each chip puts its own separator in front, a space if it is joined to the one before and a
  // stroke if not; the last step strips the stroke from the first chip.
  return infoOf(id, options)
    .chips.map(({ value, image, sign, isJoined }) => {
      // A sign takes the place of the picture. Empty values and names are filtered out, so a chip
      // with only a picture leaves no stray space.
      const text = [value, sign ?? pictureStem(image)].filter(Boolean).join(" ");
      return (isJoined ? " " : " | ") + text;
    })
    .join("")
    .replace(/^ \| /, "");
}

/**
 * The tabs are part of the expected text. The count is 0 because the table's items are looked at
 * before any oil is put in the bags.
 */
const oilLine = "Uses 1 Oil per action\n\nOil in Inventory: \n\t\t\t\t0";

// Numbers here are those of a player without pets or perks. The same sword and tuna give more in a
// later test, so a change to the starting state would break these rows.
test.each<readonly [item: ItemId, description: string, chips: string]>([
  [items.copperOre, "", ""],
  [items.ancientCoin, "", "maps woodcutting_icon mining_icon fishing_icon gathering_icon"],
  [items.desertCore, "", "maps crossed_swords offering"],
  [items.royalCloth, "", "maps dark_broker_face"],
  [items.cookedTuna, "", "30 hp_icon"],
  [items.blueberry, "", "cooking_icon 15% quicker_icon | 5 hp_icon"],
  [items.copperSword, "", "5 atk_icon | 8 str_icon | 1 def_icon | 2.8s stopwatch"],
  [items.mirroredMask, "While equipped, return 25% of damage taken to the enemy", "-10 def_icon"],
  [items.royalGloves, "", "skills_pixel_icon 1% quicker_icon"],
  [items.dreamAxe, "", "woodcutting_icon 50% quicker_icon | -75% xp_icon_down"],
  [items.hemlockChair, "Add this to a house", "2% xp_icon"],
  [
    items.eternalCandle,
    `Attack speed is 25% faster when equipped\n\n${oilLine}`,
    "atk_icon 25% quicker_icon",
  ],
  [
    items.copperLantern,
    `Non-combat skills are 20% faster when equipped\n\n${oilLine}`,
    "skills_pixel_icon 20% quicker_icon",
  ],
  [items.tomeOfLightning, "Double attack speed", "20s stopwatch"],
  [items.attackPotion, "", "+3 atk_icon | 5m stopwatch"],
  [items.masteryPotion, "", "100% xp_icon | 60m stopwatch"],
  [items.writOfAttack, "Cooldown: READY", "+99 atk_icon | 5m stopwatch | 60m cooldown_icon"],
  [
    items.writOfFishing,
    "Use: Fishing is twice as fast for 5 minutes\n\nCooldown: READY",
    "5m stopwatch | 60m cooldown_icon",
  ],
  [items.enchantGlovesAttackI, "", "+1 atk_icon"],
  [items.enchantLegsDefenceII, "Set Defence to 5", "→ 5 def_icon"],
  [items.enchantBootsEnemyTimeI, "Time between enemies reduced by 20%", "20% time_between_enemies_icon"],
  [items.oakFoodBox, "Only stores food", "/ 10 capacity_icon"],
  [items.redFirBed, "Earn a Dream Chest when time offline is ≥ 8 hours", "8h stopwatch | +1 dream_chest1"],
  [items.airRifle, "", "15 damage_icon | 3 stopwatch | 80% reticle"],
  [items.cedarDock, "", "fishing_icon 2% quicker_icon | +4% massive_log"],
  [items.teaTime, "Gain big XP by hosting a Tea Time for the community\n\nCooldown: 3h 00m", ""],
  [
    enchantedItemId(items.enchantWeaponProspectorsPerception, items.ceremonialSword),
    "Rarest combat drops are 50% more likely",
    "50% prospectors_icon | 10 atk_icon | 30 str_icon | 3.2s stopwatch",
  ],
  [
    enchantedItemId(items.enchantWeaponBarBreaker, items.saltblade),
    "Combat drops of smithable armor will drop as bars instead\n\nDanger: Corrosive!\n\nDeals 1.5x damage to enemies wearing metal armor",
    "1 ocean_icon | 15 atk_icon | 20 str_icon | 2.5s stopwatch",
  ],
])("item %i tells what it does", (item, description, chips) => {
  // Both are compared whole, so a paragraph or chip too many fails just as a missing one does.
  expect(infoOf(item).description).toBe(description);
  expect(chipsOf(item)).toBe(chips);
});

/** What would be left of a text by a missing value or translation. */
const broken = /\{\}|undefined|NaN|null|\[object|\s,|^\s*$/;

// The broken pattern catches unfilled gaps, values turned into text such as undefined or NaN, a
// space before a comma, and blank texts. That last case is why empty values that are allowed must
// be taken out before the check.
test("every item, pet and enchanted piece has a name, pictures and whole sentences", () => {
  const enchantments = enchantmentItems.map(itemForId).filter((item) => item?.kind === "enchantment");
  // Tries each enchantment on each item in the catalogue and keeps only the results whose id is
  // that of an enchanted piece.
  const enchanted = enchantments.flatMap((enchantment) =>
    allItems()
      .map((item) => applyEnchantment(enchantment, item))
      .filter(({ id }) => isEnchantedItemId(id)),
  );
  const faults = [...allItems(), ...enchanted].flatMap((item) => {
    const info = itemInfo(item, { showSources: true, showRequiredLevel: true });
    // An empty value is fine for a chip that is only a picture, so it is replaced by an empty
    // list, which flatMap drops.
    const values = info.chips.flatMap(({ value }) => value || []);
    // Splitting an empty description would give one blank paragraph and count as a fault, though
    // many resources have nothing to describe.
    const paragraphs = info.description ? info.description.split("\n\n") : [];
    const texts = [itemTitles(item).name, info.spokenSummary, info.foundText, ...values, ...paragraphs];
    // A chip with a sign needs no picture, so its image isn't checked.
    const images = info.chips.flatMap(({ image, sign }) => (sign ? [] : image));
    return [...texts, ...images].filter((text) => broken.test(text)).map((text) => `${item.name}: ${text}`);
  });
  // A pet without a line above its name gets an empty text here, which the pattern matches, so the
  // line is required of pets.
  const pets = allPets.flatMap((pet) => [itemTitles(pet).name, itemTitles(pet).above ?? "", pet.bonusText]);
  // Without a lower bound the sweep would still pass if no enchanted pieces were built at all.
  expect(enchanted.length).toBeGreaterThan(300);
  expect([...faults, ...pets.filter((text) => broken.test(text))]).toEqual([]);
});

test("the text follows the bags, the clock and what the player has learned", () => {
  const now = phone.time.now();
  addItemStackToInventory([items.oil, 1234]);
  addItemStackToInventory([items.oakLogs, 3]);
  // With two kinds of log in the bags, three of each, the text must name Oak, so the choice
  // doesn't rest on the amount.
  addItemStackToInventory([items.hemlockLogs, 3]);
  setPerkLevel(teachingAfterglow, perkLevelCount(teachingAfterglow));
  setFirstTidekeeperPearlId(items.blackPearl);
  setBookOfMasteryWritIds([items.writOfFishing]);
  // A stored entry is the item id and the time of use, split by a comma. Used one minute ago, a
  // writ with a 60-minute cooldown has 59m 00s left.
  setStoredWritTimes([`${items.writOfFishing},${now - 60_000}`]);
  // One millisecond short of a full day, so the cooldown is still running and shows 0m 00s instead
  // of READY.
  setLastPaddleUseMillis(now - 86_400_000 + 1);
  // Exactly six hours ago, the other side of the same edge: here the cooldown counts as over.
  setLastTidekeeperMillis(now - 21_600_000);
  const texts: readonly (readonly [item: ItemId, part: string])[] = [
    [items.copperLantern, "Oil in Inventory: \n\t\t\t\t1,234"],
    [items.arborbiter, "Oak\t20%"],
    [items.arborbiter, "log in inventory: Oak"],
    [items.teaTime, "Cooldown: 3h 00m\n\n*Afterglow bonus starts once the event ends"],
    [items.tidekeeper, "Time moves 25% faster for 30 minutes\n\nCooldown: READY"],
    [items.bookOfMastery, "Tap writ to activate"],
    [items.writOfFishing, "Cooldown: 59m 00s"],
    [items.paddle, "Cooldown: 0m 00s"],
    [items.lunarRing, "🌕 Full Moon → 10% faster"],
  ];
  for (const [item, part] of texts) expect(infoOf(item).description).toContain(part);
  // The event's own icon leads the chips, which needs the teaching completed above; in the table
  // of a new player the same item has no chips.
  expect(chipsOf(items.teaTime)).toMatch(/^event_icon_0 \| /);
  expect(chipsOf(items.lunarElixir)).toBe("5m stopwatch | 2% xp_icon");
  // Nine hours on from noon it is nine in the evening, so the elixir's XP goes from 2% to 10% with
  // nothing else changed.
  phone.time.advance(9 * 3_600_000);
  expect(chipsOf(items.lunarElixir)).toBe("5m stopwatch | 10% xp_icon");
});

test("the chips show what a piece gives to this player, and what is out of reach in red", () => {
  // The pet and the perk each raise one of the values below: the sword's attack goes from 5 to 10
  // and the tuna's healing from 30 to 60.
  unlockPet(petJane);
  setPerkLevel(legacyCanning, 1);
  expect(chipsOf(items.copperSword)).toBe("10 atk_icon | 8 str_icon | 1 def_icon | 2.8s stopwatch");
  expect(chipsOf(items.cookedTuna)).toBe("60 hp_icon");
  // A chip that names no tone counts as good, so the lists compare in full.
  const tonesOf = (item: ItemId) => infoOf(item).chips.map(({ tone = "good" }) => tone);
  expect(tonesOf(items.prismaticBladeUncharged)).toEqual(["bad"]);
  // Only the Enchanting XP changes between the two checks, so it alone turns the same chip from
  // bad to good.
  setSkillXp(enchantingSkill, levelXpTable[75] ?? 0);
  expect(tonesOf(items.prismaticBladeUncharged)).toEqual(["good"]);
});

test("who wears the Alchemist's Mask sees which potions it doubles", () => {
  // Checked before the mask is put on, to show that owning no mask leaves the potion's chips as
  // they were.
  expect(chipsOf(items.attackPotion)).not.toContain("alchemists_mask");
  addItemStackToInventory([items.alchemistsMask, 1]);
  toggleEquipItem(items.alchemistsMask);
  // The pattern is tied to the end of the line because the mask and its verdict come after the
  // potion's own chips. The elixir gets a cross, and the tome, used last, gets no mask at all.
  expect(chipsOf(items.attackPotion)).toMatch(/alchemists_mask tick$/);
  expect(chipsOf(items.etherealElixir)).toMatch(/alchemists_mask cross$/);
  expect(chipsOf(items.tomeOfFire)).not.toContain("alchemists_mask");
});

test("lists of gear show the four stats alone and know that there is more to tell", () => {
  const statsOnly = { statsOnly: true };
  const fourStats = "30 atk_icon | 20 str_icon | 0 def_icon | 0 hp_icon | 3.0s stopwatch";
  // Zero values are asked for here, so defence and health show although both are 0. The calls
  // below leave that option out and look at hasDetails instead.
  expect(chipsOf(items.deadSeaSword, { ...statsOnly, showZeroValues: true })).toBe(fourStats);
  expect(infoOf(items.deadSeaSword, statsOnly).hasDetails).toBe(true);
  expect(infoOf(items.desertSandals, statsOnly)).toMatchObject({ hasDetails: true, description: "" });
  // The copper sword has nothing beyond its stats and speed, so there is nothing more to open.
  expect(infoOf(items.copperSword, statsOnly).hasDetails).toBe(false);
});

test("a tap on the chips tells all places where an item can be found", () => {
  expect(infoOf(items.ancientCoin).foundText).toBe(
    "Can be found:\n - Woodcutting\n - Mining\n - Fishing\n - Gathering",
  );
  // Without the options the ore names no places and the text is empty, with no heading left
  // standing alone.
  expect(infoOf(items.copperOre).foundText).toBe("");
  // The sources option adds the item's own skill and combat as places; the level option adds the
  // last line, after the list.
  expect(infoOf(items.ironOre, { showSources: true, showRequiredLevel: true }).foundText).toBe(
    "Can be found:\n - Mining\n - Combat\nRequires Level 15",
  );
});
