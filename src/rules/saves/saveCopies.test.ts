/*
 * Starts games again on an in-memory phone whose database, files or clock have gone wrong, and
 * checks which games the player is offered, which one runs and which slots exist. `beforeEach`
 * leaves three games, told apart by their mining experience of 1, 2 and 3. The tests then play on,
 * pick the storage that is to survive and hand it to `restart`, which replaces the shared `phone`.
 * Whatever is needed from the old phone must be taken before that. An empty `found` means that the
 * player isn't asked.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { miningSkill } from "../../content/progression/ids";
import { dayMillis, minuteMillis } from "../../device/clock";
import { type MemoryDevice, memoryDevice } from "../../device/memoryDevice";
import { startPlaying, stopPlaying } from "../../state/gameLoop";
import { getGameNumber } from "../../state/replaceGame";
import { everythingWritten } from "../../state/store";
import {
  getCurrentSaveName,
  getFxVolumeOn,
  getSkillXp,
  setCurrentSaveName,
  setFxVolumeOn,
  setSkillXp,
} from "../../state/values";
import { openGame } from "../engine";
import { copyBeforeLeaving, copyGame, findGames, goOnWithGame, mendSlots } from "./saveCopies";
import { buildSaveDocument } from "./saveDocument";
import { changeSavedGames, openSavedGames } from "./savedGamesState";
import { importSaveFile, importSaveFromPicker } from "./saveFiles";
import { confirmSaveName, deleteSaveSlot, saveCurrentGame, startSlotLoad } from "./saveSlots";

let phone: MemoryDevice;

/** Plays on until the game has so much experience. */
function play(xp: number) {
  startPlaying();
  setSkillXp(miningSkill, xp);
  // These ten seconds also set the games apart in time, which gives `findGames` its order, the
  // last played first.
  phone.time.advance(10_000);
  stopPlaying();
}

/** One game lies in the slot "farm" at 1, one in "forest" at 2; an unnamed one is played at 3. */
beforeEach(async () => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  phone = memoryDevice();
  await openGame(phone);
  setFxVolumeOn(false);
  openSavedGames();
  play(1);
  await saveCurrentGame();
  await confirmSaveName("farm");
  changeSavedGames({ naming: "newGame" });
  await confirmSaveName("forest");
  play(2);
  await saveCurrentGame();
  // Without a slot the running game is copied as the unnamed one, and the copy of "forest" stays
  // at 2.
  setCurrentSaveName(undefined);
  play(3);
  await copyGame();
});

/**
 * What outlives the restart beside the copies, which are carried over from the old phone; a part
 * left out is lost.
 */
interface Kept {
  readonly values?: MemoryDevice["storage"]["values"];
  readonly texts?: MemoryDevice["files"]["texts"];
}

/** The next start, with what the database still holds, in which the player chooses one of the games. */
async function restart(kept: Kept, place?: number) {
  phone = memoryDevice({ at: phone.time.now() + 1000, copies: phone.copies.texts, ...kept });
  const found: string[] = [];
  await openGame(phone, undefined, async (step) => {
    if (step !== "processing data") return;
    const games = await findGames();
    for (const { slot, values } of games) found.push(`${slot} at ${values.get("Skill2")}`);
    // With games to choose from, no `place` stands for a new game. With none, `goOnWithGame` must
    // not run: without a chosen game it would remove the unnamed game's copy.
    if (games.length > 0) await goOnWithGame(place === undefined ? undefined : games[place], games);
  });
  return { found, running: `${getCurrentSaveName()} at ${getSkillXp(miningSkill)}`, slots: slotsNow() };
}

function slotsNow() {
  // Backups are left out, and sorting makes the result independent of the order of writing.
  return [...phone.files.texts.keys()].filter((name) => !name.includes("_backup_")).sort();
}

