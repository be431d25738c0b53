import { sha256 } from "@noble/hashes/sha2.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";
import { translateText } from "../text/translate";
import { leaveOldGame, loadAllState, replaceGame, skipTimeAway } from "./gameFrame";
import { showMessage } from "./notices";
import { isSlotName } from "./saveNames";
import { copyOfAllValues, replaceAllValues, type StoredValue } from "./store";
import { getCurrentSaveName, setCurrentSaveName } from "./values";
import { entryOfKey, parseWholeNumber, type ValueKind } from "./valueTable";

const separator = "::";

/** The whole store as one text: slots, backups, exports and cloud saves all hold this. */
export function buildSaveDocument({ saveName }: { readonly saveName?: string } = {}) {
  const values = copyOfAllValues();
  if (saveName !== undefined) values.set("currentSaveName", saveName);
  let body = "";
  for (const [key, value] of values) body += `${key}${separator}${valueText(value)}\n`;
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
  // One call takes only so many arguments.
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
  const bytes = Uint8Array.from(atob(document), (character) => character.charCodeAt(0));
  return new TextDecoder("utf-8", { fatal: true, ignoreBOM: true }).decode(bytes);
}

export function validateSaveDocument(plainText: string) {
  const lineEnd = plainText.indexOf("\n");
  if (lineEnd < 0) return false;
  const claimed = plainText.slice(0, lineEnd).split(separator).at(-1);
  return claimed === saveChecksum(plainText.slice(lineEnd + 1));
}

/** Whether a text is a whole save, so that nothing needs to be given up for a damaged one. */
export function isWholeSave(document: string) {
  try {
    return validateSaveDocument(decodeSaveDocument(document));
  } catch {
    return false;
  }
}

export interface ImportOptions {
  /** Let the time since the game was saved count as time away. */
  readonly countTimeAway?: boolean;
  /** The slot that the game comes from; without one it keeps the name that it was saved with. */
  readonly saveName?: string;
}

/**
 * Puts the saved game in place of the running one. True once it is on disk; otherwise
 * the running game goes on as it was. Settings and the like stay the device's own.
 */
export async function importSaveDocument(plainText: string, options: ImportOptions = {}): Promise<boolean> {
  const imported =
    validateSaveDocument(plainText) &&
    (await replaceGame(() => {
      leaveOldGame();
      replaceAllValues(gameFromLines(plainText, copyOfAllValues()));
      const name = options.saveName ?? getCurrentSaveName();
      setCurrentSaveName(isSlotName(name) ? name : undefined);
      loadAllState();
      if (!options.countTimeAway) skipTimeAway();
    }));
  showMessage(translateText(imported ? "progress imported" : "import failed"));
  return imported;
}

/** Like `importSaveDocument`, from the encoded form. */
export async function importEncodedSave(document: string, options?: ImportOptions): Promise<boolean> {
  let plainText = "";
  try {
    plainText = decodeSaveDocument(document);
  } catch {
    // A text that can't be decoded is refused like a damaged one.
  }
  return importSaveDocument(plainText, options);
}

function isOfDevice(key: string) {
  return entryOfKey(key)?.owner === "device";
}

function gameFromLines(plainText: string, current: ReadonlyMap<string, StoredValue>) {
  const game = new Map([...current].filter(([key]) => isOfDevice(key)));
  for (const line of plainText.split("\n").slice(1)) {
    const parts = line.split(separator);
    const [key, text] = parts;
    if (parts.length !== 2 || key === undefined || text === undefined || isOfDevice(key)) continue;
    const value = parseValueText(text, entryOfKey(key)?.kind ?? kindByForm(text));
    if (value !== undefined) game.set(key, value);
  }
  return game;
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
