import { onlyWindow, type SoleWindow } from "../soleWindow";
import { isLoadingAnew, loadAnewAfterBack } from "./loadAnew";

const lockName = "osrel-wilds";

/** Holds the lock until the page closes; `granted` tells whether it was to be had. */
function hold(options: LockOptions, lost: () => void) {
  return new Promise<boolean>((granted) => {
    let isHeld = false;
    const request = async () =>
      navigator.locks.request(lockName, options, (lock) => {
        isHeld = lock !== null;
        granted(isHeld);
        return isHeld ? new Promise<never>(() => {}) : undefined;
      });
    request().catch(() => {
      // Another window has stolen the lock, or this browser gives none to anybody.
      if (!isHeld) granted(true);
      // WebKit takes it from a page that it keeps: no other window plays, and the new page gets it back.
      else if (!isLoadingAnew()) lost();
    });
  });
}

async function isHeldSomewhere() {
  const { held = [] } = await navigator.locks.query();
  return held.some(({ name }) => name === lockName);
}

/** WebKit keeps a page that the player has left, but not its lock: when they go back to it, the game begins anew. */
window.addEventListener("pageshow", ({ persisted }) => {
  if (persisted) loadAnewAfterBack();
});

// A page that was not loaded securely, as over the local network, has no locks.
export const browserSoleWindow: SoleWindow = navigator.locks
  ? {
      // On a full disk a browser refuses the lock although nobody has it.
      claim: async (lost) => (await hold({ ifAvailable: true }, lost)) || !(await isHeldSomewhere()),
      takeOver: async (lost) => {
        await hold({ steal: true }, lost);
      },
    }
  : onlyWindow;
