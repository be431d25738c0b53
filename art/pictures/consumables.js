import { piece } from "../brush.js";
import { glint } from "../shapes/goods.js";
import { mark, pictured, skillLooks, skillMark } from "../shapes/marks.js";
import { book, envelope, rune, scroll, sheet, small } from "../shapes/papers.js";
import { bramble, cluster } from "../shapes/plants.js";
import { sword, tool } from "../shapes/tools.js";
import { bag, basket, box, chest, cup, dugout, flask, satchel, shaker, wardrobe } from "../shapes/vessels.js";
import { boots, breastplate, gloves, hat, helm, leggings, ring, shield, shirt } from "../shapes/wear.js";

/** @typedef {import("./gear.js").Pictures} Pictures */
/** @typedef {import("../shapes/marks.js").SkillWord} SkillWord */

/** @type {Pictures} */
const potions = {};

/**
 * A skill's potion, and its other picture with the skill's sign on it.
 * @param {string} name
 * @param {string} shape
 * @param {SkillWord} skill
 * @param {Parameters<typeof flask>[2]} [look]
 */
function skillPotion(name, shape, skill, look = {}, label = "") {
  const colour = skillLooks[skill][1];
  potions[name] = () => flask(shape, colour, { ...look, mark: label });
  potions[`${name}_alt`] = () => flask(shape, colour, look) + small(skillMark(skill), 92, 94, 66);
}
/** What stands on the bottles of the fighting skills, which share their shapes. */
const labels = {
  attack: "M-18 -10 L-10 -18 L0 -8 L10 -18 L18 -10 L8 0 L18 10 L10 18 L0 8 L-10 18 L-18 10 L-8 0 Z",
  strength: "M0 -19 L19 2 H8 V18 H-8 V2 H-19 Z",
  defence: "M-17 -16 H17 V0 Q15 13 0 20 Q-15 13 -17 0 Z",
};
/** @param {keyof typeof labels} skill @param {number} y @param {number} size */
const label = (skill, y, size) =>
  `<path d="${labels[skill]}" fill="#fffbe8" stroke="#15121c" stroke-width="3.500" stroke-linejoin="round" transform="translate(64 ${y}) scale(${size})"/>`;

for (const skill of /** @type {const} */ (["attack", "strength", "defence"])) {
  const minor = skill === "defence" ? "miner_defence_potion" : `minor_${skill}_potion`;
  skillPotion(minor, "vial", skill, {}, label(skill, 92, 0.76));
  skillPotion(`${skill}_potion`, "round", skill, {}, label(skill, 88, 1.1));
  skillPotion(`major_${skill}_potion`, "cone", skill, { band: "gold" }, label(skill, 94, 1.1));
  skillPotion(`ultra_${skill}_potion`, "heart", skill, { band: "gold", stars: true }, label(skill, 80, 1.15));
}
/** @type {[SkillWord, string][]} */
const bottles = [
  ["fishing", "flat"],
  ["cooking", "pot"],
  ["alchemy", "gourd"],
  ["woodcutting", "trunk"],
  ["crafting", "hexagon"],
  ["gathering", "tall"],
  ["mining", "crystal"],
  ["smithing", "crucible"],
  ["carpentry", "crate"],
  ["enchanting", "hoop"],
];
for (const [skill, bottle] of bottles) skillPotion(`${skill}_potion`, bottle, skill, { stopper: "cedar" });

