/*
 * Plays the opening lesson on a memory device whose clock the tests move by hand. Each test opens
 * a new game, puts the tutorial on some step and then drives it by waiting, tapping, reopening or
 * skipping. What counts afterwards is the step reached and what lies in the bags. The story tests
 * also look at how many lines were told and whether a tap is awaited.
 */
import { expect, test } from "vitest";
import { tutorialSteps } from "../../content/help/tutorialSteps";
import { fortifiedLeather, hasteTea, largeBag, redFirLogs } from "../../content/items/ids";
import { largeBagRecipe } from "../../content/recipes/crafting";
import { craftCornerStation } from "../../content/skills/ids";
import { memoryDevice } from "../../device/memoryDevice";
import { activeSpot, setActiveSpot, spotForId } from "../../player/activity/activeSpot";
import { setRunningRecipe } from "../../player/activity/runningRecipe";
import { addItemStackToInventory, allInventoryStacks } from "../../player/bags/bags";
import { currentTutorialStep, setTutorialStep } from "../../player/knowledge/tutorialStep";
import { startPlaying, stopPlaying } from "../../state/gameLoop";
import { getCurrentPage } from "../../state/pages/pages";
import { everythingWritten } from "../../state/store";
import { setHasSeenSplashScreen } from "../../state/values";
import { takeMessages } from "../../testing/testGame";
import { openGame } from "../engine";
import { skipTutorial } from "./bagLesson";
import { advanceStoryStep, isReadyForTap, tellStory, toldLines } from "./story";

/**
 * What the last prologue scene gives, and exactly what one large bag uses up.
 */
const leather = [fortifiedLeather, 10];

/**
 * Hands back the phone, so that a test can move its clock or open the game on it a second time.
 */
async function openNewGame() {
  const phone = memoryDevice({ at: Date.UTC(2026, 2, 1, 12) });
  await openGame(phone);
  setHasSeenSplashScreen(true);
  return phone;
}

test("the story tells itself line by line and waits for the slow", async () => {
  const { time } = await openNewGame();
  setTutorialStep("prologue2");
  tellStory();
  // Each line stays for 4000 ms. After 3999 nothing has changed; one more millisecond brings the
  // second line, and with it the leather, which is granted when the first line ends.
  const told = [0, 3999, 1, 4000, 3999, 1].map((millis) => {
    time.advance(millis);
    return [toldLines().length, allInventoryStacks().length, isReadyForTap()];
  });
  expect(told).toEqual([
    [1, 0, false],
    [1, 0, false],
    [2, 1, false],
    [3, 1, false],
    [3, 1, false],
    [3, 1, true],
  ]);
  expect(allInventoryStacks()).toEqual([leather]);
  expect(takeMessages()).toEqual(["10"]);
  // After the last line no timer is running any more, so even a minute leaves the step alone. Only
  // the tap moves on.
  time.advance(60_000);
  expect(currentTutorialStep()).toBe("prologue2");
  advanceStoryStep();
  expect(currentTutorialStep()).toBe("select_skills_menu");
});

test("whoever taps fast gets a line with each tap, all materials, and then the next scene", async () => {
  const { time } = await openNewGame();
  setTutorialStep("prologue2");
  tellStory();
  // A tap runs the same code as the timer, so the first one grants the leather too. `tellStory`
  // stops the old timer before it starts another, or a line would be skipped later.
  advanceStoryStep();
  advanceStoryStep();
  expect([currentTutorialStep(), toldLines().length]).toEqual(["prologue2", 3]);
  advanceStoryStep();
  tellStory();
  // The new scene has one line, and ten seconds don't make it ready for a tap: it waits for the
  // player to do what it says.
  time.advance(10_000);
  expect([currentTutorialStep(), toldLines().length, isReadyForTap()]).toEqual([
    "select_skills_menu",
    1,
    false,
  ]);
  expect(allInventoryStacks()).toEqual([leather]);
});

test.each(tutorialSteps)("a game that ended at %s goes on with what the lesson takes", async (step) => {
  const phone = await openNewGame();
  setTutorialStep(step);
  addItemStackToInventory([fortifiedLeather, 7]);
  addItemStackToInventory([largeBag, 1]);
  setActiveSpot(spotForId(craftCornerStation));
  // The state has to be written before the same phone opens the game again, as the second game
  // starts from what was stored.
  await everythingWritten();
  await openGame(phone);
  const isGuided = !["unstarted", "prologue0", "prologue1", "prologue2", "epilogue", "completed"].includes(
    step,
  );
  // Any guided step goes back to the first one: 7 leather become 10 again, and the bag already
  // made is taken away.
  if (isGuided) {
    expect([currentTutorialStep(), getCurrentPage(), activeSpot()]).toEqual([
      "select_skills_menu",
      "inventory",
      undefined,
    ]);
    expect(allInventoryStacks()).toEqual([leather]);
  } else {
    expect(currentTutorialStep()).toBe(step === "unstarted" ? "prologue0" : step);
    // Prologue and epilogue start with empty bags; a player who is through keeps both stacks.
    expect(allInventoryStacks().length).toBe(step === "completed" ? 2 : 0);
  }
});

test("a bag that is being made when the player leaves is finished before their eyes", async () => {
  const phone = await openNewGame();
  setTutorialStep("craft_bag");
  addItemStackToInventory([fortifiedLeather, 10]);
  setActiveSpot(spotForId(craftCornerStation));
  setRunningRecipe(largeBagRecipe);
  startPlaying();
  phone.time.advance(500);
  stopPlaying();
  phone.time.sleep(60 * 60 * 1000);
  startPlaying();
  // The hour away has made nothing: the leather is still there, and the bag gets done in the
  // minute of play that follows.
  expect([currentTutorialStep(), allInventoryStacks()]).toEqual(["craft_bag", [leather]]);
  phone.time.advance(60_000);
  expect([currentTutorialStep(), allInventoryStacks()]).toEqual(["select_inventory", [[largeBag, 1]]]);
  stopPlaying();
});

test("skipping leaves only the parting gifts, and is counted once", async () => {
  const phone = await openNewGame();
  setTutorialStep("prologue2");
  tellStory();
  // This tap ends the first line and so grants the leather, which must be gone after skipping.
  advanceStoryStep();
  skipTutorial();
  expect(currentTutorialStep()).toBe("completed");
  expect(allInventoryStacks()).toEqual([
    [redFirLogs, 1],
    [hasteTea, 1],
  ]);
  expect(phone.reports.counted).toEqual(["tutorial_completed"]);
});