test.each([
  [0, "undefined at 3", ["farm.data", "forest.data"]],
  [1, "forest at 2", ["_______.data", "farm.data"]],
  [undefined, "undefined at 0", ["_______.data", "farm.data", "forest.data"]],
])("after the loss of the database, whoever chooses game %s loses none", async (place, running, slots) => {
  const found = ["undefined at 3", "forest at 2", "farm at 1"];
  // The chosen game gets no file here, since `goOnWithGame` writes only the others: with "forest"
  // chosen, forest.data is missing until `mendSlots` brings it back from its copy.
  expect(await restart({}, place)).toEqual({ found, running, slots });
  expect(getFxVolumeOn()).toBe(place === undefined);
  await mendSlots();
  await everythingWritten();
  const { values } = phone.storage;
  const { texts } = phone.files;
  expect(await restart({ values, texts })).toMatchObject({ found: [], running });
});

test.each([
  [0, "undefined at 3"],
  [1, "undefined at 2"],
])("a database that has lost the last hour gives both states to choose from", async (place, running) => {
  // With 5 as the last interaction, copies from 10_005 on count as newer. Those of "farm" and
  // "forest" drop out because they equal their files, so only the unnamed game is found, beside
  // the database's own state.
  const older = new Map(phone.storage.values).set("Skill2", 2).set("LastInteractionMillis", 5);
  const { texts } = phone.files;
  const start = await restart({ values: older, texts }, place);
  expect(start).toMatchObject({ found: ["undefined at 3", "undefined at 2"], running });
  expect(start.slots).toContain("_______.data");
  startPlaying();
  await copyGame();
  stopPlaying();
  await everythingWritten();
  expect(await restart({ values: phone.storage.values, texts })).toMatchObject({ found: [], running });
});

test.each([
  [0, "farm at 9", "_______.data"],
  [1, "undefined at 3", "farm2.data"],
])(
  "a slot's game that was played on from its copy is found again, game %s chosen",
  async (place, running, slot) => {
    // A snapshot of the database with the unnamed game at 3, from before "farm" is played on.
    const values = new Map(phone.storage.values);
    const { texts } = phone.files;
    expect(await restart({}, 2)).toMatchObject({ running: "farm at 1" });
    play(9);
    await copyGame();
    // The clock has moved on by 1000 in `restart` and 10_000 in `play` since the snapshot, which
    // is more than the 10_000 by which a copy must be newer.
    const start = await restart({ values, texts }, place);
    expect(start).toMatchObject({ found: ["farm at 9", "undefined at 3"], running });
    // If the unnamed game is chosen, farm.data still holds the state at 1, so the one at 9 has to
    // move to "farm2".
    expect(start.slots).toContain(slot);
    await mendSlots();
    // The clock was ahead until now.
    phone.time.sleep(-dayMillis);
    play(10);
    await everythingWritten();
    const again = await restart({ values: phone.storage.values, texts });
    expect(again.found).toEqual([]);
  },
);

test("what was played before another game came out of a file survives the loss of the database", async () => {
  for (const xp of [4, 5]) {
    play(xp);
    phone.filePicker.choose(buildSaveDocument({ values: new Map([["Skill2", 77]]) }));
    await importSaveFromPicker();
    phone.time.advance(20 * minuteMillis);
  }
  play(78);
  await copyGame();
  expect(await restart({}, 0)).toMatchObject({
    found: ["undefined at 78", "forest at 2", "farm at 1"],
    running: "undefined at 78",
  });
  await mendSlots();
  // The files were lost, so this one comes from the copies. Of the games put aside at 4 and 5 only
  // the later is left, and the start didn't ask about it.
  const putAside = slotsNow().filter((name) => name.includes("_before_import"));
  expect(putAside).toHaveLength(1);
  await importSaveFile(putAside[0] ?? "");
  expect(getSkillXp(miningSkill)).toBe(5);
});

