export interface SavedGameEntry {
  readonly name: string;
  /** When it was stored, in milliseconds since the epoch. */
  readonly modificationDate: number;
  readonly deviceName: string;
}

/** An error of a service of the phone: a word for programs and perhaps a sentence for people. */
export class PlatformError extends Error {
  override name = "PlatformError";

  constructor(
    readonly code: string,
    message = "",
  ) {
    super(message);
  }
}

/** The player's saved games in the cloud, one text for each name. Every call may fail. */
export interface SavedGames {
  /** The device has no such service, so that nobody can ever sign in. */
  readonly isMissing?: boolean;
  /** Nothing counts as not signed in. */
  isSignedIn(): Promise<boolean | undefined>;
  signIn(): Promise<void>;
  list(): Promise<readonly SavedGameEntry[] | undefined>;
  save(name: string, text: string): Promise<void>;
  load(name: string): Promise<string | undefined>;
  remove(name: string): Promise<void>;
}

/** A cloud in memory. Several devices of a test can share one. */
export class MemorySavedGames implements SavedGames {
  signedIn = false;
  failure: Error | undefined;

  constructor(
    private readonly now: () => number,
    /** The name under which the service knows the device. */
    public deviceName = "Test Phone",
    readonly games = new Map<string, SavedGameEntry & { text: string }>(),
  ) {}

  private answer<Result>(result: Result) {
    return this.failure ? Promise.reject(this.failure) : Promise.resolve(result);
  }

  isSignedIn = () => this.answer(this.signedIn);

  async signIn() {
    await this.answer(undefined);
    this.signedIn = true;
  }

  list = () => this.answer([...this.games.values()]);

  async save(name: string, text: string) {
    await this.answer(undefined);
    this.games.set(name, { name, text, modificationDate: this.now(), deviceName: this.deviceName });
  }

  load = (name: string) => this.answer(this.games.get(name)?.text);

  async remove(name: string) {
    await this.answer(undefined);
    this.games.delete(name);
  }
}
