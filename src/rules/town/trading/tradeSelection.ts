import { rareShell } from "../../../content/items/ids";
import type { TradeOffer } from "../../../content/town/trading/types";
import { countItemInInventory } from "../../../player/bags/bags";
import { resourceWorth } from "../../../player/knowledge/resourceWorth";
import { showMessage } from "../../../state/notices";
import { sessionOfGame, sessionUntilEcho } from "../../../state/sessionValues";
import { getPrefersToBuyAll } from "../../../state/values";
import { translateText } from "../../../text/translate";
import { currentTradingPartner } from "./tradeOffers";
import {
  canTrade,
  goodsIsUnitSide,
  maximumTrade,
  partnerStockOf,
  stepTrade,
  type TradeMode,
  unitTrade,
} from "./trades";
import { partnerVisit } from "./tradingPartnerRotation";

/** The trade that the panel shows. It names items and amounts, never a row of the list, which may change. */
export interface TradeSelection {
  readonly visit: string;
  readonly mode: TradeMode;
  /** As it stood in the list: no more than this changes hands at once. */
  readonly listed: TradeOffer;
  readonly shown: TradeOffer;
}

const [getSelection, setSelection] = sessionUntilEcho<TradeSelection | undefined>(undefined);

/** Whether the page shows what the partner offers, or what the player could sell. */
const [isBuying, setBuying] = sessionOfGame(true);

export { isBuying };

export function tradeMode(): TradeMode {
  return { partner: currentTradingPartner(), buying: isBuying() };
}

/** Ends with the partner's visit: the next one has other goods. */
export function selectedTrade(): TradeSelection | undefined {
  const selection = getSelection();
  return selection?.visit === partnerVisit() ? selection : undefined;
}

export function clearCurrentTrade() {
  setSelection(undefined);
}

/** Buying or selling; no trade goes from one to the other. */
export function startTradeMode(buying: boolean) {
  setBuying(buying);
  clearCurrentTrade();
}

/** What the panel begins with for a row of the list. */
export function selectionOf(listed: TradeOffer, mode = tradeMode()): TradeSelection {
  const shown = getPrefersToBuyAll() ? maximumTrade(listed, mode) : unitTrade(listed, mode);
  return { visit: partnerVisit(), mode, listed, shown };
}

/** A tap on a row of the list. */
export function selectTrade(listed: TradeOffer) {
  const mode = tradeMode();
  if (!mode.buying && listed.goods[1] <= 0) {
    const neededForOne = Math.ceil(resourceWorth(rareShell) / resourceWorth(listed.cost[0]));
    showMessage(translateText("not enough resources: {}+", neededForOne));
    return;
  }
  setSelection(selectionOf(listed, mode));
}

/** Whether the shown trade can have one more, or one less, on the side that is counted. */
export function canStepTrade({ shown, mode }: TradeSelection, direction: 1 | -1) {
  return canTrade(stepTrade(shown, direction, mode), mode);
}

/** A step is taken whole or not at all; one that leads past the listed trade ends there. */
function stepped({ shown, listed, mode }: TradeSelection, by: number): TradeOffer {
  if (by === 0) return shown;
  const wanted = stepTrade(shown, by, mode);
  const next = canTrade(wanted, mode) ? wanted : shown;
  return next.goods[1] > listed.goods[1] || next.cost[1] > listed.cost[1] ? listed : next;
}

function countedAmount({ goods, cost }: TradeOffer, isByGoods: boolean) {
  return isByGoods ? goods[1] : cost[1];
}

/** A tap on one of the four amount buttons. */
export function changeTradeAmount(step: "fewest" | "less" | "more" | "most") {
  const selection = selectedTrade();
  if (!selection) return;
  const { shown, listed, mode } = selection;
  const isByGoods = goodsIsUnitSide(shown, mode.buying);
  const now = countedAmount(shown, isByGoods);
  const changes = { fewest: 1 - now, less: -1, more: 1, most: countedAmount(listed, isByGoods) - now };
  const next = stepped(selection, changes[step]);
  setSelection({ ...selection, shown: next });
  const isUnchanged = next.goods[1] === shown.goods[1] && next.cost[1] === shown.cost[1];
  const raises = step === "more" || step === "most";
  if (raises && isUnchanged && shown.goods[1] !== partnerStockOf(shown.goods[0])) {
    showMessage(translateText("insufficient funds"));
  }
}

/** The longer a button is held, the larger the steps: each line from its turn on, in parts of what the player has. */
const heldSteps = [
  { fromTurn: 81, share: 100, least: 5 },
  { fromTurn: 61, share: 500, least: 4 },
  { fromTurn: 41, share: 1000, least: 3 },
  { fromTurn: 21, share: 5000, least: 2 },
];

/** While an amount button is held, ten times a second. */
export function holdTradeAmount(direction: 1 | -1, turn: number) {
  const selection = selectedTrade();
  if (!selection || turn <= 5) return;
  const { goods, cost } = selection.shown;
  const held = countItemInInventory(cost[0]);
  const affordable = goodsIsUnitSide(selection.shown, selection.mode.buying)
    ? Math.floor((held * resourceWorth(cost[0])) / resourceWorth(goods[0]))
    : held;
  const line = heldSteps.find(({ fromTurn }) => turn >= fromTurn);
  const step = line ? Math.max(Math.ceil(affordable / line.share), line.least) : 1;
  setSelection({ ...selection, shown: stepped(selection, direction * step) });
}
