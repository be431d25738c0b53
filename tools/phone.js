import { chromium } from "playwright-core";
import { ensureBrowser } from "./prepare.js";

/** Neither Chromium nor the game reaches any server but those of this machine; whoever asks for one is refused at once. */
export const launchOptions = () => ({
  executablePath: ensureBrowser(),
  args: [
    "--disable-quic",
    "--no-first-run",
    "--disable-background-networking",
    "--disable-component-update",
    "--disable-sync",
    "--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE 127.0.0.1, EXCLUDE localhost",
  ],
});

/** The phones that players hold, for tests, photographs and measurements. */
export const phones = {
  small: { width: 360, height: 640 },
  common: { width: 390, height: 844 },
  large: { width: 430, height: 932 },
};

/** The window of a common phone. */
export const phoneWindow = {
  viewport: phones.common,
  deviceScaleFactor: 2,
  hasTouch: true,
  isMobile: true,
};

export function launchBrowser() {
  return chromium.launch(launchOptions());
}

/**
 * A phone whose storage lives in a folder, so that it survives the end of its processes.
 * @param {string} folder
 */
export function launchPhone(folder) {
  return chromium.launchPersistentContext(folder, { ...launchOptions(), ...phoneWindow });
}
