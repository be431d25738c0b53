import { piece, place, shade } from "../brush.js";
import { tonesOf, woodKinds } from "../materials.js";
import { eel, fish, garnish, ray } from "../shapes/fish.js";
import {
  bed,
  bedding,
  boards,
  chair,
  core,
  eye,
  fur,
  gem,
  glint,
  hide,
  ingot,
  logs,
  ore,
  rope,
  table,
} from "../shapes/goods.js";
import { grasshopper } from "../shapes/insects.js";
import { mark, pictured } from "../shapes/marks.js";
import { small } from "../shapes/papers.js";
import {
  bloom,
  blossoms,
  bramble,
  cattails,
  cluster,
  cushion,
  fronds,
  hazelnut,
  mushroom,
  paintbrush,
  rootPlant,
  rose,
  spike,
  truffle,
} from "../shapes/plants.js";
import { fillOf } from "../shapes/tools.js";
import { jug, pail } from "../shapes/vessels.js";
import { fishes } from "./fishes.js";

/** @typedef {import("./gear.js").Pictures} Pictures */

/** @type {Pictures} */
const made = {};
for (const metal of ["copper", "iron", "silver", "azurite", "gold", "basalt", "klynite"]) {
  made[`${metal}_bar`] = () => ingot(metal);
  made[metal === "copper" ? "copper_ore2" : `${metal}_ore`] = () => ore(metal);
}
for (const wood of woodKinds) {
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
  pumpkin_jerky: () => small(jerky(), 64, 64, 112) + small(mark("pumpkin", "#ff9a2a"), 92, 92, 56),
  bird_meat: () => pictured("poultry-leg"),
  cooked_bird_meat: () => dish(small(roast(), 62, 64, 120)),
  steak: () => pictured("cut-of-meat"),
  cooked_steak: () => pictured("meat-on-bone"),
  crab_leg: () => pincer("#e0503a"),
  cooked_crab_leg: () => pincer("#ff9a3a") + garnish(),
  shellfish: () => pictured("oyster"),
  cooked_shellfish: () =>
    dish(
      small(mark("scallop", "#ffb070"), 36, 58, 66) +
        small(mark("scallop", "#ff9a5a"), 92, 58, 66) +
        small(mark("scallop", "#ffc48a"), 64, 66, 72),
    ),
  cooked_camas_bulb: () =>
    dish(small(mark("garlic", "#d9a25a"), 42, 60, 62) + small(mark("garlic", "#c98a4a"), 84, 62, 62)),
  huge_tentacle: () => mark("suckered-tentacle", "#b04ad0"),
  cooked_tentacle: () => mark("suckered-tentacle", "#d98a4a") + garnish(),
  geoduck: () => geoduck("#e8c8a0", "#b8a58a"),
  cooked_geoduck: () => geoduck("#d98a3a", "#a8702f") + garnish(),
  razor_clam: () => small(razorClam(), 60, 68, 114),
  cockle: () => mark("scallop", "#f0b8a0"),
  oyster: () => mark("oyster-pearl", "#c8c0e8") + small(pearl("pearl"), 64, 72, 30),
};

/** Three strips of dried fruit. */
const jerky = () =>
  ["#c9622a", "#b0501f", "#c9622a"]
    .map((colour, index) =>
      place(
        piece(
          `<path d="M8 0 C24 -10 40 6 60 -2 C82 -10 100 4 120 -4 L120 18 C100 26 82 12 60 20 C40 28 24 12 8 22 Z" fill="${fillOf(colour)}"/><path d="M16 8 C36 2 46 14 66 8 S100 12 114 6" stroke="${tonesOf(colour).dark}" stroke-width="3" fill="none"/>`,
        ),
        { y: 24 + index * 28, turn: -14, about: [64, 64 - 24 - index * 28] },
      ),
    )
    .join("");

/** A roasted bird with one leg up. */
const roast = () =>
  piece(
    `<path d="M20 66 C18 38 44 24 68 28 C98 30 112 52 110 74 C106 94 82 98 60 98 C38 98 22 90 20 66 Z" fill="${fillOf("#e09a40")}"/><path d="M32 54 C40 42 54 38 66 40" stroke="#fff" stroke-opacity=".6" stroke-width="6" fill="none" stroke-linecap="round"/>`,
  ) +
  piece(
    `<path d="M62 62 C76 46 98 52 100 68 C100 84 80 92 66 84 C56 78 56 70 62 62 Z" fill="${fillOf("#c97a2a")}"/>`,
  ) +
  piece(
    `<path d="M94 56 L108 40 C104 30 116 24 120 32 C130 34 126 46 116 46 L102 62 Z" fill="${fillOf("bone")}"/>`,
  );

