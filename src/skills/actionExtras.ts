/*
 * Changes what one action has yielded before the player gets it. The outputs pass through a chain
 * of small steps; a step takes the spot and the amounts so far, and returns either the same array
 * or a new one, never altering what it was given. Most steps first check whether the spot, a pet
 * or a perk allows the extra, and then throw dice with engineChance. The order of the chain
 * matters, since later steps work on what earlier ones have added.
 */
import { rollProcChance } from "../combat/rolls";
import { randomBelow } from "../device/chance";
import { pickRandomSetMember } from "../device/pickRandomSetMember";
import { isEchoPreparationOver, isExpeditionsEchoOpen } from "../expeditions/mountain/echoPreparation";
import { ringItems } from "../items/data/gearSets";
import {
  beastEye,
  etherealEye,
  eyeOfDarkness,
  feather,
  largeClaw,
  moonflower,
  normalEye,
  orcEar,
  phoenixFeather,
  powpowPowder,
  smallClaw,
  teratornFeather,
  thunderbirdFeather,
  tinyEye,
  venom,
} from "../items/data/ids";
import { biomeCoreItems, oreItems, rawFishItems } from "../items/data/itemSets";
import { itemForId } from "../items/itemLookup";
import type { ItemAmount } from "../items/types";
import {
  alchemySkill,
  echoPerkDoubleDip,
  fishingSkill,
  gatheringSkill,
  miningSkill,
  petJay,
  petLuna,
  petNewton,
  teachingHiddenResources,
} from "../progression/data/ids";
import { effectiveSkillLevel } from "../progression/effectiveSkillLevel";
import { getUpgradeCurrentValue, perkLevel } from "../progression/perks";
import { isPetUnlocked } from "../progression/pets";
import { recipeMakesCore, recipeProduct } from "../recipes/recipeLookup";
import { smithingRecipes } from "../recipes/recipeSets";
import { engineChance } from "../state/engineChance";
import { isNightHours } from "../town/nightHours";
import { type GatheringPlace, isGatheringPlace } from "./activeSpot";
import { alchemyAnnexStation, craftCornerStation, pechughBayGatheringSpot } from "./data/ids";
import { offeringValue } from "./offerings";
import { runningRecipe } from "./runningRecipe";
import type { Station } from "./types";

type Place = GatheringPlace | Station;
type Amounts = readonly ItemAmount[];

const doubled = (amounts: Amounts) => amounts.map(([item, count]): ItemAmount => [item, 2 * count]);
/**
 * With a count of 50 the draw is one of 0 to 49, and only 0 hits.
 */
const oneIn = (count: number) => randomBelow(count, engineChance) === 0;
const oneOf = (items: readonly number[]): ItemAmount => [pickRandomSetMember(items, engineChance), 1];

/** The recipe that turns items into cores, if that is what runs. */
export function runningOffering(spot: Place) {
  // Gathering places run no recipe, so the lookup is made for stations only.
  const recipe = isGatheringPlace(spot) ? undefined : runningRecipe(spot);
  return recipe && recipeMakesCore(recipe) ? recipe : undefined;
}

/** Precious offerings are now and then answered with a core of one of the four regions. */
function addRegionCore(spot: Place, outputs: Amounts): Amounts {
  // Only the recipe's first input is valued. The empty array stands for no offering, and then no
  // dice are thrown.
  const [offered, count] = runningOffering(spot)?.inputs[0] ?? [];
  if (offered === undefined || count === undefined) return outputs;
  // The chance grows with the worth offered: a value of 100 times 10 pieces makes 1000 of 5000,
  // one in five; above 5000 a core is certain.
  return offeringValue(offered) * count > engineChance() * 5000
    ? [...outputs, oneOf(biomeCoreItems)]
    : outputs;
}

function addPowder(spot: Place, outputs: Amounts): Amounts {
  // Stations and fishing spots yield no powder.
  const canHidePowder = isGatheringPlace(spot) && spot.skill !== fishingSkill;
  return canHidePowder && rollProcChance(teachingHiddenResources, engineChance)
    ? [...outputs, [powpowPowder, 1]]
    : outputs;
}

/** Jay knows where there is a second ring. */
function doubleRings(spot: Place, outputs: Amounts): Amounts {
  // The first output decides, since earlier steps append theirs behind it; -1 stands in when there
  // is no output.
  const isRing = spot.id === craftCornerStation && ringItems.includes(outputs[0]?.[0] ?? -1);
  return isRing && isPetUnlocked(petJay) && oneIn(50) ? doubled(outputs) : outputs;
}

