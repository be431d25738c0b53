import { readFileSync } from "node:fs";
import type { Page } from "playwright-core";
import { afterAll, expect, test } from "vitest";
import { phones, phoneWindow } from "../tools/browser/phone.js";
import { type Game, openPreparedGame, prepareGame } from "../tools/browser/preparedGame.js";
import { serveGameWithRules } from "../tools/browser/serveTools.js";
import { listTexts } from "../tools/texts/listTexts.js";
import { madeUpTranslations } from "../tools/texts/madeUpLanguage.js";
import { barriers } from "./barriers";
import { browser } from "./browser";
import { preparedAt } from "./preparedPlay";
import { textFaults } from "./textFaults";

/** The names of all rules, in the page. */
declare const game: Game;

interface Named {
  readonly id: number;
}

const serving = serveGameWithRules();
const listed = listTexts();
const served = await serving;
afterAll(() => served.close());

const hour = 60 * 60 * 1000;
const sideBySide = 3;

/** Months are told by the platform, in the language whose place the made-up one takes. */
const months = Array.from({ length: 12 }, (_, month) =>
  new Date(2026, month).toLocaleDateString("de-DE", { month: "long" }),
);
const namesThatStay = ["Osrel Wilds", "osrel_wilds", "Google Play Games Services", "Google Drive", ...months];

/** What cards can be about, by the names that `state/pages/cards.ts` gives to its kinds: the first there is. */
const firstSubjects: Record<string, unknown> = { member: 0 };
/** About these, cards have more to say. */
const talkativeSubjects: Record<string, unknown> = {};

/** Somebody who has been away after a long play. */
function prepareLongPlay(names: Game) {
  const ids = (records: readonly Named[]) => records.map(({ id }) => id);
  names.leaveStoryBehind();
  names.skipFirstHelps();
  names.reachLevel(55, ...ids(names.allSkills));
  names.setCompletedQuestIds(ids(names.allQuests));
  const some = ids(names.allItems()).filter((_item, index) => index % 29 === 3);
  names.putBag(0, names.hugeBag, some.map((id, index) => [id, 7 ** (index % 9)]).slice(0, 25));
  names.putBag(1, names.largeBag, [[names.copperDagger, 1]]);
  names.putBag(4, names.boxOfInsight);
  names.setEquippedItemId(names.weaponSlot, names.ironSword);
  names.saveOutfit();
  names.setActiveSpot(names.woodcuttingSpots[0]);
  // With the longest names of choices before the team.
  names.startMountainExpedition();
  names.chooseHealthPerk();
  names.saveTriangle("1-1", {
    ...names.triangleOf("1-1"),
    event: names.makeMountainEvent(names.treasureEvent),
  });
  names.moveToTriangle("1-1");
  names.startCreekToCoastRace();
  const falls = (space: object) => ({ ...space, event: names.waterfallEvent });
  names.saveRiverSpaces(names.riverSpaces().map(falls));
  names.setStoredPendingMove("0,5");
  Object.assign(firstSubjects, {
    PageWithHelp: "woodcutting",
    EquipmentType: "weapon",
    EnemyId: names.allEnemies[0].id,
    ItemId: names.allItems()[0].id,
    MenteeId: names.allMentees[0].id,
    PartnerId: names.allTradePartners[0].id,
    PerkId: names.allTeachingsList[0].id,
    PetId: names.allPets[0].id,
    QuestId: names.allQuests[0].id,
    SkillId: names.allSkills[0].id,
    TrackId: names.musicTracks[0].id,
    Destination: { title: "Cáávé", image: "question_mark" },
    SeasonalEventId: names.allSeasonalEvents[0].id,
  });
  const longest = (records: readonly Named[], textOf: (record: Named) => string) =>
    [...records].sort((one, other) => textOf(other).length - textOf(one).length)[0]?.id;
  Object.assign(talkativeSubjects, {
    DropTableView: names.sunkenChest,
    EnchantItemScreen: names.enchantWeaponForestForce,
    ItemDetailsCard: {
      item: longest(names.allItems(), names.composeItemDescription),
      showSources: true,
      showRequiredLevel: true,
      offerGoToLocation: true,
      showInventoryCount: true,
    },
    ItemNoteOverlay: names.goldBar,
    JournalEntryView: longest(names.allQuests, ({ id }) => names.questDialogueText(id)),
    LetterOverlay: names.ichtacasSecret,
    PerkDetailPopup: longest(names.allTeachingsList, ({ id }) => names.perkDescriptionText(id)),
  });
}

/** The first subject of a type such as `ItemId | PetId` or `{ readonly event: number }`. */
function firstSubject(type: string): unknown {
  const members = /\{ (.+) \}/.exec(type)?.[1];
  if (members) {
    const properties = members.split("; ").map((member) => member.replace("readonly ", "").split(": "));
    return Object.fromEntries(
      properties.map(([name = "", kind = ""]) => [name, firstSubject(kind === "number" ? name : kind)]),
    );
  }
  const [first = ""] = type.split(" | ");
  if (first.startsWith('"')) return JSON.parse(first);
  if (first !== "Nothing" && !(first in firstSubjects)) throw new Error(`No first subject for ${first}.`);
  return firstSubjects[first];
}

