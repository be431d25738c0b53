import { beforeEach, expect, test, vi } from "vitest";
import { musicTrackHistoryAgain } from "../content/audio/ids";
import { cedarRope } from "../content/items/ids";
import { woodcuttingSkill } from "../content/progression/ids";
import { allLegacies } from "../content/progression/legacies";
import { allSkills } from "../content/progression/skills";
import { type MemoryDevice, memoryDevice } from "../device/memoryDevice";
import { addItemStackToInventory } from "../player/bags/bags";
import { grantSteamboatDugouts } from "../player/gear/dugouts";
import { setPerkLevel } from "../player/levels/perks";
import { unlockAudioTrack } from "../rules/audio/music";
import { openGame } from "../rules/engine";
import { recordRunWhenComplete } from "../rules/progression/runSummary";
import { confirmRestart } from "../rules/progression/startOver/confirmRestart";
import { buildSaveDocument, readSaveDocument } from "../rules/saves/saveDocument";
import { changeSavedGames, openSavedGames } from "../rules/saves/savedGamesState";
import { importSaveFile, importSaveFromPicker } from "../rules/saves/saveFiles";
import { confirmSaveName, saveCurrentGame, startSlotLoad } from "../rules/saves/saveSlots";
import { startPlaying, stopPlaying } from "./gameLoop";
import { copyOfAllValues, everythingWritten, putValue } from "./store";
import { setCurrentSaveName, setSkillXp } from "./values";
import { entryOfKey } from "./valueTable";

beforeEach(() => {
  vi.spyOn(console, "error").mockImplementation(() => {});
});

type Fault = "fails once" | "stays out of order" | "dies before" | "dies after";
const faults: readonly Fault[] = ["fails once", "stays out of order", "dies before", "dies after"];

/** Lets one access to the disk, the first being 1, go wrong; the result counts them. */
function breakAccess(phone: MemoryDevice, broken: number, fault: Fault) {
  let accesses = 0;
  const guarded =
    <Arguments extends unknown[], Result>(access: (...parts: Arguments) => Promise<Result>, turns = 1) =>
    async (...parts: Arguments) => {
      accesses += 1;
      const late = accesses - broken;
      for (let turn = 0; turn < turns; turn += 1) await new Promise(setImmediate);
      if (late < 0 || (late > 0 && fault === "fails once")) return access(...parts);
      if (fault === "fails once" || fault === "stays out of order")
        throw new Error("The disk is out of order.");
      if (late === 0 && fault === "dies after") await access(...parts);
      // A dead phone answers nobody.
      return new Promise<Result>(() => {});
    };
  const { storage, files } = phone;
  storage.write = guarded(storage.write.bind(storage));
  files.write = guarded(files.write.bind(files));
  files.remove = guarded(files.remove.bind(files));
  // Slow enough for another game to take its place before a backup knows whether it is due.
  files.list = guarded(files.list.bind(files), 8);
  files.read = guarded(files.read.bind(files));
  return () => accesses;
}

/** Long enough for the next backup to be due. */
function letTimePass(phone: MemoryDevice) {
  phone.time.sleep(5 * 60_000);
  phone.time.advance(250);
}

/** Starts the work while a backup is under way, and lets all come to its end, or to where it hangs. */
async function runAndSettle(phone: MemoryDevice, run: (phone: MemoryDevice) => Promise<unknown>) {
  letTimePass(phone);
  void run(phone);
  for (let turn = 0; turn < 40; turn += 1) {
    letTimePass(phone);
    await new Promise(setImmediate);
  }
}

const changesWithTime = /Millis$|^lastBankPayoutDay$/;
/** Who comes to a new game's town, and with which goods, is drawn anew each time. */
const drawnByChance = /^CurrentTradePartnerId$|^PartnerTrades$|^seenItems$/;

function gameNow() {
  const values = [...copyOfAllValues()].filter(
    ([key]) => entryOfKey(key)?.owner !== "device" && !changesWithTime.test(key) && !drawnByChance.test(key),
  );
  return Object.fromEntries(values.sort());
}

