import type { ItemId } from "../content/items/types";
import { earliestMillis } from "../device/build";
import { markChanged } from "./changes";
import { simulationAwareNowMillis } from "./gameClock";
import { putValue, putValueWhenNeeded, readValue, removeValue, type StoredValue, storedKeys } from "./store";

export type ValueKind = "int" | "bool" | "text" | "list";

/**
 * Whose a value is. A loaded save replaces the game's values and leaves the device's
 * (settings, language, agreements, backup stamps) as they are.
 */
export type ValueOwner = "game" | "device";

export interface NewGameOptions {
  /** True for a new run: legacies, the run history and the save slot stay. */
  readonly keepProgressAcrossRuns?: boolean;
  /** Item identifiers and counts that the player carries into the new run. */
  readonly carriedStacks?: readonly (readonly [itemId: number, count: number])[];
}

/** Each value says what a new run and a wholly new game do with it: `stays`, `removed`, `keptAcrossRuns` … */
export interface ValueOptions {
  readonly isRemoved: (game: NewGameOptions, id: number) => boolean;
  readonly owner?: ValueOwner;
  /**
   * Whether a change can change speeds, levels or bonuses, so that all of these are worked out anew. Never
   * for what changes with single actions; with a list, when the number passes one of its steps.
   */
  readonly isCondition?: boolean | readonly number[];
  /** Whether it changes with each tick, and needn't be written each time. */
  readonly isOfEachTick?: boolean;
  /** Whether it says when something began or was last done. In a list, each text ends with such a time. */
  readonly isStart?: boolean;
  /** Whether an echo run, which may change the number, gives it back at its end. */
  readonly isGivenBack?: boolean;
}

/** Outlives every new run and even a wholly new game: what the player has chosen or learned for good. */
export const stays: ValueOptions = { isRemoved: () => false };
/** Stays too, and a loaded save leaves it as it is. */
export const ofDevice: ValueOptions = { ...stays, owner: "device" };
/** Removed by a new run and by a wholly new game. */
export const removed: ValueOptions = { isRemoved: () => true };
/** Removed by a wholly new game, kept by a new run. */
export const keptAcrossRuns: ValueOptions = { isRemoved: (game) => !game.keepProgressAcrossRuns };

/** Changes with single actions; no speed, level or bonus follows from it. */
export function busy(staysOrRemoved: ValueOptions): ValueOptions {
  return { ...staysOrRemoved, isCondition: false };
}

/** Changes with each tick: it is written along with other values, and alone only now and then. */
export function ofEachTick(staysOrRemoved: ValueOptions): ValueOptions {
  return { ...busy(staysOrRemoved), isOfEachTick: true };
}

/** Grows with single actions; speeds, levels and bonuses follow from the last step that it has reached. */
export function busyBetween(steps: readonly number[], staysOrRemoved: ValueOptions): ValueOptions {
  return { ...staysOrRemoved, isCondition: steps };
}

/** Says when something began or was last done, which is never later than now. */
export function startTime(staysOrRemoved: ValueOptions): ValueOptions {
  return { ...staysOrRemoved, isStart: true };
}

/** A number that tells what the player has chosen for fights or work: an echo run gives it back as it was. */
export function givenBackByEcho(options: ValueOptions): ValueOptions {
  return { ...options, isGivenBack: true };
}

/** Kept when the player carries the item that holds the value into a new run. */
export function keptWithItem(itemId: ItemId): ValueOptions {
  return { isRemoved: (game) => !game.carriedStacks?.some(([carried]) => carried === itemId) };
}

export interface ValueEntry extends Required<ValueOptions> {
  readonly key: string;
  readonly kind: ValueKind;
  /** The key is followed by an identifier: one value for each skill, bag, enemy … */
  readonly family: boolean;
}

const entries = new Map<string, ValueEntry>();
const families: ValueEntry[] = [];
const declaredKeys = new Set<string>();

