/** A bear goes for a walk, hunters tiptoe after it, and in the end all of them dance. */

const offBeats = "-:1 x - x";
/**
 * The second bar ends on half beats and a length carries over, even when the pattern starts again,
 * so both bars have to open with `-:1`. Without it the next bar would come up short and parseNotes
 * would throw.
 */
const skipping = "-:1 x - x | -:1 x - x:.5 x";

/** The bear's way out and its way home. */
const out = `F3:1 F3:.5 A3 C4:1 A3 | G3:1 G3:.5 A3 Bb3:1 G3 | A3:1 A3:.5 Bb3 C4:1 A3 | G3:2 C3:1 - |
  F3:1 F3:.5 A3 C4:1 F4 | D4:2 Bb3:1 D4 | D4:1 B3 G3 B3 | C4:2 C3:1 -`;
/**
 * The notes after the slashes are not heard from here: `x` is voiced without regard to them, and
 * the tuba plays written pitches. Whoever changes a chord has to change `outBass` too.
 */
const outChords = "F | C7/E | F | C7 | F/A | Bb | G7/B | C7";
/**
 * Each bar starts on the bass of its chord, such as E2 for C7/E. The last bar climbs C2, D2, E2 to
 * reach the F2 that opens `backBass`.
 */
const outBass = `F2:1 - C2 - | E2:1 - C2 - | F2:1 - F2 - | C2:1 - E2 - | A2:1 - F2 - | Bb2:1 - F2 - | B2:1 - G2 - | C2:1 - D2 E2`;
/**
 * The same as `out` for six bars; only the last two turn home to F. The closing rest takes over
 * the 2 beats of F3 and so fills the bar.
 */
const back = `F3:1 F3:.5 A3 C4:1 A3 | G3:1 G3:.5 A3 Bb3:1 G3 | A3:1 A3:.5 Bb3 C4:1 A3 | G3:2 C3:1 - |
  F3:1 F3:.5 A3 C4:1 F4 | D4:2 Bb3:1 D4 | C4:1 A3 G3 E3 | F3:2 -`;
/**
 * F/C and C7 share the seventh bar, 2 beats each, so the plucked chord on beat 4 is already C7.
 */
const backChords = "F | C7/E | F | C7 | F/A | Bb | F/C C7 | F";
/**
 * C2 stays below both chords of the seventh bar.
 */
const backBass = `F2:1 - C2 - | E2:1 - C2 - | F2:1 - F2 - | C2:1 - E2 - | A2:1 - F2 - | Bb2:1 - D2 - | C2:1 - C2 - | F2:1 C2 F2 -`;
/**
 * `back` exactly an octave higher, note for note. The accordion and the bassoon play the two
 * together near the end, so a change to one belongs in the other as well.
 */
const backAbove = `F4:1 F4:.5 A4 C5:1 A4 | G4:1 G4:.5 A4 Bb4:1 G4 | A4:1 A4:.5 Bb4 C5:1 A4 | G4:2 C4:1 - |
  F4:1 F4:.5 A4 C5:1 F5 | D5:2 Bb4:1 D5 | C5:1 A4 G4 E4 | F4:2 -`;
/** A bird on its shoulder chatters where the bear draws breath. */
const bird = `A4:2 F4:1 A4 | Bb4:2 E5 | F5:2 C5 | E5:.5 F5 E5 D5 C5:1 Bb4 |
  A4:2 A4:1 C5 | F5:2 D5:1 F5 | A4:1 C5 Bb4 C5 | A4:1 C5 A4 -`;

/** On tiptoe, down a staircase of half steps, until a twig snaps. */
const tiptoe = `A4:.5 - G#4 A4 F4:1 - | A4:.5 - G#4 A4 E4:1 - | C5:.5 - B4 C5 A4:1 - | B4:.5 - A#4 B4 G4:1 - |
  D5:.5 - C#5 D5 Bb4:1 G4 | A4:.5 - G#4 A4 F4:1 D4 | E4:.5 F4 G4 A4 Bb4 A4 G4 E4 | D4:1 - C5:.5 Bb4 G4 E4`;
/**
 * The C7 in the second half of the last bar leads to the F of `backChords`, which follows both
 * times.
 */
const tiptoeChords = "Dm | A/C# | F/C | G/B | Gm/Bb | Dm/A | A7 | Dm C7";
/**
 * Falls a half step a bar from D3 to A2, the basses of `tiptoeChords`. D3 lies above the tuba's
 * range, but that only places chord notes and shades loudness; written pitches stay as they are.
 */
const staircase = `D3:1 - - D3 | C#3:1 - - C#3 | C3:1 - - C3 | B2:1 - - B2 | Bb2:1 - - Bb2 | A2:1 - - A2 | A2:1 - C#3 - | D3:1 - C3 -`;

/**
 * Sixteen bars, as many as `danceChords`. Rests after long notes need their own `:1`, or `F5:3 -`
 * would last 6 beats and be refused.
 */
