/**
 * How tunes are written down.
 *
 * Notes: `C5:1.5 D5:.5 E5 - | …`: pitch and length in beats; a length holds until the next one, `-` is a
 * rest, `_` holds the last note on, `|` ends a bar. `1 3 5 8 10` are notes of the chord of that moment,
 * counted from its root, `b` is its bass, and `x` is the whole chord; held ones follow the chord when it
 * changes. A part that is shorter than its section starts again.
 * Chords: `Am | F C | Gsus4:3 G:1`: those of one bar share it alike, unless lengths are given.
 */

/** @typedef {{ at: number, length: number, pitches: number[] }} Note */
/** @typedef {{ at: number, length: number, root: number, bass: number, tones: number[] }} Chord */

/** @type {Record<string, number>} */
const steps = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };
/** @type {Record<string, number>} */
const signs = { "#": 1, b: -1 };
/** @type {Record<string, number[]>} */
const kinds = {
  "": [0, 4, 7],
  m: [0, 3, 7],
  5: [0, 7, 12],
  6: [0, 4, 7, 9],
  m6: [0, 3, 7, 9],
  7: [0, 4, 7, 10],
  maj7: [0, 4, 7, 11],
  m7: [0, 3, 7, 10],
  add9: [0, 4, 7, 14],
  madd9: [0, 3, 7, 14],
  sus2: [0, 2, 7],
  sus4: [0, 5, 7],
  "7sus4": [0, 5, 7, 10],
  dim: [0, 3, 6],
  dim7: [0, 3, 6, 9],
  m7b5: [0, 3, 6, 10],
  aug: [0, 4, 8],
};
/** The places of chord notes as musicians count them, as [which note, octaves up]. @type {Record<string, [number, number]>} */
const places = {
  1: [0, 0],
  3: [1, 0],
  5: [2, 0],
  7: [3, 0],
  8: [0, 1],
  10: [1, 1],
  12: [2, 1],
  14: [3, 1],
  15: [0, 2],
  17: [1, 2],
  19: [2, 2],
};

/** @param {string} name such as `F#` */
function pitchClass(name) {
  const step = steps[name.charAt(0)];
  if (step === undefined) throw new Error(`"${name}" is no note.`);
  return (step + (signs[name.slice(1)] ?? 0) + 12) % 12;
}

