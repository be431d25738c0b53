/*
 * Turns what a quest asks for into chips with a picture, a name, a count and something to open on
 * a tap. Quests listed in a table of deeds build their own chips, mostly from the progress of a
 * quest condition; the others get one chip for each required item, counted in the bags. Whether
 * the quest is completed is passed along, because bags and equipment change after a hand-in. A
 * second table supplies the words for what a quest unlocks.
 */
import { combatLocationById, enemiesOfLocation, enemyById, enemyImageKey } from "../../../catalogue/enemies";
import { itemForId } from "../../../catalogue/itemLookup";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import {
  azuriteGolemEnemy,
  conjuredCombatLocation,
  hayloftLocation,
  hiddenGroveLocation,
  kopiaklahsEnemy,
  mouseCadetEnemy,
  spiderEnemy,
  throneRoomLocation,
  tinyBanditsLocation,
} from "../../../content/combat/ids";
import type { EnemyId } from "../../../content/combat/types";
import { cookedBluegill, copperDagger } from "../../../content/items/ids";
import type { ItemId } from "../../../content/items/types";
import {
  questArtCollector,
  questAStrongerCore,
  questAzuriteAvenger,
  questBattleBasics,
  questChallengerApproaches,
  questCitizenInvolvement,
  questClearingSpaces,
  questConqueringKopi,
  questCook10Bluegill,
  questCreateACopperDagger,
  questTheTinyTerrors,
  questTradingTroubles,
  questWelcomeHome,
  questWorkingWood,
} from "../../../content/town/quests/ids";
import type { QuestCondition } from "../../../content/town/quests/types";
import { countItemInInventory } from "../../../player/bags/bags";
import { playerOwnsItem } from "../../../player/bags/ownership";
import { getItemImageFile } from "../../../player/knowledge/itemPictures";
import { isQuestCompleted } from "../../../player/knowledge/questProgress";
import { getCombatLevel } from "../../../player/levels/combatLevel";
import type { Destination } from "../../../state/pages/cards";
import { getStoredEnemyKills } from "../../../state/values";
import { translateText } from "../../../text/translate";
import { conditionProgress } from "./questConditions";
import { questForId } from "./quests";

/** Something that a journal entry asks for, with how far the player is. */
export interface RequirementChip {
  readonly image: string;
  /** Shown in place of the image, which the way there has. */
  readonly vector?: string;
  /** Said by a screen reader before the count. */
  readonly name: string;
  /**
   * Left out for the art pieces, which are either found or missing.
   */
  readonly count?: { readonly reached: number; readonly needed: number };
  /** What a tap tells about: an item, or another thing with the way there. */
  readonly about?: { readonly item: ItemId } | { readonly destination: Destination };
  /** A piece of a collection that is still missing. */
  readonly isMissing?: boolean;
}

/**
 * An id that the catalogue doesn't know gives an empty file name, so the chip can still be built.
 */
function imageOf(itemId: ItemId) {
  const item = itemForId(itemId);
  return item ? getItemImageFile(item) : "";
}

function nameOf(itemId: ItemId) {
  const item = itemForId(itemId);
  return item ? getItemDisplayName(item) : "";
}

/**
 * The tap leads to the item itself, where enemy and art chips lead to a place.
 */
function itemChip(item: ItemId, reached: number, needed: number): RequirementChip {
  return { image: imageOf(item), name: nameOf(item), count: { reached, needed }, about: { item } };
}

interface EnemyChipOptions {
  readonly enemy: EnemyId;
  readonly combatLocation: number;
  readonly count: RequirementChip["count"];
  readonly image?: string;
  /** The enemy comes only when it is called. */
  readonly isCalled?: boolean;
}

/**
 * Name and picture serve both the chip and its destination. An unknown enemy gives empty ones
 * instead of failing.
 */
function enemyChip({ enemy: id, combatLocation, count, image, isCalled }: EnemyChipOptions): RequirementChip {
  const enemy = enemyById(id);
  const title = translateText(enemy?.name ?? "");
  // A picture passed in wins; otherwise the file is the image key followed by 1.png.
  const picture = image ?? (enemy ? `${enemyImageKey(enemy)}1.png` : "");
  // The destination names the enemy only when it has to be called; for others the location is
  // enough.
  const destination = { title, image: picture, combatLocation, enemy: isCalled ? id : undefined };
  return { image: picture, name: title, count, about: { destination } };
}

/** How much of a deed is done; what is beyond the goal doesn't count. */
function deedCount(condition: QuestCondition) {
  // With 14 golems beaten out of 10 this gives 10 of 10. It reads the current counter, for
  // completed quests too.
  const { reached, needed } = conditionProgress(condition);
  return { reached: Math.min(reached, needed), needed };
}

function tinyTerrorsChip(isCompleted: boolean): RequirementChip {
  const location = combatLocationById(tinyBanditsLocation);
  const enemies = location ? enemiesOfLocation(location) : [];
  // Shows the first enemy not yet beaten, so the chip moves on with each new kind defeated. Once
  // none is left, it stays with the last one.
  const next = enemies.find(({ id }) => (getStoredEnemyKills(id) ?? 0) === 0) ?? enemies.at(-1);
  // Counts kinds of enemies, not kills: with two of four kinds beaten, it is 2 of 4. A completed
  // quest shows the full number whatever is stored.
  const { reached, needed } = conditionProgress(["everyEnemyDefeated", tinyBanditsLocation]);
  return enemyChip({
    enemy: next?.id ?? mouseCadetEnemy,
    combatLocation: tinyBanditsLocation,
    count: { reached: isCompleted ? needed : reached, needed },
  });
}

