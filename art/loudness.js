/** Loudness as people hear it, by the measure that broadcasters use (ITU-R BS.1770). */

/** @param {Float32Array} samples @param {number[]} b @param {number[]} a */
function biquad(samples, [b0 = 0, b1 = 0, b2 = 0], [, a1 = 0, a2 = 0]) {
  let [x1, x2, y1, y2] = [0, 0, 0, 0];
  return samples.map((x) => {
    const y = b0 * x + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
    [x2, x1, y2, y1] = [x1, x, y1, y];
    return y;
  });
}

/** Ears and head favour the treble and hardly hear the deepest bass. @param {Float32Array} samples at 44,100 a second */
function asHeard(samples) {
  const treble = biquad(samples, [1.5308412, -2.6509799, 1.169079], [1, -1.6636551, 0.7125954]);
  return biquad(treble, [1, -2, 1], [1, -1.9891696, 0.989199]);
}

/** @param {Float32Array[]} channels @param {number} seconds @param {number} step */
function powers(channels, seconds, step) {
  const heard = channels.map(asHeard);
  const length = /** @type {Float32Array} */ (heard[0]).length;
  const size = Math.round(seconds * 44_100);
  const found = [];
  for (let start = 0; start === 0 || start + size <= length; start += Math.round(step * 44_100)) {
    let sum = 0;
    for (const channel of heard)
      for (const sample of channel.subarray(start, start + size)) sum += sample * sample;
    found.push(sum / size);
  }
  return found;
}

/** @param {number} power */
const decibels = (power) => -0.691 + 10 * Math.log10(power + 1e-12);
/** @param {number[]} values */
const mean = (values) => values.reduce((sum, value) => sum + value, 0) / values.length;

/** How loud a whole piece is; quiet moments don't count. @param {Float32Array[]} channels */
export function loudnessOfPiece(channels) {
  const audible = powers(channels, 0.4, 0.1).filter((power) => decibels(power) > -70);
  const floor = decibels(mean(audible)) - 10;
  return decibels(mean(audible.filter((power) => decibels(power) > floor)));
}

/** How loud a short sound is at its loudest. @param {Float32Array} samples */
export function loudnessOfEffect(samples) {
  return decibels(Math.max(...powers([samples], 0.2, 0.02)));
}

/** @param {Float32Array[]} channels */
export function peakOf(...channels) {
  let peak = 0;
  for (const channel of channels) for (const sample of channel) peak = Math.max(peak, Math.abs(sample));
  return peak;
}
