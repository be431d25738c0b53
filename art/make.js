/**
 * Makes what the game shows and plays: `npm run art`, and by itself before each build.
 * Every maker writes below `public/assets`, which is never committed, and makes only what has changed.
 */
import { spawn } from "node:child_process";
import { existsSync, mkdirSync, rmSync, statSync, writeFileSync } from "node:fs";
import { setTimeout as pause } from "node:timers/promises";

const makers = ["art/pictures/make.js", "art/signs/make.js", "art/sounds/make.js", "art/music/make.js"];
const lock = ".cache/art/lock";
/** Whoever holds the lock writes it anew so often. Their process id would not tell: in a container others soon have it. */
const holdEveryMillis = 500;

// Two builds at once would make everything twice, each into the other's files.
mkdirSync(".cache/art", { recursive: true });
while (!takeLock()) await pause(holdEveryMillis);
const holding = setInterval(() => writeFileSync(lock, "held"), holdEveryMillis);
const codes = await Promise.all(makers.filter(existsSync).map(run));
clearInterval(holding);
rmSync(lock, { force: true });
process.exit(codes.every((code) => code === 0) ? 0 : 1);

function takeLock() {
  try {
    writeFileSync(lock, "held", { flag: "wx" });
    return true;
  } catch {
    if (Date.now() - lastHeld() > 10 * holdEveryMillis) rmSync(lock, { force: true });
    return false;
  }
}

function lastHeld() {
  return statSync(lock, { throwIfNoEntry: false })?.mtimeMs ?? Date.now();
}

/** @param {string} maker */
function run(maker) {
  return new Promise((done) => {
    spawn(process.execPath, [maker], { stdio: "inherit" }).on("close", done);
  });
}
