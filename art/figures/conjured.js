/*
 * Draws summoned and magical figures as strings of SVG markup, one string for each animation
 * frame. Every function asks breath for one number, called up, and uses it to shift chosen points,
 * so the moving pieces of a figure stay in step. Pieces are joined from back to front, because SVG
 * paints later markup over earlier. Paired limbs come from one helper called with side -1 and 1,
 * which mirrors them about x = 150. The finished pieces go through alive together with the frame,
 * except in dummy, which sways by its own rotation. No state is kept between calls in this module.
 */
import { chances, darker, lighter, mix, shade } from "../brush.js";
import { tonesOf } from "../materials.js";
import { alive, breath, eyes, foot, part, skin, soft } from "./parts.js";

/**
 * A giant of stone or wood.
 * @param {string} material
 * @param {number} frame
 * @param {{ eye?: string, wood?: boolean, gems?: boolean, size?: number }} look
 */
export function golem(material, frame, { eye = "#7de8ff", wood = false, gems = false, size = 1 } = {}) {
  // The three tones come from the material name and colour the whole body. The eye colour is
  // separate and is shared by the eyes and the core in the chest.
  const { light, body, dark } = tonesOf(material);
  // Legs ask for the across direction and all other stone or wood surfaces take the default slant,
  // so the legs are shaded differently from the torso they stand under.
  const fill = (/** @type {"slant" | "across"} */ way = "slant") => shade([light, `${body}@45`, dark], way);
  // The fists use this with opposite signs and the head with a factor of -3. With up at 1 the left
  // fist rises by 2, the right one sinks by 2 and the head rises by 3, since y grows downwards in
  // SVG.
  const up = breath(frame);
  // Wood gets long grain lines and a knot of two ellipses; stone gets jagged cracks and a faint
  // white facet. Either string is placed right after the torso path inside the same part, so it
  // lies on the torso and must stay within its outline, roughly x 78 to 222 and y 132 to 248.
  const cracks = wood
    ? `<path d="M110 150 q8 40 -2 84 M136 146 q-6 50 4 100 M168 146 q6 40 -4 96 M192 152 q-6 36 4 80" stroke="${darker(dark, 0.3)}" stroke-width="4" fill="none" opacity=".7"/><ellipse cx="152" cy="196" rx="19" ry="14" fill="${light}" stroke="${dark}" stroke-width="3"/><ellipse cx="152" cy="196" rx="9" ry="6" fill="none" stroke="${dark}" stroke-width="3"/>`
    : `<path d="M104 170 l26 16 l-8 26 M196 160 l-22 24 l12 30 l-14 16" stroke="${darker(dark, 0.35)}" stroke-width="4" fill="none" opacity=".8"/><path d="M96 146 L150 140 L140 172 L104 182 Z" fill="#fff" opacity=".18"/>`;
  // Built on every call but added below only if gems is set or the figure is not wood: a stone
  // golem has it in any case, a wooden one on request. The glow and the stone both derive from
  // eye, so a new eye colour changes the chest as well.
  const core = `<circle cx="150" cy="206" r="42" fill="${shade([`${eye}/0.75`, `${eye}/0`], "sun")}"/><path d="M150 186 L168 206 L150 228 L132 206 Z" fill="${lighter(eye, 0.4)}" stroke="#15121c" stroke-width="3"/>`;
  // Foliage for wooden golems, coloured by the exact material name: maple gives orange, elderwood
  // a blue-green, and any other wood plain green. It is painted before the head in the same group,
  // so it rises and sinks with the head, whose upper edge covers the bottom of the leaves. For
  // stone it is an empty string, which the head group tests so that part is not called for
  // nothing.
  const moss = wood
    ? `<path d="M96 66 C88 44 104 34 112 44 C116 24 138 26 142 42 C152 24 176 28 174 46 C186 36 206 44 202 66 Z" fill="${skin(material === "maple" ? "#e8702a" : material === "elderwood" ? "#5fe0cc" : "#6fb03a")}"/>`
    : "";
  // Upper arm first, then the hand over its lower end. Side mirrors each x: the shoulder point 150
  // + side * 62 is 88 on the left and 212 on the right. Arm and hand share one translated group,
  // so they cannot drift apart as the fist moves.
  const fist = (/** @type {number} */ side) =>
    `<g transform="translate(0 ${side * up * 2})"><path d="M${150 + side * 62} 146 L${150 + side * 112} 150 L${150 + side * 122} 206 L${150 + side * 84} 212 Z" fill="${fill()}"/><path d="M${150 + side * 78} 202 L${150 + side * 126} 196 L${150 + side * 134} 244 L${150 + side * 108} 262 L${150 + side * 78} 250 Z" fill="${fill()}"/></g>`;
  // The foot markup stays outside alive, so size has to be given to both. Inside, the legs come
  // first and start at y 232, above the torso's lower edge at 248, which hides the joint. The eyes
  // come last, over the dark band across the head.
  return (
    foot(108 * size) +
    alive(
      part(
        `<path d="M98 232 L142 232 L144 286 L86 286 Z M158 232 L202 232 L214 286 L156 286 Z" fill="${fill("across")}"/>`,
      ) +
        part(
          `<path d="M84 146 L150 132 L216 146 L222 196 L200 248 L100 248 L78 196 Z" fill="${fill()}"/>${cracks}`,
        ) +
        (gems || !wood ? core : "") +
        part(fist(-1) + fist(1)) +
        `<g transform="translate(0 ${-up * 3})">${moss ? part(moss) : ""}${part(`<path d="M98 66 L132 50 L172 50 L202 66 L208 116 L186 148 L114 148 L92 116 Z" fill="${fill()}"/><path d="M104 84 L196 84 L192 98 L108 98 Z" fill="#0d0a18" opacity=".55"/><path d="M124 128 h52" stroke="#15121c" stroke-width="6" stroke-dasharray="10 5"/>`)}${eyes(150, 92, { mood: "glow", iris: eye, size: 12, gap: 25 })}</g>`,
      frame,
      size,
    )
  );
}