const dance = `F5:1.5 D5:.5 Bb4:1 D5 | C5:1.5 D5:.5 C5:1 A4 | Bb4:1.5 C5:.5 D5:1 G5 | F5:3 -:1 |
  G5:1.5 F5:.5 Eb5:1 G5 | F5:1.5 Eb5:.5 D5:1 Bb4 | C5:1 D5 E5 C5 | F5:3 -:1 |
  F5:1.5 D5:.5 Bb4:1 D5 | C5:1.5 D5:.5 C5:1 A4 | Bb4:1.5 C5:.5 D5:1 G5 | F5:3 -:1 |
  G5:1.5 F5:.5 Eb5:1 C5 | D5:1.5 C5:.5 Bb4:1 D5 | C5:1 Eb5 C5 A4 | Bb4:2 -`;
/**
 * Here the tuba plays `b:2 5`, so the slashes are heard: F/A gives A2, then C3, the fifth above
 * the root F. The closing A7 leads to the Dm of the tiptoe section.
 */
const danceChords =
  "Bb | F/A | Gm | Dm/F | Eb | Bb/D | C7 | F7 | Bb | F/A | Gm | Dm/F | Eb | Bb/F | F7 | Bb A7";
/**
 * Moves in single beats where the accordion holds its long F5. The last A3 and C#4 belong to the
 * A7 that begins on the third beat.
 */
const danceWith = `D4:2 F4 | F4:2 C4 | D4:2 G4 | A4:1 F4 D4 A3 | Bb3:2 Eb4 | Bb3:2 F4 | E4:2 Bb3 | A3:1 C4 Eb4 C4 |
  D4:2 F4 | F4:2 C4 | D4:2 G4 | A4:1 F4 D4 A3 | G3:2 Eb4 | F4:2 D4 | A3:2 Eb4 | D4:1 Bb3 A3 C#4`;

/** @type {import("../perform.js").Piece} */
export default {
  tempo: 112,
  beats: 4,
  volume: 0.6,
  voices: {
    bassoon: { instrument: "Bassoon", level: 0, pan: 54, room: 45, range: ["F3", "F4"], touch: "short" },
    clarinet: { instrument: "Clarinet", level: 3, pan: 78, room: 50, range: ["E4", "G5"], touch: "sung" },
    flute: { instrument: "Flute", level: -3, pan: 82, room: 55, range: ["E4", "F5"], touch: "sung" },
    tuba: { instrument: "Tuba", level: -6, pan: 60, room: 35, range: ["C2", "B2"], touch: "short" },
    pizzicato: {
      instrument: "Strings Pizzicato",
      level: 0,
      pan: 44,
      room: 50,
      range: ["A3", "F5"],
      size: 3,
      touch: "short",
    },
    accordion: { instrument: "Accordion", level: 8, pan: 50, room: 45, range: ["A4", "G5"], touch: "sung" },
    mandolin: {
      instrument: "Mandolin",
      level: -8,
      pan: 84,
      room: 45,
      range: ["F3", "F5"],
      touch: "ringing",
    },
    marimba: { instrument: "Marimba", level: 3, pan: 72, room: 45, range: ["E4", "G5"], touch: "ringing" },
  },
  form: [
    [
      {
        chords: "F | Bb | C7 | F C7",
        tuba: "F2:1 - C2 - | Bb2:1 - F2 - | C2:1 - E2 - | F2:1 - C2 -",
        pizzicato: offBeats,
        bassoon: "-:4 | -:4 | -:4 | -:2 C3:1 E3",
      },
      1.1,
    ],
    [{ chords: outChords, tuba: outBass, pizzicato: offBeats, bassoon: out }, 0.95],
    [{ chords: backChords, tuba: backBass, pizzicato: skipping, bassoon: back, flute: bird }, 1],
    [{ chords: tiptoeChords, tuba: staircase, pizzicato: "-:3 x:1", clarinet: tiptoe }, 0.9],
    [{ chords: backChords, tuba: backBass, pizzicato: skipping, marimba: backAbove }, 1],
    [
      {
        chords: danceChords,
        tuba: "b:2 5",
        mandolin: "1:.5 5 8 10 12 10 8 5 | 1:.5 5 8 10 12:1 10",
        accordion: dance,
        bassoon: danceWith,
      },
      0.95,
    ],
    [{ chords: tiptoeChords, tuba: staircase, mandolin: "-:3 x:1", marimba: tiptoe }, 0.9],
    [
      {
        chords: backChords,
        tuba: backBass,
        mandolin: skipping,
        pizzicato: offBeats,
        accordion: backAbove,
        bassoon: back,
      },
      1,
    ],
    [
      {
        chords: "Bb | F/A | Gm7 C7 | F",
        tuba: "Bb2:1 - F2 - | A2:1 - F2 - | G2:1 - C2 - | F2:1 C2 F2 -",
        pizzicato: offBeats,
        clarinet: "D5:2 Bb4:1 D5 | C5:2 A4 | Bb4:1.5 G4:.5 E4:1 G4 | F4:3 -:1",
      },
      0.85,
    ],
  ],
};
