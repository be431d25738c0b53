/**
 * Puts all pictures on contact sheets, so that one can look at them side by side: `node tools/contactSheets.js` after a
 * build. Every sheet is as wide as a phone's picture of twice its size.
 */
import { existsSync, mkdirSync, rmSync } from "node:fs";
import { join } from "node:path";
import { Resvg } from "@resvg/resvg-js";
import sharp from "sharp";
import { assetFolder } from "../art/changed.js";
import { recipes } from "../art/pictures/recipes.js";
import { loadGameModules } from "./modules.js";

const folder = "shots/sheets";
const sheetWidth = 1560;

/**
 * @param {string} name
 * @param {[label: string, picture: string][]} pictures
 * @param {number} size the height of each
 */
async function sheet(name, pictures, size) {
  const gap = 6;
  const [left, top] = [gap, gap];
  let [x, y] = [left, top];
  const parts = [];
  const captions = [];
  for (const [label, picture] of pictures) {
    const file = join(assetFolder, `${picture}.webp`);
    const [wide = 1, high = 1] = recipes.get(picture)?.view ?? [];
    const width = Math.round((size * wide) / high);
    if (x + width > sheetWidth) [x, y] = [left, y + size + 22];
    if (existsSync(file)) {
      parts.push({ input: await sharp(file).resize(width, size).png().toBuffer(), left: x, top: y });
    }
    const text = label.replace(/[<&]/g, "").slice(0, Math.floor(width / 6));
    captions.push(`<text x="${x + 2}" y="${y + size + 12}">${text}</text>`);
    x += width + gap;
  }
  const height = y + size + 24;
  const labels = `<svg xmlns="http://www.w3.org/2000/svg" width="${sheetWidth}" height="${height}" font-size="11" font-family="sans-serif" fill="#aaa">${captions.join("")}</svg>`;
  parts.push({ input: new Resvg(labels).render().asPng(), left: 0, top: 0 });
  const ground = {
    width: sheetWidth,
    height,
    channels: /** @type {const} */ (3),
    background: "#2b2b2b",
  };
  await sharp({ create: ground }).composite(parts).png().toFile(`${folder}/${name}.png`);
  console.log(`${folder}/${name}.png`);
}

async function makeSheets() {
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  const game = /** @type {any} */ (await loadGameModules());
  const stem = (/** @type {string} */ file) => file.replace(".png", "");

  /** @type {Map<string, [string, string][]>} */
  const kinds = new Map();
  for (const { kind, name, imageFile } of game.allItems()) {
    kinds.set(kind, [...(kinds.get(kind) ?? []), [name, stem(imageFile)]]);
  }
  await sheet("items", [...kinds.values()].flat(), 96);
  await sheet("items-as-on-a-phone", [...kinds.values()].flat(), 44);
  await sheet(
    "enemies",
    game.allEnemies.map((/** @type {any} */ enemy) => [enemy.name, `${game.enemyImageKey(enemy)}1`]),
    186,
  );

  const shown = (/** @type {(name: string, view: number[]) => boolean} */ test) =>
    [...recipes]
      .filter(([name, { view }]) => test(name, view))
      .map(([name]) => /** @type {[string, string]} */ ([name, name]));
  await sheet(
    "places",
    shown((_, [, high]) => high === 700),
    350,
  );
  await sheet(
    "town-and-climb",
    shown((_, [wide, high]) => wide === 600 && high !== 700),
    200,
  );
  await sheet(
    "faces",
    shown((_, [wide]) => wide === 160),
    120,
  );
  await sheet(
    "pets",
    game.allPets.map((/** @type {any} */ pet) => [pet.name, stem(pet.imageFile)]),
    186,
  );
  const items = new Set([...kinds.values()].flat().map(([, picture]) => picture));
  await sheet(
    "signs",
    shown((name, [wide]) => wide === 128 && !items.has(name)),
    72,
  );
}

await makeSheets();
