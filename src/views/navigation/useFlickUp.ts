import { type MouseEvent, type PointerEvent, useRef } from "react";

/** Pixels a second; slower is a tap that trembles. */
const slowestFlick = 100;
const shortestFlick = 12;

/** Handlers for what lies around a button: a flick upwards does something of its own in place of the tap. */
export function useFlickUp(act: (() => void) | undefined) {
  const began = useRef({ y: 0, millis: 0 });
  const flicked = useRef(false);
  return {
    onPointerDown: ({ clientY, timeStamp }: PointerEvent) => {
      began.current = { y: clientY, millis: timeStamp };
      flicked.current = false;
    },
    onPointerUp: ({ clientY, timeStamp }: PointerEvent) => {
      const way = began.current.y - clientY;
      const speed = (way * 1000) / Math.max(1, timeStamp - began.current.millis);
      flicked.current = act !== undefined && way >= shortestFlick && speed > slowestFlick;
      if (flicked.current) act?.();
    },
    onClickCapture: (event: MouseEvent) => {
      if (flicked.current) event.stopPropagation();
      flicked.current = false;
    },
  };
}
