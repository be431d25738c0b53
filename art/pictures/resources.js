import { piece, place, shade } from "../brush.js";
import { tonesOf } from "../materials.js";
import { eel, fish, garnish, ray } from "../shapes/fish.js";
import {
  bed,
  bedding,
  boards,
  chair,
  core,
  eye,
  gem,
  glint,
  hide,
  ingot,
  logs,
  ore,
  rope,
  table,
} from "../shapes/goods.js";
import { mark, pictured } from "../shapes/marks.js";
import { small } from "../shapes/papers.js";
import { bloom, bramble, cattails, cluster, mushroom, rootPlant, rose, spike } from "../shapes/plants.js";
import { fillOf } from "../shapes/tools.js";
import { fishes } from "./fishes.js";

/** @typedef {import("./gear.js").Pictures} Pictures */

/** @type {Pictures} */
const made = {};
for (const metal of ["copper", "iron", "silver", "azurite", "gold", "basalt", "klynite"]) {
  made[`${metal}_bar`] = () => ingot(metal);
  made[metal === "copper" ? "copper_ore2" : `${metal}_ore`] = () => ore(metal);
}
for (const wood of ["hemlock", "red_fir", "oak", "maple", "cedar", "elderwood"]) {
  made[`${wood}_log`] = () => logs(wood);
  made[`${wood}_board`] = () => boards(wood);
}

/** @type {Pictures} */
const furniture = {
  hemlock_chair: () => chair("hemlock"),
  red_fir_chair: () => chair("red_fir"),
  royal_chair: () => chair("royal", "gold"),
  maple_table: () => table("maple"),
  cedar_table: () => table("cedar"),
  royal_table: () => table("royal", "gold"),
  red_fir_bed_frame: () => bed("red_fir"),
  maple_bed_frame: () => bed("maple"),
  elderwood_bed_frame: () => bed("elderwood"),
  red_fir_bed: () => bed("red_fir", "#b8b04a", small(cattails(), 76, 68, 54)),
  maple_bed: () => bed("maple", "#4a8fe0", small(mark("feather", "#f4f6ff"), 76, 68, 50)),
  elderwood_bed: () => bed("elderwood", "#b45cf0", small(mark("moon", "#fff2b0"), 76, 68, 46)),
  cattail_bedding: () => bedding("#b8b04a", "#d8d09a", 0, small(cattails(), 64, 80, 72)),
  feather_bedding: () => bedding("#4a8fe0", "#f4f6ff", 3, small(mark("feather", "#f4f6ff"), 64, 86, 60)),
  best_bedding: () => bedding("#b45cf0", "#fff2d0", 5, small(mark("moon", "#fff2b0"), 64, 90, 52)),
  giant_quilt: () => bedding("#ff7f5a", "#ffe27a", 9, small(pictured("red-heart"), 64, 90, 46)),
};

/** @type {Pictures} */
const caught = {
  lamprey: () => eel("#5a5f4a", "#c8c8a0"),
  cooked_lamprey: () => eel("#5a5f4a", "#ffd08a", true),
  bat_ray: () => ray("#5a4a72", "#ffe0a0"),
  cooked_bat_ray: () => ray("#5a4a72", "#ffd08a", true),
  halibut: () => halibut(false),
  cooked_halibut: () => halibut(true),
};
for (const [name, look] of Object.entries(fishes)) {
  caught[name] = () => fish(look);
  caught[`cooked_${name}`] = () => fish(look, true);
}

/** A flat fish with both eyes on one side. @param {boolean} cooked */
function halibut(cooked) {
  const colours = cooked ? ["#f6c77a", "#c9803a", "#7a4218"] : ["#b8b48a", "#7a7a4a", "#3f4228"];
  return (
    place(
      piece(
        `<path d="M96 64 L122 42 L120 86 Z" fill="${colours[1]}"/><path d="M6 64 C24 14 76 6 104 58 L104 70 C76 122 24 114 6 64 Z" fill="${colours[2]}"/><path d="M12 64 C30 28 72 22 98 62 C72 106 30 100 12 64 Z" fill="${shade(colours)}"/><g fill="${colours[2]}" opacity=".6"><circle cx="52" cy="48" r="6"/><circle cx="72" cy="60" r="7"/><circle cx="54" cy="80" r="5"/><circle cx="82" cy="78" r="4"/></g>${cooked ? '<path d="M44 36 L36 92 M62 32 L54 98 M80 40 L72 94" stroke="#4a2010" stroke-width="5" opacity=".7" stroke-linecap="round"/>' : ""}<circle cx="26" cy="54" r="6" fill="#fff"/><circle cx="32" cy="72" r="6" fill="#fff"/><circle cx="25" cy="54" r="3.200" fill="#15121c"/><circle cx="31" cy="72" r="3.200" fill="#15121c"/>`,
      ),
      { turn: 14 },
    ) + (cooked ? garnish() : "")
  );
}

