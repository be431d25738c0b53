import type { AppState } from "../content/pages";
import { followPlayer, loadAnew, takePageToGoOn } from "../device/browser/loadAnew";
import { isMissingScript, scriptsAnswer } from "../device/browser/missingScripts";
import { device } from "../device/device";
import { rest } from "../device/rest";
import { MemoryStorage } from "../device/storage";
import { currentTutorialStep, isTutorialUnderWay } from "../player/knowledge/tutorialStep";
import { pressSkill, pressSkillsMenu } from "../rules/navigation/navigation";
import { getCurrentPage } from "../state/pages/pages";
import { selectPage } from "../state/pages/selectPage";
import { everythingWritten } from "../state/store";

const pauseMillis = 4000;

/**
 * Fetches a view until it is there, or nobody waits for it any more. Browsers remember a script that has failed, so the
 * game begins anew once it can be had.
 */
export async function untilScriptArrives(fetch: () => Promise<void>, wish: AbortSignal): Promise<void> {
  try {
    await fetch();
  } catch (error) {
    if (!isMissingScript(error)) throw error;
    await scriptsAnswer();
    if (wish.aborted) return;
    await beginAnew().catch(console.error);
    await rest(pauseMillis);
    if (!wish.aborted) await untilScriptArrives(fetch, wish);
  }
}

async function beginAnew() {
  // A game that ends with its page can only hope for a browser that forgets.
  if (device.storage instanceof MemoryStorage) return;
  await everythingWritten();
  loadAnew();
}

/** Brings the player back to the page at which the game was loaded anew; in the first lesson too. */
export function goOnAtPage() {
  followPlayer(getCurrentPage);
  const page = takePageToGoOn() as AppState | undefined;
  if (!page || page === getCurrentPage()) return;
  if (!isTutorialUnderWay()) selectPage(page);
  else if (page === "crafting" && currentTutorialStep() === "select_skills_menu") {
    pressSkillsMenu();
    pressSkill(page);
  }
}
