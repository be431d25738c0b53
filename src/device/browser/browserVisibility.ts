import type { Visibility } from "../visibility";
import { isPageLeft, leftAfterMillis } from "./leftPage";
import { isLoadingAnew } from "./loadAnew";

export const browserVisibility: Visibility = {
  isVisible: () => document.visibilityState === "visible",
  watch(changed) {
    const tell = (visible: boolean) => isLoadingAnew() || changed(visible);
    // A page that was left is shown for a moment before it begins anew (`browserSoleWindow.ts`): it must not play then.
    const check = () => isPageLeft() || tell(browserVisibility.isVisible());
    const leave = () => {
      // Phones may end a page without another word.
      tell(false);
      setTimeout(check, leftAfterMillis);
    };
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
