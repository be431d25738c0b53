import { onlyWindow, type SoleWindow } from "../soleWindow";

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
      if (isHeld) lost();
      else granted(true);
    });
  });
}

async function isHeldSomewhere() {
  const { held = [] } = await navigator.locks.query();
  return held.some(({ name }) => name === lockName);
}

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
