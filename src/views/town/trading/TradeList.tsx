/*
 * Shows the current partner's trades as a scrolling grid of tiles that grows in parts. The name of
 * the list ties it together: while it stays the same, useRows keeps each trade in the place it
 * first got, and a new name sorts the trades afresh. The same name goes to the hooks that decide
 * how many tiles are drawn and that hold the scroller.
 */
import { useState } from "react";
import { isBuying } from "../../../rules/town/trading/tradeSelection";
import {
  inListedPlaces,
  listedTrades,
  sortTrades,
  tradeKey,
  tradeListName,
  tradesOutOfReach,
} from "../../../rules/town/trading/tradingPage";
import { formattingLocale, translateText } from "../../../text/translate";
import { RestOfList, useListInParts, useTopOfList } from "../../../ui/listInParts";
import { useGame } from "../../../ui/useGame";
import styles from "./TradeList.module.css";
import { TradeOfferRow } from "./TradeOfferRow";

const tilesInRow = 5;
/**
 * Whole rows, so that no part ends in a gap: 15 tiles at first, then 40 as the step.
 */
const firstTiles = 3 * tilesInRow;
const tilesAtOnce = 8 * tilesInRow;

/**
 * While work goes on the counts change, but nothing moves under the finger. Another partner, mode or order is another
 * list, whose trades take the tiles of the last one.
 */
function useRows(list: string) {
  const trades = useGame(listedTrades);
  const [last, setLast] = useState<{ list?: string; keys: readonly string[] }>({ keys: [] });
  // A known list keeps its old order even if sorting would now give another one.
  const known = last.list === list ? last.keys : sortTrades(trades).map(tradeKey);
  const places = new Map(known.map((key, place) => [key, place]));
  const added = trades.map(tradeKey).filter((key) => !places.has(key));
  // New trades go to the end. With A, B, C known, B gone and D new, C stays at 2 and D gets 3; B's
  // key is kept, so it would come back to 1.
  for (const key of added) places.set(key, places.size);
  const keys = added.length > 0 ? [...known, ...added] : known;
  // Setting state while drawing makes React draw again at once. The comparison ends that: the next
  // pass finds the very array stored here.
  if (keys !== last.keys) setLast({ list, keys });
  return { trades: inListedPlaces(keys, trades), places };
}

/** Only this part of the page scrolls. */
export function TradeList() {
  const list = useGame(tradeListName);
  const { trades, places } = useRows(list);
  const buying = useGame(isBuying);
  const outOfReach = useGame(tradesOutOfReach);
  const { shown, showMore } = useListInParts(firstTiles, tilesAtOnce, list, 0);
  const scroller = useTopOfList(list);
  // Stands after all hooks, whose number must not change between draws.
  if (trades.length === 0) {
    return <p className={styles.none}>{translateText(buying ? "nothing to buy" : "nothing to sell")}</p>;
  }
  // Tiles are keyed by place, not by trade, so another list reuses them. The rest is given the
  // height of its rows: with 32 trades and 15 shown, 17 are left and take 4 rows.
  return (
    <div className={styles.scroller} data-scroller ref={scroller}>
      <ul className={styles.tiles}>
        {trades.slice(0, shown).map((trade) => (
          <TradeOfferRow
            key={places.get(tradeKey(trade))}
            offer={trade}
            selling={!buying}
            isOutOfReach={trade.goods[1] < 1 || outOfReach.has(tradeKey(trade))}
            locale={formattingLocale()}
          />
        ))}
        {trades.length > shown && (
          <RestOfList
            key={shown}
            height={`calc(${Math.ceil((trades.length - shown) / tilesInRow)} * (1.36 * var(--cell) + 1 * var(--h)))`}
            onReach={showMore}
          />
        )}
      </ul>
    </div>
  );
}
