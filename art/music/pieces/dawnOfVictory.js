/** The long night is over: first light on the water, then the whole valley sings. Six quick beats a bar. */

const light = "8:1 12 15 17 15 12 | 8:1 12 17 15 19 15";
/**
 * Places count from the root, not from the bass: over G/B the second bar gives G4 D5 G5 B4 D5 B4.
 * Being left to ring, notes pile up until the next chord comes.
 */
const glitter = "1:1 5 8 5 3 5 | 1:1 5 8 3 5 3";
/**
 * Strikes on beats 1, 3, 4 and 6. Touched short, a chord sounds for 0.6 of a beat, about 0.2
 * seconds at this tempo.
 */
const drive = "x:1 - x x - x";

/**
 * Both `morning` and `daylightBelow` begin with these four bars and add their own bar line after
 * them. One at the end here would leave an empty bar, which parseNotes refuses.
 */
const sunrise = "D4:2 G4:1 A4:2 B4:1 | A4:3 F#4:2 D4:1 | E4:2 G4:1 B4:2 A4:1 | G4:3 E4";
/** The horns ask whether it is true. */
const morning = `${sunrise} | G4:2 A4:1 B4:2 D5:1 | C5:3 G4:2 E4:1 | A4:2 B4:1 C5:3 | A4:5 -:1`;
/**
 * Goes with `daylightChords` for six bars, then stops on D, so that the G of the next section
 * comes as the answer.
 */
const morningChords = "G | D/F# | Em | C | G/B | C | Am7 | D";
/** Everybody answers that it is. */
const daylight = `D5:2 G5:1 A5:2 B5:1 | A5:3 F#5:2 D5:1 | E5:2 G5:1 B5:2 A5:1 | G5:3 E5 |
  G5:2 A5:1 B5:2 A5:1 | C6:3 G5:2 E5:1 | B5:2 G5:1 A5:2 F#5:1 | G5:5 -:1`;
/**
 * `daylight` an octave lower, for the horns to double the violins. Its first half comes from
 * `sunrise`, so a change there also alters `morning` and has to be made by hand in `daylight`.
 */
const daylightBelow = `${sunrise} | G4:2 A4:1 B4:2 A4:1 | C5:3 G4:2 E4:1 | B4:2 G4:1 A4:2 F#4:1 | G4:5 -:1`;
/**
 * G/D and D7 get 3 beats each, which is where the tune goes from B and G to A and F#.
 */
const daylightChords = "G | D/F# | Em | C | G/B | C | G/D D7 | G";
/**
 * Starts each bar on the bass of its chord and keeps D3 below both G/D and D7. Chords changed
 * above need new pitches here, while the timpani's `b` follows by itself.
 */
const daylightBass = `G2:3 G2:2 G2:1 | F#2:3 F#2:2 F#2:1 | E2:3 E2:2 G2:1 | C3:3 C3:2 C3:1 |
  B2:3 B2:2 G2:1 | C3:3 C3:2 C3:1 | D3:3 D3 | G2:3 D3:2 G2:1`;
/**
 * Stays at or below D5, the lowest note of `daylight`, so the trumpet does not cover the violins.
 * In the seventh bar its C5 is the seventh of D7 and falls to B4 over the last G.
 */
const daylightUnder = `B4:3 D5 | D5:6 | B4:6 | C5:3 G4 | D5:3 B4 | G4:3 C5 | B4:3 C5 | B4:5 -:1`;

/**
 * A line break counts as a mere space, so the `|` at the end of the first line is needed: without
 * it two bars would become one of 12 beats and be refused.
 */
const triumph = `B4:2 B4:1 E5:2 F#5:1 | F#5:3 D5 | E5:2 E5:1 G5:2 E5:1 | D5:3 B4 |
  C5:2 C5:1 E5:2 C5:1 | B4:2 D5:1 G5:3 | E5:2 F#5:1 G5:2 E5:1 | F#5:2 E5:1 D5:2 -:1`;
