/*
 * Checks that a game comes back from its text form as it was, and that a damaged or oversized text
 * or a failing disk changes nothing. Each test starts with a game opened on a fresh in-memory
 * device, then compares the global store with a copy taken beforehand. Bodies made by hand go
 * through `prependChecksumLine`, since without a matching digest they are refused before their
 * values are read.
 */
import { beforeEach, expect, test } from "vitest";
import { type MemoryDevice, memoryDevice } from "../../device/memoryDevice";
import { copyOfAllValues, putValue, readValue } from "../../state/store";
import { openGame } from "../engine";
import {
  buildSaveDocument,
  decodeSaveDocument,
  encodeSaveDocument,
  importEncodedSave,
  importSaveDocument,
  prependChecksumLine,
  validateSaveDocument,
} from "./saveDocument";

let phone: MemoryDevice;

beforeEach(async () => {
  phone = memoryDevice();
  await openGame(phone);
});

const emptyBody = "e3b0c44298fc1c149afbf4c8996fb92427ae41e4649b934ca495991b7852b855";

// Only what follows the last `::` of the first line is compared, so the word before it is free,
// while the digest has to match in lower case.
test.each([
  ["an empty body", `checksum::${emptyBody}\n`, true],
  ["another word before the digest", `sum::${emptyBody}\n`, true],
  ["upper-case digits", `checksum::${emptyBody.toUpperCase()}\n`, false],
  ["no line end", `checksum::${emptyBody}`, false],
  ["a changed body", prependChecksumLine("Skill0::5\n").replace("5\n", "6\n"), false],
])("validation of %s", (_name, plainText, valid) => {
  expect(validateSaveDocument(plainText)).toBe(valid);
});

test("a loaded game is exactly the saved one, with this device's own settings", async () => {
  putValue("Skill0", 77);
  putValue("BagContents0", ["245``12"]);
  putValue("CompletedQuestIds", []);
  putValue("deviceNameForCloudSave1", "2024");
  putValue("FxVolumeOn", false);
  const saved = copyOfAllValues();
  const document = buildSaveDocument();
  putValue("Skill0", 99);
  putValue("UnlockedPetIds", ["-1"]);
  putValue("FxVolumeOn", true);
  expect(await importEncodedSave(document)).toBe(true);
  // From now on its time counts.
  saved.set("LastInteractionMillis", phone.time.now());
  // `Map.set` changes `saved` itself, so the disk is compared with `FxVolumeOn` true as well.
  expect(copyOfAllValues()).toEqual(saved.set("FxVolumeOn", true));
  expect(phone.storage.values).toEqual(saved);
});

test("kinds come from the table; odd lines and unsafe numbers are left out", async () => {
  const lines = [
    "currentSaveName::2024",
    "Skill0::99999999999999999999",
    "Skill2::x",
    "two::parts::more",
    "",
    "__proto__::1",
    "later::[a, b]",
  ];
  expect(await importSaveDocument(prependChecksumLine(`${lines.join("\n")}\n`))).toBe(true);
  expect(["currentSaveName", "Skill0", "Skill2", "two", "__proto__", "later"].map(readValue)).toEqual([
    "2024",
    undefined,
    undefined,
    undefined,
    1,
    ["a", "b"],
  ]);
});

// Both bodies have a valid checksum and stay below `largestSave`, so it is the finer limits that
// refuse them: 20,000 lines against 8000, and a line of over 800,000 characters against 100,000.
test.each([
  ["more values", Array.from({ length: 20_000 }, (_, index) => `key${index}::1\n`).join("")],
  ["a longer value", `ActivePotions::[${"455``1, ".repeat(100_000)}455\`\`1]\n`],
])("a file with %s than any game can have is refused", async (_name, body) => {
  const document = encodeSaveDocument(prependChecksumLine(body));
  const before = copyOfAllValues();
  expect(await importEncodedSave(document)).toBe(false);
  expect(copyOfAllValues()).toEqual(before);
});

test("a failed import leaves the running game and the disk untouched", async () => {
  putValue("Skill0", 5);
  const before = copyOfAllValues();
  const other = encodeSaveDocument(prependChecksumLine("Skill0::6\n"));
  // The added line end makes the length no multiple of four, so decoding throws.
  expect(await importEncodedSave(`${other}\n`)).toBe(false);
  expect(await importSaveDocument(decodeSaveDocument(other).replace("6", "7"))).toBe(false);
  // This document is valid, so the import gets as far as replacing the game and has to bring back
  // the 5.
  phone.storage.failNextWrites = 2;
  expect(await importEncodedSave(other)).toBe(false);
  expect(copyOfAllValues()).toEqual(before);
  expect(phone.storage.values.has("Skill0")).toBe(false);
});
