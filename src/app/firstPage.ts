import { device } from "../device/device";
import { getCurrentPage } from "../state/pages";
import { fetchScreensAhead } from "./fetchScreensAhead";
import { lateView } from "./lateView";
import { pageScreens } from "./screens";

const pauseMillis = 2000;

export const GameScreen = lateView(async () => (await import("./GameScreen")).GameScreen);

/** Fetches what the player sees first; without a connection it tries until it has all. */
export async function fetchFirstPage(): Promise<void> {
  try {
    await Promise.all([GameScreen.fetch(), pageScreens[getCurrentPage()]?.fetch()]);
    // Whoever comes back is told at once what the time away has brought.
    void fetchScreensAhead();
  } catch (error) {
    console.error(error);
    await new Promise<void>((rested) => {
      device.timers.after(pauseMillis, rested);
    });
    await fetchFirstPage();
  }
}
