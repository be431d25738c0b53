import type { ItemId } from "../content/items/types";
import { removeValue, storedKeys } from "./store";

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
export function declare(key: string, kind: ValueKind, family: boolean, options: ValueOptions, ending = "") {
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