/** A dummy to train on; the harder, the more it wears. @param {number} level @param {number} frame */
export function dummy(level, frame) {
  const up = breath(frame);
  // Levels 0, 1 and 2 pick their own sackcloth. Any other value finds no entry and falls back to
  // the middle tone, so level 3 has the colour of level 1 but still wears the steel of level 2.
  const paint = ["#e0b070", "#c88a4a", "#8f5a34"][level] ?? "#c88a4a";
  // Largest ring first, since each smaller circle is painted over the one before. The index
  // alternates the fill: radius 38 is red, 26 cream and 14 red.
  const target = [38, 26, 14]
    .map((r, i) => `<circle cx="150" cy="186" r="${r}" fill="${i % 2 ? "#fff4e0" : "#e0403a"}"/>`)
    .join("");
  // Nothing at level 0, leather at 1, steel above that. It is painted after the target and covers
  // the top of the outer ring, which begins at y 148 while the plate reaches down to 160.
  const plate =
    level > 0
      ? `<path d="M98 140 L202 140 L196 160 L104 160 Z" fill="${skin(level > 1 ? "steel" : "leather", "slant")}"/>`
      : "";
  // Above level 1 a steel helmet with a gold rim and red plume, at exactly 1 a straw-coloured
  // brimmed hat, otherwise nothing. It is joined last in the swaying group and so sits over the
  // head.
  const hat =
    level > 1
      ? part(
          `<path d="M98 84 C96 44 124 30 150 30 C176 30 204 44 202 84 Z" fill="${skin("steel", "slant")}"/><path d="M92 78 h116 v12 h-116 Z" fill="${skin("gold", "slant")}"/><path d="M150 30 V8" stroke="#e0343a" stroke-width="13" stroke-linecap="round"/>`,
        )
      : level === 1
        ? part(
            `<path d="M84 78 Q150 56 216 78 Q150 96 84 78 Z M112 72 C112 40 188 40 188 72 Z" fill="${skin("#c9a14a", "slant")}"/>`,
          )
        : "";
  // Degrees of tilt about the point (150, 280), close to the bottom of the pole. With up at 1 the
  // tilt is 2.4 degrees, which moves the top of the helmet, 250 units above the pivot, sideways by
  // about 10 while the pole's foot hardly shifts.
  const sway = up * 2.4;
  // The stand is painted outside the rotated group, so it stays still while pole, sack, head and
  // hat swing as one piece. Anything new that the dummy wears belongs inside that group.
  return (
    foot(70) +
    part('<path d="M96 286 L108 268 H192 L204 286 Z" fill="#6a4028"/>') +
    `<g transform="rotate(${sway} 150 280)">${part(`<path d="M141 120 h18 v162 h-18 Z M46 154 h208 v18 h-208 Z" fill="${skin("wood", "slant")}"/>`)}${part(`<path d="M100 140 C96 180 98 220 112 246 Q150 258 188 246 C202 220 204 180 200 140 Q150 128 100 140 Z" fill="${skin(paint, "slant")}"/>${target}${plate}<path d="M110 246 l-6 16 M126 250 l-3 16 M150 252 v18 M174 250 l3 16 M190 246 l6 16" stroke="#e8c84a" stroke-width="5"/>`)}${part(`<path d="M150 52 C184 52 202 74 200 98 C198 126 178 142 150 142 C122 142 102 126 100 98 C98 74 116 52 150 52 Z" fill="${soft(paint)}"/><path d="M114 88 l20 18 M134 88 l-20 18 M166 88 l20 18 M186 88 l-20 18" stroke="#2a1a18" stroke-width="6" stroke-linecap="round"/><path d="M126 124 h48 M134 118 v12 M146 118 v12 M158 118 v12 M168 118 v12" stroke="#2a1a18" stroke-width="4"/>`)}${hat}</g>`
  );
}

