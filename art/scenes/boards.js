import { chances, darker, lighter, shade, tenths } from "../brush.js";
import { tonesOf } from "../materials.js";

const middle = 300;
const { light, body, dark } = tonesOf("maple");

/** A circle drawn by hand. @param {(from?: number, to?: number) => number} rnd @param {number} radius @param {number} waver */
function ring(rnd, radius, waver) {
  const corners = 28;
  const points = Array.from({ length: corners }, (_, i) => {
    const [angle, r] = [(2 * Math.PI * i) / corners, radius + rnd(-waver, waver)];
    return [middle + r * Math.cos(angle), middle + r * Math.sin(angle)];
  });
  const between = (/** @type {number} */ i) => {
    const [[x1 = 0, y1 = 0] = [], [x2 = 0, y2 = 0] = []] = [points[i % corners], points[(i + 1) % corners]];
    return `${tenths((x1 + x2) / 2)} ${tenths((y1 + y2) / 2)}`;
  };
  const curves = points.map((_, i) => {
    const [x = 0, y = 0] = points[(i + 1) % corners] ?? [];
    return `Q${tenths(x)} ${tenths(y)} ${between(i + 1)}`;
  });
  return `M${between(0)} ${curves.join(" ")} Z`;
}

/** A slice of a trunk in its bark, planed and oiled, for a game to be carved into. */
function slice() {
  const rnd = chances("slice");
  const bark = ring(rnd, 291, 4);
  const wood = ring(rnd, 273, 2);
  const years = Array.from({ length: 17 }, (_, i) => ring(rnd, 18 + i * 15 + rnd(-3, 3), 1.5));
  const ridges = Array.from({ length: 90 }, (_, i) => {
    const angle = (2 * Math.PI * (i + rnd(-0.3, 0.3))) / 90;
    const [from, to] = [rnd(274, 279), rnd(284, 290)];
    const at = (/** @type {number} */ r) =>
      `${tenths(middle + r * Math.cos(angle))} ${tenths(middle + r * Math.sin(angle))}`;
    return `M${at(from)} L${at(to)}`;
  });
  const cracks = [0.4, 2.3, 3.9, 5.3].map((angle) => {
    const at = (/** @type {number} */ r, /** @type {number} */ turn) =>
      `${tenths(middle + r * Math.cos(angle + turn))} ${tenths(middle + r * Math.sin(angle + turn))}`;
    return `M${at(273, -0.012)} L${at(rnd(205, 235), 0.01)} L${at(273, 0.014)} Z`;
  });
  const coat = "#5a3b26";
  return `<path d="${bark}" fill="${shade([lighter(coat, 0.25), coat, darker(coat, 0.6)])}" stroke="#15121c" stroke-width="7"/>
<path d="${ridges.join(" ")}" stroke="${darker(coat, 0.6)}" stroke-width="4" stroke-linecap="round"/>
<path d="${wood}" fill="${shade([darker(body, 0.3), darker(dark, 0.22)])}" stroke="${darker(dark, 0.45)}" stroke-width="5"/>
<path d="${years.join(" ")}" fill="none" stroke="${darker(dark, 0.3)}" stroke-opacity=".38" stroke-width="2.5"/>
<path d="${cracks.join(" ")}" fill="${darker(dark, 0.6)}"/>
<circle cx="${middle}" cy="${middle}" r="270" fill="${shade([`${light}/0.26`, `${light}/0@60`, `${light}/0`], "round")}"/>`;
}

/** What board games are played on. @type {import("../pictures/gear.js").Pictures} */
export const boards = { bear_board: slice };
