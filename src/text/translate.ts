/** Texts by their English form, which is the key. */
export type Translations = ReadonlyMap<string, string>;

let translations: Translations = new Map();
let locale = "en_US";
let pluralRules = new Intl.PluralRules("en-US");

/** `nextLocale` is a language code, perhaps followed by an underscore and a country code. */
export function setLanguage(nextLocale: string, nextTranslations: Translations) {
  locale = nextLocale;
  translations = nextTranslations;
  pluralRules = new Intl.PluralRules(formattingLocale());
}

/** The locale in the form that the platform's formatters understand. */
export function formattingLocale() {
  return locale.replaceAll("_", "-");
}

/** "{}", and in translations "{2}" and "{1|minute|minutes}" too. */
const gap = /\{(\d*)(?:\|([^{}]*))?\}/g;

/** The number that a value shows: "1.234,5" in German. */
function countShown(value: string | number) {
  if (typeof value === "number") return value;
  const [whole = "", fraction = ""] = value.split(decimalSign()).map((part) => part.replace(/\D/g, ""));
  return Number(`${whole}.${fraction}`);
}

function decimalSign() {
  const parts = new Intl.NumberFormat(formattingLocale()).formatToParts(0.5);
  return parts.find(({ type }) => type === "decimal")?.value ?? ".";
}

/** Which of a language's words for one, for a few and for all others fits the value. */
function wordFor(value: string | number, words: readonly string[]) {
  const count = countShown(value);
  const category = pluralRules.select(count);
  // Languages with three words say "2.1" with the one for a few.
  const isFew = category === "few" || (words.length > 2 && !Number.isInteger(count));
  const place = isFew ? 1 : category === "one" ? 0 : 2;
  return words[Math.min(place, words.length - 1)] ?? "";
}

/**
 * The text that a key stands for. One English text may need two words elsewhere: "Low¦tide" is "Low" too, and has
 * translations of its own.
 */
function englishText(key: string) {
  const end = key.indexOf("¦");
  return end < 0 ? key : key.slice(0, end);
}

/** The text in the player's language, each gap filled with its value. */
export function translateText(key: string, ...values: readonly (string | number)[]) {
  const translated = translations.get(key) ?? englishText(key);
  if (values.length === 0) return translated;
  let next = 0;
  return translated.replace(gap, (unfilled: string, place: string, words?: string) => {
    const value = values[place === "" ? next++ : Number(place) - 1];
    if (value === undefined) return unfilled;
    return words === undefined ? String(value) : wordFor(value, words.split("|"));
  });
}

/** Such as "1 axe, 2 logs, and 3 nails". */
export function joinTexts(texts: readonly string[]) {
  const last = texts.at(-1) ?? "";
  return texts.length > 1 ? translateText("{}, and {}", texts.slice(0, -1).join(listComma()), last) : last;
}

/** What stands between the first members of a list: ", " or "、". */
function listComma() {
  const [, comma] = new Intl.ListFormat(formattingLocale()).formatToParts(["1", "2", "3", "4"]);
  return comma?.value ?? ", ";
}
