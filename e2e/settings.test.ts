import { createHash } from "node:crypto";
import { mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { chromium, type Locator, type Page } from "playwright-core";
import { encodeQR } from "qr";
import { decodeQR } from "qr/decode.js";
import sharp from "sharp";
import { expect, test } from "vitest";
import { hemlockLogs, vanguardsValorItem } from "../src/content/items/ids";
import { launchOptions, phoneWindow } from "../tools/browser/phone.js";
import { barriers } from "./barriers";
import { address, browser, phoneInWinter, smallPhone, winterDay } from "./browser";
import { closeAll, enterGame, goToSkill, keptValues, openSettings, speak, tap } from "./player";
import { playPrepared } from "./preparedPlay";

const pages: readonly (readonly [dialog: string, ...path: readonly string[]])[] = [
  ["Settings Menu"],
  ["Notifications", "Notifications"],
  ["Saved Games", "Manage Game Saves"],
  ["Feedback", "Feedback"],
  ["More Settings", "More Settings"],
  ["Choose language:", "More Settings", "Language - Change the language"],
  ["Show QR Code", "More Settings", "Show QR Code - It's a secret"],
  ["Save Files", "More Settings", "Backup Saves - Just in case"],
  ["Attributions", "More Settings", "Attributions"],
];

test("each page of the settings can be reached, seen, heard, hit and left", async () => {
  const page = await (await phoneInWinter(smallPhone)).newPage();
  await enterGame(page);
  for (const [dialog, ...path] of pages) {
    await openSettings(page, ...path);
    await page.getByRole("dialog", { name: dialog, exact: true }).waitFor();
    expect([dialog, await barriers(page)]).toEqual([dialog, []]);
    await closeAll(page);
  }
  await openSettings(page, "More Settings", "Show QR Code - It's a secret", "open QR code scanner");
  const scanner = page.getByRole("dialog", { name: "QR Scanner" });
  await scanner.click();
  await scanner.waitFor({ state: "detached" });
  await closeAll(page);
  await tap(page, "Show More Options");
  await tap(page, "Shop");
  await tap(page, "Free");
  expect(await barriers(page)).toEqual([]);
  await page.context().close();
});

test("a picture of the game goes with the player's feedback", async () => {
  const page = await (await phoneInWinter()).newPage();
  await enterGame(page);
  await openSettings(page, "Feedback");
  const picture = page.locator("[role=dialog] img[src^=blob]");
  await expect
    .poll(() => picture.evaluate((image: HTMLImageElement) => image.naturalWidth))
    .toBe(phoneWindow.viewport.width);
  await page.context().close();
});

test("another language changes every text at once, those of a bag too, and shows that it is on the way", async () => {
  const page = await playPrepared({ prepare: (game) => game.addItemStackToInventory([hemlockLogs, 5]) });
  const spanish = speak("es-ES");
  let arrive = () => {};
  const arrival = new Promise<void>((arrived) => {
    arrive = arrived;
  });
  await page.route("**/translations/es-ES.json*", async (route) => {
    await arrival;
    await route.continue();
  });
  await page.getByRole("button", { name: "Hemlock Logs x 5", exact: true }).waitFor();
  await openSettings(page, "More Settings", "Language - Change the language", "Español");
  await page.locator("[aria-busy]", { hasText: "Español" }).waitFor();
  arrive();
  await page.getByRole("dialog", { name: "Choose language:" }).waitFor({ state: "detached" });
  await closeAll(page);
  await page.getByRole("button", { name: `${spanish("Hemlock Logs")} x 5`, exact: true }).waitFor();
  await page.getByRole("heading", { name: spanish("Inventory") }).waitFor();
  expect(await languageBeforeScripts(page, () => page.reload({ waitUntil: "commit" }))).toBe("es-ES");
  await page.context().close();
});

/** What the page says it speaks while none of the game's scripts has arrived. */
async function languageBeforeScripts(page: Page, open: () => Promise<unknown>) {
  await page.route("**/*.js", () => {});
  await open();
  await page.locator(".starting").waitFor();
  return page.evaluate(() => document.documentElement.lang);
}

test("before any script arrives, the page says which language it will speak, and that nobody shall translate it", async () => {
  for (const [locale, spoken] of [
    ["de-AT", "de-AT"],
    ["da-DK", "en"],
  ]) {
    const context = await browser.newContext({ ...phoneWindow, locale, serviceWorkers: "block" });
    const page = await context.newPage();
    expect(await languageBeforeScripts(page, () => page.goto(address, { waitUntil: "commit" }))).toBe(spoken);
    expect(await page.evaluate(() => document.documentElement.translate)).toBe(false);
    await context.close();
  }
});

/** Runs in the page: what only a game on an iPhone's home screen meets. */
function likeHomeScreenOfIPhone() {
  Object.defineProperty(Navigator.prototype, "standalone", { value: true });
  navigator.canShare = () => true;
  // The player looks at the sheet and closes it.
  navigator.share = async (parcel) => {
    const text = await parcel?.files?.[0]?.text();
    document.title = `${Object.keys(parcel ?? {})} ${text}`;
    throw new DOMException("closed", "AbortError");
  };
}

test("on an iPhone's home screen files go out without a title, a closed share sheet changes nothing, and files come in", async () => {
  const context = await browser.newContext(phoneWindow);
  await context.addInitScript(likeHomeScreenOfIPhone);
  const page = await context.newPage();
  const downloads: unknown[] = [];
  page.on("download", (download) => downloads.push(download));
  await enterGame(page);
  await openSettings(page, "Feedback");
  await page.getByRole("textbox").fill("Too green");
  await tap(page, "Confirm");
  await expect.poll(() => page.title()).toMatch(/^files Too green/);
  expect(await page.getByRole("textbox").inputValue()).toBe("Too green");
  await closeAll(page);

  await openSettings(page, "More Settings", /^Export Data/);
  await expect.poll(() => page.title()).toMatch(/^files [\w+/=]+$/);
  const game = (await page.title()).replace("files ", "");
  const fields = page.locator("body > input");
  const choosing = page.waitForEvent("filechooser");
  await tap(page, /^Import Data/);
  const chooser = await choosing;
  expect([await fields.count(), await fields.isVisible()]).toEqual([1, false]);
  await chooser.setFiles({ name: "osrel_wilds.data", mimeType: "text/plain", buffer: Buffer.from(game) });
  // Another game begins without what was open.
  await expect.poll(() => page.getByRole("dialog").count()).toBe(0);
  expect(await fields.count()).toBe(0);

  await openSettings(page, "Notifications");
  await page.getByText("There are no notifications in this phone's browser.").waitFor();
  expect(downloads).toEqual([]);
  await context.close();
});

function leavePage() {
  Object.defineProperty(document, "visibilityState", { value: "hidden" });
  document.dispatchEvent(new Event("visibilitychange"));
}

async function shownNotifications() {
  const worker = await navigator.serviceWorker.ready;
  return (await worker.getNotifications()).map(({ title, body }) => `${title} ${body}`);
}

test("whoever has left the game hears of a new level", async () => {
  const context = await browser.newContext({ ...phoneWindow, permissions: ["notifications"] });
  await context.clock.install({ time: winterDay });
  const page = await context.newPage();
  await enterGame(page);
  await openSettings(page, "Notifications");
  await page.getByRole("switch", { name: "Level Up" }).click();
  await page.getByRole("switch", { name: "Level Up", checked: true }).waitFor();
  await closeAll(page);
  await goToSkill(page, "Woodcutting");
  await tap(page, "Start woodcutting");
  await page.evaluate(leavePage);
  expect(await page.evaluate(shownNotifications)).toEqual([]);
  await context.clock.runFor("10:00");
  await expect
    .poll(() => page.evaluate(shownNotifications))
    .toEqual(["Level Up! New Woodcutting level achieved!"]);
  await context.close();
});

async function readCode(code: Locator) {
  const { data, info } = await sharp(await code.screenshot())
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  return decodeQR({ data, width: info.width, height: info.height });
}

/** What a phone's upright camera sees of the code, drawn light on dark as in the game. */
function pictureOf(text: string) {
  const code = Buffer.from(encodeQR(text, "svg", { ecc: "low" }));
  return sharp(code)
    .resize(200, 200, { kernel: "nearest" })
    .flatten({ background: "#ffffff" })
    .negate()
    .extend({ top: 140, bottom: 140, left: 220, right: 220, background: "#252525" })
    .jpeg({ quality: 100 })
    .toBuffer();
}

test("a friend's code, held before the camera, brings the gift", async () => {
  const folder = mkdtempSync(join(tmpdir(), "osrel-"));
  const film = join(folder, "camera.mjpeg");
  const { args, ...options } = launchOptions();
  const camera = ["--use-fake-device-for-media-stream", `--use-file-for-fake-video-capture=${film}`];
  const phone = await chromium.launch({ ...options, args: [...args, ...camera] });
  try {
    const page = await (await phone.newContext({ ...phoneWindow, permissions: ["camera"] })).newPage();
    await enterGame(page);
    await openSettings(page, "More Settings", "Show QR Code - It's a secret");
    const receiver = await readCode(page.getByRole("img", { name: "qr code" }));
    // As every other phone makes it.
    const gift = createHash("sha256").update(`${receiver}~*~${vanguardsValorItem}`).digest("hex");
    writeFileSync(film, await pictureOf(gift));
    await tap(page, "open QR code scanner");
    await expect
      .poll(async () => (await keptValues(page)).BagContents0)
      .toContain(`${vanguardsValorItem}\`\`1`);
    await page.getByRole("dialog", { name: "QR Scanner" }).waitFor({ state: "detached" });
  } finally {
    await phone.close();
    rmSync(folder, { recursive: true, force: true });
  }
});
