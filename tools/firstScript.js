import { resolve } from "node:path";

const tableOfScreens = "src/app/screens.tsx";

/**
 * Refuses a build in which a screen is part of what the first start has to wait for.
 * @returns {import("vite").Plugin}
 */
export function screensComeLater() {
  return {
    name: "screens-come-later",
    apply: "build",
    generateBundle(_, bundle) {
      const table = this.getModuleInfo(resolve(tableOfScreens));
      if (!table) this.error(`${tableOfScreens} is gone: nothing tells which views are screens.`);
      const screens = new Set([...table.dynamicallyImportedIds, ...table.importedIds.filter(isView)]);
      for (const id of modulesOfFirstScript(bundle)) {
        if (!screens.has(id)) continue;
        const users = (this.getModuleInfo(id)?.importers ?? []).map(nameOf).join(", ");
        this.error(`${nameOf(id)} is a screen, but comes with the first script: ${users} imports it.`);
      }
    },
  };
}

/** @param {string} id */
const isView = (id) => id.includes("/views/");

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
