import { useEffect, useState } from "react";
import { device } from "../../device/device";
import type { TutorialStep } from "../types";

const lookMillis = 200;
/** A page has opened long before. */
const lostMillis = 3000;

/** Where the button stands that the step asks for. */
export type TargetPlace = "expected" | "above" | "below" | "lost";

/** Follows the button, so that what Cora says never lies over it; pages open, scroll and move. */
export function useGuideTarget(step: TutorialStep): TargetPlace {
  const [place, setPlace] = useState<TargetPlace>("expected");
  useEffect(() => {
    let target: Element | null = null;
    const began = device.clock.now();
    return device.timers.every(lookMillis, () => {
      const found = document.querySelector(`[data-guide="${step}"] > *`);
      if (found && !target) found.scrollIntoView({ block: "nearest" });
      target = found;
      if (found) setPlace(isInUpperHalf(found) ? "above" : "below");
      else if (device.clock.now() - began > lostMillis) setPlace("lost");
    });
  }, [step]);
  return place;
}

function isInUpperHalf(target: Element) {
  const { top, bottom } = target.getBoundingClientRect();
  return top + bottom < window.innerHeight;
}
