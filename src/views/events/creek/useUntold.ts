import { useRef } from "react";
import { creekToCoastEvent } from "../../../content/events/ids";
import { isTossing } from "../../../rules/events/coinToss";
import { useGame } from "../../../ui/useGame";

/** What the player may know: while coins drop, the value from before the toss, for the new one tells the result. */
export function useUntold<Value>(getter: () => Value): Value {
  const value = useGame(getter);
  const isHidden = useGame(isRiverTossing);
  const seen = useRef(value);
  if (!isHidden) seen.current = value;
  return seen.current;
}

export function isRiverTossing() {
  return isTossing(creekToCoastEvent);
}
