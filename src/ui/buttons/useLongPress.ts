import { type MouseEvent, type PointerEvent, useRef } from "react";
import { device } from "../../device/device";

const longPressMillis = 500;

/**
 * Handlers for a button with a second action: hold it, click it with the right button, or press the
 * key for context menus. The tap that ends a long press does nothing more.
 */
export function useLongPress(act: (() => void) | undefined) {
  const stopWaiting = useRef(() => {});
  const pressing = useRef(false);
  const acted = useRef(false);
  if (!act) return {};

  const end = () => {
    pressing.current = false;
    stopWaiting.current();
  };
  const fire = () => {
    stopWaiting.current();
    // Phones send the menu event as well once the finger has rested long enough.
    if (pressing.current && acted.current) return;
    acted.current = true;
    act();
  };
  return {
    onPointerDown: ({ button }: PointerEvent) => {
      pressing.current = true;
      acted.current = false;
      if (button === 0) stopWaiting.current = device.timers.after(longPressMillis, fire);
    },
    onPointerUp: end,
    onPointerLeave: end,
    onPointerCancel: end,
    onContextMenu: (event: MouseEvent) => {
      event.preventDefault();
      fire();
    },
    onClickCapture: (event: MouseEvent) => {
      // A keyboard's click has no count.
      if (acted.current && event.detail > 0) event.stopPropagation();
      acted.current = false;
    },
  };
}
