import { rareShell } from "../../items/data/ids";
import type { ItemAmount } from "../../items/types";
import { itemForId } from "../../records/itemLookup";
import { getCurrentTradePartnerId, getStoredPartnerTrades, setStoredPartnerTrades } from "../../state/values";
import { parseWholeNumber } from "../../state/valueTable";
import { tradePartnerQwintif } from "../data/ids";
import type { TradeOffer, TradingPartner } from "../types";
import { allTradePartners } from "./data/partners";
import { tradePriceInCoins } from "./tradePrices";

const separator = "`";

/** The partner who trades in town at present; in a new game the first one. */
export function currentTradingPartner(): TradingPartner | undefined {
  const byId = (id: number | undefined) => allTradePartners.find((partner) => partner.id === id);
  return byId(getCurrentTradePartnerId()) ?? byId(tradePartnerQwintif);
}

function parseOffer(text: string): TradeOffer[] {
  const [costItem, costCount, goodsItem, goodsCount] = text.split(separator).map(parseWholeNumber);
  if (costCount === undefined || goodsCount === undefined) return [];
  if (costItem === undefined || goodsItem === undefined) return [];
  if (!itemForId(costItem) || !itemForId(goodsItem)) return [];
  return [{ cost: [costItem, costCount], goods: [goodsItem, goodsCount] }];
}

/** What the current partner offers. */
export function partnerTrades(): readonly TradeOffer[] {
  return getStoredPartnerTrades().flatMap(parseOffer);
}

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
