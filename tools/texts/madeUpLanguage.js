/** Gaps, marks of style and what the rules fill in: they stay as they are. */
const kept = /(\{\}|<\/?ib?>|\[[\w ]+\]|XXX)/;
const vowel = /[aeiouy]/i;
const lengthAdded = 0.4;

/**
 * Every English text with an accent on each vowel, and longer by 40 %. What is seen or spoken without accents has
 * not been translated; what is cut would be cut in a real language too.
 *
 * @param {readonly string[]} texts
 */
export function madeUpTranslations(texts) {
  return Object.fromEntries(
    texts.map((text) => [text, text.replace(/¦.*/s, "").split(kept).map(madeUpPart).join("")]),
  );
}

/** @param {string} text @param {number} place every other part is kept */
function madeUpPart(text, place) {
  if (place % 2 === 1) return text;
  let owed = 0;
  return text.replace(/(\p{L}+)(\P{L}*)/gu, (all, word, rest) => {
    owed += lengthAdded * all.length;
    const longer = stretched(word, Math.floor(owed));
    owed %= 1;
    return longer + rest;
  });
}

/** The word with so many letters more; one without a vowel gets accents on all letters. @param {string} word @param {number} more */
function stretched(word, more) {
  const letters = [...word];
  const places = [...letters.keys()].filter((place) => vowel.test(letters[place] ?? "") || !vowel.test(word));
  for (const [index, place] of places.entries()) {
    const accented = `${letters[place]}\u0301`.normalize("NFC");
    const times = share(index + 1) - share(index);
    letters[place] = accented + accented.toLowerCase().repeat(times);
  }
  return letters.join("");

  function share(/** @type {number} */ count) {
    return Math.floor((count * more) / places.length);
  }
}
