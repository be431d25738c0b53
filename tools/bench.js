/** How long it takes to start, and to work out a day away. Fails when a day takes longer than it may. */
import { rmSync } from "node:fs";
import { performance } from "node:perf_hooks";
import { absences } from "./absences.js";
import { loadGameModules } from "./modules.js";

const hour = 60 * 60 * 1000;
const rounds = 7;

const { names, output } = await loadGameModules();
rmSync(output);
const game = /** @type {any} */ (names);

/**
 * The middle of several rounds, in milliseconds.
 * @param {() => Promise<number>} round
 */
async function median(round) {
  const times = [];
  for (let count = 0; count < rounds; count += 1) times.push(await round());
  return times.sort((one, other) => one - other)[Math.floor(rounds / 2)] ?? 0;
}

/**
 * @param {(game: any) => void} start
 * @param {number} away
 */
async function timeAway(start, away) {
  const phone = game.memoryDevice();
  await game.openGame(phone);
  game.startPlaying();
  start(game);
  game.stopPlaying();
  phone.time.sleep(away);
  const started = performance.now();
  game.startPlaying();
  await game.everythingWritten();
  const taken = performance.now() - started;
  if (!game.activeSpot()) throw new Error("The activity didn't last.");
  game.stopPlaying();
  return taken;
}

const startUp = await median(async () => {
  const started = performance.now();
  await game.openGame(game.memoryDevice());
  return performance.now() - started;
});
console.log(`Start-up without a screen: ${startUp.toFixed(1)} ms`);

for (const [what, { longest, start }] of Object.entries(absences)) {
  const halfDay = await median(() => timeAway(start, 12 * hour));
  const day = await median(() => timeAway(start, 24 * hour));
  console.log(
    `24 hours of ${what}: ${day.toFixed(0)} ms, ${(day / halfDay).toFixed(1)} times as long as 12 hours`,
  );
  if (day > longest) {
    console.error(`That is more than ${longest} ms.`);
    process.exitCode = 1;
  }
}
process.exit();
