import type { CDPSession, Locator, Page } from "playwright-core";
import { expect, test } from "vitest";
import {
  amberRing,
  boxOfInsight,
  cookedCoho,
  copperSword,
  hemlockLogs,
  hugeBag,
  largeBag,
  mediumBag,
  oakFoodBox,
  searchBox,
  smallBag,
  sunkenChest,
} from "../src/content/items/ids";
import { petWoody } from "../src/content/progression/ids";
import { phoneWindow } from "../tools/browser/phone.js";
import { openPreparedGame } from "../tools/browser/preparedGame.js";
import { openStorage, putBagsAtHome } from "../tools/scenes/equipment.js";
import { barriers } from "./barriers";
import { address, phoneInWinter, smallPhone } from "./browser";
import { goToSkill, keptValues, pastTheStory, reload, stackOf, stopClock, tap } from "./player";
import { playPrepared } from "./preparedPlay";

/** The values of a game with a bag of five things, an empty bag, and three boxes. */
const bags = {
  ...pastTheStory,
  numTimesRestartedGame: 1,
  Bag0: largeBag,
  BagContents0: [hemlockLogs, cookedCoho, copperSword, amberRing, smallBag].map((item) => `${item}\`\`5`),
  Bag1: smallBag,
  BagContents1: [],
  Bag4: oakFoodBox,
  BagContents4: [],
  Bag5: searchBox,
  BagContents5: [],
  Bag6: boxOfInsight,
  BagContents6: [],
};

const fourBags = {
  Bag2: mediumBag,
  BagContents2: [],
  Bag3: hugeBag,
  BagContents3: [],
  UnlockedPetIds: [String(petWoody)],
  SeenPetIds: [String(petWoody)],
};

async function openBags(phone = phoneWindow, game: Parameters<typeof openPreparedGame>[2] = bags) {
  const page = await (await phoneInWinter(phone)).newPage();
  await openPreparedGame(page, address, game);
  await tap(page, "Inventory");
  // Dragging comes a moment after the page.
  await page.locator("#dragging-help[data-ready]").waitFor({ state: "attached" });
  return page;
}

const bagTab = (page: Page, name: string) =>
  page.locator("button[data-bag]").and(page.getByRole("button", { name }));

const stacks = (page: Page) => page.getByRole("listitem").getByRole("button");

/** The names of the stacks on show, in their order; each has five pieces. */
const namesShown = (page: Page) =>
  stacks(page).evaluateAll((tiles) => tiles.map((tile) => tile.ariaLabel?.replace(/ x 5$/, "")));

const nameOf = async (stack: Locator) => (await stack.getAttribute("aria-label"))?.split(" x ")[0] ?? "";

async function centreOf(target: Locator) {
  const box = await target.boundingBox();
  if (!box) throw new Error("It isn't on the page.");
  return { x: box.x + box.width / 2, y: box.y + box.height / 2 };
}

type Touch = "touchStart" | "touchMove" | "touchEnd";

function touch(finger: CDPSession, type: Touch, ...touchPoints: { x: number; y: number }[]) {
  return finger.send("Input.dispatchTouchEvent", { type, touchPoints });
}

/** Rests a finger on one thing and carries it to another. */
async function carry(finger: CDPSession, from: Locator, to: Locator, restMillis = 350) {
  const start = await centreOf(from);
  const end = await centreOf(to);
  await touch(finger, "touchStart", start);
  await from.page().waitForTimeout(restMillis);
  for (let step = 1; step <= 10; step++) {
    const part = step / 10;
    await touch(finger, "touchMove", {
      x: start.x + (end.x - start.x) * part,
      y: start.y + (end.y - start.y) * part,
    });
    await from.page().waitForTimeout(16);
  }
  await from.page().waitForTimeout(250);
  await touch(finger, "touchEnd");
  await from.page().waitForTimeout(400);
}

