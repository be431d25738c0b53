import { type MouseEvent, type PointerEvent, useEffect, useRef } from "react";
import { device } from "../../device/device";

const longPressMillis = 500;
/** A finger never rests quite still: so far, in pixels, it hasn't moved. */
export const stillPixels = 10;

function isOfFinger(event: Event) {
  return "pointerType" in event && event.pointerType === "touch";
}

/** When a finger lifts after a long press, something else may lie under it by then. */
function dropNextClick() {
  const press = new AbortController();
  const untilThen = { capture: true, signal: press.signal };
  const drop = (event: globalThis.MouseEvent) => {
    // Keys and screen readers click with a `detail` of 0.
    if (event.detail > 0) event.stopPropagation();
    press.abort();
  };
  window.addEventListener("click", drop, untilThen);
  window.addEventListener("pointerdown", () => press.abort(), untilThen);
}

/**
 * Handlers for a button with a second action: hold it, click it with the right button, or press the
 * key for context menus. A finger that lifts before without having moved taps; one that moves does neither.
 */
export function useLongPress(act: (() => void) | undefined) {
  const stopWaiting = useRef(() => {});
  /** Where the present press began; nothing once it has moved or lifted. */
  const start = useRef<{ readonly x: number; readonly y: number }>(undefined);
  const acted = useRef(false);
  if (!act) return {};

  const end = () => {
    start.current = undefined;
    stopWaiting.current();
  };
  /** The next finger ends it, wherever it comes down: whoever zooms with two holds nothing. */
  const wait = () => {
    const press = new AbortController();
    const stopTimer = device.timers.after(longPressMillis, fire);
    window.addEventListener("pointerdown", end, { capture: true, signal: press.signal });
    stopWaiting.current = () => {
      stopTimer();
      press.abort();
    };
  };
  const fire = () => {
    stopWaiting.current();
    acted.current = true;
    if (start.current) dropNextClick();
    act();
  };
  return {
    onPointerDown: ({ button, isPrimary, clientX: x, clientY: y }: PointerEvent) => {
      if (!isPrimary) return;
      start.current = { x, y };
      acted.current = false;
      if (button === 0) wait();
    },
    onPointerMove: ({ clientX, clientY }: PointerEvent) => {
      const { x = clientX, y = clientY } = start.current ?? {};
      if (Math.hypot(clientX - x, clientY - y) > stillPixels) end();
    },
    onPointerUp: end,
    onPointerLeave: end,
    onPointerCancel: end,
    onContextMenu: (event: MouseEvent) => {
      event.preventDefault();
      // Phones send "contextmenu" too once a finger has rested for long, perhaps after the press has done its work.
      const isOver = start.current ? acted.current : isOfFinger(event.nativeEvent);
      if (!isOver) fire();
    },
  };
}

/**
 * After "contextmenu" a phone sends no "click" when the finger lifts. In the game that finger taps, however long it has
 * rested.
 */
export function useSlowTaps() {
  useEffect(() => {
    document.addEventListener("contextmenu", tapOnceLifted);
    return () => document.removeEventListener("contextmenu", tapOnceLifted);
  }, []);
}

function tapOnceLifted(event: Event) {
  const button = event.target instanceof Element ? event.target.closest("button") : null;
  if (!button || event.defaultPrevented || !isOfFinger(event)) return;
  event.preventDefault();
  const press = new AbortController();
  const { signal } = press;
  const lift = ({ clientX, clientY }: globalThis.PointerEvent) => {
    press.abort();
    if (button.contains(document.elementFromPoint(clientX, clientY))) button.click();
  };
  button.addEventListener("pointerup", lift, { signal });
  button.addEventListener("pointerleave", () => press.abort(), { signal });
  button.addEventListener("pointercancel", () => press.abort(), { signal });
}