/** An eye that floats and judges. @param {string} colour @param {number} rank @param {number} frame */
export function watcher(colour, rank, frame) {
  // Besides the spikes and small eyes, this moves the gaze: with up at 1 the pupil's half width
  // grows from 11 to 13 and the control points of the lid's lower edge go from y 112 to 106, so
  // the eye opens a little as the pupil widens.
  const up = breath(frame);
  // A circle seen at an angle: the height is 0.3 of the width, so radius 112 gives a vertical
  // radius of 33.6, and turn then tilts the ellipse about the middle of the eye.
  const ring = (/** @type {number} */ r, /** @type {number} */ turn) =>
    `<ellipse cx="150" cy="150" rx="${r}" ry="${r * 0.3}" fill="none" stroke="${skin("gold", "slant")}" stroke-width="9" transform="rotate(${turn} 150 150)"/>`;
  // Rank 0 has 6 spikes 60 degrees apart, rank 3 has 12 at 30 degrees. Their bases lie at y 70,
  // the rim of the eyeball, and odd and even ones pulse in opposite directions: at rank 3 with up
  // at 1, odd tips reach y 8 and even tips y 16. The count is even for a whole rank, so the
  // alternation also closes where the circle meets itself. The same count must be used for the
  // length and the angle.
  const spikes = Array.from(
    { length: 6 + rank * 2 },
    (_, i) =>
      `<path d="M140 70 L150 ${30 - rank * 6 - (i % 2 ? up * 4 : -up * 4)} L160 70 Z" transform="rotate(${(360 / (6 + rank * 2)) * i} 150 150)"/>`,
  ).join("");
  // From rank 2 on, three small eyes circle the large one, 120 degrees apart and swinging by 8
  // degrees for each unit of up. Each is drawn at the top and then rotated whole, so its pupil,
  // set 2 units nearer the centre than the white, looks inwards at every position.
  const small =
    rank > 1
      ? [0, 120, 240]
          .map(
            (turn) =>
              `<g transform="rotate(${turn + up * 8} 150 150)">${part(`<circle cx="150" cy="26" r="15" fill="#fff"/><circle cx="150" cy="28" r="8" fill="${colour}"/><circle cx="150" cy="28" r="4" fill="#15121c"/>`, 2)}</g>`,
          )
          .join("")
      : "";
  // Rank adds ornaments in steps: one ring from 1, the small eyes from 2, a second ring from 3.
  // The halo is joined outside alive, while the spikes and small eyes come before the eyeball so
  // that it covers their inner parts. The lid follows the pupil and overlaps the top of the iris.
  return (
    foot(50) +
    `<circle cx="150" cy="150" r="146" fill="${shade([`${colour}/0.5`, `${colour}/0`], "sun")}"/>` +
    alive(
      part(`<g fill="${skin(colour, "slant")}">${spikes}</g>`) +
        small +
        part(
          `<circle cx="150" cy="150" r="80" fill="${shade(["#ffffff", "#ece0f4", mix(colour, "#4a3a68", 0.5)], "round")}"/><circle cx="150" cy="154" r="44" fill="${skin(colour)}" stroke="#15121c" stroke-width="4"/><ellipse cx="150" cy="154" rx="${11 + up * 2}" ry="30" fill="#15121c"/><circle cx="132" cy="132" r="12" fill="#fff"/>`,
        ) +
        part(
          `<path d="M70 146 C76 96 110 66 150 66 C190 66 224 96 230 146 C200 ${112 - up * 6} 100 ${112 - up * 6} 70 146 Z" fill="${skin(darker(colour, 0.25), "slant")}"/>`,
        ) +
        (rank > 0 ? part(ring(112, -16), 2) : "") +
        (rank > 2 ? part(ring(124, 24), 2) : ""),
      frame,
      0.92,
      10,
    )
  );
}