test("bags are sorted, searched, filled, reordered and cleared, and a reload finds all of it", async () => {
  const page = await openBags();
  const finger = await page.context().newCDPSession(page);
  expect(await namesShown(page)).toEqual([
    "Hemlock Logs",
    "Cooked Coho",
    "Copper Sword",
    "Amber Ring",
    "Small Bag",
  ]);

  await tap(page, "sort type");
  await tap(page, "sort type");
  await tap(page, "sort type");
  await expect
    .poll(() => namesShown(page))
    .toEqual(["Amber Ring", "Cooked Coho", "Copper Sword", "Hemlock Logs", "Small Bag"]);

  // By finger: to another place, then into the other bag.
  await carry(finger, stacks(page).nth(4), stacks(page).nth(0));
  await expect
    .poll(() => namesShown(page))
    .toEqual(["Small Bag", "Amber Ring", "Cooked Coho", "Copper Sword", "Hemlock Logs"]);
  // Whoever rests for long doesn't choose several when the finger moves after all.
  await carry(finger, stacks(page).nth(3), bagTab(page, "Small Bag"), 800);
  await expect
    .poll(() => namesShown(page))
    .toEqual(["Small Bag", "Amber Ring", "Cooked Coho", "Hemlock Logs"]);

  // By keyboard: space lifts a stack and puts it down.
  await stacks(page).nth(0).focus();
  for (const key of ["Space", "ArrowRight", "ArrowRight", "Space"]) {
    await page.keyboard.press(key);
    await page.waitForTimeout(300);
  }
  await expect
    .poll(() => namesShown(page))
    .toEqual(["Amber Ring", "Cooked Coho", "Small Bag", "Hemlock Logs"]);

  await tap(page, stackOf("Cooked Coho"));
  await tap(page, "Move to box");
  await expect.poll(() => namesShown(page)).toEqual(["Amber Ring", "Small Bag", "Hemlock Logs"]);

  await tap(page, "Toggle between boxes and bags");
  await tap(page, "Search Box");
  await page.getByRole("searchbox", { name: "search by name" }).fill("CO");
  await expect.poll(() => namesShown(page)).toEqual(["Copper Sword", "Cooked Coho"]);

  await tap(page, "Toggle between boxes and bags");
  await tap(page, "Large Bag");
  await stacks(page).nth(0).click({ delay: 700 });
  await tap(page, stackOf("Hemlock Logs"));
  await tap(page, "Delete selected items");
  await page.getByRole("main").getByText("-10").waitFor();
  await tap(page, "Delete selected resources");
  await expect.poll(() => namesShown(page)).toEqual(["Small Bag"]);

  await expect
    .poll(async () => {
      const { BagContents0, BagContents1, BagContents4 } = await keptValues(page);
      return [BagContents0, BagContents1, BagContents4];
    })
    .toEqual([[`${smallBag}\`\`5`], [`${copperSword}\`\`5`], [`${cookedCoho}\`\`5`]]);
  await reload(page);
  await tap(page, "Inventory");
  await expect.poll(() => namesShown(page)).toEqual(["Small Bag"]);
  await page.context().close();
});

/** The code for dragging arrives in its own time, and then waits for the page's clock. */
async function stopClockForDragging(page: Page) {
  await page.locator("#dragging-help[data-ready]").waitFor({ state: "attached" });
  await stopClock(page);
}

test("a finger that lifts without having moved taps, however slow, or chooses several after a long time", async () => {
  const page = await playPrepared({ prepare: putBagsAtHome });
  const finger = await page.context().newCDPSession(page);
  const several = page.getByRole("button", { name: "Cancel multiselect" });
  const opened = async (stack: Locator, millis: number) => {
    const name = await nameOf(stack);
    await touch(finger, "touchStart", await centreOf(stack));
    await page.clock.runFor(millis);
    await touch(finger, "touchEnd");
    await page.getByRole("dialog", { name, exact: true }).or(several).waitFor();
    if (await several.isVisible()) return "several";
    await page.keyboard.press("Escape");
    return "sheet";
  };
  await tap(page, "Inventory");
  await stopClockForDragging(page);
  const answers: string[] = [];
  for (const [place, millis] of [50, 240, 300, 450, 600].entries()) {
    answers.push(await opened(stacks(page).nth(place), millis));
  }
  expect(answers).toEqual(["sheet", "sheet", "sheet", "sheet", "several"]);
  await several.click();

  await page.clock.resume();
  await openStorage(page);
  await stopClockForDragging(page);
  const stored = page.getByRole("dialog", { name: "Storage" }).locator("[data-stack] button");
  for (const [place, millis] of [240, 450, 900].entries()) {
    expect(await opened(stored.nth(2 * place), millis)).toBe("sheet");
  }

  // After "contextmenu", a phone sends no "click" when the finger lifts.
  await finger.send("Emulation.setEmitTouchEventsForMouse", { enabled: true, configuration: "mobile" });
  const last = stored.last();
  const spot = { ...(await centreOf(last)), button: "left", clickCount: 1 } as const;
  // The browser doesn't answer while it makes a touch of the mouse event.
  const press = (type: "mousePressed" | "mouseReleased") =>
    void finger.send("Input.dispatchMouseEvent", { type, ...spot }).catch(() => {});
  press("mousePressed");
  await page.waitForTimeout(1500);
  press("mouseReleased");
  await page.getByRole("dialog", { name: await nameOf(last) }).waitFor();
  await page.context().close();
});

