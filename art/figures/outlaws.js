// biome-ignore-all format: a figure is one line of a table.
import { mark } from "../shapes/marks.js";
import { trident } from "../shapes/tools.js";
import { cover, headdress, hold, man, wield } from "./armed.js";
import { bandana, brown, light, pale, warm, wearing } from "./cast.js";
import { hood, onHead } from "./heads.js";
import { breath, part, skin } from "./parts.js";
import { person } from "./people.js";

/** @typedef {import("./armed.js").Figure} Figure */

const orc = "#7aa84a";
/** @param {Partial<import("./people.js").PersonLook>} look @param {Partial<import("./heads.js").HeadLook>} head */
const orcish = (look, head = {}) =>
  man({
    clothes: "bare",
    trim: "#6a4028",
    wide: 1.08,
    ...look,
    head: {
      skin: orc,
      hair: "none",
      ears: "orc",
      mouth: "tusks",
      wide: 1.08,
      eyes: { mood: "angry", iris: "#d03a2a" },
      ...head,
    },
  });

/** @param {string} colour @param {Partial<import("./people.js").PersonLook>} look @param {Partial<import("./heads.js").HeadLook>} head */
const hatsman = (colour, look, head) =>
  man({
    clothes: "coat",
    colour,
    trim: "#f0e0b8",
    ...look,
    head: { skin: light, hair: "short", eyes: { mood: "sly" }, ...head },
  });

const mouse = "#b8a8a0";
const demonHorns = part(
  `<path d="M112 66 C92 50 92 22 102 8 C108 30 122 38 134 52 Z M188 66 C208 50 208 22 198 8 C192 30 178 38 166 52 Z" fill="${skin("obsidian", "slant")}"/>`,
);
const demonWings = (/** @type {number} */ up) =>
  part(
    `<path d="M118 176 C80 130 40 128 18 ${146 - up * 8} C38 158 34 176 30 196 Q56 186 66 208 Q86 194 104 214 Z M182 176 C220 130 260 128 282 ${146 - up * 8} C262 158 266 176 270 196 Q244 186 234 208 Q214 194 196 214 Z" fill="${skin("#8a1f2a", "slant")}"/>`,
  );
/** @param {string} red @param {number} size @returns {Figure} */
const demon = (red, size) => (frame) =>
  `<g transform="translate(150 286) scale(${size}) translate(-150 -286)">${demonWings(breath(frame))}</g>${person({ size, clothes: "bare", trim: "#3a1a20", trousers: "#5a1420", boots: "#2a1018", head: { skin: red, hair: "none", ears: "elf", mouth: "tusks", hat: demonHorns, eyes: { mood: "angry", iris: "#ffd02a" } }, right: { body: trident("steel", "wood"), size: 130 } }, frame)}`;

