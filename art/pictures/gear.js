import { piece, place } from "../brush.js";
import { woodKinds } from "../materials.js";
import { glint } from "../shapes/goods.js";
import { glyph } from "../shapes/icons.js";
import { mark, pictured } from "../shapes/marks.js";
import { small } from "../shapes/papers.js";
import { doubleAxe, fillOf, scythe, staff, sword, tool, toolHead, trident } from "../shapes/tools.js";
import { basket, candle } from "../shapes/vessels.js";
import {
  beakedMask,
  boots,
  boxingGlove,
  breastplate,
  captainsHat,
  eyeMask,
  gloves,
  hat,
  helm,
  lantern,
  leggings,
  ring,
  sandals,
  shield,
  shirt,
  spectacles,
  trousers,
} from "../shapes/wear.js";

/** @typedef {Record<string, () => string>} Pictures */

/** @type {Pictures} */
const metals = {};
for (const metal of ["copper", "iron", "silver", "azurite", "gold", "basalt", "klynite"]) {
  metals[`${metal}_helm`] = () => helm(metal);
  metals[`${metal}_body`] = () => breastplate(metal);
  metals[`${metal}_legs`] = () => leggings(metal);
  metals[`${metal}_boots`] = () => boots(metal);
  metals[`${metal}_gloves`] = () => gloves(metal);
  metals[`${metal}_shield`] = () => shield(metal);
  metals[`${metal}_dagger`] = () =>
    sword(metal, { length: 76, width: 17, tip: 34, guard: metal === "gold" ? "silver" : "gold" });
  metals[`${metal}_sword`] = () =>
    sword(metal, { length: 104, width: 12, guard: metal === "gold" ? "silver" : "gold" });
  metals[`${metal}_lantern`] = () => lantern(metal);
  metals[`${metal}_lantern_lit`] = () => lantern(metal, true);
}
for (const metal of ["copper", "iron", "azurite", "basalt", "klynite", "jade"]) {
  for (const kind of ["axe", "pickaxe", "spear", "adze"]) {
    metals[`${metal}_${kind}`] = () => tool(kind, metal, "wood", metal === "jade" ? "gold" : "");
    metals[`${metal}_${kind}_head`] = () => toolHead(kind, metal);
  }
}

const baskets = {
  small_cattail_basket: () => basket("#b8b04a", 0.74),
  cattail_basket: () => basket("#b8b04a"),
  small_cedar_basket: () => basket("cedar", 0.74),
  cedar_basket: () => basket("cedar"),
  elderwood_basket: () => basket("elderwood"),
  enormous_basket: () =>
    basket("#e0a44a", 1.04, small(pictured("red-apple"), 46, 46, 44) + small(pictured("pear"), 78, 44, 46)),
};

/** @type {Pictures} */
const rings = {
  ...Object.fromEntries(woodKinds.map((wood) => [`${wood}_ring`, () => ring(wood)])),
  gold_ring: () => ring("gold"),
  turquoise_ring: () => ring("gold", "turquoise", "round"),
  sunstone_ring: () => ring("gold", "sunstone"),
  obsidian_ring: () => ring("gold", "obsidian", "square"),
  fire_opal_ring: () => ring("gold", "fire_opal", "long"),
  jade_ring: () => ring("gold", "jade", "square"),
  amber_ring: () => ring("silver", "amber", "drop"),
  boreal_ring: () => ring("silver", "#7df0c0", "star"),
  lunar_ring: () => ring("silver", "#dfe6ff", "round") + small(mark("moon", "#7d8fe0"), 64, 40, 36),
  royal_ring: () => ring("royal", "gold", "square"),
  fishing_ring: () => ring("azurite", "#7fe0ff") + small(mark("fishing-hook", "#ffffff"), 64, 40, 34),
  ring_of_gathering: () => ring("moss", "#ff8fc0", "round") + small(mark("three-leaves", "moss"), 64, 40, 40),
  axemans_ring: () => ring("wood", "#e05a3a", "square") + small(mark("fire-axe", "steel"), 64, 36, 42),
  miners_band: () => ring("iron", "gold", "square") + small(mark("war-pick", "iron"), 64, 36, 42),
  ring_of_riches: () =>
    ring("gold", "fire_opal") + glint(24, 24, 13, "#fff6a8") + glint(104, 30, 10, "#fff6a8"),
  shellseekers_ring: () => ring("#ffb8a0", "pearl", "shell"),
  echos_embrace: () => ring("shadow", "#7dffe8") + glint(26, 30, 10, "#7dffe8"),
};

