import { chromium } from "playwright-core";
import { ensureBrowser } from "../prepare.js";
import { tapLikePlayer } from "./playersHand.js";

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
  /** Letters grow with the height: nowhere have words less room. */
  slim: { width: 360, height: 840 },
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

/** What players speak, unless a test says otherwise: the game follows them, and this machine may speak any language. */
const locale = "en-US";

/**
 * How long a page may take for one step, in milliseconds. A machine that is slow to open a browser, because it is old or
 * busy, is slow at all else.
 */
export let patience = 30_000;

/** @template Opened @param {Promise<Opened>} opening */
async function learnPatience(opening) {
  const began = performance.now();
  const opened = await opening;
  patience = 30_000 + 100 * (performance.now() - began);
  return opened;
}

/** @param {import("playwright-core").BrowserContext} context */
async function handToPlayer(context) {
  context.setDefaultTimeout(patience);
  await tapLikePlayer(context);
  return context;
}

export async function launchBrowser() {
  const browser = await learnPatience(chromium.launch(launchOptions()));
  const open = browser.newContext.bind(browser);
  browser.newContext = async (options) => handToPlayer(await open({ locale, ...options }));
  return browser;
}

/**
 * A phone whose storage lives in a folder, so that it survives the end of its processes.
 * @param {string} folder
 */
export async function launchPhone(folder) {
  const options = { ...launchOptions(), ...phoneWindow, locale };
  return handToPlayer(await chromium.launchPersistentContext(folder, options));
}