/** Mice with swords, demons, men with hats, orcs, bandits and pirates. @type {Record<string, Figure>} */
export const outlaws = {
  mouse_cadet: man({ size: 0.84, colour: "#7a9ac0", right: hold("copper_sword", 120), head: { skin: mouse, hair: "none", ears: "mouse", eyes: { mood: "angry" }, hat: wearing("bandits_cap", 76, 116) } }),
  mouseketeer: man({ size: 0.9, colour: "#3f6ac0", cape: "#c0303a", mark: mark("fleur-de-lys", "gold"), right: hold("iron_sword", 136), head: { skin: mouse, hair: "none", ears: "mouse", beard: "moustache", hairColour: "#5a4a48", eyes: { mood: "sly" }, hat: wearing("chapeau_of_chivalry", 76, 130) } }),
  tiny_demon: demon("#e8705a", 0.74),
  small_demon: demon("#c02f3a", 0.92),
  charles: hatsman("#7a6a50", { right: hold("paddle", 120) }, { beard: "moustache", hairColour: "#4a3020", hat: wearing("fedora_of_friendship", 84, 150) }),
  derrick: hatsman("#3a4458", { right: hold("iron_dagger", 120), trim: "#c0303a" }, { skin: brown, mark: "glasses", hairColour: "#1f1a20", hat: wearing("business_hat", 84, 150) }),
  marcellus: hatsman("#8a2a4a", { right: hold("gold_sword", 140), cape: "#5a1a34" }, { skin: warm, hair: "long", beard: "goatee", hairColour: "#2a1a18", hat: wearing("chapeau_of_chivalry", 86, 146) }),
  jeffrey: hatsman("#2f2a3a", { right: hold("steady_staff", 130, { grip: [40, 100] }), trim: "#8a4ad0" }, { skin: pale, mark: "monocle", beard: "walrus", hairColour: "#c8c0b8", hat: wearing("towering_top_hat", 80, 138) }),
  orc_worker: orcish({ right: hold("iron_pickaxe", 136) }, { hat: bandana("#a8743a") }),
  orc_scout: orcish({ clothes: "vest", colour: "#5a6a3a", trim: "#3a4a2a", wide: 0.98, right: hold("iron_dagger", 124) }, { hat: hood("#4a5a30"), ears: "none" }),
  orc_footman: orcish({ clothes: "tunic", colour: "#7a5a44", right: hold("iron_spear", 170, { grip: [46, 84], turn: 12 }), left: cover("copper_shield", 100) }, { hat: part(`<path d="M92 84 C90 40 120 28 150 28 C180 28 210 40 208 84 Q150 66 92 84 Z" fill="${skin("iron", "slant")}"/>`) }),
  orc_tracker: orcish({ clothes: "vest", colour: "#8a6a3a", trim: "#5a4a2a", right: wield("high-shot", "wood", 130, { grip: [64, 64] }) }, { mark: "paint", markColour: "#2a3a1a", hair: "tail", hairColour: "#2a2018" }),
  orc_fighter: orcish({ right: hold("orc_axe", 122), wide: 1.14 }, { hair: "mohawk", hairColour: "#2a1a18", mark: "scar" }),
  orc_shaman: orcish({ clothes: "robe", colour: "#5a3a6a", trim: "#8fe04a", right: { body: mark("skull-staff", "bone", { handle: "wood", split: 46 }), size: 130, grip: [34, 98], turn: 12 } }, { mark: "paint", markColour: "#f0f0e0", hat: headdress("#8fc04a"), eyes: { mood: "glow", iris: "#8fff4a" } }),
  orc_warrior: orcish({ clothes: "plate", colour: "iron", trim: "#a03a2a", wide: 1.16, right: hold("basalt_sword", 156), left: cover("iron_shield", 110) }, { hair: "mohawk", hairColour: "#a02a1f" }),
  orc_leader: orcish({ clothes: "plate", colour: "#6a4a3a", trim: "#f5c542", cape: "#7a1a20", wide: 1.2, right: hold("orc_axe", 120), left: hold("orc_axe", 112) }, { hat: part(`<path d="M92 84 L84 30 L116 58 L150 16 L184 58 L216 30 L208 84 Q150 64 92 84 Z" fill="${skin("bone", "slant")}"/>`), mark: "scar" }),
  pickpocket: man({ colour: "#7a6a50", size: 0.94, right: hold("bag_15", 84, { grip: [64, 30] }), head: { skin: light, hair: "fringe", hairColour: "#8a5a2a", mouth: "smirk", mark: "freckles", eyes: { mood: "sly" } } }),
  footpad: man({ colour: "#4a5a4a", right: { body: mark("wood-club", "wood"), size: 110, grip: [30, 100], turn: 12 }, head: { skin: warm, hair: "none", hairColour: "#2a2018", beard: "full", eyes: { mood: "angry" }, hat: bandana("#a0303a") } }),
  cutpurse: man({ clothes: "vest", colour: "#6a3a3a", trim: "#e8dcc8", right: hold("iron_dagger", 120), left: hold("bag_15", 70, { grip: [64, 30] }), head: { skin: brown, hair: "braids", hairColour: "#1f1820", mouth: "smirk", mark: "patch", eyes: { mood: "sly" } } }),
  shadow_thief: man({ colour: "#2f2a4a", trim: "#6a4ad0", cape: "#1c1830", trousers: "#2a2438", right: hold("shadow_dagger", 130), left: hold("shadow_dagger", 130), head: { skin: "#4a3f5a", hair: "none", hat: hood("#2f2850"), mouth: "none", eyes: { mood: "glow", iris: "#b06aff" } } }),
  chef_doughty: man({ colour: "#f4ece0", trim: "#3f6ac0", wide: 1.18, right: hold("cleaver", 130), head: { skin: light, hair: "none", beard: "moustache", hairColour: "#5a3018", wide: 1.1, mouth: "grin", eyes: { mood: "angry" }, hat: onHead(mark("chef-toque", "#ffffff"), 78, 138) } }),
  gunner_liz: man({ clothes: "vest", colour: "#2f4a6a", trim: "#f0e8d8", right: hold("flintlock", 100, { grip: [30, 84], turn: 20 }), left: hold("flintlock", 100, { grip: [30, 84], turn: -20 }), head: { skin: warm, hair: "long", hairColour: "#c0442a", mouth: "smirk", mark: "freckles", eyes: { mood: "sly", iris: "#3f8a5a" }, hat: bandana("#c0303a") } }),
  mate_diego: man({ clothes: "coat", colour: "#3f5a3a", trim: "#e0b83a", right: hold("iron_sword", 150), head: { skin: brown, hair: "tail", hairColour: "#1f1618", beard: "goatee", mark: "scar", mouth: "grin", eyes: { mood: "angry" }, hat: bandana("#2f6a8a") } }),
  captain_drake: man({ clothes: "coat", colour: "#a02f3a", trim: "#f5c542", cape: "#3a1a2a", right: hold("gold_sword", 156), left: { body: mark("pirate-hook", "steel"), size: 70, grip: [64, 100] }, head: { skin: warm, hair: "long", hairColour: "#1f1618", beard: "full", mark: "patch", mouth: "grin", eyes: { mood: "angry" }, hat: wearing("laffites_hat", 88, 162) } }),
};