test("whoever leaves as soon as a slot's game is there isn't told at the next start that it was lost", async () => {
  startPlaying();
  phone.time.advance(10_000);
  await everythingWritten();
  // The number that the game will have once the slot is loaded; writes pass until then and never
  // settle afterwards.
  const loaded = getGameNumber() + 1;
  const write = phone.storage.write.bind(phone.storage);
  // What the game writes once it is played comes too late.
  phone.storage.write = (...game) => (getGameNumber() < loaded ? write(...game) : new Promise(() => {}));
  await startSlotLoad({ name: "farm" });
  stopPlaying();
  // Must not wait for the database, whose writes now hang.
  copyBeforeLeaving();
  const { texts } = phone.files;
  const { found, running } = await restart({ values: phone.storage.values, texts });
  expect({ found, running }).toEqual({ found: [], running: "farm at 1" });
});

test("whoever leaves a phone that hung for some seconds isn't asked about a copy, though the game's last write is lost", async () => {
  startPlaying();
  phone.time.advance(10_000);
  await everythingWritten();
  const { texts } = phone.files;
  // The database as it was before the hang; what is written later doesn't reach this map.
  const values = new Map(phone.storage.values);
  // 2900 + 4500 + 250 makes 7650 milliseconds, still below the 10_000 from which a copy counts as
  // clearly newer.
  phone.time.advance(2900);
  phone.time.sleep(4500);
  phone.time.advance(250);
  stopPlaying();
  await copyGame();
  expect(await restart({ values, texts })).toMatchObject({ found: [] });
});

test("after the clock was set back, no copy looks newer than what is played before the next one", async () => {
  const { texts } = phone.files;
  // Say the copy was written at second 100: the next start is at 71, and play ends at 72. Copies
  // from 82 on would then look newer, this one included, had `findGames` not written it anew at
  // 71.
  phone.time.sleep(-minuteMillis / 2);
  expect(await restart({ values: phone.storage.values, texts })).toMatchObject({ found: [] });
  startPlaying();
  phone.time.advance(1000);
  stopPlaying();
  await everythingWritten();
  expect(await restart({ values: phone.storage.values, texts })).toMatchObject({ found: [] });
});

test("a slot that was lost comes back, one that was deleted doesn't, and a damaged copy is no game", async () => {
  await deleteSaveSlot("farm");
  phone.files.texts.clear();
  await phone.copies.write("lake.data", "damaged");
  // Only "forest" has a readable copy under a slot's name: that of "farm" went with the slot, and
  // "lake" can't be read.
  await mendSlots();
  expect(slotsNow()).toEqual(["forest.data"]);
  phone.copies.texts.clear();
  await mendSlots();
  // The other direction: a slot that has a file but no copy gets one.
  expect([...phone.copies.texts.keys()]).toEqual(["forest.data"]);
});

test.each([0, -dayMillis, dayMillis])(
  "an idle game writes seldom, but its copy never looks newer, with the clock set by %i",
  async (clockSetBy) => {
    startPlaying();
    // `writes` is a number fixed here, while `values` is the live map, in which later writes show
    // up.
    const { writes, values } = phone.storage;
    const writtenMillisAgo = () => phone.time.now() - Number(values.get("LastInteractionMillis"));
    const waits: number[] = [];
    for (let tick = 0; tick < 240; tick += 1) {
      if (tick === 120) phone.time.setClock(phone.time.now() + clockSetBy);
      phone.time.advance(250);
      // Lets pending writes finish, or the wait would be measured too early.
      await new Promise(setImmediate);
      waits.push(writtenMillisAgo());
    }
    // 240 ticks of 250 milliseconds are one minute of play, so on average at least 9 ticks share a
    // write.
    expect(phone.storage.writes - writes).toBeLessThanOrEqual(25);
    // Goes on to the worst moment for leaving, when the last write lies as far back as it ever did
    // in the loop.
    while (writtenMillisAgo() < Math.max(...waits)) {
      phone.time.advance(250);
      await new Promise(setImmediate);
    }
    // What is written on leaving often doesn't arrive.
    phone.storage.failNextWrites = 1;
    stopPlaying();
    await copyGame();
    expect(await restart({ values, texts: phone.files.texts })).toMatchObject({ found: [] });
  },
);
