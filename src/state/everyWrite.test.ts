import { beforeEach, expect, test, vi } from "vitest";
import { type MemoryDevice, memoryDevice } from "../device/memoryDevice";
import { openGame } from "../rooms";
import { replaceGame, resetGameState, startPlaying, stopPlaying } from "./gameFrame";
import { buildSaveDocument, readSaveDocument } from "./saveDocument";
import { changeSavedGames, openSavedGames } from "./savedGamesState";
import { importSaveFile, importSaveFromPicker } from "./saveFiles";
import { confirmSaveName, saveCurrentGame, startSlotLoad } from "./saveSlots";
import { copyOfAllValues, everythingWritten, putValue } from "./store";
import { setCurrentSaveName, setSkillXp } from "./values";
import { entryOfKey } from "./valueTable";

beforeEach(() => {
  vi.spyOn(console, "error").mockImplementation(() => {});
});

type Fault = "fails once" | "stays full" | "dies before" | "dies after";
const faults: readonly Fault[] = ["fails once", "stays full", "dies before", "dies after"];

/** Lets one write of the disk, the first being 1, go wrong; the result counts them. */
function breakWrite(phone: MemoryDevice, broken: number, fault: Fault) {
  let writes = 0;
  const guarded =
    <Arguments extends unknown[]>(write: (...parts: Arguments) => Promise<void>) =>
    async (...parts: Arguments) => {
      writes += 1;
      const late = writes - broken;
      if (late < 0 || (late > 0 && fault === "fails once")) return write(...parts);
      if (fault === "fails once" || fault === "stays full") throw new Error("The disk is full.");
      if (late === 0 && fault === "dies after") await write(...parts);
      // A dead phone answers nobody.
      return new Promise<void>(() => {});
    };
  phone.storage.write = guarded(phone.storage.write.bind(phone.storage));
  phone.files.write = guarded(phone.files.write.bind(phone.files));
  phone.files.remove = guarded(phone.files.remove.bind(phone.files));
  return () => writes;
}

/** Lets all that was started come to its end, or to where it hangs. */
async function settle(phone: MemoryDevice) {
  for (let turn = 0; turn < 12; turn += 1) {
    phone.time.advance(0);
    await new Promise(setImmediate);
  }
}

function gameNow() {
  const values = [...copyOfAllValues()].filter(([key]) => entryOfKey(key)?.owner !== "device");
  return Object.fromEntries(values.sort());
}

/** A game in the slot "farm" is played; another one lies in the slot "forest". */
async function phoneInPlay() {
  const phone = memoryDevice();
  await openGame(phone);
  openSavedGames();
  startPlaying();
  setSkillXp(2, 77);
  putValue("UnlockedPetIds", ["-1"]);
  await phone.files.write("forest.data", buildSaveDocument({ saveName: "forest" }));
  setSkillXp(2, 5);
  putValue("UnlockedPetIds", []);
  setCurrentSaveName("farm");
  await everythingWritten();
  await settle(phone);
  return phone;
}

async function chooseForest(phone: MemoryDevice) {
  phone.filePicker.choose((await phone.files.read("forest.data")) ?? "");
  await importSaveFromPicker();
}

const operations: Record<string, (phone: MemoryDevice) => Promise<unknown>> = {
  "saving into the slot": saveCurrentGame,
  "loading another slot": () => startSlotLoad({ name: "forest", localTime: 1 }),
  "a new game": async () => {
    changeSavedGames({ naming: "newGame" });
    await confirmSaveName("meadow");
  },
  "a new run": () => replaceGame(() => resetGameState({ keepProgressAcrossRuns: true })),
  "restoring a file": () => importSaveFile("forest.data"),
  "importing a picked file": chooseForest,
};

test.each(Object.entries(operations))(
  "%s is whole or has not happened, whichever write goes wrong",
  async (name, run) => {
    const undisturbed = await phoneInPlay();
    const old = gameNow();
    const countWrites = breakWrite(undisturbed, Number.POSITIVE_INFINITY, "fails once");
    await run(undisturbed);
    await settle(undisturbed);
    const wanted = gameNow();
    const writes = countWrites();
    expect(writes).toBeGreaterThan(0);
    expect(JSON.stringify(wanted) === JSON.stringify(old)).toBe(name === "saving into the slot");
    stopPlaying();

    for (const fault of faults) {
      for (let broken = 1; broken <= writes; broken += 1) {
        const phone = await phoneInPlay();
        breakWrite(phone, broken, fault);
        void run(phone);
        await settle(phone);
        const alive = fault === "fails once";
        if (alive) await everythingWritten();
        const inMemory = gameNow();
        stopPlaying();

        const { values } = phone.storage;
        const { texts } = phone.files;
        await openGame(memoryDevice({ values: new Map(values), texts: new Map(texts) }));
        const found = gameNow();
        const situation = `${fault} at write ${broken} of ${writes}`;
        expect([old, wanted], situation).toContainEqual(found);
        if (alive) expect(found, situation).toEqual(inMemory);
        for (const { text } of texts.values()) expect(readSaveDocument(text), situation).toBeDefined();
      }
    }
  },
);
