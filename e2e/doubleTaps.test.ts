import type { CDPSession, Page } from "playwright-core";
import { afterAll, beforeAll, expect, test } from "vitest";
import { touchSpot } from "../tools/browser/fingers.js";
import { phones } from "../tools/browser/phone.js";
import { allFetched, openScene, openSceneWindow } from "../tools/browser/sceneWindow.js";
import { tap } from "../tools/browser/tap.js";
import { meetOnRiver, raceDay, toRace } from "../tools/scenes/creek.js";
import { knowTheTown } from "../tools/scenes/events.js";
import { type Scene, scenes } from "../tools/scenes/scenes.js";
import { hasSettled } from "./barriers";
import { address, browser } from "./browser";
import { keptValues } from "./player";

const gaps = [60, 150, 300];

/** A balloon costs nothing; Comradery, which moves up to its place, costs 50 Rare Shells. */
const freeBalloon: Scene = {
  at: raceDay,
  prepare: (game) => {
    meetOnRiver(game, game.tallTreeEvent);
    game.setRiverRaceTraderItemIds(game.allRiverItems.map(({ id }: { id: number }) => id));
  },
  open: tap(...toRace, "Upgrades"),
};

const withCoins: Scene = {
  ...scenes["event-menu-rewards"],
  prepare: (game) => {
    knowTheTown(game);
    game.setNumSnowCoins(500);
  },
};

const cases: readonly (readonly [name: string, button: string | RegExp, scene: Scene | undefined])[] = [
  ["the choices for the next run", "Confirm", scenes["run-choices"]],
  ["work", /^Start /, scenes.woodcutting],
  ["the race", /^Start event/, scenes["creek-menu"]],
  ["the mountain's perk", "Gain 10 Health", scenes["mountain-start"]],
  ["a move on the mountain", /^4-/, scenes["mountain-moves"]],
  ["an upgrade", "Make: Balloon", freeBalloon],
  ["a teaching", "Learn Teaching", scenes["teachings-card"]],
  ["a coat", /^Buy Mountain Coat/, withCoins],
  ["the view of weapons", "Show stats", scenes["equipment-weapons-grid"]],
  ["the view of outfits", "Show unused outfit slots", scenes["equipment-outfits"]],
  ["a mentee", /^mentor Leon/, scenes["town-mentees"]],
  ["a mentee for an order", /^Pilar/, scenes["work-orders"]],
  ["the race's results", /OK/, scenes["creek-results"]],
];

interface Player {
  readonly page: Page;
  readonly phone: CDPSession;
}

/** One taps once, the other again and again. */
let patient: Player;
let hasty: Player;

async function play(): Promise<Player> {
  const page = await openSceneWindow(browser);
  await page.setViewportSize(phones.common);
  return { page, phone: await page.context().newCDPSession(page) };
}

beforeAll(async () => {
  [patient, hasty] = await Promise.all([play(), play()]);
});
afterAll(() => Promise.all([patient, hasty].map(({ page }) => page.context().close())));

/** Opens a scene and finds the middle of a button. */
async function find({ page }: Player, scene: Scene, button: string | RegExp) {
  await openScene(page, scene, address);
  await page.clock.runFor(1000);
  await allFetched(page);
  // A panel may still be sliding in.
  await page.waitForFunction(hasSettled);
  const box = await page.getByRole("button", { name: button, exact: true }).last().boundingBox();
  if (!box) throw new Error(`There is no ${button}.`);
  // What has led here were taps too.
  await page.waitForTimeout(400);
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
}

/** What the game shows and keeps after a tap, or after others that follow at the same spot. */
async function after(player: Player, scene: Scene, button: string | RegExp) {
  const { page, phone } = player;
  const spot = await find(player, scene, button);
  const at = Date.now();
  for (const gap of [0, ...gaps]) {
    if (gap === 0 || player === hasty) await touchSpot(phone, spot, at + gap);
    await page.clock.runFor(60);
    await allFetched(page);
  }
  await page.clock.runFor(2000);
  await allFetched(page);
  const { LastInteractionMillis: _, ...kept } = await keptValues(page);
  return { shown: await page.locator("body").ariaSnapshot(), kept };
}

test.each(cases)("a double tap on %s does what one tap does", async (_name, button, scene) => {
  if (!scene) throw new Error("There is no such scene.");
  const [again, once] = await Promise.all([hasty, patient].map((player) => after(player, scene, button)));
  expect(again).toEqual(once);
});

test("a busy phone, which sends both clicks after both presses, still makes one tap of a double tap", async () => {
  const { page, phone } = hasty;
  const spot = await find(hasty, scenes.woodcutting ?? {}, /^Start /);
  const work = page.evaluate(() => {
    // The page's clock stands still; its events tell the real time.
    const end = new UIEvent("").timeStamp + 400;
    while (new UIEvent("").timeStamp < end);
  });
  await page.waitForTimeout(60);
  const at = Date.now();
  const send = (type: "touchStart" | "touchEnd", millis: number) =>
    phone.send("Input.dispatchTouchEvent", {
      type,
      touchPoints: type === "touchStart" ? [spot] : [],
      timestamp: (at + millis) / 1000,
    });
  await Promise.all([
    work,
    send("touchStart", 0),
    send("touchEnd", 30),
    send("touchStart", 120),
    send("touchEnd", 150),
  ]);
  await page.clock.runFor(100);
  await page.getByRole("button", { name: /^Stop / }).waitFor();
});
