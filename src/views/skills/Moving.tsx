import { type CSSProperties, type ReactNode, useLayoutEffect, useRef } from "react";
import { device } from "../../device/device";
import type { BarPhase } from "../../ui/bars/ProgressBarView";

interface MovingProps {
  /** What it does in each period, in phase with the clock; it rests without one. */
  readonly phase?: BarPhase;
  readonly framesFor: (duration: number) => Keyframe[];
  /** Whether it is laid down at the end, and not just back at its place. */
  readonly isLaidDown?: boolean;
  readonly className?: string;
  readonly style?: CSSProperties;
  readonly children?: ReactNode;
}

/** Moves by an animation of the browser's, however busy the page is. Started anew, it is where it would have been. */
export function Moving({ phase, framesFor, isLaidDown, className, style, children }: MovingProps) {
  const moved = useRef<HTMLSpanElement>(null);
  const running = useRef<Animation>(undefined);
  useLayoutEffect(() => {
    const element = moved.current;
    const last = running.current;
    if (!element || window.matchMedia("(prefers-reduced-motion: reduce)").matches) return;
    if (!phase && !last) return;
    // Only when the work ends, not when the page goes: `getComputedStyle` would lay it out once more.
    const pose = !phase && isLaidDown && getComputedStyle(element).transform;
    last?.cancel();
    running.current = undefined;
    if (phase) running.current = runInPhase(element, framesFor(phase.duration), phase);
    else if (pose) element.animate([{ transform: pose }, {}], { duration: 220, easing: "ease-in" });
  });
  useLayoutEffect(
    () => () => {
      running.current?.cancel();
      running.current = undefined;
    },
    [],
  );
  return (
    <span ref={moved} className={className} style={style}>
      {children}
    </span>
  );
}

function runInPhase(element: Element, frames: Keyframe[], { duration, originMillis }: BarPhase) {
  const delay = -((device.clock.now() - originMillis) % duration);
  return element.animate(frames, { duration, delay, iterations: Number.POSITIVE_INFINITY });
}
