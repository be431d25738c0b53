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
  useLayoutEffect(() => {
    const element = moved.current;
    if (!element || !phase || window.matchMedia("(prefers-reduced-motion: reduce)").matches) return;
    const { duration, originMillis } = phase;
    const animation = element.animate(framesFor(duration), {
      duration,
      iterations: Number.POSITIVE_INFINITY,
    });
    animation.currentTime = (device.clock.now() - originMillis) % duration;
    return () => {
      const { transform } = isLaidDown ? getComputedStyle(element) : {};
      animation.cancel();
      if (transform) element.animate([{ transform }, {}], { duration: 220, easing: "ease-in" });
    };
  });
  return (
    <span ref={moved} className={className} style={style}>
      {children}
    </span>
  );
}
