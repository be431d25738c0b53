import { Resvg } from "@resvg/resvg-js";
import sharp from "sharp";

/** @typedef {{ file: string, svg: string, width: number, quality: number }} Job */

/** Drawn larger and then reduced, because filters leave hard steps at their edges. @param {Job} job */
export function imageOf({ file, svg, width, quality }) {
  const image = new Resvg(svg, {
    fitTo: { mode: "width", value: width * 2 },
    font: { loadSystemFonts: false },
  }).render();
  const reduced = sharp(image.pixels, {
    raw: { width: image.width, height: image.height, channels: 4, premultiplied: true },
  }).resize(width);
  const made = file.endsWith(".png")
    ? reduced.png({ palette: true, quality, effort: 10 })
    : reduced.webp({ quality, alphaQuality: 80, effort: 5, smartSubsample: true });
  return made.toBuffer();
}
