import { type ComponentType, createElement } from "react";
import { renderToString } from "react-dom/server";
import { expect, test, vi } from "vitest";
import { namedViews, pageScreens } from "../../app/screens";
import { applyEnchantment } from "../../catalogue/enchantedGear";
import { allItems } from "../../catalogue/items";
import { creekToCoastEvent, mountainExpeditionEvent } from "../../content/events/ids";
import { bagSlots } from "../../content/inventory/bagSlots";
import { rareShell } from "../../content/items/ids";
import { dayMillis } from "../../device/clock";
import { type MemoryDevice, memoryDevice } from "../../device/memoryDevice";
import { isExpeditionsEchoOpen } from "../../player/activity/echoPreparation";
import { allInventoryStacks } from "../../player/bags/bags";
import { resourceWorth } from "../../player/knowledge/resourceWorth";
import { storeRevision } from "../../state/changes";
import { startPlaying, stopPlaying } from "../../state/gameLoop";
import type { CardName } from "../../state/pages/cards";
import { everythingWritten, putValue } from "../../state/store";
import { getCurrentPlayerHealth, getStoredEchoItemsSold } from "../../state/values";
import { allValueEntries } from "../../state/valueTable";
import { startsAhead } from "../../testing/testGame";
import { closeEchoRun, restoreStateAfterEcho, startExpeditionsEcho } from "../echo/echoRun";
import { openGame } from "../engine";
import {
  bearRewardRemainingMillis,
  getBearGame,
  onBearSpaceTap,
  openBearGamePage,
} from "../events/bear/bearPlay";
import { bloomBoxes, bloomFlowers } from "../events/bloom/bloomBoard";
import * as bloom from "../events/bloom/bloomFestival";
import { finishToss } from "../events/coinToss";
import { takeBlessing } from "../events/creek/blessings";
import * as creek from "../events/creek/creekRace";
import { bestRaceHours } from "../events/creek/raceChallenges";
import { clearPendingMove, playRiverChoice, riverRoll } from "../events/creek/raceChoice";
import { offeredRaceItems, takeRiverItem } from "../events/creek/raceItems";
import { riverMoves, tapRiverSpace } from "../events/creek/raceMoves";
import { raceRow } from "../events/creek/raceProgress";
import { pendingSpace, riverSpaces, spaceHours } from "../events/creek/riverBoard";
import { choiceDetails } from "../events/eventChoices";
import { mountainBoard, mountainChoices } from "../events/mountain/mountainChoices";
import * as mountain from "../events/mountain/mountainExpedition";
import { allTriangleKeys, triangleOf } from "../events/mountain/triangles";
import { confirmTrade } from "../town/trading/confirmTrade";
import { changeTradeAmount, selectTrade, startTradeMode } from "../town/trading/tradeSelection";
import { listedTrades } from "../town/trading/tradingPage";
import {
  buildSaveDocument,
  importEncodedSave,
  importSaveDocument,
  prependChecksumLine,
  readSaveDocument,
} from "./saveDocument";

// Screens are drawn as a server would: each once, and without a phone.
vi.mock("react", async (original) => {
  const react = await original<typeof import("react")>();
  return { ...react, useSyncExternalStore: (_watch: unknown, get: () => unknown) => get() };
});
vi.stubGlobal("window", { innerWidth: 390, innerHeight: 844 });
vi.stubGlobal("document", { baseURI: "http://localhost/" });
vi.stubGlobal("matchMedia", () => ({ matches: false }));

const ids = [0, 1, 2, 4, 8, 11, 101, 2001];

/** A save in which every value that the game knows says the same. */
function saveWithAll(textOf: { readonly [Kind in "int" | "bool" | "text" | "list"]: string }) {
  const lines = allValueEntries().flatMap(({ key, kind, family }) =>
    (family ? ids : [""]).map((id) => `${key}${id}::${textOf[kind]}\n`),
  );
  return prependChecksumLine(lines.join(""));
}

