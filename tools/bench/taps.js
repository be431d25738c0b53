import { phoneWindow } from "../browser/phone.js";
import { openPreparedGame, prepareGame } from "../browser/preparedGame.js";
import { april, gatherWith, threeHelpers } from "../scenes/bloom.js";
import { raceDay, raceTo } from "../scenes/creek.js";

/** The buttons that lead to each page and menu. */
const ways = [
  ["Skills Menu", "Smithing"],
  ["Skills Menu", "Cooking"],
  ["Skills Menu", "Crafting"],
  ["Skills Menu", "Alchemy"],
  ["Skills Menu", "Carpentry"],
  ["Skills Menu", "Enchanting"],
  ["Skills Menu", "Woodcutting"],
  ["Skills Menu", "Mining"],
  ["Skills Menu", "Fishing"],
  ["Skills Menu", "Gathering"],
  ["Skills Menu", "Journal", "Teachings Screen", /^Lucky Strikes/],
  ["Skills Menu", "Journal", "Skills Progress Screen"],
  ["Inventory"],
  ["Equipment"],
  ["Skills Menu", "Community", "Choose community recipe", "mentoring", /^mentor Leon/],
  ["Inventory", /Work Order/, "Open work order menu"],
  ["Skills Menu", /^Homestead/],
  [
    "Skills Menu",
    /^Seasonal Events Menu/,
    /^Winter/,
    /^Team Tab/,
    /^Start event/,
    "Gain 15 Energy",
    /^1-2/,
    "Cancel Expedition?",
    "Confirm",
  ],
  ["Show More Options", "Shop"],
  ["Show More Options", "Settings Menu", "More Settings"],
  ["Show More Options", "Expeditions Echo", /^Perks Tab/],
  ["Show More Options", "Bear Game", /^Space S3W /, /^Space S2 /],
  // Where blows fall, the phone has most to do between taps; it rests there.
  ["Combat", "Choose combat spot"],
  ["Combat", /^Show drops for:/],
];
/** A step over the flowers, which only bloom in spring. */
const waysInSpring = [["Skills Menu", /^Seasonal Events Menu/, /^Spring/, /Valid move/]];
/** A step down the river, and all of its spaces at once. */
const waysInSummer = [
  ["Skills Menu", /^Seasonal Events Menu/, /^Summer/, /^7-6,/, "Open minimap", "Close minimap"],
];
const laterRounds = 3;
/** In milliseconds. A player notices more. */
export const longestWaitOfTap = 200;
const restMillis = 10_000;
const touchMillis = 80;
/** What the game draws ahead after a start is done by then. */
export const restAfterStartMillis = 6000;

/** Winter, when the mountain is open, whatever the time is here. */
export const shift = Date.parse("2026-01-10T12:00:00") - Date.now();

/**
 * How soon a slow phone starts the game, answers taps and has time for the next one, in milliseconds, while a
 * fight goes on and two fires burn.
 * @param {import("playwright-core").Browser} browser
 * @param {string} address
 * @param {number} slowdown
 */
export async function measureTaps(browser, address, slowdown) {
  const newPhone = await openPhone(browser, slowdown);
  const firstStart = await timeOfStart(newPhone, address, "Agree");
  await putAway(newPhone);

  const page = await openPhone(browser, 1);
  const game = await busyGame();
  await openPreparedGame(page, address, game);
  await page.getByRole("button", { name: "Skills Menu" }).waitFor();
  await fetchEverything(page);
  await slowDown(page, slowdown);
  // Whoever comes back gets the scripts from the phone's store, not from a page that was there a moment ago.
  await page.waitForTimeout(restAfterStartMillis);
  const laterStart = await timeOfStart(page, address, "Skills Menu");
  await page.waitForTimeout(restAfterStartMillis);
  const firstTaps = await middleOfStarts(page, address, game, ways);
  /** @type {Record<string, number>[]} */
  const rounds = [];
  for (let round = 0; round < laterRounds; round += 1) rounds.push(await tapThrough(page, ways));
  await page.evaluate("longestTask = 0");
  await page.waitForTimeout(restMillis);
  const longestTask = Number(await page.evaluate("longestTask"));
  await putAway(page);
  const spring = await tapInSeason(browser, address, slowdown, [april, gather, waysInSpring]);
  const summer = await tapInSeason(browser, address, slowdown, [raceDay, race, waysInSummer]);
  return {
    firstStart,
    laterStart,
    firstTaps: { ...spring, ...summer, ...firstTaps },
    laterTaps: middleOf(rounds),
    longestTask,
  };
}