/** Nobody is to know who sits on the throne before the player can go there. */
function throneChip(): RequirementChip {
  const needed = combatLocationById(throneRoomLocation)?.requiredCombatLevel ?? 0;
  // Below the required combat level the chip has neither a name nor anything to tap, so that
  // nothing gives the enemy away. An unknown location needs level 0 and so hides nothing.
  if (getCombatLevel() < needed) {
    return { image: "question_box.png", name: "", count: { reached: 0, needed: 1 } };
  }
  return enemyChip({
    enemy: kopiaklahsEnemy,
    combatLocation: throneRoomLocation,
    count: conditionProgress(["defeats", kopiaklahsEnemy, 1]),
    image: "kopis_head.png",
  });
}

function artChip(item: ItemId, isCompleted: boolean): RequirementChip {
  // Completion counts as found, so the pieces stay visible even if the player no longer has them.
  const isFound = isCompleted || playerOwnsItem(item);
  // Until a piece is found, the title and picture of the destination are the general ones.
  const title = isFound ? nameOf(item) : translateText("Woodland Art");
  const image = isFound ? imageOf(item) : "woodland_art.png";
  const destination = { title, image, combatLocation: hiddenGroveLocation };
  return { image, name: nameOf(item), about: { destination }, isMissing: !isFound };
}

/**
 * Functions, not ready-made lists: the counts are read when the entry is shown, not when the
 * module loads.
 */
type Chips = (isCompleted: boolean) => readonly RequirementChip[];

/**
 * The item is the picture and what a tap opens, while the condition does the counting. Some
 * conditions can become false again: with the weapon taken off, weaponEquipped falls to 0 of 1,
 * but a completed quest still shows 1 of 1.
 */
function deedOfItem(item: ItemId, condition: QuestCondition, isCompleted: boolean) {
  const { reached, needed } = conditionProgress(condition);
  return itemChip(item, isCompleted ? needed : reached, needed);
}

/** The quests that ask for more than items to hand over. */
const chipsOfDeeds: { readonly [quest: number]: Chips } = {
  [questCook10Bluegill]: (isCompleted) => [deedOfItem(cookedBluegill, ["bluegillCooked", 10], isCompleted)],
  [questCreateACopperDagger]: (isCompleted) => [
    deedOfItem(copperDagger, ["weaponMade", copperDagger], isCompleted),
  ],
  // Any weapon and any food meet the first two; the dagger and the bluegill just illustrate them.
  // The third chip counts one spider.
  [questBattleBasics]: (isCompleted) => [
    deedOfItem(copperDagger, ["weaponEquipped"], isCompleted),
    deedOfItem(cookedBluegill, ["foodEquipped"], isCompleted),
    enemyChip({
      enemy: spiderEnemy,
      combatLocation: hayloftLocation,
      count: deedCount(["defeats", spiderEnemy, 1]),
    }),
  ],
  [questTheTinyTerrors]: (isCompleted) => [tinyTerrorsChip(isCompleted)],
  // The golem has to be called, so the destination carries the enemy as well as the location.
  [questAzuriteAvenger]: () => [
    enemyChip({
      enemy: azuriteGolemEnemy,
      combatLocation: conjuredCombatLocation,
      count: deedCount(["defeats", azuriteGolemEnemy, 10]),
      isCalled: true,
    }),
  ],
  // The deed is a game and not a fight, so the chip is built by hand and its destination is marked
  // as the bear game in place of a combat location.
  [questChallengerApproaches]: () => {
    const title = translateText("Bear Game");
    const destination = { title, image: "bear_game.png", isBearGame: true };
    return [
      {
        image: "bear_game.png",
        vector: "bear",
        name: title,
        count: deedCount(["bearGamesWon", 5]),
        about: { destination },
      },
    ];
  },
  [questConqueringKopi]: () => [throneChip()],
  [questArtCollector]: (isCompleted) =>
    (questForId(questArtCollector)?.requiredItems ?? []).map(([item]) => artChip(item, isCompleted)),
};

/** What the quest asks for; of one that is completed, what it asked for. */
export function questRequirementChips(id: number): readonly RequirementChip[] {
  const isCompleted = isQuestCompleted(id);
  const deeds = chipsOfDeeds[id];
  // An entry in the table replaces the item chips altogether. A quest that asks for a deed and for
  // items must build both in its own function.
  if (deeds) return deeds(isCompleted);
  // Completed quests show the full number, since items handed over are gone from the bags. For one
  // still to do, the count is what the bags hold now and isn't capped: 7 of an item when 3 are
  // needed gives 7 of 3.
  return (questForId(id)?.requiredItems ?? []).map(([item, needed]) =>
    itemChip(item, isCompleted ? needed : countItemInInventory(item), needed),
  );
}

/**
 * These texts go before the title in the quest's own definition.
 */
const unlockTexts: { readonly [quest: number]: string } = {
  [questAStrongerCore]: "Unlock Enchanting",
  [questWorkingWood]: "Unlock Carpentry",
  [questWelcomeHome]: "A New Home!",
  [questCitizenInvolvement]: "Unlock Community",
  [questTradingTroubles]: "Unlock Dugouts",
  [questClearingSpaces]: "Unlock Potion Manager",
};

/** What a completed quest opens, in words. */
export function questUnlockText(id: number) {
  // Falls back from the table to the quest's notice title; with neither, the result is empty and
  // nothing is translated.
  const text = unlockTexts[id] ?? questForId(id)?.unlockNoticeTitle;
  return text ? translateText(text) : "";
}
