import { piece, shade } from "../brush.js";
import { tonesOf } from "../materials.js";
import { core, glint, ingot } from "../shapes/goods.js";
import { mark, pictured, regionLooks, regionMark, skillLooks, skillMark } from "../shapes/marks.js";
import { small, token } from "../shapes/papers.js";
import { fillOf, sword, tool } from "../shapes/tools.js";
import { chest, flask } from "../shapes/vessels.js";
import { spectacles } from "../shapes/wear.js";

/** @typedef {import("./gear.js").Pictures} Pictures */
/** @typedef {import("../shapes/marks.js").SkillWord} SkillWord */

export const shortNames = { attack: "atk", strength: "str", defence: "def", health: "hp" };

/** @type {Pictures} */
const skills = {};
for (const skill of /** @type {SkillWord[]} */ (Object.keys(skillLooks))) {
  const stem = skill in shortNames ? shortNames[/** @type {keyof typeof shortNames} */ (skill)] : skill;
  skills[`${stem}_icon`] = () => skillMark(skill);
}

/** @type {Pictures} */
const regions = {};
for (const region of /** @type {(keyof typeof regionLooks)[]} */ (Object.keys(regionLooks))) {
  regions[`${region}_icon`] = () => regionMark(region);
}

/** A region's badge on the frame of an enemy. @param {keyof typeof regionLooks} region */
const badge = (region) =>
  piece(
    `<path d="M64 6 L118 28 L112 84 L64 122 L16 84 L10 28 Z" fill="${regionLooks[region][1]}"/><path d="M64 18 L106 35 L101 78 L64 107 L27 78 L22 35 Z" fill="#201a2c"/>`,
  ) + small(regionMark(region), 64, 58, 66);

/** The hardest stroke that one can do. @param {string} colour */
const hardest = (colour) =>
  piece(
    `<path d="M64 2 L76 30 L102 12 L98 42 L126 50 L104 70 L120 98 L90 96 L82 124 L62 102 L38 122 L36 92 L6 92 L24 68 L2 46 L32 42 L30 12 L54 30 Z" fill="${fillOf(colour, "round")}"/>`,
  ) + small(sword("steel"), 64, 64, 96);

/** A spirit that glows. @param {string} colour */
function wisp(colour) {
  const { light, body, dark } = tonesOf(colour);
  return (
    `<circle cx="64" cy="70" r="62" fill="${shade([`${body}/0.45`, `${body}/0`], "sun")}"/>` +
    piece(
      `<path d="M70 2 C66 26 104 44 106 78 C106 106 88 122 64 122 C38 122 20 104 22 78 C24 60 34 54 38 38 C48 44 50 50 50 58 C60 44 56 20 70 2 Z" fill="${shade([light, body, dark], "down")}"/><ellipse cx="50" cy="82" rx="8" ry="11" fill="#0c4a52"/><ellipse cx="80" cy="82" rx="8" ry="11" fill="#0c4a52"/>`,
    )
  );
}

/** @param {string} colour */
const dot = (colour) => `<circle cx="64" cy="64" r="46" fill="${colour}"/>`;

