/*
 * Makes the stacks of the chosen storage slot draggable, either to another place in the same bag
 * or onto another slot. It draws no tiles itself: each `DraggedStack` and `DropTab` renders
 * nothing and ties itself to an element that it looks up inside `screen`. When a drag ends, `drop`
 * tells the two outcomes apart by the id of the target.
 */
import { type DragDropEventHandlers, DragDropProvider } from "@dnd-kit/react";
import { isSortable } from "@dnd-kit/react/sortable";
import type { RefObject } from "react";
import { translateText } from "../../text/translate";
import { useGame } from "../../ui/useGame";
import { bagInSlot } from "../bagContents";
import { reorderStacks } from "../bagOrder";
import { bagSlots } from "../data/bagSlots";
import { dropStackInSlot, getStorageSlot, houseStorageSlots } from "../storage";
import { describeDrag, draggingHelp, tabPrefix } from "./describeDrag";
import { DraggedStack, DropTab, focusAgain, plugins, sensors } from "./StackDragging";

/**
 * Slots whose `unlockingHouses` is missing or 0. They don't depend on the game's state, so one
 * pass at load is enough.
 */
const carriedSlots = bagSlots.filter(({ unlockingHouses }) => !unlockingHouses);

/** Lets stacks be carried to another place in their bag, or to another bag of the plan. */
export default function StorageDragging({ screen }: { readonly screen: RefObject<HTMLElement | null> }) {
  const slotId = useGame(getStorageSlot);
  // Without a bag to show, the list is empty and no stack can be lifted.
  const items = useGame(() => [...(bagInSlot(getStorageSlot() ?? -1)?.stacks.keys() ?? [])]);
  const slots = useGame(() => [...houseStorageSlots(), ...carriedSlots].map(({ id }) => id));
  const drop: DragDropEventHandlers["onDragEnd"] = ({ operation, canceled }) => {
    const { source, target, activatorEvent } = operation;
    describeDrag("{} put down", source);
    // This comes before the early return, so that a cancelled keyboard drag gets its focus back
    // too.
    if (activatorEvent instanceof KeyboardEvent) focusAgain(screen, source?.id);
    if (canceled || slotId === undefined || !isSortable(source)) return;
    const itemId = Number(source.id);
    const place = String(target?.id ?? "");
    // `source.index` is where the stack ended up, while `items` still has the order from before
    // the drag. With items 5, 8, 9, carrying 5 to the end gives index 2, so `other` is 9, the
    // stack whose place it takes.
    const other = items[source.index];
    if (place.startsWith(tabPrefix)) dropStackInSlot(itemId, Number(place.slice(tabPrefix.length)));
    else if (other !== undefined) reorderStacks(slotId, itemId, other);
  };
  return (
    <DragDropProvider
      sensors={sensors}
      plugins={plugins}
      onDragStart={({ operation }) => describeDrag("{} lifted", operation.source)}
      onDragOver={({ operation: { source, target } }) => {
        if (target?.id !== source?.id) describeDrag("{}", target);
      }}
      onDragEnd={drop}
    >
      {items.map((itemId, index) => (
        <DraggedStack key={itemId} screen={screen} itemId={itemId} index={index} />
      ))}
      {slots.map((slot) => (
        <DropTab key={slot} screen={screen} slotId={slot} />
      ))}
      <p id={draggingHelp} hidden>
        {translateText("Press space to lift it, the arrow keys to move it, and space again to put it down.")}
      </p>
    </DragDropProvider>
  );
}
