/*
 * Lays the selected trade over the page, with the traded item, both amounts, and buttons to
 * change, cancel or confirm it. TradePanel takes the selection as a prop and passes it down; the
 * buttons call the trade rules directly and hold no amounts themselves. In a trade, goods is what
 * the player gets and cost what the player gives, in either mode. SpokenTrade alone keeps state, a
 * delayed copy of the text for screen readers.
 */
import { type CSSProperties, useEffect, useState } from "react";
import { itemForId } from "../../../catalogue/itemLookup";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import type { ItemAmount, ItemId } from "../../../content/items/types";
import { device } from "../../../device/device";
import { countItemInInventory } from "../../../player/bags/bags";
import { itemLevelGlow } from "../../../player/knowledge/itemLevelColours";
import { getItemImageFile } from "../../../player/knowledge/itemPictures";
import { confirmTrade } from "../../../rules/town/trading/confirmTrade";
import { isExplainedInTrade } from "../../../rules/town/trading/tradeDetails";
import {
  canStepTrade,
  changeTradeAmount,
  clearCurrentTrade,
  holdTradeAmount,
  type TradeSelection,
} from "../../../rules/town/trading/tradeSelection";
import { canTrade, partnerStockOf } from "../../../rules/town/trading/trades";
import { showMessage } from "../../../state/notices";
import { formatAbbreviatedCount, formatDecimals, formatNumberForLocale } from "../../../text/formatNumbers";
import { translateText } from "../../../text/translate";
import { AmountButtons } from "../../../ui/buttons/AmountButtons";
import { IconTextButton } from "../../../ui/buttons/IconTextButton";
import { HelpOverlayFrame } from "../../../ui/overlays/HelpOverlayFrame";
import { messagesRiseHere } from "../../../ui/overlays/messageSpot";
import { LockableImage } from "../../../ui/pictures/LockableImage";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import { ItemTileView } from "../../items/ItemTileView";
import styles from "./TradePanel.module.css";

/** What changes hands, how much of it, and the last word. */
export function TradePanel({ selection }: { readonly selection: TradeSelection }) {
  const { shown, mode } = selection;
  // The panel is about the item, not the currency. When buying, that is what the player gets; when
  // selling, what the player gives.
  const item = mode.buying ? shown.goods[0] : shown.cost[0];
  // Locks the amounts and the confirm button, but only when buying: in selling mode this stays
  // false whatever canTrade would say. Cancelling is possible in both.
  const isLacking = useGame(() => mode.buying && !canTrade(shown, mode));
  // Asks for one step up and one step down. If neither is possible, the whole block of amount
  // buttons is left out instead of being shown disabled.
  const canRaise = useGame(() => canStepTrade(selection, 1));
  const canLower = useGame(() => canStepTrade(selection, -1));
  return (
    <HelpOverlayFrame
      label={nameOf(item)}
      backdropColour="rgb(0 0 0 / 53%)"
      onBackdropTap={clearCurrentTrade}
      spaceBelow={0}
      extraLayers={<span className={styles.messages} {...messagesRiseHere} />}
    >
      <div className={styles.panel}>
        <TradedItem item={item} buying={mode.buying} />
        <div className={styles.deal}>
          <LockableImage locked={isLacking}>
            <Amounts selection={selection} />
          </LockableImage>
          <SpokenTrade selection={selection} />
          <div className={styles.answers}>
            <IconTextButton
              className={styles.cancel}
              text={translateText("Cancel trade")}
              colour="#a31c2a"
              onTap={clearCurrentTrade}
            />
            <LockableImage locked={isLacking}>
              <IconTextButton
                className={styles.confirm}
                text={translateText("Confirm trade")}
                colour="#23756e"
                onTap={confirmTrade}
              />
            </LockableImage>
          </div>
        </div>
        {(canRaise || canLower) && (
          <div className={styles.steps}>
            <AmountButtons
              labels={{
                most: translateText("set trade amounts to maximum"),
                more: translateText("increment trade amounts"),
                less: translateText("decrement trade amounts"),
                fewest: translateText("set trade amounts to minimum"),
              }}
              canLower={canLower}
              canRaise={canRaise}
              onStep={changeTradeAmount}
              onHold={holdTradeAmount}
            />
          </div>
        )}
      </div>
    </HelpOverlayFrame>
  );
}

/**
 * Takes an id because trades hold only ids and counts. An id without an item gives an empty text,
 * so callers can use the result in labels without a check.
 */
function nameOf(id: ItemId) {
  const item = itemForId(id);
  return item ? getItemDisplayName(item) : "";
}

/**
 * The picture follows the same rule as the name, and goes through getItemImageFile instead of
 * reading the item's own imageFile.
 */
