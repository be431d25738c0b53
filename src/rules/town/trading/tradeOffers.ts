import { itemForId } from "../../../catalogue/itemLookup";
import { rareShell } from "../../../content/items/ids";
import type { ItemAmount, ItemId } from "../../../content/items/types";
import { tradePartnerQwintif } from "../../../content/town/ids";
import { allTradePartners } from "../../../content/town/trading/partners";
import type { TradeOffer, TradingPartner } from "../../../content/town/trading/types";
import { isExpeditionsEchoOpen } from "../../../player/activity/echoPreparation";
import { whileConditionsHold } from "../../../state/conditions";
import { parseWholeNumber } from "../../../state/valueFields";
import {
  getCurrentTradePartnerId,
  getSoldResourceIds,
  getStoredEchoItemsSold,
  getStoredPartnerTrades,
  setSoldResourceIds,
  setStoredEchoItemsSold,
  setStoredPartnerTrades,
} from "../../../state/values";
import { tradePriceInCoins } from "./tradePrices";

const separator = "`";
const soldSeparator = "``";

/** The partner who trades in town at present; in a new game the first one. */
export function currentTradingPartner() {
  const byId = (id: number | undefined) => allTradePartners.find((partner) => partner.id === id);
  return byId(getCurrentTradePartnerId()) ?? (byId(tradePartnerQwintif) as TradingPartner);
}

/** Leaves out what can't be read, and what would be no trade: nothing for something, or a thing for itself. */
function parseOffer(text: string): TradeOffer[] {
  const [costId, costCount = 0, goodsId, goodsCount = 0] = text.split(separator).map(parseWholeNumber);
  if (costCount < 1 || goodsCount < 1 || costId === goodsId) return [];
  const costItem = itemForId(costId as ItemId | undefined);
  const goodsItem = itemForId(goodsId as ItemId | undefined);
  if (!costItem || !goodsItem) return [];
  return [{ cost: [costItem.id, costCount], goods: [goodsItem.id, goodsCount] }];
}

/** What the current partner offers. */
export const partnerTrades = whileConditionsHold((): readonly TradeOffer[] =>
  getStoredPartnerTrades().flatMap(parseOffer),
);

/** Stores a partner's offers, the price before the goods. */
export function persistPartnerTrades(offers: readonly TradeOffer[]) {
  setStoredPartnerTrades(offers.map(({ cost, goods }) => [...cost, ...goods].join(separator)));
}

/** Takes goods out of the partner's offers; what is left of an offer costs accordingly less. */
export function reduceTradeOffers(partner: TradingPartner, [item, count]: ItemAmount) {
  const reduced = partnerTrades().flatMap((offer): TradeOffer[] => {
    const [good, offered] = offer.goods;
    if (good !== item) return [offer];
    const remaining = offered - count;
    if (remaining <= 0) return [];
    const [currency, price] = offer.cost;
    const left =
      currency === rareShell
        ? tradePriceInCoins(partner, good, remaining)
        : Math.ceil((remaining / offered) * price);
    return [{ goods: [good, remaining], cost: [currency, left] }];
  });
  persistPartnerTrades(reduced);
}

/** What the player has sold in the present run of the expedition's echo, each item once. */
function soldInEcho() {
  const sold = new Map<ItemId, number>();
  for (const entry of getStoredEchoItemsSold()) {
    const [item, count = 0] = entry.split(soldSeparator).map(parseWholeNumber);
    if (item !== undefined && count > 0) sold.set(item as ItemId, (sold.get(item as ItemId) ?? 0) + count);
  }
  return sold;
}

export function noteSaleInEcho([item, count]: ItemAmount) {
  if (!isExpeditionsEchoOpen()) return;
  const sold = soldInEcho();
  sold.set(item, (sold.get(item) ?? 0) + count);
  setStoredEchoItemsSold([...sold].map((stack) => stack.join(soldSeparator)));
}

/** After a run, the partner no longer offers what the player has sold in it, and takes what it takes only once. */
export function takeBackSalesOfEcho() {
  const sold = soldInEcho();
  setSoldResourceIds(getSoldResourceIds().filter((item) => !sold.has(item)));
  for (const stack of sold) reduceTradeOffers(currentTradingPartner(), stack);
  forgetSalesOfEcho();
}

export function forgetSalesOfEcho() {
  if (getStoredEchoItemsSold().length > 0) setStoredEchoItemsSold([]);
}

/** Earlier versions noted every sale, also without a run. */
export function loadSalesOfEcho() {
  if (!isExpeditionsEchoOpen()) forgetSalesOfEcho();
}
