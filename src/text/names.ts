import { formattingLocale } from "./translate";

/** A name as it stands within a sentence: "mining". German keeps its capitals there. */
export function withinSentence(name: string) {
  const locale = formattingLocale();
  return locale.startsWith("de") ? name : name.toLocaleLowerCase(locale);
}

/**
 * Without what a search doesn't tell apart: capitals, apostrophes, the marks on Latin, Greek and Cyrillic letters,
 * and the joiners that keep Thai names from being cut.
 */
function plainLetters(text: string) {
  return text
    .toLocaleLowerCase(formattingLocale())
    .normalize("NFD")
    .replace(/[\u0300-\u036f\u2060]/g, "")
    .replace(/[łđ’]/g, (letter) => ({ ł: "l", đ: "d" })[letter] ?? "'");
}

/** Whether a search for `searched` finds the name: "epee" finds "Épée". */
export function nameContains(name: string, searched: string) {
  return plainLetters(name).includes(plainLetters(searched));
}

/** Puts names into the order of the player's language: `names.sort(nameOrder())`. */
export function nameOrder() {
  return new Intl.Collator(formattingLocale()).compare;
}
