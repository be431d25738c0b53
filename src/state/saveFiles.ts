import { device } from "../device/device";
import type { OutgoingFile } from "../device/fileSharing";
import type { FileFolder } from "../device/files";
import { translateText } from "../text/translate";
import { openScreen, showMessage } from "./notices";
import { buildSaveDocument, importEncodedSave, largestSave } from "./saveDocument";
import { beforeImportFileName, currentSlot, defaultSaveName, saveFileName, slotOfFile } from "./saveNames";
import { getGameStartMillis } from "./values";

/** True once the text is on disk. Whoever is about to give up the running game has to ask. */
export async function writeSaveFile(fileName: string, document = buildSaveDocument()): Promise<boolean> {
  try {
    await device.files.write(fileName, document);
  } catch (error) {
    console.error("Save Error: ", error);
    showMessage(translateText("there was an error"));
    return false;
  }
  // Only now: of the two, one is always whole.
  if (slotOfFile(fileName)) await device.copies.write(fileName, document).catch(console.error);
  return true;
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
  await writeSaveFile(file.name, file.content);
  await mailSaveFiles([file], options);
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

/** The player may have chosen the wrong file. */
async function keepGameBeforeImport() {
  if (getGameStartMillis() === 0) return;
  const fileName = beforeImportFileName(currentSlot() ?? defaultSaveName);
  if (!(await writeSaveFile(fileName))) throw new Error("The game could not be kept.");
}

/** Goes on with the game of a save file. */
export async function importSaveFile(fileName: string): Promise<boolean> {
  const document = (await device.files.read(fileName).catch(() => undefined)) ?? "";
  return importEncodedSave(document, { fileName, beforehand: keepGameBeforeImport });
}

export async function importSaveFromPicker() {
  const picked = await device.filePicker.pick();
  if (!picked) return;
  const text = picked.size > largestSave ? "" : await picked.text().catch(() => "");
  await importEncodedSave(text, { beforehand: keepGameBeforeImport });
}
