import type { Visibility } from "../visibility";

export const browserVisibility: Visibility = {
  isVisible: () => document.visibilityState === "visible",
  watch(changed) {
    const watching = new AbortController();
    const { signal } = watching;
    const check = () => changed(document.visibilityState === "visible");
    const leave = () => {
      // Phones may end a page without another word. One that is shown once more begins anew, and must not play until then.
      watching.abort();
      changed(false);
    };
    document.addEventListener("visibilitychange", check, { signal });
    window.addEventListener("pagehide", leave, { signal });
    return () => watching.abort();
  },
};