/** @param {string} body */
const dish = (body) =>
  piece(
    `<ellipse cx="64" cy="92" rx="58" ry="22" fill="${fillOf("#e8eef4")}"/><ellipse cx="64" cy="89" rx="42" ry="13" fill="#c8d4e0"/>`,
  ) + body;

/** @param {string} crust @param {string} filling */
const pie = (crust, filling, lattice = true) =>
  piece(
    `<path d="M8 62 L120 62 L104 108 Q64 118 24 108 Z" fill="${fillOf("#b8c0cc")}"/><ellipse cx="64" cy="58" rx="58" ry="28" fill="${fillOf(crust)}"/><ellipse cx="64" cy="54" rx="46" ry="20" fill="${tonesOf(filling).body}"/>${lattice ? `<path d="M30 42 L90 72 M48 36 L106 60 M22 54 L72 74 M98 42 L38 72 M80 36 L22 60 M106 54 L56 74" stroke="${tonesOf(crust).light}" stroke-width="7"/>` : ""}`,
  );

/** @type {Pictures} */
const food = {
  baguette: () => pictured("baguette-bread"),
  cherry_cobbler: () => pie("#e8b060", "#c01f3f") + small(pictured("cherries"), 64, 38, 62),
  apple_pie: () => pie("#f0b95a", "#f5d04a") + small(pictured("red-apple"), 64, 34, 52),
  pie_crust: () => pie("#f3d49a", "#a87a44", false),
  pumpkin: () => mark("pumpkin", "#ff8f1f"),
  pumpkin_jerky: () => mark("bacon", "#e0702a"),
  bird_meat: () => pictured("poultry-leg"),
  cooked_bird_meat: () => mark("roast-chicken", "#d98a3a") + garnish(),
  steak: () => pictured("cut-of-meat"),
  cooked_steak: () => pictured("meat-on-bone"),
  crab_leg: () => mark("crab-claw", "#e0503a"),
  cooked_crab_leg: () => mark("crab-claw", "#ff9a3a") + garnish(),
  shellfish: () => pictured("oyster"),
  cooked_shellfish: () =>
    dish(small(mark("oyster", "#ffc98a"), 44, 60, 66) + small(mark("twin-shell", "#ffa86a"), 86, 62, 62)),
  cooked_camas_bulb: () =>
    dish(small(mark("garlic", "#d9a25a"), 42, 60, 62) + small(mark("garlic", "#c98a4a"), 84, 62, 62)),
  huge_tentacle: () => mark("suckered-tentacle", "#b04ad0"),
  cooked_tentacle: () => mark("suckered-tentacle", "#d98a4a") + garnish(),
  geoduck: () => geoduck("#e8c8a0", "#b8a58a"),
  cooked_geoduck: () => geoduck("#d98a3a", "#a8702f") + garnish(),
  razor_clam: () =>
    place(
      piece(
        `<path d="M50 8 Q64 0 78 8 L80 112 Q64 126 48 112 Z" fill="${fillOf("#c9a25a")}"/><path d="M54 24 h20 M53 44 h22 M52 64 h24 M52 84 h24" stroke="#7a5426" stroke-width="4"/><path d="M64 6 L64 120" stroke="#7a5426" stroke-width="2"/>`,
      ),
      { turn: 38 },
    ),
  cockle: () => mark("scallop", "#f0b8a0"),
  oyster: () => mark("oyster-pearl", "#a3a8c0"),
};

/** @param {string} flesh @param {string} shell */
const geoduck = (flesh, shell) =>
  piece(
    `<path d="M50 62 C34 44 20 40 14 20 C12 6 30 2 38 14 C48 30 66 40 78 54 Z" fill="${fillOf(flesh)}"/><path d="M20 26 l14 -8 M30 40 l12 -10 M44 52 l10 -12" stroke="${tonesOf(flesh).dark}" stroke-width="3"/>`,
  ) +
  piece(
    `<path d="M44 70 C56 42 104 40 118 72 C122 100 96 122 70 118 C46 114 36 94 44 70 Z" fill="${fillOf(shell)}"/><path d="M52 76 C70 58 98 60 110 78 M54 90 C70 76 92 78 104 94 M62 104 C72 96 84 98 92 108" stroke="${tonesOf(shell).dark}" stroke-width="4" fill="none"/>`,
  );

