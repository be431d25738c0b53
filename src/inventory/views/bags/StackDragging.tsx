import { useDragDropManager, useDragDropMonitor } from "@dnd-kit/react";
import { type RefObject, startTransition, useDeferredValue, useEffect, useRef, useState } from "react";
import { device } from "../../../device/device";
import { useGame } from "../../../ui/useGame";
import { viewedBag } from "../../inventoryPage";
import { longPressStack } from "../../stackTaps";
import { DragArea, type DraggableThings } from "./DragArea";
import { setPressSpent } from "./draggedStack";
import { tabsShown } from "./tabsShown";

/** How long a finger that has lifted a stack rests until it chooses several. */
const restMillis = 300;
/** How far it may tremble meanwhile, in pixels. */
const restTolerance = 5;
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

/** Lets the stacks of the bag on show be carried, and several be chosen. */
export default function StackDragging({ screen }: { readonly screen: RefObject<HTMLElement | null> }) {
  const things = useDeferredValue(useGame(draggable), nothingYet);
  const isReady = useSettled(things.slotId);
  useEffect(() => {
    const element = screen.current;
    const begin = () => setPressSpent(false);
    element?.addEventListener("pointerdown", begin, true);
    return () => element?.removeEventListener("pointerdown", begin, true);
  }, [screen]);
  return (
    <DragArea screen={screen} {...things} isReady={isReady}>
      <RestingFinger />
    </DragArea>
  );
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

/** A finger that has lifted a stack and doesn't move chooses several stacks instead. */
function RestingFinger() {
  const manager = useDragDropManager();
  const stopWaiting = useRef(() => {});
  useDragDropMonitor({
    onDragStart: ({ operation: { source, activatorEvent } }) => {
      if (!(activatorEvent instanceof PointerEvent) || activatorEvent.pointerType === "mouse") return;
      setPressSpent(true);
      stopWaiting.current = device.timers.after(restMillis, () => {
        const { x = 0, y = 0 } = manager?.dragOperation.position.delta ?? {};
        if (Math.hypot(x, y) > restTolerance) return;
        manager?.actions.stop({ canceled: true });
        longPressStack(Number(source?.id));
      });
    },
    onDragEnd: () => stopWaiting.current(),
  });
  return null;
}
