import { piece } from "../brush.js";
import { glint } from "../shapes/goods.js";
import { mark, pictured, skillLooks, skillMark } from "../shapes/marks.js";
import { book, envelope, rune, scroll, sheet, small } from "../shapes/papers.js";
import { sword } from "../shapes/tools.js";
import { bag, basket, box, chest, cup, dugout, flask, wardrobe } from "../shapes/vessels.js";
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
function skillPotion(name, shape, skill, look = {}) {
  const colour = skillLooks[skill][1];
  potions[name] = () => flask(shape, colour, look);
  potions[`${name}_alt`] = () => flask(shape, colour, look) + small(skillMark(skill), 92, 94, 66);
}
const combatSkills = /** @type {const} */ (["attack", "strength", "defence"]);
for (const skill of combatSkills) {
  const minor = skill === "defence" ? "miner_defence_potion" : `minor_${skill}_potion`;
  skillPotion(minor, "vial", skill);
  skillPotion(`${skill}_potion`, "round", skill);
  skillPotion(`major_${skill}_potion`, "cone", skill, { band: "gold" });
  skillPotion(`ultra_${skill}_potion`, "heart", skill, { band: "gold", stars: true });
}
/** @type {SkillWord[]} */
const workSkills = [
  "fishing",
  "cooking",
  "alchemy",
  "woodcutting",
  "crafting",
  "gathering",
  "mining",
  "smithing",
  "carpentry",
  "enchanting",
];
for (const skill of workSkills) skillPotion(`${skill}_potion`, "tall", skill, { stopper: "cedar" });

/** @type {Pictures} */
const brews = {
  haste_tea: () => cup("#e0b83a", "#7fd08f"),
  powpow_tea: () => cup("#e0502e", "#ffcf7a"),
  weapon_poison: () => mark("poison-bottle", "#a84af0"),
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
  vision_potion: () =>
    flask("round", "#c8a0ff", { mark: small(mark("all-seeing-eye", "silver"), 64, 82, 60) }),
  reflecting_potion: () =>
    flask("square", "silver", { mark: small(mark("mirror-mirror", "azurite"), 64, 86, 46) }),
  prospectors_potion: () =>
    flask("cone", "#f0a83a", { mark: small(mark("gold-nuggets", "gold"), 64, 92, 50) }),
  potion_of_provenance: () =>
    flask("tall", "#3f8a4a", { mark: small(mark("compass", "gold"), 64, 92, 46), band: "gold" }),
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
    flask("tall", "#2fa8ff", { mark: small(mark("wave-crest", "#ffffff"), 64, 94, 44), band: "pearl" }),
  clarifying_potion: () => flask("vial", "#d8f4ff", { stars: true }),
  blackberry_syrup: () => syrup("#6a2f8a"),
  camas_syrup: () => syrup("#b88ae0"),
  blueberry_syrup: () => syrup("#3f5fe0"),
  maple_syrup: () => syrup("#d9802a"),
  pumpkin_spice: () => mark("salt-shaker", "#ff8f2a"),
};

/** @param {string} colour */
const syrup = (colour) =>
  flask("square", colour, {
    stopper: "gold",
    mark: `<path d="M36 74 h56 v30 h-56 Z" fill="#fff2d0" stroke="#15121c" stroke-width="2.500"/><path d="M64 78 C72 88 74 92 71 97 C68 101 60 101 57 97 C54 92 56 88 64 78 Z" fill="${colour}"/>`,
  });

/** @type {Pictures} */
const books = {
  book_of_lightning: () => book("#d9b81f", mark("focused-lightning", "#fffbd0")),
  book_of_fire: () => book("#dd592c", mark("flame", "gold")),
  book_of_water: () => book("#3f80f0", mark("big-wave", "#d8f0ff")),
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
  orc_directive: () => sheet("#a8b87a", 5, { mark: small(mark("orc-head", "#4a6a2a"), 84, 92, 54) }),
  golden_letter: () => sheet("gold", 7),
  golden_letter_top: () => sheet("gold", 4, { torn: "top" }),
  golden_letter_bottom: () => sheet("gold", 4, { torn: "bottom" }),
  hidden_agenda: () => sheet("#c8b8d8", 6, { mark: small(mark("all-seeing-eye", "#5a2f94"), 84, 90, 52) }),
  secret_map: () => mark("treasure-map", "#e0b870"),
  treasure_map: () => mark("treasure-map", "#f0d08a"),
  treasure_notes: () => sheet("#f0d8a0", 4, { mark: small(mark("locked-chest", "#a8602a"), 78, 90, 56) }),
  work_order: () => sheet("#f4f0e0", 4, { mark: small(mark("hammer-nails", "#4a80c0"), 80, 92, 54) }),
  recipe_page: () => sheet("#f7e8c0", 4, { mark: small(mark("bubbling-flask", "#3f9a8a"), 80, 90, 54) }),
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
          ? sword("silver")
          : (slots[/** @type {keyof typeof slots} */ (slot)]?.("silver") ?? "");
      return [
        `enchant_${name}`,
        () =>
          rune(
            colour,
            slot === "weapon"
              ? sword("silver")
              : (slots[/** @type {keyof typeof slots} */ (slot)]?.("silver") ?? worn),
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
  satchel: () => mark("shoulder-bag", "leather"),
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
  box_of_insight: () => box("royal", { mark: mark("all-seeing-eye", "gold"), metal: "gold", tall: true }),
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
  rusted_lockbox: () => chest("#8a5a3a", "#b0643a"),
  care_package: () => pictured("wrapped-gift"),
  royal_chest: () => chest("royal", "gold", { mark: small(mark("queen-crown", "gold"), 64, 30, 44) }),
  frozen_chest: () => chest("ice", "silver", { gem: "azurite" }) + glint(26, 24, 10),
  grass_chest: () => chest("moss", "#e8c83a", { mark: small(bloomOn(), 64, 30, 40) }),
  driftwood_chest: () =>
    chest("#b8a58a", "#5fb8d8", { mark: small(mark("sea-star", "#ff8f6a"), 100, 94, 38) }),
  dream_chest1: () => chest("#8fa0e8", "silver", { gem: "pearl" }),
  dream_chest2: () => chest("dream", "silver", { gem: "azurite" }) + glint(22, 22, 10),
  dream_chest3: () => chest("#d078f0", "gold", { gem: "fire_opal" }) + glint(22, 22, 12) + glint(108, 34, 9),
  red_fir_dugout: () => dugout("red_fir"),
  cedar_dugout: () => dugout("cedar") + small(mark("paddles", "maple"), 92, 34, 48),
  eternal_snowball: () =>
    piece(
      '<circle cx="64" cy="66" r="50" fill="#dff2ff"/><path d="M110 84 A50 50 0 0 1 26 98 C60 112 92 104 110 84 Z" fill="#8fc4e8"/><circle cx="46" cy="46" r="12" fill="#fff"/>',
    ) + small(mark("snowflake-2", "ice"), 70, 72, 48),
};

const bloomOn = () => pictured("blossom");

/** @type {Pictures} */
const events = {
  tea_time: () => cup("#b8642a", "#ff9ac0"),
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
