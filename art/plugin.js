import { execFileSync } from "node:child_process";
import { readdirSync, readFileSync, statSync } from "node:fs";
import { join } from "node:path";
import sharp from "sharp";
import { assetFolder, fingerprint } from "./changed.js";

/** In pixels. With fewer than about a thousand of them, WebKit wouldn't show the page yet. */
const smallSize = 40;

/**
 * Makes pictures, sounds and music before the game is built or served, and lists them for the players'
 * phones, which fetch them in the background.
 * @returns {import("vite").Plugin}
 */
export function art() {
  return {
    name: "art",
    config(_, { isPreview }) {
      if (!isPreview) execFileSync(process.execPath, ["art/make.js"], { stdio: "inherit" });
    },
    // The page itself brings a small copy of its first picture.
    transformIndexHtml: {
      order: "pre",
      async handler(html) {
        const [mark, name] = /%SMALL_(\w+)%/.exec(html) ?? [];
        if (!mark) return html;
        const picture = sharp(join(assetFolder, `${name}.webp`)).resize(smallSize);
        const small = await picture.webp({ quality: 40 }).toBuffer();
        return html.replace(mark, `data:image/webp;base64,${small.toString("base64")}`);
      },
    },
    generateBundle() {
      const versions = Object.fromEntries(
        readdirSync(assetFolder, { recursive: true, encoding: "utf8" })
          .filter((file) => /\.(webp|mp3)$/.test(file) && statSync(join(assetFolder, file)).isFile())
          .sort()
          .map((file) => [
            file.replaceAll("\\", "/"),
            fingerprint(readFileSync(join(assetFolder, file))).slice(0, 8),
          ]),
      );
      this.emitFile({ type: "asset", fileName: "assets/versions.json", source: JSON.stringify(versions) });
    },
  };
}
