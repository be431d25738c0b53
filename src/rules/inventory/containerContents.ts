/*
 * Decides by chance what a container holds and returns it as a list of stacks, without touching
 * the bags. `rollContainerContents` first reads the tables in `containerFinds`, then adds what
 * `furtherContents` says for that container. One number, `luck`, is drawn at the start and shared
 * by both; the other finds draw numbers of their own. Some finds also depend on the player's
 * level, known pages and belongings, so these are looked at anew with each roll.
 */
import {
  containerFinds,
  masteryFinds,
  pearlFinds,
  rareGems,
  rareGemsWithAmber,
  rustyTreasures,
  seafoodFinds,
  sunkenGems,
  sunkenGemsWithAmber,
} from "../../content/items/containerFinds";
import {
  barBreakerRecipeItem,
  carePackage,
  ceremonialSword,
  cockle,
  dreamAxe,
  dreamChestI,
  dreamChestII,
  dreamChestIII,
  dreamCrystal,
  hiddenCache,
  miniMasteryPotion,
  normalShell,
  oyster,
  pirateChest,
  prospectorsPerceptionRecipeItem,
  prospectorsPotionRecipeItem,
  rareShell,
  razorClam,
  ringOfRiches,
  royalChest,
  rustyLockbox,
  shellfish,
  sunkenChest,
} from "../../content/items/ids";
import { gemItems } from "../../content/items/itemSets";
import type { Bands, ItemAmount, ItemId } from "../../content/items/types";
import { enchantingSkill } from "../../content/progression/ids";
import { enchantWeaponBarBreakerRecipe } from "../../content/recipes/enchanting";
import { pickRandomSetMember, pickWeightedRandom, randomBelow } from "../../device/chance";
import { device } from "../../device/device";
import { playerOwnsItem } from "../../player/bags/ownership";
import { isItemEquipped } from "../../player/gear/equipmentSlots";
import { recipeUnlockLevel } from "../../player/knowledge/recipeUnlockLevel";
import { effectiveSkillLevel } from "../../player/levels/effectiveSkillLevel";
import { royalChestPool } from "../descriptions/royalChest";
import { isPageKnown } from "../recipes/recipePages";
import { gems, gemsWithAmber, knowsAmber } from "../skills/actionGains";

type Stacks = readonly ItemAmount[];

function oneOf<Find>(finds: readonly Find[]) {
  return pickRandomSetMember(finds, device.chance);
}

/**
 * The first band whose limit lies above the value wins, so limits have to rise. With limits 0.1
 * and 0.4, a value of 0.05 takes the first band, 0.25 the second, and 0.4 finds nothing. Without a
 * given value, each call draws a new one.
 */
function fromBands(bands: Bands, value = device.chance()): Stacks {
  const band = bands.find(([below]) => value < below);
  return band ? [[band[1], band[2]]] : [];
}

/**
 * For a count of 10 the draw is 0 to 9, and only 0 wins.
 */
function oneIn(count: number, item: ItemId): Stacks {
  return randomBelow(count, device.chance) === 0 ? [[item, 1]] : [];
}

function commonGem(): ItemAmount {
  return [pickWeightedRandom(knowsAmber() ? gemsWithAmber : gems, device.chance), 1];
}

function rareGem(): ItemAmount {
  return [pickWeightedRandom(knowsAmber() ? rareGemsWithAmber : rareGems, device.chance), 1];
}

/** Pages that nobody finds twice. */
function recipeFinds(): Stacks {
  // The page turns up only for players whose enchanting level reaches the recipe and who neither
  // own the page nor know it.
  const seeksBarBreaker =
    effectiveSkillLevel(enchantingSkill) >= recipeUnlockLevel(enchantWeaponBarBreakerRecipe) &&
    !playerOwnsItem(barBreakerRecipeItem) &&
    !isPageKnown(barBreakerRecipeItem);
  return [
    ...(seeksBarBreaker ? oneIn(10, barBreakerRecipeItem) : []),
    ...(isPageKnown(prospectorsPotionRecipeItem) ? [] : oneIn(100, prospectorsPotionRecipeItem)),
  ];
}

function seafood() {
  return oneOf(seafoodFinds);
}

