import type { TranslationFiles } from "../translationFiles";

/** The game starts in English rather than wait longer. */
const longestWait = 10_000;

async function readJson(name: string): Promise<unknown> {
  const address = `${import.meta.env.BASE_URL}translations/${name}.json`;
  const answer = await fetch(address, { signal: AbortSignal.timeout(longestWait) }).catch(() => undefined);
  if (!answer?.ok) return undefined;
  keep(address, answer.clone()).catch(() => {});
  return answer.json().catch(() => undefined);
}

/** The service worker answers from there when there is no connection, but doesn't run yet at the very first start. */
async function keep(address: string, answer: Response) {
  await (await caches.open("translations")).put(address, answer);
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
