import { Accessibility, PointerActivationConstraints } from "@dnd-kit/dom";
import {
  type DragDropEventHandlers,
  DragDropProvider,
  KeyboardSensor,
  PointerSensor,
  useDragDropManager,
  useDroppable,
} from "@dnd-kit/react";
import { isSortable, useSortable } from "@dnd-kit/react/sortable";
import { type RefObject, useEffect, useLayoutEffect, useMemo } from "react";
import { useGame } from "../../ui/useGame";
import { reorderStacks } from "../bagOrder";
import { dropStackOnTab } from "../bagTabs";
import { getMultiselectedItems, viewedBag } from "../inventoryPage";
import { dragAnnouncements } from "./dragAnnouncements";
import { setStackMoving } from "./draggedStack";
import { tabsShown } from "./tabsShown";

interface StackDraggingProps {
  /** Has the stacks and the tabs somewhere in it. */
  readonly screen: RefObject<HTMLElement | null>;
}

const sensors = [
  PointerSensor.configure({
    // A finger that moves at once scrolls.
    activationConstraints: ({ pointerType }) =>
      pointerType === "touch"
        ? [new PointerActivationConstraints.Delay({ value: 250, tolerance: 5 })]
        : [new PointerActivationConstraints.Distance({ value: 6 })],
    preventActivation: () => false,
  }),
  // The enter key opens the sheet, like a tap.
  KeyboardSensor.configure({
    keyboardCodes: {
      start: ["Space"],
      cancel: ["Escape"],
      end: ["Space", "Enter", "Tab"],
      up: ["ArrowUp"],
      down: ["ArrowDown"],
      left: ["ArrowLeft"],
      right: ["ArrowRight"],
    },
    preventActivation: () => false,
  }),
];

const stackType = "stack";
const tabPrefix = "bag ";
const noItems: readonly number[] = [];

const noteMove: DragDropEventHandlers["onDragMove"] = ({ operation }) => {
  const { x, y } = operation.transform;
  if (operation.activatorEvent instanceof PointerEvent && Math.hypot(x, y) > 5) setStackMoving(true);
};

/** Lets stacks be carried to another place in their bag, or to the tab of another one. */
export default function StackDragging({ screen }: StackDraggingProps) {
  const slotId = useGame(() => viewedBag()?.slotId);
  const items = useGame(() => [...(viewedBag()?.stacks.keys() ?? noItems)]);
  const tabs = useGame(() => tabsShown().map((bag) => bag.slotId));
  useEffect(() => {
    const element = screen.current;
    const begin = () => setStackMoving(false);
    element?.addEventListener("pointerdown", begin, true);
    return () => element?.removeEventListener("pointerdown", begin, true);
  }, [screen]);

  const drop: DragDropEventHandlers["onDragEnd"] = ({ operation: { source, target }, canceled }) => {
    if (canceled || slotId === undefined || !isSortable(source)) return;
    const itemId = Number(source.id);
    const tab = String(target?.id ?? "");
    if (tab.startsWith(tabPrefix)) {
      dropStackOnTab(itemId, Number(tab.slice(tabPrefix.length)));
      return;
    }
    const placeOf = items[source.index];
    if (placeOf !== undefined) reorderStacks(slotId, itemId, placeOf);
  };
  return (
    <DragDropProvider
      sensors={sensors}
      plugins={(defaults) => [...defaults, Accessibility.configure(dragAnnouncements())]}
      onDragMove={noteMove}
      onDragEnd={drop}
    >
      {items.map((itemId, index) => (
        <DraggedStack key={itemId} screen={screen} itemId={itemId} index={index} />
      ))}
      {tabs.map((tab) => (
        <DropTab key={tab} screen={screen} slotId={tab} />
      ))}
      <EndAtMultiselect />
    </DragDropProvider>
  );
}

/** The element as it is whenever it is asked for. */
function useFoundElement(screen: RefObject<HTMLElement | null>, selector: string): RefObject<Element | null> {
  return useMemo(
    () => ({
      get current() {
        return screen.current?.querySelector(selector) ?? null;
      },
    }),
    [screen, selector],
  );
}

interface DraggedStackProps extends StackDraggingProps {
  readonly itemId: number;
  readonly index: number;
}

function DraggedStack({ screen, itemId, index }: DraggedStackProps) {
  const element = useFoundElement(screen, `[data-stack="${itemId}"]`);
  const handle = useFoundElement(screen, `[data-stack="${itemId}"] button`);
  useSortable({ id: itemId, index, element, handle, type: stackType, accept: stackType });
  return null;
}

function DropTab({ screen, slotId }: StackDraggingProps & { readonly slotId: number }) {
  const element = useFoundElement(screen, `[data-bag="${slotId}"]`);
  const { isDropTarget } = useDroppable({ id: `${tabPrefix}${slotId}`, element, accept: stackType });
  useLayoutEffect(() => {
    element.current?.toggleAttribute("data-dropping", isDropTarget);
  }, [element, isDropTarget]);
  return null;
}

/** The finger has rested for so long that it chooses several stacks instead. */
function EndAtMultiselect() {
  const manager = useDragDropManager();
  const choosesSeveral = useGame(() => getMultiselectedItems() !== undefined);
  useEffect(() => {
    if (choosesSeveral && manager && !manager.dragOperation.status.idle) {
      manager.actions.stop({ canceled: true });
    }
  }, [choosesSeveral, manager]);
  return null;
}
