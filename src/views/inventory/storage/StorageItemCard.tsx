/*
 * Shows the details of an item tapped in storage, and in assistive mode adds a button for each bag
 * that it could go to. The buttons move the stack by the rules' `dropStackInSlot`, without any
 * dragging. After a move the card closes through the same `onClose` that its parent gave it.
 */
import type { ItemId } from "../../../content/items/types";
import { bagHolding, bagsInUse } from "../../../player/bags/bagContents";
import { bagsThatCanTake, describeBag, numberedBag } from "../../../rules/inventory/itemActions/moveActions";
import { dropStackInSlot } from "../../../rules/inventory/storage";
import { showMessage } from "../../../state/notices";
import { getAssistiveMode } from "../../../state/values";
import { translateText } from "../../../text/translate";
import { IconTextButton } from "../../../ui/buttons/IconTextButton";
import { useGame } from "../../../ui/useGame";
import { ItemDetails } from "../../items/ItemDetails";
import styles from "./StorageItemCard.module.css";

interface StorageItemCardProps {
  readonly item: ItemId;
  readonly onClose: () => void;
}

/** About an item in a bag; with buttons to move it for those who can't drag. */
export function StorageItemCard({ item, onClose }: StorageItemCardProps) {
  const isAssistive = useGame(getAssistiveMode);
  return (
    <ItemDetails
      item={item}
      showSources
      showInventoryCount
      onClose={onClose}
      extraContent={isAssistive && <MoveButtons item={item} onMoved={onClose} />}
    />
  );
}

function MoveButtons({ item, onMoved }: { readonly item: ItemId; readonly onMoved: () => void }) {
  // The bag that holds the item now is found anew whenever this is read, so the targets follow the
  // item after a move.
  const targets = useGame(() => bagsThatCanTake(item, bagHolding(item), bagsInUse()));
  return (
    <div className={styles.moves}>
      {targets.map((bag) => (
        <IconTextButton
          key={bag.slotId}
          text={translateText("Move to {}", `${numberedBag(bag)}, ${describeBag(bag)}`)}
          onTap={() => {
            // When the move is refused, the card stays open and no message claims success, so the
            // player can pick another bag.
            if (!dropStackInSlot(item, bag.slotId)) return;
            showMessage(translateText("moved to {}", numberedBag(bag)));
            onMoved();
          }}
        />
      ))}
    </div>
  );
}
