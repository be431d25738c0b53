import { dice } from "../sounds/synth.js";
import { parseChords, parseNotes, pitchOf, smoothVoicing } from "./notation.js";

/**
 * One player of the band.
 * @typedef {object} Voice
 * @property {string} instrument as the sound font calls it
 * @property {number} level in decibels, against what the sound font thinks right
 * @property {number} [pan] 0 is left, 64 the middle
 * @property {number} [room] how much echo, 0 to 127
 * @property {[lowest: string, highest: string]} range of chord notes
 * @property {number} [size] notes in a whole chord
 * @property {"sung" | "ringing" | "short"} touch held to the next note, left to ring until the chord changes, or well apart
 */
/** @typedef {Record<string, string> & { chords: string }} Section the part of each voice */
/**
 * @typedef {object} Piece
 * @property {number} tempo beats a minute
 * @property {number} beats in a bar
 * @property {number} volume at which the game plays it
 * @property {Record<string, Voice>} voices
 * @property {[section: Section, loudness: number][]} form
 */
/** @typedef {{ at: number, length: number, pitch: number, velocity: number }} PlayedNote times in seconds */

/**
 * Plays the written notes as people would: strong beats and high notes a little louder, nothing
 * exactly on time.
 * @param {Piece} piece
 */
export function perform(piece) {
  /** @type {Record<string, PlayedNote[]>} */
  const parts = Object.fromEntries(Object.keys(piece.voices).map((name) => [name, []]));
  const roll = dice(7);
  let start = 0;
  const beat = 60 / piece.tempo;
  for (const [section, loudness] of piece.form) {
    const chords = parseChords(section.chords, piece.beats);
    for (const [name, text] of Object.entries(section)) {
      if (name === "chords") continue;
      const voice = piece.voices[name];
      if (!voice) throw new Error(`Nobody plays "${name}".`);
      const [lowest, highest] = /** @type {[number, number]} */ (voice.range.map(pitchOf));
      const voicing = smoothVoicing(lowest, highest, voice.size ?? 3);
      for (const note of parseNotes(text, piece.beats, chords, { lowest, voicing })) {
        const nextChord = chords.find((chord) => chord.at > note.at + 0.001);
        const ring = (nextChord?.at ?? note.at + note.length) - note.at;
        const held = {
          sung: note.length * 0.98,
          ringing: Math.max(note.length, ring),
          short: note.length * 0.6,
        };
        const stress = note.at % piece.beats < 0.01 ? 6 : note.at % 1 < 0.01 ? 0 : -5;
        note.pitches.forEach((pitch, index) => {
          const height = (pitch - (lowest + highest) / 2) * 0.35;
          parts[name]?.push({
            at: Math.max(
              0,
              (start + note.at) * beat +
                (roll() - 0.5) * 0.014 +
                (voice.touch === "sung" ? 0 : index * 0.013),
            ),
            length: held[voice.touch] * beat,
            pitch,
            velocity: Math.round(
              Math.min(120, Math.max(20, (76 + stress + height + (roll() - 0.5) * 8) * loudness)),
            ),
          });
        });
      }
    }
    start += chords.reduce((sum, chord) => sum + chord.length, 0);
  }
  return { parts, seconds: start * beat };
}
