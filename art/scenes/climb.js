/*
 * Builds SVG strings for scenes high in the mountains, one function per entry of the exported
 * table. An entry puts together a body from icicles, boulders, bushes, the yeti or the climber and
 * hands it to heights, which lays sky, two ridges and snowy ground behind it and falling snow and
 * a vignette over it. Figures pass through at, which scales them from a 300 square and can lean or
 * mirror them. Later strings paint over earlier ones, so the order of joining decides what stands
 * in front. Entries of one event share a seed, which keeps the same name behind its ridges and
 * ground.
 */
import { chances, shade } from "../brush.js";
import { enemies } from "../figures/enemies.js";
import { person } from "../figures/people.js";
import { consumables } from "../pictures/consumables.js";
import { gear } from "../pictures/gear.js";
import { coins } from "../pictures/signs.js";
import { pictured } from "../shapes/marks.js";
import { fire } from "./flames.js";
import { ground, ridge, shadow, sky, vignette } from "./land.js";
import { boulder, crystals } from "./rocks.js";
import { bush, needleTree } from "./trees.js";

/** The upper 600 of a place high in the mountains. @param {string} body @param {{ night?: boolean, storm?: boolean, seed?: string }} look */
const heights = (body, { night = false, storm = false, seed = "high" } = {}) =>
  sky(
    storm
      ? ["#5a6a88", "#8fa0b8", "#d0dae6"]
      : night
        ? ["#0f1a48", "#3a4f98", "#8fa8d8"]
        : ["#2f88dc", "#90d0f4", "#f0faff"],
    {
      clouds: storm ? 7 : 3,
      cloud: storm ? "#a8b4c8" : "#ffffff",
      stars: night ? 60 : 0,
      ...(storm
        ? {}
        : {
            sun: /** @type {[number, number, number]} */ ([480, 100, 34]),
            moon: night,
            light: night ? "#e8f0ff" : "#fff3c4",
          }),
      seed,
    },
  ) +
  ridge(380, "#8fa8cc", { peaks: true, rough: 210, snow: "#ffffff", seed, haze: "#c8d8ec" }) +
  ridge(450, "#b8cce4", { peaks: true, rough: 80, seed: `${seed}2` }) +
  ground(470, "#eaf4fd", { seed, dark: "#9fbbd8" }) +
  body +
  (storm ? snowfall(170, 9) : snowfall(26, 3)) +
  vignette(0.3, "#0f2448");

/** @param {number} count @param {number} speed */
function snowfall(count, speed) {
  // The name depends on count alone, so every calm scene asks for snow26 and every storm for
  // snow170, whatever the seed of the scene.
  const rnd = chances(`snow${count}`);
  return Array.from({ length: count }, () => {
    // Flakes may start 20 beyond either side, so the snow doesn't stop short of the edges. The
    // third number is a dot's radius but a streak's width.
    const [x, y, r] = [rnd(-20, 620), rnd(0, 600), rnd(1.5, 5)];
    // Above 5, speed also sets the length and fall of a streak: at speed 9 a flake of 4 runs 36
    // left and 18 down. Below that it only selects round dots, so 3 and 4 would look alike.
    return speed > 5
      ? `<path d="M${x.toFixed(0)} ${y.toFixed(0)} l${(-speed * r).toFixed(0)} ${(speed * 0.5 * r).toFixed(0)}" stroke="#fff" stroke-opacity=".8" stroke-width="${r.toFixed(1)}" stroke-linecap="round"/>`
      : `<circle cx="${x.toFixed(0)}" cy="${y.toFixed(0)}" r="${r.toFixed(1)}" fill="#fff" opacity=".9"/>`;
  }).join("");
}

/**
 * The offset centres the hat in the climber's 300 square: a drawing 128 wide grows to about 145
 * and reaches from 78 to 223, with its middle near 150. The negative height lets it rise above the
 * square.
 */
export const headgear = (/** @type {string} */ name) =>
  `<g transform="translate(78 -34) scale(1.13)">${gear[name]?.()}</g>`;

