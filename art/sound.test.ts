import { expect, test } from "vitest";
import { musicTracks } from "../src/audio/data/musicTracks";
import * as soundEffects from "../src/audio/data/soundEffects";
import { files } from "./music/files.js";
import { type Piece, perform } from "./music/perform.js";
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