/** The old tree that walks. @param {number} frame */
export function arborion(frame) {
  // Raises the leaves by 2 and the hands by 4 for each unit, while the trunk and the shoulders
  // keep their places.
  const up = breath(frame);
  // Made afresh from the same name on every call. Each leaf takes two numbers, angle and then
  // reach, so adding a draw or swapping the two would hand different numbers to the leaves and
  // reshape the crown.
  const rnd = chances("arborion");
  // The leaves are painted in index order: large dark ones first, small pale ones over them, which
  // gives the crown its depth.
  const leaves = Array.from({ length: 46 }, (_, i) => {
    // From just under half a turn to just over a full one. As y grows downwards, the sine is
    // negative across nearly all of this range, which puts the leaves above y 96; the small excess
    // at both ends lets the lowest centres hang about 5 units below it.
    const angle = rnd(Math.PI * 0.98, Math.PI * 2.02);
    // The lower bound of 0.4 keeps leaf centres away from the middle of the crown, and 1 puts them
    // on an ellipse 118 wide and 84 high, measured from its centre.
    const reach = rnd(0.4, 1);
    // Runs from 0 to 45/46 and drives both colour and radius, so the last leaf has a radius of
    // about 15 against 24 for the first.
    const light = i / 46;
    // Rounding to whole units keeps the markup short. An angle of 1.5 * PI with reach 1 and up at
    // 0 gives a centre of (150, 12), the top of the crown.
    return `<circle cx="${(150 + Math.cos(angle) * 118 * reach).toFixed(0)}" cy="${(96 + Math.sin(angle) * 84 * reach - up * 2).toFixed(0)}" r="${(24 - light * 9).toFixed(0)}" fill="${mix("#2a6a3a", "#c8f07a", light)}"/>`;
  });
  // The shoulder stays at y 176 while the hand follows the breath, so the arm bends instead of
  // sliding. The twigs start from points with the same up * 4 term; a different factor in one of
  // them would tear it off the hand.
  const arm = (/** @type {number} */ side) =>
    `<path d="M${150 + side * 50} 176 C${150 + side * 92} 168 ${150 + side * 116} 196 ${150 + side * 122} ${226 - up * 4} l${side * -4} 22 M${150 + side * 122} ${226 - up * 4} l${side * 16} 18 M${150 + side * 121} ${224 - up * 4} l${side * 20} -4" stroke="#6f4c34" stroke-width="18" fill="none" stroke-linecap="round"/>`;
  // The arms follow the trunk, and the leaves come after both to hide the flat top of the trunk at
  // y 92. The dark hollows must precede the glowing eyes set into them, and the brows are laid on
  // last.
  return (
    foot(116) +
    alive(
      part(
        `<path d="M60 288 C96 280 96 250 100 200 L98 92 L202 92 L200 200 C204 250 204 280 240 288 C200 282 176 290 150 280 C124 290 100 282 60 288 Z" fill="${skin("#8a5f40", "across")}"/><path d="M112 180 q6 40 -6 84 M132 214 q2 30 -4 56 M170 214 q-2 30 6 56 M190 180 q-6 40 6 84" stroke="#4a2f22" stroke-width="5" fill="none"/>`,
      ) +
        part(arm(-1) + arm(1)) +
        part(leaves.join("")) +
        `<path d="M112 156 C112 138 142 136 144 154 C142 172 114 174 112 156 Z M188 156 C188 138 158 136 156 154 C158 172 186 174 188 156 Z M118 198 Q150 184 182 198 Q180 232 150 232 Q120 232 118 198 Z" fill="#1c1018"/><path d="M124 200 l8 12 l8 -15 M176 200 l-8 12 l-8 -15" fill="#d8b088"/>` +
        eyes(150, 156, { mood: "glow", iris: "#b8ff5a", gap: 22, size: 9 }) +
        '<path d="M104 138 L140 148 M196 138 L160 148" stroke="#4a2f22" stroke-width="10" stroke-linecap="round"/>',
      frame,
      0.94,
    )
  );
}

