import { device } from "../../device/device";
import type { SavedGameEntry } from "../../device/savedGames";
import { showMessage } from "../../state/notices";
import {
  getLastCloudSaveMillis,
  getStoredCloudSaveDeviceName,
  setLastCloudSaveMillis,
  setStoredCloudSaveDeviceName,
} from "../../state/values";
import { translateText } from "../../text/translate";
import { askCloudConflict } from "./cloudConflict";
import { buildSaveDocument, importEncodedSave } from "./saveDocument";
import { writeSaveFile } from "./saveFiles";
import { currentSlot, saveFileName } from "./saveNames";

const autoSaveEveryMillis = 600_000;
const autoSaveRetryMillis = 60_000;

/** The installation's identifier, which ends the key of its stored device name. */
let deviceKey = "";

export function getDeviceKey() {
  return deviceKey;
}

/** The name under which this device expects the games service to know it. */
let cloudSaveDeviceName = "";
let lastAutoSaveMillis = 0;

export function getCloudSaveDeviceName() {
  return cloudSaveDeviceName;
}

/** Finds out who this device is; a device that won't tell can still play. */
export async function readDeviceNames(installation: string) {
  deviceKey = installation;
  cloudSaveDeviceName =
    getStoredCloudSaveDeviceName(deviceKey) || (await device.info.model().catch(() => "Unknown"));
}

/** Saves the slot on this device and, when the player is signed in, in the cloud. True when both went well. */
export async function saveToCloud(name = currentSlot()): Promise<boolean> {
  if (!name) return false;
  // File and cloud get one text, taken before anything can happen to the game.
  const document = buildSaveDocument({ saveName: name });
  const written = await writeSaveFile(saveFileName(name), document);
  const uploaded = await uploadWhenSignedIn(name, document);
  return written && uploaded !== false;
}

/** A step of the tick: keeps a slot fresh that this device has uploaded before. */
export function saveToCloudNowAndThen(nowMillis: number) {
  const lastSave = getLastCloudSaveMillis();
  if (lastSave === undefined || !currentSlot()) return;
  // The clock may have been ahead then.
  const since = (millis: number) => Math.abs(nowMillis - millis);
  if (since(lastSave) <= autoSaveEveryMillis || since(lastAutoSaveMillis) <= autoSaveRetryMillis) return;
  lastAutoSaveMillis = nowMillis;
  void saveToCloud();
}

export async function isCloudSignedIn(): Promise<boolean> {
  return (await device.savedGames.isSignedIn().catch(() => false)) ?? false;
}

/** Whoever keeps their game in a slot is signed in again at the start, if the games service lets them. */
export async function signInWithSlot() {
  if (!currentSlot() || (await isCloudSignedIn())) return;
  await device.savedGames.signIn().catch((error: unknown) => console.info("Error signing in: ", error));
}

/** Nothing when nobody is signed in, else whether the text is in the cloud now. */
export async function uploadWhenSignedIn(name: string, document: string): Promise<boolean | undefined> {
  return (await isCloudSignedIn()) ? uploadSaveToCloud(name, document) : undefined;
}

async function uploadSaveToCloud(name: string, document: string): Promise<boolean> {
  try {
    const stored = (await listCloudSaves()).find((entry) => entry.name === name);
    if (!stored || stored.deviceName === cloudSaveDeviceName) {
      await upload(name, document);
      return true;
    }
    showMessage(translateText("save conflict"));
    // The player can only choose for the game that they see.
    if (name !== currentSlot()) return false;
    const choice = await askCloudConflict({
      saveName: name,
      thisDevice: cloudSaveDeviceName,
      otherDevice: stored.deviceName,
    });
    if (!choice || (choice === "download" && !(await downloadSaveFromCloud(name)))) return false;
    if (choice === "override") await upload(name, document);
    // Yet another game may have taken its place.
    else if (name === currentSlot()) await upload(name, buildSaveDocument());
    adoptCloudDeviceName(name, await device.savedGames.list());
    return true;
  } catch (error) {
    console.error("Cloud Save Error: ", error);
    return false;
  }
}

async function upload(name: string, document: string) {
  await device.savedGames.save(name, document);
  setLastCloudSaveMillis(device.clock.now());
}

/** Goes on with the cloud's game in place of this device's; the time since it was saved counts as time away. */
async function downloadSaveFromCloud(name: string): Promise<boolean> {
  const document = await device.savedGames.load(name);
  const beforehand = async () => {
    if (name !== currentSlot()) throw new Error("The player has gone on with another game.");
  };
  return (
    document !== undefined && importEncodedSave(document, { countTimeAway: true, saveName: name, beforehand })
  );
}

/** The newest saved game of each name. */
export async function listCloudSaves(): Promise<readonly SavedGameEntry[]> {
  const newest = new Map<string, SavedGameEntry>();
  for (const entry of (await device.savedGames.list()) ?? []) {
    if (!isSavedGameEntry(entry)) throw new Error("The games service lists a game without a name or a date.");
    const known = newest.get(entry.name);
    if (!known || entry.modificationDate > known.modificationDate) newest.set(entry.name, entry);
  }
  return [...newest.values()];
}

function isSavedGameEntry({ name, modificationDate, deviceName }: SavedGameEntry) {
  return typeof name === "string" && Number.isSafeInteger(modificationDate) && typeof deviceName === "string";
}

/**
 * The service has its own name for each device. Once it is known, only a save that really
 * comes from another device raises the question.
 */
export function adoptCloudDeviceName(name: string, listing: readonly SavedGameEntry[] | undefined) {
  const recorded = listing?.find((entry) => entry.name === name)?.deviceName;
  if (!recorded || recorded === cloudSaveDeviceName) return;
  cloudSaveDeviceName = recorded;
  setStoredCloudSaveDeviceName(deviceKey, recorded);
}
