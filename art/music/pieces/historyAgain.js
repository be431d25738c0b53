/** The same path once more: the main theme comes back as a waltz from an old music box. */

const turning = "-:1 x x";
const swaying = "-:1 x x | -:1 x:2";

const memory = `G4:1 C5 D5 | E5:3 | D5:2 B4:1 | G4:3 | C5:1 E5 D5 | C5:3 | A4:3 | A4:2 G4:1 |
  C5:1 D5 E5 | G5:3 | A5:2 G5:1 | F5:3 | F5:1 E5 D5 | C5:2 A4:1 | D5:3 | D5:2 -:1`;
const memoryChords = "C | C | G/B | G/B | Am | Am | F | F | C/E | C/E | F | F | Dm | Dm7 | Gsus4 | G7";
const memoryBass = `C3:3 | G2:3 | B2:3 | D3:3 | A2:3 | E2:3 | F2:3 | A2:2 F2:1 |
  E2:3 | G2:2 E2:1 | F2:3 | A2:3 | D3:3 | A2:3 | G2:3 | G2:2 B2:1`;
const memoryHome = `G4:1 C5 D5 | E5:3 | D5:2 B4:1 | G4:3 | C5:1 E5 D5 | C5:3 | A4:3 | A4:2 G4:1 |
  C5:1 D5 E5 | G5:3 | A5:2 G5:1 | F5:2 A5:1 | G5:2 E5:1 | D5:2 B4:1 | C5:3 | C5:2 -:1`;
const homeChords = "C | C | G/B | G/B | Am | Am | F | F | C/E | C/E | F | F | C/G | G7 | C | C";
const homeBass = `C3:3 | G2:3 | B2:3 | D3:3 | A2:3 | E2:3 | F2:3 | A2:2 F2:1 |
  E2:3 | G2:2 C3:1 | F2:3 | A2:2 F2:1 | G2:3 | G2:3 | C3:3 | G2:2 C3:1`;
/** Somebody else remembers it too, a little later. */
const homeUnder = `E4:3 | G4:1 A4 B4 | G4:3 | D4:1 E4 F4 | E4:3 | E4:1 A4 G4 | F4:3 | C4:3 |
  G4:3 | C5:1 B4 C5 | C5:3 | C5:1 A4 C5 | C5:3 | B4:2 F4:1 | E4:1 G4 A4 | G4:2 -:1`;

/** The path by night: the same steps in the minor, and no way home. */
const farewell = `E4:1 A4 B4 | C5:3 | B4:2 G#4:1 | E4:3 | A4:1 C5 B4 | A4:3 | F4:3 | F4:2 E4:1 |
  A4:1 B4 C5 | E5:3 | F5:2 E5:1 | D5:3 | D5:1 C5 B4 | A4:2 F4:1 | E4:3 | G#4:2 -:1`;
const farewellChords =
  "Am | Am | E/G# | E7/G# | Am | Am/G | F | F:2 E7:1 | Am/C | Am/C | Dm | Dm | Dm/F | Dm/F | E7 | E7";

const clearing = `A4:2 G4:1 | F4:2 A4:1 | G4:3 | E4:2 G4:1 | F4:2 E4:1 | D4:2 F4:1 | E4:3 | A4:2 B4:1 |
  C5:2 B4:1 | A4:2 C5:1 | E5:3 | D5:2 C5:1 | D5:2 C5:1 | A4:2 C5:1 | B4:3 | B4:2 -:1`;
const clearingChords = "F | F | C/E | C/E | Dm | Dm | Am/C | Am | F | F | C/G | C/G | D7/F# | D7/F# | G | G7";
const clearingBass = `F2:3 | A2:3 | E2:3 | G2:3 | D3:3 | A2:3 | C3:3 | A2:2 G2:1 |
  F2:3 | A2:3 | G2:3 | E2:3 | F#2:3 | D3:3 | G2:3 | D3:2 B2:1`;

/** @type {import("../perform.js").Piece} */
export default {
  tempo: 104,
  beats: 3,
  volume: 0.2,
  voices: {
    musicBox: {
      instrument: "Music Box",
      level: 10,
      pan: 70,
      room: 70,
      range: ["G4", "A5"],
      touch: "ringing",
    },
    comb: { instrument: "Music Box", level: 3, pan: 62, room: 70, range: ["C4", "B4"], touch: "ringing" },
    piano: {
      instrument: "Mellow Grand Piano",
      level: 0,
      pan: 56,
      room: 50,
      range: ["E2", "E4"],
      touch: "ringing",
    },
    left: {
      instrument: "Mellow Grand Piano",
      level: -7,
      pan: 56,
      room: 50,
      range: ["G3", "E5"],
      size: 3,
      touch: "short",
    },
    clarinet: { instrument: "Clarinet", level: 1, pan: 76, room: 65, range: ["G4", "A5"], touch: "sung" },
    horn: { instrument: "English Horn", level: 4, pan: 46, room: 70, range: ["E4", "F5"], touch: "sung" },
    violins: {
      instrument: "Violins Fast",
      level: 1,
      pan: 38,
      room: 75,
      range: ["D4", "A5"],
      touch: "sung",
    },
    cello: { instrument: "Cello", level: -5, pan: 54, room: 70, range: ["C4", "C5"], touch: "sung" },
    strings: {
      instrument: "Strings Slow",
      level: -9,
      pan: 62,
      room: 80,
      range: ["G3", "E5"],
      size: 3,
      touch: "sung",
    },
    harp: { instrument: "Harp", level: -5, pan: 84, room: 65, range: ["A2", "A4"], touch: "ringing" },
  },
  form: [
    [
      {
        chords: "C | C | G/B | G/B | Am | Am | F | G",
        musicBox: "G4:1 C5 D5 | E5:3 | D5:2 B4:1 | G4:3 | C5:1 E5 D5 | C5:3 | A4:3 | B4:2 -:1",
        comb: "1:1 5 8 | -:1 8 5",
      },
      0.9,
    ],
    [{ chords: memoryChords, musicBox: memory, piano: memoryBass, left: turning }, 0.95],
    [{ chords: homeChords, clarinet: memoryHome, piano: homeBass, left: swaying, strings: "x:3" }, 0.95],
    [
      {
        chords: farewellChords,
        horn: farewell,
        harp: "1:.5 5 8 10 12 10 | 1:.5 5 8 10 8 5",
        strings: "x:3",
      },
      0.9,
    ],
    [
      {
        chords: clearingChords,
        violins: clearing,
        piano: clearingBass,
        left: turning,
        strings: "x:3",
        harp: "8:3",
      },
      1,
    ],
    [
      {
        chords: homeChords,
        violins: memoryHome,
        cello: homeUnder,
        harp: "8:1 12 15 | 8:3",
        piano: homeBass,
        left: swaying,
        strings: "x:3",
      },
      1.05,
    ],
    [
      {
        chords: "F | C/E | Dm | G7",
        musicBox: "A5:3 | G5:3 | F5:1 E5 D5 | B4:3",
        comb: "1:1 5 8",
        strings: "x:3",
      },
      0.85,
    ],
  ],
};
