import { piece } from "../brush.js";
import { emoji, glyph } from "./icons.js";

/** The sign and the colour of each skill, the same wherever the skill is meant. */
export const skillLooks = /** @type {const} */ ({
  woodcutting: ["axe-in-stump", "#4fc07c"],
  fishing: ["fishing-hook", "#3f9dff"],
  mining: ["war-pick", "#a3a3cf"],
  smithing: ["anvil", "#d9743a"],
  cooking: ["camp-cooking-pot", "#ff9433"],
  crafting: ["stone-crafting", "#2fd0d0"],
  alchemy: ["bubbling-flask", "#c07be0"],
  gathering: ["three-leaves", "#b4dc2c"],
  attack: ["crossed-swords", "#45c6ec"],
  strength: ["biceps", "#f0a62e"],
  defence: ["checked-shield", "#7d72f0"],
  health: ["hearts", "#ff4242"],
  carpentry: ["hand-saw", "#cfae4a"],
  enchanting: ["fairy-wand", "#f070cc"],
  community: ["three-friends", "#ff4f96"],
});

/** @typedef {keyof typeof skillLooks} SkillWord */

/** @param {SkillWord} skill */
export function skillMark(skill) {
  const [name, colour] = skillLooks[skill];
  return piece(glyph(name, colour, { size: 118 }));
}

/** A one-colour icon with the game's outline. @param {string} name @param {string} material @param {Parameters<typeof glyph>[2]} look */
export const mark = (name, material, look = {}) => piece(glyph(name, material, look));

/** A shaded drawing with the game's outline. @param {string} name @param {number} size */
export const pictured = (name, size = 112) => piece(emoji(name, size));

/** The signs of the four regions. */
export const regionLooks = /** @type {const} */ ({
  desert: ["cactus", "#2fb3a8"],
  ocean: ["wave", "#5b66ff"],
  mountain: ["peaks", "#93a3cf"],
  forest: ["pine-tree", "#3fb356"],
});

/** @param {keyof typeof regionLooks} region */
export const regionMark = (region) => {
  const [name, colour] = regionLooks[region];
  return mark(name, colour);
};
