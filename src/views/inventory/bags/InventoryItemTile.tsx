/*
 * Draws one stack as a button: its picture, its shortened count and the marks laid over it. The
 * pair is split into id and count; the id leads to the item that the label, StackPicture and
 * Markers work from, while a count below 1 makes the picture, the label and the bookmark show the
 * stack as empty. Taps and long presses hand the stack back to the caller, so the tile keeps no
 * choice of its own and shows `selected` as it is told.
 */
import type { CSSProperties } from "react";
import { getEnchantmentOfItem } from "../../../catalogue/enchantedGear";
import { isEffectConsumable } from "../../../catalogue/itemKinds";
import { itemForId } from "../../../catalogue/itemLookup";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import { largeBag } from "../../../content/items/ids";
import type { ItemAmount, ItemDefinition } from "../../../content/items/types";
import { isEffectRunning } from "../../../player/effects/runningEffects";
import { itemLevelColour } from "../../../player/knowledge/itemLevelColours";
import { getItemImageFile } from "../../../player/knowledge/itemPictures";
import { getPlaceholderResourceIds, getRetakesPotion } from "../../../state/values";
import { countMagnitudeColour } from "../../../text/colours";
import { formatAbbreviatedCount, formatNumberForLocale } from "../../../text/formatNumbers";
import { does } from "../../../ui/buttons/secondTaps";
import { useLongPress } from "../../../ui/buttons/useLongPress";
import { WithLongPressButton } from "../../../ui/buttons/WithLongPressButton";
import { GuideTarget } from "../../../ui/overlays/GuideTarget";
import { greyedOut, LockableImage } from "../../../ui/pictures/LockableImage";
import { Picture } from "../../../ui/pictures/Picture";
import { Sign } from "../../../ui/pictures/Sign";
import { useGame } from "../../../ui/useGame";
import styles from "./InventoryItemTile.module.css";

interface InventoryItemTileProps {
  readonly stack: ItemAmount;
  /** The side of the tile, as any CSS length. */
  readonly size: string;
  /** Whether it is among the chosen ones, while the player chooses several. */
  readonly selected?: boolean;
  readonly onTap: (stack: ItemAmount) => void;
  readonly onLongPress: (stack: ItemAmount) => void;
}

/** One stack in the bags. */
export function InventoryItemTile(props: InventoryItemTileProps) {
  const { stack, size, selected, onTap, onLongPress } = props;
  const [id, count] = stack;
  const item = itemForId(id);
  // Has to come before the return below: React needs the same hooks in the same order at each
  // render, even when the id leads to no item.
  const longPress = useLongPress(() => onLongPress(stack));
  if (!item) return null;
  const label = getItemDisplayName(item);
  // Built apart from its wrappers, since only the large bag gets one more around it. Without
  // `selected` the button has no aria-pressed at all, so it counts as a plain button and not as a
  // switch that is off.
  const tile = (
    <button
      type="button"
      className={styles.tile}
      style={{ "--size": size } as CSSProperties}
      aria-label={greyedOut(`${label} x ${formatNumberForLocale(count)}`, count < 1)}
      aria-pressed={selected}
      // Work that goes on changes the number between two taps.
      {...does(`${label} ${selected}`)}
      onClick={() => onTap(stack)}
      {...longPress}
    >
      <LockableImage locked={count < 1} isLabelled>
        <StackPicture item={item} />
        <span className={styles.count} style={{ color: countMagnitudeColour(count) }}>
          {formatAbbreviatedCount(count)}
        </span>
      </LockableImage>
      <Markers item={item} isEmpty={count < 1} />
    </button>
  );
  // The button's own handlers and this wrapper end in the same onLongPress with the same stack;
  // change them together.
  return (
    <WithLongPressButton label={label} onLongPress={() => onLongPress(stack)}>
      {id === largeBag ? <GuideTarget step="select_bag_in_inventory">{tile}</GuideTarget> : tile}
    </WithLongPressButton>
  );
}

function StackPicture({ item }: { readonly item: ItemDefinition }) {
  const picture = useGame(() => getItemImageFile(item));
  const enchantment = getEnchantmentOfItem(item);
  return (
    <span className={styles.frame}>
      <Picture name={picture} className={styles.picture} />
      {enchantment && <Picture name={enchantment.imageFile} className={styles.enchantment} />}
    </span>
  );
}

/** What the player has set or started: a bookmark, a running effect, a potion to be taken again. */
function Markers({ item, isEmpty }: { readonly item: ItemDefinition; readonly isEmpty: boolean }) {
  const isBookmarked = useGame(() => getPlaceholderResourceIds().includes(item.id));
  const runs = useGame(() => isEffectRunning(item.id));
  // Effects are looked up by id, but retaking by the item's name. Items that are no effect
  // consumables stop at the first test.
  const isRetaken = useGame(() => isEffectConsumable(item) && getRetakesPotion(item.name));
  // With a count of 0 the bookmark is grey; from 1 on it has the colour of the item's level.
  const bookmarkColour = isEmpty ? "#999999" : itemLevelColour(item.id);
  return (
    <>
      <span className={styles.left}>
        {isBookmarked && (
          <span className={styles.bookmark} style={{ color: bookmarkColour }}>
            <Sign name="bookmarked" />
          </span>
        )}
        {runs && <span className={styles.running} />}
      </span>
      {isRetaken && <span className={styles.retaken} />}
    </>
  );
}
