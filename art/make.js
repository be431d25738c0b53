/**
 * Makes what the game shows and plays: `npm run art`, and by itself before each build.
 * Every maker writes below `public/assets`, which is never committed, and makes only what has changed.
 */
import { spawn } from "node:child_process";
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { setTimeout as pause } from "node:timers/promises";

const makers = ["art/pictures/make.js", "art/signs/make.js", "art/sounds/make.js", "art/music/make.js"];
const lock = ".cache/art/lock";

// Two builds at once would make everything twice, each into the other's files.
mkdirSync(".cache/art", { recursive: true });
while (!takeLock()) await pause(200);
const codes = await Promise.all(makers.filter(existsSync).map(run));
rmSync(lock, { force: true });
process.exit(codes.every((code) => code === 0) ? 0 : 1);

function takeLock() {
  try {
    writeFileSync(lock, String(process.pid), { flag: "wx" });
    return true;
  } catch {
    if (!isRunning(lockHolder())) rmSync(lock, { force: true });
    return false;
  }
}

function lockHolder() {
  try {
    return Number(readFileSync(lock, "utf8"));
  } catch {
    return process.pid;
  }
}

/** @param {number} pid */
function isRunning(pid) {
  try {
    process.kill(pid, 0);
    return true;
  } catch {
    return false;
  }
}

/** @param {string} maker */
function run(maker) {
  return new Promise((done) => {
    spawn(process.execPath, [maker], { stdio: "inherit" }).on("close", done);
  });
}
