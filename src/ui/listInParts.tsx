import { useCallback, useDeferredValue, useEffect, useLayoutEffect, useRef, useState } from "react";
import { device } from "../device/device";

/**
 * How many tiles of a long list are drawn: `first` answer the tap, with the next frame there are `atOnce`, and
 * as many more whenever the player gets to the end. `list` names the present one of several lists in the same tiles.
 * Where the page around the tiles takes long by itself, `atOpening` can be less than `first`.
 */
export function useListInParts(first: number, atOnce: number, list = "", atOpening = first) {
  const [wanted, setWanted] = useState({ list, count: atOnce });
  if (wanted.list !== list) setWanted({ list, count: atOnce });
  const drawnCount = useDeferredValue(wanted.count, atOpening);
  const drawnList = useDeferredValue(list);
  const shown = drawnList === list ? drawnCount : first;
  // `RestOfList` stays in sight until the tiles that are wanted already are drawn: it mustn't ask for more meanwhile.
  const showMore = useCallback(
    () => setWanted((last) => (last.count > shown ? last : { ...last, count: last.count + atOnce })),
    [atOnce, shown],
  );
  return { shown, showMore };
}

const pauseMillis = 40;

/** The same for a list that opens in its middle: the rest is drawn by itself, so that the player scrolls freely. */
export function useGrowingList(first: number, atOnce: number, total: number) {
  const { shown, showMore } = useListInParts(first, atOnce);
  useEffect(() => {
    if (shown < total) return device.timers.after(pauseMillis, showMore);
  }, [shown, total, showMore]);
  return shown;
}

/** For the element that scrolls: another list in it begins at its top. */
export function useTopOfList(list: string) {
  const scroller = useRef<HTMLDivElement>(null);
  const shownList = useRef(list);
  useLayoutEffect(() => {
    // The first list is at its top: setting `scrollTop` would lay out the whole page once more.
    if (shownList.current !== list && scroller.current) scroller.current.scrollTop = 0;
    shownList.current = list;
  }, [list]);
  return scroller;
}

interface RestOfListProps {
  /** The room of the tiles that are still to come, as any CSS length. */
  readonly height: string;
  readonly onReach: () => void;
}

/** Keeps the room of what isn't drawn yet, and tells when the player gets there. Its list has a `data-scroller`. */
export function RestOfList({ height, onReach }: RestOfListProps) {
  const place = useRef<HTMLLIElement>(null);
  useEffect(() => {
    const scroller = place.current?.closest("[data-scroller]");
    const observer = new IntersectionObserver(
      (entries) => {
        if (entries.some(({ isIntersecting }) => isIntersecting)) onReach();
      },
      { root: scroller, rootMargin: "50% 0px" },
    );
    if (place.current) observer.observe(place.current);
    return () => observer.disconnect();
  }, [onReach]);
  return <li style={{ gridColumn: "1 / -1", height }} aria-hidden ref={place} />;
}
