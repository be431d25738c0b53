import { rareShell } from "../../items/data/ids";
import type { ItemAmount } from "../../items/types";
import { itemForId } from "../../records/itemLookup";
import { whileConditionsHold } from "../../state/conditions";
import { getCurrentTradePartnerId, getStoredPartnerTrades, setStoredPartnerTrades } from "../../state/values";
import { parseWholeNumber } from "../../state/valueTable";
import { tradePartnerQwintif } from "../data/ids";
import type { TradeOffer, TradingPartner } from "../types";
import { allTradePartners } from "./data/partners";
import { tradePriceInCoins } from "./tradePrices";

const separator = "`";

/** The partner who trades in town at present; in a new game the first one. */
export function currentTradingPartner() {
  const byId = (id: number | undefined) => allTradePartners.find((partner) => partner.id === id);
  return byId(getCurrentTradePartnerId()) ?? (byId(tradePartnerQwintif) as TradingPartner);
}

/** Leaves out what can't be read, and what would be no trade: nothing for something, or a thing for itself. */
function parseOffer(text: string): TradeOffer[] {
  const [costItem, costCount = 0, goodsItem, goodsCount = 0] = text.split(separator).map(parseWholeNumber);
  if (costCount < 1 || goodsCount < 1 || costItem === goodsItem) return [];
  if (costItem === undefined || goodsItem === undefined) return [];
  if (!itemForId(costItem) || !itemForId(goodsItem)) return [];
  return [{ cost: [costItem, costCount], goods: [goodsItem, goodsCount] }];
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