/**
 * How long the first taps after a start wait. Where one waits too long, the middle of three starts counts: it may
 * have been the machine.
 * @param {import("playwright-core").Page} page with the game just started
 * @param {string} address
 * @param {import("../browser/preparedGame.js").StoredValues} game
 * @param {readonly (readonly (string | RegExp)[])[]} through
 */
async function middleOfStarts(page, address, game, through) {
  const starts = [await tapThrough(page, through)];
  if (Object.values(starts[0] ?? {}).every((wait) => wait <= longestWaitOfTap)) return middleOf(starts);
  for (let more = 0; more < 2; more += 1) {
    await openPreparedGame(page, address, game);
    await page.getByRole("button", { name: "Skills Menu" }).waitFor();
    await page.waitForTimeout(restAfterStartMillis);
    starts.push(await tapThrough(page, through));
  }
  return middleOf(starts);
}

/** @param {readonly Record<string, number>[]} rounds the same taps in each */
function middleOf(rounds) {
  const middle = Math.floor(rounds.length / 2);
  return Object.fromEntries(
    Object.keys(rounds[0] ?? {}).map((name) => {
      const waits = rounds.map((round) => round[name] ?? 0).sort((one, other) => one - other);
      return [name, waits[middle] ?? 0];
    }),
  );
}

/** A fight in which most happens. @param {import("../browser/preparedGame.js").Game} game */
export function fightOn(game) {
  // Whoever is beaten is told so, over everything else.
  game.reachLevel(99, game.healthSkill, game.defenceSkill);
  // Nobody strikes more quickly.
  game.setEquippedItemId(game.weaponSlot, game.kingsKlaws);
  game.setActiveSpot(game.spotForId(game.hayloftLocation));
}

/** @param {import("../browser/preparedGame.js").Game} game */
function gather(game) {
  gatherWith(game, threeHelpers, game.chooseThreeStarsPerk);
}

/** @param {import("../browser/preparedGame.js").Game} game */
function race(game) {
  raceTo(game, 6, { terrain: game.terrainWater, event: game.noRiverEvent, baseHours: 2 });
  game.setCreekToCoastMinimapUnlocked(true);
}

/**
 * @param {import("playwright-core").Browser} browser
 * @param {string} address
 * @param {number} slowdown
 * @param {[at: number, prepare: (game: import("../browser/preparedGame.js").Game) => void, through: typeof waysInSpring]} season
 */
async function tapInSeason(browser, address, slowdown, [at, prepare, through]) {
  const page = await openPhone(browser, 1, at - Date.now());
  const game = await busyGame(at, prepare);
  await openPreparedGame(page, address, game);
  await page.getByRole("button", { name: "Skills Menu" }).waitFor();
  await fetchEverything(page);
  await slowDown(page, slowdown);
  await page.waitForTimeout(restAfterStartMillis);
  const waits = await middleOfStarts(page, address, game, through);
  await putAway(page);
  return waits;
}

/** @param {number} [at] @param {(game: import("../browser/preparedGame.js").Game) => void} [goOn] */
function busyGame(at = Date.now() + shift, goOn) {
  return prepareGame((game) => {
    game.leaveStoryBehind();
    game.skipFirstHelps();
    const quests = ["WorkingWood", "AStrongerCore", "Cook10Bluegill", "CitizenInvolvement", "WelcomeHome"];
    game.setCompletedQuestIds(quests.map((quest) => game[`quest${quest}`]));
    game.addItemStackToInventory([game.hemlockLogs, 500]);
    game.addItemStackToInventory([game.workOrder, 5]);
    for (const station of game.allStations) if (station.hasFire) game.lightSelectedFireLog(station);
    fightOn(game);
    game.reachLevel(40, game.communitySkill);
    game.addItemStackToInventory([game.rareShell, 100]);
    game.setHasUnlockedExpeditionsEcho(true);
    game.markQuestViewed(game.questChallengerApproaches);
    // One that is found on the way is announced over everything else.
    game.setSeenPetIds(game.allPets.map((/** @type {{ id: number }} */ pet) => pet.id));
    goOn?.(game);
  }, at);
}

