import { readdirSync, rmSync } from "node:fs";
import { join, resolve } from "node:path";
import { pathToFileURL } from "node:url";
import { rolldown } from "rolldown";

const withoutScreen = /^src\/(?!(?:app|ui|views|device\/browser)\/).*(?<!\.test|\.d)\.ts$/;

/**
 * Every exported name of the game's data and rules, in one object. Two modules that export the
 * same name would hide one another here and mislead readers, so that is an error.
 */
export async function loadGameModules() {
  const files = readdirSync("src", { recursive: true, encoding: "utf8" })
    .map((file) => join("src", file).replaceAll("\\", "/"))
    .filter((file) => withoutScreen.test(file))
    .sort();
  const entry = resolve("every-module.ts");
  const code = files.map((file, index) => `export * as m${index} from "./${file}";`).join("\n");
  const bundle = await rolldown({
    input: entry,
    platform: "node",
    logLevel: "warn",
    treeshake: false,
    plugins: [
      {
        name: "every-module",
        resolveId: (id) => (id === entry ? id : null),
        load: (id) => (id === entry ? code : null),
      },
    ],
  });
  const output = resolve(`.cache/console-${process.pid}.mjs`);
  await bundle.write({ file: output, format: "esm", codeSplitting: false });
  const modules = await import(pathToFileURL(output).href);
  rmSync(output);
  return namesOf(files, modules);
}

/**
 * @param {string[]} files
 * @param {Record<string, Record<string, unknown>>} modules
 */
function namesOf(files, modules) {
  /** @type {Record<string, unknown>} */
  const names = {};
  /** @type {Map<string, string>} */
  const homes = new Map();
  for (const [index, file] of files.entries()) {
    const module = modules[`m${index}`] ?? {};
    for (const name of Object.keys(module)) {
      const home = homes.get(name);
      if (home) throw new Error(`${home} and ${file} both export "${name}".`);
      homes.set(name, file);
      // Read at each use: some exports, like the device, get their value later.
      Object.defineProperty(names, name, { enumerable: true, get: () => module[name] });
    }
  }
  return names;
}