/** `ending` follows the identifier of a value "Of" something. */
function declare(key: string, kind: ValueKind, family: boolean, options: ValueOptions, ending = "") {
  const wholeKey = family ? `${key}…${ending}` : key;
  if (declaredKeys.has(wholeKey))
    throw new Error(`Two saved values share the key "${wholeKey}": rename one.`);
  declaredKeys.add(wholeKey);
  const entry: ValueEntry = {
    key,
    kind,
    family,
    isRemoved: options.isRemoved,
    owner: options.owner ?? "game",
    isCondition: options.isCondition ?? true,
    isOfEachTick: options.isOfEachTick ?? false,
    isStart: options.isStart ?? false,
    isGivenBack: options.isGivenBack ?? false,
  };
  if (!family) entries.set(key, entry);
  else {
    families.push(entry);
    // "SkillLegacy3" belongs to "SkillLegacy", not to "Skill".
    families.sort((one, other) => other.key.length - one.key.length);
  }
}

/** The table's line for a stored key, or nothing for a key that the game does not know. */
export function entryOfKey(key: string): ValueEntry | undefined {
  return (
    entries.get(key) ??
    families.find(
      (family) =>
        key.startsWith(family.key) && (family.kind === "text" || /^-?\d/.test(key.slice(family.key.length))),
    )
  );
}

export function allValueEntries(): readonly ValueEntry[] {
  return [...entries.values(), ...families];
}

/** Removes what does not belong in a new game. */
export function removeOldGame(game: NewGameOptions) {
  for (const key of storedKeys()) {
    const entry = entryOfKey(key);
    const id = Number.parseInt(key.slice(entry?.key.length), 10);
    if (entry?.isRemoved(game, id)) removeValue(key);
  }
}

/** The stored keys marked `startTime(…)`, so that `bringStartsToNow` needn't search all values. */
let startKeys = new Set<string>();

function notAfter(nowMillis: number, value: StoredValue | undefined) {
  if (typeof value === "number") return Math.min(value, nowMillis);
  if (typeof value !== "object") return value;
  const isAhead = (text: string) => Number(/-?\d+$/.exec(text)?.[0]) > nowMillis;
  return value.some(isAhead)
    ? value.map((text) => (isAhead(text) ? text.replace(/-?\d+$/, String(nowMillis)) : text))
    : value;
}

/**
 * What seems to begin later began while the phone's clock was ahead: it begins now, or it would stand still until
 * that day. True if there was any.
 */
export function bringStartsToNow(nowMillis: number) {
  let wasAhead = false;
  if (nowMillis < earliestMillis) return wasAhead;
  for (const key of startKeys) {
    const value = readValue(key);
    const begun = notAfter(nowMillis, value);
    if (begun === undefined || begun === value) continue;
    putValue(key, begun, entryOfKey(key)?.isCondition !== false);
    wasAhead = true;
  }
  return wasAhead;
}

export function loadStarts() {
  startKeys = new Set([...storedKeys()].filter((key) => entryOfKey(key)?.isStart));
  bringStartsToNow(simulationAwareNowMillis());
}

const choiceSeparator = "``";

/** The values marked `givenBackByEcho(…)`, each as its key and number. */
export function choicesAsTexts(): readonly string[] {
  return allValueEntries()
    .filter(({ isGivenBack }) => isGivenBack)
    .map(({ key }) => key + choiceSeparator + (readValue(key) ?? ""));
}

/** Puts the values back that `choicesAsTexts` has named; others stay. */
export function putChoices(texts: readonly string[]) {
  for (const [key = "", digits] of texts.map((text) => text.split(choiceSeparator))) {
    const entry = entryOfKey(key);
    if (!entry?.isGivenBack) continue;
    const value = parseWholeNumber(digits);
    if (value === undefined) removeValue(key);
    else putValue(key, value);
  }
}

