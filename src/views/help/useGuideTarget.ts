import { useEffect, useState } from "react";
import type { TutorialStep } from "../../content/help/types";
import { device } from "../../device/device";

const lookMillis = 200;
/** A page has opened long before. */
const lostMillis = 3000;

/** The part of the page above which the line has its place. */
const lineEnd = 0.35;

/**
 * Where the button stands that the step asks for: "behind" the place of Cora's line or "below" it. It is "expected"
 * until it was found, and "lost" when the page has none.
 */
export type TargetPlace = "expected" | "behind" | "below" | "lost";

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
      if (found) setPlace(isBehindLine(found) ? "behind" : "below");
      else if (device.clock.now() - began > lostMillis) setPlace("lost");
    });
  }, [step]);
  return place;
}

function isBehindLine(target: Element) {
  // A zoomed window shows only a part of the page.
  const top = target.getBoundingClientRect().top + window.scrollY;
  return top < lineEnd * document.documentElement.scrollHeight;
}
