/** The same path once more: the main theme comes back as a waltz from an old music box. */

const memory = `G4:1 C5 D5 | E5:2 C5:1 | D5:2 B4:1 | G4:3 | C5:1 E5 D5 | C5:2 E5:1 | A4:3 | A4:2 G4:1 |
  C5:1 D5 E5 | G5:3 | A5:2 G5:1 | F5:2 C5:1 | F5:1 E5 D5 | C5:2 A4:1 | D5:3 | -:3`;
const memoryChords = "C | C | G/B | G/B | Am | Am | F | F | C/E | C/E | F | F | Dm | Dm7 | Gsus4 | G7";
const memoryHome = `G4:1 C5 D5 | E5:2 C5:1 | D5:2 B4:1 | G4:3 | C5:1 E5 D5 | C5:2 E5:1 | A4:3 | A4:2 G4:1 |
  C5:1 D5 E5 | G5:3 | A5:2 G5:1 | F5:2 C5:1 | F5:1 E5 D5 | B4:2 D5:1 | C5:3 | -:3`;
const homeChords = "C | C | G/B | G/B | Am | Am | F | F | C/E | C/E | F | F | Dm | G7 | C | C";

const farewell = `E4:1 A4 B4 | C5:2 A4:1 | B4:2 G#4:1 | E4:3 | A4:1 C5 B4 | A4:2 E4:1 | F4:3 | F4:2 E4:1 |
  A4:1 B4 C5 | E5:3 | F5:2 E5:1 | D5:2 A4:1 | D5:1 C5 B4 | A4:2 F4:1 | E4:3 | G#4:3`;
const farewellChords = "Am | Am | E/G# | E | Am | Am | F | F | Am/C | Am/C | Dm | Dm | Dm/F | Dm | E7 | E7";

const clearing = `A4:2 G4:1 | F4:2 A4:1 | G4:3 | E4:2 G4:1 | F4:2 E4:1 | D4:2 F4:1 | E4:3 | A4:2 B4:1 |
  C5:2 B4:1 | A4:2 C5:1 | E5:3 | D5:2 C5:1 | D5:2 C5:1 | A4:2 F#4:1 | G4:3 | -:3`;
const clearingChords = "F | F | C/E | C/E | Dm | Dm | Am | Am | F | F | C/G | C/G | D7/F# | D7/F# | G | G7";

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
    cello: { instrument: "Cello", level: 0, pan: 46, room: 70, range: ["D4", "F5"], touch: "sung" },
    violins: {
      instrument: "Violins Fast",
      level: 1,
      pan: 38,
      room: 75,
      range: ["D4", "A5"],
      touch: "sung",
    },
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
        musicBox: "G4:1 C5 D5 | E5:2 C5:1 | D5:2 B4:1 | G4:3 | C5:1 E5 D5 | C5:2 E5:1 | A4:3 | B4:3",
      },
      0.9,
    ],
    [{ chords: memoryChords, musicBox: memory, piano: "b:3", left: "-:1 x x" }, 0.95],
    [{ chords: homeChords, clarinet: memoryHome, piano: "b:3", left: "-:1 x x", strings: "x:3" }, 0.95],
    [{ chords: farewellChords, cello: farewell, harp: "1:.5 5 8 10 12 10 | 1:.5 5 8 10:1.5" }, 0.9],
    [
      {
        chords: clearingChords,
        violins: clearing,
        piano: "b:3",
        left: "-:1 x x",
        strings: "x:3",
        harp: "8:3",
      },
      1,
    ],
    [
      {
        chords: homeChords,
        violins: memoryHome,
        musicBox: "-:1 12 15",
        piano: "b:3",
        left: "-:1 x x",
        strings: "x:3",
      },
      1.05,
    ],
    [{ chords: "F | C/E | Dm | G7", musicBox: "A5:3 | G5:3 | F5:1 E5 D5 | B4:3", strings: "x:3" }, 0.85],
  ],
};
