/** How the game's things sound when they are struck, torn, thrown and stirred. */
import { decay, dice, filtered, layer, mix, noise, shaped, struck, swell, tone } from "./synth.js";

/** Wood: a dry knock whose pitches fade within a tenth of a second. */
export function wood(pitch = 320, seconds = 0.16, seed = 1) {
  const knock = shaped(filtered("band", noise(0.05, seed), pitch * 4.2, 0.8), decay(0.0005, 0.03));
  const body = struck(
    [pitch, 1, seconds],
    [pitch * 1.58, 0.6, seconds * 0.8],
    [pitch * 2.41, 0.45, seconds * 0.6],
    [pitch * 3.92, 0.25, seconds * 0.4],
  );
  return mix([0, 0.5, body], [0, 1.6, knock]);
}

/** Metal: many pitches that don't agree and ring on. */
export function metal(pitch = 1800, seconds = 0.5, seed = 1) {
  const ring = struck(
    [pitch, 1, seconds],
    [pitch * 1.003, 0.7, seconds * 0.9],
    [pitch * 1.83, 0.7, seconds * 0.7],
    [pitch * 2.57, 0.5, seconds * 0.5],
    [pitch * 3.42, 0.35, seconds * 0.35],
    [pitch * 4.61, 0.2, seconds * 0.2],
  );
  const contact = shaped(filtered("high", noise(0.02, seed), 3000), decay(0.0003, 0.012));
  return mix([0, 0.35, ring], [0, 0.8, contact]);
}

/** A small bar as in a glockenspiel, for everything that shall please. */
export function chime(pitch = 1000, seconds = 0.8) {
  return struck(
    [pitch, 1, seconds],
    [pitch * 2.756, 0.22, seconds * 0.35],
    [pitch * 5.404, 0.08, seconds * 0.15],
    [pitch / 2, 0.12, seconds * 0.6],
  );
}

/** Something soft and heavy: the pitch drops as it gives way. */
export function thump(pitch = 110, seconds = 0.18, seed = 1) {
  const body = tone(
    seconds * 1.2,
    (time) => pitch * (0.55 + 0.9 * Math.exp(-time * 38)),
    decay(0.002, seconds),
  );
  const slap = shaped(filtered("low", noise(0.06, seed), 900), decay(0.001, 0.045));
  return mix([0, 1, body], [0, 1.1, slap]);
}

/** Air that something quick passes through. */
export function whoosh(seconds = 0.25, from = 500, to = 1800, seed = 1) {
  const pitch = (/** @type {number} */ time) => from * (to / from) ** (time / seconds);
  return shaped(filtered("band", noise(seconds, seed), pitch, 1.6), swell(seconds, 0.55));
}

/** A bubble that rises and closes: its pitch goes up as it shrinks. */
export function bubble(pitch = 500, seconds = 0.09) {
  return tone(seconds * 1.3, (time) => pitch * (1 + (time / seconds) * 0.9), decay(0.006, seconds));
}

/** Many small pieces falling, each with a click of its own. */
export function crumbs(seconds = 0.3, count = 14, pitch = 2500, seed = 1) {
  const roll = dice(seed);
  return mix(
    ...Array.from({ length: count }, () => {
      const at = seconds * roll() ** 1.6;
      const own = pitch * (0.6 + roll());
      const click = struck([own, 1, 0.018], [own * 1.7, 0.6, 0.011]);
      return layer(at, (0.2 + 0.8 * roll()) * (1 - (0.7 * at) / seconds), click);
    }),
  );
}

/** Water thrown up and falling back. */
export function splash(seconds = 0.5, pitch = 1500, seed = 1) {
  const spray = filtered(
    "band",
    noise(seconds, seed),
    (time) => pitch * (1 + 1.2 * Math.exp(-time * 9)),
    0.6,
  );
  const roll = dice(seed + 7);
  const drops = Array.from({ length: 9 }, () => {
    const at = 0.06 + roll() * seconds * 0.8;
    return layer(at, 0.25 * (1 - at / seconds) + 0.05, bubble(500 + 900 * roll(), 0.05));
  });
  return mix([0, 1, shaped(spray, decay(0.012, seconds))], ...drops);
}

/** One stroke over a surface: a saw's teeth, a file, a needle through leather. */
export function stroke(seconds = 0.2, pitch = 2200, teeth = 70, seed = 1) {
  const rasp = filtered("band", noise(seconds, seed), (time) => pitch * (0.8 + (0.5 * time) / seconds), 1.1);
  const shape = swell(seconds, 0.4);
  return shaped(
    rasp,
    (time) => shape(time) * (0.35 + 0.65 * (0.5 + 0.5 * Math.sin(2 * Math.PI * teeth * time)) ** 2),
  );
}

