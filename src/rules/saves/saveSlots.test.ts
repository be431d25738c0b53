/*
 * Plays through naming, saving, loading, importing and deleting slots on an in-memory device, and
 * checks above all that no game is lost on the way. Mining experience serves as the mark of a
 * game: each state gets its own number, which later tells which one was loaded or lies in a file.
 * The tests share the global store and the queue of notices, so the device, the game and the queue
 * are set up anew before each of them.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { miningSkill } from "../../content/progression/ids";
import { type MemoryDevice, memoryDevice } from "../../device/memoryDevice";
import { takeNotices } from "../../state/notices";
import { getCurrentPage } from "../../state/pages/pages";
import { getCurrentSaveName, getSkillXp, setCurrentSaveName, setSkillXp } from "../../state/values";
import { openGame } from "../engine";
import {
  buildSaveDocument,
  decodeSaveDocument,
  encodeSaveDocument,
  prependChecksumLine,
  readSaveDocument,
} from "./saveDocument";
import {
  changeSavedGames,
  getSavedGamesState,
  listLocalSaves,
  openSavedGames,
  savedGameRows,
} from "./savedGamesState";
import { exportSave, importSaveFile, importSaveFromPicker } from "./saveFiles";
import { confirmSaveName, deleteSaveSlot, saveCurrentGame, startSlotLoad } from "./saveSlots";

let phone: MemoryDevice;

beforeEach(async () => {
  // The failures that some tests provoke are logged by the code under test; this keeps them out of
  // the output.
  vi.spyOn(console, "error").mockImplementation(() => {});
  phone = memoryDevice();
  await openGame(phone);
  openSavedGames();
  // Drops what opening the game may have announced, so that `messages` gives only what the test
  // itself caused.
  takeNotices();
});

/**
 * Empties the queue as it reads, so a second call gives only what came since. Notices of another
 * kind appear by their kind, so an unexpected screen makes a comparison fail too.
 */
function messages() {
  return takeNotices().map((notice) => (notice.kind === "message" ? notice.text : notice.kind));
}

/**
 * The name is cleared first because only an unnamed game is asked for one; the running game,
 * whatever it holds by then, lands in the new slot.
 */
async function saveAs(name: string) {
  setCurrentSaveName(undefined);
  await saveCurrentGame();
  await confirmSaveName(name);
}

test.each([
  ["my farm", "my_farm", "saved"],
  ["", undefined, "name is empty"],
  ["farm!", undefined, "invalid filename"],
  ["../farm", undefined, "invalid filename"],
  ["taken", undefined, "name already exists"],
  ["osrel_wilds", undefined, "invalid filename"],
  ["farm_backup_0", undefined, "invalid filename"],
  ["right_before_starting_expeditions_echo", undefined, "invalid filename"],
])("the name '%s' gives the slot %s", async (typed, slot, message) => {
  // Even an empty file takes the name: whether a slot is free is judged by the file's name, not by
  // its content.
  await phone.files.write("taken.data", "");
  await saveAs(typed);
  expect(messages()).toEqual([message]);
  expect(getCurrentSaveName()).toBe(slot);
  // A refused name leaves the question open, so that the player can type another.
  expect(getSavedGamesState().naming).toBe(slot ? undefined : "save");
});

// `_______` is both the slot to load, with 5, and the first choice for the running game, with 6.
// As it is taken, the running game has to go to `_______2`; otherwise the 6 would be written over
// the 5 before that is read.
test("an unnamed game waits in a slot of its own, also when the first choice is the one to load", async () => {
  setSkillXp(miningSkill, 5);
  await phone.files.write("_______.data", buildSaveDocument());
  setSkillXp(miningSkill, 6);
  await startSlotLoad({ name: "_______", localTime: 1 });
  expect([getCurrentSaveName(), getSkillXp(miningSkill), getCurrentPage()]).toEqual([
    "_______",
    5,
    "journal",
  ]);
  await startSlotLoad({ name: "_______2", localTime: 1 });
  expect([getCurrentSaveName(), getSkillXp(miningSkill)]).toEqual(["_______2", 6]);
});

test("a damaged slot leaves the game, its name and every slot as they were", async () => {
  await saveAs("farm");
  await phone.files.write("broken.data", "c2F2ZQ==");
  const texts = new Map(phone.files.texts);
  await startSlotLoad({ name: "broken", localTime: 1 });
  // A file that isn't there is imported as an empty text, which has no checksum line. That is
  // noticed before anything is put aside, so no `_before_import` file appears either.
  await importSaveFile("missing.data");
  expect(messages()).toEqual(["saved", "import failed", "import failed"]);
  expect(getCurrentSaveName()).toBe("farm");
  expect(phone.files.texts).toEqual(texts);
});

