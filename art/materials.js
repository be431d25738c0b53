import { darker, lighter } from "./brush.js";

/**
 * The tones of what things are made of: where light falls, the body, where it doesn't.
 * @typedef {{ light: string, body: string, dark: string }} Tones
 */

/** The woods that trees give, each with logs, boards and a ring; what grows on the tree stands in `shapes/stamps.js`. */
export const woodKinds = ["hemlock", "red_fir", "oak", "maple", "cedar", "elderwood"];

/** @type {Record<string, [string, string, string]>} */
const table = {
  copper: ["#ffbf91", "#cf6f3c", "#7d3517"],
  iron: ["#c9ced8", "#868d9b", "#474c5a"],
  silver: ["#ffffff", "#cfdbe8", "#8092a8"],
  azurite: ["#8fd0ff", "#2c77ea", "#143a98"],
  gold: ["#fff0a0", "#f5b92c", "#a8660c"],
  basalt: ["#f09a6c", "#574656", "#241a2a"],
  klynite: ["#ffa8f4", "#d234c4", "#701276"],
  jade: ["#b6ffd0", "#2fc27a", "#0f6344"],
  dream: ["#e3d8ff", "#9d86ff", "#4c35b8"],
  royal: ["#f0b8ff", "#8a3fd0", "#43157a"],
  steel: ["#f2f5fa", "#aab4c3", "#5d6779"],
  bone: ["#fffbe9", "#e6dcbc", "#a3936c"],
  hemlock: ["#e8c49a", "#bd8a5a", "#7a5232"],
  red_fir: ["#e79a78", "#b4553a", "#6c2a1f"],
  oak: ["#e3b15f", "#aa742c", "#644016"],
  maple: ["#ffd9a0", "#e0a257", "#98602a"],
  cedar: ["#d98a86", "#98474c", "#54222c"],
  elderwood: ["#a4e6d4", "#4e8f86", "#22484c"],
  wood: ["#c99468", "#8d5a38", "#4f2f20"],
  leather: ["#c98f5f", "#8e5631", "#4d2b19"],
  paper: ["#fff8e2", "#ecd9ac", "#b3935c"],
  moss: ["#c5f07a", "#6fae35", "#2f5f22"],
  fire: ["#fff2a0", "#ff9a2e", "#c93512"],
  water: ["#b8f0ff", "#3aa8f0", "#155a9e"],
  ice: ["#ffffff", "#a9e4ff", "#4f9ed0"],
  shadow: ["#b58cff", "#5a2f94", "#22103f"],
  blood: ["#ff9a8f", "#d3303b", "#74101f"],
  turquoise: ["#b5fff2", "#2bc7bd", "#0c6a70"],
  sunstone: ["#ffe0a3", "#ff8f3c", "#b3431a"],
  obsidian: ["#9a8fd0", "#332b52", "#110d22"],
  fire_opal: ["#ffd27a", "#ff4a3d", "#8e1040"],
  amber: ["#ffe78c", "#f59a17", "#9c4c07"],
  pearl: ["#ffffff", "#e9dcef", "#a48fb8"],
  glass: ["#ffffff", "#cfe6f2", "#7b9fb5"],
};

/**
 * The tones of a material by name, or made from any colour.
 * @param {string} name
 * @returns {Tones}
 */
export function tonesOf(name) {
  const [light, body, dark] = table[name] ?? [lighter(name, 0.5), name, darker(name, 0.5)];
  return { light, body, dark };
}
