/**
 * Holds the house in order: a file imports only from its own floor or one below, and rules only from their
 * own room or one below. The order of the rooms stands in CONTRIBUTING.md, and nowhere else.
 */
import { existsSync, readdirSync, readFileSync } from "node:fs";
import { dirname, join, normalize } from "node:path";
import { pathToFileURL } from "node:url";

/** Imports that stay although they point upwards: `"importing file -> imported file": "why"`. */
const exceptions = /** @type {Record<string, string>} */ ({});

/** The only package that belongs to a floor. */
const react = "react";

const typesAndData = "types and data";

/**
 * From the bottom up, by the names that CONTRIBUTING.md uses. What lies on one floor may know one another, but for
 * what `objection` says.
 */
const floors = [
  "device",
  "text",
  typesAndData,
  "state",
  "records",
  "player",
  "rules",
  "rooms.ts",
  "ui",
  "views",
  "app",
];

/** The rooms from the bottom up, as the table in CONTRIBUTING.md names them. */
export function orderOfRooms(guide = readFileSync("CONTRIBUTING.md", "utf8")) {
  const table = guide.split("## The order of the rooms")[1]?.split("\n## ")[0] ?? "";
  return [...table.matchAll(/^\| `([a-z/]+)` \|/gm)].map(([, room]) => /** @type {string} */ (room));
}

/** @param {string} file below `src/`, or React */
function floorOf(file) {
  const [top = ""] = file.split("/");
  if (file === react) return "ui";
  if (file.includes("/views/")) return "views";
  if (file.includes("/data/") || file.endsWith("/types.ts")) return typesAndData;
  if (["device", "text", "state", "records", "player", "ui", "app", "rooms.ts"].includes(top)) return top;
  return file.includes("/") ? "rules" : "app";
}

/** @param {string} file @param {readonly string[]} order */
function roomOf(file, order) {
  const rooms = order.filter((room) => file.startsWith(`${room}/`));
  return rooms.sort((one, other) => other.length - one.length)[0];
}

/**
 * Why a file may not import another one; nothing if it may.
 * @param {string} from @param {string} to
 * @param {readonly string[]} order
 * @param {ReadonlySet<string>} screens what only the app may lay on the page
 */
export function objection(from, to, order, screens) {
  const [above, below] = [from, to].map((file) => floors.indexOf(floorOf(file)));
  if (/** @type {number} */ (below) > /** @type {number} */ (above)) {
    return `the floor "${floorOf(from)}" lies below "${floorOf(to)}"`;
  }
  if (floorOf(from) === typesAndData && floorOf(to) !== typesAndData) {
    return "types and data know only one another";
  }
  const [room, other] = [from, to].map((file) => roomOf(file, order));
  if (floorOf(from) === "views" && screens.has(to) && room !== other) {
    return "pages and cards of other rooms are opened by name";
  }
  if (floorOf(from) !== "rules" || floorOf(to) !== "rules") return undefined;
  if (!room) return `no room in CONTRIBUTING.md holds ${from}`;
  if (!other) return `no room in CONTRIBUTING.md holds ${to}`;
  return order.indexOf(other) > order.indexOf(room)
    ? `the rules of "${room}" may not ask "${other}", whose line comes later in CONTRIBUTING.md`
    : undefined;
}

/** @param {string} file below `src/` */
function importsOf(file) {
  const code = readFileSync(join("src", file), "utf8");
  const specifiers = [...code.matchAll(/(?:\bfrom|\bimport)\s*\(?\s*"([^"]+)"/g)].map(
    ([, path]) => path ?? "",
  );
  return specifiers.flatMap((path) => {
    if (/^react(-dom)?(\/|$)/.test(path)) return [react];
    if (!path.startsWith(".")) return [];
    const target = normalize(join(dirname(file), path)).replaceAll("\\", "/");
    const found = [target, `${target}.ts`, `${target}.tsx`].find(
      (name) => /\.tsx?$/.test(name) && existsSync(join("src", name)),
    );
    return found ? [found] : [];
  });
}

/**
 * Folders with rules that lack their line: a room that holds others holds nothing else, but for its records and views.
 * @param {readonly string[]} folders below `src/` @param {readonly string[]} order
 */
function roomsWithoutLine(folders, order) {
  const holding = new Set(order.filter((room) => room.includes("/")).map(dirname));
  return folders.filter(
    (folder) => holding.has(dirname(folder)) && !order.includes(folder) && !/\/(data|views)$/.test(folder),
  );
}

export function allObjections() {
  const order = orderOfRooms();
  const files = readdirSync("src", { recursive: true, encoding: "utf8" })
    .map((file) => file.replaceAll("\\", "/"))
    .filter((file) => /(?<!\.test|\.d)\.tsx?$/.test(file) && file.includes("/"));
  const screens = new Set(importsOf("app/screens.tsx").filter((file) => file.includes("/views/")));
  const unlisted = roomsWithoutLine([...new Set(files.map(dirname))], order);
  const imports = [...files, "rooms.ts"].flatMap((file) =>
    importsOf(file).flatMap((target) => {
      const reason = objection(file, target, order, screens);
      const line = `${file} -> ${target}`;
      return reason && !(line in exceptions) ? [`src/${line}: ${reason}`] : [];
    }),
  );
  return [
    ...unlisted.map((room) => `src/${room}: no line in the order of the rooms in CONTRIBUTING.md`),
    ...imports,
  ];
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? "").href) {
  const objections = allObjections();
  for (const line of objections) console.error(line);
  if (objections.length > 0) process.exit(1);
}