/** A spirit without feet. @param {string} colour @param {number} frame @param {string} extra */
export function spirit(colour, frame, extra = "", iris = "#ffffff") {
  const up = breath(frame);
  // The ragged lower edge, drawn from right to left. Six steps of -26 cover 156 units, exactly
  // from x 228 back to 72, where the outline goes up again, so count and step width must change
  // together. Dips alternate between a fixed control depth of 18 and a breathing one of 30 + up *
  // 5; a quadratic curve reaches half its control depth, so 30 shows as 15.
  const hem = Array.from({ length: 6 }, (_, i) => `q${-13} ${i % 2 ? 18 : 30 + up * 5} ${-26} 0`).join(" ");
  // Markup passed as extra is appended after the eyes and mouth and inside alive, so it lies on
  // top of the spirit and is handled with it. The halo is painted before and stays outside. The
  // body's fill is partly transparent, and more so towards the hem.
  return (
    foot(56) +
    `<circle cx="150" cy="160" r="140" fill="${shade([`${colour}/0.5`, `${colour}/0`], "sun")}"/>` +
    alive(
      part(
        `<path d="M150 44 C206 44 228 96 228 150 V250 ${hem} V150 C72 96 94 44 150 44 Z" fill="${shade([`${lighter(colour, 0.75)}/0.96`, `${colour}/0.9@55`, `${darker(colour, 0.35)}/0.7`], "down")}"/><path d="M92 168 q-30 10 -34 38 q18 8 38 -6 M208 168 q30 10 34 38 q-18 8 -38 -6" fill="${lighter(colour, 0.4)}"/>`,
      ) +
        eyes(150, 126, { mood: "glow", iris, gap: 28, size: 14 }) +
        `<ellipse cx="150" cy="168" rx="14" ry="${18 + up * 3}" fill="${darker(colour, 0.6)}"/>` +
        extra,
      frame,
      0.96,
      12,
    )
  );
}
