const gap = /\{(\d*)(?:\|[^{}]*)?\}/g;
/** What the rules fill in or look for, and signs that mean something. */
const marks = [/XXX/g, /<\/?ib?>/g, /[[\]]/g, /[➜→★•⇄⚙⋮≥]|\p{Extended_Pictographic}/gu];
const nameInTwoParts = /^[^.!?:,\n]+ - [^.!?:,\n]+$/;
/** So many words in a row were forgotten rather than taken over. */
const tellingWords = 4;

/** Languages that write their own words in other letters. */
const withoutLatin = /^(ru|uk|hi|th|ja|ko|zh)\b/;
/** What players write in Latin letters everywhere. */
const latinEverywhere = new Set(
  "Osrel Wilds XP QR OK ID App Google Discord Twitter Reddit HP DPS AFK NPC".toLowerCase().split(" "),
);

/** @param {string} text @param {RegExp} pattern */
function found(text, pattern) {
  return (text.match(pattern) ?? []).sort().join(" ");
}

/** Which values a text shows, whatever their order. @param {string} text */
function valuesShown(text) {
  let next = 0;
  return new Set([...text.matchAll(gap)].map(([, place]) => (place ? Number(place) : ++next)));
}

/** @param {string} text */
function wordsOf(text) {
  const words = text
    .replaceAll(gap, " . ")
    .replaceAll(/<\/?ib?>|XXX/g, "")
    .toLowerCase();
  return words.match(/[\p{L}\p{M}'’]+|[.,;:!?\n]/gu) ?? [];
}

/** So many words of English in a row; none when there aren't. @param {string} text @param {string} translation */
function forgottenWords(text, translation) {
  const english = ` ${wordsOf(text).join(" ")} `;
  const words = wordsOf(translation);
  return words
    .map((_, start) => words.slice(start, start + tellingWords))
    .filter((row) => row.length === tellingWords && row.every((word) => /\p{L}/u.test(word)))
    .map((row) => row.join(" "))
    .find((row) => english.includes(` ${row} `));
}

/**
 * What a translation has lost, made up or left in English; nothing for a sound one.
 * @param {string} key the English text @param {string} translation @param {string} [language] such as "de-DE"
 */
export function translationFaults(key, translation, language = "") {
  const text = key.replace(/¦.*/s, "");
  const wanted = valuesShown(text);
  const shown = valuesShown(translation);
  const forgotten = language.startsWith("en") ? undefined : forgottenWords(text, translation);
  const latin = withoutLatin.test(language)
    ? (translation.replaceAll(/<\/?ib?>|XXX/g, "").match(/[a-z]{2,}/gi) ?? []).filter(
        (word) => !latinEverywhere.has(word.toLowerCase()) && !/^[IVX]+$/.test(word),
      )
    : [];
  return [
    // Words such as "minutes" are told their count, which English doesn't show.
    [...shown].some((place) => place > Math.max(wanted.size, 1)) && "asks for more values than there are",
    [...wanted].some((place) => !shown.has(place)) && "doesn't show all of its values",
    wanted.size === 0 && /\{\d*\}/.test(translation) && "shows a value that English doesn't",
    ...marks.map((mark) => {
      const signs = found(text, mark);
      return signs !== found(translation, mark) && `needs ${signs || "none of its signs"}`;
    }),
    [/^\s*/, /\s*$/].some((end) => text.match(end)?.[0] !== translation.match(end)?.[0]) &&
      "has other blanks or line breaks at its ends",
    nameInTwoParts.test(text) && !translation.includes(" - ") && 'needs " - " between its parts',
    forgotten && `still says "${forgotten}"`,
    latin.length > 0 && `has words in Latin letters: ${latin.join(", ")}`,
  ].filter((fault) => typeof fault === "string");
}
