/** A bear goes for a walk, hunters sneak after it, and in the end all of them dance. */

const steps = "b:1 - 5 -";
const offBeats = "-:1 x - x";

const walk = `F3:1 A3:.5 C4 A3:1 F3 | A3:1 C4:.5 D4 C4:1 A3 | Bb3:1 D4:.5 F4 D4:1 Bb3 | C4:1 Bb3:.5 G3 E3:1 - |
  F3:1 A3:.5 C4 A3:1 F3 | A3:1 D4:.5 E4 F4:1 D4 | Bb3:1 G3 E3 G3 | F3:1 C3 F3 -`;
const walkChords = "F | F | Bb | C7 | F | Dm | Gm C7 | F";
const company = `C5:2 A4 | C5:1.5 D5:.5 C5:1 A4 | D5:2 F5 | E5:1 D5 C5 Bb4 | A4:2 C5 | D5:2 A4 | Bb4:1 D5 C5 Bb4 | A4:2 -`;

const sneaking = `D5:.5 - A4 - F4 A4 D5 - | C#5:.5 - A4 - E4 A4 C#5 - | D5:.5 E5 F5 D5 A4:1 - | F#4:.5 A4 C5 A4 D5:1 - |
  Bb4:.5 D5 G5 D5 Bb4:1 G4 | A4:.5 D5 F5 D5 A4:1 F4 | E4:.5 G4 A4 C#5 E5:1 C#5 | D5:1 - C5:.5 Bb4 G4 E4`;
const sneakingChords = "Dm | A7/C# | Dm | D7 | Gm | Dm/A | A7 | Dm C7";

const dance = `D5:2 F5:1 D5 | Bb4:3 C5:1 | C5:2 F5:1 C5 | A4:3 -:1 | Bb4:1 D5 G5:1.5 F5:.5 | F5:2 D5 | Eb5:1 D5:.5 Eb5 G5:1 Eb5 | C5:3 -:1 |
  D5:2 F5:1 D5 | F#5:1.5 E5:.5 D5:1 C5 | Bb4:2 D5 | G5:2 Eb5:1 Bb4 | F5:2 D5:1 Bb4 | E5:1.5 D5:.5 C5:1 Bb4 | A4:1 C5 Eb5 A4 | Bb4:2 -`;
const danceChords = "Bb | Bb | F/A | F | Gm | Dm | Eb | F | Bb | D7 | Gm | Eb | Bb/F | C7 | F7 | Bb C7";

/** @type {import("../perform.js").Piece} */
export default {
  tempo: 112,
  beats: 4,
  volume: 0.6,
  voices: {
    bassoon: { instrument: "Bassoon", level: 0, pan: 54, room: 45, range: ["F3", "F4"], touch: "short" },
    clarinet: { instrument: "Clarinet", level: 1, pan: 78, room: 50, range: ["E4", "G5"], touch: "sung" },
    tuba: { instrument: "Tuba", level: -3, pan: 60, room: 35, range: ["F1", "E2"], touch: "short" },
    pizzicato: {
      instrument: "Strings Pizzicato",
      level: 0,
      pan: 44,
      room: 50,
      range: ["A3", "F5"],
      size: 3,
      touch: "short",
    },
    accordion: { instrument: "Accordion", level: 6, pan: 50, room: 45, range: ["A4", "G5"], touch: "sung" },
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
    [{ chords: "F | C7 | F | C7", tuba: steps, pizzicato: offBeats }, 1.25],
    [{ chords: walkChords, tuba: steps, pizzicato: offBeats, bassoon: walk }, 0.95],
    [{ chords: walkChords, tuba: steps, pizzicato: offBeats, bassoon: walk, clarinet: company }, 1],
    [{ chords: sneakingChords, tuba: "b:1 - - -", pizzicato: offBeats, clarinet: sneaking }, 0.9],
    [{ chords: walkChords, tuba: steps, pizzicato: offBeats, bassoon: walk, marimba: company }, 1],
    [{ chords: danceChords, tuba: "b:2 5", mandolin: "1:.5 5 8 10 12 10 8 5", accordion: dance }, 0.95],
    [
      {
        chords: sneakingChords,
        tuba: "b:1 - - -",
        pizzicato: offBeats,
        marimba: sneaking,
        bassoon: "b:3 -:1",
      },
      0.9,
    ],
    [{ chords: walkChords, tuba: steps, mandolin: "-:1 x - x", bassoon: walk, accordion: company }, 1],
    [
      {
        chords: "F | C7 | F | C7",
        tuba: steps,
        pizzicato: offBeats,
        clarinet: "C5:4 | Bb4:4 | A4:3 -:1 | -:4",
      },
      0.85,
    ],
  ],
};
