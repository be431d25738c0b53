import { onlyWindow, type SoleWindow } from "../soleWindow";

const lockName = "osrel-wilds";

/** Holds the lock until the page closes; `granted` tells whether it was to be had. */
function hold(options: LockOptions, lost: () => void) {
  return new Promise<boolean>((granted) => {
    navigator.locks
      .request(lockName, options, (lock) => {
        granted(lock !== null);
        return lock === null ? undefined : new Promise<never>(() => {});
      })
      // A request is only refused once it was granted: another window has stolen the lock.
      .catch(lost);
  });
}

// A page that was not loaded securely, as over the local network, has no locks.
export const browserSoleWindow: SoleWindow = navigator.locks
  ? {
      claim: (lost) => hold({ ifAvailable: true }, lost),
      takeOver: async (lost) => {
        await hold({ steal: true }, lost);
      },
    }
  : onlyWindow;
