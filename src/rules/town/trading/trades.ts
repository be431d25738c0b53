import { rareShell } from "../../../content/items/ids";
import type { ItemAmount, ItemId } from "../../../content/items/types";
import type { TradeOffer, TradingPartner } from "../../../content/town/trading/types";
import { countItemInInventory } from "../../../player/bags/bags";
import { resourceWorth } from "../../../player/knowledge/resourceWorth";
import { partnerTrades } from "./tradeOffers";
import { roundUp, traderPriceFactor } from "./tradePrices";

/** Between whom and in which direction goods change hands. */
export interface TradeMode {
  readonly partner: TradingPartner;
  /** The player buys; else the player sells for Rare Shells. */
  readonly buying: boolean;
}

/** How many of an item the present partner offers. */
export function partnerStockOf(item: ItemId) {
  return partnerTrades().find(({ goods }) => goods[0] === item)?.goods[1] ?? 0;
}

/** What one of the goods costs, counted in what is handed over for it. */
function priceOfOne({ goods: [good], cost: [currency] }: TradeOffer, { partner, buying }: TradeMode) {
  return (resourceWorth(good) * traderPriceFactor(partner, good, buying)) / resourceWorth(currency);
}

function roundDown(amount: number) {
  return Math.floor(Number(amount.toPrecision(14)));
}

function withGoods(trade: TradeOffer, count: number, mode: TradeMode): TradeOffer {
  const price = roundUp(priceOfOne(trade, mode) * count);
  return { goods: [trade.goods[0], count], cost: [trade.cost[0], price] };
}

function withCost(trade: TradeOffer, price: number, mode: TradeMode): TradeOffer {
  const count = roundDown(price / priceOfOne(trade, mode));
  return { goods: [trade.goods[0], count], cost: [trade.cost[0], price] };
}

/** An offer at the price of this moment: what the player has learned since it was made counts. */
export function repriced(offer: TradeOffer, mode: TradeMode) {
  return withGoods(offer, offer.goods[1], mode);
}

/** Whether the goods are counted one by one and the price follows; else it is the other way round. */
export function goodsIsUnitSide({ goods, cost }: TradeOffer, buying: boolean) {
  const [[good, count], [currency, price]] = [goods, cost];
  if (buying) return count < price;
  return roundUp((count * resourceWorth(good)) / resourceWorth(currency)) >= count;
}

/** The trade with so many more or less on the side that is counted. */
export function stepTrade(trade: TradeOffer, by: number, mode: TradeMode): TradeOffer {
  const { goods, cost } = trade;
  if (goodsIsUnitSide(trade, mode.buying)) return withGoods(trade, goods[1] + by, mode);
  const stepped = withCost(trade, cost[1] + by, mode);
  const stock = partnerStockOf(goods[0]);
  // The last ones can be had although the full price would buy more.
  const takesAll = mode.buying && goods[1] < stock && stock < stepped.goods[1];
  return takesAll ? { ...stepped, goods: [goods[0], stock] } : stepped;
}

/** Whether the player has what the trade takes, and the partner what it gives. */
export function canTrade({ goods, cost }: TradeOffer, { buying }: TradeMode) {
  if (goods[1] <= 0 || cost[1] <= 0) return false;
  if (countItemInInventory(cost[0]) < cost[1]) return false;
  return !buying || partnerStockOf(goods[0]) >= goods[1];
}

/** The smallest trade of this kind. */
export function unitTrade(trade: TradeOffer, mode: TradeMode): TradeOffer {
  if (goodsIsUnitSide(trade, mode.buying)) return withGoods(trade, 1, mode);
  const unit = withCost(trade, 1, mode);
  if (!mode.buying) return unit;
  return { ...unit, goods: [trade.goods[0], Math.min(unit.goods[1], partnerStockOf(trade.goods[0]))] };
}

/** The largest trade that the player can pay, or one of a single piece. */
export function maximumTrade(trade: TradeOffer, mode: TradeMode): TradeOffer {
  const isFound = (candidate: TradeOffer) =>
    canTrade(candidate, mode) || candidate.cost[1] <= 1 || candidate.goods[1] <= 1;
  if (isFound(trade)) return trade;
  // Fewer goods never cost more, so the limit can be closed in on from both sides.
  let enough = 1;
  let tooMany = trade.goods[1];
  while (tooMany - enough > 1) {
    const middle = Math.floor((enough + tooMany) / 2);
    if (isFound(withGoods(trade, middle, mode))) enough = middle;
    else tooMany = middle;
  }
  return withGoods(trade, enough, mode);
}

/** What the player would get for a whole stack: nothing for one that is worth less than a Rare Shell. */
export function saleOf([item, count]: ItemAmount): TradeOffer {
  const shells = Math.floor((resourceWorth(item) * count) / resourceWorth(rareShell));
  return { goods: [rareShell, shells], cost: [item, count] };
}
