/** Broken between any two words or signs, without a blank. */
const withoutBlanks = /[\p{Script=Thai}\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}]/u;

/** How many Latin letters would be as wide. */
function widthOf(word: string) {
  const letters = word.replace(/\p{M}/gu, "").length;
  if (withoutBlanks.test(word)) return 1;
  return /\p{Script=Hangul}/u.test(word) ? 1.55 * letters : letters;
}

/**
 * The size of a text in a narrow place: so many steps, or as many as leave its longest word whole within a part of
 * the frame's width, in percent. What a no-break space joins is one word.
 */
export function fittingSize(steps: number, width: number, ...texts: readonly string[]) {
  const words = texts.flatMap((text) => text.split(/[ \n-]+/));
  const longest = Math.max(1, ...words.map(widthOf));
  return `min(${steps} * var(--t), ${((1.68 * width) / longest).toFixed(2)} * var(--w))`;
}