/** @param {(pitch: number, seconds: number) => Float32Array} note @param {number} step @param {number} last @param {number[]} pitches */
export function tune(note, step, last, pitches) {
  return mix(
    ...pitches.map((pitch, index) => {
      const seconds = index === pitches.length - 1 ? last : last * 0.6;
      return layer(index * step, 1, note(pitch, seconds));
    }),
  );
}

/** A marimba with a little brass in it. @param {number} pitch @param {number} seconds */
export function brightNote(pitch, seconds) {
  const shape = decay(0.012, seconds);
  const warmth = tone(
    seconds,
    () => pitch,
    (time) => shape(time) * 0.35,
  );
  const brass = tone(
    seconds,
    () => pitch * 2,
    (time) => shape(time) * 0.14 * Math.min(1, time * 16),
  );
  return mix(
    [0, 0.6, chime(pitch, seconds)],
    [0, 1, warmth],
    [0, 1, brass],
    [0, 0.15, chime(pitch * 2, seconds * 0.7)],
  );
}

/** @param {number} pitch @param {number} seconds */
export function dullNote(pitch, seconds) {
  return struck([pitch, 1, seconds], [pitch * 2, 0.25, seconds * 0.5], [pitch * 3.93, 0.2, seconds * 0.15]);
}

/** Two close pitches that beat against each other, as in glass. @param {number} pitch @param {number} seconds */
export function shimmer(pitch, seconds) {
  const shape = decay(0.03, seconds);
  return mix(
    [0, 0.6, tone(seconds, () => pitch, shape)],
    [0, 0.6, tone(seconds, () => pitch * 1.006, shape)],
    [0, 0.15, tone(seconds, () => pitch * 3.01, shape)],
  );
}

/** @param {number} pitch @param {number} seconds */
export function coin(pitch, seconds) {
  return struck(
    [pitch, 1, seconds],
    [pitch * 1.007, 0.8, seconds],
    [pitch * 1.52, 0.5, seconds * 0.7],
    [pitch * 2.31, 0.35, seconds * 0.4],
  );
}

/** @param {number} pitch @param {number} seconds @param {number} seed */
export function anvil(pitch, seconds, seed) {
  return mix([0, 1, metal(pitch, seconds, seed)], [0, 0.5, thump(210, 0.07, seed + 100)]);
}

/** Leaves that brush past one another. @param {number} seconds @param {number} pitch @param {number} seed */
export function rustle(seconds, pitch, seed) {
  const roll = dice(seed + 200);
  const leaves = Array.from({ length: 7 }, () => {
    const own = 0.035 + 0.05 * roll();
    const leaf = filtered(
      "band",
      noise(own, seed + Math.floor(roll() * 999)),
      pitch * (0.7 + 0.7 * roll()),
      0.9,
    );
    return layer(roll() * (seconds - own), 0.5 + 0.5 * roll(), shaped(leaf, swell(own, 0.3)));
  });
  return mix(...leaves);
}

/** Steam over hot iron. @param {number} seconds @param {number} seed */
export function hiss(seconds, seed) {
  return filtered("high", noise(seconds, seed), 3500);
}

/** Fat in a hot pan: a hiss full of small bursts. @param {number} seconds @param {number} seed */
export function sizzle(seconds, seed) {
  const shape = swell(seconds, 0.18);
  const roll = dice(seed + 300);
  let burst = 0;
  const fat = shaped(filtered("band", noise(seconds, seed), 5200, 0.6), (time) => {
    burst = roll() < 0.0011 ? 0.5 + roll() : burst * 0.9985;
    return shape(time) * (0.35 + burst);
  });
  return mix([0, 1, fat], [0.03, 0.25, shaped(crumbs(seconds * 0.8, 26, 2600, seed + 1), shape)]);
}

/** A hinge that sticks and slips. @param {number} seconds @param {number} seed */
export function creak(seconds, seed) {
  const roll = dice(seed);
  /** @type {ReturnType<typeof layer>[]} */
  const slips = [];
  for (let at = 0; at < seconds; at += 0.008 + 0.006 * (1 - at / seconds) + 0.002 * roll()) {
    const pitch = 480 + (420 * at) / seconds;
    slips.push([
      at,
      0.25 + 0.35 * roll(),
      struck([pitch, 1, 0.03], [pitch * 2.2, 0.6, 0.02], [pitch * 3.7, 0.3, 0.012]),
    ]);
  }
  return shaped(mix(...slips), swell(seconds + 0.03, 0.45));
}
