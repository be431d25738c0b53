/*
 * Leaves and re-enters play on an in-memory device whose clock the test moves, then looks for the
 * home screen advice among the notices raised on return.
 */
import { expect, test } from "vitest";
import { hourMillis } from "../../device/clock";
import { memoryDevice } from "../../device/memoryDevice";
import { startPlaying, stopPlaying } from "../../state/gameLoop";
import { takeNotices } from "../../state/notices";
import { leaveStoryBehind } from "../../testing/testGame";
import { openGame } from "../engine";
import { finishHelp } from "../help/firstHelps";

test("whoever plays in a browser that forgets the game is told once, at the first return after an hour", async () => {
  const phone = memoryDevice();
  phone.info.forgetsUnvisitedPages = () => true;
  await openGame(phone);
  leaveStoryBehind();
  startPlaying();
  const isToldAfter = (awayMillis: number) => {
    stopPlaying();
    phone.time.sleep(awayMillis);
    startPlaying();
    return takeNotices().some((notice) => notice.kind === "screen" && notice.name === "HomeScreenOverlay");
  };
  // One minute short of the hour stays silent, while exactly one hour already counts, because only
  // absences below the limit are turned away.
  expect(isToldAfter(hourMillis - 60_000)).toBe(false);
  expect(isToldAfter(hourMillis)).toBe(true);
  // Put off, not read.
  expect(isToldAfter(hourMillis)).toBe(true);
  // Finishing the help marks it as seen, which silences even a day's absence.
  finishHelp("HomeScreenOverlay");
  expect(isToldAfter(24 * hourMillis)).toBe(false);
  stopPlaying();
});
