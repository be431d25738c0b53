import type { TranslationFiles } from "../translationFiles";

/** Slow connections take their time; one on which nothing arrives for so long is none. */
const longestSilence = 10_000;

let underWay = new AbortController();

async function fetchText(address: string, wish: AbortController) {
  const silence = () => setTimeout(() => wish.abort(), longestSilence);
  let timer = silence();
  try {
    const answer = await fetch(address, { signal: wish.signal });
    const reader = answer.ok ? answer.body?.getReader() : undefined;
    const decoder = new TextDecoder();
    let text = "";
    for (let part = await reader?.read(); part && !part.done; part = await reader?.read()) {
      text += decoder.decode(part.value, { stream: true });
      clearTimeout(timer);
      timer = silence();
    }
    return text;
  } finally {
    clearTimeout(timer);
  }
}

/** Without a secure address the browser keeps nothing. */
function openCache() {
  return "caches" in globalThis ? caches.open("translations").catch(() => undefined) : undefined;
}

/** What isn't translated yet is empty, and stays English. */
function parseTexts(json: string) {
  const texts = Object.entries(JSON.parse(json) as Record<string, string>);
  return new Map(texts.filter(([, text]) => text !== ""));
}

export const browserTranslationFiles: TranslationFiles = {
  async read(name) {
    underWay.abort();
    const wish = new AbortController();
    underWay = wish;
    const address = `${import.meta.env.BASE_URL}translations/${name}.json`;
    // The texts of another version of the game lack what is new in it.
    const latest = `${address}?${import.meta.env.TEXT_VERSIONS[name]}`;
    const cache = await openCache();
    // Whoever translates sees their changes with each reload.
    const kept = import.meta.env.DEV ? undefined : await cache?.match(latest);
    if (kept) return parseTexts(await kept.text());
    try {
      const json = await fetchText(latest, wish);
      const texts = parseTexts(json);
      void keepOnly(latest, json, cache).catch(() => {});
      return texts;
    } catch {
      const older = wish === underWay ? await cache?.match(address, { ignoreSearch: true }) : undefined;
      return older && parseTexts(await older.text());
    }
  },
};

async function keepOnly(address: string, json: string, cache: Cache | undefined) {
  for (const other of (await cache?.keys()) ?? []) await cache?.delete(other);
  await cache?.put(address, new Response(json));
}
