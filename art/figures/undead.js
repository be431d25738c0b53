// biome-ignore-all format: a figure is one line of a table.
import { mark } from "../shapes/marks.js";
import { cover, hold, man } from "./armed.js";
import { skullHead } from "./heads.js";
import { part, skin } from "./parts.js";

/** @param {string} bone @param {string} glow @param {Partial<import("./people.js").PersonLook>} look @param {string} hat */
const risen = (bone, glow, look, hat = "") =>
  man({ clothes: "tunic", gloves: bone, ...look, head: { skin: bone, instead: skullHead(bone, glow), hat } });

const coral = part(
  `<path d="M108 64 C96 44 84 40 78 18 M96 42 L106 20 M150 44 V8 M150 26 L134 8 M150 22 L168 4 M192 64 C204 44 216 40 222 18 M204 42 L194 20" stroke="#ff7a8a" stroke-width="13" fill="none" stroke-linecap="round"/>`,
);

/** The eight of the echo. @type {Record<string, import("./armed.js").Figure>} */
export const undead = {
  bone_guard: risen("#e8dfc8", "#ff9a4a", { colour: "#6a5a4a", right: hold("copper_sword", 136), left: cover("copper_shield", 96) }),
  withered_walker: risen("#b8c08a", "#c8ff5a", { colour: "#5a6a3a", trousers: "#4a4a34", clothes: "vest", trim: "#7a7a5a" }, part('<path d="M100 74 L90 50 M122 56 L118 34 M178 56 L186 32 M200 74 L212 54" stroke="#5a6a3a" stroke-width="7" stroke-linecap="round"/>', 2)),
  skull_soldier: risen("#f0ead8", "#ff4a4a", { clothes: "plate", colour: "iron", trim: "#8a2a2a", right: hold("iron_sword", 150), left: cover("iron_shield", 104) }, part(`<path d="M88 92 C86 40 116 26 150 26 C184 26 214 40 212 92 Q150 70 88 92 Z" fill="${skin("iron", "slant")}"/><path d="M142 30 h16 v46 h-16 Z" fill="#a03a3a"/>`)),
  pale_priestess: risen("#f4f0ff", "#d07aff", { clothes: "dress", colour: "#d8d0ec", trim: "#9a6ad0", right: { body: mark("orb-wand", "#d0a8ff", { handle: "bone", split: 60 }), size: 150, grip: [34, 98], turn: 12 } }, part(`<path d="M78 170 C60 80 96 22 150 22 C204 22 240 80 222 170 L204 168 C214 100 196 62 150 60 C104 62 86 100 96 168 Z" fill="${skin("#e8e0f8", "slant")}"/>`)),
  coral_sentinel: risen("#ffd8c8", "#5fe8ff", { clothes: "plate", colour: "#e86a78", trim: "#ffd0a8", right: hold("floodbringer", 150) }, coral),
  coral_guardian: risen("#ffc8b0", "#ffe85a", { clothes: "plate", colour: "#c8405a", trim: "#5fd0c8", wide: 1.14, right: hold("dead_sea_sword", 156), left: cover("azurite_shield", 116) }, coral),
  brine_reaver: risen("#b8e8e0", "#5affc8", { clothes: "coat", colour: "#1f5a68", trim: "#a8f0e0", cape: "#0f3a48", wide: 1.08, right: hold("deaths_deputy", 150, { grip: [48, 78], turn: -30, flip: false }) }, part(`<path d="M62 84 Q150 14 238 84 Q150 54 62 84 Z" fill="${skin("#1f4a58", "slant")}"/><path d="M66 82 Q150 48 234 82" stroke="#5fd0c0" stroke-width="7" fill="none"/>`)),
  abyssal_echo: risen("#7a6ad0", "#ff7af0", { clothes: "robe", colour: "#1a1448", trim: "#8a6aff", cape: "#0c0a28", wide: 1.16, gloves: "#7a6ad0", right: hold("shadow_dagger", 150), left: hold("shadow_dagger", 150) }, part(`<path d="M92 80 L70 6 L122 52 L150 -4 L178 52 L230 6 L208 80 Q150 56 92 80 Z" fill="${skin("#5a3ad0", "slant")}"/>`)),
};
