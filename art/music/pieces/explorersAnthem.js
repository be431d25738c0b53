/** For those who went up the mountain: a lament that finds its way into a hymn. */

const waves = "b:.5 5 8 10 12 10 8 5 | b:.5 5 8 12 10:1 8:.5 5";
const steps = "b:1 8:.5 10 12:1 10 | b:1 10:.5 8 12:1 8";

const lament = `F#3:1 B3:1.5 C#4:.5 D4:1 | C#4:3 A3:1 | B3:1 E4:1.5 F#4:.5 G4:1 | F#4:3 -:1 |
  D4:1 G4:1.5 F#4:.5 D4:1 | A3:1 F#4:1.5 E4:.5 D4:1 | B3:1 E4:1.5 D4:.5 B3:1`;
const lamentChords = "Bm | F#m/A | Em/G | F# | G | D/F# | Em";
const answer = `-:4 | -:1 F#5:1.5 E5:.5 C#5:1 | B4:4 | -:1 C#5:1.5 D5:.5 E5:1 |
  D5:2 B4 | A4:2 D5 | G5:2 E5 | D5:2 E5`;

/** The lament's first notes, in the light. */
const hymn = `A3:1 D4:1.5 E4:.5 F#4:1 | E4:3 C#4:1 | D4:1 F#4:1.5 A4:.5 B4:1 | A4:3 F#4:1 |
  B4:1.5 A4:.5 G4:1 B4 | A4:1.5 G4:.5 F#4:1 D4`;
const hymnChords = "D | A/C# | Bm | F#m | G | D/F#";
const hymnAbove = `A4:1 D5:1.5 E5:.5 F#5:1 | E5:3 C#5:1 | D5:1 F#5:1.5 A5:.5 B5:1 | A5:3 F#5:1 |
  B5:1.5 A5:.5 G5:1 B5 | A5:1.5 G5:.5 F#5:1 D5 | G5:1.5 F#5:.5 E5:1 C#5 | D5:3 -:1`;
const hymnUnder = `F#4:2 A4 | A4:2 E4 | F#4:2 D4 | F#4:2 C#4 | G4:2 D4 | F#4:2 A4 | B4:2 G4 | F#4:3 -:1`;

/** Higher, step by step, with a call on each of them. */
const ascent = `B4:1.5 B4:.5 B4:1 D5 | C#5:3 A4:1 | A4:1.5 A4:.5 A4:1 C#5 | B4:3 F#4:1 |
  G4:1.5 G4:.5 G4:1 B4 | A#4:2 C#5:1 A#4 | B4:1.5 C#5:.5 D5:1 B4 | D5:2 C#5:1 -`;
const ascentChords = "G | A/G | F#m7 | Bm | Em | F#7 | G | Asus4 A";

/** @type {import("../perform.js").Piece} */
export default {
  tempo: 72,
  beats: 4,
  volume: 0.2,
  voices: {
    piano: {
      instrument: "Mellow Grand Piano",
      level: 0,
      pan: 58,
      room: 60,
      range: ["E2", "F#4"],
      touch: "ringing",
    },
    cello: { instrument: "Cello", level: 0, pan: 48, room: 75, range: ["F#3", "G4"], touch: "sung" },
    violins: { instrument: "Violins Fast", level: 2, pan: 38, room: 80, range: ["A4", "B5"], touch: "sung" },
    horns: { instrument: "French Horns", level: 1, pan: 76, room: 85, range: ["A3", "D5"], touch: "sung" },
    violas: { instrument: "Violas Fast", level: -2, pan: 56, room: 80, range: ["C#4", "B4"], touch: "sung" },
    strings: {
      instrument: "Strings Slow",
      level: -7,
      pan: 66,
      room: 80,
      range: ["A3", "F#5"],
      size: 4,
      touch: "sung",
    },
    basses: { instrument: "Basses Slow", level: -3, pan: 70, room: 60, range: ["E2", "D#3"], touch: "sung" },
    choir: { instrument: "Choir Aahs", level: -10, room: 95, range: ["D4", "A5"], touch: "sung" },
    timpani: { instrument: "Timpani", level: -6, pan: 80, room: 80, range: ["E2", "D#3"], touch: "ringing" },
  },
  form: [
    [{ chords: "Bm | Em/B | Bm | F#sus4 F#", piano: waves }, 1],
    [{ chords: `${lamentChords} | F#sus4 F#`, piano: waves, cello: `${lament} | B3:2 A#3` }, 0.9],
    [
      {
        chords: `${lamentChords} | Asus4 A`,
        piano: waves,
        cello: `${lament} | D4:2 C#4`,
        violins: answer,
        strings: "x:4",
      },
      0.95,
    ],
    [
      {
        chords: `${hymnChords} | Em7 | A`,
        piano: steps,
        horns: `${hymn} | G4:1.5 F#4:.5 E4:1 D4 | E4:3 -:1`,
        strings: "x:4",
        basses: "b:3 b:1",
      },
      0.95,
    ],
    [
      {
        chords: ascentChords,
        piano: waves,
        horns: ascent,
        choir: "x:4",
        strings: "x:4",
        basses:
          "G2:3 G2:1 | G2:3 G2:1 | F#2:3 F#2:1 | B2:3 A2:1 | E2:3 E2:1 | F#2:3 F#2:1 | G2:2 B2:1 G2 | A2:4",
        timpani: "-:4 | -:4 | -:4 | -:4 | b:4 | b:4 | b:3 b:1 | b:2 b:1 b:.5 b",
      },
      1,
    ],
    [
      {
        chords: `${hymnChords} | Em7 A7 | D`,
        violins: hymnAbove,
        horns: `${hymn} | G4:1.5 F#4:.5 E4:1 C#4 | D4:3 -:1`,
        violas: hymnUnder,
        choir: "x:4",
        strings: "x:4",
        basses: "b:3 b:1",
        timpani: "b:4 | b:3 b:.5 b",
        piano: steps,
      },
      1.1,
    ],
    [
      {
        chords: "G | D/F# | Em7 | F#sus4 F#",
        piano: waves,
        strings: "x:4",
        horns: "-:4 | A3:1 D4:1.5 E4:.5 F#4:1 | E4:4 | -:4",
      },
      0.85,
    ],
  ],
};