/** A function gives a value that changes often: it is asked only once the value is read or written. */
type Given<Value> = Value | (() => NonNullable<Value>);
type SessionField<Value> = readonly [get: () => Value, set: (value: Value) => void];
type Field<Value> = readonly [get: () => Value, set: (value: Given<Value>) => void];
type FamilyField<Of, Value> = readonly [get: (id: Of) => Value, set: (id: Of, value: Given<Value>) => void];
/** Mostly a number; a device's name for one. */
type Id = number | string;

function read(key: string, kind: ValueKind) {
  const value = readValue(key);
  if (value === undefined) return undefined;
  if (kind === "int") return typeof value === "number" ? value : undefined;
  if (kind === "bool") return typeof value === "boolean" ? value : undefined;
  if (kind === "list") return typeof value === "object" ? value : undefined;
  return typeof value === "object" ? undefined : String(value);
}

/** Whether a number passes one of the rising steps when it changes. */
function passesStep(steps: readonly number[], before: unknown, after: unknown) {
  const low = Math.min(Number(before), Number(after));
  let next = 0;
  let end = steps.length;
  while (next < end) {
    const middle = (next + end) >> 1;
    if ((steps[middle] as number) <= low) next = middle + 1;
    else end = middle;
  }
  return Math.max(Number(before), Number(after)) >= (steps[next] ?? Number.POSITIVE_INFINITY);
}

function write(key: string, value: Given<StoredValue | undefined>, options: ValueOptions, fallback: unknown) {
  const { isCondition: steps = true, isStart, isOfEachTick } = options;
  if (isStart) startKeys.add(key);
  const isCondition =
    typeof steps === "boolean" ? steps : passesStep(steps, readValue(key) ?? fallback, value ?? fallback);
  if (value === undefined) removeValue(key, isCondition);
  else if (typeof value === "function") putValueWhenNeeded(key, value, isCondition);
  else putValue(key, value, isCondition, isOfEachTick);
}

function field<Value extends StoredValue | undefined>(kind: ValueKind) {
  return (key: string, fallback: Value, staysOrRemoved: ValueOptions): Field<Value> => {
    declare(key, kind, false, staysOrRemoved);
    return [
      () => (read(key, kind) as Value | undefined) ?? fallback,
      (value) => write(key, value, staysOrRemoved, fallback),
    ];
  };
}

function optionalField<Value extends StoredValue>(kind: ValueKind) {
  return (key: string, staysOrRemoved: ValueOptions) =>
    field<Value | undefined>(kind)(key, undefined, staysOrRemoved);
}

function familyField<Value extends StoredValue | undefined>(kind: ValueKind) {
  return <Of extends Id = Id>(
    key: string,
    fallback: Value,
    staysOrRemoved: ValueOptions,
    ending = "",
  ): FamilyField<Of, Value> => {
    declare(key, kind, true, staysOrRemoved, ending);
    // `Map` finds a string that it has seen before more quickly than one that was just joined.
    const keys = new Map<Id, string>();
    const keyFor = (id: Id) => {
      const known = keys.get(id);
      if (known !== undefined) return known;
      const joined = key + id + ending;
      keys.set(id, joined);
      return joined;
    };
    return [
      (id) => (read(keyFor(id), kind) as Value | undefined) ?? fallback,
      (id, value) => write(keyFor(id), value, staysOrRemoved, fallback),
    ];
  };
}

function optionalFamilyField<Value extends StoredValue>(kind: ValueKind) {
  return <Of extends Id = Id>(key: string, staysOrRemoved: ValueOptions, ending = "") =>
    familyField<Value | undefined>(kind)<Of>(key, undefined, staysOrRemoved, ending);
}

/**
 * An absent key gives the fallback; the fallback itself is never stored. A number that names a record says of
 * which kind, as in `int<ItemId>`; so does a value "Of" something, as in `intOf<SkillId>`.
 */
