import { loadAnew } from "../device/browser/loadAnew";
import { isMissingScript, scriptsAnswer } from "../device/browser/missingScripts";
import { rest } from "../device/rest";
import { getCurrentPage } from "../state/pages/pages";
import { everythingWritten } from "../state/store";
import { lateView } from "./lateView";
import { pageScreens } from "./screens";
import { setStartStatus } from "./stage";
import { noteGameReached } from "./startStatus";

const pauseMillis = 2000;

export const GameScreen = lateView(async () => (await import("./GameScreen")).GameScreen);

/** To be called before the game is read. Whoever comes back has mostly left it on a page of work. */
export function fetchFirstPageAhead() {
  const likely = [GameScreen, pageScreens.inventory, pageScreens.combat];
  void Promise.allSettled(likely.map((view) => view.fetch()));
}

/** Fetches what the player sees first; without a connection it waits until all can be had. */
export async function fetchFirstPage(): Promise<void> {
  try {
    await Promise.all([GameScreen.fetch(), pageScreens[getCurrentPage()].fetch()]);
  } catch (error) {
    console.error(error);
    if (isMissingScript(error)) {
      setStartStatus("waiting for a connection");
      await scriptsAnswer();
      // This start has done nothing wrong.
      noteGameReached();
      await everythingWritten().catch(console.error);
      loadAnew();
    }
    await rest(pauseMillis);
    await fetchFirstPage();
  }
}
