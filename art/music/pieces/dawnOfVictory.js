/** The long night is over: first light on the water, then the whole valley sings. Six quick beats a bar. */

const light = "8:1 12 15 17 15 12 | 8:1 12 17 15 19 15";
const drive = "x:1 - x x - x";

const morning = `D4:2 G4:1 B4:2 A4:1 | A4:3 F#4:2 D4:1 | E4:2 G4:1 B4:2 D5:1 | C5:3 G4:3 |
  B4:2 C5:1 D5:2 B4:1 | C5:2 B4:1 G4:2 E4:1 | A4:2 B4:1 C5:2 A4:1 | A4:5 -:1`;
const morningChords = "G | D/F# | Em | C | G/B | C | Am7 | D";
const morningHome = `D5:2 G5:1 B5:2 A5:1 | A5:3 F#5:2 D5:1 | E5:2 G5:1 B5:2 G5:1 | E5:3 G5:3 |
  B5:2 A5:1 G5:2 D5:1 | E5:2 G5:1 C6:2 G5:1 | A5:2 C6:1 F#5:2 A5:1 | G5:5 -:1`;
const homeChords = "G | D/F# | Em | C | G/B | C | Am7 D7 | G";

const triumph = `B4:2 B4:1 E5:3 | C5:2 C5:1 E5:3 | D5:2 B4:1 G4:2 B4:1 | A4:3 F#4 |
  G4:2 B4:1 E5:2 G5:1 | E5:3 C5 | D5:2 E5:1 F#5:2 D5:1 | C5:2 B4:1 A4:3`;
const triumphChords = "Em | C | G | D | Em | C | D | D7";

/** @type {import("../perform.js").Piece} */
export default {
  tempo: 174,
  beats: 6,
  volume: 0.25,
  voices: {
    harp: { instrument: "Harp", level: -2, pan: 82, room: 70, range: ["G2", "G5"], touch: "ringing" },
    celesta: { instrument: "Celesta", level: -2, pan: 46, room: 75, range: ["G4", "G6"], touch: "ringing" },
    flute: { instrument: "Flute", level: 1, pan: 72, room: 75, range: ["D4", "C6"], touch: "sung" },
    horns: { instrument: "French Horns", level: 0, pan: 76, room: 80, range: ["D4", "D5"], touch: "sung" },
    brass: { instrument: "French Horns", level: -12, pan: 84, room: 80, range: ["A3", "D5"], touch: "sung" },
    trumpet: { instrument: "Trumpet", level: -2, pan: 70, room: 85, range: ["G4", "G5"], touch: "sung" },
    violins: { instrument: "Violins Fast", level: 0, pan: 38, room: 75, range: ["D5", "C6"], touch: "sung" },
    strings: {
      instrument: "Strings Slow",
      level: -10,
      pan: 62,
      room: 80,
      range: ["A3", "G5"],
      size: 4,
      touch: "sung",
    },
    bows: { instrument: "Strings Fast", level: -5, pan: 52, room: 60, range: ["G3", "D5"], touch: "short" },
    basses: { instrument: "Basses Slow", level: -4, pan: 72, room: 60, range: ["E2", "D#3"], touch: "sung" },
    timpani: { instrument: "Timpani", level: -5, pan: 80, room: 80, range: ["E2", "D#3"], touch: "ringing" },
  },
  form: [
    [{ chords: "G | Cmaj7 | G | Cmaj7 | Em | C | Am7 | D", harp: light, strings: "x:6" }, 0.85],
    [{ chords: morningChords, harp: light, horns: morning }, 0.9],
    [{ chords: homeChords, harp: light, violins: morningHome, strings: "x:6", basses: "b:6" }, 0.95],
    [
      {
        chords: triumphChords,
        trumpet: triumph,
        bows: drive,
        basses: "b:6",
        timpani: "b:3 b:2 b:1",
        brass: "x:6",
      },
      1,
    ],
    [
      { chords: morningChords, horns: morning, bows: drive, strings: "x:6", basses: "b:6", timpani: "b:6" },
      1,
    ],
    [
      {
        chords: "C | G/B | Am7 | G | C | G/B | Am7 | D",
        celesta: light,
        flute: `E5:3 G5 | D5:3 B4 | C5:2 D5:1 E5:3 | D5:6 |
      E5:3 G5 | B5:3 G5 | A5:2 G5:1 E5:3 | F#5:5 -:1`,
        strings: "x:6",
      },
      0.85,
    ],
    [
      {
        chords: triumphChords,
        trumpet: triumph,
        bows: drive,
        basses: "b:6",
        timpani: "b:3 b:2 b:1",
        brass: "x:6",
        harp: light,
      },
      1.05,
    ],
    [
      {
        chords: homeChords,
        violins: morningHome,
        brass: "x:6",
        bows: drive,
        strings: "x:6",
        basses: "b:6",
        timpani: "b:3 b",
      },
      1.1,
    ],
    [
      {
        chords: "G | Cmaj7 | G | Cmaj7 | G | Cmaj7 | Am7 | Dsus4 D",
        harp: light,
        flute: "-:6 | -:6 | D5:2 G5:1 B5:3 | G5:6 | -:6 | -:6 | -:6 | -:6",
        strings: "x:6",
      },
      0.8,
    ],
  ],
};
