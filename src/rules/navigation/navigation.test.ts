/*
 * These tests drive the navigation as a player would, with button presses, page changes and closed
 * cards, and then read the resulting state. The functions take no game as an argument, so the
 * tests share one global state, and a new game is opened on a memory device before each of them.
 * What the game wants to tell is read through dueCards, which derives its list from that state on
 * each call. The order of the steps within a test matters, as later expectations build on what
 * earlier taps left behind.
 */
import { beforeEach, expect, test } from "vitest";
import { hemlockLogs, hemlockRingBox } from "../../content/items/ids";
import { woodcuttingSkill } from "../../content/progression/ids";
import { memoryDevice } from "../../device/memoryDevice";
import { addItemStackToInventory, removeStackFromBags } from "../../player/bags/bags";
import { currentTutorialStep, setTutorialStep } from "../../player/knowledge/tutorialStep";
import { takeNotices } from "../../state/notices";
import {
  announceCard,
  closeCard,
  getCurrentPage,
  getOpenCards,
  getPlacesMenuOpen,
  getWaitingCards,
  openCard,
  setMoreMenuOpen,
} from "../../state/pages/pages";
import { selectPage, togglePlacesMenu } from "../../state/pages/selectPage";
import {
  getCurrentPlayerHealth,
  getStartGameMillis,
  setCurrentPlayerHealth,
  setHasSeenBoxHelp,
  setHasSeenSplashScreen,
} from "../../state/values";
import { offlineSummaryHasContent, setOfflineSummary } from "../away/offlineProgress";
import { isDefeatShown, setDefeatShown } from "../combat/defeat";
import { openGame } from "../engine";
import { dueCards } from "../pages/dueCards";
import { startNewGame } from "../pages/startNewGame";
import { dismissAll } from "./dismissAll";
import {
  openSeasonalEvents,
  pressInventory,
  pressSkill,
  pressSkillsMenu,
  toggleMoreMenu,
} from "./navigation";

/**
 * Kept outside the hook because a test needs the device's clock, both to read the time and to move
 * it on.
 */
let phone: ReturnType<typeof memoryDevice>;

beforeEach(async () => {
  phone = memoryDevice();
  await openGame(phone);
  // With the tutorial under way dueCards returns an empty list, so the tests of cards need it
  // completed. Tests about the first lesson set their own step afterwards.
  setTutorialStep("completed");
});

/**
 * Keeps the order of dueCards, so comparing with a list also checks which card comes first.
 */
const dueNames = () => dueCards().map(({ name }) => name);

test("a page replaces what a tap has opened, and keeps what the game has to tell", () => {
  openCard("SettingsMenu");
  announceCard("LevelUpDialog", woodcuttingSkill);
  announceCard("LevelUpDialog", woodcuttingSkill);
  setMoreMenuOpen(true);
  togglePlacesMenu();
  // The settings card is gone by now, and the two equal announcements have left a single waiting
  // card.
  expect([getPlacesMenuOpen(), getOpenCards().length, getWaitingCards().length]).toEqual([true, 0, 1]);
  selectPage("equipment");
  expect([getPlacesMenuOpen(), getCurrentPage()]).toEqual([false, "equipment"]);
  // Closing an announced card takes it out of the waiting ones, so nothing is due any more.
  closeCard("LevelUpDialog");
  expect(dueNames()).toEqual([]);
});

test("the first tap closes the report, the second the defeat, which heals", () => {
  setDefeatShown(true);
  setCurrentPlayerHealth(0);
  setOfflineSummary({
    elapsedMs: 60_000,
    itemsGained: new Map([[hemlockLogs, 3]]),
    levelsGained: new Map([[woodcuttingSkill, 99]]),
    xpGained: new Map(),
    foodEaten: new Map(),
    logsBurned: 0,
    setbacks: new Map(),
  });
  // Both belong to what has happened, and there the report stands before the defeat.
  expect(dueNames()).toEqual(["OfflineReportScreen", "DefeatDialog"]);
  // They wait under whatever is open, and nobody has read them yet.
  setMoreMenuOpen(true);
  openSeasonalEvents();
  for (const _tap of [1, 2]) toggleMoreMenu();
  closeCard("SeasonalEventsScreen");
  openCard("PotionScreen");
  // The potion screen is open, so this call must not reach the two cards that wait beneath it.
  dismissAll();
  closeCard("PotionScreen");
  expect(dueNames()).toEqual(["OfflineReportScreen", "DefeatDialog"]);
  // Nothing lies on top now, so the call settles the first due card and leaves the defeat for the
  // next one.
  dismissAll();
  expect([offlineSummaryHasContent(), isDefeatShown()]).toEqual([false, true]);
  expect(takeNotices()).toContainEqual(expect.objectContaining({ name: "LevelUpDialog" }));
  dismissAll();
  expect([isDefeatShown(), getCurrentPlayerHealth()]).toEqual([false, 1]);
});

test("a help is due while its moment lasts, rests when it is put off, and ends once it was read", () => {
  addItemStackToInventory([hemlockRingBox, 1]);
  expect(dueNames()).toEqual(["BoxHelpOverlay"]);
  // Closing a help without its seen flag only puts it off: the box is still in the bags, yet the
  // card is held back.
  closeCard("BoxHelpOverlay");
  expect(dueNames()).toEqual([]);
  selectPage("equipment");
  expect(dueNames()).toEqual([]);
  // The visit to another page has ended the putting off, so the help is due again on return.
  selectPage("inventory");
  expect(dueNames()).toEqual(["BoxHelpOverlay"]);
  removeStackFromBags([hemlockRingBox, 1]);
  expect(dueNames()).toEqual([]);
  addItemStackToInventory([hemlockRingBox, 1]);
  // The box is back and the inventory is open, so only the seen flag can keep the help away here.
  setHasSeenBoxHelp(true);
  expect(dueNames()).toEqual([]);
});

test("a new game begins its story at once, and a save that never got there is cured", () => {
  setTutorialStep("unstarted");
  startNewGame();
  expect([currentTutorialStep(), getStartGameMillis()]).toEqual(["prologue0", phone.time.now()]);
  phone.time.advance(1000);
  // The step is already prologue0, so this call returns before it sets the start time, which stays
  // 1000 ms in the past.
  startNewGame();
  expect(getStartGameMillis()).toBe(phone.time.now() - 1000);
  setTutorialStep("unstarted");
  // A seen splash screen contradicts an unstarted story; the step then reads prologue0 without
  // another call of startNewGame.
  setHasSeenSplashScreen(true);
  expect(currentTutorialStep()).toBe("prologue0");
});

test("the first lesson moves on with the buttons that it asks for", () => {
  setTutorialStep("select_skills_menu");
  // Dismissing must leave the lesson where it is, or the next press would not find its step.
  dismissAll();
  pressSkillsMenu();
  expect([currentTutorialStep(), getPlacesMenuOpen()]).toEqual(["select_crafting_skill", true]);
  pressSkill("crafting");
  expect([currentTutorialStep(), getCurrentPage()]).toEqual(["cycle_to_containers", "crafting"]);
  setTutorialStep("select_inventory");
  pressInventory();
  expect([currentTutorialStep(), getCurrentPage()]).toEqual(["select_bag_in_inventory", "inventory"]);
});