function cardsOfTable() {
  const [, table = ""] = readFileSync("src/state/pages/cards.ts", "utf8").split(
    "export interface CardSubjects {",
  );
  const lines = (table.split("\n}")[0] ?? "").matchAll(/^ {2}(\w+): (.+);$/gm);
  return [...lines].flatMap(([, name = "", type = ""]) => [
    { name, subject: firstSubject(type) },
    ...(name in talkativeSubjects ? [{ name, subject: talkativeSubjects[name] }] : []),
  ]);
}

/** The game in the made-up language, in place of German. */
async function openInMadeUpLanguage(save: Record<string, unknown>) {
  const context = await browser.newContext({
    ...phoneWindow,
    viewport: phones.slim,
    reducedMotion: "reduce",
    serviceWorkers: "block",
  });
  await context.clock.install({ time: preparedAt + 3 * hour });
  await context.route("**/translations/de-DE.json*", (route) =>
    route.fulfill({ json: madeUpTranslations(listed) }),
  );
  const page = await context.newPage();
  await openPreparedGame(page, served.address, { ...save, locale: "de_DE" });
  await page.getByRole("dialog").waitFor();
  await page.evaluate(() => game.fetchScreensAhead());
  // No gain shall cover a text.
  await page.evaluate(() => game.setActiveSpot(undefined));
  await page.clock.runFor(5000);
  return page;
}

/** A place in the game: the rule that leads there by its name, and what it is told. */
interface Stop {
  readonly rule: string;
  readonly told: readonly unknown[];
  /** Whether what is said there may lie on the page. */
  readonly liesOnPage?: boolean;
}

async function allStops(page: Page): Promise<Stop[]> {
  const [pages, cards, steps] = await page.evaluate(() => [
    Object.keys(game.pageScreens),
    Object.keys(game.namedViews),
    game.tutorialSteps as string[],
  ]);
  return [
    { rule: "setHasAgreedToTerms", told: [false] },
    { rule: "setHasSeenSplashScreen", told: [false] },
    { rule: "setPlacesMenuOpen", told: [true], liesOnPage: true },
    { rule: "setMoreMenuOpen", told: [true], liesOnPage: true },
    ...pages.map((name) => ({ rule: "selectPage", told: [name] })),
    ...cardsOfTable()
      .filter(({ name }) => cards.includes(name))
      .map(({ name, subject }) => ({
        rule: "openCard",
        told: [name, subject],
        liesOnPage: name === "EchoStatusBar",
      })),
    ...steps.map((step) => ({ rule: "setTutorialStep", told: [step], liesOnPage: true })),
  ];
}

/** Closes what is open, and goes on to the next place. */
async function goTo(page: Page, stop: Stop) {
  await page.evaluate(({ rule, told }) => {
    game.leaveStoryBehind();
    game.setActiveSpot(undefined);
    game.forgetSessionOfGame();
    // A short message may lie on anything.
    game.setShownMessage(undefined);
    game[rule](...told);
  }, stop);
  await page.clock.runFor(100);
}

const isOfThePage = (fault: string) => /^(covered|on one another|crowded target)/.test(fault);

async function faultsAt(page: Page, stop: Stop) {
  await goTo(page, stop);
  const faults: string[] = [];
  // Ends with the phone on which all else is looked at.
  for (const viewport of [phones.small, phones.slim]) {
    await page.setViewportSize(viewport);
    await page.waitForFunction((height) => window.innerHeight === height, viewport.height);
    const found = [...(await barriers(page)), ...(await page.evaluate(textFaults, namesThatStay))];
    const kept = found.filter((fault) => !stop.liesOnPage || !isOfThePage(fault));
    faults.push(...kept.map((fault) => `${viewport.height}: ${fault}`));
  }
  return faults;
}

/** What a page says and opens when its buttons are tapped, and held; of a list only the first ones. */
async function faultsOfTaps(page: Page, stop: Stop) {
  const faults: string[] = [];
  const buttons = "main button:not(li:nth-child(n + 3) *)";
  const count = await page.locator(buttons).count();
  for (let tap = 0; tap < 2 * count; tap += 1) {
    await goTo(page, stop);
    await page.evaluate(
      ([selector, place, event]) =>
        document.querySelectorAll(selector)[place]?.dispatchEvent(new MouseEvent(event, { bubbles: true })),
      [buttons, tap >> 1, tap % 2 === 0 ? "click" : "contextmenu"] as const,
    );
    await page.clock.runFor(100);
    faults.push(...(await page.evaluate(textFaults, namesThatStay)));
  }
  return new Set(faults.filter((fault) => !isOfThePage(fault)));
}

test("in another language all is translated, has room, and can be seen, heard and hit by everybody", async () => {
  const save = await prepareGame(prepareLongPlay, preparedAt);
  const pages = await Promise.all(Array.from({ length: sideBySide }, () => openInMadeUpLanguage(save)));
  const [first] = pages as [Page];
  const faults: (readonly [place: string, ...string[]])[] = [
    ["time away", ...(await first.evaluate(textFaults, namesThatStay))],
  ];
  const stops = await allStops(first);
  const work = async (page: Page) => {
    for (let stop = stops.shift(); stop; stop = stops.shift()) {
      const taps = stop.rule === "selectPage" ? await faultsOfTaps(page, stop) : [];
      const place = `${stop.rule}(${stop.told.map((value) => JSON.stringify(value)).join(", ")})`;
      faults.push([place, ...(await faultsAt(page, stop)), ...taps]);
    }
  };
  await Promise.all(pages.map(work));
  expect(faults.filter(([, fault]) => fault !== undefined)).toEqual([]);
});
