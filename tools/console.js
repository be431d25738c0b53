import { readFileSync, rmSync } from "node:fs";
import { parseArgs } from "node:util";
import { loadGameModules } from "./modules.js";

const { values: options, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    at: { type: "string", default: "2026-01-05T12:00:00" },
    seed: { type: "string", default: "1" },
    save: { type: "string" },
  },
});
if (positionals.length === 0) {
  console.error(
    "Usage: npm run -s console -- [--at TIME] [--seed N] [--save FILE] 'expression or statements'",
  );
  process.exit(2);
}

const { names, output } = await loadGameModules();
rmSync(output);
const game = /** @type {any} */ (names);
const at = Number(options.at) || Date.parse(options.at);
const phone = game.memoryDevice({ at, seed: Number(options.seed) });
await game.openGame(phone);
if (options.save) {
  const imported = await game.importEncodedSave(readFileSync(options.save, "utf8"), { countTimeAway: true });
  if (!imported) throw new Error(`${options.save} is no whole save.`);
}
game.startPlaying();

const code = positionals.join(" ");
const AsyncFunction = /** @type {any} */ (async () => {}).constructor;
const scope = { ...Object.getOwnPropertyDescriptors(names), phone: { value: phone } };
const inScope = Object.defineProperties({}, scope);
/** @param {string} body */
const compile = (body) => new AsyncFunction("game", `with (game) { ${body} }`);
let run;
try {
  run = compile(`return (${code}\n)`);
} catch {
  // Several statements: the value is what they return.
  run = compile(code);
}
const result = await run(inScope);
console.log(JSON.stringify(result, readable, 2) ?? "undefined");
process.exit();

/**
 * @param {string} _key
 * @param {unknown} value
 */
function readable(_key, value) {
  if (value instanceof Map) return value.size > 0 ? Object.fromEntries(value) : {};
  if (value instanceof Set) return [...value];
  if (typeof value === "function") return `function ${value.name}`;
  return value;
}
