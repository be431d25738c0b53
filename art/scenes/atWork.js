import { piece } from "../brush.js";
import { mark } from "../shapes/marks.js";
import { tool } from "../shapes/tools.js";
import { basket } from "../shapes/vessels.js";

/**
 * What moves over the places while somebody works there, where the player holds nothing of their own. Tools
 * with a handle are all drawn alike, so that one swing fits them.
 * @type {import("./woods.js").Scenes}
 */
export const workTools = {
  plain_axe: () => tool("axe", "steel"),
  plain_pickaxe: () => tool("pickaxe", "steel"),
  plain_basket: () => basket("#c9a14a"),
  plain_hammer: () => tool("hammer", "steel"),
  plain_ladle: () => mark("ladle", "steel"),
  plain_spoon: () => mark("spoon", "wood"),
};

const bow = "M320 385 Q264 185 160 25";

/** The rod and its line are one drawing in two pictures: at rest the line is reeled in. @type {import("./woods.js").Scenes} */
export const angling = {
  fishing_rod: () =>
    piece(
      `<path d="${bow}" stroke="#c98a4a" stroke-width="9" fill="none" stroke-linecap="round"/><path d="M320 385 L300 318" stroke="#5a3420" stroke-width="17" stroke-linecap="round"/><circle cx="296" cy="322" r="17" fill="#5a6272"/><circle cx="296" cy="322" r="6" fill="#d8dee8"/>`,
    ),
  fishing_line: () =>
    `<path d="M160 25 Q114 158 80 178" stroke="#fff" stroke-opacity=".85" stroke-width="2.6" fill="none"/>${piece(
      '<path d="M66 200 a14 17 0 0 1 28 0 Z" fill="#f0443a"/><path d="M66 200 a14 11 0 0 0 28 0 Z" fill="#fff"/><path d="M80 184 v-12" stroke="#3a2a2a" stroke-width="4"/>',
    )}`,
};
