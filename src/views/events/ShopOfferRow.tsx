import type { CSSProperties, ReactNode } from "react";
import { formatNumberForLocale } from "../../text/formatNumbers";
import { oneTapAtATime } from "../../ui/buttons/secondTaps";
import { Picture } from "../../ui/pictures/Picture";
import styles from "./ShopOfferRow.module.css";

interface ShopOfferRowProps {
  /** In the player's language. */
  readonly name: string;
  readonly picture: string;
  readonly price: number;
  readonly coinPicture: string;
  /** What the price says aloud, such as "Buy Frozen Chest for 3 Snow Coin". */
  readonly buyLabel: string;
  /** The offer steps back, but still says why it can't be had. */
  readonly isTooDear?: boolean;
  readonly colour: string;
  readonly buttonColour: string;
  readonly onBuy: () => void;
  /** Opens what is offered. */
  readonly onLook?: () => void;
  /** Under the name. */
  readonly children?: ReactNode;
}

/** An offer in the shop of an event or expedition; the price buys it. */
export function ShopOfferRow(props: ShopOfferRowProps) {
  const { name, picture, price, coinPicture, buyLabel, isTooDear = false, colour, buttonColour } = props;
  const item = (
    <>
      <Picture name={picture} className={styles.picture} />
      <span>x 1</span>
    </>
  );
  return (
    <div className={styles.row} style={{ "--ground": colour, "--accent": buttonColour } as CSSProperties}>
      {props.onLook ? (
        <button type="button" className={styles.item} aria-label={name} onClick={props.onLook}>
          {item}
        </button>
      ) : (
        <div className={styles.item}>{item}</div>
      )}
      <div className={styles.words}>
        <span className={styles.name}>{name}</span>
        {props.children}
      </div>
      <button
        type="button"
        className={styles.buy}
        data-too-dear={isTooDear || undefined}
        aria-label={buyLabel}
        onClick={props.onBuy}
        {...oneTapAtATime}
      >
        <Picture name={coinPicture} className={styles.coin} />
        <span>x {formatNumberForLocale(price)}</span>
      </button>
    </div>
  );
}
