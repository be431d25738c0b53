import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { Resvg } from "@resvg/resvg-js";
import sharp from "sharp";
import { expect, test } from "vitest";
import { pictureStem } from "../src/catalogue/pictureStem";
import { itemPictureNames } from "../src/player/knowledge/itemPictures";
import { allPictureNames } from "./pictureNames";
import { grounds, lightestGround } from "./pictures/grounds.js";
import { recipes, svgOf } from "./pictures/recipes.js";
import { imageOf } from "./pictures/webp.js";

/** Every picture file that the game's code names in full. */
function namedInCode() {
  return readdirSync("src", { recursive: true, encoding: "utf8" })
    .filter((file) => /\.tsx?$/.test(file) && !file.includes(".test."))
    .flatMap((file) => [...readFileSync(join("src", file), "utf8").matchAll(/"([\w/-]+)\.png"/g)])
    .map(([, stem = ""]) => stem);
}

test("each picture that the game can ask for has a recipe", () => {
  const asked = [...allPictureNames(), ...namedInCode()].map(pictureStem);
  expect(asked.length).toBeGreaterThan(1000);
  expect(
    [...new Set(asked)].filter((name) => !recipes.has(name)),
    "items are drawn in art/pictures/, places in art/scenes/, enemies and people in art/figures/",
  ).toEqual([]);
});

test("no two items look the same", () => {
  const names = [...itemPictureNames()].map(pictureStem);
  const drawings = new Map(names.map((name) => [svgOf(name), name]));
  expect(names.filter((name) => drawings.get(svgOf(name)) !== name)).toEqual([]);
});

test("no item's picture is cut at its edge", () => {
  const [side, margin, step] = [128, 8, 2];
  const view = `viewBox="${-margin} ${-margin} ${side + 2 * margin} ${side + 2 * margin}"`;
  const width = (side + 2 * margin) / step;
  // A step less, for nobody misses the outermost line.
  const beyond = margin / step - 1;
  const isBeyond = (at: number) => at < beyond || at >= width - beyond;
  const isCut = (name: string) => {
    const { pixels } = new Resvg(svgOf(name).replace(`viewBox="0 0 ${side} ${side}"`, view), {
      fitTo: { mode: "width", value: width },
      font: { loadSystemFonts: false },
    }).render();
    return pixels.some((value, at) => {
      const dot = Math.floor(at / 4);
      return at % 4 === 3 && value > 150 && (isBeyond(dot % width) || isBeyond(Math.floor(dot / width)));
    });
  };
  const names = [...new Set([...itemPictureNames()].map(pictureStem))];
  const small = names.filter((name) => recipes.get(name)?.view[0] === side);
  expect(small.length).toBeGreaterThan(500);
  expect(small.filter(isCut)).toEqual([]);
});

test("what pages lie on is nowhere lighter than the checks of contrast take it for", async () => {
  for (const name of Object.keys(grounds)) {
    const job = {
      file: `${name}.webp`,
      svg: svgOf(name),
      width: 512,
      quality: recipes.get(name)?.quality ?? 0,
    };
    const { channels } = await sharp(await imageOf(job)).stats();
    const lightest = channels.slice(0, 3).map(({ max }) => max);
    expect(Math.max(...lightest), name).toBeLessThanOrEqual(Number.parseInt(lightestGround.slice(1, 3), 16));
  }
});
