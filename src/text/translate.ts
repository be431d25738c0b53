/** Texts by their English form, which is the key. */
export type Translations = ReadonlyMap<string, string>;

let translations: Translations = new Map();
let locale = "en_US";

/** `nextLocale` is a language code, perhaps followed by an underscore and a country code. */
export function setLanguage(nextLocale: string, nextTranslations: Translations) {
  locale = nextLocale;
  translations = nextTranslations;
}

/** The locale in the form that the platform's formatters understand. */
export function formattingLocale() {
  return locale.replaceAll("_", "-");
}

/** The text in the player's language, each "{}" filled with the next value. */
export function translateText(key: string, ...values: readonly (string | number)[]) {
  const translated = translations.get(key) ?? key;
  if (values.length === 0) return translated;
  let next = 0;
  return translated.replaceAll("{}", () => String(values[next++] ?? "{}"));
}

/** Such as "1 axe, 2 logs, and 3 nails". */
export function joinTexts(texts: readonly string[]) {
  const last = texts.at(-1) ?? "";
  return texts.length > 1 ? translateText("{}, and {}", texts.slice(0, -1).join(", "), last) : last;
}