/** A crab's claw, nearly closed. @param {string} shell */
const pincer = (shell) => {
  const { light, dark } = tonesOf(shell);
  return place(
    piece(
      `<path d="M46 104 L78 104 L86 122 L74 138 L50 138 L38 122 Z" fill="${fillOf(shell)}"/><path d="M42 122 H82" stroke="${dark}" stroke-width="4"/>`,
    ) +
      piece(
        `<path d="M62 114 C30 114 12 92 14 62 C16 28 40 4 74 0 C60 16 52 30 54 46 L62 56 L72 50 C84 42 88 30 86 14 C108 28 116 56 108 82 C102 104 84 114 62 114 Z" fill="${fillOf(shell)}"/><g fill="${light}"><circle cx="42" cy="80" r="5"/><circle cx="60" cy="88" r="4"/><circle cx="44" cy="96" r="3.500"/></g>`,
      ),
    { turn: 38, scale: 0.86, y: -4 },
  );
};

/** Two long shells, one seen from within. */
function razorClam() {
  const shell = "M54 124 C44 90 44 40 52 4 Q66 -4 80 4 C86 40 84 90 74 124 Z";
  const inner = `<path d="${shell}" fill="${shade(["#ffffff", "#e4d8f4", "#a890c8"], "across")}"/><path d="M60 112 C54 80 54 44 60 14" stroke="#b8a0d8" stroke-width="4" fill="none"/>`;
  const outer = `<path d="${shell}" fill="${fillOf("#a87c3c", "across")}"/><path d="M52 4 Q66 -4 80 4 C84 30 84 62 80 96 C74 60 62 26 52 4 Z" fill="#e8cf92"/><path d="M49 26 C58 52 68 84 72 122 M47 56 C54 78 60 100 62 122" stroke="#6a4420" stroke-width="3.500" fill="none"/>`;
  const hinge = /** @type {[number, number]} */ ([64, 124]);
  return place(
    place(piece(inner), { turn: -17, about: hinge }) + place(piece(outer), { turn: 15, about: hinge }),
    { turn: 30, x: 2 },
  );
}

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
  lilac: () =>
    blossoms("#c58af0", {
      petals: 4,
      size: 0.72,
      spots: ["64 20", "52 38", "77 38", "42 57", "65 57", "87 57", "34 77", "55 78", "75 78", "95 77"],
    }),
  grasshopper: () => small(grasshopper("#8fd03a"), 62, 64, 118),
  chanterelle: () => mushroom("#f5a52a", { shape: "funnel" }),
  blue_orchid: () => bloom("#4aa0ff", { petals: 5, wide: 18, heart: "#ff66aa" }),
  muscaria: () => mushroom("blood", { spots: "#fff4e0" }),
  bolete: () => mushroom("#a86a3a", { shape: "flat" }),
  blue_elfin: () => blossoms("#4ac4ff", { size: 1.25, spots: ["64 34", "36 72", "92 72"] }),
  black_rose: () => rose("#51406e"),
  mandrake: () => rootPlant("#b98a5a", { face: true, forked: true }),
  hazelnut,
  citron: () => pictured("lemon"),
  ginger: () => pictured("ginger-root"),
  truffle,
  blackberry: () => bramble("#5a2f8a"),
  blueberry: () => cluster("#4a6ae0", 7, { crown: true }),
  apple: () => pictured("red-apple"),
  pear: () => pictured("pear"),
  cherry: () => pictured("cherries"),
  moonflower: () =>
    bloom("#f0f4ff", { petals: 5, wide: 20, long: 42, heart: "#8fa8ff", green: "#4a7a8a" }) +
    glint(104, 18, 9),
  lucky_clover: () => pictured("four-leaf-clover"),
  magic_moss: () =>
    small(cushion("#6fd63a"), 64, 64, 122) + glint(18, 34, 13, "#f6ffb8") + glint(112, 26, 15, "#f6ffb8"),
  seaweed: () => fronds("#3fae6a", "#2a8a66"),
  poppy: () => bloom("#ff5a2e", { petals: 4, wide: 22, heart: "#3a2030" }),
  castilleja: () => paintbrush("#f0502e", "#ffd24a"),
  lupine: () => spike("#6a4ad0", "#b59aff"),
  iris: () => bloom("#6a5cff", { petals: 6, pointed: true, wide: 13 }),
  rhododendron: () => small(blossoms("#ff6ab0"), 64, 65, 118),
  trillium: () => bloom("#ffffff", { petals: 3, wide: 17, pointed: true, long: 40 }),
  acorn: () => mark("acorn", "#c98a3a"),
  pine_knot: () => pictured("wood"),
  twig: () => mark("tree-branch", "moss"),
};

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
  elk_hoof: () => hoof("#b8804a", "#6a5c72"),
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
  sasquatch_fur: () => fur("#a8744a"),
  small_claw: () => place(claw("bone"), { scale: 0.72 }),
  large_claw: () => claw("#6a5f72"),
  ocean_core: () => core("#4a6cff", { mark: small(mark("wave", "#e8f0ff"), 64, 64, 62) }),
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
  orc_ear: () => small(ear("#8cc04e"), 64, 62, 120),
  venom: () => fangs("#7fe03a"),
  powpow_powder: () => mark("powder-bag", "#ff7a3a"),
  massive_log: () => mark("log", "oak"),
  royal_cloth: () => mark("rolled-cloth", "royal"),
  fossilized_bone: () => mark("jawbone", "bone"),
  ancient_bone: () => mark("t-rex-skull", "bone"),
  skelessence: () => mark("bottled-shadow", "#7dffe0"),
  captains_pendant: () => mark("gem-pendant", "gold"),
  wavesong_key: () => mark("skeleton-key", "#4ae0e8") + glint(100, 30, 9),
  maple_sap: () => pail("amber"),
  ice: () => pictured("ice"),
  honeycomb: () => mark("honeycomb", "#ffb81f"),
  cedar_rope: () => rope("cedar"),
  oil: () => jug("#ffc42e"),
  fishing_trophy: () => mark("trophy", "gold") + small(fish(fishes.chinook), 64, 44, 58),
  tidekeeper: () => mark("nautilus-shell", "#3fc8ff") + glint(102, 26, 10),
  vanguards_valor: () => pictured("military-medal"),
  ichtacas_secret: () => mark("aztec-calendar-sun", "#e0a83a"),
};

