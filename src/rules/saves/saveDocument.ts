import { sha256 } from "@noble/hashes/sha2.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";
import { leaveOldGame, loadAllState, skipTimeAway } from "../../state/gameLoop";
import { showMessage } from "../../state/notices";
import { replaceGame } from "../../state/replaceGame";
import { copyOfAllValues, replaceAllValues, type StoredValue } from "../../state/store";
import { parseWholeNumber } from "../../state/valueFields";
import { setCurrentSaveName } from "../../state/values";
import { entryOfKey, type ValueKind } from "../../state/valueTable";
import { translateText } from "../../text/translate";
import { backupsOfSlot, echoCopyName, isSlotName, isSlotTaken, saveFileName } from "./saveNames";

const separator = "::";

/**
 * What a file may hold at most. With every bag full and every recipe, place and enemy known, a game comes to
 * 2,600 values and 400,000 characters; most have a fifth of that. The longest lists are a partner's offers, with all
 * that can be sold 40,000 characters, and the votes at the town hall, after ten years 30,000.
 */
export const largestSave = 10_000_000;
const mostValues = 8000;
const longestLine = 100_000;
/** Earlier versions added an entry with every sale; what has grown too long of it was kept for nothing. */
const listThatGrew = `ExpeditionsEchoItemsSold${separator}`;

export type SavedValues = ReadonlyMap<string, StoredValue>;

interface BuildOptions {
  /** The slot in which the game will lie. */
  readonly saveName?: string;
  readonly values?: SavedValues;
}

/** The whole store as one text: slots, backups, exports and cloud saves all hold this. */
export function buildSaveDocument({ saveName, values = copyOfAllValues() }: BuildOptions = {}) {
  const saved = saveName === undefined ? values : new Map(values).set("currentSaveName", saveName);
  let body = "";
  for (const [key, value] of saved) body += `${key}${separator}${valueText(value)}\n`;
  return encodeSaveDocument(prependChecksumLine(body));
}

function valueText(value: StoredValue) {
  return typeof value === "object" ? `[${value.join(", ")}]` : String(value);
}

/** Detects damage only: anyone can compute it. */
export function saveChecksum(text: string) {
  return bytesToHex(sha256(utf8ToBytes(text)));
}

export function prependChecksumLine(body: string) {
  return `checksum${separator}${saveChecksum(body)}\n${body}`;
}

export function encodeSaveDocument(plainText: string) {
  const bytes = utf8ToBytes(plainText);
  let binary = "";
  // `String.fromCharCode` takes only so many arguments.
  for (let start = 0; start < bytes.length; start += 8192) {
    binary += String.fromCharCode(...bytes.subarray(start, start + 8192));
  }
  return btoa(binary);
}

/** Throws when the document is not strict Base64 of UTF-8. */
export function decodeSaveDocument(document: string) {
  if (document.length % 4 !== 0 || !/^[A-Za-z0-9+/]*={0,2}$/.test(document)) {
    throw new Error("The save is not valid Base64.");
  }
  const binary = atob(document);
  const bytes = new Uint8Array(binary.length);
  for (let index = 0; index < bytes.length; index += 1) bytes[index] = binary.charCodeAt(index);
  return new TextDecoder("utf-8", { fatal: true, ignoreBOM: true }).decode(bytes);
}

export function validateSaveDocument(plainText: string) {
  const lineEnd = plainText.indexOf("\n");
  if (lineEnd < 0) return false;
  const claimed = plainText.slice(0, lineEnd).split(separator).at(-1);
  return claimed === saveChecksum(plainText.slice(lineEnd + 1));
}

/** All that a save holds, or nothing when it is damaged or can be none of this game. */
export function readSaveDocument(document: string): SavedValues | undefined {
  if (document.length > largestSave) return undefined;
  try {
    return readPlainSave(decodeSaveDocument(document));
  } catch {
    return undefined;
  }
}