/** All skills are at their last level, so that the next run can begin. */
const xpOfFarm = 20_000_000;

/** Tells the games apart: how much each has learned. A new run begins anew in its own slot. */
const xpOfGames = { forest: [77], farm: [xpOfFarm, undefined], meadow: [undefined] };

/** A game in the slot "farm" is played; another one lies in the slot "forest". */
async function phoneInPlay() {
  const phone = memoryDevice();
  await openGame(phone);
  openSavedGames();
  startPlaying();
  setSkillXp(woodcuttingSkill, 77);
  putValue("UnlockedPetIds", ["-1"]);
  await phone.files.write("forest.data", buildSaveDocument({ saveName: "forest" }));
  for (const { id } of allSkills) setSkillXp(id, xpOfFarm);
  for (const { id } of allLegacies) setPerkLevel(id, 1);
  addItemStackToInventory([cedarRope, 3]);
  // What the next start would add of itself.
  recordRunWhenComplete(phone.time.now());
  grantSteamboatDugouts();
  unlockAudioTrack(musicTrackHistoryAgain);
  putValue("UnlockedPetIds", []);
  setCurrentSaveName("farm");
  await everythingWritten();
  return phone;
}

async function chooseForest(phone: MemoryDevice) {
  phone.filePicker.choose(phone.files.texts.get("forest.data")?.text ?? "");
  await importSaveFromPicker();
}

const newRun = "a new run";

const operations: Record<string, (phone: MemoryDevice) => Promise<unknown>> = {
  "saving into the slot": saveCurrentGame,
  "loading another slot": () => startSlotLoad({ name: "forest", localTime: 1 }),
  "a new game": async () => {
    changeSavedGames({ naming: "newGame" });
    await confirmSaveName("meadow");
  },
  [newRun]: () => confirmRestart([cedarRope]),
  "restoring a file": () => importSaveFile("forest.data"),
  "importing a picked file": chooseForest,
};

test.each(Object.entries(operations))(
  "%s is whole or has not happened, whatever goes wrong on the disk",
  async (name, run) => {
    const undisturbed = await phoneInPlay();
    const old = gameNow();
    const countAccesses = breakAccess(undisturbed, Number.POSITIVE_INFINITY, "fails once");
    let accesses = 0;
    await runAndSettle(undisturbed, async (phone) => {
      await run(phone);
      accesses = countAccesses();
    });
    const wanted = gameNow();
    expect(accesses).toBeGreaterThan(0);
    expect(JSON.stringify(wanted) === JSON.stringify(old)).toBe(name === "saving into the slot");
    stopPlaying();

    for (const fault of faults) {
      for (let broken = 1; broken <= accesses; broken += 1) {
        const phone = await phoneInPlay();
        breakAccess(phone, broken, fault);
        await runAndSettle(phone, run);
        const alive = fault === "fails once";
        if (alive) await everythingWritten().catch(everythingWritten);
        const inMemory = gameNow();
        stopPlaying();

        const values = new Map(phone.storage.values);
        const texts = new Map(phone.files.texts);
        await openGame(memoryDevice({ at: phone.time.now(), values, texts }));
        const found = gameNow();
        const situation = `${fault} at access ${broken} of ${accesses}`;
        expect([old, wanted], situation).toContainEqual(found);
        if (alive) expect(found, situation).toEqual(inMemory);

        const xpFound = [found[`Skill${woodcuttingSkill}`]];
        for (const [file, { text }] of texts) {
          const game = readSaveDocument(text);
          expect(game, situation).toBeDefined();
          const xp = game?.get(`Skill${woodcuttingSkill}`);
          xpFound.push(xp);
          const [slot] = Object.entries(xpOfGames).filter(([slot]) => file.startsWith(slot));
          if (slot) expect(slot[1], `${file}: ${situation}`).toContain(xp);
        }
        // A new run gives up the old one; nothing else may cost the player a game.
        if (name !== newRun) expect(xpFound, situation).toContain(xpOfFarm);
        expect(xpFound, situation).toContain(77);
      }
    }
  },
);
