// biome-ignore-all format: a figure is one line of a table.
import { lighter, shade } from "../brush.js";
import { fire } from "../scenes/flames.js";
import { animals, smaller } from "./animals.js";
import { beast } from "./beasts.js";
import { arborion, dummy, golem, watcher } from "./conjured.js";
import { bird, octopus } from "./creatures.js";
import { outlaws } from "./outlaws.js";
import { breath, part, skin } from "./parts.js";
import { realms } from "./realms.js";
import { undead } from "./undead.js";

/** @typedef {import("./armed.js").Figure} Figure */

/** @type {Record<string, Figure>} */
const conjured = {
  seer: (frame) => watcher("#5aa0ff", 0, frame),
  watcher: (frame) => watcher("#3fd09a", 1, frame),
  assessor: (frame) => watcher("#ffa02e", 2, frame),
  evaluator: (frame) => watcher("#f0409a", 3, frame),
  copper_golem: (frame) => golem("copper", frame, { size: 0.9 }),
  azurite_golem: (frame) => golem("azurite", frame, { eye: "#c8f4ff", size: 0.95 }),
  basalt_golem: (frame) => golem("basalt", frame, { eye: "#ff9a3a", size: 0.96 }),
  oak_golem: (frame) => golem("oak", frame, { wood: true, eye: "#ffe24a", size: 0.92 }),
  maple_golem: (frame) => golem("maple", frame, { wood: true, eye: "#ff7a3a", size: 0.96 }),
  elder_golem: (frame) => golem("elderwood", frame, { wood: true, gems: true, eye: "#b8fff0", size: 0.97 }),
  arborion: smaller(0.88, arborion),
  timber_dummy_easy: (frame) => dummy(0, frame),
  timber_dummy_normal: (frame) => dummy(1, frame),
  timber_dummy_hard: smaller(0.96, (frame) => dummy(2, frame)),
};

/** The birds of the antechamber, the kraken and the last of all need more room. @type {Record<string, [number, Figure]>} */
const giants = {
  thunderbird: [360, (frame) => bird({ body: "#3f5ab0", belly: "#ffe24a", wing: "#4f7ae0", feather: "#ffe24a", crest: "spikes", crestColour: "#ffe24a", bill: "hook", spread: true, size: 0.92, eyes: { mood: "glow", iris: "#fff6a0" } }, frame)],
  teratorn: [360, (frame) => bird({ body: "#5a5468", belly: "#c8c0d0", wing: "#6a6478", feather: "#2a2634", head: "#d86a5a", bill: "hook", crest: "band", crestColour: "#f4f0f4", spread: true, size: 0.92 }, frame)],
  phoenix: [360, (frame) => bird({ body: "#f0602a", belly: "#ffd24a", wing: "#ff9a2e", feather: "#e0281c", head: "#ff8a2a", crest: "flame", bill: "hook", spread: true, size: 0.92, eyes: { mood: "glow", iris: "#fff2a0" } }, frame)],
  krakalaken: [350, (frame) => octopus("#1f7a8a", "#7df0e0", frame, { size: 0.94, reach: 1.16, crown: part(`<path d="M84 90 L58 12 L112 50 L150 -8 L188 50 L242 12 L216 90 Z" fill="${skin("#ff7a8a", "slant")}"/>`) })],
  kopiaklahs: [400, (frame) => kopiaklahs(frame)],
};

/** The lord of the throne room: horns, crown, cloak and a seat of gold. @param {number} frame */
function kopiaklahs(frame) {
  const up = breath(frame);
  const throne = part(
    `<path d="M34 286 V40 L70 4 L96 44 H204 L230 4 L266 40 V286 Z" fill="${skin("gold", "slant")}"/><path d="M62 286 V70 H238 V286 Z" fill="${skin("blood", "slant")}"/><g fill="#fff6c0"><circle cx="50" cy="70" r="7"/><circle cx="250" cy="70" r="7"/><circle cx="50" cy="120" r="7"/><circle cx="250" cy="120" r="7"/></g>`,
  );
  const lord = beast(
    {
      fur: "#4a2f6a",
      belly: "#8a5fb8",
      ears: "none",
      horns: "bull",
      muzzle: "wide",
      muzzleColour: "#7a52a8",
      mouth: "roar",
      face: "broad",
      wide: 1.45,
      coat: "shag",
      size: 0.98,
      eyes: { mood: "glow", iris: "#ffb02a" },
      top: part(
        `<path d="M100 62 L94 22 L120 40 L134 8 L150 34 L166 8 L180 40 L206 22 L200 62 Q150 44 100 62 Z" fill="${skin("gold", "slant")}"/><circle cx="150" cy="46" r="7" fill="#ff4a6a"/>`,
      ),
    },
    frame,
  );
  const flame = (/** @type {number} */ x) =>
    `${part(`<path d="M${x - 20} 196 h40 l-9 24 h-22 Z M${x - 7} 220 h14 v60 h-14 Z M${x - 20} 278 h40 v9 h-40 Z" fill="${skin("gold", "slant")}"/>`)}${fire(x, 200, 62, frame)}`;
  return `<circle cx="150" cy="150" r="200" fill="${shade([`${lighter("#ff9a2e", 0.2)}/${0.42 + up * 0.08}`, "#ff6a2e/0"], "sun")}"/>${throne}${flame(-16)}${flame(316)}${lord}`;
}

/** Every enemy by its picture key: how wide its ground is, and what draws a frame of it. @type {ReadonlyMap<string, [number, Figure]>} */
export const enemies = new Map([
  ...Object.entries({ ...animals, ...outlaws, ...realms, ...undead, ...conjured }).map(
    ([key, draw]) => /** @type {[string, [number, Figure]]} */ ([key, [270, draw]]),
  ),
  ...Object.entries(giants),
]);