function pictureOf(id: ItemId) {
  const item = itemForId(id);
  return item ? getItemImageFile(item) : "";
}

/** What the trade is about, and how many there are. Long details scroll by themselves. */
function TradedItem({ item, buying }: { readonly item: ItemId; readonly buying: boolean }) {
  // Counts the side that gives the item away: the partner's stock when buying, the player's bags
  // when selling. The result is already text, used both in the spoken sentence and beside the
  // picture.
  const count = useGame(() =>
    buying ? formatDecimals(partnerStockOf(item)) : formatNumberForLocale(countItemInInventory(item)),
  );
  // One value drives two things: the colour handed to the styles as --glow, and the data-glows
  // attribute. An empty string keeps that attribute on the element, while undefined makes React
  // leave it out.
  const glow = itemLevelGlow(item);
  return (
    <section
      className={styles.item}
      style={{ "--glow": glow } as CSSProperties}
      data-glows={glow ? "" : undefined}
      aria-label={nameOf(item)}
      // biome-ignore lint/a11y/noNoninteractiveTabindex: keys scroll what is longer than its box.
      tabIndex={0}
    >
      <p className="only-spoken">
        {buying
          ? translateText("{}. Trader has {}", nameOf(item), count)
          : translateText("{}. You have {} ", nameOf(item), count)}
      </p>
      <div className={styles.title} aria-hidden>
        <h2 className={styles.name}>{nameOf(item)}</h2>
        <span className={styles.stock}>
          <Picture name={pictureOf(item)} className={styles.picture} />x {count}
        </span>
      </div>
      {isExplainedInTrade(item) && <ItemTileView item={item} />}
    </section>
  );
}

/** From here on, both amounts would be too long for their lines. */
const mostDigits = 15;

function Amounts({ selection: { shown } }: { readonly selection: TradeSelection }) {
  // Joins the digits of both amounts, without separators, and measures them together. 1234567 and
  // 1234567 make 14 and are written in full; 1234567 and 12345678 make 15 and are both
  // abbreviated. One format for both lines keeps them comparable.
  const digits = `${shown.goods[1]}${shown.cost[1]}`.length;
  const format = digits < mostDigits ? formatNumberForLocale : formatAbbreviatedCount;
  return (
    <div className={styles.amounts}>
      <TradeLine stack={shown.cost} sign="-" format={format} />
      <TradeLine stack={shown.goods} sign="+" format={format} />
    </div>
  );
}

interface TradeLineProps {
  readonly stack: ItemAmount;
  readonly sign: "+" | "-";
  readonly format: (count: number) => string;
}

/**
 * The line shows only a picture, a sign and a number, so a tap brings up the item's name as a
 * message.
 */
function TradeLine({ stack: [item, count], sign, format }: TradeLineProps) {
  return (
    <button
      type="button"
      className={styles.line}
      data-sign={sign}
      aria-label={nameOf(item)}
      onClick={() => showMessage(nameOf(item))}
    >
      <Picture name={pictureOf(item)} className={styles.picture} />
      {sign}
      {format(count)}
    </button>
  );
}

/**
 * Counted from the last change of the text, not from the first.
 */
const restMillis = 700;

/** A screen reader hears the trade once its amounts rest, not with every step of a button that is held. */
function SpokenTrade({ selection: { shown, mode } }: { readonly selection: TradeSelection }) {
  const { goods, cost } = shown;
  // Keeps the order of goods and cost, so the first pair is what the player gets and the second
  // what is paid. The casts are there because map gives an array of unknown length, which could
  // not be spread into the texts below.
  const [got, paid] = [goods, cost].map(
    ([item, count]) => [formatNumberForLocale(count), nameOf(item)] as const,
  ) as [readonly [string, string], readonly [string, string]];
  // Both sentences name the item first and the currency second. Selling 100 logs for 5 shells has
  // the logs as cost, so paid comes before got there.
  const text = mode.buying
    ? translateText("Current trade. Buy {} {} for {} {}", ...got, ...paid)
    : translateText("Current trade. Sell {} {} for {} {}", ...paid, ...got);
  // Starts with the current text, so the first trade is in the paragraph at once and only later
  // changes wait.
  const [spoken, setSpoken] = useState(text);
  // The arrow hands back what the timer call returns, and React runs that as the cleanup before
  // the next text's effect and when the panel goes away. With braces and no return, the cleanup
  // would be lost.
  useEffect(() => device.timers.after(restMillis, () => setSpoken(text)), [text]);
  return (
    <p className="only-spoken" aria-live="polite">
      {spoken}
    </p>
  );
}
