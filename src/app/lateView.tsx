import { type ComponentType, useEffect, useState } from "react";

/** A view whose code is fetched when it is needed. Once there, it is drawn like any other. */
export type LateView<Props = object> = ComponentType<Props> & { readonly fetch: () => Promise<void> };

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
      if (!isThere)
        fetch().then(
          () => setOutcome({}),
          (error) => setOutcome({ error }),
        );
    }, [isThere]);
    if (outcome.error) throw outcome.error;
    return View && <View {...props} />;
  }

  return Object.assign(Late, { fetch });
}
