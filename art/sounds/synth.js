/** Small building blocks of sounds. A signal is a list of samples. */
export const rate = 44_100;

/** @param {number} seconds @param {(time: number, index: number) => number} sample */
export function signal(seconds, sample) {
  const samples = new Float32Array(Math.round(seconds * rate));
  for (let index = 0; index < samples.length; index++) samples[index] = sample(index / rate, index);
  return samples;
}

/** The same seed gives the same noise, so a sound comes out alike on every machine. @param {number} seed */
export function dice(seed) {
  let state = seed * 2654435761;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let value = Math.imul(state ^ (state >>> 15), 1 | state);
    value = (value + Math.imul(value ^ (value >>> 7), 61 | value)) ^ value;
    return ((value ^ (value >>> 14)) >>> 0) / 4294967296;
  };
}

/** @param {number} seconds @param {number} seed */
export function noise(seconds, seed) {
  const roll = dice(seed);
  return signal(seconds, () => roll() * 2 - 1);
}

/**
 * A tone whose pitch may slide; `shape` is the loudness at each moment.
 * @param {number} seconds @param {(time: number) => number} pitch @param {(time: number) => number} shape
 */
export function tone(seconds, pitch, shape) {
  let phase = 0;
  return signal(seconds, (time) => {
    phase += (2 * Math.PI * pitch(time)) / rate;
    return Math.sin(phase) * shape(time);
  });
}

/**
 * Whatever is struck rings in several pitches, each dying away in its own time.
 * @param {[pitch: number, gain: number, seconds: number][]} parts `seconds` until a part has lost 60 dB
 */
export function struck(...parts) {
  const longest = Math.max(...parts.map((part) => part[2]));
  return signal(longest, (time) => {
    const attack = Math.min(1, time / 0.0008);
    return parts.reduce(
      (sum, [pitch, gain, seconds]) =>
        sum + Math.sin(2 * Math.PI * pitch * time) * gain * attack * 10 ** ((-3 * time) / seconds),
      0,
    );
  });
}

/** A loudness that rises for `attack` seconds and loses 60 dB in `fall`. @param {number} attack @param {number} fall */
export function decay(attack, fall) {
  return (/** @type {number} */ time) =>
    time < attack ? time / attack : 10 ** ((-3 * (time - attack)) / fall);
}

/** A loudness that swells and fades within `seconds`. @param {number} seconds @param {number} peak where, 0 to 1 */
export function swell(seconds, peak = 0.5) {
  return (/** @type {number} */ time) => {
    const place = Math.min(1, time / seconds) ** (Math.log(0.5) / Math.log(peak));
    return Math.sin(Math.PI * place) ** 2;
  };
}

/** @param {Float32Array} samples @param {(time: number) => number} shape */
export function shaped(samples, shape) {
  return samples.map((sample, index) => sample * shape(index / rate));
}

/**
 * @param {"low" | "high" | "band"} kind @param {Float32Array} samples
 * @param {number | ((time: number) => number)} pitch @param {number} q
 */
export function filtered(kind, samples, pitch, q = 0.7) {
  const pitchAt = typeof pitch === "number" ? () => pitch : pitch;
  // Two running sums that stay stable while the pitch moves.
  let low = 0;
  let band = 0;
  return samples.map((sample, index) => {
    const g = Math.tan((Math.PI * Math.min(pitchAt(index / rate), rate * 0.45)) / rate);
    const high = (sample - (1 / q + g) * band - low) / (1 + g / q + g * g);
    const nextBand = band + g * high;
    const nextLow = low + g * nextBand;
    band = nextBand + g * high;
    low = nextLow + g * nextBand;
    return { low: nextLow, high, band: nextBand / q }[kind];
  });
}

/**
 * One of the signals that `mix` lays over one another.
 * @param {number} at
 * @param {number} gain
 * @param {Float32Array} samples
 * @returns {[at: number, gain: number, samples: Float32Array]}
 */
export function layer(at, gain, samples) {
  return [at, gain, samples];
}

/** @param {[at: number, gain: number, samples: Float32Array][]} layers */
export function mix(...layers) {
  const length = Math.max(...layers.map(([at, , samples]) => Math.round(at * rate) + samples.length));
  const sum = new Float32Array(length);
  for (const [at, gain, samples] of layers) {
    const start = Math.round(at * rate);
    for (let index = 0; index < samples.length; index++) {
      sum[start + index] =
        /** @type {number} */ (sum[start + index]) + gain * /** @type {number} */ (samples[index]);
    }
  }
  return sum;
}

/** Sets a dry sound into a small room, so that all seem to happen in one place. @param {Float32Array} dry */
export function inRoom(dry, wet = 0.12, seconds = 0.35) {
  const tail = Math.round(seconds * rate);
  const padded = new Float32Array(dry.length + tail);
  padded.set(dry);
  const room = new Float32Array(padded.length);
  for (const delay of [1117, 1373, 1693, 1999]) {
    const kept = 10 ** ((-3 * delay) / rate / seconds);
    const line = new Float32Array(padded.length);
    let dull = 0;
    for (let index = delay; index < line.length; index++) {
      const echo =
        /** @type {number} */ (line[index - delay]) * kept + /** @type {number} */ (padded[index - delay]);
      dull += (echo - dull) * 0.45;
      line[index] = dull;
      room[index] = /** @type {number} */ (room[index]) + dull / 2;
    }
  }
  return padded.map((sample, index) => sample + /** @type {number} */ (room[index]) * wet);
}
