/** The game's texts in other languages, each under a name such as "pt-BR". */
export interface TranslationFiles {
  /** The language that was read last is there without a connection too, and no other; nothing at the first start. */
  keptName(): string | undefined;
  /**
   * Each text by its English form; nothing when they can't be had. Asking for another language ends what is still
   * on its way.
   */
  read(name: string): Promise<ReadonlyMap<string, string> | undefined>;
}

export class MemoryTranslationFiles implements TranslationFiles {
  readonly languages = new Map<string, ReadonlyMap<string, string>>();

  keptName = () => undefined;
  read = async (name: string) => this.languages.get(name);
}
