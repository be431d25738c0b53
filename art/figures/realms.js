// biome-ignore-all format: a figure is one line of a table.
import { consumables } from "../pictures/consumables.js";
import { gear } from "../pictures/gear.js";
import { resources } from "../pictures/resources.js";
import { mark, pictured } from "../shapes/marks.js";
import { smaller } from "./animals.js";
import { cover, emptyHelm, headdress, hold, man } from "./armed.js";
import { brown, dark, light, pale, villagers, warm } from "./cast.js";
import { spirit } from "./conjured.js";
import { hood, onHead, skullHead } from "./heads.js";
import { part, skin, soft } from "./parts.js";

/** @typedef {import("./armed.js").Figure} Figure */

const aurum = "#f5c95a";
/** @param {number} rank */
const aurumHead = (rank) => ({
  skin: "#ffe0a0",
  hair: /** @type {const} */ ("none"),
  mouth: /** @type {const} */ ("stern"),
  eyes: { mood: /** @type {const} */ ("glow"), iris: "#ffb81f" },
  hat:
    rank < 3
      ? onHead(gear.gold_helm?.() ?? "", 112, 128 + rank * 8)
      : onHead(gear.royal_crown?.() ?? "", 70, 128),
});

const ghostFace = "#c8c0d8";

/** One of the four kin: a child of its land. @param {string} flesh @param {string} hair @param {string} glow @param {string} thing @param {string} cloth */
const kin = (flesh, hair, glow, thing, cloth) =>
  man({
    clothes: "robe",
    colour: cloth,
    trim: glow,
    mark: mark("cut-diamond", glow),
    right: hold(thing, 120, { grip: [64, 90] }),
    head: {
      skin: flesh,
      hair: "spiky",
      hairColour: hair,
      ears: "elf",
      mouth: "stern",
      mark: "paint",
      markColour: glow,
      eyes: { mood: "glow", iris: glow },
    },
  });

