/*
 * Completes the trade selected in the panel and keeps the partner's offers in step with it. Every
 * check, and the adding of the goods, comes before the first change that would have to be undone,
 * so a refusal needs no rollback. After that the price leaves the bags, and the offers shrink by a
 * purchase or grow by a sale.
 */
import {
  anvilsCompanion,
  arborbiter,
  borealRing,
  cleaver,
  flamebringer,
  floodbringer,
  gloamDuster,
  macuahuitl,
  macuahuitlUnfinished,
  rareShell,
  vanguardsValorItem,
} from "../../../content/items/ids";
import type { ItemId } from "../../../content/items/types";
import { reclaimableQuestRewards } from "../../../content/town/quests/reclaimableQuestRewards";
import type { TradeOffer, TradingPartner } from "../../../content/town/trading/types";
import {
  addItemStackToInventory,
  countItemInInventory,
  inventoryFullText,
  removeStackFromBags,
} from "../../../player/bags/bags";
import { showItems } from "../../../player/knowledge/itemAmounts";
import { showMessage } from "../../../state/notices";
import { getSoldResourceIds, setSoldResourceIds } from "../../../state/values";
import { translateText } from "../../../text/translate";
import { noteSaleInEcho, partnerTrades, persistPartnerTrades, reduceTradeOffers } from "./tradeOffers";
import { tradePriceInCoins } from "./tradePrices";
import { clearCurrentTrade, selectedTrade } from "./tradeSelection";
import { canTrade, repriced, type TradeMode } from "./trades";

/** What partners take only once in a game. */
export const soldOnceItems: readonly ItemId[] = [
  macuahuitlUnfinished,
  macuahuitl,
  floodbringer,
  flamebringer,
  borealRing,
  gloamDuster,
  vanguardsValorItem,
  arborbiter,
  anvilsCompanion,
  cleaver,
  ...reclaimableQuestRewards,
];

/** Trades what the panel shows. Whatever stands in the way leaves bags, offers and panel as they are. */
export function confirmTrade() {
  const selection = selectedTrade();
  if (!selection) return;
  const { shown, mode } = selection;
  const refusal = receiveGoods(shown, mode);
  if (refusal) {
    showMessage(refusal);
    return;
  }
  // Goods go in before the payment comes out, so they need room while the payment still takes up
  // its own.
  removeStackFromBags(shown.cost);
  if (mode.buying) reduceTradeOffers(mode.partner, shown.goods);
  else noteSale(mode.partner, shown);
  const [good, count] = shown.goods;
  showItems(count, good);
  // Without a selection a second tap ends at the first check and cannot trade twice.
  clearCurrentTrade();
}

/** Puts the goods into the bags, or tells why not. While the panel was open, work may have used up either side. */
function receiveGoods(trade: TradeOffer, mode: TradeMode) {
  const [paid, price] = trade.cost;
  // Holding exactly the price is enough.
  if (mode.buying && countItemInInventory(paid) < price) return translateText("insufficient funds");
  if (!mode.buying && soldOnceItems.includes(paid) && getSoldResourceIds().includes(paid)) {
    return translateText("this item has already been sold");
  }
  if (!canTrade(trade, mode)) return translateText("not enough resources");
  return addItemStackToInventory(trade.goods) ? undefined : inventoryFullText();
}

function noteSale(partner: TradingPartner, { cost }: TradeOffer) {
  const [item, count] = cost;
  // Every sold item is noted, not just those that sell once; the set keeps repeated sales from
  // piling up.
  setSoldResourceIds([...new Set([...getSoldResourceIds(), item])]);
  noteSaleInEcho(cost);
  // The sale is turned round: what the player gave becomes the goods, priced in coins for that
  // amount.
  mergePartnerOffer(partner, { goods: cost, cost: [rareShell, tradePriceInCoins(partner, item, count)] });
}

/** The partner offers what the player has sold, together with what it had of it. */
export function mergePartnerOffer(partner: TradingPartner, offer: TradeOffer) {
  const [good, more] = offer.goods;
  // The coin counts too, so an offer of the same good for another coin stays separate.
  const isSame = ({ goods, cost }: TradeOffer) => goods[0] === good && cost[0] === offer.cost[0];
  const offers = partnerTrades();
  // With 5 in stock and 3 sold, the offer holds 8 and is priced anew for 8. It keeps its place in
  // the list, while an unknown good goes to the end.
  const merged = offers.map((one) =>
    isSame(one) ? repriced({ ...one, goods: [good, one.goods[1] + more] }, { partner, buying: true }) : one,
  );
  persistPartnerTrades(offers.some(isSame) ? merged : [...merged, offer]);
}