/**
 * @param {import("playwright-core").Browser} browser
 * @param {number} slowdown
 * @param {number} [clockShift] how far its clock is from this machine's, in milliseconds
 */
export async function openPhone(browser, slowdown, clockShift = shift) {
  const page = await (await browser.newContext(phoneWindow)).newPage();
  await page.addInitScript(watch);
  await page.addInitScript(shiftClock, clockShift);
  await slowDown(page, slowdown);
  return page;
}

/** Games left open would go on, and take time from the one that is measured. @param {import("playwright-core").Page} page */
export function putAway(page) {
  return page.context().close();
}

/**
 * @param {import("playwright-core").Page} page
 * @param {number} rate
 */
export async function slowDown(page, rate) {
  const phone = await page.context().newCDPSession(page);
  await phone.send("Emulation.setCPUThrottlingRate", { rate });
}

/**
 * @param {import("playwright-core").Page} page
 * @param {string} address
 * @param {string} button the first that a player taps
 */
async function timeOfStart(page, address, button) {
  await page.goto(address, { waitUntil: "commit" });
  await page.getByRole("button", { name: button, exact: true }).hover();
  return Number(await page.evaluate("performance.now()"));
}

/**
 * @param {import("playwright-core").Page} page
 * @param {readonly (readonly (string | RegExp)[])[]} through
 */
async function tapThrough(page, through) {
  /** @type {Record<string, number>} */
  const waits = {};
  // Where the start took long, the game tells first what that time has brought.
  await page.keyboard.press("Escape");
  for (const way of through) {
    for (const [name, wait] of Object.entries(await tapAlong(page, way))) {
      waits[name] = Math.max(waits[name] ?? 0, wait);
    }
    for (const _ of way) await page.keyboard.press("Escape");
    await page.waitForTimeout(300);
  }
  return waits;
}

/**
 * Taps one button after the other, and tells how long each has waited for its answer.
 * @param {import("playwright-core").Page} page
 * @param {readonly (string | RegExp)[]} way
 */
export async function tapAlong(page, way) {
  /** @type {Record<string, number>} */
  const waits = {};
  for (const name of way) {
    const button = page.getByRole("button", { name, exact: true }).first();
    // Looks whether it can be tapped, and brings it into sight; a player's phone doesn't do that while it answers.
    await button.hover();
    await page.waitForTimeout(100);
    await page.evaluate("longestWait = 0");
    await touch(page, button);
    await page.waitForTimeout(700);
    waits[String(name)] = Number(await page.evaluate("longestWait"));
  }
  return waits;
}

/**
 * A finger lies on a button for a moment.
 * @param {import("playwright-core").Page} page
 * @param {import("playwright-core").Locator} button
 */
async function touch(page, button) {
  const box = await button.boundingBox();
  if (!box) throw new Error("There is nothing to tap.");
  const phone = await page.context().newCDPSession(page);
  const touchPoints = [{ x: box.x + box.width / 2, y: box.y + box.height / 2 }];
  await phone.send("Input.dispatchTouchEvent", { type: "touchStart", touchPoints });
  await page.waitForTimeout(touchMillis);
  await phone.send("Input.dispatchTouchEvent", { type: "touchEnd", touchPoints: [] });
  await phone.detach();
}

/** Whoever comes back has all pictures and sounds. @param {import("playwright-core").Page} page */
export async function fetchEverything(page) {
  await page.waitForFunction(hasFetchedAll, undefined, { timeout: 120_000, polling: 1000 });
}

/** Runs in the page. @param {number} millis */
function shiftClock(millis) {
  const now = Date.now.bind(Date);
  Date.now = () => now() + millis;
}

/** Runs in the page. */
function watch() {
  const page = /** @type {any} */ (globalThis);
  page.longestWait = 0;
  page.longestTask = 0;
  /** @param {string} type @param {string} figure */
  const keepLongest = (type, figure) => {
    const observer = new PerformanceObserver((list) => {
      for (const { duration } of list.getEntries()) page[figure] = Math.max(page[figure], duration);
    });
    observer.observe(/** @type {PerformanceObserverInit} */ ({ type, durationThreshold: 16 }));
  };
  keepLongest("event", "longestWait");
  keepLongest("longtask", "longestTask");
}

/** Runs in the page. */
async function hasFetchedAll() {
  const wanted = Object.keys(await (await fetch("assets/versions.json")).json());
  return (await (await caches.open("assets")).keys()).length > wanted.length;
}
