import { Accessibility, defaultPreset, PointerActivationConstraints } from "@dnd-kit/dom";
import {
  type DragDropEventHandlers,
  DragDropProvider,
  KeyboardSensor,
  PointerSensor,
  useDragDropManager,
  useDragDropMonitor,
  useDroppable,
} from "@dnd-kit/react";
import { isSortable, useSortable } from "@dnd-kit/react/sortable";
import {
  memo,
  type RefObject,
  startTransition,
  useDeferredValue,
  useEffect,
  useLayoutEffect,
  useMemo,
  useReducer,
  useRef,
  useState,
} from "react";
import { device } from "../../device/device";
import { translateText } from "../../text/translate";
import { useGame } from "../../ui/useGame";
import { reorderStacks } from "../bagOrder";
import { dropStackOnTab } from "../bagTabs";
import { viewedBag } from "../inventoryPage";
import { longPressStack } from "../stackTaps";
import { describeDrag, draggingHelp, tabPrefix } from "./describeDrag";
import { setPressSpent } from "./draggedStack";
import { tabsShown } from "./tabsShown";

interface StackDraggingProps {
  /** Has the stacks and the tabs somewhere in it. */
  readonly screen: RefObject<HTMLElement | null>;
}

/** How long a finger rests until it lifts a stack, and how much longer until it chooses several. */
const liftMillis = 250;
const restMillis = 300;
/** How far it may tremble meanwhile, in pixels. */
const restTolerance = 5;
const settleMillis = 200;

export const sensors = [
  PointerSensor.configure({
    // A finger that moves at once scrolls.
    activationConstraints: ({ pointerType }) =>
      pointerType === "touch"
        ? [new PointerActivationConstraints.Delay({ value: liftMillis, tolerance: 5 })]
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

interface DraggableThings {
  readonly slotId?: number;
  readonly items: readonly number[];
  readonly tabs: readonly number[];
}

const nothingYet: DraggableThings = { items: [], tabs: [] };

function draggable(): DraggableThings {
  const bag = viewedBag();
  return {
    slotId: bag?.slotId,
    items: [...(bag?.stacks.keys() ?? [])],
    tabs: tabsShown().map(({ slotId }) => slotId),
  };
}

/** Without what says whether a stack is carried in the way in which tiles say whether they are chosen. */
export const plugins = defaultPreset.plugins.filter((plugin) => plugin !== Accessibility);

/** Lets stacks be carried to another place in their bag, or to the tab of another one. */
export default function StackDragging({ screen }: StackDraggingProps) {
  const { slotId, items, tabs } = useDeferredValue(useGame(draggable), nothingYet);
  const isReady = useSettled(slotId);
  useEffect(() => {
    const element = screen.current;
    const begin = () => setPressSpent(false);
    element?.addEventListener("pointerdown", begin, true);
    return () => element?.removeEventListener("pointerdown", begin, true);
  }, [screen]);

  const drop: DragDropEventHandlers["onDragEnd"] = ({ operation, canceled }) => {
    const { source, target, activatorEvent } = operation;
    describeDrag("{} put down", source);
    if (activatorEvent instanceof KeyboardEvent) focusAgain(screen, source?.id);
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
      plugins={plugins}
      onDragStart={({ operation }) => describeDrag("{} lifted", operation.source)}
      onDragOver={({ operation: { source, target } }) => {
        if (target?.id !== source?.id) describeDrag("{}", target);
      }}
      onDragEnd={drop}
    >
      {isReady &&
        items.map((itemId, index) => (
          <DraggedStack key={itemId} screen={screen} itemId={itemId} index={index} />
        ))}
      {isReady && tabs.map((tab) => <DropTab key={tab} screen={screen} slotId={tab} />)}
      <RestingFinger />
      <p id={draggingHelp} data-ready={isReady || undefined} hidden>
        {translateText("Press space to lift it, the arrow keys to move it, and space again to put it down.")}
      </p>
    </DragDropProvider>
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

/** A stack loses the focus while it is carried. */
export function focusAgain(screen: StackDraggingProps["screen"], itemId: string | number | undefined) {
  requestAnimationFrame(() => {
    screen.current?.querySelector<HTMLElement>(`[data-stack="${itemId}"] button`)?.focus();
  });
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

export const DraggedStack = memo(function DraggedStack({ screen, itemId, index }: DraggedStackProps) {
  const element = useFoundElement(screen, `[data-stack="${itemId}"]`);
  const handle = useFoundElement(screen, `[data-stack="${itemId}"] button`);
  useSortable({ id: itemId, index, element, handle, type: stackType, accept: stackType });
  const [, lookAgain] = useReducer((times: number) => times + 1, 0);
  useLayoutEffect(() => {
    handle.current?.setAttribute("aria-describedby", draggingHelp);
    if (handle.current) return;
    // Its tile comes with the next frame.
    const frame = requestAnimationFrame(lookAgain);
    return () => cancelAnimationFrame(frame);
  });
  return null;
});

export function DropTab({ screen, slotId }: StackDraggingProps & { readonly slotId: number }) {
  const element = useFoundElement(screen, `[data-bag="${slotId}"]`);
  const { isDropTarget } = useDroppable({ id: `${tabPrefix}${slotId}`, element, accept: stackType });
  useLayoutEffect(() => {
    element.current?.toggleAttribute("data-dropping", isDropTarget);
  }, [element, isDropTarget]);
  return null;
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
