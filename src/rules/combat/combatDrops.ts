/*
 * Works out what a defeated enemy leaves. combatDropGains draws one usual drop by the weights from
 * weightedDrops, lets the worn enchantments change it, and adds quest items and maps that no
 * enchantment touches. The result is a list for the caller to store; nothing is put into the bags
 * here. An eaten spice is the exception to that detachment: it heals the player and starts its
 * effect during the calculation, so asking for gains is not free of consequences.
 */
import { baseItemId } from "../../catalogue/itemMatches";
import { hasFirstOutput, recipeHasInput } from "../../catalogue/recipeLookup";
import { alchemyRecipes, smithingRecipes } from "../../catalogue/recipeSets";
import { questDrops, secretMapLocations } from "../../content/combat/questDrops";
import type { EnemyDefinition, EnemyId } from "../../content/combat/types";
import {
  blackberry,
  ceremonialSword,
  cleaver,
  enchantGlovesAlchemyDrops,
  enchantGlovesCookedFood,
  enchantHelmSpiceLover,
  enchantWeaponBarBreaker,
  enchantWeaponProspectorsPerception,
  potionOfProvenance,
  prospectorsPotion,
  secretMap,
  spiceCadet,
  steak,
} from "../../content/items/ids";
import {
  barItems,
  forageItems,
  gemItems,
  logItemsSet,
  oreItems,
  rawFishItems,
  spiceItems,
  woodlandArtItems,
} from "../../content/items/itemSets";
import type { ItemAmount, ItemId } from "../../content/items/types";
import { cookingRecipes } from "../../content/recipes/cooking";
import { pickRandomSetMember, pickWeightedRandom } from "../../device/chance";
import { playerOwnsItem } from "../../player/bags/ownership";
import { applyPotionDose } from "../../player/effects/effects";
import { isEffectRunning } from "../../player/effects/runningEffects";
import { isItemEquipped } from "../../player/gear/equipmentSlots";
import { foodHealAmount } from "../../player/knowledge/itemValues";
import { isQuestCompleted } from "../../player/knowledge/questProgress";
import { getRecipeInputs, getRecipeOutputs } from "../../player/knowledge/recipeAmounts";
import { whileConditionsHold, whileConditionsHoldFor } from "../../state/conditions";
import { engineChance, happensOnceIn } from "../../state/engineChance";
import { simulationAwareNowMillis } from "../../state/gameClock";
import { getHasFoundPirateCove } from "../../state/values";
import { echoAdjustedDrops } from "../echo/echoAdjustedDrops";
import { isQuestUnlocked } from "../town/quests/quests";
import { tellOfFight } from "./fightDisplay";
import { healPlayer } from "./health";

const oneMapIn = 1000;

/** What skills bring in: the enchantment Alchemy Drops never doubles it. */
export const everydayResources = [logItemsSet, oreItems, barItems, gemItems, rawFishItems, forageItems];

/** Potions and blades that make the rarest drops, or the most common ones, come more often. */
export const weightedDrops = whileConditionsHoldFor((enemy: EnemyId): EnemyDefinition["drops"] => {
  const drops = echoAdjustedDrops(enemy);
  // The factors compare with these original weights. Comparing with raised ones could make another
  // drop the rarest halfway through.
  const weights = drops.map(([, weight]) => weight);
  const perceptive = [ceremonialSword, enchantWeaponProspectorsPerception].filter((one) =>
    isItemEquipped(one),
  );
  // The blades add to each other and the potion multiplies the sum: one blade and the potion give
  // 2 × 1.25 = 2.5, both blades and the potion 2 × 1.5 = 3.
  const ofRarest = (isEffectRunning(prospectorsPotion) ? 2 : 1) * (1 + 0.25 * perceptive.length);
  const ofCommonest = isEffectRunning(potionOfProvenance) ? 2 : 1;
  // Drops that share the lowest or highest weight are all raised. Where there is a single weight,
  // it is lowest and highest at once and gets both factors.
  const factor = (weight: number) =>
    (weight === Math.min(...weights) ? ofRarest : 1) * (weight === Math.max(...weights) ? ofCommonest : 1);
  return drops.map(([drop, weight]) => [drop, weight * factor(weight)]);
});

/**
 * The flags are independent of each other, so several enchantments can act on the same drop.
 */
const enchantmentsOnDrops = whileConditionsHold(() => ({
  alchemyDrops: isItemEquipped(enchantGlovesAlchemyDrops),
  spiceLover: isItemEquipped(enchantHelmSpiceLover),
  cookedFood: isItemEquipped(enchantGlovesCookedFood),
  barBreaker: isItemEquipped(enchantWeaponBarBreaker),
  cleaver: isItemEquipped(cleaver),
}));

