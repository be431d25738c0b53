/**
 * Starts "play" or "test". Every Node.js understands this file, however old: so it can name what would else end in an error
 * without a cause.
 */
const node = process.versions.node;
const [major = 0, minor = 0] = node.split(".").map(Number);
if (major < 20 || (major === 20 && minor < 19)) {
  refuse(`This needs Node.js 20.19 or later, and here is ${node}.`);
}
// The tool that writes the service worker puts the path between apostrophes.
if (process.cwd().includes("'")) {
  refuse(`Please move the game to a path without an apostrophe: ${process.cwd()}`);
}
import(`./${process.argv[2]}.js`);

/** @param {string} reason */
function refuse(reason) {
  console.error(reason);
  process.exit(1);
}
