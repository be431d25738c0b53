/** For those who went up the mountain: a lament that finds its way into a hymn. */

const waves = "b:.5 5 8 10 12 10 8 5 | b:.5 5 8 12 10:1 8:.5 5";

const lament = `B3:1.5 C#4:.5 D4:2 | D4:1 B3:3 | A3:1.5 B3:.5 D4:1 F#4 | E4:3 C#4:1 |
  E4:1.5 F#4:.5 G4:2 | F#4:1.5 E4:.5 D4:2 | D4:1 C#4:.5 D4 B3:2 | C#4:2 A#3`;
const lamentChords = "Bm | G | D/F# | A | Em | Bm/D | G | F#sus4 F#";
const answer = `-:4 | G5:1.5 F#5:.5 D5:2 | -:4 | C#5:1 E5 A5:2 | -:2 B4:1 E5 | D5:3 F#5:1 | G5:2 F#5:1 D5 | C#5:4`;

const hymn = `A3:1 D4:1.5 E4:.5 F#4:1 | E4:2 A3:1 C#4 | D4:1.5 E4:.5 F#4:1 B4 | A4:3 F#4:1 |
  G4:1.5 A4:.5 B4:1 G4 | A4:2 F#4:1 D4 | G4:1 F#4:.5 E4 D4:1 E4 | E4:3 -:1`;
const hymnChords = "D | A/C# | Bm | F#m | G | D/F# | Em7 | A";
const hymnAbove = `A4:1 D5:1.5 E5:.5 F#5:1 | E5:2 A4:1 C#5 | D5:1.5 E5:.5 F#5:1 B5 | A5:3 F#5:1 |
  G5:1.5 A5:.5 B5:1 G5 | A5:2 F#5:1 D5 | G5:1 F#5:.5 E5 C#5:1 E5 | D5:3 -:1`;
const hymnHome = "D | A/C# | Bm | F#m | G | D/F# | Em7 A7 | D";

/** @type {import("../perform.js").Piece} */
export default {
  tempo: 66,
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
    cello: { instrument: "Cello", level: -1, pan: 48, room: 75, range: ["A3", "G4"], touch: "sung" },
    violins: { instrument: "Violins Fast", level: 0, pan: 38, room: 80, range: ["A4", "B5"], touch: "sung" },
    horns: { instrument: "French Horns", level: 1, pan: 76, room: 85, range: ["A3", "B4"], touch: "sung" },
    brass: { instrument: "French Horns", level: -13, pan: 82, room: 85, range: ["A3", "D5"], touch: "sung" },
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
    [{ chords: "Bm | G | Bm | F#sus4 F#", piano: waves }, 1],
    [{ chords: lamentChords, piano: waves, cello: lament }, 0.9],
    [{ chords: lamentChords, piano: waves, cello: lament, violins: answer, strings: "x:4" }, 0.95],
    [
      {
        chords: "G | A | D/F# | Asus4 A",
        strings: "x:4",
        basses: "b:4",
        horns: "-:2 D4:1 G4 | E4:4 | -:2 D4:1 F#4 | E4:4",
      },
      0.9,
    ],
    [{ chords: hymnChords, piano: waves, horns: hymn, strings: "x:4", basses: "b:4" }, 0.95],
    [
      {
        chords: hymnHome,
        brass: "x:4",
        violins: hymnAbove,
        choir: "x:4",
        strings: "x:4",
        basses: "b:4",
        timpani: "b:3 b:.5 b",
        piano: waves,
      },
      1.1,
    ],
    [
      {
        chords: "G | D/F# | Em7 | F#sus4 F#",
        piano: waves,
        strings: "x:4",
        horns: "-:4 | -:2 A3:1 D4 | E4:4 | -:4",
      },
      0.85,
    ],
  ],
};
