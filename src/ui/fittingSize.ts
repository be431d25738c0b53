/** Broken between any two words or signs, without a blank. */
const withoutBlanks = /[\p{Script=Thai}\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}]/u;

/** How many Latin letters are as wide as one of these. */
const widths = [
  [/\p{Script=Hangul}/u, 1.55],
  [/[\p{Script=Han}\p{Script=Hiragana}\p{Script=Katakana}]/u, 1.68],
  [/\p{Script=Devanagari}/u, 1.1],
] as const;

/** How many Latin letters would be as wide. */
function widthOf(text: string) {
  const letters = text.replace(/[\p{M}\u2060]/gu, "").length;
  const [, width = 1] = widths.find(([script]) => script.test(text)) ?? [];
  return width * letters;
}

const sizeFor = (steps: number, width: number, letters: number) =>
  `min(${steps} * var(--t), ${((1.68 * width) / letters).toFixed(2)} * var(--w))`;

/**
 * The size of a text in a narrow place: so many steps, or as many as leave its longest word whole within a part of
 * the frame's width, in percent. What a no-break space joins is one word.
 */
export function fittingSize(steps: number, width: number, ...texts: readonly string[]) {
  const words = texts.flatMap((text) => text.split(/[ \n-]+/));
  const longest = Math.max(1, ...words.map((word) => (withoutBlanks.test(word) ? 1 : widthOf(word))));
  return sizeFor(steps, width, longest);
}

/** The same for a text that stays on one line. The longer it is, the more even are wide letters and narrow ones. */
export function fittingLineSize(steps: number, width: number, text: string) {
  const letters = Math.max(1, widthOf(text));
  return sizeFor(steps, width, Math.min(letters, 6.5 + 0.55 * letters));
}