/** @type {Pictures} */
const weapons = {
  orc_axe: () => small(doubleAxe("#8fa05a"), 61, 70, 112),
  shadow_dagger: () =>
    sword("shadow", { length: 76, width: 14, tip: 34, guard: "obsidian", gem: "#c98fff", wave: true }),
  deaths_deputy: () => scythe("steel", "#6a4fa0"),
  kings_klaws: () =>
    place(claws(), { x: 26, y: 6, scale: 0.7 }) + place(claws(), { x: -26, y: 6, scale: [-0.7, 0.7] }),
  kings_klaw_left: () => place(claws(), { scale: [-1, 1] }),
  kings_klaw_right: () => claws(),
  macuahuitl: () => macuahuitl(true),
  macuahuitl_blade: () => macuahuitl(false),
  massive_femur: () => piece(place(glyph("broken-bone", "bone"), { scale: 0.01 }) + bone()),
  beast_saber: () =>
    sword("bone", { length: 104, width: 15, tip: 40, guard: "leather", grip: "#7a4a2a", gem: "gold" }),
  floodbringer: () => trident("water", "azurite"),
  saltblade: () =>
    sword("ice", { length: 104, width: 14, guard: "pearl", grip: "water", gem: "#ffffff" }) +
    glint(40, 34, 9),
  ceremonial_sword: () =>
    sword("gold", { length: 108, width: 10, guard: "blood", gem: "jade", grip: "royal" }),
  dead_sea_sword: () =>
    sword("turquoise", { length: 104, width: 14, wave: true, guard: "bone", grip: "#2a5a5a", gem: "pearl" }),
  offensive_candle: () => candle("#ff8a70", false, "iron") + small(mark("flame", "#fff2b0"), 64, 76, 54),
  offensive_candle_lit: () => candle("#ff8a70", true, "iron") + small(mark("flame", "#fff2b0"), 64, 76, 54),
  eternal_candle: () => candle("#f3ead2", false),
  eternal_candle_lit: () => candle("#f3ead2", true),
  arborbiter: () => mark("croc-sword", "moss", { handle: "wood", split: 26, turn: -90 }),
  flamebringer: () =>
    sword("fire", { length: 108, width: 15, wave: true, guard: "obsidian", grip: "blood", gem: "fire" }),
  prismatic_blade: () => prismatic(true),
  prismatic_blade_uncharged: () => prismatic(false),
  steady_staff: () => staff("wood", "gold"),
  snow_staff: () => staff("#5a7fb0", "ice") + small(mark("snowflake-2", "#ffffff"), 93, 33, 36),
  ice_breaker: () => tool("pickaxe", "ice", "#4a6ab0", "silver") + glint(24, 22, 9),
  thirst_thief: () =>
    sword("#ffb84a", { length: 100, width: 13, guard: "turquoise", grip: "#a3622a", gem: "water" }),
  paddle: () =>
    place(
      piece(
        `<path d="M56 66 L72 66 L70 128 L58 128 Z" fill="${fillOf("wood", "across")}"/><path d="M50 124 h28 v12 h-28 Z" fill="${fillOf("wood")}"/><path d="M64 -8 C88 -8 92 20 86 46 C82 62 74 70 64 72 C54 70 46 62 42 46 C36 20 40 -8 64 -8 Z" fill="${fillOf("maple")}"/><path d="M40 24 L88 24 L88 34 L40 34 Z" fill="#e0503a"/>`,
      ),
      { turn: 40, scale: 0.97 },
    ),
  dip_net: () => dipNet(),
  cleaver: () => mark("meat-cleaver", "steel", { handle: "wood", split: 34 }),
  anvils_companion: () => tool("hammer", "iron", "leather", "gold") + glint(106, 88, 11, "#ffb03a"),
  alchemists_kris: () => sword("#c47bff", { length: 88, width: 13, wave: true, tip: 24, gem: "jade" }),
  flintlock: () => mark("blunderbuss", "iron", { handle: "wood", split: 52 }),
  powder_rifle: () => mark("musket", "steel", { handle: "wood", split: 42 }),
  air_rifle: () => mark("winchester-rifle", "azurite", { handle: "maple", split: 42 }),
  hand_saw: () => mark("hand-saw", "steel", { handle: "wood", split: 34 }),
  sturdy_hand_saw: () => mark("crosscut-saw", "azurite", { handle: "red_fir", split: 24 }),
  dream_axe: () =>
    tool("axe", "dream", "#6a5ad0", "silver") + glint(28, 22, 10) + glint(104, 70, 9, "#d8ccff"),
  dream_pickaxe: () =>
    tool("pickaxe", "dream", "#6a5ad0", "silver") + glint(40, 56, 10) + glint(58, 96, 8, "#d8ccff"),
  jeweled_pickaxe: () => tool("pickaxe", "gold", "royal", "silver") + gems(),
};