/** @type {Pictures} */
const brews = {
  haste_tea: () => cup("#e0b83a", "#7fd08f", small(mark("focused-lightning", "#fff6c0"), 58, 82, 48)),
  powpow_tea: () => cup("#e0502e", "#ffcf7a", small(mark("powder-bag", "#ffe8c0"), 58, 84, 46)),
  weapon_poison: () =>
    flask("cone", "#a84af0", { mark: small(mark("death-skull", "bone"), 58, 92, 44) }) +
    small(mark("bowie-knife", "steel", { handle: "wood", split: 34 }), 92, 92, 66),
  basic_weapon_poison: () =>
    flask("vial", "#8fd03a", { mark: small(mark("death-skull", "bone"), 64, 84, 30) }),
  headhunter_potion: () =>
    flask("square", "#8a1f2a", { mark: small(mark("death-skull", "bone"), 64, 84, 54) }),
  bottled_fire: () => flask("round", "fire", { mark: small(mark("flame", "fire"), 64, 82, 56), stars: true }),
  grounding_salve: () =>
    flask("square", "#a8713a", { mark: small(mark("peaks", "bone"), 64, 86, 52), stopper: "iron" }),
  seekers_potion: () =>
    flask("cone", "#4ae0c8", { mark: small(mark("magnifying-glass", "gold"), 64, 90, 46) }),
  potion_of_choice: () =>
    flask("heart", "#ffd24a", { mark: small(mark("choice", "#7a3ad0"), 64, 78, 54), band: "royal" }),
  mini_mastery_potion: () => flask("vial", "gold", { band: "royal", stars: true }),
  mastery_potion: () =>
    flask("round", "gold", {
      band: "royal",
      stars: true,
      mark: small(mark("laurel-crown", "#8a4ad0"), 64, 82, 56),
    }),
  vision_potion: () => flask("round", "#c8a0ff", { mark: small(mark("eye", "silver"), 64, 82, 60) }),
  reflecting_potion: () =>
    flask("square", "silver", { mark: small(mark("mirror-mirror", "azurite"), 64, 86, 46) }),
  prospectors_potion: () => flask("cone", "#f0a83a", { mark: small(tool("pickaxe", "gold"), 64, 92, 54) }),
  potion_of_provenance: () =>
    flask("tall", "#3f8a4a", { mark: small(pictured("compass"), 64, 92, 46), band: "gold" }),
  ethereal_elixir: () => flask("tall", "#3fffe0", { stars: true, band: "silver" }),
  soulbound_salve: () =>
    flask("square", "#7a5af0", { mark: small(mark("soul-vessel", "silver"), 64, 86, 50), band: "silver" }),
  lunar_elixir: () =>
    flask("round", "#5a6ad0", { mark: small(mark("moon", "#fff6c8"), 64, 82, 48), stars: true }),
  ancient_combat_potion: () =>
    flask("heart", "#c95a2a", { mark: small(mark("crossed-swords", "bone"), 64, 78, 54), stopper: "bone" }),
  frosty_focus_potion: () =>
    flask("cone", "ice", { mark: small(mark("snowflake-2", "#ffffff"), 64, 92, 46), stars: true }),
  calmwater_elixir: () =>
    flask("tall", "#2fa8ff", { mark: small(mark("wave", "#ffffff"), 64, 94, 44), band: "pearl" }),
  clarifying_potion: () => flask("vial", "#d8f4ff", { stars: true }),
  blackberry_syrup: () => syrup("#6a2f8a", bramble("#5a2f8a")),
  camas_syrup: () => syrup("#b88ae0", mark("garlic", "#c8a0e8")),
  blueberry_syrup: () => syrup("#3f5fe0", cluster("#4a6ae0", 3, { size: 30, crown: true })),
  maple_syrup: () => syrup("#d9802a", mark("maple-leaf", "#ff7a3a")),
  pumpkin_spice: () => shaker("#ff8f2a", mark("pumpkin", "#ffe0a0")),
};

/** @param {string} colour @param {string} fruit */
const syrup = (colour, fruit) =>
  flask("square", colour, {
    stopper: "gold",
    mark: `<path d="M30 66 h68 v48 h-68 Z" fill="#fff2d0" stroke="#15121c" stroke-width="2.500"/>${small(fruit, 64, 90, 48)}`,
  });

/** @type {Pictures} */
const books = {
  book_of_lightning: () => book("#d9b81f", mark("focused-lightning", "#fffbd0")),
  book_of_fire: () => book("#dd592c", mark("flame", "gold")),
  book_of_water: () => book("#3f80f0", mark("wave", "#d8f0ff")),
  book_of_ice: () => book("#2fc4d8", mark("snowflake-2", "#ffffff")),
  book_of_mastery: () => book("#8a3ad0", mark("laurel-crown", "gold")) + glint(108, 22, 12),
  book_of_darkness: () => darkness(1),
  book_of_darkness0: () => darkness(0),
  book_of_darkness1: () => darkness(1),
  book_of_darkness2: () => darkness(2),
};

