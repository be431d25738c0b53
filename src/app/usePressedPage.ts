import { useEffect, useState } from "react";
import { device } from "../device/device";
import type { AppState } from "../state/types";
import { pageBehind } from "../ui/buttons/leadsTo";

/** A page that was drawn longer ago may tell what no longer holds. */
const freshMillis = 1000;

/** The page on whose button a finger lies, which most likely opens next. */
export function usePressedPage(current: AppState) {
  const [pressed, setPressed] = useState<AppState>();
  useEffect(() => {
    let stopWaiting = () => {};
    const press = ({ target }: PointerEvent) => {
      const page = target instanceof Element ? pageBehind(target) : undefined;
      stopWaiting();
      setPressed(page);
      if (page) stopWaiting = device.timers.after(freshMillis, () => setPressed(undefined));
    };
    window.addEventListener("pointerdown", press);
    return () => {
      stopWaiting();
      window.removeEventListener("pointerdown", press);
    };
  }, []);
  // Once open, it is drawn by itself; left again, it mustn't stay.
  if (pressed === current) setPressed(undefined);
  return pressed === current ? undefined : pressed;
}