/**
 * Basses and timpani take their notes from here through `b`, so G/B sounds as B2, the first B from
 * E2 up.
 */
const triumphChords = "Em | D | C | G/B | Am | G/B | C | D";

/** Between two shouts of joy, a thought for the night. */
const stillness = `G4:3 C5 | D5:5 B4:1 | C5:3 E5 | B4:5 -:1 | E5:3 G5 | D5:3 G5 | G5:3 E5 | F#5:5 -:1`;
/**
 * With `b:6` the slashes make a line for the basses: C3 B2 A2 G2, then C3 B2 C#3 D3. A chord
 * without its slash would break these steps, though the celesta would play the same notes.
 */
const stillChords = "C | G/B | Am7 | Em/G | C | G/B | A7/C# | D";

/** @type {import("../perform.js").Piece} */
export default {
  tempo: 174,
  beats: 6,
  volume: 0.25,
  voices: {
    harp: { instrument: "Harp", level: -2, pan: 82, room: 70, range: ["G2", "G5"], touch: "ringing" },
    celesta: { instrument: "Celesta", level: 1, pan: 46, room: 75, range: ["C4", "C6"], touch: "ringing" },
    flute: { instrument: "Flute", level: 1, pan: 72, room: 75, range: ["G4", "G5"], touch: "sung" },
    horns: { instrument: "French Horns", level: 0, pan: 76, room: 80, range: ["D4", "D5"], touch: "sung" },
    trumpet: { instrument: "Trumpet", level: -2, pan: 70, room: 85, range: ["G4", "G5"], touch: "sung" },
    violins: { instrument: "Violins Fast", level: 3, pan: 38, room: 75, range: ["D5", "C6"], touch: "sung" },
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
    [
      {
        chords: "G | C/G | G | C/G | Em | C | Am7 | D",
        harp: light,
        strings: "x:6",
        horns: "-:6 | -:6 | -:6 | -:6 | -:6 | E4:2 G4:1 C5:3 | C5:6 | A4:5 -:1",
      },
      0.85,
    ],
    [{ chords: morningChords, harp: light, horns: morning, strings: "x:6" }, 0.9],
    [
      {
        chords: daylightChords,
        harp: light,
        violins: daylight,
        strings: "x:6",
        basses: daylightBass,
      },
      0.95,
    ],
    [
      {
        chords: triumphChords,
        trumpet: triumph,
        bows: drive,
        strings: "x:6",
        basses: "b:3 b:2 b:1",
        timpani: "b:3 b:2 b:1",
      },
      1,
    ],
    [
      {
        chords: daylightChords,
        violins: daylight,
        horns: daylightBelow,
        bows: drive,
        basses: daylightBass,
        timpani: "b:6 | b:3 b",
      },
      1.05,
    ],
    [{ chords: stillChords, celesta: glitter, flute: stillness, strings: "x:6", basses: "b:6" }, 0.85],
    [
      {
        chords: triumphChords,
        trumpet: triumph,
        strings: "x:6",
        bows: drive,
        harp: light,
        basses: "b:3 b:2 b:1",
        timpani: "b:3 b:2 b:1",
      },
      1.05,
    ],
    [
      {
        chords: daylightChords,
        violins: daylight,
        horns: daylightBelow,
        trumpet: daylightUnder,
        bows: drive,
        strings: "x:6",
        basses: daylightBass,
        timpani: "b:3 b:2 b:1",
      },
      1.1,
    ],
    [
      {
        chords: "C/G | G | C/G | G | Em | C | Am7 | Dsus4 D",
        harp: light,
        flute: "E5:3 G5 | D5:6 | E5:3 C5 | B4:6 | G4:2 B4:1 E5:3 | E5:3 C5 | C5:6 | D5:5 -:1",
        strings: "x:6",
      },
      0.8,
    ],
  ],
};
