/*
 * Decides from the state of the inventory page which sheet, card or question lies over the stacks.
 * InventoryLayers reads the conditions through useGame and mounts a layer only while its condition
 * holds; the question about a bag is the exception, being mounted throughout and drawing nothing
 * until there is a bag to remove. The answers go to functions of the inventory rules, so the
 * layers keep no open or closed state of their own.
 */
import { useEffect, useRef } from "react";
import { baseItemOf } from "../../../catalogue/enchantedGear";
import { itemForId } from "../../../catalogue/itemLookup";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import type { ItemId } from "../../../content/items/types";
import { bagInSlot } from "../../../player/bags/bagContents";
import { countItemInInventory } from "../../../player/bags/bags";
import { getItemImageFile } from "../../../player/knowledge/itemPictures";
import { cancelBagRemoval, confirmBagRemoval, fitsAmongOthers } from "../../../rules/inventory/bagTabs";
import {
  getBagToRemove,
  getLootSummary,
  getMultiselectedItems,
  getSelectedStack,
  isAskingRemoveEnchant,
  isAskingValuableDelete,
  isDeleteConfirming,
  setAskingRemoveEnchant,
  stepBackItemSheet,
} from "../../../rules/inventory/inventoryPage";
import {
  cancelValuableDelete,
  closeValuableWarning,
  confirmRemoveEnchant,
  deleteSelectedStacks,
} from "../../../rules/inventory/sheetStack";
import { formatNumberForLocale } from "../../../text/formatNumbers";
import { translateText } from "../../../text/translate";
import { IconTextButton } from "../../../ui/buttons/IconTextButton";
import { ConfirmCancelDialog } from "../../../ui/overlays/ConfirmCancelDialog";
import { HelpOverlayFrame } from "../../../ui/overlays/HelpOverlayFrame";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import { InventorySheet } from "../sheet/InventorySheet";
import styles from "./InventoryLayers.module.css";
import { LootCard } from "./LootCard";

/** Whatever lies over the stacks, from bottom to top. */
export function InventoryLayers() {
  const selected = useGame(getSelectedStack);
  const chosen = useGame(getMultiselectedItems);
  const confirmsDelete = useGame(isDeleteConfirming);
  const loot = useGame(getLootSummary);
  const asksValuable = useGame(isAskingValuableDelete);
  const asksEnchant = useGame(isAskingRemoveEnchant);
  // The key makes a new sheet for each item, so nothing held inside it carries over from the one
  // before. An open sheet keeps the delete panel away even while stacks are chosen, and the
  // enchant question needs the selected stack to know its item.
  return (
    <>
      {selected && <InventorySheet key={selected.itemId} {...selected} />}
      {chosen && confirmsDelete && !selected && <DeletePanel items={chosen} />}
      {loot && <LootCard {...loot} />}
      {asksValuable && (
        <ConfirmCancelDialog
          title={translateText("This seems valuable. Are you sure you want to trash it?")}
          onConfirm={closeValuableWarning}
          onCancel={cancelValuableDelete}
        />
      )}
      {asksEnchant && selected && <RemoveEnchantQuestion itemId={selected.itemId} />}
      <BagRemovalQuestion />
    </>
  );
}

function RemoveEnchantQuestion({ itemId }: { readonly itemId: ItemId }) {
  const item = itemForId(itemId);
  if (!item) return null;
  // The question names the base item, not the selected item itself.
  return (
    <ConfirmCancelDialog
      title={translateText("Remove enchant from {}?", getItemDisplayName(baseItemOf(item)))}
      onConfirm={confirmRemoveEnchant}
      onCancel={() => setAskingRemoveEnchant(false)}
    />
  );
}

function BagRemovalQuestion() {
  const slotId = useGame(getBagToRemove);
  const bag = bagInSlot(slotId);
  // Looks the bag up afresh instead of using the one above, so the answer rests on the state at
  // the time of the check. Without a bag it is false, and the return below then leaves the
  // question out.
  const fits = useGame(() => {
    const asked = bagInSlot(getBagToRemove());
    return asked !== undefined && fitsAmongOthers(asked);
  });
  if (!bag) return null;
  // Wording and action hang on the same value: a bag that fits is asked about as unequipping and
  // confirmed with false, one that doesn't as deleting and confirmed with true. Keep the two in
  // step.
  const question = fits ? "Unequip {}?" : "(Inventory Full)\nDelete {}?";
  return (
    <ConfirmCancelDialog
      title={translateText(question, getItemDisplayName(bag.kind))}
      onConfirm={() => confirmBagRemoval(!fits)}
      onCancel={cancelBagRemoval}
    />
  );
}

/** How long the pictures of so many stacks take to pass, in milliseconds. */
function passingMillis(count: number) {
  // One second for every four stacks, in whole seconds and kept between 1 and 5: 3 stacks take
  // 1000, 10 take 2000 and 40 take 5000.
  return 1000 * Math.min(5, Math.max(1, Math.floor(count / 4)));
}

/** Everything that is about to go, for the player to see once more. */
function DeletePanel({ items }: { readonly items: readonly ItemId[] }) {
  const strip = useRef<HTMLDivElement>(null);
  // Adds up pieces, not kinds: two chosen items with 30 and 12 in the inventory show as -42.
  const total = useGame(() => items.reduce((sum, item) => sum + countItemInInventory(item), 0));
  useEffect(() => {
    const { firstElementChild: pictures, clientWidth = 0 } = strip.current ?? {};
    // How far the row juts out of the strip: pictures 900px wide in a strip of 360px leave 540
    // hidden, so the row slides to -540px. A missing strip gives 0, and nothing moves.
    const hidden = (pictures?.scrollWidth ?? 0) - clientWidth;
    if (hidden <= 0) return;
    // The start is held back for a moment so that the first pictures can be seen; `forwards` then
    // keeps the row at its end instead of letting it jump back.
    const passing = pictures?.animate([{ translate: "0" }, { translate: `${-hidden}px` }], {
      delay: 250,
      duration: passingMillis(items.length),
      easing: "ease-in-out",
      fill: "forwards",
    });
    // The kept end position would outlast the movement, so it is cancelled when the items change
    // or the panel goes.
    return () => passing?.cancel();
  }, [items]);
  return (
    <HelpOverlayFrame
      label={translateText("Delete selected items")}
      backdropColour="rgb(0 0 0 / 92%)"
      onBackdropTap={stepBackItemSheet}
    >
      <div className={styles.strip} ref={strip}>
        <div className={styles.pictures}>
          {items.map((id) => {
            const item = itemForId(id);
            return item && <Picture key={id} name={getItemImageFile(item)} className={styles.picture} />;
          })}
        </div>
      </div>
      <p className={styles.total}>-{formatNumberForLocale(total)}</p>
      <div className={styles.answers}>
        <IconTextButton text={translateText("Cancel")} colour="#252525" onTap={stepBackItemSheet} />
        <IconTextButton
          text={translateText("Delete")}
          label={translateText("Delete selected resources")}
          sign="delete"
          colour="#b3261e"
          onTap={deleteSelectedStacks}
        />
      </div>
    </HelpOverlayFrame>
  );
}