/** @type {Pictures} */
export const signs = {
  ...skills,
  ...regions,
  badge_desert3: () => badge("desert"),
  badge_sea: () => badge("ocean"),
  badge_mountain: () => badge("mountain"),
  badge_forest3: () => badge("forest"),
  enchanting_icon_smaller: () => small(skillMark("enchanting"), 64, 64, 100),
  hp_icon_small: () => pictured("red-heart"),
  empty_health_icon: () => mark("hearts", "#4a4458"),
  accuracy_icon_player: () => mark("archery-target", "#45c6ec"),
  accuracy_icon_enemy: () => mark("archery-target", "#ff5a5a"),
  max_hit_icon_player: () => hardest("#45c6ec"),
  max_hit_icon_enemy: () => hardest("#ff5a5a"),
  alchemy_drops: () => mark("droplets", "#c07be0"),
  quicker_icon: () => mark("run", "#7df08a"),
  bar_breaker_icon: () => small(ingot("copper"), 58, 72, 116) + small(pictured("collision"), 88, 36, 72),
  cooked_food_icon: () => mark("hot-meal", "#ff9433"),
  critical_strike_icon: () => pictured("collision"),
  damage_icon: () => small(sword("steel"), 60, 62, 118) + small(pictured("drop-of-blood"), 92, 90, 62),
  damage_down_icon: () => mark("shield-reflect", "#c8d0e0"),
  minimum_damage: () => mark("flat-hammer", "#f0a62e"),
  crossed_swords: () => mark("crossed-swords", "steel"),
  forest_force_icon: () => mark("tree-branch", "#3fd06a"),
  prospectors_icon: () => tool("pickaxe", "gold"),
  provenance_icon: () => pictured("compass"),
  spicy_icon: () => pictured("hot-pepper"),
  capacity_icon: () => mark("knapsack", "#c9a25a"),
  rare_capacity_icon: () => mark("knapsack", "#c78bff") + glint(100, 24, 13, "#f0d8ff"),
  cooldown_icon: () => mark("backward-time", "#d4dcec"),
  stopwatch: () => pictured("stopwatch"),
  time_between_enemies_icon: () => mark("sands-of-time", "#ffb84a"),
  darkness_icon: () => mark("evil-eyes", "#c95af0"),
  echo_icon: () => small(pictured("collision"), 82, 46, 86) + small(pictured("collision"), 44, 84, 86),
  gem_icon: () => pictured("gem-stone"),
  gloam_icon: () => mark("moon-bats", "#a88ae8"),
  headhunter_icon: () => mark("skull-crack", "#ff6a4a"),
  poison_icon: () => mark("poison-cloud", "#8fe03a"),
  potion_icon: () => flask("round", "#ff6ab0"),
  potion_manager_icon: () =>
    small(flask("round", "#3fa8ff"), 44, 58, 82) + small(flask("cone", "#ff6a4a"), 86, 74, 82),
  rose_tint_icon: () => small(spectacles("#ff6aa0"), 64, 64, 118),
  levels_icon: () => mark("progression", "#ffd24a"),
  high_score_icon: () => pictured("trophy"),
  xp_icon: () => mark("upgrade", "#4fe07a"),
  xp_icon_down: () => mark("upgrade", "#ff6a5a", { turn: 180 }),
  up_arrow: () => mark("plain-arrow", "#5fe08a", { turn: 180 }),
  move_forward: () => mark("fast-forward-button", "#ffe27a"),
  shortcut_icon: () => mark("jump-across", "#ffe27a"),
  perk_point: () => pictured("sports-medal"),
  perks: () => mark("skills", "#ffb84a"),
  skills_pixel_icon: () => mark("skills", "#8fd0ff"),
  explorers_mark: () => pictured("compass"),
  ethereal: () => wisp("#6af0e0"),
  energy: () => pictured("high-voltage"),
  people_icon: () => mark("three-friends", "#8fd0ff"),
  infrastructure_icon: () => mark("family-house", "#ff7fa8"),
  mentoring_icon: () => mark("teacher", "#ff7fa8"),
  events_icon: () => mark("balloons", "#ff7fa8"),
  token_icon: () => token("#f070cc", "#8a2a78", small(mark("crossed-swords", "#ffe0f8"), 64, 64, 76)),
  offering: () => mark("fire-bowl", "#f070cc"),
  furniture: () => mark("wooden-chair", "#cfae4a"),
  rewards: () => pictured("wrapped-gift"),
  treasure: () => chest("wood", "gold", { gem: "fire_opal" }),
  magnifying_glass: () => pictured("magnifying-glass-tilted-left"),
  maps: () => mark("position-marker", "#ff7a5a"),
  map: () => pictured("world-map"),
  minimap: () => mark("treasure-map", "#c8b88a"),
  reticle: () => mark("crosshair", "#ff5a5a"),
  question_mark: () => mark("help", "#d8dce8"),
  question_box: () =>
    piece('<path d="M12 12 H116 V116 H12 Z" fill="#4a4658"/>') + small(mark("help", "#d8dce8"), 64, 64, 84),
  question_token: () =>
    piece('<circle cx="64" cy="64" r="56" fill="#6a6478"/><circle cx="64" cy="64" r="44" fill="#3f3a4c"/>') +
    small(mark("help", "#d8dce8"), 64, 64, 70),
  nil: () =>
    '<path d="M34 34 L94 94 M94 34 L34 94" stroke="#6f6a7a" stroke-width="12" stroke-linecap="round"/>',
  checkmark: () => piece('<path d="M14 66 L32 48 L54 70 L98 22 L116 40 L54 106 Z" fill="#3fe06a"/>'),
  pixel_x: () =>
    piece(
      '<path d="M14 34 L34 14 L64 44 L94 14 L114 34 L84 64 L114 94 L94 114 L64 84 L34 114 L14 94 L44 64 Z" fill="#ff4a4a"/>',
    ),
  pixel_play: () => piece('<path d="M30 12 L112 64 L30 116 Z" fill="#3fe06a"/>'),
  hourglass: () => pictured("hourglass-not-done"),
  torch: () => mark("torch", "fire", { handle: "wood", split: 44 }),
  ready_in_icon: () => pictured("seedling"),
  blooms_for_icon: () => pictured("blossom"),
  flowers: () => pictured("bouquet"),
  screenshot: () => mark("photo-camera", "#8fd0ff"),
  skull: () => pictured("skull"),
  knife1: () => mark("bowie-knife", "steel", { handle: "wood", split: 34 }),
  kopis_head: () => mark("curvy-knife", "iron"),
  tiny_idol: () => pictured("moai"),
  wooden_key: () => mark("key", "oak"),
  water_drop: () => pictured("droplet"),
  snowflake: () => pictured("snowflake"),
  rock: () => pictured("rock"),
  dirt: () => mark("stone-pile", "#a8743a"),
  sand: () => mark("powder", "#f5e08a"),
  comradery: () => mark("shaking-hands", "#ffb86a"),
  hot_air_balloon: () => mark("air-balloon", "#ff7a4a"),
  weak_core_small: () => small(core("#c98fe8", { size: 0.9, facets: 5 }), 64, 64, 128),
  normal_core_small: () => core("#e85ad0"),
  strong_core_small: () => core("#ff3f7a", { facets: 8 }),
  event_icon_0: () => pictured("hot-beverage"),
  event_icon_1: () => pictured("clinking-glasses"),
  event_icon_2: () => pictured("party-popper"),
  event_icon_3: () => pictured("fireworks"),
  white_circle: () => dot("#ffffff"),
  grey_circle: () => dot("#77727f"),
  white_circle_blue: () => dot("#72f6ff"),
  grey_circle_blue: () => dot("#0e6a9d"),
  white_circle_green: () => dot("#9dffd6"),
  grey_circle_green: () => dot("#2f8a62"),
  white_circle_yellow: () => dot("#fffbb8"),
  grey_circle_yellow: () => dot("#9b8d2e"),
};

