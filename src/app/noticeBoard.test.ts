import { expect, test } from "vitest";
import { type MemoryDevice, memoryDevice } from "../device/memoryDevice";
import { openGame } from "../rules/engine";
import { announce, showAmount, showMessage } from "../state/notices";
import { getShownMessage } from "../state/shownMessage";
import { getAnnouncements, setAnnouncements, watchNotices } from "./noticeBoard";

const work = { isGain: true } as const;
const find = { isGain: true, success: "find" } as const;

/** What the player reads from so many milliseconds on. */
type Reading = readonly (readonly [fromMillis: number, text: string | undefined])[];

async function readingOf(phone: MemoryDevice, act: () => void): Promise<Reading> {
  await openGame(phone);
  const stop = watchNotices();
  const read: [number, string | undefined][] = [];
  act();
  // The board hears of it once the turn is over.
  await Promise.resolve();
  for (let millis = 0; millis <= 4000; millis += 100) {
    const text = getShownMessage()?.text;
    if (text !== read.at(-1)?.[1]) read.push([millis, text]);
    phone.time.advance(100);
  }
  stop();
  return read;
}

test.each<[what: string, act: () => void, Reading]>([
  [
    "the answer to a tap stands for its whole time while work goes on, and no old gain comes after it",
    () => {
      showMessage("saved");
      for (let afterMillis = 0; afterMillis < 2000; afterMillis += 300)
        showMessage("+1", { ...work, afterMillis });
    },
    [
      [0, "saved"],
      [1500, "+1"],
      [3300, undefined],
    ],
  ],
  [
    "gains take one another's place, and an answer takes theirs",
    () => {
      showMessage("+1", work);
      showMessage("+2", { ...work, afterMillis: 500 });
      showMessage("inventory is full", { afterMillis: 1000 });
    },
    [
      [0, "+1"],
      [500, "+2"],
      [1000, "inventory is full"],
      [2500, undefined],
    ],
  ],
  [
    "a rare find is shown at once, and no other gain hides it",
    () => {
      showMessage("saved");
      showMessage("+1 chest", { ...find, afterMillis: 500 });
      showMessage("+1", { ...work, afterMillis: 600 });
    },
    [
      [0, "saved"],
      [500, "+1 chest"],
      [2000, undefined],
    ],
  ],
])("%s", async (_, act, reading) => {
  expect(await readingOf(memoryDevice(), act)).toEqual(reading);
});

test("a screen reader says all that is told at once, but nothing of what work brings and uses up", async () => {
  await openGame(memoryDevice());
  setAnnouncements([]);
  const stop = watchNotices();
  announce("You were defeated!");
  showAmount(-5, undefined, { name: "Health" });
  showAmount(-3, undefined, work);
  showMessage("inventory is full", work);
  showMessage("inventory is full", { ...work, spoken: "inventory is full" });
  // Two pieces of an outfit.
  for (let piece = 0; piece < 2; piece += 1) showMessage("inventory is full");
  await Promise.resolve();
  const said = getAnnouncements().map(({ text }) => text);
  expect(said).toEqual(["You were defeated!", "minus 5 Health", "inventory is full"]);
  stop();
});
