/** The four kinds of value that the device keeps for us. */
export type StoredValue = number | boolean | string | readonly string[];

/** Keys to write; `undefined` removes the key. */
export type StoredChanges = ReadonlyMap<string, StoredValue | undefined>;

/** Thrown by `write` after another window has taken the game over. */
export class StorageTakenOver extends Error {
  override name = "StorageTakenOver";
}

export interface KeyValueStorage {
  /** Reads everything and makes this window the only one that may write. */
  open(): Promise<Map<string, StoredValue>>;
  /** All changes reach the disk together or not at all. */
  write(changes: StoredChanges): Promise<void>;
}

/** Keeps values for tests and the console; `failNextWrites` plays a full disk. */
export class MemoryStorage implements KeyValueStorage {
  failNextWrites = 0;
  writes = 0;

  constructor(readonly values = new Map<string, StoredValue>()) {}

  async open() {
    return new Map(this.values);
  }

  async write(changes: StoredChanges) {
    this.writes += 1;
    if (this.failNextWrites > 0) {
      this.failNextWrites -= 1;
      throw new Error("The disk is full.");
    }
    for (const [key, value] of changes) {
      if (value === undefined) this.values.delete(key);
      else this.values.set(key, value);
    }
  }
}
