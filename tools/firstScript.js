import { resolve } from "node:path";

const tableOfScreens = resolve("src/app/screens.tsx");

/** What comes before all other screens, each in a piece of its own (`src/app/firstPage.ts`). */
const earlyPieces = {
  firstPage: ["src/app/GameScreen.tsx", "src/inventory/views/bags/InventoryScreen.tsx"],
  pagesOfWork: [
    "src/skills/views/gatheringScreens.tsx",
    "src/skills/views/stationScreens.tsx",
    "src/combat/views/CombatScreen.tsx",
    "src/away/views/OfflineReportScreen.tsx",
  ],
};

/** @typedef {{ getModuleInfo(id: string): import("rolldown").ModuleInfo | null }} Modules */

/**
 * The first script is what a start has to wait for. No screen is part of it: those that a start most likely shows
 * arrive beside it, all others in one piece after it.
 * @returns {import("vite").Plugin}
 */
export function screensComeLater() {
  /** @type {readonly (readonly [name: string, modules: ReadonlySet<string>])[]} */
  let pieces = [];
  /** @param {string} id @param {Modules} modules */
  const pieceOf = (id, modules) => {
    if (pieces.length === 0) {
      const early = Object.entries(earlyPieces).map(
        ([name, files]) => /** @type {const} */ ([name, files.map((file) => resolve(file))]),
      );
      pieces = [...early, /** @type {const} */ (["screens", screensOf(modules)])].map(([name, ids]) => [
        name,
        withAllNeeded(ids, modules),
      ]);
    }
    return pieces.find(([, ids]) => ids.has(id))?.[0];
  };
  return {
    name: "screens-come-later",
    // Other pages, such as the gallery, show what they like.
    apply: ({ build }, { command }) => command === "build" && !build?.rolldownOptions?.input,
    config: () => ({
      build: {
        rolldownOptions: {
          output: {
            codeSplitting: {
              groups: [
                { name: "game", tags: ["$initial"], priority: 1 },
                { name: pieceOf, debugName: "screens" },
              ],
            },
          },
        },
      },
    }),
    buildStart() {
      pieces = [];
    },
    generateBundle(_, bundle) {
      const screens = screensOf(this);
      for (const id of modulesOfFirstScript(bundle)) {
        if (!screens.includes(id)) continue;
        const users = (this.getModuleInfo(id)?.importers ?? []).map(nameOf).join(", ");
        this.error(`${nameOf(id)} is a screen, but comes with the first script, since ${users} imports it.`);
      }
    },
    transformIndexHtml(_, { bundle = {} }) {
      return Object.values(bundle).flatMap((file) => {
        if (file.type !== "chunk" || !pieces.some(([name]) => name === file.name)) return [];
        const address = `./${file.fileName}`;
        const [tag, attrs] =
          file.name === "firstPage"
            ? ["link", { rel: "modulepreload", crossorigin: true, href: address }]
            : // For the day on which one doesn't arrive.
              ["meta", { name: "later-script", content: address }];
        return [{ tag, attrs, injectTo: /** @type {const} */ ("head") }];
      });
    },
  };
}

/** @param {Modules} modules */
function screensOf(modules) {
  const table = modules.getModuleInfo(tableOfScreens);
  if (!table) throw new Error(`${nameOf(tableOfScreens)} is gone: nothing tells which views are screens.`);
  return [...table.dynamicallyImportedIds, ...table.importedIds.filter((id) => id.includes("/views/"))];
}

/**
 * Some modules, and all that they can't do without.
 * @param {readonly string[]} ids
 * @param {Modules} modules
 */
function withAllNeeded(ids, modules) {
  const gone = ids.find((id) => !modules.getModuleInfo(id));
  if (gone) throw new Error(`${nameOf(gone)} is gone, and with it what comes early (tools/firstScript.js).`);
  const all = new Set(ids);
  for (const id of all) for (const needed of modules.getModuleInfo(id)?.importedIds ?? []) all.add(needed);
  return all;
}

/** @param {string} id */
const nameOf = (id) => id.slice(resolve(".").length + 1);

/**
 * What the page's own script holds, and all that it can't start without.
 * @param {import("rolldown").OutputBundle} bundle
 */
function modulesOfFirstScript(bundle) {
  const files = new Set(
    Object.values(bundle).flatMap((file) => (file.type === "chunk" && file.isEntry ? [file.fileName] : [])),
  );
  /** @type {string[]} */
  const modules = [];
  for (const name of files) {
    const file = bundle[name];
    if (file?.type !== "chunk") continue;
    modules.push(...file.moduleIds);
    for (const needed of file.imports) files.add(needed);
  }
  return modules;
}