/** The coins that are tossed at an event, and those that it pays. @param {string} ring @param {string} middle @param {string} sign */
const coin = (ring, middle, sign) =>
  piece(
    `<circle cx="64" cy="64" r="56" fill="${ring}"/><circle cx="64" cy="64" r="44" fill="${middle}" stroke="#15121c" stroke-opacity=".45" stroke-width="3"/><path d="M26 40 A46 46 0 0 1 60 14" stroke="#fff" stroke-width="6" stroke-linecap="round" fill="none" opacity=".8"/>`,
  ) + small(sign, 64, 64, 68);

/** @type {Pictures} */
export const coins = {
  mountain_coin_heads: () => coin("#a9e4ff", "#3fa8e8", mark("peaks", "#ffffff")),
  mountain_coin_tails: () => coin("#8a90a0", "#565b6a", mark("snowflake-2", "#a8b0c0")),
  summer_coin_heads: () => coin("#ffe98a", "#f5a52a", mark("sun", "#fffbe0")),
  summer_coin_tails: () => coin("#9a9488", "#645f58", mark("wave", "#b8b0a0")),
  snow_coin: () => coin("#e8f6ff", "#7fc8f0", mark("snowflake-2", "#ffffff")),
  spring_coin: () => coin("#c8f5a0", "#5fc05a", mark("flower-emblem", "#ffd0ec")),
  summer_coin: () => coin("#fff0a0", "#ff9a3a", mark("sun", "#fff6c0")),
};
