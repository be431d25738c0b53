import { shade } from "../brush.js";
import { part, skin } from "../figures/parts.js";
import { person } from "../figures/people.js";
import { gear } from "../pictures/gear.js";
import { fire } from "./flames.js";

/** A fountain of a legacy, in six moments; 300 wide and high. @param {number} moment */
function fountain(moment) {
  const jet = (/** @type {number} */ side, /** @type {number} */ i) => {
    const reach = side * (34 + i * 30);
    const drop = ((moment + i * 2) % 6) / 6;
    const [x, y] = [150 + reach * Math.sqrt(drop), 74 + drop * drop * 150];
    return `<path d="M150 70 C${150 + reach * 0.5} ${44 - i * 8} ${150 + reach} ${90 + i * 6} ${150 + reach * 1.02} 222" stroke="${shade(["#ffffff", "#8fdcff"], "down")}" stroke-width="${9 - i * 1.6}" fill="none" stroke-linecap="round" opacity=".85"/><circle cx="${x.toFixed(1)}" cy="${y.toFixed(1)}" r="6" fill="#fff"/>`;
  };
  const waves = [0, 1].map(
    (i) =>
      `<ellipse cx="150" cy="232" rx="${44 + ((moment + i * 3) % 6) * 13}" ry="${9 + ((moment + i * 3) % 6) * 2.6}" fill="none" stroke="#fff" stroke-opacity="${0.7 - ((moment + i * 3) % 6) * 0.1}" stroke-width="3"/>`,
  );
  return (
    `<circle cx="150" cy="150" r="148" fill="${shade(["#7de0ff/0.45", "#7de0ff/0"], "sun")}"/>` +
    part(
      `<path d="M134 230 L142 90 H158 L166 230 Z" fill="${skin("#d8d4e4", "across")}"/><ellipse cx="150" cy="92" rx="38" ry="11" fill="#e8e4f0"/>`,
    ) +
    part(
      `<path d="M20 232 C20 206 280 206 280 232 L262 276 C220 294 80 294 38 276 Z" fill="${skin("#c8c0d8", "slant")}"/><ellipse cx="150" cy="232" rx="118" ry="22" fill="${shade(["#b8f4ff", "#3fa0d8"])}"/>`,
    ) +
    waves.join("") +
    [0, 1, 2].flatMap((i) => [jet(-1, i), jet(1, i)]).join("")
  );
}

/** The brazier that burns for the defeated. @param {number} moment */
const brazier = (moment) =>
  part(`<path d="M128 190 h44 l14 84 h-72 Z M96 268 h108 v18 h-108 Z" fill="${skin("iron", "slant")}"/>`) +
  `<circle cx="150" cy="120" r="118" fill="${shade(["#ffb84a/0.5", "#ff8a2a/0"], "sun")}"/>` +
  fire(150, 160, 130, moment, false) +
  part(
    `<path d="M66 140 H234 C228 184 196 206 150 206 C104 206 72 184 66 140 Z" fill="${skin("iron", "slant")}"/><path d="M60 130 h180 v18 h-180 Z" fill="${skin("steel", "slant")}"/><path d="M96 162 q54 26 108 0" stroke="#ff8a3a" stroke-width="5" fill="none"/>`,
  ) +
  (moment > 3
    ? `<circle cx="${176 + moment * 4}" cy="${60 - moment * 5}" r="5" fill="#ffd24a"/>`
    : `<circle cx="${120 - moment * 5}" cy="${50 - moment * 6}" r="4" fill="#ffb02e"/>`);

/** Somebody dances for a finished quest. @param {number} frame */
const dancing = (frame) =>
  `<g transform="translate(10 20) scale(.93) rotate(${(frame - 1) * 11} 150 286) translate(0 ${frame === 1 ? -10 : 0})">${person({ clothes: "vest", colour: "#c0392e", trim: "#fff4dc", head: { skin: "#e8b88a", hair: "short", hairColour: "#5a3018", mouth: "grin", eyes: { mood: frame === 1 ? "closed" : "wide" }, hat: `<g transform="translate(78 -40) scale(1.13)">${gear.gatherers_hat?.()}</g>` } }, frame)}</g>`;

/** A bird on its way to the right. @param {string} colour @param {string} wing @param {number} frame */
const flying = (colour, wing, frame) => {
  const lift = [-44, -8, 34][frame] ?? 0;
  return part(
    `<path d="M8 66 L30 58 L20 74 Z" fill="${wing}"/><path d="M24 62 C44 44 84 46 104 58 L122 62 L104 70 C84 82 44 80 24 68 Z" fill="${colour}"/><path d="M108 58 L124 63 L108 68 Z" fill="#ffb02e"/><path d="M50 58 C54 ${58 + lift * 0.6} 44 ${60 + lift} 28 ${62 + lift * 1.2} C56 ${60 + lift * 1.1} 80 ${60 + lift * 0.7} 82 60 Z" fill="${wing}"/><circle cx="100" cy="59" r="3" fill="#fff"/>`,
    2.4,
  );
};

const birds = { black: ["#3a3648", "#1c1a26"], brown: ["#a8744a", "#6a4428"], white: ["#ffffff", "#b8c8d8"] };

/** @type {import("./woods.js").Scenes} */
export const moments = {};
for (const moment of [0, 1, 2, 3, 4, 5]) {
  moments[`fountain${moment}`] = () => fountain(moment);
  moments[`brazier${moment}`] = () => brazier(moment);
}
for (const frame of [0, 1, 2]) moments[`dancing${frame}`] = () => dancing(frame);

/** @type {import("./woods.js").Scenes} */
export const wings = {};
for (const [name, [colour = "", wing = ""]] of Object.entries(birds)) {
  for (const frame of [0, 1, 2]) wings[`${name}_bird_right${frame}`] = () => flying(colour, wing, frame);
}
