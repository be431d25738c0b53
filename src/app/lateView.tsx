import { type ComponentType, createContext, type ReactNode, use, useEffect, useState } from "react";
import { device } from "../device/device";
import { BeingFetched } from "./BeingFetched";
import { untilScriptArrives } from "./missingScreens";

/** A view whose code is fetched when it is needed. Once there, it is drawn like any other. */
export type LateView<Props = object> = ComponentType<Props> & { readonly fetch: () => Promise<void> };

/** A wait that is over sooner isn't worth a word. */
const patienceMillis = 700;

/** Places what is shown instead of a view that hasn't arrived, if not where the view will be. */
export const LayMeanwhile = createContext<(meanwhile: ReactNode) => ReactNode>((meanwhile) => meanwhile);

export function lateView<Props extends object>(
  fetchView: () => Promise<ComponentType<Props>>,
): LateView<Props> {
  let View: ComponentType<Props> | undefined;
  let underWay: Promise<void> | undefined;

  async function fetchOnce() {
    try {
      View = await fetchView();
    } finally {
      // What didn't arrive is fetched anew by whoever opens it again.
      underWay = undefined;
    }
  }

  async function fetch() {
    if (View) return;
    underWay ??= fetchOnce();
    await underWay;
  }

  function Late(props: Props) {
    const [outcome, setOutcome] = useState<{ readonly error?: unknown }>({});
    const isThere = View !== undefined;
    useEffect(() => {
      if (isThere) return;
      const wish = new AbortController();
      untilScriptArrives(fetch, wish.signal).then(
        () => setOutcome({}),
        (error) => setOutcome({ error }),
      );
      return () => wish.abort();
    }, [isThere]);
    if (outcome.error) throw outcome.error;
    return View ? <View {...props} /> : <Meanwhile />;
  }

  return Object.assign(Late, { fetch });
}

function Meanwhile() {
  const lay = use(LayMeanwhile);
  const [isLate, setLate] = useState(false);
  useEffect(() => device.timers.after(patienceMillis, () => setLate(true)), []);
  return isLate && lay(<BeingFetched />);
}