/** Shows every triangle of the mountain and goes on with the climb. */
function climb() {
  const events = allTriangleKeys.map((key) => triangleOf(key).event);
  const choices = events.flatMap(mountainChoices);
  expect(
    choices.map((choice) => choiceDetails(mountainBoard, choice).coins).every(Number.isSafeInteger),
  ).toBe(true);
  mountain.startMountainExpedition();
  mountain.chooseHealthPerk();
  mountain.moveToTriangle("1-1");
  expect(mountain.currentTriangle()).toBe("1-1");
}

/** A climb that is under way goes on from wherever it stands. */
function goOn() {
  mountain.chooseRevealPerk();
  for (const key of allTriangleKeys) mountain.moveToTriangle(key);
  for (const choice of [0, 1, 2]) mountain.playMountainChoice(choice);
  finishToss(mountainExpeditionEvent);
  expect(mountain.currentRoll()?.coins.length ?? 0).toBeLessThanOrEqual(100);
  mountain.confirmTriangleResult();
  expect(mountain.isPerkOffered() || mountain.isReadyToMove()).toBe(true);
}

/** Shows every space of the river and goes on with the race, from wherever it stands and from the start. */
function race() {
  for (const begin of [() => undefined, creek.startCreekToCoastRace]) {
    begin();
    expect(creek.isRacing()).toBe(true);
    expect(riverSpaces().every((space) => spaceHours(space) >= 1 && spaceHours(space) <= 100)).toBe(true);
    expect(Number.isSafeInteger(bestRaceHours())).toBe(true);
    for (const choice of [2, 1, 0]) playRiverChoice(choice);
    finishToss(creekToCoastEvent);
    expect(riverRoll()?.coins.length ?? 0).toBeLessThanOrEqual(100);
    clearPendingMove();
    takeBlessing(0);
    for (const item of offeredRaceItems()) takeRiverItem(item);
    if (!creek.isRacing() || creek.isRaceFinished() || pendingSpace()) continue;
    const row = raceRow();
    const [space] = riverMoves();
    tapRiverSpace(row, space?.column ?? -1);
    expect(raceRow()).toBeGreaterThan(row);
  }
}

/** Walks over the flowers, from wherever the festival stands and from the start. */
function gatherFlowers() {
  for (const begin of [() => undefined, bloom.startBloomFestival]) {
    begin();
    bloom.chooseRerollPerk();
    for (const { action } of bloom.bloomActions) {
      bloom.toggleBloomActionMode(action);
      for (const box of bloomBoxes) bloom.onBloomBoxTap(box);
    }
    for (const [box, flower] of bloomFlowers().entries()) {
      if (flower) expect(Number.isFinite(bloom.starsInBox(flower, box))).toBe(true);
    }
    expect(bloom.bloomValidMoves().length).toBeGreaterThan(1);
    bloom.collectBloomFestivalCoins();
  }
}

/** Makes a move against the bear, whatever the game says of earlier ones. */
function playBear() {
  openBearGamePage();
  onBearSpaceTap(18);
  onBearSpaceTap(17);
  expect(getBearGame()).toMatchObject({ hunters: [17, 19, 20], bearMoves: 1 });
  expect(Number.isFinite(bearRewardRemainingMillis())).toBe(true);
}

/** Takes every offer, from the largest amounts down; nobody gets anything for nothing. */
function trade() {
  const worth = () =>
    allInventoryStacks().reduce((sum, [item, count]) => sum + resourceWorth(item) * Math.max(0, count), 0);
  for (const buying of [true, false]) {
    startTradeMode(buying);
    for (const offer of listedTrades()) {
      const before = worth();
      selectTrade(offer);
      changeTradeAmount("most");
      confirmTrade();
      expect(worth()).toBeLessThanOrEqual(before);
    }
  }
}

/** Ends the echo run that a save claims, and one of its own. */
function runEcho() {
  restoreStateAfterEcho();
  expect(startExpeditionsEcho()).toBe(true);
  closeEchoRun();
  expect(isExpeditionsEchoOpen()).toBe(false);
  expect(getCurrentPlayerHealth()).toBeGreaterThan(0);
}

/** What a card is about, where that is more than a number. */
const subjects: { readonly [Card in CardName]?: unknown } = {
  DestinationPopup: { title: "Hayloft", image: "hayloft" },
  ItemDetailsCard: { item: 1 },
  ScreenHelpOverlay: "combat",
  TeamMemberCard: { event: 1, member: 1 },
};

