import { useState } from "react";
import { formattingLocale, translateText } from "../../../text/translate";
import { RestOfList, useListInParts } from "../../../ui/listInParts";
import { sameContent } from "../../../ui/sameContent";
import { useGame } from "../../../ui/useGame";
import type { TradeOffer } from "../../types";
import { isBuying } from "../tradeSelection";
import {
  inListedPlaces,
  listedTrades,
  sortTrades,
  tradeKey,
  tradeListName,
  tradesOutOfReach,
} from "../tradingPage";
import styles from "./TradeList.module.css";
import { TradeOfferRow } from "./TradeOfferRow";

const tilesInRow = 5;
const firstTiles = 4 * tilesInRow;
const tilesAtOnce = 8 * tilesInRow;

/** Only this part of the page scrolls. Another partner, mode or order begins at the top. */
export function TradeList() {
  const list = useGame(tradeListName);
  return <Rows key={list} />;
}

/** While work goes on the counts change, but nothing moves under the finger. */
function useRows(): readonly TradeOffer[] {
  const trades = useGame(listedTrades);
  const [keys, setKeys] = useState(() => sortTrades(trades).map(tradeKey));
  const known = new Set(keys);
  const added = trades.map(tradeKey).filter((key) => !known.has(key));
  const places = added.length > 0 ? [...keys, ...added] : keys;
  if (!sameContent(places, keys)) setKeys(places);
  return inListedPlaces(places, trades);
}

function Rows() {
  const trades = useRows();
  const buying = useGame(isBuying);
  const outOfReach = useGame(tradesOutOfReach);
  const { shown, showMore } = useListInParts(firstTiles, tilesAtOnce);
  if (trades.length === 0) {
    return <p className={styles.none}>{translateText(buying ? "nothing to buy" : "nothing to sell")}</p>;
  }
  return (
    <div className={styles.scroller} data-scroller>
      <ul className={styles.tiles}>
        {trades.slice(0, shown).map((trade) => (
          <TradeOfferRow
            key={tradeKey(trade)}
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
