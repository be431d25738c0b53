/*
 * Shows the stacks of the bag in the chosen storage slot as picture buttons. Both the slot and the
 * searched item come from the storage rules, so choosing another bag elsewhere on the screen
 * changes this list without any props. A tap is handed to the parent with the item id.
 */
import { itemForId } from "../../../catalogue/itemLookup";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import type { ItemId } from "../../../content/items/types";
import { bagInSlot } from "../../../player/bags/bagContents";
import { getItemImageFile } from "../../../player/knowledge/itemPictures";
import { getSearchedItem, getStorageSlot } from "../../../rules/inventory/storage";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import styles from "./StorageContents.module.css";

/** What the chosen bag holds. */
export function StorageContents({ onTap }: { readonly onTap: (item: ItemId) => void }) {
  // No bag in the slot and a bag without stacks both end as an empty list, and then nothing is
  // rendered, not even the `ul`.
  const items = useGame(() => [...(bagInSlot(getStorageSlot())?.stacks.keys() ?? [])]);
  if (items.length === 0) return null;
  return (
    <ul className={styles.stacks}>
      {items.map((id) => (
        <li key={id} data-stack={id}>
          <StackTile id={id} onTap={onTap} />
        </li>
      ))}
    </ul>
  );
}

function StackTile({ id, onTap }: { readonly id: ItemId; readonly onTap: (item: ItemId) => void }) {
  const item = itemForId(id);
  // The check for the item is inside the hook because the hook must run even when there is no
  // item; the early return comes after.
  const picture = useGame(() => (item ? getItemImageFile(item) : ""));
  // Marks the tile that matches the search by a second class; the others stay visible.
  const isSearched = useGame(() => getSearchedItem() === id);
  if (!item) return null;
  return (
    <button
      type="button"
      className={isSearched ? `${styles.stack} ${styles.searched}` : styles.stack}
      aria-label={getItemDisplayName(item)}
      onClick={() => onTap(id)}
    >
      <Picture name={picture} className={styles.picture} />
    </button>
  );
}