/** The more charges, the wider the eye on its cover. @param {number} charge */
const darkness = (charge) =>
  book(
    ["#4a3a52", "#8a2f98", "#c93fe0"][charge] ?? "",
    mark(
      ["semi-closed-eye", "evil-eyes", "burning-eye"][charge] ?? "",
      ["#a890b0", "#f0a8ff", "#ffe0ff"][charge] ?? "",
    ),
    "obsidian",
  ) + (charge === 2 ? glint(26, 24, 11, "#f0a8ff") + glint(104, 90, 9, "#f0a8ff") : "");

/** @type {Pictures} */
const papers = {
  document: () => sheet("#e8d8b0"),
  orc_directive: () => sheet("#c8d49a", 2, { mark: small(mark("orc-head", "#6f9a3a"), 72, 84, 80) }),
  golden_letter: () => sheet("gold", 3, { mark: small(mark("queen-crown", "#fff6c8"), 66, 88, 62) }),
  golden_letter_top: () => sheet("gold", 4, { torn: "top" }),
  golden_letter_bottom: () => sheet("gold", 4, { torn: "bottom" }),
  hidden_agenda: () => sheet("#d8c8e8", 2, { mark: small(mark("eye", "#6a3aa8"), 70, 86, 80) }),
  secret_map: () => mark("treasure-map", "#e0b870"),
  treasure_map: () => mark("treasure-map", "#f0d08a"),
  treasure_notes: () => sheet("#f0d8a0", 2, { mark: small(mark("locked-chest", "#a8602a"), 70, 86, 74) }),
  work_order: () => sheet("#f4f0e0", 2, { mark: small(mark("hammer-nails", "#4a80c0"), 72, 86, 74) }),
  recipe_page: () => sheet("#f7e8c0", 2, { mark: small(mark("bubbling-flask", "#3f9a8a"), 70, 86, 72) }),
  waxed_letter: () => envelope("paper", "blood"),
  war_feather_painting: () => art("#d8c08a", mark("two-feathers", "#c0392e")),
  woodland_art: () => art("#c8e0b0", mark("pine-tree", "#3f7a3a")),
  woodland_art_sasquatch: () => art("#b8d8c8", mark("sasquatch", "#7a4a2a")),
  woodland_art_wolf: () => art("#c0cce0", mark("wolf-head", "#4a5268")),
  woodland_art_bear: () => art("#e8d0a8", mark("bear-head", "#7a4422")),
  woodland_art_moose: () => art("#d8d0b0", mark("deer-head", "#6a4a2a")),
  woodland_art_duck: () => art("#b0d8f0", mark("duck", "#2f7a4a")),
};

/** A painting in a frame. @param {string} ground @param {string} subject */
const art = (ground, subject) =>
  piece(
    `<path d="M8 14 L120 14 L120 114 L8 114 Z" fill="#8d5a38"/><path d="M8 14 L20 26 L108 26 L120 14 Z" fill="#c99468"/><path d="M20 26 L108 26 L108 102 L20 102 Z" fill="${ground}" stroke="#15121c" stroke-width="3"/><path d="M21 84 Q50 74 80 86 T107 82 L107 101 L21 101 Z" fill="#5a8a4a" opacity=".65"/>`,
  ) + small(subject, 64, 62, 70);

for (const skill of /** @type {SkillWord[]} */ (Object.keys(skillLooks))) {
  papers[`writ_of_${skill}`] = () => scroll(skillMark(skill), "paper", { seal: skillLooks[skill][1] });
}

