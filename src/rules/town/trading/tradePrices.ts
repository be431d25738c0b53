import { findRecipeByOutput, recipeHasInput } from "../../../catalogue/recipeLookup";
import { bookOfMastery, rareShell } from "../../../content/items/ids";
import { writItems } from "../../../content/items/itemSets";
import type { ItemAmount, ItemId } from "../../../content/items/types";
import { legacyRotaryPress, legacySteamboats, teachingFriendlyFace } from "../../../content/progression/ids";
import { tradePartnerShadowBroker } from "../../../content/town/ids";
import type { TradingPartner } from "../../../content/town/trading/types";
import { resourceWorth } from "../../../player/knowledge/resourceWorth";
import { totalLevel } from "../../../player/levels/levels";
import { getUpgradeCurrentValue, perkLevel } from "../../../player/levels/perks";

/** What a partner takes for its knowledge, and how much of it one offer holds, with the Rotary Press. */
const printedKnowledge = { priceFactor: 5, offerAmount: 20 };

const levelToTrade = 60;

function isPrinted(partner: TradingPartner, good: ItemId) {
  return (
    good === partner.knowledgeItem &&
    partner.id !== tradePartnerShadowBroker &&
    perkLevel(legacyRotaryPress) > 0
  );
}

function lastLineAbout<Value>(lines: readonly (readonly [readonly number[], Value])[], good: ItemId) {
  return lines.findLast(([goods]) => goods.includes(good))?.[1];
}

function amountByBar(amounts: readonly ItemAmount[], good: ItemId) {
  const recipe = findRecipeByOutput(good);
  return amounts.find(([bar]) => recipe && recipeHasInput(recipe, bar))?.[1] ?? 1;
}

/** How many of a good one offer holds without dugouts, which add nothing to goods that the partner doesn't list. */
export function listedOfferAmount(partner: TradingPartner, good: ItemId): number | undefined {
  if (isPrinted(partner, good)) return printedKnowledge.offerAmount;
  const amount = lastLineAbout(partner.offerAmounts, good);
  return typeof amount === "object" ? amountByBar(amount, good) : amount;
}

/** What the worth of an item is multiplied by when the player buys it from the partner, or sells it there. */
export function traderPriceFactor(partner: TradingPartner, item: ItemId, buying: boolean) {
  const isDiscounted = buying && item !== bookOfMastery && !writItems.includes(item);
  const discount = isDiscounted ? getUpgradeCurrentValue(teachingFriendlyFace) : 0;
  const listed = isPrinted(partner, item)
    ? printedKnowledge.priceFactor
    : lastLineAbout(partner.priceFactors, item);
  return (listed ?? (buying ? 1.5 : 1)) * (1 - discount);
}

/** Up to the next whole number; the small errors of fractions don't turn a price of 3 into 4. */
export function roundUp(amount: number) {
  return Math.ceil(Number(amount.toPrecision(14)));
}

/** The price in Rare Shells, rounded up. */
export function tradePriceInCoins(partner: TradingPartner, item: ItemId, count: number) {
  const price = resourceWorth(item) * traderPriceFactor(partner, item, true) * count;
  return roundUp(price / resourceWorth(rareShell));
}

export function isTradingUnlocked() {
  return totalLevel() >= levelToTrade || perkLevel(legacySteamboats) > 0;
}
