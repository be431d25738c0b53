import type { TranslationFiles } from "../translationFiles";

/** Slow connections take their time; one on which nothing arrives for so long is none. */
const longestSilence = 10_000;

interface Wish {
  readonly name: string;
  readonly stop: AbortController;
  readonly texts: ReturnType<TranslationFiles["read"]>;
}

/** The latest call of `read`: asked for the same language again, it gives the same texts. */
let latest: Wish | undefined;

/** Pages without HTTPS have no `caches`, and on a full phone they may refuse. */
async function withCache<Result>(use: (cache: Cache) => Promise<Result>) {
  try {
    return await use(await caches.open("translations"));
  } catch {
    return undefined;
  }
}

function findKept(address: string, options?: CacheQueryOptions) {
  return withCache(async (cache) => (await cache.match(address, options))?.text());
}

/** `index.html` reads it too: before any script arrives, the page says which language it will speak. */
const nameKey = "osrel-wilds-language";

function keptName() {
  try {
    return localStorage.getItem(nameKey) ?? undefined;
  } catch {
    // This page may keep nothing.
    return undefined;
  }
}

function keepName(name: string) {
  try {
    localStorage.setItem(nameKey, name);
  } catch {
    // Then the next start begins with the phone's language.
  }
}

function keepOnly(address: string, file: Blob) {
  return withCache(async (cache) => {
    for (const other of await cache.keys()) await cache.delete(other);
    await cache.put(address, new Response(file));
  });
}

declare global {
  interface Window {
    /** What a new player will most likely read: the page itself has asked for it, before any script was there. */
    textsAhead?: {
      readonly address: string;
      readonly stop: AbortController;
      readonly answer: Promise<Response>;
    };
  }
}

/** @returns the answer, which can be read only once */
function ask(address: string, { signal }: AbortController) {
  const ahead = window.textsAhead;
  window.textsAhead = undefined;
  if (ahead?.address !== address) return fetch(address, { signal, cache: "no-cache" });
  signal.addEventListener("abort", () => ahead.stop.abort());
  return ahead.answer;
}

/** The texts as JSON, and the file as it came, for the cache. */
async function fetchTexts(address: string, stop: AbortController) {
  const silence = () => setTimeout(() => stop.abort(), longestSilence);
  let timer = silence();
  try {
    const answer = await ask(address, stop);
    const reader = answer.ok ? answer.body?.getReader() : undefined;
    const decoder = new TextDecoder();
    const parts: Uint8Array<ArrayBuffer>[] = [];
    let json = "";
    for (let part = await reader?.read(); part && !part.done; part = await reader?.read()) {
      parts.push(part.value);
      json += decoder.decode(part.value, { stream: true });
      clearTimeout(timer);
      timer = silence();
    }
    return { json, file: new Blob(parts) };
  } finally {
    clearTimeout(timer);
  }
}

/** What isn't translated yet is empty, and stays English. */
function parseTexts(json: string) {
  const all = JSON.parse(json) as Readonly<Record<string, string>>;
  const texts = new Map<string, string>();
  // `Object.entries` would take a slow phone twice as long, and the first start waits for the texts.
  for (const key of Object.keys(all)) {
    const text = all[key];
    if (text) texts.set(key, text);
  }
  return texts;
}

async function readTexts(name: string, stop: AbortController) {
  const address = `${import.meta.env.BASE_URL}translations/${name}.json`;
  // The address names the version: the file of another one lacks what is new in the texts.
  const current = `${address}?${import.meta.env.TEXT_VERSIONS[name]}`;
  // In development each reload fetches the file anew, for those who translate.
  const kept = import.meta.env.DEV ? undefined : await findKept(current);
  if (kept) return parseTexts(kept);
  try {
    const { json, file } = await fetchTexts(current, stop);
    const texts = parseTexts(json);
    // While a new version is copied to the host, the old file is still there: the next start asks again.
    const isOld = json === (await findKept(address, { ignoreSearch: true }));
    // The file as it came: a slow phone takes long to encode a whole language again.
    if (!isOld) void keepOnly(current, file);
    return texts;
  } catch {
    const older = await findKept(address, { ignoreSearch: true });
    return older ? parseTexts(older) : undefined;
  }
}

export const browserTranslationFiles: TranslationFiles = {
  keptName,
  read(name) {
    if (latest?.name === name) return latest.texts;
    latest?.stop.abort();
    const stop = new AbortController();
    const texts = readTexts(name, stop).catch(() => undefined);
    const wish = { name, stop, texts };
    latest = wish;
    void texts.then((found) => {
      if (latest !== wish) return;
      if (found) keepName(name);
      // After a failure the next call fetches again.
      else latest = undefined;
    });
    return texts;
  },
};
