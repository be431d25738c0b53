/** The game's texts in other languages, each under a name such as "pt-BR". */
export interface TranslationFiles {
  /** The names of the languages that have texts. */
  list(): Promise<readonly string[]>;
  /** Each text by its English form; nothing when there are none to be had. */
  read(name: string): Promise<ReadonlyMap<string, string> | undefined>;
}

export class MemoryTranslationFiles implements TranslationFiles {
  readonly languages = new Map<string, ReadonlyMap<string, string>>();

  list = async () => [...this.languages.keys()];
  read = async (name: string) => this.languages.get(name);
}
