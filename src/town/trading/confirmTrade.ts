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
} from "../../items/data/ids";
import {
  addItemStackToInventory,
  countItemInInventory,
  inventoryFullText,
  removeStackFromBags,
} from "../../player/bags/bags";
import { getItemImageFile } from "../../player/knowledge/itemPictures";
import { itemForId } from "../../records/itemLookup";
import { showMessage } from "../../state/notices";
import {
  getPrefersToBuyAll,
  getSoldResourceIds,
  getStoredEchoItemsSold,
  setSoldResourceIds,
  setStoredEchoItemsSold,
} from "../../state/values";
import { sessionOfGame } from "../../state/valueTable";
import { formatNumberForLocale } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { reclaimableQuestRewards } from "../quests/data/reclaimableQuestRewards";
import type { TradeOffer, TradingPartner } from "../types";
import { currentTradingPartner, partnerTrades, persistPartnerTrades, reduceTradeOffers } from "./tradeOffers";
import { tradePriceInCoins } from "./tradePrices";
import { canTrade, maximumTrade, partnerStockOf, repriced, type TradeMode, unitTrade } from "./trades";
import { partnerVisit } from "./tradingPartnerRotation";

/** What partners take only once in a game. */
export const soldOnceItems: readonly number[] = [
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

/** The trade that the panel shows. */
interface TradeSelection {
  readonly visit: string;
  readonly buying: boolean;
  /** As it stood in the list: no more than this can be traded at once. */
  readonly listed: TradeOffer;
  readonly shown: TradeOffer;
}

const [getSelection, setSelection] = sessionOfGame<TradeSelection | undefined>(undefined);

/** Ends with the partner's visit: the next one has other goods. */
export function selectedTrade(): TradeSelection | undefined {
  const selection = getSelection();
  return selection?.visit === partnerVisit() ? selection : undefined;
}

export function clearCurrentTrade() {
  setSelection(undefined);
}

export function showTrade(shown: TradeOffer) {
  const selection = selectedTrade();
  if (selection) setSelection({ ...selection, shown });
}

/** A tap on a row of the list. */
export function selectTrade(offer: TradeOffer, mode: TradeMode) {
  const [item] = offer.cost;
  if (!mode.buying && offer.goods[1] <= 0) {
    const needed = Math.ceil((itemForId(rareShell)?.worth ?? 0) / (itemForId(item)?.worth || 1));
    showMessage(translateText("not enough resources: {}+", needed));
    return;
  }
  const shown = getPrefersToBuyAll() ? maximumTrade(offer, mode) : unitTrade(offer, mode);
  setSelection({ visit: partnerVisit(), buying: mode.buying, listed: offer, shown });
}

/** Trades what the panel shows. Whatever stands in the way leaves bags, offers and panel as they are. */
export function confirmTrade() {
  const partner = currentTradingPartner();
  const selection = selectedTrade();
  if (!partner || !selection) return;
  const { shown, buying } = selection;
  const refusal = buying ? buy(partner, shown) : sell(partner, shown);
  if (refusal) {
    showMessage(refusal);
    return;
  }
  const [good, count] = shown.goods;
  const item = itemForId(good);
  showMessage(`+ ${formatNumberForLocale(count)}`, { image: item && getItemImageFile(item) });
  clearCurrentTrade();
}

function buy(partner: TradingPartner, trade: TradeOffer) {
  const { goods, cost } = trade;
  if (countItemInInventory(cost[0]) < cost[1]) return translateText("insufficient funds");
  // Work may have used up what was to be seen a moment ago.
  if (partnerStockOf(goods[0]) < goods[1] || !canTrade(trade, { partner, buying: true })) {
    return translateText("not enough resources");
  }
  if (!addItemStackToInventory(goods)) return inventoryFullText();
  removeStackFromBags(cost);
  reduceTradeOffers(partner, goods);
  return undefined;
}

function sell(partner: TradingPartner, trade: TradeOffer) {
  const { goods, cost } = trade;
  const [item, count] = cost;
  if (soldOnceItems.includes(item) && getSoldResourceIds().includes(item)) {
    return translateText("this item has already been sold");
  }
  if (!canTrade(trade, { partner, buying: false })) return translateText("not enough resources");
  if (!addItemStackToInventory(goods)) return inventoryFullText();
  removeStackFromBags(cost);
  setSoldResourceIds([...new Set([...getSoldResourceIds(), item])]);
  setStoredEchoItemsSold([...getStoredEchoItemsSold(), `${item}\`\`${count}`]);
  mergePartnerOffer(partner, { goods: cost, cost: [rareShell, tradePriceInCoins(partner, item, count)] });
  return undefined;
}

/** The partner offers what the player has sold, together with what it had of it. */
export function mergePartnerOffer(partner: TradingPartner, offer: TradeOffer) {
  const [good, more] = offer.goods;
  const isSame = ({ goods, cost }: TradeOffer) => goods[0] === good && cost[0] === offer.cost[0];
  const offers = partnerTrades();
  const merged = offers.map((one) =>
    isSame(one) ? repriced({ ...one, goods: [good, one.goods[1] + more] }, { partner, buying: true }) : one,
  );
  persistPartnerTrades(offers.some(isSame) ? merged : [...merged, offer]);
}
