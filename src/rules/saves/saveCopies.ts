import { device } from "../../device/device";
import { getGameNumber } from "../../state/replaceGame";
import {
  copyOfAllValues,
  everythingWritten,
  isTakenOver,
  isWritingSuspended,
  replaceAllValues,
} from "../../state/store";
import { getGameStartMillis, getLastInteractionMillis } from "../../state/values";
import { buildSaveDocument, readSaveDocument, type SavedValues } from "./saveDocument";
import { writeSaveFile } from "./saveFiles";
import {
  currentSlot,
  freeSlotName,
  hasSecondCopy,
  isPlayedBeforeImport,
  saveFileName,
  slotOfFile,
  unnamedSlotName,
} from "./saveNames";

/*
 * Each game has a second copy of its newest text in `device.copies`, outside the database. The copy of a slot bears
 * the slot's name; that of an unnamed game is there only while the game is played. A game that was put aside when
 * another one came out of a file has one too: it comes back among the files, and the start doesn't ask about it.
 */

/** No name of a slot, which has no blanks. */
const unnamedGameFile = saveFileName("unnamed game");

/** How much of what the player has done a damaged database may cost; what runs by itself is made up for. */
const copyEveryMillis = 60_000;
/**
 * A copy is written right after the game; one that is newer than this tells that the game has lost something. A page that
 * is left keeps its copy in any case, but what it writes then may be lost, and a slow phone may have hung before.
 */
const clearlyNewerMillis = 10_000;

/** A start has other things to do. */
const firstCopyAfterMillis = 5000;

let copiedGame = getGameNumber();
let lastCopyMillis: number | undefined;
/** Whether the copies have begun; a copy that comes before its game would look like one that was lost. */
let hasBegun = false;

/** A step of the tick. */
export function copyGameNowAndThen(nowMillis: number) {
  lastCopyMillis ??= nowMillis - copyEveryMillis + firstCopyAfterMillis;
  if (copiedGame === getGameNumber() && Math.abs(nowMillis - lastCopyMillis) < copyEveryMillis) return;
  void copyWhenWritten();
}

/** When the game can't be written, its copy is all that is kept. */
async function copyWhenWritten() {
  copiedGame = getGameNumber();
  lastCopyMillis = device.clock.now();
  const failure = await everythingWritten().catch((error: unknown) => error);
  if (isTakenOver(failure)) return;
  hasBegun = true;
  await copyGame();
}

/** Doesn't wait for `everythingWritten()`: a page that is left has no time for it. */
export function copyBeforeLeaving() {
  if (hasBegun) void copyGame();
}

/**
 * Copies the running game. On a browser `device.copies` writes within this very turn: a page that is left gets no
 * other.
 */
export async function copyGame() {
  if (isWritingSuspended() || isGameLost()) return;
  try {
    await device.copies.write(runningFile(), buildSaveDocument());
    if (currentSlot()) await device.copies.remove(unnamedGameFile);
  } catch (error) {
    console.error("Save Error: ", error);
  }
}

function runningFile() {
  const slot = currentSlot();
  return slot ? saveFileName(slot) : unnamedGameFile;
}

/** Whether this device has copied any game, so that there has been one. */
export async function hasCopies() {
  return (await namesIn(device.copies).catch(() => [])).length > 0;
}

/** Puts back what the database has lost, and copies the slots that have no copy yet. */
export async function mendSlots() {
  const [files, copies] = await Promise.all([
    namesIn(device.files),
    namesIn(device.copies).catch((): string[] => []),
  ]);
  for (const fileName of copies) {
    if (files.includes(fileName) || !hasSecondCopy(fileName)) continue;
    const document = (await device.copies.read(fileName)) ?? "";
    if (readSaveDocument(document)) await device.files.write(fileName, document);
  }
  for (const fileName of files) {
    if (copies.includes(fileName) || !slotOfFile(fileName)) continue;
    const document = await device.files.read(fileName);
    if (document) await device.copies.write(fileName, document).catch(console.error);
  }
}

async function namesIn(folder: typeof device.files) {
  return (await folder.list()).map(({ name }) => name);
}

/** A game that the start has found, beside the one in the database or in its place. */
export interface FoundGame {
  /** Nothing for a game that lay in no slot. */
  readonly slot?: string;
  readonly lastPlayedMillis: number;
  readonly values: SavedValues;
}

function foundGame(fileName: string, values: SavedValues): FoundGame {
  return {
    slot: slotOfFile(fileName),
    lastPlayedMillis: Number(values.get("LastInteractionMillis") ?? 0),
    values,
  };
}

/** Whether the database holds no game at all, as before the very first start. */
export function isGameLost() {
  return getGameStartMillis() === 0;
}

/** The same text, written now. */
async function copyAnew(name: string) {
  const document = await device.copies.read(name);
  if (document) await device.copies.write(name, document).catch(console.error);
}

/**
 * All games of which there are copies, when the database holds none; else the running one and those that were played
 * after it, from their copies, while the database was out of reach. Mostly there is nothing to find. The last played
 * one comes first.
 */
export async function findGames(): Promise<readonly FoundGame[]> {
  const isLost = isGameLost();
  const newerThan = isLost ? 0 : (getLastInteractionMillis() ?? 0) + clearlyNewerMillis;
  const games: FoundGame[] = [];
  for (const { name, modifiedMillis } of await device.copies.list().catch(() => [])) {
    if (modifiedMillis < newerThan) {
      // The clock was set back since: beside what is played from now on, this copy would look newer.
      if (modifiedMillis > device.clock.now()) await copyAnew(name);
      continue;
    }
    if (isPlayedBeforeImport(name)) continue;
    const document = (await device.copies.read(name)) ?? "";
    // The window may have closed just when another slot's game had taken this one's place.
    if (!isLost && document === (await device.files.read(name).catch(() => undefined))) continue;
    const values = readSaveDocument(document);
    if (values) games.push(foundGame(name, values));
  }
  const newer = games.filter(({ lastPlayedMillis }) => lastPlayedMillis >= newerThan);
  if (newer.length > 0 && !isLost) newer.push(foundGame(runningFile(), copyOfAllValues()));
  return newer.sort((one, other) => other.lastPlayedMillis - one.lastPlayedMillis);
}

/**
 * Lets the start go on with one of the games, or with a new one. Each of the others waits in a slot; when that
 * can't be written, this fails and everything stays as it is.
 */
export async function goOnWithGame(chosen: FoundGame | undefined, games: readonly FoundGame[]) {
  const taken = new Set<string | undefined>((await namesIn(device.files)).map(slotOfFile));
  taken.add(chosen?.slot);
  for (const { slot = unnamedSlotName, values } of games.filter((game) => game !== chosen)) {
    const name = freeSlotName(slot, taken);
    taken.add(name);
    const document = buildSaveDocument({ saveName: name, values });
    if (!(await writeSaveFile(saveFileName(name), document))) throw new Error("The game could not be kept.");
    // Its slot holds an older state of it; the next start would find this one again.
    if (slot !== name && slot !== chosen?.slot) await device.copies.remove(saveFileName(slot));
  }
  if (!chosen || chosen.slot) await device.copies.remove(unnamedGameFile);
  // Due at once, or the next start would ask again.
  lastCopyMillis = Number.NEGATIVE_INFINITY;
  if (chosen) replaceAllValues(chosen.values);
}
