import { define, picture } from "../brush.js";
import { emblem } from "../scenes/journeys.js";

/** With the corners that a home screen shows as they are. */
const rounded = () =>
  `<g clip-path="${define("corners", (id) => `<clipPath id="${id}"><rect width="300" height="300" rx="66"/></clipPath>`)}">${emblem()}</g>`;

/** Phones cut a circle or a drop out of it: the whole head lies within the middle four fifths. */
const maskable = () => emblem(1.06);

/** What stands on a phone's home screen. @type {[file: string, draw: () => string, width: number][]} */
const icons = [
  ["icon_180.png", emblem, 180],
  ["icon_192.png", rounded, 192],
  ["icon_512.png", rounded, 512],
  ["icon_maskable.png", maskable, 512],
];

/** @type {import("./webp.js").Job[]} */
export const appIcons = icons.map(([file, draw, width]) => ({
  file,
  svg: picture(300, 300, () => draw()),
  width,
  quality: 90,
}));