/** A net on a hoop. */
const dipNet = () =>
  place(
    piece(`<path d="M58 60 H70 L69 140 H59 Z" fill="${fillOf("wood", "across")}"/>`) +
      piece(
        `<path d="M26 18 C22 66 44 84 64 84 C84 84 106 66 102 18 Z" fill="#9fd4ea" fill-opacity=".45"/><path d="M40 22 L84 76 M62 24 L96 58 M88 22 L44 76 M66 24 L32 58 M30 38 L62 82 M98 38 L66 82" stroke="#e4f8ff" stroke-width="4"/>`,
      ) +
      piece(
        `<ellipse cx="64" cy="16" rx="41" ry="15" fill="none" stroke="${fillOf("maple")}" stroke-width="9"/>`,
      ),
    { turn: 38, scale: 0.92, y: 2 },
  );

const gems = () =>
  [
    ["fire_opal", 41, 23],
    ["jade", 75, 40],
    ["azurite", 107, 61],
  ]
    .map(
      ([stone, x, y], index) =>
        `<circle cx="${x}" cy="${y}" r="${index === 1 ? 12 : 8}" fill="${fillOf(String(stone), "round")}" stroke="#15121c" stroke-width="3"/>`,
    )
    .join("");

const bone = () =>
  place(
    `<path d="M52 22 C40 8 54 -6 64 6 C74 -6 88 8 76 22 C72 30 72 92 76 100 C90 112 76 128 64 116 C52 128 38 112 52 100 C56 92 56 30 52 22 Z" fill="${fillOf("bone")}"/>`,
    { turn: 42, scale: 1.02, y: 2 },
  );

/** Three golden blades on a fist. */
const claws = () =>
  place(
    piece(
      [26, 52, 78]
        .map(
          (x) =>
            `<path d="M${x} 66 C${x - 8} 38 ${x - 2} 12 ${x + 22} -10 C${x + 20} 16 ${x + 18} 40 ${x + 20} 66 Z" fill="${fillOf("gold")}"/>`,
        )
        .join(""),
    ) +
      piece(`<path d="M36 98 H94 L102 126 Q66 134 28 126 Z" fill="${fillOf("gold")}"/>`) +
      piece(
        `<path d="M30 56 H100 Q112 58 110 74 L104 98 Q100 108 88 108 H44 Q28 108 24 94 L18 74 Q18 58 30 56 Z" fill="${fillOf("royal")}"/><path d="M41 58 V82 M64 58 V82 M87 58 V82 M22 84 Q60 76 84 90" stroke="#15121c" stroke-opacity=".6" stroke-width="4" fill="none"/>`,
      ),
    { turn: 24, scale: 0.85, x: -1, y: 2 },
  );

/** @param {boolean} finished */
function macuahuitl(finished) {
  const teeth = [0, 1, 2, 3, 4]
    .map(
      (i) =>
        `<path d="M46 ${8 + i * 16} L32 ${10 + i * 16} L34 ${21 + i * 16} L46 ${21 + i * 16} Z M82 ${8 + i * 16} L96 ${10 + i * 16} L94 ${21 + i * 16} L82 ${21 + i * 16} Z" fill="${fillOf("obsidian")}"/>`,
    )
    .join("");
  const grip = finished
    ? `<path d="M56 92 h16 v34 h-16 Z" fill="${fillOf("blood")}"/><path d="M50 122 h28 v10 h-28 Z" fill="${fillOf("gold")}"/>`
    : `<path d="M58 92 h12 v14 h-12 Z" fill="${fillOf("wood")}"/>`;
  return place(
    piece(teeth) +
      piece(
        `<path d="M46 -2 Q64 -12 82 -2 L82 90 L74 98 L54 98 L46 90 Z" fill="${fillOf("wood")}"/><path d="M58 10 L70 10 L64 24 Z M58 40 L70 40 L64 54 Z M58 68 L70 68 L64 82 Z" fill="#e0a03a"/>`,
      ) +
      piece(grip),
    { turn: 40, y: finished ? 0 : 6 },
  );
}