const slots = { body: breastplate, gloves, legs: leggings, boots, helm, shield };
/** @type {[string, string, string, number][]} the slot, its effect, the effect's sign and the grade */
const spells = [
  ["body_health_3", "#ff5a6a", "health", 1],
  ["body_defence_1", "#7d72f0", "defence", 1],
  ["gloves_attack_1", "#45c6ec", "attack", 1],
  ["gloves_strength_1", "#f0a62e", "strength", 1],
  ["gloves_attack_3", "#45c6ec", "attack", 2],
  ["gloves_strength_3", "#f0a62e", "strength", 2],
  ["legs_health_3", "#ff5a6a", "health", 1],
  ["legs_defence_1", "#7d72f0", "defence", 1],
  ["legs_defence_5", "#7d72f0", "defence", 2],
  ["boots_attack_1", "#45c6ec", "attack", 1],
  ["boots_attack_3", "#45c6ec", "attack", 2],
  ["boots_strength_1", "#f0a62e", "strength", 1],
  ["boots_strength_3", "#f0a62e", "strength", 2],
  ["boots_enemy_time_1", "#7df08a", "quicker", 1],
  ["boots_enemy_time_2", "#7df08a", "quicker", 2],
  ["body_damage_1", "#c8d0e0", "damage_down", 1],
  ["shield_mountain", "#93a3cf", "mountain", 0],
  ["shield_forest", "#3fb356", "forest", 0],
  ["weapon_desert", "#2fb3a8", "desert", 0],
  ["weapon_ocean", "#5b66ff", "ocean", 0],
  ["helm_crit_1", "#ffe24a", "critical_strike", 1],
  ["body_crit_1", "#ffe24a", "critical_strike", 1],
  ["legs_crit_1", "#ffe24a", "critical_strike", 1],
  ["gloves_cooked_food", "#ff9433", "cooked_food", 0],
  ["helm_spicy", "#ff4a2a", "spicy", 0],
  ["gloves_alchemy_drops", "#c07be0", "alchemy_drops", 0],
  ["helm_health_3", "#ff5a6a", "health", 1],
  ["helm_defence_3", "#7d72f0", "defence", 2],
  ["weapon_prospector", "#f5b92c", "prospectors", 0],
  ["weapon_bar_breaker", "#ff7a4a", "bar_breaker", 0],
  ["weapon_forest_force", "#3fd06a", "forest_force", 0],
];

/**
 * The scrolls of the enchanting skill; their signs are those that the worn gear shows.
 * @param {(sign: string) => string} signOf
 */
export function enchantments(signOf) {
  return Object.fromEntries(
    spells.map(([name, colour, sign, grade]) => {
      const slot = name.split("_")[0] ?? "";
      const worn =
        slot === "weapon"
          ? sword("steel")
          : (slots[/** @type {keyof typeof slots} */ (slot)]?.("steel") ?? "");
      return [
        `enchant_${name}`,
        () =>
          rune(
            colour,
            slot === "weapon"
              ? sword("steel")
              : (slots[/** @type {keyof typeof slots} */ (slot)]?.("steel") ?? worn),
            signOf(sign),
            grade,
          ),
      ];
    }),
  );
}

