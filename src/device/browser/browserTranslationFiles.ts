import type { TranslationFiles } from "../translationFiles";

async function readJson(name: string): Promise<unknown> {
  const answer = await fetch(`${import.meta.env.BASE_URL}translations/${name}.json`).catch(() => undefined);
  return answer?.ok ? answer.json().catch(() => undefined) : undefined;
}

export const browserTranslationFiles: TranslationFiles = {
  async list() {
    const names = await readJson("languages");
    return Array.isArray(names) ? names.filter((name) => typeof name === "string") : [];
  },
  async read(name) {
    const texts = await readJson(name);
    if (typeof texts !== "object" || texts === null) return undefined;
    // What isn't translated yet is empty, and stays English.
    const translated = Object.entries(texts).filter(([, text]) => typeof text === "string" && text !== "");
    return new Map(translated as [string, string][]);
  },
};
