import { Resvg } from "@resvg/resvg-js";
import { expect, test } from "vitest";
import { pictureStem } from "../src/catalogue/pictureStem";
import { itemPictureNames } from "../src/player/knowledge/itemPictures";
import { svgOf } from "./pictures/recipes.js";

/** As small as pictures of items get, and the part of them that a mark fills. */
const side = 35;
const patch = 7;
const contrast = 40;

/** The picture in greys of one brightness and contrast: what stays are outlines and marks. */
function greysOf(name: string) {
  const { pixels, width } = new Resvg(svgOf(name), {
    fitTo: { mode: "width", value: side * 2 },
    font: { loadSystemFonts: false },
  }).render();
  const greys = new Float64Array(side * side);
  for (let at = 0; at < width * width; at += 1) {
    const [r = 0, g = 0, b = 0, alpha = 0] = pixels.subarray(at * 4, at * 4 + 4);
    const grey = 0.3 * r + 0.59 * g + 0.11 * b + 42 * (1 - alpha / 255);
    const into = ((at / width) >> 1) * side + ((at % width) >> 1);
    greys[into] = (greys[into] ?? 0) + grey / 4;
  }
  const mean = greys.reduce((sum, grey) => sum + grey) / greys.length;
  const spread = Math.sqrt(greys.reduce((sum, grey) => sum + (grey - mean) ** 2, 0) / greys.length);
  return greys.map((grey) => ((grey - mean) / spread) * contrast);
}

/** How much two pictures differ where they differ most. */
function difference(one: Float64Array, other: Float64Array) {
  const row = side + 1;
  const sums = new Float64Array(row * row);
  let most = 0;
  for (let y = 1; y <= side; y += 1) {
    for (let x = 1; x <= side; x += 1) {
      const at = y * row + x;
      const apart = (one[(y - 1) * side + x - 1] ?? 0) - (other[(y - 1) * side + x - 1] ?? 0);
      sums[at] = apart ** 2 + (sums[at - 1] ?? 0) + (sums[at - row] ?? 0) - (sums[at - row - 1] ?? 0);
      if (x < patch || y < patch) continue;
      const above = at - patch * row;
      const inPatch =
        (sums[at] ?? 0) - (sums[at - patch] ?? 0) - (sums[above] ?? 0) + (sums[above - patch] ?? 0);
      most = Math.max(most, inPatch);
    }
  }
  return Math.sqrt(most) / patch;
}

/** Whether two pictures are so much alike that they have to be looked at closely. */
function areAlike(one: Float64Array, other: Float64Array) {
  let sum = 0;
  for (let at = 0; at < one.length; at += 1) sum += (one[at] ?? 0) * (other[at] ?? 0);
  return sum > 0.8 * one.length * contrast ** 2;
}

test("items can be told apart by outline or mark, however small and without their colours", () => {
  // The same thing in another state or colour is meant to look like itself.
  const variants = /_(alt|lit|uncharged|pink|orange|green)$|^book_of_darkness\d$/;
  const names = [...new Set([...itemPictureNames()].map(pictureStem))].filter((name) => !variants.test(name));
  const pictures = names.map((name) => [name, greysOf(name)] as const);
  const confusing = pictures.flatMap(([name, greys], index) =>
    pictures
      .slice(0, index)
      .filter(([, others]) => areAlike(greys, others) && difference(greys, others) < 22)
      .map(([other]) => `${other} and ${name}`),
  );
  expect(confusing).toEqual([]);
});
