import type { Device } from "../device";
import { browserFiles } from "./browserFiles";
import { browserSoleWindow } from "./browserSoleWindow";
import { BrowserStorage } from "./browserStorage";
import { browserVisibility } from "./browserVisibility";

export function browserDevice(): Device {
  // Without this, a browser short of space may drop the player's game.
  void navigator.storage?.persist?.();
  return {
    clock: { now: () => Date.now() },
    timers: {
      after(delayMillis, run) {
        const timer = setTimeout(run, delayMillis);
        return () => clearTimeout(timer);
      },
      every(periodMillis, run) {
        const timer = setInterval(run, periodMillis);
        return () => clearInterval(timer);
      },
    },
    chance: Math.random,
    storage: new BrowserStorage(),
    files: browserFiles,
    visibility: browserVisibility,
    soleWindow: browserSoleWindow,
  };
}
