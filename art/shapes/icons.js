import { readFileSync } from "node:fs";
import { createRequire } from "node:module";
import { nameOf, shade } from "../brush.js";
import { tonesOf } from "../materials.js";
import { ownOutlines } from "./outlines.js";

const require = createRequire(import.meta.url);

/** How wide the icons of each set are. */
const widths = { "fluent-emoji": 32, "game-icons": 512, "circle-flags": 512 };

/** @type {Map<string, Buffer>} */
const files = new Map();

/**
 * The drawing of one icon of an installed set, with the side of its square. The sets are so large that
 * reading them as a whole takes seconds: the line with the icon is found in the file instead.
 * @param {keyof typeof widths} set
 * @param {string} name
 */
function iconOf(set, name) {
  const file = files.get(set) ?? readFileSync(require.resolve(`@iconify-json/${set}/icons.json`));
  files.set(set, file);
  const before = `\n\t\t"${name}": {\n\t\t\t"body": `;
  const start = file.indexOf(before);
  if (start < 0) throw new Error(`The icon set ${set} has no "${name}".`);
  const end = file.indexOf("\n", start + before.length);
  const line = file.toString("utf8", start + before.length, end);
  return { body: /** @type {string} */ (JSON.parse(line.replace(/,$/, ""))), size: widths[set] };
}

/**
 * A shaded drawing in its own colours, 128 wide.
 * @param {string} name
 * @param {number} size
 */
export function emoji(name, size = 116) {
  const { body, size: side } = iconOf("fluent-emoji", name);
  const own = body.replaceAll(/(id="|url\(#|href="#)/g, `$1e${nameOf(name)}`);
  return `<g transform="translate(${64 - size / 2} ${64 - size / 2}) scale(${size / side})">${own}</g>`;
}

/** @param {string} country */
export function flag(country) {
  const { body, size } = iconOf("circle-flags", country);
  return `<g transform="scale(${128 / size})">${body}</g>`;
}

/**
 * The outline of a one-colour icon, 512 wide.
 * @param {string} name
 */
export function glyphPath(name) {
  const own = ownOutlines[name];
  return own ? `<path fill-rule="evenodd" d="${own}"/>` : iconOf("game-icons", name).body;
}

/**
 * A one-colour icon in the tones of a material; a second material colours the part from `split`
 * percent on, seen from the lower left (where handles are).
 * @param {string} name
 * @param {string} material
 * @param {{ size?: number, handle?: string, split?: number, x?: number, y?: number, turn?: number, flip?: boolean }} look
 */
export function glyph(name, material, look = {}) {
  const { size = 116, handle, split = 40, x = 0, y = 0, turn = 0, flip = false } = look;
  const { light, body, dark } = tonesOf(material);
  let fill = shade([light, `${body}@45`, dark]);
  if (handle) {
    const grip = tonesOf(handle);
    const cut = 100 - split;
    const blade = [light, `${body}@${cut / 2}`, `${dark}@${cut}`];
    fill = shade([...blade, `${grip.light}@${cut}`, grip.dark], "blade");
  }
  const mirrored = flip ? " translate(512 0) scale(-1 1)" : "";
  const spin = turn ? ` rotate(${turn} 256 256)` : "";
  return `<g fill="${fill}" transform="translate(${64 - size / 2 + x} ${64 - size / 2 + y}) scale(${size / 512})${spin}${mirrored}">${glyphPath(name).replaceAll(/fill="(currentColor|#[0-9a-f]+)"/g, "")}</g>`;
}