/** Those who serve a realm: of gold, of the plains, of the council, of the grove and of the church. @type {Record<string, Figure>} */
export const realms = {
  aurum_peon: man({ clothes: "tunic", colour: aurum, trim: "#fff6c8", right: hold("gold_dagger", 116), head: { ...aurumHead(0), hat: "", hair: "short", hairColour: "#d8901f" } }),
  aurum_soldier: man({ clothes: "plate", colour: "gold", trim: "#c0303a", right: hold("gold_sword", 144), left: cover("gold_shield", 104), head: { ...aurumHead(1), instead: emptyHelm("gold", "#ffffff", "#fff2a0") } }),
  aurum_major: man({ clothes: "plate", colour: "gold", trim: "#3f6ac0", cape: "#3f6ac0", wide: 1.08, right: hold("ceremonial_sword", 156), head: { ...aurumHead(2), instead: emptyHelm("gold", "#3f80e0", "#a8f0ff") } }),
  aurum_lord: man({ clothes: "robe", colour: "#c8861f", trim: "#fff6c8", cape: "#8a1f3a", wide: 1.14, right: hold("royal_goblet", 90, { grip: [64, 90] }), left: hold("gold_sword", 150), head: { ...aurumHead(3), beard: "full", hairColour: "#fff0b8" } }),
  tamah_tyro: man({ clothes: "bare", trim: "#c8843a", size: 0.94, right: hold("copper_spear", 160, { grip: [46, 84], turn: 12 }), head: { skin: brown, hair: "short", hairColour: "#1f1618", mark: "paint", markColour: "#f0503a", eyes: { mood: "angry" }, hat: headdress("#e0c878", [0]) } }),
  tamah_adept: man({ clothes: "vest", colour: "#b0643a", trim: "#e8c88a", right: hold("azurite_spear", 170, { grip: [46, 84], turn: 12 }), head: { skin: brown, hair: "braids", hairColour: "#1f1618", mark: "paint", markColour: "#3fa8e0", eyes: { mood: "angry" } } }),
  tamah_healer: man({ clothes: "dress", colour: "#3f8a6a", trim: "#f0e0a0", right: { body: mark("three-leaves", "moss"), size: 90, grip: [64, 110] }, head: { skin: dark, hair: "long", hairColour: "#2a1c1a", mark: "paint", markColour: "#8ff0a0", mouth: "stern", hat: headdress("#5fc08a") } }),
  tamah_shaman: man({ clothes: "robe", colour: "#8a3a2a", trim: "#f5c542", cape: "#5a2a20", right: { body: mark("totem-mask", "#e0a83a"), size: 96, grip: [64, 110] }, head: { skin: brown, hair: "long", hairColour: "#d8d0c8", mark: "old", eyes: { mood: "glow", iris: "#ffb02a" }, hat: headdress("#e0503a") } }),
  scout_charlie: man({ colour: "#6a8a4a", trim: "#f0e8c8", size: 0.92, right: { body: mark("spyglass", "gold"), size: 96, grip: [40, 90] }, head: { skin: light, hair: "spiky", hairColour: "#e0b04a", mark: "freckles", mouth: "grin", hat: part(`<path d="M66 88 Q150 56 234 88 Q150 108 66 88 Z M104 82 C104 40 196 40 196 82 Z" fill="${skin("#b08a4a", "slant")}"/>`) } }),
  trapper_teddy: man({ colour: "#8a5a3a", trim: "#e8d0a8", wide: 1.14, right: { body: mark("wolf-trap", "iron"), size: 100, grip: [64, 40] }, head: { skin: warm, hair: "short", hairColour: "#7a3a1c", beard: "full", eyes: { mood: "angry" }, hat: part(`<path d="M86 92 C80 36 116 20 150 20 C184 20 220 36 214 92 L206 130 L192 88 Q150 70 108 88 L94 130 Z" fill="${skin("#9a7a5a", "slant")}"/><path d="M96 84 Q150 62 204 84" stroke="#e8d8c0" stroke-width="13" fill="none"/>`) } }),
  major_penny: man({ clothes: "coat", colour: "#3a6a8a", trim: "#f5c542", right: hold("powder_rifle", 160, { grip: [44, 90], turn: 12 }), head: { skin: pale, hair: "bun", hairColour: "#c86a2a", mouth: "stern", eyes: { mood: "sly", iris: "#3f7a4a" }, hat: part(`<path d="M86 84 Q150 56 214 84 L208 96 Q150 74 92 96 Z" fill="#1f2a3a"/><path d="M98 80 C96 44 204 44 202 80 Q150 62 98 80 Z" fill="${skin("#3a6a8a", "slant")}"/><circle cx="150" cy="62" r="8" fill="#f5c542"/>`) } }),
  captain_izzy: man({ clothes: "coat", colour: "#1f2f5a", trim: "#ffffff", cape: "#8a1f2a", right: hold("saltblade", 156), head: { skin: dark, hair: "curly", hairColour: "#1c1418", mouth: "smirk", mark: "scar", eyes: { mood: "angry", iris: "#c08a2a" }, hat: part(`<path d="M70 78 Q96 26 150 34 Q204 26 230 78 Q150 40 70 78 Z" fill="${skin("#1f2f5a", "slant")}"/><path d="M74 76 Q150 42 226 76" stroke="#f5c542" stroke-width="7" fill="none"/>`) } }),
  governor_emily: man({ ...villagers.emily?.look, head: villagers.emily?.look.head ?? { skin: pale }, cape: "#2a1a3a", right: hold("ceremonial_sword", 150), left: { body: consumables.hidden_agenda?.() ?? "", size: 80, grip: [64, 90] } }),
  admiral_mary: man({ clothes: "coat", colour: "#f0ece4", trim: "#2a4a9a", cape: "#1f2f6a", right: hold("dead_sea_sword", 156), head: { skin: warm, hair: "tail", hairColour: "#e8d8b0", mouth: "stern", eyes: { mood: "angry", iris: "#2f6ad0" }, hat: part(`<path d="M66 80 Q150 8 234 80 Q150 50 66 80 Z" fill="${skin("#1f2f6a", "slant")}"/><path d="M70 78 Q150 44 230 78" stroke="#f5c542" stroke-width="8" fill="none"/><circle cx="150" cy="44" r="10" fill="#ffffff"/>`) } }),
  captain_redfist: man({ clothes: "plate", colour: "#8a2a2a", trim: "#f0a83a", gloves: "#e0342a", wide: 1.18, right: { body: gear.giga_glove?.() ?? "", size: 76, grip: [68, 84], turn: 180, worn: true }, left: { body: gear.giga_glove?.() ?? "", size: 76, grip: [68, 84], turn: 180, worn: true }, head: { skin: brown, hair: "none", beard: "sides", hairColour: "#c0301f", mark: "scar", mouth: "stern", wide: 1.06, eyes: { mood: "angry" } } }),
  high_councilor: man({ clothes: "robe", colour: "#2a1f4a", trim: "#d8b84a", cape: "#5a1a4a", right: { body: mark("orb-wand", "royal", { handle: "gold", split: 60 }), size: 150, grip: [34, 98], turn: 12 }, head: { skin: pale, hair: "long", hairColour: "#f0f0f4", beard: "long", mark: "old", eyes: { mood: "glow", iris: "#d84aff" }, hat: onHead(gear.royal_tiara?.() ?? "", 74, 120) } }),
  wood_sprite: man({ size: 0.82, clothes: "dress", colour: "moss", trim: "#f0a0d0", head: { skin: "#b8e07a", hair: "spiky", hairColour: "#2f8a3a", ears: "elf", mouth: "smirk", eyes: { mood: "sly", iris: "#e04a8a" }, hat: `<g transform="translate(176 26) scale(.42)">${pictured("blossom")}</g>` }, right: { body: resources.twig?.() ?? "", size: 90, grip: [40, 100] } }),
  forest_spirit: smaller(0.92, (frame) => spirit("#4ad08a", frame, part('<path d="M112 58 C96 34 82 32 74 6 M94 34 L76 32 M188 58 C204 34 218 32 226 6 M206 34 L224 32" stroke="#8a6a44" stroke-width="10" fill="none" stroke-linecap="round"/>', 2), "#f4ffb0")),
  mush_monk: man({ clothes: "robe", colour: "#a8703a", trim: "#f4e0b0", right: hold("steady_staff", 130, { grip: [40, 100] }), head: { skin: "#f0dcc0", hair: "none", ears: "none", mouth: "stern", eyes: { mood: "angry" }, hat: part(`<path d="M44 96 C40 34 96 2 150 2 C204 2 260 34 256 96 Q150 62 44 96 Z" fill="${skin("#d0392e", "slant")}"/><g fill="#fff4e0"><ellipse cx="100" cy="52" rx="17" ry="13"/><ellipse cx="156" cy="30" rx="18" ry="13"/><ellipse cx="208" cy="58" rx="15" ry="12"/><ellipse cx="152" cy="64" rx="10" ry="7"/></g>`) } }),
  gourd_guard: man({ clothes: "plate", colour: "#5a8a3a", trim: "#f0a83a", right: { body: mark("halberd", "steel", { handle: "wood", split: 44 }), size: 160, grip: [40, 96], turn: 12 }, head: { skin: "#ff8f1f", instead: part(`<path d="M138 52 C136 30 146 18 160 14 L168 24 C160 32 160 42 162 52 Z" fill="${skin("moss", "slant")}"/><path d="M150 46 C176 34 234 52 232 112 C230 156 190 172 150 168 C110 172 70 156 68 112 C66 52 124 34 150 46 Z" fill="${skin("#ff8f1f")}"/><path d="M118 50 C98 84 98 136 118 166 M182 50 C202 84 202 136 182 166 M150 46 V168" stroke="#b0500f" stroke-width="5" fill="none" opacity=".6"/><path d="M104 88 L138 104 L108 114 Z M196 88 L162 104 L192 114 Z M108 130 L124 138 L136 128 L150 140 L164 128 L176 138 L192 130 Q176 158 150 158 Q124 158 108 130 Z" fill="#ffe24a" stroke="#5a2408" stroke-width="4"/>`) } }),
  faceless_one: man({ clothes: "robe", colour: "#4a4460", trim: "#8a80a8", gloves: ghostFace, head: { skin: ghostFace, hair: "none", ears: "none", instead: hood("#4a4460") + part(`<ellipse cx="150" cy="112" rx="46" ry="48" fill="${soft("#e8e0f0")}"/><path d="M132 96 V128 M168 96 V128" stroke="#b8a8c8" stroke-width="5" stroke-linecap="round"/>`, 2) } }),
  old_knight: man({ clothes: "plate", colour: "#8a8478", trim: "#6a3a2a", right: hold("iron_sword", 150), left: cover("iron_shield", 108), head: { skin: ghostFace, instead: emptyHelm("#8f8a80", "#7a3a34", "#a8e8ff") } }),
  ancient_knight: man({ clothes: "plate", colour: "#4f6a60", trim: "#c9a23a", cape: "#2a3a38", wide: 1.12, right: hold("basalt_sword", 164), left: cover("basalt_shield", 112), head: { skin: ghostFace, instead: emptyHelm("#5a7a6c", "#c9a23a", "#7dffb0") } }),
  soul_keeper: man({ clothes: "robe", colour: "#1f1830", trim: "#5ff0e0", cape: "#120e20", wide: 1.08, gloves: "bone", right: hold("deaths_deputy", 150, { grip: [48, 78], turn: -30, flip: false }), left: { body: resources.skelessence?.() ?? "", size: 74, grip: [64, 100] }, head: { skin: "bone", instead: skullHead("#d8d0c0", "#5ff0e0") + hood("#1f1830") } }),
  mountain_kin: kin("#a8b0cc", "#f0f4ff", "#a8c8ff", "mountain_core", "#5a6890"),
  desert_kin: kin("#e8b878", "#c8602a", "#5ff0d8", "desert_core", "#a8703a"),
  ocean_kin: kin("#8ac8f0", "#1f4fc0", "#7de0ff", "ocean_core", "#2a4fa8"),
  forest_kin: kin("#a8d088", "#2a7a3a", "#b8ff7a", "forest_core", "#3a6a3a"),
};
