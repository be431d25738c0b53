/** The four kinds of value that the device keeps for us. */
export type StoredValue = number | boolean | string | readonly string[];

/** Keys to write; `undefined` removes the key. */
export type StoredChanges = ReadonlyMap<string, StoredValue | undefined>;

/** Thrown by `write` after another window has taken the game over. */
export class StorageTakenOver extends Error {
  override name = "StorageTakenOver";
}

/** Thrown by `open` when the storage gives no answer at all: whether it holds a game can't be told. */
export class StorageSilent extends Error {
  override name = "StorageSilent";
}

export interface KeyValueStorage {
  /** Reads everything and makes this window the only one that may write. */
  open(): Promise<Map<string, StoredValue>>;
  /**
   * All changes reach the disk together or not at all. `game` holds every value as it is with the changes: a
   * disk that may have lost the others meanwhile gets them all.
   */
  write(changes: StoredChanges, game: ReadonlyMap<string, StoredValue>): Promise<void>;
}

/** Keeps values for tests and the console; `failNextWrites` plays a full disk, `loseAll` one that was cleared. */
export class MemoryStorage implements KeyValueStorage {
  failNextWrites = 0;
  writes = 0;
  private isWhole = true;

  constructor(readonly values = new Map<string, StoredValue>()) {}

  async open() {
    return new Map(this.values);
  }

  loseAll() {
    this.values.clear();
    this.isWhole = false;
  }

  async write(changes: StoredChanges, game: ReadonlyMap<string, StoredValue>) {
    this.writes += 1;
    if (this.failNextWrites > 0) {
      this.failNextWrites -= 1;
      throw new Error("The disk is full.");
    }
    const missing = this.isWhole ? changes : game;
    this.isWhole = true;
    for (const [key, value] of missing) {
      if (value === undefined) this.values.delete(key);
      else this.values.set(key, value);
    }
  }
}
