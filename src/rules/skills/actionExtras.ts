import { itemForId } from "../../catalogue/itemLookup";
import { recipeMakesCore, recipeProduct } from "../../catalogue/recipeLookup";
import { smithingRecipes } from "../../catalogue/recipeSets";
import { ringItems } from "../../content/items/gearSets";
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
} from "../../content/items/ids";
import { biomeCoreItems, oreItems, rawFishItems } from "../../content/items/itemSets";
import type { ItemAmount, ItemId } from "../../content/items/types";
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
} from "../../content/progression/ids";
import { alchemyAnnexStation, craftCornerStation, pechughBayGatheringSpot } from "../../content/skills/ids";
import type { Station } from "../../content/skills/types";
import { pickRandomSetMember } from "../../device/chance";
import { type GatheringPlace, isGatheringPlace } from "../../player/activity/activeSpot";
import { isExpeditionsEchoOpen } from "../../player/activity/echoPreparation";
import { offeringValue } from "../../player/activity/offerings";
import { runningRecipe } from "../../player/activity/runningRecipe";
import { rollProcChance } from "../../player/fight/rolls";
import { effectiveSkillLevel } from "../../player/levels/effectiveSkillLevel";
import { isNightHours } from "../../player/levels/nightHours";
import { getUpgradeCurrentValue, perkLevel } from "../../player/levels/perks";
import { isPetUnlocked } from "../../player/levels/pets";
import { whileConditionsHold, whileConditionsHoldFor } from "../../state/conditions";
import { engineChance, happens, happensOnceIn } from "../../state/engineChance";

type Place = GatheringPlace | Station;
type Amounts = readonly ItemAmount[];

/** Something that pets, teachings or the night can make of an action's outputs. */
interface Extra {
  /** Asked within `whileConditionsHoldFor`: what changes with single actions belongs in `happen`. */
  readonly canHappen: (spot: Place) => boolean;
  readonly happen: (outputs: Amounts, spot: Place) => Amounts;
}

const doubled = (amounts: Amounts) => amounts.map(([item, count]): ItemAmount => [item, 2 * count]);
const oneOf = (items: readonly ItemId[]): ItemAmount => [pickRandomSetMember(items, engineChance), 1];

/** The recipe that turns items into cores, if that is what runs. */
export function runningOffering(spot: Place) {
  const recipe = isGatheringPlace(spot) ? undefined : runningRecipe(spot);
  return recipe && recipeMakesCore(recipe) ? recipe : undefined;
}

/** Precious offerings are now and then answered with a core of one of the four regions. */
const regionCore: Extra = {
  canHappen: (spot) => runningOffering(spot) !== undefined,
  happen: (outputs, spot) => {
    const [offered] = runningOffering(spot)?.inputs ?? [];
    const isAnswered = offered && offeringValue(offered[0]) * offered[1] > engineChance() * 5000;
    return isAnswered ? [...outputs, oneOf(biomeCoreItems)] : outputs;
  },
};

const hiddenPowder: Extra = {
  canHappen: (spot) =>
    isGatheringPlace(spot) &&
    spot.skill !== fishingSkill &&
    getUpgradeCurrentValue(teachingHiddenResources) > 0,
  happen: (outputs) => (rollProcChance(teachingHiddenResources) ? [...outputs, [powpowPowder, 1]] : outputs),
};

/** The pet Jay doubles one ring in 50. */
const secondRing: Extra = {
  canHappen: ({ id }) => id === craftCornerStation && isPetUnlocked(petJay),
  happen: (outputs) =>
    outputs[0] && ringItems.includes(outputs[0][0]) && happensOnceIn(50) ? doubled(outputs) : outputs,
};

/** What the pet Newton finds, up to which Alchemy level. */
const newtonsIngredients: readonly (readonly [highestLevel: number, items: readonly ItemId[]])[] = [
  [19, [tinyEye, smallClaw, normalEye, feather]],
  [39, [normalEye, venom, beastEye]],
  [69, [beastEye, largeClaw, eyeOfDarkness, orcEar]],
  [79, biomeCoreItems],
  [
    Number.POSITIVE_INFINITY,
    [...biomeCoreItems, phoenixFeather, teratornFeather, thunderbirdFeather, etherealEye],
  ],
];

const foundIngredient: Extra = {
  canHappen: ({ id }) => id === alchemyAnnexStation && isPetUnlocked(petNewton),
  happen: (outputs) => {
    if (!happensOnceIn(50)) return outputs;
    const level = effectiveSkillLevel(alchemySkill);
    const [, ingredients] = newtonsIngredients.find(([highest]) => level <= highest) ?? [0, []];
    return [...outputs, oneOf(ingredients)];
  },
};

/** The bar that an ore becomes; anything else stays what it is. */
function smelted(item: ItemId) {
  const smelting = smithingRecipes().find(({ inputs }) => inputs[0]?.[0] === item);
  return (oreItems.includes(item) && smelting && recipeProduct(smelting)) || item;
}

/** The pet Luna finds the smelted bar in place of one ore in 50. */
const buriedBar: Extra = {
  canHappen: ({ skill }) => skill === miningSkill && isPetUnlocked(petLuna),
  happen: (outputs) => (happensOnceIn(50) ? outputs.map(([item, count]) => [smelted(item), count]) : outputs),
};

let fishNames: ReadonlySet<string | undefined> | undefined;

/** Whether the item is a fish, raw or cooked. */
export function isFishItem(item: ItemId) {
  fishNames ??= new Set(rawFishItems.map((fish) => itemForId(fish)?.name));
  return fishNames.has(itemForId(item)?.name.replace(/^Cooked /, ""));
}

const canDoubleFish = whileConditionsHold(() => isExpeditionsEchoOpen() && perkLevel(echoPerkDoubleDip) > 0);

/** In an echo run the perk Double Dip brings each fish twice, also out of fights. */
export function doubleFish(outputs: Amounts): Amounts {
  if (!canDoubleFish() || !happens(getUpgradeCurrentValue(echoPerkDoubleDip))) return outputs;
  return outputs.map(([item, count]) => [item, isFishItem(item) ? 2 * count : count]);
}

const nightFlower: Extra = {
  canHappen: ({ id, skill }) =>
    skill === gatheringSkill && id !== pechughBayGatheringSpot && isNightHours({ needsWilliam: true }),
  happen: (outputs) => (engineChance() <= 0.1 ? [...outputs, [moonflower, 1]] : outputs),
};

/** In the order in which they work on what the action has yielded. */
const extras: readonly Extra[] = [
  regionCore,
  hiddenPowder,
  secondRing,
  foundIngredient,
  buriedBar,
  { canHappen: canDoubleFish, happen: doubleFish },
  nightFlower,
];

const possibleExtras = whileConditionsHoldFor((spot: Place) =>
  extras.filter(({ canHappen }) => canHappen(spot)),
);

/** What pets, teachings and the night make of an action's outputs. */
export function withExtras(spot: Place, outputs: Amounts) {
  return possibleExtras(spot).reduce((sofar, { happen }) => happen(sofar, spot), outputs);
}
