import { resolve } from "node:path";

const firstModule = resolve("src/app/main.tsx");
const tableOfScreens = resolve("src/app/screens.tsx");
/** Nearly all rules need it: with one of them, the whole game would come. */
const catalogue = resolve("src/catalogue/items.ts");

/** What comes before all other screens, each in a piece of its own. */
const earlyPieces = {
  // What a new player needs after the first questions, and all others at once.
  game: [
    "src/app/startApp.ts",
    "src/app/Game.tsx",
    "src/app/GameScreen.tsx",
    "src/views/inventory/bags/InventoryScreen.tsx",
  ],
  pagesOfWork: [
    "src/views/skills/gatheringScreens.tsx",
    "src/views/skills/stationScreens.tsx",
    "src/views/combat/CombatScreen.tsx",
    "src/views/away/OfflineReportScreen.tsx",
  ],
};

/** A rule that comes last among the first script's styles, to tell where they end. */
const endRule = '@property --end-of-first-styles{syntax:"*";inherits:false}';
const endOfStyles = "virtual:end-of-first-styles.css";

/** @typedef {{ getModuleInfo(id: string): import("rolldown").ModuleInfo | null }} Modules */

/**
 * The first script holds what a new player is asked before anything else (`src/app/main.tsx`), and its styles stand in
 * the page. The game itself follows in one piece, with the screens that a start most likely shows; then come those of
 * work, and last all others. Whoever comes back gets the first two at once.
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
                { name: "start", tags: ["$initial"], priority: 1 },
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
    resolveId: (id) => (id === endOfStyles ? id : undefined),
    load: (id) => (id === endOfStyles ? endRule : undefined),
    transform: (code, id) => (id === firstModule ? `${code}\nimport "${endOfStyles}";` : undefined),
    generateBundle(_, bundle) {
      const late = [...screensOf(this), ...allKnown([catalogue], this)];
      for (const id of modulesOfFirstScript(bundle)) {
        if (!late.includes(id)) continue;
        this.error(`The first script would bring along what comes later: ${wayTo(id, this)}`);
      }
    },
    transformIndexHtml(html, { bundle = {} }) {
      const styles = Object.values(bundle).find(({ fileName }) => fileName.endsWith(".css"));
      if (styles?.type !== "asset") return this.error("There are no styles.");
      const [first = "", others] = String(styles.source).split(endRule);
      if (others === undefined) return this.error("Nothing tells where the first script's styles end.");
      styles.source = others;
      const folder = styles.fileName.replace(/[^/]*$/, "");
      const lines = Object.values(bundle).flatMap(({ type, name, fileName }) => {
        const isPiece = type === "chunk" && pieces.some(([piece]) => piece === name);
        if (!isPiece && fileName !== styles.fileName) return [];
        const when = name === "game" || !isPiece ? "soon" : "later";
        return [`<meta name="${when}" content="./${fileName}" />`];
      });
      lines.push(`<style>${first.replace(/url\((?:\.\/)?(?!data:)/g, `url(./${folder}`)}</style>`);
      return html
        .replace(/\s*<link rel="stylesheet".*?>/, "")
        .replace(/(\n *)(?=<script>)/, (indent) => ["", ...lines, ""].join(indent));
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
  const all = new Set(allKnown(ids, modules));
  for (const id of all) for (const needed of modules.getModuleInfo(id)?.importedIds ?? []) all.add(needed);
  return all;
}

/** Which imports lead from the first module to this one. @param {string} id @param {Modules} modules */
function wayTo(id, modules) {
  const ways = new Map([[firstModule, nameOf(firstModule)]]);
  for (const [from, way] of ways) {
    for (const to of modules.getModuleInfo(from)?.importedIds ?? []) {
      if (!ways.has(to)) ways.set(to, `${way} → ${nameOf(to)}`);
    }
  }
  return ways.get(id);
}

/** @param {readonly string[]} ids @param {Modules} modules */
function allKnown(ids, modules) {
  const gone = ids.find((id) => !modules.getModuleInfo(id));
  if (gone) throw new Error(`${nameOf(gone)} is gone, but tools/firstScript.js names it.`);
  return ids;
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
