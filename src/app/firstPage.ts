import { device } from "../device/device";
import { getCurrentPage } from "../state/pages";
import { lateView } from "./lateView";
import { pageScreens } from "./screens";

const pauseMillis = 2000;

export const GameScreen = lateView(async () => (await import("./GameScreen")).GameScreen);

/** To be called before the game is read. Whoever comes back has mostly left it on a page of work. */
export function fetchFirstPageAhead() {
  const likely = [GameScreen, pageScreens.inventory, pageScreens.combat];
  void Promise.allSettled(likely.map((view) => view.fetch()));
}

/** Fetches what the player sees first; without a connection it tries until it has all. */
export async function fetchFirstPage(): Promise<void> {
  try {
    await Promise.all([GameScreen.fetch(), pageScreens[getCurrentPage()].fetch()]);
  } catch (error) {
    console.error(error);
    await new Promise<void>((rested) => {
      device.timers.after(pauseMillis, rested);
    });
    await fetchFirstPage();
  }
}
