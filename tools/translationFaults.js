const gap = /\{(\d*)(?:\|[^{}]*)?\}/g;
/** What the rules fill in or look for, and the two parts of a name. */
const marks = [/XXX/g, /<\/?ib?>/g];
const nameInTwoParts = /^[^.\n]+ - [^.\n]+$/;

/**
 * What a translation has lost or made up, as the rules see it; nothing for a sound one.
 * @param {string} key the English text @param {string} translation
 */
export function translationFaults(key, translation) {
  const text = key.replace(/¦.*/s, "");
  const values = text.match(gap)?.length ?? 0;
  const places = [...translation.matchAll(gap)].map(([, place]) => Number(place));
  const unnumbered = places.filter((place) => place === 0).length;
  return [
    // Words such as "minutes" are told their count, which English doesn't show.
    Math.max(unnumbered, ...places) > Math.max(values, 1) && "asks for more values than there are",
    values > 0 && places.length === 0 && "shows none of its values",
    ...marks.map((mark) => {
      const wanted = text.match(mark)?.join(" ");
      return wanted !== translation.match(mark)?.join(" ") && `needs ${wanted ?? "no marks"}`;
    }),
    nameInTwoParts.test(text) && !translation.includes(" - ") && 'needs " - " between its parts',
  ].filter((fault) => typeof fault === "string");
}
