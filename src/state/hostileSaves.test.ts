import { expect, test } from "vitest";
import { memoryDevice } from "../device/memoryDevice";
import { openGame } from "../rooms";
import { startPlaying, stopPlaying } from "./gameFrame";
import { importSaveDocument, prependChecksumLine } from "./saveDocument";
import { everythingWritten } from "./store";
import { allValueEntries } from "./valueTable";

const ids = [0, 1, 2, 4, 8, 11, 101, 2001];

/** A save in which every value that the game knows says the same. */
function saveWithAll(textOf: { readonly [Kind in "int" | "bool" | "text" | "list"]: string }) {
  const lines = allValueEntries().flatMap(({ key, kind, family }) =>
    (family ? ids : [""]).map((id) => `${key}${id}::${textOf[kind]}\n`),
  );
  return prependChecksumLine(lines.join(""));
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
      list: `[${number}\`\`${number}, x]`,
    };
    await importSaveDocument(saveWithAll(texts));
    phone.time.advance(20_000);
    stopPlaying();
    await everythingWritten();
    const later = memoryDevice({ at: phone.time.now() + 3_600_000, values: phone.storage.values });
    await openGame(later);
    startPlaying();
    later.time.advance(20_000);
    stopPlaying();
    expect(later.storage.values.size).toBeGreaterThan(0);
  },
);
