/*
 * Covers saving a slot to the cloud when another device has saved it too, and the uploads that go
 * on by themselves. Each test gets a fresh in-memory device, signed in, with the slot "farm" at 10
 * XP. A conflict makes saveToCloud() wait for an answer, so the helper starts the save, waits for
 * the question and answers it before awaiting the result.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { miningSkill } from "../../content/progression/ids";
import { type MemoryDevice, memoryDevice } from "../../device/memoryDevice";
import { everythingWritten } from "../../state/store";
import { getLastCloudSaveMillis, getSkillXp, setCurrentSaveName, setSkillXp } from "../../state/values";
import { openGame } from "../engine";
import {
  answerCloudConflict,
  type ConflictChoice,
  getCloudConflict,
  showCloudConflicts,
} from "./cloudConflict";
import { getCloudSaveDeviceName, listCloudSaves, saveToCloud, saveToCloudNowAndThen } from "./cloudSave";
import { buildSaveDocument } from "./saveDocument";

let phone: MemoryDevice;

beforeEach(async () => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  phone = memoryDevice();
  await openGame(phone);
  setCurrentSaveName("farm");
  setSkillXp(miningSkill, 10);
  phone.savedGames.signedIn = true;
});

/** Another device has saved the slot at 20 XP; the player is asked and answers. */
async function saveAgainstOtherDevice(choice: ConflictChoice, otherText?: string) {
  // The XP is raised just long enough to build the other device's document; back at 10, the two
  // games can be told apart by their XP.
  setSkillXp(miningSkill, 20);
  const text = otherText ?? buildSaveDocument();
  setSkillXp(miningSkill, 10);
  phone.savedGames.games.set("farm", { name: "farm", text, modificationDate: 1, deviceName: "Other Phone" });
  // Without a view that can ask, the question would be answered with undefined at once and there
  // would be nothing to wait for.
  const leave = showCloudConflicts();
  const saved = saveToCloud();
  await vi.waitFor(() => expect(getCloudConflict()).toBeDefined());
  expect(getCloudConflict()).toEqual({
    saveName: "farm",
    thisDevice: "Test Phone",
    otherDevice: "Other Phone",
  });
  // While one question is open, a second save can't ask another and has to give up, leaving the
  // first one waiting.
  expect(await saveToCloud()).toBe(false);
  answerCloudConflict(choice);
  const result = await saved;
  leave();
  return { result, xp: getSkillXp(miningSkill), inCloud: phone.savedGames.games.get("farm") };
}

test("the player decides between this device's game and the cloud's", async () => {
  const untouched = await saveAgainstOtherDevice(undefined);
  expect(untouched).toMatchObject({ result: false, xp: 10, inCloud: { deviceName: "Other Phone" } });
  expect(getLastCloudSaveMillis()).toBeUndefined();
  const overridden = await saveAgainstOtherDevice("override");
  expect(overridden).toMatchObject({ result: true, xp: 10, inCloud: { deviceName: "Test Phone" } });
  // A download brings the other game's 20 XP, and afterwards the cloud's entry bears this device's
  // name, so the next save finds no stranger there.
  const downloaded = await saveAgainstOtherDevice("download");
  expect(downloaded).toMatchObject({ result: true, xp: 20, inCloud: { deviceName: "Test Phone" } });
});

test("a damaged cloud save is neither played nor written over", async () => {
  const refused = await saveAgainstOtherDevice("download", "damaged");
  // Choosing the download isn't enough: a text that can't be read must leave both the running game
  // and the cloud's entry as they were.
  expect(refused).toMatchObject({ result: false, xp: 10, inCloud: { text: "damaged" } });
});

test("the service's own name for this device is learned once and kept", async () => {
  phone.savedGames.deviceName = "phone-4711";
  await saveAgainstOtherDevice("override");
  expect(getCloudSaveDeviceName()).toBe("phone-4711");
  // No view can ask any more, so a conflict would end in false; true shows that the entry counts
  // as this device's own.
  expect(await saveToCloud()).toBe(true);
  await everythingWritten();
  await openGame(memoryDevice({ values: phone.storage.values }));
  expect(getCloudSaveDeviceName()).toBe("phone-4711");
});

test("the file and the cloud hold the game of the moment of the call", async () => {
  const saved = saveToCloud();
  // Changed while the save is still under way. Both copies must agree with each other and differ
  // from a document built now.
  setSkillXp(miningSkill, 99);
  await saved;
  expect(phone.savedGames.games.get("farm")?.text).toBe(await phone.files.read("farm.data"));
  expect(phone.savedGames.games.get("farm")?.text).not.toBe(buildSaveDocument());
});

test("of several saves of one name the newest counts, the first of equal ones", async () => {
  const entry = (modificationDate: number, deviceName: string) => ({
    name: "farm",
    modificationDate,
    deviceName,
  });
  // The newest date is shared by two entries, b and c, and the one listed first is kept.
  phone.savedGames.list = async () => [entry(5, "a"), entry(7, "b"), entry(7, "c")] as never;
  expect(await listCloudSaves()).toEqual([entry(7, "b")]);
  // An entry that lacks its date makes the whole listing fail instead of being passed over.
  phone.savedGames.list = async () => [{ name: "farm" }] as never;
  await expect(listCloudSaves()).rejects.toThrow();
});

test("only a device that has uploaded before goes on by itself, every ten minutes", async () => {
  const uploads = vi.spyOn(phone.savedGames, "save");
  const tick = async (minutes: number) => {
    phone.time.advance(minutes * 60_000);
    saveToCloudNowAndThen(phone.time.now());
    // The upload isn't awaited by the tick, so pending promises get a turn before the calls are
    // counted.
    await new Promise(setImmediate);
    return uploads.mock.calls.length;
  };
  expect(await tick(11)).toBe(0);
  await saveToCloud();
  // The counts add up: 1 is the upload by hand, still alone after 9 minutes; at 11 minutes a
  // second follows, and half a minute later it is too soon for a third.
  expect([await tick(9), await tick(2), await tick(0.5)]).toEqual([1, 2, 2]);
});