export function int<Value extends number = number>(
  key: string,
  fallback: NoInfer<Value>,
  staysOrRemoved: ValueOptions,
) {
  return field<Value>("int")(key, fallback, staysOrRemoved);
}
export const bool = field<boolean>("bool");
export const text = field<string>("text");
/** Setting `undefined` removes the key. */
export function optionalInt<Value extends number = number>(key: string, staysOrRemoved: ValueOptions) {
  return optionalField<Value>("int")(key, staysOrRemoved);
}
export const optionalText = optionalField<string>("text");
export const optionalList = optionalField<readonly string[]>("list");

export function intOf<Of extends Id = Id, Value extends number = number>(
  key: string,
  fallback: NoInfer<Value>,
  staysOrRemoved: ValueOptions,
) {
  return familyField<Value>("int")<Of>(key, fallback, staysOrRemoved);
}
export const boolOf = familyField<boolean>("bool");
export function optionalIntOf<Of extends Id = Id, Value extends number = number>(
  key: string,
  staysOrRemoved: ValueOptions,
  ending?: string,
) {
  return optionalFamilyField<Value>("int")<Of>(key, staysOrRemoved, ending);
}
export const optionalTextOf = optionalFamilyField<string>("text");
export const optionalListOf = optionalFamilyField<readonly string[]>("list");

const none: readonly string[] = [];

export function list(key: string, staysOrRemoved: ValueOptions) {
  return field<readonly string[]>("list")(key, none, staysOrRemoved);
}

/** Decodes each stored list only once; who writes one can say what it means. */
export function decodedLists<Content extends object>(decode: (texts: readonly string[]) => Content) {
  const known = new WeakMap<readonly string[], Content>();
  return {
    of: (texts: readonly string[]): Content => {
      const content = known.get(texts) ?? decode(texts);
      known.set(texts, content);
      return content;
    },
    note: (texts: readonly string[], content: Content) => known.set(texts, content),
  };
}

const numberLists = decodedLists<readonly number[]>((texts) =>
  texts.map(parseWholeNumber).filter((id) => id !== undefined),
);

/** Whole numbers kept as a list of decimal texts; an entry that is none is skipped. */
export function idList<Value extends number = number>(
  key: string,
  staysOrRemoved: ValueOptions,
): Field<readonly Value[]> {
  const [getTexts, setTexts] = list(key, staysOrRemoved);
  return [
    () => numberLists.of(getTexts()) as readonly Value[],
    (ids) => setTexts(typeof ids === "function" ? () => ids().map(String) : ids.map(String)),
  ];
}

/** The number that a text states, or nothing: counts past the safe range would change silently. */
export function parseWholeNumber(digits: string | undefined): number | undefined {
  if (digits === undefined || !/^\s*[+-]?\d+\s*$/.test(digits)) return undefined;
  const value = Number(digits);
  return Number.isSafeInteger(value) ? value : undefined;
}

/** A value that nobody keeps and that belongs to the window, whichever game it shows. */
export function session<Value>(initial: Value): SessionField<Value> {
  let current = initial;
  return [
    () => current,
    (value) => {
      if (Object.is(current, value)) return;
      current = value;
      markChanged();
    },
  ];
}

const forgetters: (() => void)[] = [];

/** A value that nobody keeps and that ends with its game, when another one takes its place. */
export function sessionOfGame<Value>(initial: Value): SessionField<Value> {
  const [get, set] = session(initial);
  forgetters.push(() => set(initial));
  return [get, set];
}

export function forgetSessionOfGame() {
  for (const forget of forgetters) forget();
}

const forgettersAtEcho: (() => void)[] = [];

/**
 * What the player has chosen among the things in the bags, or is asked about them. It also ends when an echo run
 * begins or ends: other bags are in use then, and the same item there isn't what the player meant.
 */
export function sessionUntilEcho<Value>(initial: Value): SessionField<Value> {
  const [get, set] = sessionOfGame(initial);
  forgettersAtEcho.push(() => set(initial));
  return [get, set];
}

export function forgetSessionAtEcho() {
  for (const forget of forgettersAtEcho) forget();
}
