/**
 * Starts "play" or "test". Every Node.js understands this file, however old: so it can name what would else end in an error
 * without a cause.
 */
const node = process.versions.node;
const [major = 0, minor = 0] = node.split(".").map(Number);
if (major < 20 || (major === 20 && minor < 19)) {
  console.error(`This needs Node.js 20.19 or later, and here is ${node}.`);
  process.exit(1);
}
import(`./${process.argv[2]}.js`);
