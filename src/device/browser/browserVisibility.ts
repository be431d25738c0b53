import type { Visibility } from "../visibility";

export const browserVisibility: Visibility = {
  isVisible: () => document.visibilityState === "visible",
  watch(changed) {
    const check = () => changed(document.visibilityState === "visible");
    // Phones may end a page without another word after "pagehide".
    const leave = () => changed(false);
    document.addEventListener("visibilitychange", check);
    window.addEventListener("pagehide", leave);
    window.addEventListener("pageshow", check);
    return () => {
      document.removeEventListener("visibilitychange", check);
      window.removeEventListener("pagehide", leave);
      window.removeEventListener("pageshow", check);
    };
  },
};
