import { once } from "node:events";
import { isMainThread, parentPort, Worker, workerData } from "node:worker_threads";
import { fingerprintOfFiles, makeChanged } from "../changed.js";
import { loudnessOfPiece } from "../loudness.js";
import { mp3 } from "../mp3.js";
import { rate } from "../sounds/synth.js";
import { files } from "./files.js";
import { perform } from "./perform.js";
import { record } from "./record.js";

/** How loud a tune is heard, after the volume at which the game plays it. */
const heard = -31;
/** The game's player relies on these to join the files of a tune without a seam. */
const partSeconds = 2.5;
const marginSeconds = 0.2;
const kilobits = 112;

if (isMainThread) await makeAll();
else await makePiece(workerData);

async function makeAll() {
  const players = ["make", "notation", "perform", "record"].map((name) => `art/music/${name}.js`);
  const shared = [...players, "art/loudness.js", "art/mp3.js", "art/sounds/synth.js"];
  const wanted = await Promise.all(
    Object.entries(files).map(async ([file, name]) => {
      const { default: piece } = await import(`./pieces/${name}.js`);
      const parts = Math.ceil(Math.round(perform(piece).seconds) / partSeconds);
      const made = fingerprintOfFiles(`art/music/pieces/${name}.js`, ...shared);
      return Array.from({ length: parts }, (_, part) => [partOf(file, part), made]);
    }),
  );
  await makeChanged("music", Object.fromEntries(wanted.flat()), (changed, keep) => {
    const tunes = Object.keys(files).filter((file) => changed.some((part) => part.startsWith(nameOf(file))));
    return Promise.all(
      tunes.map((file) => {
        const worker = new Worker(new URL(import.meta.url), { workerData: file });
        worker.on("message", ([part, sound]) => keep(part, sound));
        return once(worker, "exit");
      }),
    );
  });
}

/** @param {string} file */
function nameOf(file) {
  return file.replace(".mp3", "_");
}

/** @param {string} file @param {number} part */
function partOf(file, part) {
  return `${nameOf(file)}${part}.mp3`;
}

/** @param {string} file */
async function makePiece(file) {
  const { default: piece } = await import(`./pieces/${files[file]}.js`);
  const channels = await record(piece);
  const gain = 10 ** ((heard - 20 * Math.log10(piece.volume) - loudnessOfPiece(channels)) / 20);
  const finished = channels.map((channel) => channel.map((sample) => limited(sample * gain)));
  const { length } = finished[0] ?? [];
  const [partLength, margin] = [partSeconds * rate, marginSeconds * rate];
  for (let start = 0; start < length; start += partLength) {
    const end = Math.min(start + partLength, length);
    const part = finished.map((channel) => goingRound(channel, start - margin, end + margin));
    parentPort?.postMessage([partOf(file, start / partLength), await mp3(part, kilobits)]);
  }
}

/**
 * Before the start of a tune its end is heard, and after its end the start.
 * @param {Float32Array} tune
 * @param {number} start
 * @param {number} end
 */
function goingRound(tune, start, end) {
  return Float32Array.from(
    { length: end - start },
    (_, index) => tune.at((start + index) % tune.length) ?? 0,
  );
}

/** Rounds off the few peaks that would be cut. @param {number} sample */
function limited(sample) {
  const soft = 0.8;
  const over = Math.abs(sample) - soft;
  return over <= 0 ? sample : Math.sign(sample) * (soft + (0.98 - soft) * Math.tanh(over / (0.98 - soft)));
}