/** @type {Pictures} */
const plants = {
  bloodroot: () => rootPlant("#c0392e", { flower: "#ffffff" }),
  camas_bulb: () => mark("garlic", "#c8a0e8"),
  cattail: () => cattails(),
  lilac: () => spike("#c58af0", "#e8c8ff"),
  grasshopper: () => mark("cricket", "#8fd03a"),
  chanterelle: () => mushroom("#f5a52a", { shape: "funnel" }),
  blue_orchid: () => bloom("#4aa0ff", { petals: 5, wide: 18, heart: "#ff66aa" }),
  muscaria: () => mushroom("blood", { spots: "#fff4e0" }),
  bolete: () => mushroom("#a86a3a", { shape: "flat" }),
  blue_elfin: () => mark("butterfly", "#4aa0ff"),
  black_rose: () => rose("#51406e"),
  mandrake: () => rootPlant("#b98a5a", { face: true, forked: true }),
  hazelnut: () => pictured("chestnut"),
  citron: () => pictured("lemon"),
  ginger: () => pictured("ginger-root"),
  truffle: () => mushroomless(),
  blackberry: () => bramble("#5a2f8a"),
  blueberry: () => cluster("#4a6ae0", 7, { crown: true }),
  apple: () => pictured("red-apple"),
  pear: () => pictured("pear"),
  cherry: () => pictured("cherries"),
  moonflower: () =>
    bloom("#f0f4ff", { petals: 5, wide: 20, long: 42, heart: "#8fa8ff", green: "#4a7a8a" }) +
    glint(104, 18, 9),
  lucky_clover: () => pictured("four-leaf-clover"),
  magic_moss: () => mark("algae", "#7df04a") + glint(30, 28, 9, "#e0ffb0"),
  seaweed: () => mark("algae", "#2f8a5a"),
  poppy: () => bloom("#ff5a2e", { petals: 4, wide: 22, heart: "#3a2030" }),
  castilleja: () => spike("#f0502e", "#ffb02e", { wide: 20 }),
  lupine: () => spike("#6a4ad0", "#b59aff"),
  iris: () => bloom("#6a5cff", { petals: 6, pointed: true, wide: 13 }),
  rhododendron: () => cluster("#ff6ab0", 10, { size: 15 }),
  trillium: () => bloom("#ffffff", { petals: 3, wide: 17, pointed: true, long: 40 }),
  acorn: () => mark("acorn", "#c98a3a"),
  pine_knot: () =>
    piece(
      `<path d="M34 14 L88 8 L116 44 L108 98 L66 122 L20 102 L10 52 Z" fill="${fillOf("red_fir")}"/>${[40, 29, 18, 8].map((r, i) => `<ellipse cx="62" cy="64" rx="${r}" ry="${r * 0.9}" fill="${i % 2 ? "#e8a05a" : "#b8602a"}" stroke="#6a2f16" stroke-width="2.500"/>`).join("")}`,
    ),
  twig: () => mark("tree-branch", "moss"),
};

const mushroomless = () =>
  piece(
    `<path d="M30 26 C50 6 92 10 108 36 C126 64 114 104 82 116 C50 124 14 106 10 72 C8 52 16 36 30 26 Z" fill="${fillOf("#7a5a46")}"/><g fill="#2f1f1a" opacity=".5"><circle cx="44" cy="40" r="7"/><circle cx="72" cy="32" r="6"/><circle cx="94" cy="54" r="8"/><circle cx="34" cy="70" r="8"/><circle cx="62" cy="64" r="9"/><circle cx="86" cy="86" r="7"/><circle cx="52" cy="96" r="7"/></g>`,
  );

