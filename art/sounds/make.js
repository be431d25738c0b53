import { basename } from "node:path";
import { fingerprintOfFiles, makeChanged } from "../changed.js";
import { loudnessOfEffect, peakOf } from "../loudness.js";
import { mp3 } from "../mp3.js";
import { effects } from "./effects.js";
import { filtered, inRoom, rate } from "./synth.js";

/** How loud an effect is heard, after the volume at which the game plays it. */
const heard = -29;
const highestPeak = 0.9;

const sources = ["effects", "make", "materials", "synth"].map((name) => `art/sounds/${name}.js`);
const version = fingerprintOfFiles(...sources, "art/loudness.js", "art/mp3.js");
const wanted = Object.fromEntries(Object.keys(effects).map((file) => [`audio/${file}`, version]));

await makeChanged("sounds", wanted, async (files, keep) => {
  for (const file of files) keep(file, await mp3([finished(basename(file))], 64));
});

/** @param {string} name */
function finished(name) {
  const { volume, accent = 0, make } = /** @type {typeof effects[string]} */ (effects[name]);
  // What lies below this no phone can play; it would only take room from the rest.
  const samples = trimmed(filtered("high", inRoom(make()), 110));
  const wantedLoudness = heard + accent - 20 * Math.log10(volume);
  const gain = 10 ** ((wantedLoudness - loudnessOfEffect(samples)) / 20);
  const loud = samples.map((sample) => sample * gain);
  const peak = peakOf(loud);
  if (process.env.VERBOSE) console.log(name, (loud.length / rate).toFixed(2), peak.toFixed(2));
  // Only the tips of the hardest blows are rounded off.
  return peak > highestPeak ? loud.map((sample) => highestPeak * Math.tanh(sample / highestPeak)) : loud;
}

/** Without the end that nobody hears. @param {Float32Array} samples */
function trimmed(samples) {
  const audible = peakOf(samples) / 1000;
  const end = samples.findLastIndex((sample) => Math.abs(sample) > audible);
  const fade = 0.02 * rate;
  return samples.slice(0, end).map((sample, index) => sample * Math.min(1, (end - index) / fade));
}
