import { noteStart } from "./startTimes";
import { putValue, putValueWhenNeeded, readValue, removeValue, type StoredValue } from "./store";
import { declare, type ValueKind, type ValueOptions } from "./valueTable";

/** A function gives a value that changes often: it is asked only once the value is read or written. */
type Given<Value> = Value | (() => NonNullable<Value>);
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
  if (isStart) noteStart(key);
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