/** The number of a pitch such as `Bb3`; middle C is 60. @param {string} name */
export function pitchOf(name) {
  const [, letter = "", sign = "", octave = ""] = /^([A-G])([#b]?)(\d)$/.exec(name) ?? [];
  if (!letter) throw new Error(`"${name}" is no pitch.`);
  return 12 * (Number(octave) + 1) + (steps[letter] ?? 0) + (signs[sign] ?? 0);
}

/** @param {string} text @param {number} beats in a bar @returns {Chord[]} */
export function parseChords(text, beats) {
  return text.split("|").flatMap((bar, index) => {
    const words = bar.trim().split(/\s+/);
    let at = index * beats;
    const chords = words.map((word) => {
      const [name = "", given] = word.split(":");
      const [, root = "", kind = "", bass = root] =
        /^([A-G][#b]?)([^/]*)(?:\/([A-G][#b]?))?$/.exec(name) ?? [];
      const tones = kinds[kind];
      if (!root || !tones) throw new Error(`"${name}" is no chord.`);
      const length = given ? Number(given) : beats / words.length;
      at += length;
      return { at: at - length, length, root: pitchClass(root), bass: pitchClass(bass), tones };
    });
    if (Math.abs(at - (index + 1) * beats) > 0.001)
      throw new Error(`The chords "${bar}" don't fill their bar.`);
    return chords;
  });
}

/**
 * @param {string} text @param {number} beats in a bar @param {Chord[]} chords of the section
 * @param {{ lowest: number, voicing: (chord: Chord) => number[] }} register where chord notes lie
 * @returns {Note[]}
 */
export function parseNotes(text, beats, chords, { lowest, voicing }) {
  const end = chords.reduce((sum, chord) => sum + chord.length, 0);
  const bars = text.split("|").map((bar) => bar.trim().split(/\s+/));
  /** @type {Note[]} */
  const notes = [];
  let length = 1;
  for (let bar = 0; bar * beats < end; bar++) {
    let at = bar * beats;
    for (const word of bars[bar % bars.length] ?? []) {
      const [name = "", given] = word.split(":");
      if (given) length = Number(given);
      const last = notes.at(-1);
      if (name === "_" && last) last.length += length;
      else if (name !== "-") {
        for (const [from, to, chord] of chordsDuring(chords, at, at + length, /^[xb]$/.test(name))) {
          notes.push({ at: from, length: to - from, pitches: pitchesOf(name, chord, lowest, voicing) });
        }
      }
      at += length;
    }
    if (Math.abs(at - (bar + 1) * beats) > 0.001)
      throw new Error(`"${bars[bar % bars.length]?.join(" ")}" is no whole bar.`);
  }
  return notes;
}

/**
 * @param {Chord[]} chords @param {number} from @param {number} to @param {boolean} follows
 * @returns {[from: number, to: number, chord: Chord][]}
 */
function chordsDuring(chords, from, to, follows) {
  const first = chords.findLastIndex((chord) => chord.at <= from + 0.001);
  const touched = chords.filter(
    (chord, index) => index === first || (follows && index > first && chord.at < to - 0.001),
  );
  return touched.map((chord, index) => [Math.max(from, chord.at), touched[index + 1]?.at ?? to, chord]);
}

/** @param {string} name @param {Chord} chord @param {number} lowest @param {(chord: Chord) => number[]} voicing */
function pitchesOf(name, chord, lowest, voicing) {
  if (name === "x") return voicing(chord);
  if (name === "b") return [atOrAbove(chord.bass, lowest)];
  const place = places[name];
  if (!place) return name.split("+").map(pitchOf);
  const [index, octave] = place;
  const tone = chord.tones[index] ?? 12;
  return [atOrAbove(chord.root, lowest) + tone + 12 * octave];
}

/** @param {number} pitchClass @param {number} lowest */
function atOrAbove(pitchClass, lowest) {
  return lowest + ((((pitchClass - lowest) % 12) + 12) % 12);
}

/**
 * Chords in a given range, each as near as possible to the one before, as singers would take it.
 * @param {number} lowest @param {number} highest @param {number} size
 */
export function smoothVoicing(lowest, highest, size) {
  /** @type {number[]} */
  let last = [];
  return (/** @type {Chord} */ chord) => {
    const wanted = chord.tones.map((tone) => (chord.root + tone) % 12);
    const free = Array.from({ length: highest - lowest + 1 }, (_, step) => lowest + step).filter((pitch) =>
      wanted.includes(pitch % 12),
    );
    const middle = (lowest + highest) / 2;
    const cost = (/** @type {number[]} */ pitches) => {
      const missing = chord.tones
        .slice(0, Math.max(size, 3))
        .filter((tone) => !pitches.some((pitch) => pitch % 12 === (chord.root + tone) % 12));
      const move = pitches.reduce((sum, pitch, index) => sum + Math.abs(pitch - (last[index] ?? middle)), 0);
      const spread = Math.abs(pitches.reduce((sum, pitch) => sum + pitch, 0) / size - middle) * 0.6;
      const crowded = pitches.filter(
        (pitch, index) => index > 0 && pitch - /** @type {number} */ (pitches[index - 1]) < 3,
      ).length;
      return move + spread + missing.length * 9 + crowded * 5 + harsh(pitches) * 30;
    };
    const best = choices(free, size).reduce((found, pitches) =>
      cost(pitches) < cost(found) ? pitches : found,
    );
    last = best;
    return best;
  };
}

/** Pairs that rub: a half step, or one with an octave between. @param {number[]} pitches */
function harsh(pitches) {
  return pitches.flatMap((low, index) => pitches.slice(index + 1).filter((high) => (high - low) % 12 === 1))
    .length;
}

/** @param {number[]} free @param {number} size @returns {number[][]} */
function choices(free, size) {
  if (size === 0) return [[]];
  return free.flatMap((pitch, index) =>
    choices(free.slice(index + 1), size - 1).map((rest) => [pitch, ...rest]),
  );
}
