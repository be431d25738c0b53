/** The game's texts in other languages, each under a name such as "pt-BR". */
export interface TranslationFiles {
  /**
   * Each text by its English form; nothing when they can't be had. The language that was read last is there
   * without a connection too: only one is kept, and asking for another ends what is still on its way.
   */
  read(name: string): Promise<ReadonlyMap<string, string> | undefined>;
}

export class MemoryTranslationFiles implements TranslationFiles {
  readonly languages = new Map<string, ReadonlyMap<string, string>>();

  read = async (name: string) => this.languages.get(name);
}