/** @type {Pictures} */
const finds = {
  turquoise: () => gem("turquoise", "oval"),
  sunstone: () => gem("sunstone", "brilliant"),
  obsidian: () => gem("obsidian", "shard"),
  fire_opal: () => gem("fire_opal", "long"),
  jade: () => gem("jade", "step"),
  amber: () => gem("amber", "drop"),
  dream_crystal: () => mark("crystal-growth", "dream"),
  pearl: () => pearl("pearl"),
  black_pearl: () => pearl("#4a3f6a"),
  bat_wing: () => mark("bat-wing", "#8a5ab0"),
  phoenix_feather: () => mark("feather", "fire") + small(mark("flame", "fire"), 96, 92, 56),
  teratorn_feather: () => mark("feather", "#8a93a8", { flip: true }),
  thunderbird_feather: () =>
    mark("feather", "#ffe24a") + small(mark("focused-lightning", "#7fd0ff"), 96, 92, 48),
  feather: () => mark("feather", "#f2f0e8"),
  elk_hoof: () => mark("hoof", "#a8754a"),
  light_leather: () => hide("#d9a86a"),
  heavy_leather: () =>
    hide("#8a5230", false, '<path d="M36 32 L92 98 M92 32 L36 98" stroke="#d8a070" stroke-width="11"/>'),
  ancient_leather: () =>
    hide(
      "#6a5a8a",
      false,
      '<path d="M66 62 a7 7 0 1 1 -7 8 a17 17 0 1 1 26 9 a28 28 0 0 1 -44 -21 a33 33 0 0 1 36 -27" stroke="#d8c8ff" stroke-width="9" fill="none"/>',
    ),
  fortified_leather: () => hide("#a8432f", true),
  sasquatch_fur: () => mark("animal-hide", "#9a6a42"),
  small_claw: () => place(claw("bone"), { scale: 0.72 }),
  large_claw: () => claw("#6a5f72"),
  ocean_core: () => core("#4a6cff", { mark: small(mark("big-wave", "#e8f0ff"), 64, 64, 62) }),
  desert_core: () => core("#2fc4b0", { mark: small(mark("cactus", "#e8fff8"), 64, 64, 62) }),
  forest_core: () => core("#3fb356", { mark: small(mark("pine-tree", "#e8ffe8"), 64, 64, 62) }),
  mountain_core: () => core("#8fa0d8", { mark: small(mark("peaks", "#ffffff"), 64, 64, 62) }),
  weak_core: () => core("#c98fe8", { size: 0.72, facets: 5 }),
  normal_core: () => core("#e85ad0", { size: 0.88 }),
  strong_core: () => core("#ff3f7a", { size: 1.06, facets: 8 }) + glint(28, 26, 11),
  metal_core: () => core("iron", { facets: 8, mark: small(mark("gears", "gold"), 64, 64, 54) }),
  ancient_coin: () => mark("crown-coin", "#c9a23a"),
  rare_shell: () => mark("spiral-shell", "#ff9ac8") + glint(32, 30, 10),
  normal_shell: () => pictured("spiral-shell"),
  tiny_eye: () => eye("#6aa8ff", { size: 0.7 }),
  normal_eye: () => eye("#44aa55"),
  beast_eye: () => eye("gold", { slit: true }),
  eye_of_darkness: () => eye("#c02fff", { white: "#8a6ab0", slit: true }),
  ethereal_eye: () => eye("#2fffe0", { white: "#d8fff8" }) + glint(64, 64, 36) + glint(22, 22, 13, "#a8fff0"),
  orc_ear: () => mark("elf-ear", "#7aa84a"),
  venom: () => mark("poison-bottle", "#7fe03a"),
  powpow_powder: () => mark("powder-bag", "#ff7a3a"),
  massive_log: () => mark("log", "oak"),
  royal_cloth: () => mark("rolled-cloth", "royal"),
  fossilized_bone: () => mark("jawbone", "bone"),
  ancient_bone: () => mark("t-rex-skull", "bone"),
  skelessence: () => mark("bottled-shadow", "#7dffe0"),
  captains_pendant: () => mark("gem-pendant", "gold"),
  wavesong_key: () => mark("skeleton-key", "#4ae0e8") + glint(100, 30, 9),
  maple_sap: () => mark("full-wood-bucket-handle", "maple"),
  ice: () => mark("ice-cube", "ice"),
  honeycomb: () => mark("honeycomb", "#ffb81f"),
  cedar_rope: () => rope("cedar"),
  oil: () => mark("oil-can", "#e0b83a"),
  fishing_trophy: () => mark("trophy", "gold") + small(fish(fishes.chinook), 64, 44, 58),
  tidekeeper: () => mark("nautilus-shell", "#3fc8ff") + glint(102, 26, 10),
  vanguards_valor: () => mark("medal", "gold"),
  ichtacas_secret: () => mark("aztec-calendar-sun", "#e0a83a"),
};

/** @param {string} colour */
const pearl = (colour) =>
  piece(
    `<circle cx="64" cy="66" r="46" fill="${fillOf(colour, "round")}"/><ellipse cx="46" cy="46" rx="15" ry="11" fill="#fff" opacity=".85" transform="rotate(-30 46 46)"/><path d="M34 88 C50 106 84 104 98 82" stroke="#ffc8f0" stroke-width="6" opacity=".5" fill="none" stroke-linecap="round"/>`,
  ) + glint(104, 28, 9);

/** @param {string} colour */
const claw = (colour) =>
  piece(
    `<path d="M104 118 C60 118 16 84 10 10 C36 50 72 58 112 70 Z" fill="${fillOf(colour)}"/><path d="M112 66 C120 84 118 104 104 122 L92 118 C104 104 104 84 98 64 Z" fill="${fillOf("leather")}"/>`,
  );

/** @type {Pictures} */
export const resources = { ...made, ...furniture, ...caught, ...food, ...plants, ...finds };
