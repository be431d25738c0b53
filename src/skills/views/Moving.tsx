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

/** Moves by itself, however busy the page is. Set going anew, it is where it would have been. */
export function Moving({ phase, framesFor, isLaidDown, className, style, children }: MovingProps) {
  const moved = useRef<HTMLSpanElement>(null);
  const lastPose = useRef("");
  useLayoutEffect(() => {
    const element = moved.current;
    if (!element || window.matchMedia("(prefers-reduced-motion: reduce)").matches) return;
    if (!phase && !lastPose.current) return;
    const animation = phase
      ? runInPhase(element, framesFor(phase.duration), phase)
      : element.animate([{ transform: lastPose.current }, {}], { duration: 220, easing: "ease-in" });
    lastPose.current = "";
    return () => {
      if (phase && isLaidDown) lastPose.current = getComputedStyle(element).transform;
      animation.cancel();
    };
  });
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
