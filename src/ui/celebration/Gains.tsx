import type { CSSProperties, ReactNode } from "react";
import type { ItemId } from "../../content/items/types";
import { ItemCountChip } from "../pictures/ItemCountChip";
import { TileShine } from "./Celebration";
import styles from "./Gains.module.css";
import { Rays } from "./Rays";

/** Where the gains below come from, with rays that open behind it and behind the first of them. */
export function GainsHead({ children }: { readonly children: ReactNode }) {
  return (
    <div className={styles.head}>
      <Rays className={styles.rays} />
      {children}
    </div>
  );
}

/** What a player has gained, each in a tile. */
export function Gains({ children }: { readonly children: ReactNode }) {
  return <ul className={styles.gains}>{children}</ul>;
}

interface Arriving {
  /** In milliseconds; nothing once it is there. */
  readonly arrivesAfter: number | undefined;
}

interface GainProps extends Arriving {
  readonly className?: string;
  readonly style?: CSSProperties;
  readonly children: ReactNode;
}

export function Gain({ arrivesAfter, className = "", style, children }: GainProps) {
  return (
    <li
      className={`${styles.gain} ${className}`}
      style={{ ...style, "--after": `${arrivesAfter}ms` } as CSSProperties}
      data-arrives={arrivesAfter === undefined ? undefined : ""}
    >
      {children}
    </li>
  );
}

interface ItemGainProps extends Arriving {
  readonly item: ItemId;
  readonly count: number;
  readonly tileColour?: string;
  readonly levelGlow?: boolean;
  /** Players tell one another about it. */
  readonly isFind: boolean;
}

/** Its count runs up when it arrives. */
export function ItemGain({ arrivesAfter, isFind, ...chip }: ItemGainProps) {
  return (
    <Gain arrivesAfter={arrivesAfter} className={styles.item}>
      <ItemCountChip {...chip} width="calc(30 * var(--w))" countsUpAfter={arrivesAfter} abbreviateCount />
      {isFind && <TileShine success="find" afterMillis={arrivesAfter ?? 0} />}
    </Gain>
  );
}
