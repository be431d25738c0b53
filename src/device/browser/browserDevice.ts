import type { Device } from "../device";
import { MemoryFiles } from "../files";
import { MemoryStorage } from "../storage";
import { browserCodeScanner } from "./browserCodeScanner";
import { browserCopies } from "./browserCopies";
import { browserDeviceInfo } from "./browserDeviceInfo";
import { browserFilePicker } from "./browserFilePicker";
import { browserFileSharing } from "./browserFileSharing";
import { browserFiles } from "./browserFiles";
import { browserLinks } from "./browserLinks";
import { browserNetworkTime } from "./browserNetworkTime";
import { browserNotifications } from "./browserNotifications";
import { browserReports } from "./browserReports";
import { browserSavedGames } from "./browserSavedGames";
import { browserSoleWindow } from "./browserSoleWindow";
import { BrowserSound } from "./browserSound";
import { browserStorage } from "./browserStorage";
import { browserStoreReview } from "./browserStoreReview";
import { browserTideService } from "./browserTideService";
import { browserTranslationFiles } from "./browserTranslationFiles";
import { browserVisibility } from "./browserVisibility";

export function browserDevice(): Device {
  return {
    clock: { now: () => Date.now(), openFor: () => performance.now() },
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
    storage: browserStorage,
    files: browserFiles,
    copies: browserCopies,
    visibility: browserVisibility,
    soleWindow: browserSoleWindow,
    sound: new BrowserSound(),
    info: browserDeviceInfo,
    fileSharing: browserFileSharing,
    filePicker: browserFilePicker,
    savedGames: browserSavedGames,
    networkTime: browserNetworkTime,
    tideService: browserTideService,
    notifications: browserNotifications,
    links: browserLinks,
    reports: browserReports,
    codeScanner: browserCodeScanner,
    translationFiles: browserTranslationFiles,
    storeReview: browserStoreReview,
  };
}

/**
 * Without this, a browser short of space may drop the player's game. Some ask the player, so it waits until there is a
 * game to keep: nobody understands such a question at a first start.
 */
export function askToKeepGame() {
  void navigator.storage?.persist?.().catch(() => {});
}

/** For a page whose database can't be had: of the game only its copies outlast the window. */
export function withoutDatabase(device: Device): Device {
  return { ...device, storage: new MemoryStorage(), files: new MemoryFiles(device.clock.now) };
}

/** For a page that may keep nothing: the game lasts as long as its window. */
export function withoutStorage(device: Device): Device {
  return { ...withoutDatabase(device), copies: new MemoryFiles(device.clock.now) };
}