/** All pages and cards, so that whatever a screen asks is asked. */
async function drawAllScreens() {
  const faults: unknown[] = [];
  for (const [name, Screen] of Object.entries({ ...pageScreens, ...namedViews })) {
    await Screen.fetch();
    const subject = subjects[name as CardName] ?? 1;
    const before = storeRevision();
    try {
      const page = renderToString(createElement(Screen as ComponentType<object>, { subject } as object));
      const gaps = page.match(/[^<>]*\{\d*(\|[^{}]*)?\}[^<>]*/g) ?? [];
      faults.push(...gaps.map((text) => `${name} gives no value for a gap: "${text}"`));
    } catch (error) {
      faults.push([name, error]);
    }
    if (storeRevision() !== before) {
      faults.push(`${name} changes the game while it is drawn: let an effect or a tap do that`);
    }
  }
  expect(faults).toEqual([]);
}

/** Does something of everything, with long times away between, and starts once more. */
async function playAndStartAgain(phone: MemoryDevice) {
  expect(startsAhead(phone.time.now())).toEqual([]);
  await drawAllScreens();
  runEcho();
  trade();
  phone.time.advance(20_000);
  goOn();
  climb();
  phone.time.sleep(100 * dayMillis);
  gatherFlowers();
  playBear();
  phone.time.sleep(100 * dayMillis);
  race();
  // The phone's clock was ahead all the time.
  phone.time.setClock(phone.time.now() - 300 * dayMillis);
  phone.time.advance(20_000);
  expect(startsAhead(phone.time.now())).toEqual([]);
  stopPlaying();
  await everythingWritten();
  const later = memoryDevice({ at: phone.time.now() + 3_600_000, values: phone.storage.values });
  await openGame(later);
  startPlaying();
  later.time.advance(20_000);
  await drawAllScreens();
  stopPlaying();
  expect(later.storage.values.size).toBeGreaterThan(0);
}

test.each([
  ["the largest numbers", String(Number.MAX_SAFE_INTEGER)],
  ["the smallest numbers", String(Number.MIN_SAFE_INTEGER)],
  ["minus one", "-1"],
  ["nothing", "0"],
  ["one", "1"],
])(
  "a save that says %s everywhere is refused or can be played, now and at the next start",
  async (_name, number) => {
    const phone = memoryDevice();
    await openGame(phone);
    startPlaying();
    const texts = {
      int: number,
      bool: "true",
      text: `${number},${number}`,
      list: `[${number}\`\`${number}, ${Array(4).fill(number).join("`")}, x]`,
    };
    await importSaveDocument(saveWithAll(texts));
    await playAndStartAgain(phone);
  },
);

test("a game whose lists are as long as ten years can make them is read and played like any other", async () => {
  const plain = allItems();
  const enchanted = plain.flatMap((item) =>
    item.kind === "enchantment" ? plain.map((piece) => applyEnchantment(item, piece).id) : [],
  );
  const items = [...new Set([...plain.map(({ id }) => id), ...enchanted])];
  const days = Array.from({ length: 10 * 366 }, (_, day) => day);
  /** All other lists name things, each once. */
  const longest: Readonly<Record<string, readonly string[]>> = {
    PartnerTrades: items.map((item) => `${rareShell}\`99999999\`${item}\`99999999`),
    TownHallVotes: days.map((day) => String(700_000 + day)),
    // An entry for every sale, as earlier versions made them.
    ExpeditionsEchoItemsSold: days.flatMap(() => Array(50).fill(`${rareShell}\`\`100`)),
  };
  const phone = memoryDevice();
  await openGame(phone);
  startPlaying();
  bloom.startBloomFestival();
  creek.startCreekToCoastRace();
  for (const { key, family } of allValueEntries().filter(({ kind }) => kind === "list")) {
    for (const id of family ? bagSlots.map((slot) => slot.id) : [""]) {
      putValue(`${key}${id}`, longest[key] ?? items.map(String));
    }
  }
  expect(await importEncodedSave(buildSaveDocument())).toBe(true);
  expect(getStoredEchoItemsSold()).toEqual([]);
  await playAndStartAgain(phone);
  expect(readSaveDocument(buildSaveDocument())).toBeDefined();
});