function isForAlchemy(item: ItemId) {
  return (
    !everydayResources.some((resources) => resources.includes(item)) &&
    alchemyRecipes().some((recipe) => recipeHasInput(recipe, item))
  );
}

/** The spice is eaten at once. Each one adds to the attack of the ones before. */
function useSpice() {
  // Any spice heals as much as a blackberry does, and any spice starts the same effect.
  healPlayer(foodHealAmount(blackberry));
  applyPotionDose(spiceCadet, simulationAwareNowMillis());
  tellOfFight("++", { image: "spicy_icon.png" });
}

/** What the drop gives when it is cooked, if there is enough of it for the recipe. */
function cooked([item, count]: ItemAmount): ItemAmount | undefined {
  // The first cooking recipe that takes the item decides. Without one the result is undefined, and
  // the drop stays raw.
  const recipe = cookingRecipes.find((one) => recipeHasInput(one, item));
  const needed = recipe && getRecipeInputs(recipe).find(([input]) => input === item)?.[1];
  const meal = recipe && getRecipeOutputs(recipe)[0];
  return meal && needed !== undefined && count >= needed ? [meal[0], meal[1] * count] : undefined;
}

/** The bars that a forged drop was made of. */
function brokenToBars([item, count]: ItemAmount): ItemAmount | undefined {
  // A bar may itself be what a smithing recipe makes, and would then be turned back into that
  // recipe's input.
  if (barItems.includes(item)) return undefined;
  const recipe = smithingRecipes().find(hasFirstOutput(baseItemId(item)));
  const bars = recipe && getRecipeInputs(recipe)[0];
  // The first input of the recipe counts as the bars: 3 pieces from a recipe that takes 2 bars
  // would give 6.
  return bars && [bars[0], bars[1] * count];
}

/** What enchantments make of a drop. */
function afterEnchantments(drop: ItemAmount): ItemAmount[] {
  const worn = enchantmentsOnDrops();
  const gains: ItemAmount[] = [];
  // This is the extra copy. It goes in unchanged, even if the drop itself is then eaten, cooked or
  // broken.
  if (worn.alchemyDrops && isForAlchemy(drop[0])) gains.push(drop);
  const isEaten = worn.spiceLover && spiceItems.includes(drop[0]);
  if (isEaten) useSpice();
  const meal = worn.cookedFood ? cooked(drop) : undefined;
  if (meal) gains.push(meal);
  // Two more steaks, cooked if the first one was. The first has been added as a meal above or is
  // added raw below.
  if (worn.cleaver && drop[0] === steak) gains.push(meal ?? drop, meal ?? drop);
  // Bars, a meal or eating replace the drop; it goes in as it is when none of them applies.
  const bars = worn.barBreaker ? brokenToBars(drop) : undefined;
  if (bars) gains.push(bars);
  else if (!isEaten && !meal) gains.push(drop);
  return gains;
}

function questDropOf(enemy: EnemyId): ItemAmount[] {
  const drop = questDrops.find((one) => one.enemy === enemy);
  if (!drop || !happensOnceIn(drop.oneIn)) return [];
  const item = pickRandomSetMember(drop.items, engineChance);
  // The item is drawn first and checked afterwards. If the player owns the one drawn, nothing
  // comes, even if another of the set is missing.
  const isWanted = !isQuestCompleted(drop.quest) && isQuestUnlocked(drop.quest) && !playerOwnsItem(item);
  return isWanted ? [[item, 1]] : [];
}

/** What an enemy has besides its usual drops: something for an open quest, a map to the pirates. */
export function questAndMapDrops(location: number, enemy: EnemyId): ItemAmount[] {
  const drops = questDropOf(enemy);
  const hasMap = secretMapLocations.includes(location) && happensOnceIn(oneMapIn);
  // questDropOf returns a new array each time, so adding to it changes no shared list.
  if (hasMap && !getHasFoundPirateCove() && !playerOwnsItem(secretMap)) drops.push([secretMap, 1]);
  return drops;
}

/** What the player gets for a defeated enemy. */
export function combatDropGains(location: number, enemy: EnemyId): readonly ItemAmount[] {
  const drops = weightedDrops(enemy);
  // An enemy without usual drops gives nothing at all, not even a quest item or a map.
  if (drops.length === 0) return [];
  const picked = pickWeightedRandom(drops, engineChance);
  // Whichever piece of woodland art was drawn, an equal draw among the whole set replaces it and
  // keeps its count.
  const art = picked && woodlandArtItems.includes(picked[0]);
  const drop: ItemAmount | undefined = art
    ? [pickRandomSetMember(woodlandArtItems, engineChance), picked[1]]
    : picked;
  // The usual drop stands before the extras, and collectCombatDrops names the first gain when
  // nothing finds room.
  return [...(drop ? afterEnchantments(drop) : []), ...questAndMapDrops(location, enemy)];
}
