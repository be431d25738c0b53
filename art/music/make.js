import { once } from "node:events";
import { writeFileSync } from "node:fs";
import { isMainThread, Worker, workerData } from "node:worker_threads";
import { assetFolder, fingerprintOfFiles, makeChanged } from "../changed.js";
import { loudnessOfPiece } from "../loudness.js";
import { mp3 } from "../mp3.js";
import { rate } from "../sounds/synth.js";
import { files } from "./files.js";
import { record } from "./record.js";

/** How loud a tune is heard, after the volume at which the game plays it. */
const heard = -31;
/** The game's player relies on this to go round without a seam. */
const repeatedSeconds = 0.3;
const kilobits = 112;

if (isMainThread) await makeAll();
else await makePiece(workerData);

async function makeAll() {
  const players = ["make", "notation", "perform", "record"].map((name) => `art/music/${name}.js`);
  const shared = [...players, "art/loudness.js", "art/mp3.js", "art/sounds/synth.js"];
  const wanted = Object.entries(files).map(([file, piece]) => {
    return [file, fingerprintOfFiles(`art/music/pieces/${piece}.js`, ...shared)];
  });
  await makeChanged("music", Object.fromEntries(wanted), (changed) =>
    Promise.all(
      changed.map((file) => once(new Worker(new URL(import.meta.url), { workerData: file }), "exit")),
    ),
  );
}

/** @param {string} file */
async function makePiece(file) {
  const { default: piece } = await import(`./pieces/${files[file]}.js`);
  const channels = await record(piece);
  const gain = 10 ** ((heard - 20 * Math.log10(piece.volume) - loudnessOfPiece(channels)) / 20);
  const overlap = repeatedSeconds * rate;
  const finished = channels.map((channel) => {
    const round = new Float32Array(channel.length + 2 * overlap);
    round.set(channel.subarray(-overlap));
    round.set(channel, overlap);
    round.set(channel.subarray(0, overlap), overlap + channel.length);
    return round.map((sample) => limited(sample * gain));
  });
  writeFileSync(`${assetFolder}/${file}`, await mp3(finished, kilobits));
}

/** Rounds off the few peaks that would be cut. @param {number} sample */
function limited(sample) {
  const soft = 0.8;
  const over = Math.abs(sample) - soft;
  return over <= 0 ? sample : Math.sign(sample) * (soft + (0.98 - soft) * Math.tanh(over / (0.98 - soft)));
}
