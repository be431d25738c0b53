import { type RefObject, startTransition, useDeferredValue, useEffect, useState } from "react";
import { device } from "../../../device/device";
import { viewedBag } from "../../../rules/inventory/inventoryPage";
import { useGame } from "../../../ui/useGame";
import { DragArea, type DraggableThings } from "./DragArea";
import { tabsShown } from "./tabsShown";

const settleMillis = 200;

const nothingYet: DraggableThings = { items: [], tabs: [] };

function draggable(): DraggableThings {
  const bag = viewedBag();
  return {
    slotId: bag?.slotId,
    items: [...(bag?.stacks.keys() ?? [])],
    tabs: tabsShown().map(({ slotId }) => slotId),
  };
}

/** Lets the stacks of the bag on show be carried. */
export default function StackDragging({ screen }: { readonly screen: RefObject<HTMLElement | null> }) {
  const things = useDeferredValue(useGame(draggable), nothingYet);
  const isReady = useSettled(things.slotId);
  return <DragArea screen={screen} {...things} isReady={isReady} />;
}

/** Whether a bag has been on show for a moment: whoever leafs through them shouldn't wait for each one's dragging. */
function useSettled(slotId: number | undefined) {
  const [settled, setSettled] = useState<number>();
  useEffect(
    () => device.timers.after(settleMillis, () => startTransition(() => setSettled(slotId))),
    [slotId],
  );
  return slotId !== undefined && settled === slotId;
}
