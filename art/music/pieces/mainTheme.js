/** Morning in the woods: a picked guitar, and a tune that climbs like a path. */

const picked = "b:.5 5 8 10 12 10 8 5 | b:.5 5 10 8 12 8 10 5 | b:.5 5 8 10 12 10 8 5 | b:.5 5 8 10 12:1 8";
const bass = "b:3 b:1 | b:4";

export const theme = `G4:1 C5 D5:.5 E5:1.5 | D5:2 B4:1 G4 | C5:1 E5 D5:.5 C5:1.5 | A4:3 G4:1 |
  C5:1 D5 E5 G5 | A5:2 G5:1 F5 | F5:1.5 E5:.5 D5:1 C5 | D5:3 -:1`;
const themeAtHome = `G4:1 C5 D5:.5 E5:1 G5:.5 | D5:2 B4:1 G4 | C5:1 E5:.5 F5 E5 D5 C5:1 | A4:3 G4:1 |
  C5:1 D5 E5 G5 | A5:2 G5:1 F5 | F5:1 E5:.5 D5 B4:1 D5 | C5:3 -:1`;
const open = "C | G/B | Am | F | C/E | F | Dm7 | Gsus4 G";
const home = "C | G/B | Am | F | C/E | F | Dm7 G7 | C";

const clearing = `A4:1.5 G4:.5 F4:1 A4 | G4:2 E4:1 G4 | F4:1.5 E4:.5 D4:1 F4 | E4:2 A4:1 B4 |
  C5:1.5 B4:.5 A4:1 C5 | E5:2 D5:1 C5 | D5:1.5 C5:.5 A4:1 F#4 | G4:3 -:1`;
const clearingChords = "F | C/E | Dm | Am | F | C/G | D7/F# | Gsus4 G";

const river = `A3:1 C4 E4:1.5 D4:.5 | B3:3 G3:1 | A3:1 C4 F4:1.5 E4:.5 | G4:2 E4:1 C4 |
  D4:1.5 E4:.5 F4:1 A4 | E4:2 C4:1 A3 | C4:1 D4:.5 C4 A3:2 | B3:2 D4`;

/** @type {import("../perform.js").Piece} */
export default {
  tempo: 84,
  beats: 4,
  volume: 1,
  voices: {
    guitar: {
      instrument: "Nylon String Guitar",
      level: -4,
      pan: 52,
      room: 45,
      range: ["E2", "E4"],
      touch: "ringing",
    },
    bass: { instrument: "Acoustic Bass", level: -1, room: 25, range: ["E2", "D#3"], touch: "sung" },
    flute: { instrument: "Flute", level: 2, pan: 74, room: 70, range: ["G4", "A5"], touch: "sung" },
    oboe: { instrument: "Oboe", level: -1, pan: 44, room: 70, range: ["D4", "E5"], touch: "sung" },
    cello: { instrument: "Cello", level: 1, pan: 50, room: 65, range: ["G3", "A4"], touch: "sung" },
    violins: {
      instrument: "Violins Fast",
      level: 2,
      pan: 40,
      room: 70,
      range: ["C4", "A5"],
      touch: "sung",
    },
    strings: {
      instrument: "Strings Slow",
      level: -9,
      pan: 70,
      room: 75,
      range: ["G3", "E5"],
      size: 3,
      touch: "sung",
    },
    harp: { instrument: "Harp", level: -3, pan: 84, room: 65, range: ["A2", "A5"], touch: "ringing" },
  },
  form: [
    [{ chords: "C | Fmaj7 | C | Gsus4 G", guitar: picked }, 1.1],
    [{ chords: open, guitar: picked, flute: theme }, 0.9],
    [{ chords: home, guitar: picked, flute: themeAtHome, strings: "x:4", bass }, 0.95],
    [{ chords: clearingChords, guitar: picked, oboe: clearing, strings: "x:4", bass }, 1],
    [
      {
        chords: "Am | Em | F | C | Dm | Am | F | G",
        harp: "1:.5 5 8 10 12 15 12 10 | 1:.5 5 8 10 15:2",
        cello: river,
      },
      0.9,
    ],
    [
      {
        chords: clearingChords,
        guitar: picked,
        violins: clearing,
        harp: "-:2 12:.5 15 17 19",
        strings: "x:4",
        bass,
      },
      1.05,
    ],
    [{ chords: home, guitar: picked, flute: themeAtHome, strings: "x:4", bass, harp: "8:4" }, 1],
    [
      {
        chords: "Fmaj7 | C | Fmaj7 | Gsus4 G",
        guitar: picked,
        flute: "-:4 | G4:1 C5 D5:.5 E5:1.5 | -:4 | -:4",
        strings: "x:4",
      },
      0.8,
    ],
  ],
};
