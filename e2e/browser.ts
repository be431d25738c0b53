import { afterAll, inject } from "vitest";
import { launchBrowser, phones, phoneWindow } from "../tools/phone.js";

/** Where the built game is served. */
export const address = inject("address");

/** Each file of tests has a browser of its own. */
export const browser = await launchBrowser();
afterAll(() => browser.close());

export const smallPhone = { ...phoneWindow, viewport: phones.small };