/** @type {Pictures} */
const boxes = {
  bag_15: () => bag("leather", 0.7),
  bag_20: () => bag("#4f9a5a", 0.82),
  bag_25: () => bag("#4a7ac0", 0.92, { straps: true }),
  bag_30: () => bag("#a04ac0", 1, { straps: true, patch: small(mark("fleur-de-lys", "gold"), 64, 76, 34) }),
  satchel: () => satchel("leather"),
  hemlock_ring_box: () => box("hemlock", { mark: ring("gold", "turquoise", "round") }),
  maple_ring_box: () => box("maple", { mark: ring("gold", "fire_opal"), metal: "gold" }),
  red_fir_hat_box: () => box("red_fir", { mark: hat("#5a7ad0", { kind: "top" }) }),
  cedar_hat_box: () =>
    box("cedar", { mark: hat("#2fa08a", { kind: "wide", feather: "gold" }), metal: "gold" }),
  oak_food_box: () => box("oak", { mark: pictured("red-apple"), tall: true }),
  elderwood_food_box: () => box("elderwood", { mark: pictured("pie"), tall: true, metal: "gold" }),
  oak_potion_box: () => box("oak", { mark: flask("round", "#e0503a"), tall: true }),
  elderwood_potion_box: () =>
    box("elderwood", { mark: flask("heart", "#b45cf0"), tall: true, metal: "gold" }),
  maple_wardrobe: () => wardrobe("maple", shirt("#4a8fe0")),
  elderwood_wardrobe: () => wardrobe("elderwood", shirt("#e05aa0", { trim: "#f5c542" })),
  box_of_insight: () => box("royal", { mark: mark("eye", "gold"), metal: "gold", tall: true }),
  box_of_memories: () => box("#5a8ab0", { mark: mark("photo-camera", "silver") }),
  big_box_of_memories: () =>
    box("#3f5fb0", { mark: mark("photo-camera", "gold"), tall: true, metal: "gold" }),
  search_box: () => box("#4fa07a", { mark: mark("magnifying-glass", "silver") }),
  box: () => box("oak"),
  sunken_chest: () => chest("#3f7a7a", "#7fb8a0", { mark: small(mark("algae", "#4fc08a"), 22, 96, 44) }),
  pirate_chest: () => chest("wood", "gold", { mark: small(mark("pirate-skull", "bone"), 64, 36, 40) }),
  hidden_cache: () =>
    mark("wooden-crate", "#a8834a") +
    small(mark("three-leaves", "moss"), 30, 30, 52) +
    small(mark("three-leaves", "moss"), 98, 92, 52),
  ornate_lockbox: () => chest("royal", "gold", { gem: "turquoise" }),
  ornate_key: () => mark("boss-key", "gold"),
  rusted_lockbox: () =>
    chest("#8a5a3a", "#b0643a") +
    piece(
      '<path d="M14 40 L114 104 M114 40 L14 104" stroke="#b8a090" stroke-width="9" stroke-dasharray="13 4"/>',
      {
        line: 2,
      },
    ),
  care_package: () => pictured("wrapped-gift"),
  royal_chest: () => chest("royal", "gold", { mark: small(mark("queen-crown", "gold"), 64, 30, 44) }),
  frozen_chest: () => chest("ice", "silver", { gem: "azurite" }) + glint(26, 24, 10),
  grass_chest: () => chest("moss", "#e8c83a", { mark: small(bloomOn(), 64, 30, 40) }),
  driftwood_chest: () =>
    chest("#b8a58a", "#5fb8d8", { mark: small(mark("sea-star", "#ff8f6a"), 94, 88, 60) }),
  dream_chest1: () => chest("#8fa0e8", "silver", { gem: "pearl", mark: moons(1) }),
  dream_chest2: () => chest("dream", "silver", { gem: "azurite", mark: moons(2) }),
  dream_chest3: () => chest("#d078f0", "gold", { gem: "fire_opal", mark: moons(3) }),
  red_fir_dugout: () => dugout("red_fir"),
  cedar_dugout: () => dugout("cedar") + small(mark("paddles", "maple"), 92, 34, 48),
  eternal_snowball: () =>
    piece(
      '<circle cx="64" cy="66" r="50" fill="#dff2ff"/><path d="M110 84 A50 50 0 0 1 26 98 C60 112 92 104 110 84 Z" fill="#8fc4e8"/><circle cx="46" cy="46" r="12" fill="#fff"/>',
    ) + small(mark("snowflake-2", "ice"), 70, 72, 48),
};

/** The better the bed, the more moons on the chest that it brings. @param {number} count */
const moons = (count) =>
  Array.from({ length: count }, (_, i) =>
    small(mark("moon", "#fff6c8"), 64 + (i - (count - 1) / 2) * 32, 34, 36),
  ).join("");

const bloomOn = () => pictured("blossom");

/** @type {Pictures} */
const events = {
  tea_time: () => pictured("teapot"),
  supper: () => pictured("pot-of-food"),
  tasting_menu: () => pictured("fork-and-knife-with-plate"),
  forest_fling: () =>
    small(pictured("evergreen-tree"), 50, 58, 108) + small(mark("musical-notes", "gold"), 92, 86, 66),
  seaside_soiree: () => pictured("tropical-drink"),
  harvest_festival: () =>
    basket(
      "#e0a44a",
      1,
      small(pictured("ear-of-corn"), 44, 42, 52) + small(pictured("jack-o-lantern"), 80, 46, 50),
    ),
};

/** @type {Pictures} */
export const consumables = { ...potions, ...brews, ...books, ...papers, ...boxes, ...events };
