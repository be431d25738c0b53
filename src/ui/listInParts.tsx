import { useCallback, useDeferredValue, useEffect, useRef, useState } from "react";

/**
 * How many tiles of a long list are drawn: first as many as answer the tap, with the next frame a screen and
 * more, then the further the player scrolls. Whoever shows another list in the same tiles gives each a name.
 */
export function useListInParts(first: number, atOnce: number, list = "") {
  const [wanted, setWanted] = useState({ list, count: atOnce });
  if (wanted.list !== list) setWanted({ list, count: atOnce });
  const drawnCount = useDeferredValue(wanted.count, first);
  const drawnList = useDeferredValue(list);
  const shown = drawnList === list ? drawnCount : first;
  // The end of the first tiles is in sight until the others, which are wanted already, are drawn.
  const showMore = useCallback(
    () => setWanted((last) => (last.count > shown ? last : { ...last, count: last.count + atOnce })),
    [atOnce, shown],
  );
  return { shown, showMore };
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
