import type { MouseEvent } from "react";

/** A tap before something that fades in is there brings it, and does nothing else. */
export function showAtOnce(tap: MouseEvent<HTMLElement>) {
  const coming = tap.currentTarget.getAnimations();
  for (const animation of coming) animation.finish();
  if (coming.length > 0) tap.stopPropagation();
}
