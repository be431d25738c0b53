import { minuteMillis } from "../../device/clock";
import { device } from "../../device/device";
import type { OutgoingFile } from "../../device/fileSharing";
import type { FileFolder } from "../../device/files";
import { openScreen, showMessage } from "../../state/notices";
import { sessionOfGame } from "../../state/sessionValues";
import { getGameStartMillis } from "../../state/values";
import { translateText } from "../../text/translate";
import { buildSaveDocument, importEncodedSave, largestSave } from "./saveDocument";
import {
  beforeImportFileNames,
  currentSlot,
  defaultSaveName,
  hasSecondCopy,
  isPlayedBeforeImport,
  lookedAtFileName,
  olderPlacesBeforeImport,
  saveFileName,
} from "./saveNames";

/** True once the text is on disk. Whoever is about to give up the running game has to ask. */
export async function writeSaveFile(fileName: string, document = buildSaveDocument()): Promise<boolean> {
  try {
    await device.files.write(fileName, document);
  } catch (error) {
    console.error("Save Error: ", error);
    showMessage(translateText("there was an error"));
    return false;
  }
  // Only after the file: of the two, one is always whole.
  if (hasSecondCopy(fileName)) await copySaveFile(fileName, document).catch(console.error);
  return true;
}

/** Of a game that was put aside before an import only the newest state has one: there is little room for copies. */
async function copySaveFile(fileName: string, document: string) {
  await device.copies.write(fileName, document);
  for (const older of olderPlacesBeforeImport(fileName)) await device.copies.remove(older);
}

/** The copy goes first: one without its file counts as a game that was lost, and would come back. */
export async function removeSaveFile(fileName: string) {
  await device.copies.remove(fileName).catch(console.error);
  await device.files.remove(fileName);
}

interface MailOptions {
  readonly body?: string;
  readonly recipients?: readonly string[];
}

/** Gives the player the running game as a file. */
export async function exportSave(options?: MailOptions) {
  const file = { name: saveFileName(defaultSaveName), content: buildSaveDocument() };
  const written = writeSaveFile(file.name, file.content);
  // Doesn't wait for a slow disk: phones let a page share only for a moment after a tap.
  await mailSaveFiles([file], options);
  await written;
}

/** To be looked at, the newest first. */
export async function listSaveFiles() {
  try {
    const files = await device.files.list();
    return files.sort((one, other) => other.modifiedMillis - one.modifiedMillis);
  } catch (error) {
    console.error("Save Error: ", error);
    showMessage(translateText("there was an error"));
    return [];
  }
}

async function readAll(folder: FileFolder) {
  const files: OutgoingFile[] = [];
  for (const { name } of await folder.list()) {
    const content = await folder.read(name);
    if (content !== undefined) files.push({ name, content });
  }
  return files;
}

/** Gives the player every save file of this device, or the copies of those that can't be read. */
export async function exportAllSaves(options: MailOptions = {}) {
  const files = await readAll(device.files).catch((error: unknown) => {
    console.error("Save Error: ", error);
    return readAll(device.copies).catch(() => []);
  });
  if (files.length > 0 || options.recipients?.length) await mailSaveFiles(files, options);
  else showMessage(translateText("no saves found"));
}

async function mailSaveFiles(files: readonly OutgoingFile[], { body, recipients = [] }: MailOptions = {}) {
  try {
    await device.fileSharing.share(files, {
      subject: translateText("Osrel Wilds - Saved Game File"),
      body: body ?? translateText("File should be attached below."),
      recipients,
    });
  } catch (error) {
    console.error(error);
    const lacksMail = String(error).includes("default mail app not available");
    if (lacksMail) openScreen("MailErrorOverlay", undefined, { answersTap: true });
    else showMessage(translateText("there was an error"));
  }
}

/** Whoever looks for the right file goes on to the next one within this time. */
const longestLook = 5 * minuteMillis;
/** When the running game came out of a file; 0 when it didn't, when it was played before, or long ago. */
const [getImportedMillis, setImportedMillis] = sessionOfGame(0);

function isOnlyLookedAt() {
  return Math.abs(device.clock.now() - getImportedMillis()) < longestLook;
}

/** The place that holds the same game already, else a free one, else that of the oldest game. */
async function placeBeforeImport(name: string, document = buildSaveDocument()) {
  for (const place of beforeImportFileNames(name)) {
    if ((await device.files.read(place)) === document) return place;
  }
  const times = new Map((await device.files.list()).map((file) => [file.name, file.modifiedMillis]));
  const timeOf = (place: string) => times.get(place) ?? 0;
  return beforeImportFileNames(name).reduce((best, place) => (timeOf(place) < timeOf(best) ? place : best));
}

async function keepBeforeImport(fileName: string, document?: string) {
  if (!(await writeSaveFile(fileName, document))) throw new Error("The game could not be kept.");
}

/** Keeps the running game in a file first: the player may have chosen the wrong one. */
async function importFile(document: string, fileName = "") {
  const beforehand = async (slot: string | undefined) => {
    const running = currentSlot();
    const name = running ?? defaultSaveName;
    if (getGameStartMillis() !== 0) {
      await keepBeforeImport(isOnlyLookedAt() ? lookedAtFileName(name) : await placeBeforeImport(name));
    }
    if (slot === undefined || slot === running || saveFileName(slot) === fileName) return;
    // An older state of another slot's game: from now on it is the one that is saved there.
    const newer = await device.files.read(saveFileName(slot));
    if (newer) await keepBeforeImport(await placeBeforeImport(slot, newer), newer);
  };
  const isImported = await importEncodedSave(document, { fileName, beforehand });
  if (isImported && !isPlayedBeforeImport(fileName)) setImportedMillis(device.clock.now());
  return isImported;
}

/** Goes on with the game of a save file. */
export async function importSaveFile(fileName: string): Promise<boolean> {
  const document = await device.files.read(fileName).catch(() => undefined);
  return importFile(document ?? "", fileName);
}

export async function importSaveFromPicker() {
  const picked = await device.filePicker.pick();
  if (!picked) return;
  const text = picked.size > largestSave ? "" : await picked.text().catch(() => "");
  await importFile(text);
}
