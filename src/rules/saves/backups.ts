import { dayMillis, hourMillis } from "../../device/clock";
import { device } from "../../device/device";
import { getGameNumber } from "../../state/replaceGame";
import { copyOfAllValues, isWritingSuspended } from "../../state/store";
import * as values from "../../state/values";
import { buildSaveDocument } from "./saveDocument";
import { writeSaveFile } from "./saveFiles";
import { backupFileName, backupNumbers, currentSlot, defaultSaveName } from "./saveNames";

const rollEveryMillis = 5 * 60 * 1000;

interface Backup {
  readonly number: number;
  readonly ageMillis: number;
  readonly getMillis: () => number;
  readonly setMillis: (millis: number) => void;
}

/** The oldest comes first: each roll writes the first one that is due. */
const backups: readonly Backup[] = [
  [14, values.getFourteenDayBackupMillis, values.setFourteenDayBackupMillis] as const,
  [7, values.getSevenDayBackupMillis, values.setSevenDayBackupMillis] as const,
  [5, values.getFiveDayBackupMillis, values.setFiveDayBackupMillis] as const,
  [3, values.getThreeDayBackupMillis, values.setThreeDayBackupMillis] as const,
  [2, values.getTwoDayBackupMillis, values.setTwoDayBackupMillis] as const,
  [1, values.getOneDayBackupMillis, values.setOneDayBackupMillis] as const,
  [0, values.getOneHourBackupMillis, values.setOneHourBackupMillis] as const,
].map(([number, getMillis, setMillis]) => ({
  number,
  ageMillis: number * dayMillis || hourMillis,
  getMillis,
  setMillis,
}));

let lastRollMillis = 0;

/** The game as it is now, and the slot whose backups hold it. */
export function runningGame() {
  return { number: getGameNumber(), slot: currentSlot() ?? defaultSaveName, values: copyOfAllValues() };
}

/** Writes the backup that is due, of the running game or of what it was a moment ago. */
export async function rollBackupFiles(earlier?: ReturnType<typeof runningGame>) {
  const nowMillis = device.clock.now();
  lastRollMillis = nowMillis;
  // A store that was lost opens empty, and the backups are all that is left of the game.
  if (values.getGameStartMillis() === 0) return;
  try {
    const times = await modifiedTimes();
    // Another game may be about to take this one's place, or a time away is half worked out.
    if (!earlier && isWritingSuspended()) return;
    // Name and text are taken in one go, so that no backup bears the name of another game.
    const { number, slot, values: saved } = earlier ?? runningGame();
    const due = dueBackup(slot, times, nowMillis);
    if (!due) return;
    const isWritten = await writeSaveFile(
      backupFileName(slot, due.number),
      buildSaveDocument({ values: saved }),
    );
    if (isWritten && number === getGameNumber()) due.setMillis(nowMillis);
  } catch (error) {
    console.error("Save Error: ", error);
  }
}

/** A step of the tick. */
export function rollBackupsNowAndThen(nowMillis: number) {
  if (Math.abs(nowMillis - lastRollMillis) >= rollEveryMillis) void rollBackupFiles();
}

type ModifiedTimes = ReadonlyMap<string, number>;

async function modifiedTimes(): Promise<ModifiedTimes> {
  return new Map((await device.files.list()).map(({ name, modifiedMillis }) => [name, modifiedMillis]));
}

function dueBackup(slot: string, times: ModifiedTimes, nowMillis: number) {
  const timeOf = ({ number }: Backup) => times.get(backupFileName(slot, number));
  const oneOfDaysWrittenToday = backups.some(
    (backup) => backup.number > 1 && isSameDayOfMonth(timeOf(backup), nowMillis),
  );
  return backups.find((backup) => {
    if (backup.number > 1 && oneOfDaysWrittenToday) return false;
    // The file's own time counts too: a lost store has also lost when it was written.
    const written = Math.max(backup.getMillis(), timeOf(backup) ?? 0);
    // A clock that was ahead and is right again must not end the backups.
    return Math.abs(nowMillis - written) > backup.ageMillis;
  });
}

function isSameDayOfMonth(millis: number | undefined, nowMillis: number) {
  return millis !== undefined && new Date(millis).getDate() === new Date(nowMillis).getDate();
}

/** When the newest backup of an unnamed game was written. */
export function latestBackupMillis(times: ModifiedTimes) {
  const written = backupNumbers
    .map((number) => times.get(backupFileName(defaultSaveName, number)))
    .filter((millis) => millis !== undefined);
  return written.length > 0 ? Math.max(...written) : undefined;
}
