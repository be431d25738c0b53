import type { CSSProperties } from "react";
import { itemForId } from "../../catalogue/itemLookup";
import { getItemDisplayName } from "../../catalogue/itemNames";
import type { ItemId } from "../../content/items/types";
import { itemLevelGlow } from "../../player/knowledge/itemLevelColours";
import { getItemImageFile } from "../../player/knowledge/itemPictures";
import { resourceUnlockLevel } from "../../player/knowledge/requiredLevels";
import { showMessage } from "../../state/notices";
import type { ItemCardOptions } from "../../state/pages/cards";
import { openItemCard } from "../../state/pages/openItemCard";
import {
  formatAbbreviatedCount,
  formatCompactNumber,
  formatNumberForLocale,
  markedNumber,
} from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { CountingNumber } from "../CountingNumber";
import { legibleColour } from "../legibleColour";
import { isVeryTallScreen } from "../sizes";
import { useGame } from "../useGame";
import styles from "./ItemCountChip.module.css";
import { Picture } from "./Picture";
import { Sign } from "./Sign";
import { UprightAmount } from "./UprightAmount";

interface ItemCountChipProps {
  readonly item: ItemId;
  readonly count: number;
  /** Stands before the count: "x" for what is held, "-" for a cost, "+" for a product. */
  readonly prefix?: string;
  readonly tileColour?: string;
  /** The player's level is too low for the item. */
  readonly locked?: boolean;
  /** Shortens counts from 10,000 on. */
  readonly abbreviateCount?: boolean;
  /** Shortens counts from 1,000 to 9,999 too. */
  readonly compactLowCount?: boolean;
  readonly levelGlow?: boolean;
  /** Any CSS length. */
  readonly width?: string;
  /** What a screen reader says in place of name and count. */
  readonly label?: string;
  /** Stands beside the picture of an upright chip, for the eye only. */
  readonly note?: string;
  /** The count runs up from nothing, so many milliseconds after the chip is there. */
  readonly countsUpAfter?: number;
  /** Puts the picture over the count. All such chips are of one size. */
  readonly upright?: boolean;
  /** There aren't enough of it. */
  readonly lacking?: boolean;
  /** What the item's card shows besides what the item does. */
  readonly details?: ItemCardOptions;
}

/** An item's picture with a count. A tap tells more about the item. */
export function ItemCountChip(props: ItemCountChipProps) {
  const { item: id, prefix = "x", tileColour = "#444444", locked = false, levelGlow = false, width } = props;
  const item = itemForId(id);
  const picture = useGame(() => (item ? getItemImageFile(item) : ""));
  if (!item) return null;
  const count = countText(props);
  const unlockText = () => translateText("unlocked at level {}", resourceUnlockLevel(id));
  const label = props.label ?? `${getItemDisplayName(item)} ${markedNumber(prefix, count)}`;
  const glow = levelGlow ? itemLevelGlow(id) : undefined;
  const written = locked ? { count: String(resourceUnlockLevel(id)) } : { prefix, count };
  const isEvent = item.kind === "communityEvent" && !locked;
  const drawn = locked ? (
    <Sign name="lock" size="calc(3.6 * var(--h))" />
  ) : (
    <>
      <Picture name={picture} className={item.kind === "townBuilding" ? styles.building : styles.picture} />
      {isEvent && <Picture name={item.iconImage} className={styles.picture} />}
    </>
  );
  return (
    <button
      type="button"
      className={styles.chip}
      style={
        { "--colour": legibleColour(tileColour), "--glow": glow, "--chip-width": width } as CSSProperties
      }
      data-glows={glow ? "" : undefined}
      data-lacking={props.lacking || undefined}
      data-upright={props.upright || undefined}
      aria-label={locked ? unlockText() : label}
      onClick={() => (locked ? showMessage(unlockText()) : openItemCard(id, props.details))}
    >
      {props.upright ? (
        <UprightAmount picture={drawn} {...(isEvent ? {} : { note: props.note, ...written })} />
      ) : (
        <>
          {drawn}
          {!isEvent && (
            <span className={styles.count}>{locked ? written.count : shownCount(props, prefix)}</span>
          )}
        </>
      )}
    </button>
  );
}

function shownCount(props: ItemCountChipProps, prefix: string) {
  const { count, countsUpAfter } = props;
  const text = (shown: number) => markedNumber(prefix, countText({ ...props, count: shown }));
  if (countsUpAfter === undefined) return text(count);
  return <CountingNumber value={count} from={0} afterMillis={countsUpAfter} format={text} />;
}

function countText({ count, abbreviateCount, compactLowCount }: ItemCountChipProps) {
  const isCompact = compactLowCount || (abbreviateCount && isVeryTallScreen());
  if (isCompact && count < 10_000) return formatCompactNumber(count);
  return abbreviateCount ? formatAbbreviatedCount(count) : formatNumberForLocale(count);
}
