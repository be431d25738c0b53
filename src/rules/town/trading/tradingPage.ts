import { itemForId } from "../../../catalogue/itemLookup";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import { rareShell } from "../../../content/items/ids";
import type { TradeOffer } from "../../../content/town/trading/types";
import { closeChoosers } from "../../../player/activity/openChooser";
import { allInventoryStacks } from "../../../player/bags/bags";
import { resourceWorth } from "../../../player/knowledge/resourceWorth";
import { totalLevel } from "../../../player/levels/levels";
import { showMessage } from "../../../state/notices";
import {
  getNumTimesRestartedGame,
  getPrefersToBuyAll,
  getTradeSortOrderIndex,
  setPrefersToBuyAll,
  setTradeSortOrderIndex,
} from "../../../state/values";
import { nameOrder } from "../../../text/names";
import { translateText } from "../../../text/translate";
import { showPartnerChoices } from "./dugoutTrips";
import { partnerTrades } from "./tradeOffers";
import { clearCurrentTrade, isBuying, startTradeMode, tradeMode } from "./tradeSelection";
import { canTrade, repriced, saleOf, unitTrade } from "./trades";
import { meetTradingPartner, partnerVisit } from "./tradingPartnerRotation";

const levelForAdvanced = 200;

/** The page begins with what the partner offers, and shows choices that wait for an answer. */
export function openTradingPage() {
  closeChoosers();
  startTradeMode(true);
  showPartnerChoices();
  meetTradingPartner();
}

/** Whether the player can sort the lists, and choose what the panel begins with. */
export function hasAdvancedTrading() {
  return totalLevel() >= levelForAdvanced || getNumTimesRestartedGame() > 0;
}

export function switchTradeMode() {
  startTradeMode(!isBuying());
  showMessage(translateText(isBuying() ? "buying" : "selling"));
}

const orders = ["default sort", "sort by item cost", "sort by name"] as const;

export function tradeOrder() {
  return orders[getTradeSortOrderIndex()] ?? orders[0];
}

export function changeTradeOrder() {
  setTradeSortOrderIndex((orders.indexOf(tradeOrder()) + 1) % orders.length);
  showMessage(translateText(tradeOrder()));
}

/** Whether the panel begins with all or with one, in words. */
export function defaultAmountText() {
  if (isBuying()) return translateText(getPrefersToBuyAll() ? "buy all" : "buy one");
  return translateText(getPrefersToBuyAll() ? "sell all" : "sell one");
}

export function switchDefaultAmount() {
  setPrefersToBuyAll(!getPrefersToBuyAll());
  showMessage(defaultAmountText());
  clearCurrentTrade();
}

/** What the partner offers at the prices of now, or what the player could sell, in no order of its own. */
export function listedTrades(): readonly TradeOffer[] {
  const mode = tradeMode();
  if (mode.buying) {
    return partnerTrades()
      .filter(({ goods }) => goods[0] !== rareShell)
      .map((offer) => repriced(offer, mode));
  }
  return allInventoryStacks()
    .filter(([item, count]) => item !== rareShell && count > 0)
    .map(saleOf);
}

const none: ReadonlySet<string> = new Set();

/** The offers of which the player can't even pay the smallest part. */
export function tradesOutOfReach(): ReadonlySet<string> {
  const mode = tradeMode();
  if (!mode.buying) return none;
  return new Set(
    listedTrades()
      .filter((offer) => !canTrade(unitTrade(offer, mode), mode))
      .map(tradeKey),
  );
}

/** Changes when the list is another one, which begins at its top in an order of its own. */
export function tradeListName() {
  return `${isBuying()} ${getTradeSortOrderIndex()} ${partnerVisit()}`;
}

/** The stack that a row is about: goods of the partner's, or the player's own. */
export function tradedStack({ goods, cost }: TradeOffer, buying: boolean) {
  return buying ? goods : cost;
}

/** Tells the rows of a list apart. */
export function tradeKey({ goods, cost }: TradeOffer) {
  return `${goods[0]} ${cost[0]}`;
}

/** Puts the rows into the order that the player has chosen. */
export function sortTrades(trades: readonly TradeOffer[]) {
  const buying = isBuying();
  const item = (trade: TradeOffer) => tradedStack(trade, buying)[0];
  const stackWorth = ({ cost }: TradeOffer) => resourceWorth(cost[0]) * cost[1];
  const order = tradeOrder();
  if (order === "sort by name") {
    const name = (trade: TradeOffer) => {
      const record = itemForId(item(trade));
      return record ? getItemDisplayName(record) : "";
    };
    const named = trades.map((trade) => ({ trade, name: name(trade) }));
    const compare = nameOrder();
    return named.sort((one, other) => compare(one.name, other.name)).map(({ trade }) => trade);
  }
  if (buying && order === "default sort") return trades;
  const rank = order === "default sort" ? stackWorth : (trade: TradeOffer) => resourceWorth(item(trade));
  const direction = buying ? 1 : -1;
  const ranked = trades.map((trade) => ({ trade, rank: direction * rank(trade) }));
  return ranked.sort((one, other) => one.rank - other.rank).map(({ trade }) => trade);
}

/** The trades of now at the places where the player has seen them; new ones stand at the end. */
export function inListedPlaces(keys: readonly string[], trades: readonly TradeOffer[]) {
  const current = new Map(trades.map((trade) => [tradeKey(trade), trade]));
  return keys.flatMap((key) => current.get(key) ?? []);
}
