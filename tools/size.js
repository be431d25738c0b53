import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { gzipSync } from "node:zlib";

const folder = "dist/assets";
const page = readFileSync("dist/index.html", "utf8");

/** The scripts that the page names. @param {string} attribute */
const named = (attribute) =>
  [...page.matchAll(new RegExp(`${attribute}="\\./assets/([^"]+\\.js)"`, "g"))].map(([, name = ""]) => name);

/** The page's own script, and all that it can't start without. */
function firstScripts() {
  const names = new Set(named("src"));
  for (const name of names) {
    const code = readFileSync(join(folder, name), "utf8");
    for (const [, needed = ""] of code.matchAll(/(?:from|import)\s*"\.\/([^"]+\.js)"/g)) names.add(needed);
  }
  return [...names];
}

/** @param {string} what @param {readonly string[]} names */
function tellSize(what, names) {
  const bytes = names.reduce((sum, name) => sum + gzipSync(readFileSync(join(folder, name))).length, 0);
  console.log(`${what}, gzipped: ${(bytes / 1000).toFixed(0)} kB`);
}

tellSize("First script", firstScripts());
tellSize("The game itself, which follows", named('name="soon" content'));
tellSize(
  "All script",
  readdirSync(folder).filter((name) => name.endsWith(".js")),
);
