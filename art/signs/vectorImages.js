import { ownOutlines } from "../shapes/outlines.js";

/**
 * The one-colour images that records and screens name, each with its shape in the Game Icons set.
 * @type {Record<string, string>}
 */
export const shapes = {
  // Places, seasons and events
  cave: "cave-entrance",
  eagle: "eagle-head",
  fall: "falling-leaf",
  fir: "pine-tree",
  location: "position-marker",
  pawprints: "flat-paw-print",
  "polar-bear": "polar-bear",
  portal: "portal",
  raspberry: "raspberry",
  salmon: "salmon",
  spring: "daisy",
  summer: "sun",
  "town-hall": "capitol",
  treasure: "locked-chest",
  waterfall: "waterfall",
  winter: "snowflake-2",

  // Games, orders and marks
  bear: "bear-head",
  "five-stars": "star-formation",
  flower: "flower-emblem",
  "grizzly-bear": "bear-face",
  hunter: "bowman",
  man: "person",
  "new-item": "notebook",
  plants: "sprout",
  saw: "hand-saw",
  skull: "death-skull",
  "time-is-money": "stopwatch",

  // Teachings
  accuracy: "bullseye",
  apple: "shiny-apple",
  "big-fish": "fishing",
  choice: "choice",
  dagger: "plain-dagger",
  debate: "discussion",
  dog_training: "jumping-dog",
  fight: "fist",
  fire: "campfire",
  flask: "round-bottom-flask",
  gems: "gems",
  happiness: "sunrise",
  health: "heart-plus",
  knight: "mounted-knight",
  log: "log",
  muscle: "biceps",
  pencil: "pencil",
  pickaxe: "war-pick",
  powder: "powder",
  settings: "gears",
  shell: "spiral-shell",
  test_tube: "corked-tube",
  wardrobe: "clothes",
  well_read: "read",

  // Legacies
  "canned-food": "opened-food-can",
  generator: "power-generator",
  "gold-rush": "gold-mine",
  house: "house",
  inheritance: "scroll-quill",
  optimization: "abacus",
  "power-washing": "manual-water-pump",
  printing: "newspaper",
  sawmill: "circular-sawblade",
  sketch: "pencil-ruler",
  steamboat: "paddle-steamer",
  telegraph: "radio-tower",

  // Perks of the expedition's echo
  armor: "breastplate",
  chef: "chef-toque",
  compass: "compass",
  harvest: "wheat",
  herb: "herbs-bundle",
  picking: "grab",
  poor: "fishbone",
  rich: "minerals",
  sardines: "double-fish",
  slash: "crossed-slashes",
  supplies: "knapsack",
  value: "cut-diamond",
};

/** Shapes of our own, on the same grid of 512 units. */
export const ownShapes = {
  rapids: `<path fill="currentColor" fill-rule="evenodd" d="${ownOutlines.wave}"/>`,
  laugh:
    '<path fill="currentColor" fill-rule="evenodd" d="M256 44a212 212 0 1 0 0 424a212 212 0 0 0 0-424z' +
    "M132 276h248a124 124 0 0 1-248 0zM128 224c0-58 92-58 92 0h-26c0-24-40-24-40 0z" +
    'M292 224c0-58 92-58 92 0h-26c0-24-40-24-40 0z"/>',
};
