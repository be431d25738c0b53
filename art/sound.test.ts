import { expect, test } from "vitest";
import { musicTracks } from "../src/content/audio/musicTracks";
import * as soundEffects from "../src/content/audio/soundEffects";
import { files } from "./music/files.js";
import { pitchOf } from "./music/notation.js";
import { type Piece, type PlayedNote, perform } from "./music/perform.js";
import { effects } from "./sounds/effects.js";

test("each sound that the game knows is made, and no other", () => {
  expect(Object.values(soundEffects).sort()).toEqual(Object.keys(effects).sort());
  expect(musicTracks.map((track) => track.file)).toEqual(Object.keys(files));
});

test.each(musicTracks)("$title is long enough, fits its volume and has no sour chord", async (track) => {
  const { default: piece }: { default: Piece } = await import(`./music/pieces/${files[track.file]}.js`);
  const { parts, seconds } = perform(piece);
  expect(piece.volume).toBe(track.volume);
  expect(track.seconds).toBe(Math.round(seconds));
  expect(seconds).toBeGreaterThan(120);

  // Half steps, also over an octave, may pass but not stay; what is plucked fades soon enough.
  const held = Object.keys(parts).filter((name) => piece.voices[name]?.touch === "sung");
  const notes = held.flatMap((name) => parts[name] ?? []);
  const sour = notes.flatMap((note) =>
    notes.filter((other) => {
      const together = Math.min(note.at + note.length, other.at + other.length) - Math.max(note.at, other.at);
      return together > 1.2 && [1, 13].includes(other.pitch - note.pitch);
    }),
  );
  expect(sour).toEqual([]);
});

test.each(musicTracks)("$title is never shrill and never goes in circles", async (track) => {
  const { default: piece }: { default: Piece } = await import(`./music/pieces/${files[track.file]}.js`);
  for (const [voice, notes] of Object.entries(perform(piece).parts)) {
    expect(Math.max(...notes.map((note) => note.pitch)), voice).toBeLessThanOrEqual(pitchOf("C6"));
    const bars = barsOf(piece, notes);
    // Four bars five times in a row, also from the end of the tune into its start.
    const circles = bars.flatMap((_, start) => {
      const row = Array.from({ length: 20 }, (_, index) => bars[(start + index) % bars.length]);
      const isCircle = row.join("") !== "" && row.every((bar, index) => bar === row[index % 4]);
      return isCircle ? [`${voice} from bar ${start + 1}`] : [];
    });
    expect(circles).toEqual([]);
  }
});

/** What a voice plays in each bar, in quarters of a beat. */
function barsOf({ tempo, beats, form }: Piece, notes: PlayedNote[]) {
  const bars = Array<string>(form.reduce((sum, [{ chords }]) => sum + chords.split("|").length, 0)).fill("");
  const played = notes.map(({ at, pitch }) => ({ at: Math.round((at * tempo) / 15), pitch }));
  played.sort((one, other) => one.at - other.at || one.pitch - other.pitch);
  for (const { at, pitch } of played) bars[Math.floor(at / 4 / beats)] += `${(at / 4) % beats}:${pitch} `;
  return bars;
}
