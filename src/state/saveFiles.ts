import { device } from "../device/device";
import type { OutgoingFile } from "../device/fileSharing";
import { translateText } from "../text/translate";
import { openScreen, showMessage } from "./notices";
import { buildSaveDocument, importEncodedSave } from "./saveDocument";
import { defaultSaveName, saveFileName } from "./saveNames";

/** A game of many years takes a few hundred kilobytes; a larger file is none of ours. */
const largestSave = 10_000_000;

/** True once the text is on disk. Whoever is about to give up the running game has to ask. */
export async function writeSaveFile(fileName: string, document = buildSaveDocument()): Promise<boolean> {
  try {
    await device.files.write(fileName, document);
    return true;
  } catch (error) {
    console.error("Save Error: ", error);
    showMessage(translateText("there was an error"));
    return false;
  }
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

/** The newest first. */
export async function listSaveFiles() {
  const files = await device.files.list();
  return files.sort((one, other) => other.modifiedMillis - one.modifiedMillis);
}

/** Gives the player every save file of this device. */
export async function exportAllSaves(options: MailOptions = {}) {
  const files: OutgoingFile[] = [];
  try {
    for (const { name } of await device.files.list()) {
      const content = await device.files.read(name);
      if (content !== undefined) files.push({ name, content });
    }
  } catch (error) {
    console.error("Save Error: ", error);
  }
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

/** Goes on with the game of a save file. */
export async function importSaveFile(fileName: string): Promise<boolean> {
  return importEncodedSave((await device.files.read(fileName).catch(() => undefined)) ?? "");
}

export async function importSaveFromPicker() {
  const picked = await device.filePicker.pick();
  if (!picked) return;
  const text = picked.size > largestSave ? "" : await picked.text().catch(() => "");
  await importEncodedSave(text);
}
