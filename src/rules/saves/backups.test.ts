/*
 * Checks which backup file a roll writes, under which name and with which contents, by moving the
 * clock of an in-memory device. What is due depends on both the stored times and the files' own
 * times, so the tests vary these separately: a clock set back, a failed write, a store lost while
 * its files remain. The last test covers the backup made while a game is being opened.
 */
import { expect, test, vi } from "vitest";
import { dayMillis, hourMillis } from "../../device/clock";
import { type MemoryDevice, memoryDevice } from "../../device/memoryDevice";
import { everythingWritten } from "../../state/store";
import { setCurrentSaveName } from "../../state/values";
import { openGame } from "../engine";
import { rollBackupFiles } from "./backups";
import { readSaveDocument } from "./saveDocument";

/** The numbers of the backups, in the order in which they were written. */
function watchBackups(phone: MemoryDevice) {
  const written: number[] = [];
  const write = phone.files.write.bind(phone.files);
  // The number is noted after the write has succeeded, so a failed attempt leaves no trace in the
  // list.
  phone.files.write = async (name, text) => {
    await write(name, text);
    written.push(Number(/_backup_(\d+)/.exec(name)?.[1]));
  };
  return written;
}

test("each roll writes the oldest backup that is due, one of several days a day", async () => {
  const phone = memoryDevice();
  await openGame(phone);
  const written = watchBackups(phone);
  const rolls = async (...waits: number[]) => {
    written.length = 0;
    for (const wait of waits) {
      await rollBackupFiles();
      phone.time.advance(wait * hourMillis);
    }
    return written.splice(0);
  };
  // The 14-day file blocks the others of several days for the rest of that day, so the 1-day and
  // the hourly one follow; the fourth roll finds nothing due.
  expect(await rolls(0.1, 0.1, 0.1, 23.7)).toEqual([14, 1, 0]);
  expect(await rolls(24, 24, 24, 24)).toEqual([7, 5, 3, 2]);
  // The last roll comes exactly one hour after the hourly backup, which isn't due until more than
  // an hour has passed.
  expect(await rolls(0.5, 0.5, 0.5, 1)).toEqual([1, 0]);
  // The clock was a month ahead, and is right again.
  phone.time.advance(-30 * dayMillis);
  expect(await rolls(0.1, 0.1)).toEqual([14, 1]);
});

test("a failed backup is tried again, and one whose store was lost is not written over", async () => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  const phone = memoryDevice();
  await openGame(phone);
  setCurrentSaveName("farm");
  phone.files.failNextWrites = 1;
  const written = watchBackups(phone);
  await rollBackupFiles();
  await rollBackupFiles();
  expect(written).toEqual([14]);
  expect(phone.files.texts.has("farm_backup_14.data")).toBe(true);

  setCurrentSaveName(undefined);
  // Past fourteen days, the oldest backup is due again, this time under the default name.
  phone.time.advance(15 * dayMillis);
  await rollBackupFiles();
  await everythingWritten();
  // A copy, because the new device is given the same map and could change it.
  const kept = new Map(phone.files.texts);
  // The files are passed on but not the stored values, so the file's own time has to show that the
  // backup is recent.
  const newStore = memoryDevice({ at: phone.time.now() + hourMillis / 2, texts: phone.files.texts });
  await openGame(newStore);
  await rollBackupFiles();
  const names = [...kept.keys()].filter((name) => name.startsWith("osrel_wilds"));
  expect(names).toEqual(["osrel_wilds_backup_14.data"]);
  for (const name of names) expect(newStore.files.texts.get(name)).toEqual(kept.get(name));
});

test("the backup of a start holds the game as it was before anything was loaded", async () => {
  const phone = memoryDevice();
  await openGame(phone);
  await everythingWritten();
  const before = new Map(phone.storage.values);
  phone.time.advance(15 * dayMillis);
  await openGame(phone);
  // Renaming the game at once must not touch the backup, whose name and values were taken together
  // beforehand.
  setCurrentSaveName("farm");
  const file = await vi.waitUntil(() => phone.files.texts.get("osrel_wilds_backup_14.data"));
  expect(readSaveDocument(file.text)).toEqual(before);
});