test("two fingers hold nothing, wherever the second one comes down, and whichever lifts first", async () => {
  const page = await playPrepared({ prepare: putBagsAtHome });
  const finger = await page.context().newCDPSession(page);
  await tap(page, "Inventory");
  await stopClockForDragging(page);
  const first = { ...(await centreOf(stacks(page).nth(0))), id: 0 };
  const places = [
    { x: first.x + 15, y: first.y, id: 1 },
    { ...(await centreOf(stacks(page).nth(5))), id: 1 },
  ];
  for (const second of places) {
    for (const left of [first, second]) {
      await touch(finger, "touchStart", first);
      await page.clock.runFor(100);
      await touch(finger, "touchStart", first, second);
      await page.clock.runFor(100);
      await touch(finger, "touchEnd", left);
      await page.clock.runFor(1000);
      await touch(finger, "touchEnd");
      expect(await page.getByRole("button", { name: "Cancel multiselect" }).count()).toBe(0);
    }
  }
  await touch(finger, "touchStart", first);
  await page.clock.runFor(600);
  await touch(finger, "touchEnd");
  await page.getByRole("button", { name: "Cancel multiselect" }).waitFor();
  await page.context().close();
});

test("a chest is opened, and a reload finds what it held", async () => {
  const oneBag = { ...pastTheStory, numTimesRestartedGame: 1, Bag0: largeBag };
  const page = await openBags(phoneWindow, { ...oneBag, BagContents0: [`${sunkenChest}\`\`3`] });
  await tap(page, stackOf("Sunken Chest"));
  await page
    .getByRole("button", { name: /^Open chest/ })
    .first()
    .click();
  const stored = async () => (await keptValues(page)).BagContents0 as readonly string[];
  await expect.poll(stored).toContain(`${sunkenChest}\`\`2`);
  const after = await stored();
  expect(after.length).toBeGreaterThan(1);
  await reload(page);
  await tap(page, "Inventory");
  await expect.poll(() => stacks(page).count()).toBe(after.length);
  await page.context().close();
});

test("an empty bag leaves its place, the last one and a full one stay", async () => {
  const page = await openBags();
  await bagTab(page, "Large Bag").click({ delay: 700 });
  await page.getByText("only empty bags can be removed").first().waitFor();
  await bagTab(page, "Small Bag").click({ delay: 700 });
  await page.getByRole("dialog", { name: "Unequip Small Bag?" }).waitFor();
  await tap(page, "Confirm");
  await bagTab(page, "Small Bag").waitFor({ state: "detached" });
  await expect.poll(async () => (await keptValues(page)).BagContents0).toContain(`${smallBag}\`\`6`);
  await page.context().close();
});

test("a full bag stays where it was scrolled to while more comes in", async () => {
  const contents = [...Array(60).keys(), hemlockLogs].map((item) => `${item}\`\`5`);
  const page = await openBags(smallPhone, { ...bags, BagContents0: contents });
  await goToSkill(page, "Woodcutting");
  await tap(page, "Start woodcutting");
  await tap(page, "Inventory");
  const logs = stacks(page).last();
  const scrollDown = () => logs.scrollIntoViewIfNeeded().then(() => stacks(page).count());
  await expect.poll(scrollDown).toBe(contents.length);
  await logs.scrollIntoViewIfNeeded();
  const [count, place] = [await logs.textContent(), await logs.boundingBox()];
  await expect.poll(() => logs.textContent()).not.toBe(count);
  expect(await logs.boundingBox()).toEqual(place);
  await page.context().close();
});

test("each state of the page can be seen, heard and hit", async () => {
  const page = await openBags(smallPhone);
  const states: readonly (readonly [state: string, ...taps: (() => Promise<unknown>)[]])[] = [
    ["bag"],
    ["sheet", () => tap(page, stackOf("Cooked Coho"))],
    ["delete one", () => tap(page, "Delete item")],
    [
      "several",
      () => page.keyboard.press("Escape"),
      () => page.keyboard.press("Escape"),
      () => stacks(page).nth(0).click({ delay: 700 }),
    ],
    ["delete several", () => tap(page, "Delete selected items")],
    [
      "empty bag",
      () => tap(page, "Cancel"),
      () => tap(page, "Cancel multiselect"),
      () => bagTab(page, "Small Bag").click(),
    ],
    ["empty box", () => tap(page, "Toggle between boxes and bags"), () => tap(page, "Oak Food Box")],
    ["insight", () => tap(page, "Box of Insight"), () => tap(page, "search by name")],
  ];
  for (const [state, ...taps] of states) {
    for (const act of taps) await act();
    expect([state, await barriers(page)]).toEqual([state, []]);
  }
  await page.context().close();
});

test("in assistive mode each bag can be reached, and the way to delete stays where it is", async () => {
  const page = await openBags(smallPhone, { ...bags, ...fourBags, assistiveMode: true });
  expect(await barriers(page)).toEqual([]);
  const places: unknown[] = [];
  for (const name of ["Hemlock Logs", "Cooked Coho", "Small Bag"]) {
    await stacks(page)
      .and(page.getByRole("button", { name: stackOf(name) }))
      .click();
    places.push(await page.getByRole("button", { name: "Delete item" }).boundingBox());
    expect([name, await barriers(page)]).toEqual([name, []]);
    await page.keyboard.press("Escape");
  }
  expect(places).toEqual([places[0], places[0], places[0]]);
  await page.context().close();
});
