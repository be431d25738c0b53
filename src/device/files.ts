export interface FileEntry {
  readonly name: string;
  readonly modifiedMillis: number;
}

/** One folder of named texts. A name is only ever a key: it leads to no other place. */
export interface FileFolder {
  list(): Promise<FileEntry[]>;
  read(name: string): Promise<string | undefined>;
  /** Resolves once the text is on disk; the old text stays whole until then. */
  write(name: string, text: string): Promise<void>;
  remove(name: string): Promise<void>;
}

export interface StoredText {
  readonly text: string;
  readonly modifiedMillis: number;
}

export class MemoryFiles implements FileFolder {
  failNextWrites = 0;

  constructor(
    private readonly now: () => number,
    readonly texts = new Map<string, StoredText>(),
  ) {}

  async list() {
    return [...this.texts].map(([name, { modifiedMillis }]) => ({ name, modifiedMillis }));
  }

  async read(name: string) {
    return this.texts.get(name)?.text;
  }

  async write(name: string, text: string) {
    if (this.failNextWrites > 0) {
      this.failNextWrites -= 1;
      throw new Error("The disk is full.");
    }
    this.texts.set(name, { text, modifiedMillis: this.now() });
  }

  async remove(name: string) {
    this.texts.delete(name);
  }
}
