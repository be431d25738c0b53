/*
 * Measures how long the game takes to start and to catch up after an absence, and fails if a limit
 * is passed. Processor time is taken here without a screen; with the argument "phone", waits and
 * tasks on a slow phone are checked too. A broken limit only marks the run as failed, so the
 * remaining measurements are still printed.
 */
import { absences } from "./bench/absences.js";
import { measureOnPhone } from "./bench/slowPhone.js";
import { longestWaitOfTap } from "./bench/taps.js";
import { loadGameModules } from "./modules.js";

const hour = 60 * 60 * 1000;
/**
 * An odd number, so that there is a single middle round.
 */
const rounds = 7;
/**
 * These limits are in milliseconds, like the results they are compared with.
 */
const longestReturn = 3000;
const longestFirstStart = 3000;
const longestLaterStart = 2000;
const longestTaskAtRest = 50;

const game = /** @type {any} */ (await loadGameModules());

/**
 * The processor's time for some work, in milliseconds: what else the machine does hardly changes it.
 * @param {() => Promise<unknown>} work
 */
async function timeOf(work) {
  const before = process.cpuUsage();
  await work();
  const { user, system } = process.cpuUsage(before);
  // cpuUsage counts microseconds: 30000 of user and 12000 of system time make 42 ms.
  return (user + system) / 1000;
}

/**
 * The middle of several rounds, in milliseconds.
 * @param {() => Promise<number>} round
 */
async function median(round) {
  // Rounds run one after another, as the processor's time is counted for the whole process.
  // Sorting needs the comparison, since numbers would otherwise be ordered as text; of seven,
  // index 3 is taken.
  const times = [];
  for (let count = 0; count < rounds; count += 1) times.push(await round());
  return times.sort((one, other) => one - other)[Math.floor(rounds / 2)] ?? 0;
}

/**
 * @param {(game: any) => void} start
 * @param {number} away
 */
async function timeAway(start, away) {
  // Each round gets a new device, so nothing saved by the last one carries over.
  const phone = game.memoryDevice();
  await game.openGame(phone);
  game.startPlaying();
  start(game);
  game.stopPlaying();
  phone.time.sleep(away);
  // Only the return is timed, up to the last write; the preparation above is not.
  const taken = await timeOf(() => {
    game.startPlaying();
    return game.everythingWritten();
  });
  // An activity that ended early would make the absence look cheaper than it is.
  if (!game.activeSpot()) throw new Error("The activity didn't last.");
  game.stopPlaying();
  return taken;
}

const startUp = await median(() => timeOf(() => game.openGame(game.memoryDevice())));
console.log(`Start-up without a screen: ${startUp.toFixed(1)} ms`);

for (const [what, { longest, start }] of Object.entries(absences)) {
  // Half a day serves as a yardstick: 200 ms for it and 400 ms for the day print 2.0, so time
  // grows evenly with the absence.
  const halfDay = await median(() => timeAway(start, 12 * hour));
  const day = await median(() => timeAway(start, 24 * hour));
  console.log(
    `24 hours of ${what}: ${day.toFixed(0)} ms, ${(day / halfDay).toFixed(1)} times as long as 12 hours`,
  );
  if (day > longest) fail(longest);
}

if (process.argv.includes("phone")) {
  const { taps, trading, startOver, returns } = await measureOnPhone(absences);
  console.log("On a slow phone:");
  report("the first start", taps.firstStart, longestFirstStart);
  report("a later start", taps.laterStart, longestLaterStart);
  for (const [button, wait] of Object.entries(taps.firstTaps)) {
    report(`the first tap on "${button}"`, wait, longestWaitOfTap);
  }
  // Sorts the longest wait first; the default covers a run without later taps.
  const [slowest = ["", 0]] = Object.entries(taps.laterTaps).sort(([, one], [, other]) => other - one);
  report(`the slowest of all later taps, on "${slowest[0]}"`, slowest[1], longestWaitOfTap);
  report("the longest task between taps", taps.longestTask, longestTaskAtRest);
  for (const [button, wait] of Object.entries(trading.waits)) {
    report(`with full bags and a fight, a tap on "${button}"`, wait, longestWaitOfTap);
  }
  report("the longest task while an amount button is held", trading.longestTask, longestTaskAtRest);
  report(
    "with full bags and a fight, the stacks to choose for the next run",
    startOver.wait,
    longestWaitOfTap,
  );
  report("the longest task while they are on show", startOver.longestTask, longestTaskAtRest);
  for (const [what, { taken, longestWait }] of returns) {
    report(
      `24 hours of ${what}, where a tap waits ${longestWait.toFixed(0)} ms at most`,
      taken,
      longestReturn,
    );
  }
}
// Called without a code, so it keeps the exitCode that fail may have set.
process.exit();

/**
 * @param {string} what
 * @param {number} taken
 * @param {number} longest
 */
function report(what, taken, longest) {
  console.log(`${taken.toFixed(0).padStart(6)} ms: ${what}`);
  if (taken > longest) fail(longest);
}

/** @param {number} longest */
function fail(longest) {
  console.error(`That is more than ${longest} ms.`);
  process.exitCode = 1;
}
