/** How the game's things sound when they are struck, torn, thrown and stirred. */
import { decay, dice, filtered, mix, noise, shaped, struck, swell, tone } from "./synth.js";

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
      return /** @type {[number, number, Float32Array]} */ ([
        at,
        (0.2 + 0.8 * roll()) * (1 - (0.7 * at) / seconds),
        click,
      ]);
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
    return /** @type {[number, number, Float32Array]} */ ([
      at,
      0.25 * (1 - at / seconds) + 0.05,
      bubble(500 + 900 * roll(), 0.05),
    ]);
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