/**
 * A player who owns the axe gets nothing in its place.
 */
function dreamAxeFind(isFound: boolean): Stacks {
  return isFound && !playerOwnsItem(dreamAxe) ? [[dreamAxe, 1]] : [];
}

/**
 * `kinds` is how many different amounts are possible: `crystals(4, 4)` gives 4 to 7, `crystals(7,
 * 8)` gives 7 to 14.
 */
function crystals(least: number, kinds: number): ItemAmount {
  return [dreamCrystal, randomBelow(kinds, device.chance) + least];
}

function royalReward(): Stacks {
  const pool = royalChestPool();
  // The page is about the sword, so the sword comes first.
  const rewards = pool.includes(ceremonialSword)
    ? pool.filter((reward) => reward !== prospectorsPerceptionRecipeItem)
    : pool;
  return [[oneOf(rewards), 1]];
}

/**
 * The meat is certain and one shell in ten is rare; the pearl has a draw of its own.
 */
function insideShellfish(): Stacks {
  const shell = randomBelow(10, device.chance) === 0 ? rareShell : normalShell;
  return [[shell, 1], [shellfish, 1], ...fromBands(pearlFinds)];
}

/**
 * The three draws of seafood know nothing of each other, so the same stack can be in the list
 * twice.
 */
function rustyFinds(): Stacks {
  const isLucky = randomBelow(10, device.chance) === 0;
  const treasure: Stacks = isLucky ? [[oneOf(rustyTreasures), 1]] : [];
  return [...treasure, seafood(), seafood(), seafood()];
}

/** What goes by more than luck, after all that goes by luck alone. */
const furtherContents: { readonly [container: ItemId]: (luck: number) => Stacks } = {
  [sunkenChest]: () => [...fromBands(knowsAmber() ? sunkenGemsWithAmber : sunkenGems), ...recipeFinds()],
  [pirateChest]: () => [commonGem(), ...recipeFinds()],
  [hiddenCache]: () => [commonGem(), ...recipeFinds()],
  [dreamChestI]: () => [crystals(1, 3), [miniMasteryPotion, 1]],
  // Both limits look at the same number: 0.005 brings axe and gem, 0.3 only the gem, 0.7 neither.
  // Whoever finds the axe thus gets a gem too.
  [dreamChestII]: (luck) => [
    ...dreamAxeFind(luck < 0.01),
    ...(luck < 0.5 ? [commonGem()] : []),
    crystals(4, 4),
    [miniMasteryPotion, 2],
  ],
  // The kind of gem has its own draw, so it doesn't hang on whether the axe was found.
  [dreamChestIII]: (luck) => [
    ...dreamAxeFind(luck < 0.05),
    device.chance() < 0.5 ? rareGem() : commonGem(),
    crystals(7, 8),
    oneOf(masteryFinds),
  ],
  [razorClam]: insideShellfish,
  [cockle]: insideShellfish,
  [oyster]: insideShellfish,
  [carePackage]: () => [seafood(), seafood()],
  [rustyLockbox]: rustyFinds,
  [royalChest]: royalReward,
};

/** Rolls what one container holds. The Ring of Riches adds one to every find of gems. */
export function rollContainerContents(container: ItemId): Stacks {
  const luck = device.chance();
  // An item without a table gets an empty one, and ends up with an empty list if `furtherContents`
  // doesn't know it either.
  const finds = containerFinds[container] ?? {};
  // `fromBands` needs the arrow around it: handed to `flatMap` directly, it would take the index
  // as its value.
  const contents: Stacks = [
    ...fromBands(finds.luck ?? [], luck),
    ...(finds.draws ?? []).flatMap((bands) => fromBands(bands)),
    ...(finds.choices ?? []).map((choices) => oneOf(choices)),
    ...(finds.oneInHundred ?? []).flatMap((item) => oneIn(100, item)),
    ...(furtherContents[container]?.(luck) ?? []),
  ];
  // The ring is asked about after all draws, so wearing it doesn't change what is found. A stack
  // of 2 gems becomes 3: one more for the stack, not for each gem.
  if (!isItemEquipped(ringOfRiches)) return contents;
  return contents.map(([item, count]): ItemAmount => [item, gemItems.includes(item) ? count + 1 : count]);
}
