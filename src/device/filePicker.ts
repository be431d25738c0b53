export interface PickedFile {
  readonly name: string;
  /** In bytes, known before the file is read. */
  readonly size: number;
  text(): Promise<string>;
}

export interface FilePicker {
  /** The file that the player chose, or nothing when they changed their mind. */
  pick(): Promise<PickedFile | undefined>;
}

/** Hands over the given files one after the other, then nothing. */
export class MemoryFilePicker implements FilePicker {
  readonly waiting: PickedFile[] = [];

  async pick() {
    return this.waiting.shift();
  }

  choose(text: string, name = "picked.data") {
    this.waiting.push({ name, size: text.length, text: async () => text });
  }
}