/** Who climbs. @param {Partial<import("../figures/people.js").PersonLook>} look @param {Partial<import("../figures/heads.js").HeadLook>} head */
export const climber = (look = {}, head = {}) =>
  person(
    {
      clothes: "coat",
      colour: "#2f8fd8",
      trim: "#ffffff",
      trousers: "#2a5a98",
      boots: "#5a4438",
      gloves: "#e0503a",
      cape: "#e0503a",
      ...look,
      head: {
        skin: "#e8b88a",
        hair: "short",
        hairColour: "#6a3a1c",
        hat: headgear("mountain_hat"),
        mouth: "smile",
        ...head,
      },
    },
    1,
  );

/** @param {string} body @param {number} x the left edge @param {number} y @param {number} size of 300 */
export const at = (body, x, y, size, { turn = 0, flip = false } = {}) =>
  `<g transform="translate(${x} ${y}) scale(${size / 300}) rotate(${turn} 150 150)${flip ? " translate(300 0) scale(-1 1)" : ""}">${body}</g>`;

/**
 * A missing entry skips the call as well and gives an empty string, so the word undefined never
 * lands in the markup.
 */
const yeti = () => enemies.get("yeti")?.[1](1) ?? "";
/**
 * Hangs from y with its point h lower, and is 0.4 of h wide at the top. For 230, 20, 150 it spans
 * 200 to 260 at height 20 and ends at 170.
 */
const ice = (/** @type {number} */ x, /** @type {number} */ y, /** @type {number} */ h) =>
  `<path d="M${x - h * 0.2} ${y} L${x} ${y + h} L${x + h * 0.2} ${y} Z" fill="${shade(["#ffffff", "#a8dcf8", "#5fa8dc"], "across")}" stroke="#3a6a98" stroke-width="3"/>`;
/**
 * Built once when the module loads and reused by each cave scene. The mouth spans 170 to 430 and
 * stands on 545, so whatever is placed inside has to fit those numbers. The white cap comes last,
 * over the rock.
 */
const cave = `${shadow(300, 540, 210)}<path d="M70 545 C70 330 180 230 300 226 C420 230 530 330 530 545 Z" fill="${shade(["#b8c8de", "#7a8cab", "#465578"])}"/><path d="M170 545 C170 410 230 350 300 350 C370 350 430 410 430 545 Z" fill="${shade(["#0c1024", "#26304e"], "down")}"/><path d="M70 545 C70 330 180 230 300 226 C420 230 530 330 530 545 C510 380 420 300 300 296 C180 300 90 380 70 545 Z" fill="#fff" opacity=".8"/>`;
/**
 * The banks have the colour of the ground and start at its height, 470, so they merge with it. The
 * gap narrows from 230–370 at the top to 262–340 at the bottom.
 */
const crevasse = `<path d="M-10 470 L230 470 L260 610 L-10 610 Z M370 470 L610 470 L610 610 L340 610 Z" fill="#eaf4fd"/><path d="M230 468 L370 468 L340 610 L262 610 Z" fill="${shade(["#7fc0ec", "#1f4a88", "#0a1430"], "down")}"/><path d="M230 468 L262 610 L286 610 L270 520 Z" fill="#b8e4fa"/>`;

