import { renameSync, writeFileSync } from "node:fs";
import { Resvg } from "@resvg/resvg-js";
import sharp from "sharp";

/** @typedef {{ file: string, svg: string, width: number, quality: number }} Job */

/** Drawn larger and then reduced, because filters leave hard steps at their edges. @param {Omit<Job, "file">} job */
export function webpOf({ svg, width, quality }) {
  const image = new Resvg(svg, {
    fitTo: { mode: "width", value: width * 2 },
    font: { loadSystemFonts: false },
  }).render();
  return sharp(image.pixels, {
    raw: { width: image.width, height: image.height, channels: 4, premultiplied: true },
  })
    .resize(width)
    .webp({ quality, alphaQuality: 80, effort: 5, smartSubsample: true })
    .toBuffer();
}

/** Whoever reads meanwhile sees the old file or the new one, never half. @param {string} file @param {string | Buffer} content */
export function replaceFile(file, content) {
  const draft = `${file}.${process.pid}.part`;
  writeFileSync(draft, content);
  renameSync(draft, file);
}
