import { memo } from "react";
import { itemForId } from "../../../catalogue/itemLookup";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import type { TradeOffer } from "../../../content/town/trading/types";
import { getItemImageFile } from "../../../player/knowledge/itemPictures";
import { selectTrade } from "../../../rules/town/trading/tradeSelection";
import { countMagnitudeColour } from "../../../text/colours";
import { formatAbbreviatedCount, formatDecimals, formatOneDecimal } from "../../../text/formatNumbers";
import { translateText } from "../../../text/translate";
import { LockableImage } from "../../../ui/pictures/LockableImage";
import { Picture } from "../../../ui/pictures/Picture";
import { sameContent } from "../../../ui/sameContent";
import styles from "./TradeOfferRow.module.css";

interface TradeOfferRowProps {
  readonly offer: TradeOffer;
  /** Shows a stack of the player's and what it brings, in place of the partner's goods and what they cost. */
  readonly selling: boolean;
  /** Not even the smallest trade can be had. */
  readonly isOutOfReach: boolean;
  /** Draws it anew in another language. */
  readonly locale: string;
}

function rateText(rate: number) {
  if (rate < 0.01) return formatDecimals(rate, 3, 3);
  return rate < 1 ? formatDecimals(rate, 2, 2) : formatOneDecimal(rate);
}

/** One trade of the list, with the price of a single piece under it. */
export const TradeOfferRow = memo(function TradeOfferRow(props: TradeOfferRowProps) {
  const { offer, selling, isOutOfReach } = props;
  const { goods, cost } = offer;
  const [shown, other] = selling ? [cost, goods] : [goods, cost];
  const [item, currency] = [itemForId(shown[0]), itemForId(other[0])];
  if (!item || !currency) return null;
  const rate = other[1] / shown[1];
  const picture = getItemImageFile(item);
  return (
    <li className={styles.cell} data-selling={selling || undefined} data-far={isOutOfReach || undefined}>
      <LockableImage locked={isOutOfReach}>
        <button
          type="button"
          className={styles.tile}
          aria-label={spokenText(getItemDisplayName(item), shown[1], selling)}
          onClick={() => selectTrade(offer)}
        >
          {/* Without `key`, another trade would show the last one's goods until the next picture is there. */}
          <Picture key={picture} name={picture} className={styles.picture} />
          <span className={styles.count} style={{ color: countMagnitudeColour(shown[1]) }}>
            {formatAbbreviatedCount(shown[1])}
          </span>
        </button>
      </LockableImage>
      <p className={styles.rate}>
        <span className="only-spoken">{spokenRate(rate, getItemDisplayName(currency), selling)}</span>
        <span aria-hidden>{rateText(rate)}</span>
        <Picture key={currency.id} name={currency.imageFile} className={styles.currency} />
      </p>
    </li>
  );
}, sameContent);

function spokenText(name: string, count: number, selling: boolean) {
  return selling
    ? translateText("{}: {} in inventory (button)", name, count)
    : translateText("{}: trader has {} (button)", name, count);
}

function spokenRate(rate: number, currency: string, selling: boolean) {
  const text = rateText(rate);
  if (selling)
    return translateText(rate > 1 ? "Profit for 1. {} {}s" : "Profit for 1. {} {}", text, currency);
  return translateText(rate > 1 ? "Cost for 1. {} {}s" : "Cost for 1. {} {}", text, currency);
}