/** @param {string} colour */
const pearl = (colour) =>
  piece(
    `<circle cx="64" cy="66" r="46" fill="${fillOf(colour, "round")}"/><ellipse cx="46" cy="46" rx="15" ry="11" fill="#fff" opacity=".85" transform="rotate(-30 46 46)"/><path d="M34 88 C50 106 84 104 98 82" stroke="#ffc8f0" stroke-width="6" opacity=".5" fill="none" stroke-linecap="round"/>`,
  ) + glint(104, 28, 9);

/** An ear with a point and a ring. @param {string} skin */
const ear = (skin) =>
  piece(`<path d="M60 44 C70 20 92 6 122 4 C116 32 108 52 92 66 Z" fill="${fillOf(skin)}"/>`) +
  mark("human-ear", skin, { turn: 14 }) +
  piece(
    `<path fill-rule="evenodd" d="M42 96 a15 15 0 1 0 .1 0 Z M42 104 a7 7 0 1 1 -.1 0 Z" fill="${fillOf("gold")}"/>`,
    { line: 2 },
  );

/** A foot with two toes, and the fur above it. @param {string} fur @param {string} horn */
const hoof = (fur, horn) => {
  const toe = `<path d="M62 64 L42 64 C28 80 20 102 24 120 C38 128 50 126 58 118 C64 100 64 82 62 64 Z" fill="${fillOf(horn)}"/><path d="M38 82 C32 92 30 102 31 112" stroke="${tonesOf(horn).light}" stroke-width="5" fill="none" stroke-linecap="round"/>`;
  return place(
    piece(`${toe}<g transform="translate(128 0) scale(-1 1)">${toe}</g>`) +
      piece(
        `<path d="M48 -4 H80 C76 26 78 40 88 54 L98 74 L84 70 L78 84 L64 72 L50 84 L44 70 L30 74 L40 54 C50 40 52 26 48 -4 Z" fill="${fillOf(fur)}"/><path d="M48 -4 H80 L78 10 H50 Z" fill="#f4e2c0"/><path d="M58 24 v14 M70 34 v14 M54 52 l-4 9 M74 56 l4 9" stroke="${tonesOf(fur).dark}" stroke-width="4" stroke-linecap="round"/>`,
      ),
    { turn: 16, scale: 0.9, x: 1, y: 2 },
  );
};

/** A snake's teeth, and what drips from them. @param {string} colour */
const fangs = (colour) =>
  piece(
    `<path d="M22 26 C44 40 46 76 30 108 C14 84 8 50 12 30 Z M106 26 C84 40 82 76 98 108 C114 84 120 50 116 30 Z" fill="${fillOf("bone")}"/>`,
  ) +
  piece(
    `<path d="M4 20 C30 -2 98 -2 124 20 C126 36 116 46 104 42 C88 34 76 32 64 32 C52 32 40 34 24 42 C12 46 2 36 4 20 Z" fill="${fillOf("#d0506a")}"/>`,
  ) +
  piece(
    `<path d="M64 48 C78 72 86 82 86 98 C86 114 76 124 64 124 C52 124 42 114 42 98 C42 82 50 72 64 48 Z" fill="${fillOf(colour, "round")}"/><path d="M53 94 C52 104 56 110 62 113" stroke="#fff" stroke-width="5" fill="none" stroke-linecap="round"/>`,
  );

/** @param {string} colour */
const claw = (colour) =>
  piece(
    `<path d="M104 118 C60 118 16 84 10 10 C36 50 72 58 112 70 Z" fill="${fillOf(colour)}"/><path d="M112 66 C120 84 118 104 104 122 L92 118 C104 104 104 84 98 64 Z" fill="${fillOf("leather")}"/>`,
  );

/** @type {Pictures} */
export const resources = { ...made, ...furniture, ...caught, ...food, ...plants, ...finds };