/** What Newton brings along, up to which Alchemy level. */
const newtonsIngredients: readonly (readonly [highestLevel: number, items: readonly number[]])[] = [
  [19, [tinyEye, smallClaw, normalEye, feather]],
  [39, [normalEye, venom, beastEye]],
  [69, [beastEye, largeClaw, eyeOfDarkness, orcEar]],
  [79, biomeCoreItems],
  [
    Number.POSITIVE_INFINITY,
    [...biomeCoreItems, phoenixFeather, teratornFeather, thunderbirdFeather, etherealEye],
  ],
];

function addIngredient(spot: Place, outputs: Amounts): Amounts {
  // The dice come last, so an action that can't earn the ingredient uses up no random number.
  if (spot.id !== alchemyAnnexStation || !isPetUnlocked(petNewton) || !oneIn(50)) return outputs;
  const level = effectiveSkillLevel(alchemySkill);
  // The first row whose limit isn't below the level counts, so the rows must stay in rising order.
  // Level 45 passes 19 and 39 and stops at 69. The last row has no limit, so the fallback only
  // satisfies the types.
  const [, ingredients] = newtonsIngredients.find(([highest]) => level <= highest) ?? [0, []];
  return [...outputs, oneOf(ingredients)];
}

/** Luna digs up what somebody has smelted long ago. */
function smeltOres(spot: Place, outputs: Amounts): Amounts {
  // One throw serves the whole action: either all its ores are smelted or none.
  if (spot.skill !== miningSkill || !isPetUnlocked(petLuna) || !oneIn(50)) return outputs;
  return outputs.map(([item, count]) => {
    // The first smithing recipe that begins with this ore decides what it becomes.
    const smelting = smithingRecipes().find(({ inputs }) => inputs[0]?.[0] === item);
    // The count stays as it was, so 3 ores give 3 products. What isn't an ore, or has no such
    // recipe, passes unchanged.
    return [(oreItems.includes(item) && smelting && recipeProduct(smelting)) || item, count];
  });
}

/**
 * Filled at the first question and kept from then on.
 */
let fishNames: ReadonlySet<string | undefined> | undefined;

/** Whether the item is a fish, raw or cooked. */
export function isFishItem(item: number) {
  fishNames ??= new Set(rawFishItems.map((fish) => itemForId(fish)?.name));
  // Raw and cooked fish are matched by name: "Cooked Trout" is cut to "Trout" and counts if a raw
  // fish is called that. The names must therefore be the untranslated ones of the catalogue.
  return fishNames.has(itemForId(item)?.name.replace(/^Cooked /, ""));
}

export function doubleFish(outputs: Amounts): Amounts {
  if (!isExpeditionsEchoOpen() || perkLevel(echoPerkDoubleDip) === 0) return outputs;
  // The perk's value is used as a chance: 0.25 would double in one of four actions. The single
  // throw covers all fish in the outputs.
  if (engineChance() >= getUpgradeCurrentValue(echoPerkDoubleDip)) return outputs;
  return outputs.map(([item, count]) => [item, isFishItem(item) ? 2 * count : count]);
}

/** Once an echo's preparation is over, only fights bring something. */
function endPreparation(_spot: Place, outputs: Amounts): Amounts {
  // This must stay the last step: it throws away the extras too, and anything added after it would
  // slip through.
  return isEchoPreparationOver() ? [] : outputs;
}

function addMoonflower(spot: Place, outputs: Amounts): Amounts {
  // The night is asked about only after a throw that succeeds in about one of ten cases.
  const growsHere = spot.skill === gatheringSkill && spot.id !== pechughBayGatheringSpot;
  return growsHere && engineChance() <= 0.1 && isNightHours({ needsWilliam: true })
    ? [...outputs, [moonflower, 1]]
    : outputs;
}

/** In the order in which they work on what the action has yielded. */
const extras = [
  addRegionCore,
  addPowder,
  doubleRings,
  addIngredient,
  smeltOres,
  (_spot: Place, outputs: Amounts) => doubleFish(outputs),
  addMoonflower,
  endPreparation,
];

/** What pets, teachings and the night make of an action's outputs. */
export function withExtras(spot: Place, outputs: Amounts) {
  // If no extra strikes, the caller gets back the very array it passed in.
  return extras.reduce((sofar, extra) => extra(spot, sofar), outputs);
}
