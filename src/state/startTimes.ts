import { earliestMillis } from "../device/build";
import { simulationAwareNowMillis } from "./gameClock";
import { putValue, readValue, type StoredValue, storedKeys } from "./store";
import { entryOfKey } from "./valueTable";

/** The stored keys marked `startTime(…)`, so that `bringStartsToNow` needn't search all values. */
let startKeys = new Set<string>();

export function noteStart(key: string) {
  startKeys.add(key);
}

function notAfter(nowMillis: number, value: StoredValue | undefined) {
  if (typeof value === "number") return Math.min(value, nowMillis);
  if (typeof value !== "object") return value;
  const isAhead = (text: string) => Number(/-?\d+$/.exec(text)?.[0]) > nowMillis;
  return value.some(isAhead)
    ? value.map((text) => (isAhead(text) ? text.replace(/-?\d+$/, String(nowMillis)) : text))
    : value;
}

/**
 * What seems to begin later began while the phone's clock was ahead: it begins now, or it would stand still until
 * that day. True if there was any.
 */
export function bringStartsToNow(nowMillis: number) {
  let wasAhead = false;
  if (nowMillis < earliestMillis) return wasAhead;
  for (const key of startKeys) {
    const value = readValue(key);
    const begun = notAfter(nowMillis, value);
    if (begun === undefined || begun === value) continue;
    putValue(key, begun, entryOfKey(key)?.isCondition !== false);
    wasAhead = true;
  }
  return wasAhead;
}

export function loadStarts() {
  startKeys = new Set([...storedKeys()].filter((key) => entryOfKey(key)?.isStart));
  bringStartsToNow(simulationAwareNowMillis());
}
