/*
 * Draws the storage places as tiles: those at home first, if there are any, then the carried bag
 * slots, then the carried box slots. A tile reads its own bag, contents and highlight from the
 * game, and sends taps and long presses to the storage rules by slot id. Which slot is chosen or
 * marked is therefore shared with the other parts of the storage screen through the rules, not
 * through props.
 */
import { itemForId } from "../../../catalogue/itemLookup";
import type { BagSlot } from "../../../content/inventory/types";
import type { ItemId } from "../../../content/items/types";
import { carpentrySkill } from "../../../content/progression/ids";
import { bagInSlot } from "../../../player/bags/bagContents";
import { bagSlotsWithoutHouseNeed } from "../../../player/bags/bagSlots";
import { getItemImageFile } from "../../../player/knowledge/itemPictures";
import { skillForId } from "../../../player/levels/skills";
import { describeBag } from "../../../rules/inventory/itemActions/moveActions";
import {
  getMarkedStorageSlot,
  getStorageSlot,
  houseStorageSlots,
  longPressStorageSlot,
  tapStorageSlot,
} from "../../../rules/inventory/storage";
import { getShowContentsInStorage } from "../../../state/values";
import { tones } from "../../../text/colours";
import { translateText } from "../../../text/translate";
import { CategoryTab } from "../../../ui/buttons/CategoryTab";
import { Picture } from "../../../ui/pictures/Picture";
import { Sign } from "../../../ui/pictures/Sign";
import { isVeryTallScreen } from "../../../ui/sizes";
import { useGame } from "../../../ui/useGame";
import styles from "./StoragePlan.module.css";

/**
 * The slot id that counts as "Storage Spot 1". It has to stay the lowest id among the slots with
 * `unlockingHouses`, or the names would start at another number.
 */
const firstSlotAtHome = 8;
/**
 * A limit for the pictures on a tile; further stacks are left out of the preview without a sign of
 * it.
 */
const picturesInPreview = 4;

/** All places for bags and boxes: those at home, and those that the player carries. */
export function StoragePlan() {
  // Read through `useGame`, unlike the carried slots below, so the home part appears once the list
  // is no longer empty.
  const atHome = useGame(houseStorageSlots);
  const carried = bagSlotsWithoutHouseNeed();
  return (
    <>
      {atHome.length > 0 && (
        <div className={styles.home}>
          {atHome.map((slot) => (
            <StorageSlotTile key={slot.id} slot={slot} />
          ))}
        </div>
      )}
      <div className={styles.carried}>
        <Sign name="inventory" className={styles.sign} />
        {carried
          .filter(({ isBoxSlot }) => !isBoxSlot)
          .map((slot) => (
            <StorageSlotTile key={slot.id} slot={slot} />
          ))}
        <Sign name="box" className={styles.sign} />
        {carried
          .filter(({ isBoxSlot }) => isBoxSlot)
          .map((slot) => (
            <StorageSlotTile key={slot.id} slot={slot} />
          ))}
      </div>
    </>
  );
}

/**
 * The house test comes first, so a place at home gets its own placeholder whether or not it is a
 * box slot.
 */
function placeholderOf({ isBoxSlot, unlockingHouses }: BagSlot) {
  if (unlockingHouses) return "alpha_capacity.png";
  return isBoxSlot ? "alpha_box.png" : "alpha_bag.png";
}

/**
 * Slot ids count from 0 and names from 1. Id 0 becomes "Inventory Spot 1"; at home, id 8 becomes
 * "Storage Spot 1" (8 - 8 + 1) and id 9 "Storage Spot 2".
 */
function nameOfPlace({ id, unlockingHouses }: BagSlot) {
  return unlockingHouses
    ? translateText("Storage Spot {}", id - firstSlotAtHome + 1)
    : translateText("Inventory Spot {}", id + 1);
}

function StorageSlotTile({ slot }: { readonly slot: BagSlot }) {
  const bag = useGame(() => bagInSlot(slot.id));
  const contents = useGame(() => [...(bagInSlot(slot.id)?.stacks.keys() ?? [])]);
  // The hook stands first in the condition so that it runs at each render. Put after
  // `contents.length > 0`, it would be skipped for empty bags and break the order of hooks.
  const showsContents = useGame(getShowContentsInStorage) && contents.length > 0;
  // Gives a colour for the marked slot, true for the chosen one and false otherwise. The mark is
  // tested first, so a slot that is both shows the mark's colour.
  const glow = useGame(() => {
    if (getMarkedStorageSlot() === slot.id) return tones.good;
    return getStorageSlot() === slot.id;
  });
  const place = nameOfPlace(slot);
  // An empty slot still takes a tap, but gets neither highlight nor long press, as both depend on
  // `bag`. While the preview is shown, the bag's own picture is dimmed beneath it and the label
  // also describes the bag.
  return (
    <div className={styles.slot} data-bag={slot.id}>
      <CategoryTab
        picture={bag ? getItemImageFile(bag.kind) : placeholderOf(slot)}
        label={bag ? place + (showsContents ? describeBag(bag) : "") : translateText("{} - available", place)}
        colour={skillForId(carpentrySkill)?.colour}
        highlight={bag && glow}
        dimmed={showsContents}
        scale={isVeryTallScreen() ? 0.75 : 1}
        onTap={() => tapStorageSlot(slot.id)}
        onLongPress={bag && (() => longPressStorageSlot(slot.id))}
      />
      {showsContents && (
        <span className={styles.preview}>
          {contents.slice(0, picturesInPreview).map((id) => (
            <PreviewPicture key={id} id={id} />
          ))}
        </span>
      )}
    </div>
  );
}

function PreviewPicture({ id }: { readonly id: ItemId }) {
  const item = itemForId(id);
  return item && <Picture name={getItemImageFile(item)} className={styles.picture} />;
}