/** What can happen on the climb, and what one can do about it. @type {import("./woods.js").Scenes} */
export const climb = {
  blizzard: () =>
    heights(
      `<path d="M-20 300 q160 -60 300 0 t340 -20 M-20 380 q140 40 300 -10 t340 30" stroke="#fff" stroke-opacity=".7" stroke-width="22" fill="none" stroke-linecap="round"/>`,
      { storm: true, seed: "bliz" },
    ),
  // The turn is about the middle of the square, so leaning doesn't shift the figure: at 360 the
  // middle stays at 310, 380.
  blizzard_choice1: () =>
    heights(
      at(climber({ colour: "#2f8fd8" }, { mouth: "stern", eyes: { mood: "angry" } }), 130, 200, 360, {
        turn: 12,
      }),
      { storm: true, seed: "bliz" },
    ),
  blizzard_choice2: () =>
    heights(
      `${shadow(300, 540, 150)}<path d="M150 540 L290 300 L450 540 Z" fill="${shade(["#ffb84a", "#e0702a"])}" stroke="#5a2810" stroke-width="6"/><path d="M290 380 L250 540 H330 Z" fill="#3a1c14"/><circle cx="290" cy="500" r="80" fill="${shade(["#ffd88a/0.8", "#ffd88a/0"], "sun")}"/>`,
      { storm: true, seed: "bliz" },
    ),
  crevasse: () => heights(crevasse, { seed: "crev" }),
  // The plank reaches 40 past the gap on either side. The climber's square ends at 502, within the
  // plank's 490 to 506, and is drawn after it.
  crevasse_choice1: () =>
    heights(
      `${crevasse}<path d="M190 490 H410 V506 H190 Z" fill="#a8683f" stroke="#3a2014" stroke-width="4"/>${at(climber({}, { mouth: "stern" }), 165, 232, 270)}`,
      { seed: "crev" },
    ),
  // Short dashes with round ends and wide gaps read as a dotted trail of the leap from the left
  // bank.
  crevasse_choice2: () =>
    heights(
      `${crevasse}${at(climber({}, { mouth: "open" }), 165, 130, 280, { turn: 18 })}<path d="M120 440 Q200 250 300 240" stroke="#fff" stroke-width="7" stroke-dasharray="4 20" stroke-linecap="round" fill="none"/>`,
      { seed: "crev" },
    ),
  yeti_choice1: () =>
    heights(
      at(yeti(), 270, 220, 330) +
        at(
          climber(
            { right: { body: gear.iron_sword?.() ?? "", size: 150 } },
            { mouth: "open", eyes: { mood: "angry" } },
          ),
          10,
          270,
          270,
        ),
      { seed: "yeti" },
    ),
  yeti_choice2: () =>
    heights(
      at(yeti(), 270, 220, 330) +
        at(
          climber(
            { left: { body: gear.iron_shield?.() ?? "", size: 130, grip: [64, 64] } },
            { mouth: "stern" },
          ),
          10,
          270,
          270,
        ),
      { seed: "yeti" },
    ),
  // The streaks start at 300, the right edge of the climber's square, so they trail behind a
  // flight to the left. The yeti is smaller here than in the other two choices.
  yeti_choice3: () =>
    heights(
      `${at(yeti(), 310, 180, 260) + at(climber({}, { mouth: "open", eyes: { mood: "wide" } }), 20, 270, 280, { turn: -14 })}<path d="M300 470 h60 M310 500 h80 M300 530 h50" stroke="#7a9ac0" stroke-width="9" stroke-linecap="round"/>`,
      { seed: "yeti" },
    ),
  // The two transforms multiply: 0.9 from at times 1.5 gives the coin a scale of 1.35.
  treasure_choice2: () =>
    heights(
      at(climber(), 20, 240, 310) +
        at(`<g transform="translate(60 70) scale(1.5)">${coins.snow_coin?.()}</g>`, 300, 270, 270),
      { seed: "tres" },
    ),
  treasure_choice3: () =>
    heights(
      at(climber({ right: { body: gear.ice_breaker?.() ?? "", size: 170 } }), 150, 200, 340) +
        crystals(500, 550, 130, "ice", { glow: 0.5 }),
      { seed: "tres" },
    ),
  winter_tree: () =>
    heights(needleTree(300, 570, 500, { leaf: "#2f6a5a", light: "#b8e0d0", snow: 1, width: 1.25 }), {
      seed: "tree",
    }),
  cave: () => heights(cave, { seed: "cave" }),
  // Night changes the sky, stars and light, while the shared seed and cave keep the place the
  // same.
  cave_choice1: () =>
    heights(`${cave}${fire(300, 545, 90, 1)}${at(climber({}, { eyes: { mood: "closed" } }), 60, 320, 230)}`, {
      night: true,
      seed: "cave",
    }),
  // At size 200 the yeti fills 200 to 400 across, inside the cave's mouth.
  cave_choice2: () => heights(`${cave}${at(yeti(), 200, 350, 200)}`, { seed: "cave" }),
  cave_choice3: () =>
    heights(`${cave}<g transform="translate(206 386) scale(1.46)">${consumables.frozen_chest?.()}</g>`, {
      seed: "cave",
    }),
  // The three lists run in step: the third icicle hangs at 240 from -10, is 190 long and so ends
  // at 180. An extra x without partners would fall back to top 0 and length 100.
  falling_ice: () =>
    heights(
      [60, 150, 240, 350, 450, 540]
        .map((x, i) => ice(x, [40, 160, -10, 130, 20, 190][i] ?? 0, [150, 110, 190, 130, 170, 110][i] ?? 100))
        .join(""),
      { seed: "ice" },
    ),
  falling_ice_choice1: () =>
    heights(
      `${ice(230, 20, 150)}${ice(380, 60, 120)}${at(climber({ left: { body: gear.azurite_shield?.() ?? "", size: 150, grip: [64, 64], turn: -20 } }, { mouth: "stern" }), 130, 220, 330)}`,
      { seed: "ice" },
    ),
  falling_ice_choice2: () =>
    heights(
      `${ice(330, 180, 190)}${ice(460, 60, 150)}${at(climber({}, { mouth: "open" }), 10, 240, 310, { turn: -20 })}`,
      { seed: "ice" },
    ),
  // Each row is x, y and width, and the height is 0.8 of the width. Later rows cover earlier ones,
  // so the lowest boulders come last.
  rockslide: () =>
    heights(
      [
        [120, 300, 120],
        [270, 220, 90],
        [400, 330, 140],
        [520, 240, 90],
        [200, 450, 160],
        [430, 520, 180],
        [80, 560, 130],
      ]
        .map(([x = 0, y = 0, w = 0]) => boulder(x, y, w, w * 0.8, "#8a90a4"))
        .join(""),
      { seed: "rock" },
    ),
  rockslide_choice1: () =>
    heights(
      boulder(430, 550, 220, 180, "#8a90a4") +
        at(
          climber(
            { right: { body: gear.iron_pickaxe?.() ?? "", size: 170, flip: false } },
            { mouth: "stern" },
          ),
          10,
          230,
          320,
        ),
      { seed: "rock" },
    ),
  rockslide_choice2: () =>
    heights(
      boulder(470, 330, 130, 110, "#8a90a4") +
        boulder(380, 190, 90, 80, "#8a90a4") +
        at(climber({}, { mouth: "open", eyes: { mood: "wide" } }), 40, 240, 310, { turn: -16 }),
      { seed: "rock" },
    ),
  mountain_berries: () =>
    heights(bush(300, 550, 400, { leaf: "#3f8a5a", light: "#b8e8c0", berry: "#e0344a" }), { seed: "berry" }),
  berries_choice1: () =>
    heights(
      bush(450, 560, 240, { leaf: "#3f8a5a", light: "#b8e8c0", berry: "#e0344a" }) +
        at(
          climber({ left: { body: gear.small_cattail_basket?.() ?? "", size: 110, grip: [64, 30] } }),
          20,
          240,
          310,
        ),
      { seed: "berry" },
    ),
  // The second bush is given its own seed, the one option in which it differs from the first.
  berries_choice2: () =>
    heights(
      bush(130, 560, 250, { leaf: "#3f8a5a", light: "#b8e8c0", berry: "#e0344a" }) +
        bush(490, 560, 260, { leaf: "#3f8a5a", light: "#b8e8c0", berry: "#e0344a", seed: "b" }) +
        at(
          climber(
            { left: { body: gear.enormous_basket?.() ?? "", size: 140, grip: [64, 20] } },
            { mouth: "grin" },
          ),
          140,
          230,
          320,
        ),
      { seed: "berry" },
    ),
  sun_and_cloud: () =>
    heights(`<g transform="translate(90 60) scale(3.2)">${pictured("sun-behind-small-cloud", 120)}</g>`, {
      seed: "good",
    }),
  good_weather_choice1: () =>
    heights(
      at(
        climber({ right: { body: gear.steady_staff?.() ?? "", size: 140, grip: [40, 100] } }),
        130,
        210,
        340,
      ),
      { seed: "good" },
    ),
  // The streaks all end at 130, the left edge of the climber's square, and he leans right, away
  // from them.
  good_weather_choice2: () =>
    heights(
      `${at(climber({}, { mouth: "grin" }), 130, 180, 340, { turn: 14 })}<path d="M40 380 h90 M20 430 h110 M50 480 h80" stroke="#7ab0e0" stroke-width="10" stroke-linecap="round"/>`,
      { seed: "good" },
    ),
};
