import { Accessibility, DragDropManager, defaultPreset, PointerActivationConstraints } from "@dnd-kit/dom";
import {
  type DragDropEventHandlers,
  DragDropProvider,
  KeyboardSensor,
  PointerSensor,
  useDroppable,
} from "@dnd-kit/react";
import { isSortable, useSortable } from "@dnd-kit/react/sortable";
import {
  memo,
  type ReactNode,
  type RefObject,
  useEffect,
  useLayoutEffect,
  useMemo,
  useReducer,
  useState,
} from "react";
import type { ItemId } from "../../../content/items/types";
import { device } from "../../../device/device";
import { reorderStacks } from "../../../rules/inventory/bagOrder";
import { carryStack } from "../../../rules/inventory/stackTaps";
import { dropStackInSlot } from "../../../rules/inventory/storage";
import { session } from "../../../state/sessionValues";
import { translateText } from "../../../text/translate";
import { stillPixels } from "../../../ui/buttons/useLongPress";
import { useGame } from "../../../ui/useGame";
import { describeDrag, draggingHelp, tabPrefix } from "./describeDrag";

interface ScreenProps {
  /** Has the stacks and the bags somewhere in it. */
  readonly screen: RefObject<HTMLElement | null>;
}

/** What can be carried, and where to. */
export interface DraggableThings {
  /** The place of the bag on show. */
  readonly slotId?: number;
  /** The stacks of that bag. */
  readonly items: readonly ItemId[];
  /** The places of the bags that take a stack. */
  readonly tabs: readonly number[];
}

interface DragAreaProps extends ScreenProps, DraggableThings {
  /** Whether all this is on the page already. */
  readonly isReady?: boolean;
  readonly children?: ReactNode;
}

/** How long a finger rests until it can carry a stack; one that moves before scrolls. */
const liftMillis = 250;

/** Begins with the first move, so that a finger which only rests still taps. */
class MoveAfterRest extends PointerActivationConstraints.Distance {
  private liftedAt = 0;

  override onEvent(event: PointerEvent) {
    if (event.type === "pointerdown") {
      this.liftedAt = event.timeStamp + (event.pointerType === "touch" ? liftMillis : 0);
    }
    this.options.tolerance = event.timeStamp < this.liftedAt ? stillPixels : undefined;
    super.onEvent(event);
  }
}

const sensors = [
  PointerSensor.configure({
    activationConstraints: () => [new MoveAfterRest({ value: stillPixels })],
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

/** Without the plugin that sets `aria-pressed`: by that, tiles say whether they are chosen. */
const plugins = defaultPreset.plugins.filter((plugin) => plugin !== Accessibility);

const partingMillis = 400;

/** The next page doesn't wait until each stack is unregistered: the manager is destroyed as a whole, a moment later. */
function createManager() {
  const manager = new DragDropManager({ sensors, plugins });
  const { destroy, dragOperation, registry } = manager;
  manager.destroy = () => {
    if (!dragOperation.status.idle) return destroy();
    registry.unregister = () => () => {};
    device.timers.after(partingMillis, destroy);
  };
  return manager;
}

/** Lets stacks be carried to another place in their bag, or to another bag. */
export function DragArea({ screen, slotId, items, tabs, isReady = true, children }: DragAreaProps) {
  const [manager] = useState(createManager);
  const drop: DragDropEventHandlers["onDragEnd"] = ({ operation, canceled }) => {
    const { source, target, activatorEvent } = operation;
    describeDrag("{} put down", source);
    if (activatorEvent instanceof KeyboardEvent) focusAgain(screen, source?.id);
    if (canceled || slotId === undefined || !isSortable(source)) return;
    const itemId = Number(source.id) as ItemId;
    const tab = String(target?.id ?? "");
    const placeOf = items[source.index];
    if (tab.startsWith(tabPrefix)) dropStackInSlot(itemId, Number(tab.slice(tabPrefix.length)));
    else if (placeOf !== undefined) reorderStacks(slotId, itemId, placeOf);
  };
  return (
    <DragDropProvider
      manager={manager}
      sensors={sensors}
      plugins={plugins}
      onDragStart={({ operation: { source } }) => {
        carryStack(Number(source?.id) as ItemId);
        describeDrag("{} lifted", source);
      }}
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
      {children}
      <DraggingHelp isReady={isReady} />
    </DragDropProvider>
  );
}

/** Whether the player has a keyboard, not only the one that a phone shows for a text. */
const [hasPressedKey, setPressedKey] = session(false);

/** Follows each stack, so whoever has no keys isn't told. */
function DraggingHelp({ isReady }: { readonly isReady: boolean }) {
  const isTold = useGame(hasPressedKey);
  useEffect(() => {
    if (isTold) return;
    const press = ({ target }: KeyboardEvent) => setPressedKey(!(target instanceof HTMLInputElement));
    window.addEventListener("keydown", press);
    return () => window.removeEventListener("keydown", press);
  }, [isTold]);
  return (
    <p id={draggingHelp} data-ready={isReady || undefined} hidden>
      {isTold &&
        translateText("Press space to lift it, the arrow keys to move it, and space again to put it down.")}
    </p>
  );
}

/** A stack loses the focus while it is carried. */
function focusAgain(screen: ScreenProps["screen"], itemId: string | number | undefined) {
  requestAnimationFrame(() => {
    screen.current?.querySelector<HTMLElement>(`[data-stack="${itemId}"] button`)?.focus();
  });
}

/** A ref that looks for the element each time `current` is read. */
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

interface DraggedStackProps extends ScreenProps {
  readonly itemId: ItemId;
  readonly index: number;
}

const DraggedStack = memo(function DraggedStack({ screen, itemId, index }: DraggedStackProps) {
  const element = useFoundElement(screen, `[data-stack="${itemId}"]`);
  const handle = useFoundElement(screen, `[data-stack="${itemId}"] button`);
  useSortable({ id: itemId, index, element, handle, type: stackType, accept: stackType });
  const [, lookAgain] = useReducer((times: number) => times + 1, 0);
  useLayoutEffect(() => {
    handle.current?.setAttribute("aria-describedby", draggingHelp);
    if (handle.current) return;
    // The list draws its tile with the next frame.
    const frame = requestAnimationFrame(lookAgain);
    return () => cancelAnimationFrame(frame);
  });
  return null;
});

function DropTab({ screen, slotId }: ScreenProps & { readonly slotId: number }) {
  const element = useFoundElement(screen, `[data-bag="${slotId}"]`);
  const { isDropTarget } = useDroppable({ id: `${tabPrefix}${slotId}`, element, accept: stackType });
  useLayoutEffect(() => {
    element.current?.toggleAttribute("data-dropping", isDropTarget);
  }, [element, isDropTarget]);
  return null;
}