/** @param {boolean} charged */
function prismatic(charged) {
  const blade = sword(charged ? "#c8f4ff" : "#8d93a5", {
    length: 108,
    width: 14,
    guard: "silver",
    grip: charged ? "royal" : "iron",
    gem: charged ? "fire_opal" : "",
  });
  if (!charged) return blade;
  const colours = ["#ff4f6e", "#ffb02e", "#ffee4a", "#3fe07a", "#3fa8ff", "#b45cff"];
  const bars = colours.map(
    (colour, i) =>
      `<path d="M${60 + i * 9} ${60 - i * 9} l9 -9 l7 7 l-9 9 Z" fill="${colour}" opacity=".85"/>`,
  );
  return blade + bars.join("") + glint(104, 40, 10) + glint(70, 16, 9);
}

/** @type {Pictures} */
const clothes = {
  fishing_hat: () =>
    hat("#4f9ad0", { kind: "wide", band: "#f0e0b0" }) + small(mark("fishing-hook", "gold"), 92, 64, 38),
  fishing_boots: () =>
    boots("#3f8a5a", "#f0c83a", "#22352a", small(mark("fishing-hook", "#fff2b0"), 43, 48, 42)),
  gatherers_hat: () => hat("#a8c24a", { kind: "wide", band: "#6a4a2a", feather: "#ff8fc0" }),
  axemans_bycocket: () => hat("#3f8a4a", { kind: "fedora", band: "#6a3a22", feather: "blood" }),
  miners_cap: () =>
    hat("#f0b62e", { kind: "beanie", band: "#5a4a2a" }) +
    piece(
      `<circle cx="64" cy="54" r="17" fill="${fillOf("iron")}"/><circle cx="64" cy="54" r="11" fill="#fffbd0"/>`,
      { line: 2 },
    ),
  royal_crown: () =>
    mark("queen-crown", "gold") +
    `<g stroke="#15121c" stroke-width="2.500"><circle cx="40" cy="92" r="6" fill="#e0344a"/><circle cx="64" cy="94" r="7" fill="#3f8fff"/><circle cx="88" cy="92" r="6" fill="#2fc27a"/></g>`,
  royal_tiara: () =>
    mark("tiara", "silver") +
    `<circle cx="64" cy="66" r="7" fill="#ff6ab0" stroke="#15121c" stroke-width="2.500"/>`,
  royal_body: () =>
    shirt("royal", { trim: "#f5c542", mark: small(mark("fleur-de-lys", "gold"), 64, 68, 44) }),
  royal_pants: () => trousers("royal", "gold", small(mark("fleur-de-lys", "gold"), 42, 62, 44)),
  royal_gloves: () => gloves("royal", "gold", small(mark("fleur-de-lys", "gold"), 62, 70, 46)),
  royal_boots: () => boots("royal", "gold", undefined, small(mark("fleur-de-lys", "gold"), 43, 48, 42)),
  royal_shield: () => shield("royal", "gold", small(mark("lion", "gold"), 64, 62, 62)),
  royal_lantern: () => lantern("royal") + small(mark("fleur-de-lys", "gold"), 64, 70, 54),
  royal_lantern_lit: () => lantern("royal", true) + small(mark("fleur-de-lys", "gold"), 64, 70, 54),
  royal_goblet: () => mark("jeweled-chalice", "gold"),
  mercurial_cap: () =>
    small(pictured("wing"), 100, 36, 60) +
    `<g transform="translate(128 0) scale(-1 1)">${small(pictured("wing"), 100, 36, 60)}</g>` +
    hat("silver", { kind: "wide", band: "gold" }),
  business_hat: () => hat("#3a3f4a", { kind: "fedora", band: "#c0303a" }),
  fedora_of_friendship: () =>
    hat("#a8703a", { kind: "fedora", band: "#ff7fb0" }) + small(pictured("red-heart"), 64, 70, 28),
  chapeau_of_chivalry: () => hat("#8a2a4a", { kind: "wide", band: "gold", feather: "#f2ead8" }),
  towering_top_hat: () => hat("#2f2a3a", { kind: "top", band: "#8a4ad0" }),
  laffites_hat: () => captainsHat("#54466a", small(mark("pirate-skull", "#fff6dc"), 64, 62, 54)),
  deucalions_helm: () => helm("gold", "blood"),
  bandits_cap: () => hat("#7a7a48", { kind: "cap" }) + eyeMask("#4a3a5a"),
  lucky_hat: () =>
    hat("#2fa04a", { kind: "top", band: "#f5c542" }) + small(mark("shamrock", "#8fe04a"), 64, 46, 42),
  alchemists_mask: () => small(beakedMask("#a8794f"), 62, 66, 118),
  rose_tinted_glasses: () => small(spectacles("#ff6aa0"), 64, 64, 120),
  mirrored_mask: () => mark("domino-mask", "silver") + glint(40, 44, 11) + glint(92, 78, 8),
  volcanic_chain: () =>
    shirt("#4a3a48", { trim: "#ff7a3a", sleeves: "short", mark: small(mark("flame", "fire"), 64, 70, 56) }),
  knights_armor: () =>
    breastplate(
      "steel",
      "",
      '<path d="M57 30 h14 v24 h22 v14 h-22 v46 h-14 v-46 h-22 v-14 h22 Z" fill="#c0303a"/>',
    ),
  bossen_blouse: () => shirt("#f2ead8", { trim: "#c0303a" }),
  kuroshios_boots: () => boots("#2a4a8a", "#e8e0d0", undefined, small(mark("wave", "#c8f0ff"), 43, 48, 42)),
  virginias_dress: () => pictured("dress"),
  gloam_duster: () => shirt("#4c3d86", { trim: "#a88ae8", mark: small(mark("moon", "#ffe9a8"), 64, 70, 44) }),
  shield_of_foresight: () => shield("azurite", "silver", small(mark("eye", "gold"), 64, 64, 70)),
  giga_glove: () => boxingGlove("#ff4a34", "#ffe2b0"),
  desert_sandals: () => sandals("#c9954a", "#2fb3a8"),
  forest_boots: () => boots("#3f7a3a", "#8a5a32", undefined, small(mark("pine-tree", "#c8f07a"), 43, 48, 42)),
  mountain_mitts: () => mark("winter-gloves", "#7f93c8"),
  ocean_gloves: () => gloves("#3f5fe0", "#a8e0ff", small(mark("wave", "#c8f0ff"), 62, 70, 48)),
  trail_legs: () =>
    trousers(
      "#a8834a",
      "wood",
      '<path d="M24 56 H52 V86 H22 Z" fill="#6f5228" stroke="#15121c" stroke-width="3"/><path d="M23 56 H52 V66 H22 Z" fill="#d8b478"/>',
    ),
  timber_tights: () => trousers("#3f8a4a", "cedar", small(mark("pine-tree", "#c8f07a"), 41, 64, 52)),
  winter_coat: () => mark("moncler-jacket", "#3fa8e8"),
  winter_pants: () =>
    trousers(
      "#3f8fd0",
      "#e8f4ff",
      '<path d="M22 50 L62 46 M19 74 L60 72 M16 98 L57 98" stroke="#e8f4ff" stroke-width="8"/>',
    ),
  mountain_boots: () => boots("#5a6f9a", "#f2f6ff", undefined, small(mark("peaks", "#f2f6ff"), 43, 48, 40)),
  mountain_hat: () =>
    hat("#3f8fd0", { kind: "beanie", band: "#f2f6ff" }) +
    piece(`<circle cx="64" cy="16" r="13" fill="${fillOf("#f2f6ff", "round")}"/>`, { line: 2 }),
  verdant_hat: () =>
    hat("#4fb04a", { kind: "fedora", band: "#ffd25a" }) + small(mark("three-leaves", "moss"), 92, 60, 44),
  verdant_shirt: () => shirt("#4fb04a", { trim: "#ffe27a" }),
  verdant_pants: () => trousers("#4fb04a", "#ffd25a", small(mark("three-leaves", "#ffe27a"), 42, 64, 46)),
  verdant_boots: () =>
    boots("#4fb04a", "#ffd25a", undefined, small(mark("three-leaves", "#ffe27a"), 43, 48, 42)),
  verdant_gloves: () => gloves("#4fb04a", "#ffd25a", small(mark("three-leaves", "#ffe27a"), 62, 70, 50)),
};

/** The river outfit in its four colours; the first is the plain one. */
const river = { "": "#2f9ee8", _pink: "#f0559a", _orange: "#ff9433", _green: "#2fc4a0" };
for (const [ending, colour] of Object.entries(river)) {
  clothes[`river_hat${ending}`] = () => hat(colour, { kind: "wide", band: "#fff2d0" });
  clothes[`river_shirt${ending}`] = () =>
    shirt(colour, {
      sleeves: "short",
      trim: "#fff2d0",
      mark: small(mark("wave", "#ffffff"), 64, 76, 40),
    });
  clothes[`river_shorts${ending}`] = () => mark("shorts", colour);
  clothes[`river_sandals${ending}`] = () => sandals("#c98f5f", colour, "crossed");
  clothes[`river_gloves${ending}`] = () =>
    gloves(colour, "#fff2d0", small(mark("droplets", "#fff2d0"), 62, 70, 46));
}

/** @type {Pictures} */
export const gear = { ...metals, ...baskets, ...rings, ...weapons, ...clothes };
