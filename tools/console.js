import { readFileSync } from "node:fs";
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

const game = /** @type {any} */ (await loadGameModules());
const at = Number(options.at) || Date.parse(options.at);
const phone = game.memoryDevice({ at, seed: Number(options.seed) });
await game.openGame(phone);
if (options.save) {
  const imported = await game.importEncodedSave(readFileSync(options.save, "utf8"), { countTimeAway: true });
  if (!imported) throw new Error(`${options.save} is no whole save.`);
}
game.startPlaying();

/**
 * Leaves the game for so many hours, and tells by name what that has brought.
 * @param {number} hours
 */
function away(hours) {
  game.stopPlaying();
  phone.time.sleep(hours * 60 * 60 * 1000);
  game.startPlaying();
  const { elapsedMs, spot, itemsGained, levelsGained, xpGained, foodEaten, logsBurned } =
    game.getOfflineSummary();
  const itemName = (/** @type {number} */ id) => game.itemForId(id)?.name;
  const skillName = (/** @type {number} */ id) => game.skillForId(id)?.name;
  return {
    hours: elapsedMs / (60 * 60 * 1000),
    spot: game.spotForId(spot)?.name,
    itemsGained: withNames(itemsGained, itemName),
    levelsGained: withNames(levelsGained, skillName),
    xpGained: withNames(xpGained, skillName),
    foodEaten: withNames(foodEaten, itemName),
    logsBurned,
  };
}

/**
 * @param {ReadonlyMap<number, number>} counts
 * @param {(id: number) => string} nameOf
 */
function withNames(counts, nameOf) {
  return Object.fromEntries(
    [...counts].filter(([, count]) => count > 0).map(([id, count]) => [nameOf(id), count]),
  );
}

const code = positionals.join(" ");
const AsyncFunction = /** @type {any} */ (async () => {}).constructor;
const scope = { ...Object.getOwnPropertyDescriptors(game), phone: { value: phone }, away: { value: away } };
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
const answer = await run(inScope);
// Sets are built on first use, by a function; whoever types `allItems` asks for the items.
const result = typeof answer === "function" && answer.length === 0 ? await answer() : answer;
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
