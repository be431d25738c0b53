import { rmSync } from "node:fs";
import { performance } from "node:perf_hooks";
import { loadGameModules } from "./modules.js";

const day = 24 * 60 * 60 * 1000;
const rounds = 5;

const { names, output } = await loadGameModules();
rmSync(output);
const game = /** @type {any} */ (names);

/** What the player left running before going away. */
const absences = {
  "24 hours of Hemlock away": () => game.setActiveSpot(game.spotForId(game.hemlockSpot)),
};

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
 * @param {string} what
 * @param {number} millis
 */
function tell(what, millis) {
  console.log(`${what}: ${millis.toFixed(1)} ms`);
}

tell(
  "Start-up without a screen",
  await median(async () => {
    const started = performance.now();
    await game.openGame(game.memoryDevice());
    return performance.now() - started;
  }),
);

for (const [what, start] of Object.entries(absences)) {
  const millis = await median(async () => {
    const phone = game.memoryDevice();
    await game.openGame(phone);
    game.startPlaying();
    start();
    game.stopPlaying();
    phone.time.sleep(day);
    const started = performance.now();
    game.startPlaying();
    await game.everythingWritten();
    const taken = performance.now() - started;
    game.stopPlaying();
    return taken;
  });
  tell(what, millis);
}
process.exit();
