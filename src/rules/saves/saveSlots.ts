import { device } from "../../device/device";
import { resetGameState } from "../../state/gameLoop";
import { showMessage } from "../../state/notices";
import { replaceGame, whileGameStays } from "../../state/replaceGame";
import { everythingWritten } from "../../state/store";
import { getCurrentSaveName, setCurrentSaveName } from "../../state/values";
import { translateText } from "../../text/translate";
import { isCloudSignedIn, listCloudSaves, saveToCloud, uploadWhenSignedIn } from "./cloudSave";
import { buildSaveDocument, importEncodedSave, readSaveDocument } from "./saveDocument";
import {
  changeSavedGames,
  errorText,
  getSavedGamesState,
  listLocalSaves,
  refreshCloudSaveList,
  refreshLocalSaves,
  type SavedGameRow,
} from "./savedGamesState";
import { removeSaveFile, writeSaveFile } from "./saveFiles";
import {
  backupsOfSlot,
  currentSlot,
  freeSlotName,
  isSlotName,
  saveFileName,
  unnamedSlotName,
} from "./saveNames";

/** "Save game": a named game goes into its slot, an unnamed one asks for a name. */
export async function saveCurrentGame() {
  if (!currentSlot()) return changeSavedGames({ naming: "save" });
  changeSavedGames({ savingCurrent: true });
  await saveRunningGame();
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
  const objection = await objectionTo(name);
  if (objection) showMessage(translateText(objection));
  else if (naming === "newGame") await startNewGame(name);
  else await saveRunningGame(name);
  changeSavedGames({ nameDialogBusy: false });
}

async function objectionTo(name: string) {
  if (name === "") return "name is empty";
  try {
    if ((await takenNames()).has(name)) return "name already exists";
  } catch (error) {
    // Another game may bear the name.
    console.error("Save Error: ", error);
    return "there was an error";
  }
  return isSlotName(name) ? undefined : "invalid filename";
}

/** The names of all slots. Fails when the folder can't be read; a cloud out of reach stops nobody. */
async function takenNames(): Promise<ReadonlySet<string | undefined>> {
  await listLocalSaves();
  const { localSaves, cloudSaves = await cloudSavesNow() } = getSavedGamesState();
  return new Set([currentSlot(), ...[...localSaves, ...cloudSaves].map((save) => save.name)]);
}

/** For a player who is quicker than the first listing. */
async function cloudSavesNow() {
  return (await isCloudSignedIn()) ? listCloudSaves().catch(() => []) : [];
}

/** Puts the game that the player sees into its slot, or into a new one. */
async function saveRunningGame(newName?: string) {
  const saved = await whileGameStays(async () => {
    const name = newName ?? currentSlot();
    const document = name && (await writeSlot(name));
    if (!document) return undefined;
    // Only a game that lies in its slot bears the slot's name.
    setCurrentSaveName(name);
    const isNamed = await everythingWritten().then(
      () => true,
      () => false,
    );
    return { name, document, isNamed };
  });
  if (!saved) return;
  cancelNaming();
  if (saved.isNamed) showMessage(translateText("saved"));
  await Promise.all([refreshLocalSaves(), sendToCloud(saved.name, saved.document)]);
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

/** The slot in which the running game waits while another one, of the slot `other`, is played. */
async function waitingSlot(other: string) {
  return currentSlot() ?? freeSlotName(unnamedSlotName, new Set([...(await takenNames()), other]));
}

async function putGameAway(other: string) {
  if (!(await writeSlot(await waitingSlot(other)))) throw new Error("The game could not be saved.");
}

async function startNewGame(name: string) {
  const document = { text: "" };
  const started = await replaceGame(async () => {
    await putGameAway(name);
    resetGameState();
    setCurrentSaveName(name);
    document.text = (await writeSlot(name)) ?? "";
    if (!document.text) throw new Error("The new game could not be saved.");
  });
  if (!started) {
    if (document.text) await removeSaveFile(saveFileName(name)).catch(console.error);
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
    await refreshLocalSaves();
  }
}

async function loadSaveSlot({ name, localTime, cloudTime }: SavedGameRow) {
  const signedIn = getSavedGamesState().signedIn === true;
  const fromCloud = signedIn && cloudTime !== undefined && (localTime ?? 0) <= cloudTime;
  const chosen = fromCloud ? await device.savedGames.load(name) : await device.files.read(saveFileName(name));
  // Looked at first, so that the running game is not put away for a damaged one.
  if (chosen === undefined || !readSaveDocument(chosen)) return showMessage(translateText("import failed"));
  const left = await whileGameStays(async () => {
    const slot = await waitingSlot(name);
    return { slot, document: buildSaveDocument({ saveName: slot }) };
  });
  if (!left) return;
  // About a conflict the player can be asked only while they see the game.
  await uploadWhenSignedIn(left.slot, left.document);
  await importEncodedSave(chosen, {
    countTimeAway: fromCloud,
    saveName: name,
    beforehand: () => putGameAway(name),
  });
}

/** True once the slot is gone, here and in the cloud. */
export async function deleteSaveSlot(name: string): Promise<boolean> {
  let deleted = false;
  try {
    await removeSaveFile(saveFileName(name));
    if (name === getCurrentSaveName()) setCurrentSaveName(undefined);
    // The running game may have been copied under the name meanwhile.
    await device.copies.remove(saveFileName(name)).catch(console.error);
    // The backups beside a file that is no slot are those of an unnamed game.
    if (isSlotName(name)) {
      for (const fileName of backupsOfSlot(name)) await removeSaveFile(fileName);
    }
    if (await isCloudSignedIn()) await device.savedGames.remove(name);
    const { cloudSaves } = getSavedGamesState();
    changeSavedGames({ cloudSaves: cloudSaves?.filter((save) => save.name !== name) });
    showMessage(translateText("deleted"));
    deleted = true;
  } catch (error) {
    showMessage(errorText(error));
  }
  await refreshLocalSaves();
  return deleted;
}
