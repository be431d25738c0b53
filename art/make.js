/**
 * Makes what the game shows and plays: `npm run art`, and by itself before each build.
 * Every maker writes below `public/assets`, which is never committed, and makes only what has changed.
 */
import { spawn } from "node:child_process";
import { existsSync } from "node:fs";

const makers = ["art/pictures/make.js", "art/signs/make.js", "art/sounds/make.js", "art/music/make.js"];

const codes = await Promise.all(makers.filter(existsSync).map(run));
process.exit(codes.every((code) => code === 0) ? 0 : 1);

/** @param {string} maker */
function run(maker) {
  return new Promise((done) => {
    spawn(process.execPath, [maker], { stdio: "inherit" }).on("close", done);
  });
}