test("a name that a save brings along never becomes part of a file's name", async () => {
  const plainText = decodeSaveDocument(buildSaveDocument({ saveName: "../../elsewhere" }));
  // The first line is the checksum, which is taken off and computed anew. The save is therefore
  // valid, and the import succeeds; only its name is dropped, because a slot's name can't contain
  // a slash.
  await phone.files.write(
    "farm.data",
    encodeSaveDocument(prependChecksumLine(plainText.replace(/.*\n/, ""))),
  );
  expect(await importSaveFile("farm.data")).toBe(true);
  expect(getCurrentSaveName()).toBeUndefined();
});

test("a save from elsewhere never takes the name of a slot that lies here, a slot's own backup does", async () => {
  setSkillXp(miningSkill, 5);
  await saveAs("farm");
  const farm = buildSaveDocument();
  await phone.files.write("farm_backup_1.data", farm);
  const importPicked = async (text: string) => {
    phone.filePicker.choose(text);
    await importSaveFromPicker();
    return getCurrentSaveName();
  };
  setSkillXp(miningSkill, 6);
  // A picked file has no file name to show that it belongs to the slot, and `farm.data` exists, so
  // the game becomes unnamed. The 6 that was running goes to `farm_before_import.data`.
  expect(await importPicked(farm)).toBeUndefined();
  expect(await importPicked(buildSaveDocument({ saveName: "meadow" }))).toBe("meadow");
  // This file is one of farm's own backups, so the name stays although the slot is taken. The 5 in
  // `farm.data` is put aside first, in `farm_before_import_2.data`, since the first place already
  // holds the 6.
  await importSaveFile("farm_backup_1.data");
  expect(getCurrentSaveName()).toBe("farm");
  // What was played until then is there to go back to.
  await importSaveFile("farm_before_import.data");
  expect([getCurrentSaveName(), getSkillXp(miningSkill)]).toEqual(["farm", 6]);

  // No `lake.data` lies on the device, so only the list of the cloud can tell that the name is
  // taken.
  phone.savedGames.signedIn = true;
  await phone.savedGames.save("lake", farm);
  expect(await importPicked(buildSaveDocument({ saveName: "lake" }))).toBeUndefined();
});

test("however many files are looked at, what was played stays, in a slot or not", async () => {
  const older = buildSaveDocument({ saveName: "farm" });
  await phone.files.write("farm_backup_7.data", older);
  await phone.files.write("right_before_starting_expeditions_echo.data", older);
  setSkillXp(miningSkill, 5);
  await saveAs("farm");
  setCurrentSaveName(undefined);
  setSkillXp(miningSkill, 6);
  phone.filePicker.choose(buildSaveDocument({ saveName: "elsewhere" }));
  // The first look puts the unnamed 6 in `osrel_wilds_before_import.data`. The other 19 follow at
  // once, so the game they replace counts as only looked at and goes to the one `_before_import_0`
  // file of its name.
  for (let look = 0; look < 20; look += 1) await importSaveFromPicker();
  // The running game is called elsewhere, so loading farm's backup first moves the 5 from
  // `farm.data` to `farm_before_import.data`. That is why it can still be found after the slot is
  // saved with 0.
  await importSaveFile("farm_backup_7.data");
  await importSaveFile("right_before_starting_expeditions_echo.data");
  expect([getCurrentSaveName(), getSkillXp(miningSkill)]).toEqual(["farm", 0]);
  // The older game is saved in the slot of the newer one.
  await saveCurrentGame();
  await importSaveFile("farm_before_import.data");
  expect([getCurrentSaveName(), getSkillXp(miningSkill)]).toEqual(["farm", 5]);
  await importSaveFile("osrel_wilds_before_import.data");
  expect([getCurrentSaveName(), getSkillXp(miningSkill)]).toEqual([undefined, 6]);
  // Games out of files that were played for a while stay as well.
  for (const xp of [7, 8, 9]) {
    // Twenty minutes are more than `longestLook`, so the game out of the file now counts as played
    // and gets a place of its own.
    phone.time.advance(20 * 60_000);
    setSkillXp(miningSkill, xp);
    await importSaveFile("farm_backup_7.data");
    setCurrentSaveName(undefined);
  }
  const kept = [...phone.files.texts].filter(([name]) => name.startsWith("osrel_wilds_before_import"));
  // The 6 keeps the first place; 7, 8 and 9 take the free ones with `_2`, `_3` and `_4`, because a
  // place without a file counts as older than any that is filled.
  expect(kept.map(([, { text }]) => readSaveDocument(text)?.get("Skill2"))).toEqual([6, 7, 8, 9]);
});

