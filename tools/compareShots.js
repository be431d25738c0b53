import { existsSync, readdirSync } from "node:fs";
import { join } from "node:path";
import sharp from "sharp";

/**
 * Tells which pictures of two folders differ and by how much, the most changed first.
 * @param {string} folder
 * @param {string} earlier
 * @returns {Promise<boolean>} whether all are the same
 */
export async function compareShots(folder, earlier) {
  const names = [...new Set([folder, earlier].flatMap((each) => readdirSync(each)))]
    .filter((name) => name.endsWith(".png"))
    .sort();
  const changes = [];
  for (const name of names) {
    const [picture, before] = [join(folder, name), join(earlier, name)];
    if (!existsSync(before)) changes.push({ name, share: 1, text: "new" });
    else if (!existsSync(picture)) changes.push({ name, share: 1, text: "gone" });
    else {
      const share = await shareOfChangedPixels(picture, before);
      if (share > 0) changes.push({ name, share, text: `${(share * 100).toFixed(3)} %` });
    }
  }
  changes.sort((one, other) => other.share - one.share);
  for (const { name, text } of changes) console.log(`${text.padStart(9)}  ${name}`);
  console.log(`${changes.length} of ${names.length} pictures differ.`);
  return changes.length === 0;
}

/** Pictures of different sizes differ altogether. @param {string[]} files */
async function shareOfChangedPixels(...files) {
  const [one, other] = await Promise.all(
    files.map(async (file) => {
      const { data, info } = await sharp(file).ensureAlpha().raw().toBuffer({ resolveWithObject: true });
      return { width: info.width, pixels: new Uint32Array(data.buffer, data.byteOffset, data.length / 4) };
    }),
  );
  if (!one || one.width !== other?.width || one.pixels.length !== other.pixels.length) return 1;
  const changed = one.pixels.reduce((sum, pixel, at) => sum + Number(pixel !== other.pixels[at]), 0);
  return changed / one.pixels.length;
}
