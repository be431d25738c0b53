import { mkdirSync, rmSync } from "node:fs";
import { build, preview } from "vite";
import { launchBrowser, phoneWindow } from "./phone.js";

/** @typedef {import("playwright-core").Page} Page */

const folder = "shots";

/**
 * Every screen, in the order in which one player can open them.
 * @type {Record<string, (page: Page) => Promise<unknown>>}
 */
const screens = {
  woodcutting: (page) => page.getByRole("button", { name: "Start" }).waitFor(),
  "woodcutting-running": async (page) => {
    await page.getByRole("button", { name: "Start" }).click();
    await page.clock.runFor(10_000);
  },
  "welcome-back": async (page) => {
    await page.clock.runFor(300);
    await page.clock.setSystemTime(Date.now() + 60 * 60 * 1000);
    await page.reload();
    await page.getByRole("dialog").waitFor();
  },
};

await build({ logLevel: "warn" });
const server = await preview({ preview: { port: 0 }, logLevel: "error" });
const browser = await launchBrowser();
const context = await browser.newContext(phoneWindow);
await context.clock.install();
const page = await context.newPage();
page.on("pageerror", (error) => console.error(error));
await page.goto(server.resolvedUrls?.local[0] ?? "");

rmSync(folder, { recursive: true, force: true });
mkdirSync(folder);
for (const [name, open] of Object.entries(screens)) {
  await open(page);
  await page.screenshot({ path: `${folder}/${name}.png` });
  console.log(`${folder}/${name}.png`);
}
await browser.close();
await server.close();