test("whoever looks at the backups of two slots in turn still finds what was played last", async () => {
  for (const slot of ["lake", "farm"]) {
    await saveAs(slot);
    await phone.files.write(`${slot}_backup_7.data`, buildSaveDocument());
  }
  setSkillXp(miningSkill, 5);
  // Each round puts the state in `farm.data` aside again. It goes back to the place that already
  // holds the same text; if it took a new one each time, ten rounds would use up the eight places
  // and write over the 5.
  for (let look = 0; look < 10; look += 1) {
    for (const slot of ["lake", "farm"]) await importSaveFile(`${slot}_backup_7.data`);
  }
  await importSaveFile("farm_before_import.data");
  expect(getSkillXp(miningSkill)).toBe(5);
});

test("a game that is replaced while it is saved leaves its slot to nobody", async () => {
  setSkillXp(miningSkill, 5);
  await saveAs("farm");
  // This save brings no name, so the game is unnamed once it is loaded. A 77 in `farm.data` would
  // mean that the last save still wrote to the slot of the game before.
  phone.filePicker.choose(encodeSaveDocument(prependChecksumLine("Skill2::77\n")));
  setSkillXp(miningSkill, 6);
  await Promise.all([saveCurrentGame(), importSaveFromPicker(), saveCurrentGame()]);
  expect([getCurrentSaveName(), getSkillXp(miningSkill)]).toEqual([undefined, 77]);
  expect(readSaveDocument((await phone.files.read("farm.data")) ?? "")?.get("Skill2")).toBe(6);
});

test("while the folder can't be read, no new game and no other slot takes the place of one in it", async () => {
  await phone.files.write("forest.data", buildSaveDocument({ saveName: "forest" }));
  await saveAs("farm");
  const texts = new Map(phone.files.texts);
  takeNotices();
  // Only listing fails; reading and writing still work, so a file written by mistake would show up
  // in the comparison of the texts.
  const list = vi.spyOn(phone.files, "list").mockRejectedValue(new Error("The disk is busy."));
  // With the screen's own list empty, nothing but a look into the folder can show that forest
  // exists.
  changeSavedGames({ naming: "newGame", localSaves: [] });
  await confirmSaveName("forest");
  setCurrentSaveName(undefined);
  await startSlotLoad({ name: "forest", localTime: 1 });
  expect(messages()).toEqual(["there was an error", "The disk is busy."]);
  expect(phone.files.texts).toEqual(texts);
  list.mockRestore();
  await confirmSaveName("forest");
  expect(messages()).toEqual(["name already exists"]);
});

test("deleting takes a slot with its backups and nothing else", async () => {
  const files = [
    "farm.data",
    "farm_backup_0.data",
    "farm2.data",
    "osrel_wilds.data",
    "osrel_wilds_backup_1.data",
  ];
  for (const file of files) await phone.files.write(file, "");
  setCurrentSaveName("farm");
  expect(await deleteSaveSlot("farm")).toBe(true);
  expect(await deleteSaveSlot("osrel_wilds")).toBe(true);
  // `farm2` merely begins like farm and is a slot of its own. `osrel_wilds` is the name for an
  // unnamed game's files, so deleting that export must leave the unnamed game's backups.
  expect([...phone.files.texts.keys()].filter((file) => files.includes(file))).toEqual([
    "farm2.data",
    "osrel_wilds_backup_1.data",
  ]);
  expect(getCurrentSaveName()).toBeUndefined();
});

test("without a connection the game is still named and saved, and the cloud's part is told apart", async () => {
  phone.savedGames.signedIn = true;
  phone.savedGames.save = () => Promise.reject(new Error("offline"));
  await saveAs("farm");
  expect(messages()).toEqual(["saved", "saved on this device, but not in the cloud"]);
  // The row has a local time but none of the cloud, as nothing arrived there.
  expect(savedGameRows().current).toEqual({ name: "farm", localTime: phone.time.now() });
});

test("the screen lists slots, not copies, and an export goes out as it is kept", async () => {
  await phone.files.write("a.b.data", "");
  await phone.files.write("right_before_starting_expeditions_echo.data", "");
  await exportSave();
  await listLocalSaves();
  // `osrel_wilds` can't be a slot's name, yet the exported file is listed; the copy made before an
  // echo run is not. The dot in `a.b` belongs to the name, since only the ending is cut off.
  expect(savedGameRows().others.map((row) => row.name)).toEqual(["a.b", "osrel_wilds"]);
  const [parcel] = phone.fileSharing.shared;
  expect(parcel?.files).toEqual([
    { name: "osrel_wilds.data", content: await phone.files.read("osrel_wilds.data") },
  ]);
});
