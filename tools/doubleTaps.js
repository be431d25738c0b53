/**
 * Taps every button of the photographed scenes twice, and names each under whose finger something else has answered
 * the second tap: `node tools/doubleTaps.js`, or only in scenes whose names begin with a word. `--all` also names
 * the buttons with which the second tap changed something once more ("again": right for an amount, wrong for what is
 * paid), and those that still lay there but took no second tap ("waits": right for a "Start" that now says "Stop").
 * What no tap has met is "missed".
 */
import { parseArgs } from "node:util";
import { tapTwice } from "./browser/fingers.js";
import { launchBrowser, phones } from "./browser/phone.js";
import { allFetched, openScene, openSceneWindow } from "./browser/sceneWindow.js";
import { serveBuilt } from "./browser/serveBuilt.js";
import { scenes } from "./scenes/scenes.js";

/** @typedef {import("playwright-core").Page} Page */
/** @typedef {{ key: string, name: string, x: number, y: number }} Button */

const sideBySide = 4;
const gapMillis = 150;

const { values: options, positionals: words } = parseArgs({
  allowPositionals: true,
  options: { all: { type: "boolean", default: false } },
});
const wanted = Object.keys(scenes).filter(
  (name) => !scenes[name]?.gallery && (words.length === 0 || words.some((word) => name.startsWith(word))),
);

const { address: game } = await serveBuilt();
const browser = await launchBrowser();

/** Runs in the page: each button that can be hit, once for all that differ in their numbers only. */
function listButtons() {
  const dialog = [...document.querySelectorAll("[aria-modal]")].at(-1)?.getAttribute("aria-label") ?? "";
  return [...document.querySelectorAll("button")].flatMap((button) => {
    const { x, y, width, height } = button.getBoundingClientRect();
    const spot = { x: x + width / 2, y: y + height / 2 };
    const name = button.getAttribute("aria-label") ?? button.textContent ?? "";
    if (!button.contains(document.elementFromPoint(spot.x, spot.y))) return [];
    return [{ key: `${dialog}|${name}`.replaceAll(/\d+/g, "#"), name, ...spot }];
  });
}

/** Runs in the page: keeps what each tap has met. */
function watchAnswers() {
  const kept = /** @type {any} */ (globalThis);
  kept.answers = [];
  kept.pressed = [];
  const press = (/** @type {Event} */ { target }) =>
    kept.pressed.push(/** @type {Element} */ (target).closest("button"));
  window.addEventListener("pointerdown", press, { capture: true });
  const nameOf = (/** @type {Element} */ element) => {
    const states = ["aria-checked", "aria-pressed", "aria-expanded"].map((state) =>
      element.getAttribute(state),
    );
    return [element.getAttribute("aria-label") ?? element.textContent, ...states].join(" ").trim();
  };
  document.addEventListener(
    "click",
    ({ target }) => {
      const element = /** @type {Element} */ (target);
      const button = element.closest("button, a, input") ?? element.closest("[aria-modal], main") ?? element;
      const isButton = button.matches("button, a, input");
      kept.answers.push({
        button,
        name: isButton ? nameOf(button) : (button.getAttribute("aria-label") ?? "the page"),
      });
    },
    { capture: true },
  );
}

/** Runs in the page. */
function secondAnswer() {
  const { answers, pressed } = /** @type {any} */ (globalThis);
  const [first, second] = answers;
  if (!first) return { isMissed: true };
  if (!second && first.button === pressed[1]) return { waits: true, name: first.name };
  if (!second) return undefined;
  const isSame = first.button === second.button;
  return { isSame, isSameName: isSame && first.name === second.name, name: second.name };
}

/** What the game says and has stored. @param {Page} page */
async function state(page) {
  const said = await page.locator("body").ariaSnapshot();
  return said;
}

/** @type {Set<string>} */
const tried = new Set();
/** A link may take its window along. What is left of such a scene is tried in another one. @type {Set<string>} */
const begunAnew = new Set();
const waiting = [...wanted];
let found = 0;

async function openWindow() {
  const page = await openSceneWindow(browser);
  await page.setViewportSize(phones.common);
  await page.addInitScript(watchAnswers);
  // Links open pages of their own, behind which the game would rest.
  page.on("popup", (opened) => void opened.close());
  return { page, phone: await page.context().newCDPSession(page) };
}

async function work() {
  let { page, phone } = await openWindow();
  for (let scene = waiting.shift(); scene; scene = waiting.shift()) {
    const name = scene;
    const open = async () => {
      await openScene(page, scenes[name] ?? {}, game);
      await page.clock.runFor(1000);
      await allFetched(page);
      // What slides in comes to rest, and what has led here were taps too.
      await page.waitForTimeout(450);
    };
    try {
      await open();
      const buttons = (await page.evaluate(listButtons)).filter(({ key }) => !tried.has(key));
      for (const button of buttons) {
        if (tried.has(button.key)) continue;
        tried.add(button.key);
        await open();
        await page.evaluate("answers = []; pressed = [];");
        let before = "";
        await tapTwice(phone, button, gapMillis, async () => {
          await page.clock.runFor(gapMillis);
          await allFetched(page);
          if (options.all) before = await state(page);
        });
        await page.evaluate(() => document.body.offsetHeight);
        const answer = await page.evaluate(secondAnswer);
        const label = `${name}: "${button.name}"`.replaceAll("\n", " ");
        if (answer?.isMissed) console.log(`missed  ${label}`);
        else if (answer?.waits) {
          if (options.all) console.log(`waits   ${label}`);
        } else if (answer && !answer.isSameName) {
          if (!answer.isSame) found += 1;
          console.log(`${answer.isSame ? "renamed " : ""}${label} → "${answer.name}"`.replaceAll("\n", " "));
        } else if (options.all && answer) {
          await page.clock.runFor(16);
          const after = await state(page);
          if (after !== before) console.log(`again   ${label}`);
        }
      }
    } catch (error) {
      if (begunAnew.has(name)) console.error(`${name} failed:`, error);
      else waiting.push(name);
      begunAnew.add(name);
      await page.context().close();
      ({ page, phone } = await openWindow());
    }
  }
}

await Promise.all(Array.from({ length: sideBySide }, work));
console.log(`${tried.size} buttons tried, ${found} with another answer`);
process.exit(found > 0 ? 1 : 0);
