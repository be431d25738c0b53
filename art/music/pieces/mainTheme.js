/** Morning in the woods: a picked guitar, and a tune that climbs like a path. */

const picked = "b:.5 5 8 10 12 10 8 5 | b:.5 5 10 8 12 8 10 5 | b:.5 8 5 10 12 10 8 5 | b:.5 5 8 10 12:1 8";
const strolling = "b:1 8:.5 10 12:1 10 | b:1 8:.5 10 5 8 10:1";

/** Asks: it climbs, rests on the way, and stops before the last step. */
const path = `G4:1 C5 D5:.5 E5:1.5 | D5:2 B4:1 G4 | C5:1 E5 D5:.5 C5:1.5 | A4:3 G4:1 |
  C5:1 D5 E5 G5 | A5:2 G5:1 F5 | F5:1.5 E5:.5 D5:1 C5 | D5:3 -:1`;
const pathChords = "C | G/B | Am | F | C/E | F | Dm7 | Gsus4 G";

/** Answers: the same way, and home. */
const home = `G4:1 C5 D5:.5 E5:1.5 | D5:2 B4:1 G4 | C5:1 E5 D5:.5 C5:1.5 | A4:3 G4:1 |
  C5:1 D5 E5 G5 | A5:1.5 G5:.5 F5:1 A5 | G5:1 E5 D5 B4 | C5:3 -:1`;
const homeChords = "C | G/B | Am | F | C/E | F | C/G G7 | C";
const homeBass = `C3:3 G2:1 | B2:3 D3:1 | A2:2 C3:1 G2 | F2:3 G2:1 |
  E2:2 G2:1 C3 | F2:2 A2:1 F2 | G2:3 G2:1 | C3:2 G2:1 C3`;
const homeBelow = `E4:2 B4:.5 C5:1.5 | B4:2 G4:1 D4 | A4:1 C5 B4:.5 A4:1.5 | F4:3 C4:1 |
  G4:1 B4 C5 E5 | F5:1.5 E5:.5 C5:1 F5 | E5:1 C5 B4 G4 | E4:3 -:1`;
const homeUnder = `C4:2 G3 | D4:3 B3:1 | A3:2 E4 | F4:1 C4 F4 C4 |
  G3:2 C4 | C4:2 F4 | E4:2 F4 | E4:1 D4 C4:2`;

/** A clearing: each bar a step lower, then up again to look around. */
const clearing = `A4:1.5 G4:.5 F4:1 A4 | G4:2 E4:1 G4 | F4:1.5 E4:.5 D4:1 F4 | E4:2 A4:1 B4 |
  C5:1.5 B4:.5 A4:1 C5 | E5:2 D5:1 C5 | D5:1.5 C5:.5 A4:1 C5 | B4:3 -:1`;
const clearingChords = "F | C/E | Dm | Am/C | F | C/G | D7/F# | G";
const clearingBass = `F2:3 F2:1 | E2:3 E2:1 | D3:3 D3:1 | C3:3 A2:1 |
  F2:3 F2:1 | G2:3 G2:1 | F#2:3 F#2:1 | G2:2 A2:1 B2`;

/** Between the mountains: the cello calls with the start of the tune, the flute answers from above. */
const call = "A3:1 D4 E4:.5 F4:1.5 | E4:2 C4:1 A3 | D4:1 F4 E4:.5 D4:1.5 | C4:4";
const valleyChords = "Dm | Am/C | Bb | F/A | Gm | Dm/F | D7/F# | Gsus4 G";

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
    celli: { instrument: "Celli Fast", level: -2, pan: 60, room: 70, range: ["G3", "F4"], touch: "sung" },
    clarinet: { instrument: "Clarinet", level: -1, pan: 56, room: 70, range: ["C4", "F5"], touch: "sung" },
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
    [{ chords: "C | Fmaj7/C | C | Gsus4 G", guitar: picked }, 1.1],
    [{ chords: pathChords, guitar: picked, flute: path }, 0.9],
    [{ chords: homeChords, guitar: picked, flute: home, strings: "x:4", bass: homeBass }, 0.95],
    [{ chords: clearingChords, guitar: strolling, oboe: clearing, strings: "x:4", bass: clearingBass }, 1],
    [
      { chords: homeChords, guitar: picked, violins: home, celli: homeUnder, bass: homeBass, harp: "8:2 12" },
      1,
    ],
    [
      {
        chords: valleyChords,
        harp: "1:.5 5 8 10 12 10 8 5 | 1:.5 5 8 12 10 12 10 8",
        cello: `${call} | D4:4 | F4:2 A3 | C4:4 | C4:2 B3`,
        flute: `-:4 | -:4 | -:4 | -:4 | D5:1 G5 A5:.5 Bb5:1.5 | A5:2 F5:1 D5 | C5:1 D5 F#5 A5 | G5:2 D5:1 -`,
        strings: "-:4 | -:4 | -:4 | -:4 | x:4 | x:4 | x:4 | x:4",
      },
      0.95,
    ],
    [
      {
        chords: homeChords,
        guitar: picked,
        flute: home,
        clarinet: homeBelow,
        strings: "x:4",
        bass: homeBass,
        harp: "8:2 12:1 10",
      },
      1.05,
    ],
    [
      {
        chords: "F | C/E | Dm7 | Gsus4 G",
        guitar: strolling,
        flute: "C5:2 A4 | G4:1 C5 D5:.5 E5:1.5 | F5:2 D5:1 C5 | D5:3 -:1",
        strings: "x:4",
      },
      0.8,
    ],
  ],
};
