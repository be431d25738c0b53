import { device } from "../device/device";
import { translateText } from "../text/translate";
import { isCloudSignedIn, saveToCloud, uploadWhenSignedIn } from "./cloudSave";
import { replaceGame, resetGameState } from "./gameFrame";
import { showMessage } from "./notices";
import { buildSaveDocument, importEncodedSave, isWholeSave } from "./saveDocument";
import {
  changeSavedGames,
  errorText,
  getSavedGamesState,
  listLocalSaves,
  refreshCloudSaveList,
  type SavedGameRow,
} from "./savedGamesState";
import { writeSaveFile } from "./saveFiles";
import {
  backupFileName,
  backupNumbers,
  currentSlot,
  isSlotName,
  saveFileName,
  unnamedSlotName,
} from "./saveNames";
import { everythingWritten } from "./store";
import { getCurrentSaveName, setCurrentSaveName } from "./values";

/** "Save game": a named game goes into its slot, an unnamed one asks for a name. */
export async function saveCurrentGame() {
  const name = currentSlot();
  if (!name) return changeSavedGames({ naming: "save" });
  changeSavedGames({ savingCurrent: true });
  await saveRunningGame(name);
  changeSavedGames({ savingCurrent: false });
}

export function askForNewGame() {
  void saveToCloud();
  changeSavedGames({ naming: "newGame" });
}

export function cancelNaming() {
  changeSavedGames({ naming: undefined });
}

/** The name dialog's "Confirm". The dialog stays open when the name can't be had. */
export async function confirmSaveName(typed: string) {
  const { naming, nameDialogBusy } = getSavedGamesState();
  if (!naming || nameDialogBusy) return;
  changeSavedGames({ nameDialogBusy: true });
  const name = typed.replaceAll(" ", "_");
  await listLocalSaves();
  const objection = objectionTo(name);
  if (objection) showMessage(translateText(objection));
  else if (naming === "newGame") await startNewGame(name);
  else await saveRunningGame(name);
  changeSavedGames({ nameDialogBusy: false });
}

function objectionTo(name: string) {
  if (name === "") return "name is empty";
  if (knownNames().has(name)) return "name already exists";
  return isSlotName(name) ? undefined : "invalid filename";
}

function knownNames() {
  const { localSaves, cloudSaves = [] } = getSavedGamesState();
  return new Set([...localSaves, ...cloudSaves].map((save) => save.name));
}

async function saveRunningGame(name: string) {
  const document = await writeSlot(name);
  if (!document) return;
  // Only a game that lies in its slot bears the slot's name.
  setCurrentSaveName(name);
  cancelNaming();
  if (
    await everythingWritten().then(
      () => true,
      () => false,
    )
  )
    showMessage(translateText("saved"));
  await Promise.all([listLocalSaves(), sendToCloud(name, document)]);
}

async function sendToCloud(name: string, document: string) {
  const uploaded = await uploadWhenSignedIn(name, document);
  if (uploaded === false) showMessage(translateText("saved on this device, but not in the cloud"));
  if (uploaded) await refreshCloudSaveList(name);
}

/** Nothing when the slot could not be written; what it held before is still there then. */
async function writeSlot(name: string): Promise<string | undefined> {
  const document = buildSaveDocument({ saveName: name });
  return (await writeSaveFile(saveFileName(name), document)) ? document : undefined;
}

/** The slot in which the running game waits while another one is played. */
function waitingSlot() {
  const named = currentSlot();
  if (named) return named;
  const taken = knownNames();
  let name = unnamedSlotName;
  for (let number = 2; taken.has(name); number += 1) name = unnamedSlotName + number;
  return name;
}

async function startNewGame(name: string) {
  if (!(await writeSlot(waitingSlot()))) return;
  const document = { text: "" };
  const started = await replaceGame(async () => {
    resetGameState();
    setCurrentSaveName(name);
    document.text = (await writeSlot(name)) ?? "";
    if (!document.text) throw new Error("The new game could not be saved.");
  });
  if (!started) {
    await device.files.remove(saveFileName(name)).catch(() => {});
    return;
  }
  cancelNaming();
  showMessage(translateText("saved"));
  void sendToCloud(name, document.text);
}

export async function startSlotLoad(row: SavedGameRow) {
  const { loadingRow } = getSavedGamesState();
  if (loadingRow) return showMessage(translateText("already loading: {}", loadingRow.name));
  changeSavedGames({ loadingRow: row });
  try {
    await loadSaveSlot(row);
  } catch (error) {
    showMessage(errorText(error));
  } finally {
    changeSavedGames({ loadingRow: undefined });
    await listLocalSaves();
  }
}

async function loadSaveSlot({ name, localTime, cloudTime }: SavedGameRow) {
  const signedIn = getSavedGamesState().signedIn === true;
  const fromCloud = signedIn && cloudTime !== undefined && (localTime ?? 0) <= cloudTime;
  const chosen = fromCloud ? await device.savedGames.load(name) : await device.files.read(saveFileName(name));
  // Looked at first, so that the running game is not put away for a damaged one.
  if (chosen === undefined || !isWholeSave(chosen)) return showMessage(translateText("import failed"));
  await listLocalSaves();
  const slot = waitingSlot();
  const left = await writeSlot(slot);
  if (!left) return;
  await uploadWhenSignedIn(slot, left);
  await importEncodedSave(chosen, { countTimeAway: fromCloud, saveName: name });
}

/** True once the slot is gone, here and in the cloud. */
export async function deleteSaveSlot(name: string): Promise<boolean> {
  let deleted = false;
  try {
    await device.files.remove(saveFileName(name));
    // The backups beside a file that is no slot are those of an unnamed game.
    if (isSlotName(name)) {
      for (const number of backupNumbers) await device.files.remove(backupFileName(name, number));
    }
    if (await isCloudSignedIn()) await device.savedGames.remove(name);
    if (name === getCurrentSaveName()) setCurrentSaveName(undefined);
    const { cloudSaves } = getSavedGamesState();
    changeSavedGames({ cloudSaves: cloudSaves?.filter((save) => save.name !== name) });
    showMessage(translateText("deleted"));
    deleted = true;
  } catch (error) {
    showMessage(errorText(error));
  }
  await listLocalSaves();
  return deleted;
}