function readPlainSave(plainText: string): SavedValues | undefined {
  const allLines = plainText.split("\n", mostValues + 2);
  const lines = allLines.filter((line) => line.length <= longestLine || !line.startsWith(listThatGrew));
  if (allLines.length > mostValues + 1 || lines.some((line) => line.length > longestLine)) return undefined;
  return validateSaveDocument(plainText) ? valuesOfLines(lines.slice(1)) : undefined;
}

export interface ImportOptions {
  /** Let the time since the game was saved count as time away. */
  readonly countTimeAway?: boolean;
  /** The slot that the game comes from. */
  readonly saveName?: string;
  /** The file of this device that the game comes from. */
  readonly fileName?: string;
  /**
   * What has to be done before the running game goes; when that fails, it stays. The other one will lie in the
   * slot, if in any.
   */
  readonly beforehand?: (slot: string | undefined) => Promise<void>;
}

/**
 * Puts the saved game in place of the running one. True once it is on disk; otherwise
 * the running game goes on as it was. Settings and the like stay the device's own.
 */
export function importSaveDocument(plainText: string, options?: ImportOptions): Promise<boolean> {
  return importValues(readPlainSave(plainText), options);
}

/** Like `importSaveDocument`, from the encoded form. */
export function importEncodedSave(document: string, options?: ImportOptions): Promise<boolean> {
  return importValues(readSaveDocument(document), options);
}

async function importValues(saved: SavedValues | undefined, options: ImportOptions = {}) {
  const imported =
    saved !== undefined &&
    (await replaceGame(async () => {
      const name = await slotForGame(saved, options);
      await options.beforehand?.(name);
      leaveOldGame();
      replaceAllValues(withValuesOfDevice(saved));
      setCurrentSaveName(name);
      loadAllState();
      if (!options.countTimeAway) skipTimeAway();
    }));
  showMessage(translateText(imported ? "progress imported" : "import failed"));
  return imported;
}

/**
 * The name that the game bears from now on. One that it only brings along may be that of another game on this
 * device, which the next save would write over.
 */
async function slotForGame(saved: SavedValues, { saveName, fileName = "" }: ImportOptions) {
  if (saveName !== undefined) return isSlotName(saveName) ? saveName : undefined;
  const brought = String(saved.get("currentSaveName") ?? "");
  if (!isSlotName(brought)) return undefined;
  const ownFiles = [saveFileName(brought), saveFileName(echoCopyName), ...backupsOfSlot(brought)];
  return ownFiles.includes(fileName) || !(await isSlotTaken(brought)) ? brought : undefined;
}

function isOfDevice(key: string) {
  return entryOfKey(key)?.owner === "device";
}

function withValuesOfDevice(saved: SavedValues) {
  const ofDevice = [...copyOfAllValues()].filter(([key]) => isOfDevice(key));
  return new Map([...ofDevice, ...[...saved].filter(([key]) => !isOfDevice(key))]);
}

function valuesOfLines(lines: readonly string[]): SavedValues {
  const values = new Map<string, StoredValue>();
  for (const line of lines) {
    const parts = line.split(separator);
    const [key, text] = parts;
    if (parts.length !== 2 || key === undefined || text === undefined) continue;
    const value = parseValueText(text, entryOfKey(key)?.kind ?? kindByForm(text));
    if (value !== undefined) values.set(key, value);
  }
  return values;
}

/** Only keys that this version doesn't know need their kind guessed. */
function kindByForm(text: string): ValueKind {
  if (parseWholeNumber(text) !== undefined) return "int";
  if (parseBoolText(text) !== undefined) return "bool";
  return text.startsWith("[") && text.endsWith("]") ? "list" : "text";
}

/** The value, or nothing when the text can't be one of its kind. */
function parseValueText(text: string, kind: ValueKind): StoredValue | undefined {
  if (kind === "int") return parseWholeNumber(text);
  if (kind === "bool") return parseBoolText(text);
  if (kind === "text") return text;
  if (!text.startsWith("[") || !text.endsWith("]")) return undefined;
  return text === "[]" ? [] : text.slice(1, -1).split(", ");
}

function parseBoolText(text: string) {
  const word = text.toLowerCase();
  return word === "true" ? true : word === "false" ? false : undefined;
}
