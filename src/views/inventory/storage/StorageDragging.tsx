import type { RefObject } from "react";
import { bagInSlot } from "../../../player/bags/bagContents";
import { allStorageSlots, getStorageSlot } from "../../../rules/inventory/storage";
import { useGame } from "../../../ui/useGame";
import { DragArea } from "../bags/DragArea";

function draggable() {
  const slotId = getStorageSlot();
  return {
    slotId,
    items: [...(bagInSlot(slotId)?.stacks.keys() ?? [])],
    tabs: allStorageSlots().map(({ id }) => id),
  };
}

/** Lets the stacks of the chosen bag be carried to any other one of the plan. */
export default function StorageDragging({ screen }: { readonly screen: RefObject<HTMLElement | null> }) {
  return <DragArea screen={screen} {...useGame(draggable)} />;
}
