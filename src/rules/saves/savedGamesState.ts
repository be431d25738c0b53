import { device } from "../../device/device";
import { PlatformError, type SavedGameEntry } from "../../device/savedGames";
import { showMessage } from "../../state/notices";
import { session } from "../../state/sessionValues";
import { getCurrentSaveName } from "../../state/values";
import { latestBackupMillis } from "./backups";
import { adoptCloudDeviceName, getCloudSaveDeviceName, isCloudSignedIn, listCloudSaves } from "./cloudSave";
import { mendSlots } from "./saveCopies";
import { isCopyOfSlot } from "./saveNames";

/** What the saved games screen knows while it is open. */
export interface SavedGamesState {
  readonly localSaves: readonly SavedGameEntry[];
  /** Nothing until they were listed. */
  readonly cloudSaves?: readonly SavedGameEntry[];
  /** Nothing until the games service was asked. */
  readonly signedIn?: boolean;
  readonly cloudListing: boolean;
  /** The newest backup of an unnamed game. */
  readonly latestBackup?: number;
  /** The last error of signing in or of the cloud listing. */
  readonly error?: unknown;
  /** What the typed name is for; the name dialog is open while there is something. */
  readonly naming?: "save" | "newGame";
  readonly nameDialogBusy: boolean;
  readonly savingCurrent: boolean;
  readonly loadingRow?: SavedGameRow;
}

/** One saved game, wherever its copies lie. */
export interface SavedGameRow {
  readonly name: string;
  readonly localTime?: number;
  readonly cloudTime?: number;
}

const justOpened: SavedGamesState = {
  localSaves: [],
  cloudListing: false,
  nameDialogBusy: false,
  savingCurrent: false,
};

export const [getSavedGamesState, setSavedGamesState] = session(justOpened);

export function changeSavedGames(changes: Partial<SavedGamesState>) {
  setSavedGamesState({ ...getSavedGamesState(), ...changes });
}

export function openSavedGames() {
  setSavedGamesState(justOpened);
  void mendSlots()
    .catch(console.error)
    .then(listLocalSaves)
    .catch((error: unknown) => changeSavedGames({ error }));
  void refreshCloudSaveList();
}

/** Fails when the folder can't be read: nobody knows then which names are taken. */
export async function listLocalSaves() {
  const times = new Map(
    (await device.files.list()).map(({ name, modifiedMillis }) => [name, modifiedMillis]),
  );
  const localSaves = [...times].map(([file, modificationDate]) => ({
    name: file.replace(/\.[^.]*$/, ""),
    modificationDate,
    deviceName: getCloudSaveDeviceName(),
  }));
  changeSavedGames({
    localSaves: localSaves.filter(({ name }) => !isCopyOfSlot(name)),
    latestBackup: latestBackupMillis(times),
  });
}

/** For a list that only has to be shown: what was known before stays when the folder can't be read. */
export function refreshLocalSaves() {
  return listLocalSaves().catch(console.error);
}

/** `savedName` was just saved, so its entry bears the service's own name for this device. */
export async function refreshCloudSaveList(savedName?: string) {
  const signedIn = await isCloudSignedIn();
  changeSavedGames({ signedIn, cloudListing: signedIn });
  if (!signedIn) return;
  try {
    const cloudSaves = await listCloudSaves();
    if (savedName !== undefined) adoptCloudDeviceName(savedName, cloudSaves);
    changeSavedGames({ cloudSaves });
  } catch (error) {
    changeSavedGames({ error });
  } finally {
    changeSavedGames({ cloudListing: false });
  }
}

export async function signInFromSavedGames() {
  changeSavedGames({ error: undefined, signedIn: undefined });
  try {
    await device.savedGames.signIn();
  } catch (error) {
    changeSavedGames({ error });
    if (error instanceof PlatformError) showMessage(errorText(error));
  }
  await refreshCloudSaveList();
}

export function errorText(error: unknown) {
  return (error instanceof Error && error.message) || String(error);
}

/** The saved games as the screen lists them, the running game's own first and apart. */
export function savedGameRows(): {
  readonly current?: SavedGameRow;
  readonly others: readonly SavedGameRow[];
} {
  const { localSaves, cloudSaves = [] } = getSavedGamesState();
  const rows = new Map<string, SavedGameRow>();
  for (const { name, modificationDate } of localSaves) rows.set(name, { name, localTime: modificationDate });
  for (const { name, modificationDate } of cloudSaves) {
    rows.set(name, { ...rows.get(name), name, cloudTime: modificationDate });
  }
  const currentName = getCurrentSaveName() ?? "";
  const current = rows.get(currentName);
  rows.delete(currentName);
  return { current, others: [...rows.values()] };
}

/** Whether another device has saved the slot in the cloud since this one did. */
export function wasSavedElsewhere(name: string) {
  const entry = getSavedGamesState().cloudSaves?.find((save) => save.name === name);
  return entry !== undefined && entry.deviceName !== getCloudSaveDeviceName();
}
