import { useRef, useSyncExternalStore } from "react";
import { storeRevision, watchStore } from "../state/changes";
import { sameContent } from "./sameContent";

/**
 * The value that a getter gives now. The view is drawn again only when its content
 * changes, so a getter may build a fresh list each time.
 */
export function useGame<Value>(getter: () => Value): Value {
  const last = useRef<{ revision: number; getter: () => Value; value: Value }>(undefined);
  return useSyncExternalStore(watchStore, () => {
    const revision = storeRevision();
    const known = last.current;
    if (known?.revision === revision && known.getter === getter) return known.value;
    const asked = getter();
    const value = known && sameContent(known.value, asked) ? known.value : asked;
    last.current = { revision, getter, value };
    return value;
  });
}
