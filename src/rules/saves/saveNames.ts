import { device } from "../../device/device";
import { getCurrentSaveName } from "../../state/values";

/** The numbers in the names of the backups: their age in days; 0 is the one of the last hour. */
export const backupNumbers = [14, 7, 5, 3, 2, 1, 0] as const;

/** Stands for the slot in the names of an unnamed game's files. */
export const defaultSaveName = "osrel_wilds";
/** The first choice for the slot in which an unnamed game waits while another one is played. */
export const unnamedSlotName = "_______";
/** The copy that is made before an echo run. */
export const echoCopyName = "right_before_starting_expeditions_echo";

const fileEnding = ".data";

export function saveFileName(name: string) {
  return name + fileEnding;
}

function backupEnding(number: number) {
  return `_backup_${number}`;
}

export function backupFileName(name: string, number: number) {
  return saveFileName(name + backupEnding(number));
}

/** For the game as it was played until another one came out of a file. */
const playedEndings = ["", "_2", "_3", "_4", "_5", "_6", "_7", "_8"].map((place) => `_before_import${place}`);
/** For a game out of a file that soon made room for the next one. */
const lookedAtEnding = "_before_import_0";

export function beforeImportFileNames(name: string) {
  return playedEndings.map((ending) => saveFileName(name + ending));
}

export function lookedAtFileName(name: string) {
  return saveFileName(name + lookedAtEnding);
}

/** Whether the file holds a game that was played before another one was looked at. */
export function isPlayedBeforeImport(fileName: string) {
  return playedEndings.some((ending) => fileName.endsWith(saveFileName(ending)));
}

/** The other places of the same game, where it lies as it was played earlier. */
export function olderPlacesBeforeImport(fileName: string) {
  const ending = playedEndings.map(saveFileName).find((place) => fileName.endsWith(place));
  if (!ending) return [];
  return beforeImportFileNames(fileName.slice(0, -ending.length)).filter((place) => place !== fileName);
}

/** Whether a second copy of the file lies outside the database: what nobody could play their way back to. */
export function hasSecondCopy(fileName: string) {
  return slotOfFile(fileName) !== undefined || isPlayedBeforeImport(fileName);
}

const endingsOfBackups = [...playedEndings, lookedAtEnding, ...backupNumbers.map(backupEnding)];
const endingsOfCopies = [echoCopyName, ...endingsOfBackups];

/** What is kept of a game besides its slot, and goes with it. */
export function backupsOfSlot(name: string) {
  return endingsOfBackups.map((ending) => saveFileName(name + ending));
}

/** Backups and the like lie among the slots' files but are none. */
export function isCopyOfSlot(name: string) {
  return endingsOfCopies.some((ending) => name.endsWith(ending));
}

/**
 * Whether a game may be kept under the name. Other names could lead a file to another
 * place, or an export or a backup would write over the slot.
 */
export function isSlotName(name: string | undefined): name is string {
  if (name === undefined || !/^[A-Za-z0-9\-_.]+$/.test(name)) return false;
  return name !== defaultSaveName && !isCopyOfSlot(name);
}

/** The name of the slot that the file holds, if it holds one. */
export function slotOfFile(fileName: string) {
  const name = fileName.slice(0, -fileEnding.length);
  return saveFileName(name) === fileName && isSlotName(name) ? name : undefined;
}

/** Whether a game lies in the slot, on this device or in the cloud; a cloud that doesn't answer may hold one. */
export async function isSlotTaken(slot: string) {
  const files = await device.files.list();
  if (files.some(({ name }) => name === saveFileName(slot))) return true;
  const { savedGames } = device;
  if (!(await savedGames.isSignedIn().catch(() => false))) return false;
  return savedGames.list().then(
    (games = []) => games.some(({ name }) => name === slot),
    () => true,
  );
}

/** The name itself, or the first one after it that is free. */
export function freeSlotName(name: string, taken: ReadonlySet<string | undefined>) {
  let free = name;
  for (let number = 2; taken.has(free); number += 1) free = name + number;
  return free;
}

/** The slot of the running game; a save from elsewhere can bring a name that is none. */
export function currentSlot() {
  const name = getCurrentSaveName();
  return isSlotName(name) ? name : undefined;
}
