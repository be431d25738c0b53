/*
 * Draws animals and sea creatures as strings of SVG markup for a given frame. Each function reads
 * breath once and bends, turns or widens a few chosen parts by that number, leaving the rest of
 * the outline fixed. Limbs are computed for side -1 and 1 and so mirror each other about x = 150.
 * The pieces are joined from back to front and handed to alive with the frame, while foot is added
 * outside it. The bird takes its whole appearance from a look and the octopus its colours and
 * proportions from arguments; the others have fixed colours and need only the frame.
 */
import { darker, lighter, shade } from "../brush.js";
import { alive, breath, eyes, foot, part, skin, soft } from "./parts.js";

/**
 * @typedef {object} BirdLook
 * @property {string} body
 * @property {string} [belly]
 * @property {string} [head]
 * @property {string} [beak]
 * @property {"short" | "hook" | "flat"} [bill]
 * @property {"" | "comb" | "flame" | "spikes" | "band"} [crest]
 * @property {string} [crestColour]
 * @property {boolean} [spread] whether the wings are open
 * @property {string} [wing]
 * @property {string} [feather] the tips of the wings
 * @property {string} [legs]
 * @property {import("./parts.js").EyeLook} [eyes]
 * @property {number} [size]
 */

/** A bird from the front. @param {BirdLook} look @param {number} frame */
export function bird(look, frame) {
  // Only body is required. Later defaults build on earlier names, so the order matters: wing falls
  // back to body and feather to a darker wing, which means that giving wing alone recolours the
  // feather tips too. Defaults apply to undefined but not to null. The eyes field is left out on
  // purpose of this list, because a local of that name would hide the imported eyes function used
  // below.
  const {
    body,
    belly = lighter(body, 0.45),
    head = body,
    beak = "#ffb02e",
    bill = "short",
    crest = "",
    crestColour = "#e0343a",
    spread = false,
    wing = body,
    feather = darker(wing, 0.3),
    legs = "#f09a2a",
    size = 1,
  } = look;
  // For an open wing the shift grows outwards: 0 at the shoulder, 5 at the notches, 9 at the
  // feather points and 10 at the wing tip for each unit of up. That makes the wing flex instead of
  // moving as a board.
  const up = breath(frame);
  // An open wing for one side, outlined from the shoulder over the upper edge to the tip and back
  // along the feathers.
  const open = (/** @type {number} */ side) => {
    // Five feathers as a zigzag from the wing tip back to the body, each an outer point followed
    // by a notch. On the right with up at 0, the first goes to (326, 72) and (296, 110), the last
    // to (226, 208) and (216, 206). The order has to run inwards, as the outline continues from
    // the last notch to the flank.
    const tips = [0, 1, 2, 3, 4]
      .map(
        (i) =>
          `L${150 + side * (176 - i * 25)} ${(72 + i * 34 + up * 9).toFixed(0)} L${150 + side * (146 - i * 20)} ${(110 + i * 24 + up * 5).toFixed(0)}`,
      )
      .join(" ");
    // The three veins keep their inner ends still and move the outer ends by 6, 4 and 3 times up,
    // less for the lower ones, so they follow the bend of the wing they are painted on.
    return `<path d="M${150 + side * 34} 150 C${150 + side * 70} 96 ${150 + side * 126} 62 ${150 + side * 178} ${46 + up * 10} ${tips} L${150 + side * 36} 232 Z" fill="${shade([lighter(wing, 0.3), `${wing}@45`, feather], side < 0 ? "blade" : "slant")}"/><path d="M${150 + side * 44} 170 L${150 + side * 140} ${100 + up * 6} M${150 + side * 44} 190 L${150 + side * 118} ${140 + up * 4} M${150 + side * 44} 208 L${150 + side * 96} ${178 + up * 3}" stroke="${darker(wing, 0.5)}" stroke-width="3.5" opacity=".55"/>`;
  };
  // A closed wing lies against the flank. Just one outer control point moves, by 3 for each unit
  // of up, so the wing swells slightly while its top and lower tip stay put.
  const folded = (/** @type {number} */ side) =>
    `<path d="M${150 + side * 52} 160 C${150 + side * 96} 176 ${150 + side * (98 + up * 3)} 230 ${150 + side * 66} 262 C${150 + side * 58} 250 ${150 + side * 46} 244 ${150 + side * 44} 226 Z" fill="${skin(wing, "slant")}"/><path d="M${150 + side * 62} 190 q${side * 14} 20 ${side * 4} 48 M${150 + side * 54} 200 q${side * 8} 16 ${side * 2} 36" stroke="${feather}" stroke-width="4" fill="none"/>`;
  // All variants are built and one is picked by name further down. The comb also carries a wattle
  // below the beak, reaching to y 178, and the flame has its own gradient and ignores crestColour.
  // The band is shaped to the lower edge of the head and has to be painted over it, unlike the
  // others, whose bases are tucked behind the skull.
  const crests = {
    "": "",
    comb: `<path d="M122 60 C112 34 130 22 138 40 C140 18 160 18 162 40 C170 24 190 36 178 60 Z" fill="${crestColour}"/><path d="M140 150 q-4 26 10 28 q14 -2 10 -28 Z" fill="${crestColour}"/>`,
    flame: `<path d="M116 66 C96 34 112 10 118 -4 C124 18 136 24 138 34 C138 10 150 0 156 -10 C160 10 166 20 164 36 C172 22 184 14 190 2 C196 28 196 46 184 66 Z" fill="${shade(["#fff2a0", "#ff9a2e", "#e0381c"], "down")}"/>`,
    spikes: `<path d="M112 66 L96 18 L126 44 L134 2 L150 38 L166 2 L174 44 L204 18 L188 66 Z" fill="${crestColour}"/>`,
    band: `<path d="M98 132 Q150 150 202 132 L204 146 Q150 166 96 146 Z" fill="${crestColour}"/>`,
  };
  // Each variant holds the beak and the line of its mouth, and the flat one two nostrils as well.
  // All are centred on x = 150 and sit below the eyes at y 90. The value of bill is used directly
  // as the key, so a new shape needs an entry here as well as in the type.
  const bills = {
    short: `<path d="M132 112 Q150 102 168 112 L150 138 Z" fill="${skin(beak, "slant")}"/><path d="M136 119 Q150 124 164 119" stroke="#15121c" stroke-width="3" fill="none"/>`,
    hook: `<path d="M128 108 Q150 96 172 108 C172 124 160 134 152 152 C140 136 128 124 128 108 Z" fill="${skin(beak, "slant")}"/><path d="M134 118 Q150 126 166 118" stroke="#15121c" stroke-width="3.5" fill="none"/>`,
    flat: `<path d="M114 122 C120 104 180 104 186 122 C190 142 110 142 114 122 Z" fill="${skin(beak, "slant")}"/><path d="M118 126 Q150 138 182 126" stroke="#15121c" stroke-width="3.5" fill="none"/><circle cx="140" cy="114" r="2.5" fill="#15121c"/><circle cx="160" cy="114" r="2.5" fill="#15121c"/>`,
  };
  // Both legs are one stroked path with three toes each. They begin at y 256, inside the body,
  // which is painted later, reaches down to 268 and hides the upper ends.
  const claws = `<path d="M128 256 V282 M128 280 L112 287 M128 280 L128 290 M128 280 L142 287 M172 256 V282 M172 280 L158 287 M172 280 L172 290 M172 280 L188 287" stroke="${legs}" stroke-width="8" stroke-linecap="round"/>`;
  // Open wings and the tail go behind the body, closed wings in front of it. Within the head group
  // a crest other than the band comes before the skull, the band after it. The eye settings from
  // the look are spread last, so a caller can replace just the iris or mood and keep the rest; a
  // look without eyes adds nothing. The head rises by 3 for each unit of up, with crest, beak and
  // eyes in the same group.
  const drawn =
    (spread
      ? part(open(-1) + open(1)) +
        part(
          `<path d="M118 246 L96 284 L128 272 L150 290 L172 272 L204 284 L182 246 Z" fill="${skin(feather, "slant")}"/>`,
        )
      : "") +
    part(claws, 2.4) +
    part(
      `<path d="M150 130 C206 132 222 190 210 226 C200 258 176 268 150 268 C124 268 100 258 90 226 C78 190 94 132 150 130 Z" fill="${skin(body, "slant")}"/><path d="M150 158 C188 160 192 256 150 258 C108 256 112 160 150 158 Z" fill="${soft(belly)}"/>`,
    ) +
    (spread ? "" : part(folded(-1) + folded(1))) +
    `<g transform="translate(0 ${-up * 3})">${crest && crest !== "band" ? part(crests[crest]) : ""}${part(`<path d="M150 46 C190 46 206 74 204 102 C202 134 180 152 150 152 C120 152 98 134 96 102 C94 74 110 46 150 46 Z" fill="${soft(head)}"/>${crest === "band" ? crests.band : ""}`)}${part(bills[bill], 2.4)}${eyes(150, 90, { mood: "angry", gap: 26, size: 12, iris: "#d08a1a", ...look.eyes })}</g>`;
  // Size has to reach both calls, as foot is not inside alive: a bird of size 0.5 gets a foot
  // value of 37 and a body drawn at 0.5.
  return foot(74 * size) + alive(drawn, frame, size);
}

/** @param {number} frame */
export function spider(frame) {
  const up = breath(frame);
  // One leg as a bent line from hip over knee to foot. The index runs from 0 for the uppermost leg
  // to 3 for the lowest.
  const leg = (/** @type {number} */ side, /** @type {number} */ i) => {
    // Only the knee follows the breath, by 4 units, so the leg flexes while hip and foot stay
    // where they are. Each further knee lies 12 units wider and 28 lower.
    const [kneeX, kneeY] = [150 + side * (86 + i * 12), 120 + i * 28 - up * 4];
    // The last leg is pulled in by 30 so that it folds under the body: on the right its foot is at
    // x 266, while the one before it reaches 282. Without that term it would stretch out furthest
    // of all, to 296.
    return `M${150 + side * 40} ${196 + i * 8} L${kneeX} ${kneeY} L${150 + side * (104 + i * 14 - (i === 3 ? 30 : 0))} ${256 + i * 9}`;
  };
  // Each leg starts with its own move command, so all eight can be joined into one path and share
  // one stroke.
  const legs = [-1, 1].flatMap((side) => [0, 1, 2, 3].map((i) => leg(side, i))).join("");
  // Legs, then the rear body with its red mark, then the head with its fangs, so each covers the
  // joint of the one behind. The four small dots beside and above the main eyes are extra eyes
  // with tiny glints.
  const drawn =
    part(
      `<path d="${legs}" stroke="#5a4272" stroke-width="13" fill="none" stroke-linejoin="round" stroke-linecap="round"/>`,
    ) +
    part(
      `<ellipse cx="150" cy="150" rx="66" ry="58" fill="${skin("#6a4c88")}"/><path d="M150 112 L170 140 L150 172 L130 140 Z" fill="#ff5a7a"/>`,
    ) +
    part(
      `<ellipse cx="150" cy="216" rx="58" ry="48" fill="${soft("#7d5c9e")}"/><path d="M134 246 q-2 18 8 24 q4 -12 2 -22 Z M166 246 q2 18 -8 24 q-4 -12 -2 -22 Z" fill="#fff6e0" stroke="#15121c" stroke-width="2.5"/>`,
    ) +
    eyes(150, 214, { mood: "angry", iris: "#d02f4a", size: 14, gap: 24 }) +
    '<g fill="#15121c"><circle cx="108" cy="196" r="6"/><circle cx="192" cy="196" r="6"/><circle cx="136" cy="184" r="5"/><circle cx="164" cy="184" r="5"/></g><g fill="#fff"><circle cx="106" cy="194" r="2"/><circle cx="190" cy="194" r="2"/></g>';
  return foot(110) + alive(drawn, frame, 0.94);
}

/** @param {number} frame */
export function crab(frame) {
  const up = breath(frame);
  // Arm and pincer turn together about a point 80 units from the middle. Multiplying the angle by
  // side makes the swing symmetrical: with up at 1 the right claw turns 4 degrees clockwise and
  // the left one 4 degrees the other way, so both lean outwards.
  const claw = (/** @type {number} */ side) =>
    `<g transform="rotate(${side * up * 4} ${150 + side * 80} 200)"><path d="M${150 + side * 70} 206 L${150 + side * 112} 168" stroke="#d8402e" stroke-width="20" stroke-linecap="round"/><path d="M${150 + side * 96} 168 C${150 + side * 86} 120 ${150 + side * 116} 96 ${150 + side * 140} 104 L${150 + side * 118} 138 L${150 + side * 146} 122 C${150 + side * 156} 156 ${150 + side * 126} 186 ${150 + side * 96} 168 Z" fill="${skin("#f0553a", "slant")}"/></g>`;
  // Three legs on each side, without any term in up, so they stand still while the claws swing.
  // Knees spread slightly with the index and feet draw in: on the right the first foot is at (268,
  // 270) and the last at (252, 284).
  const legs = [-1, 1]
    .flatMap((side) =>
      [0, 1, 2].map(
        (i) =>
          `M${150 + side * 62} ${232 + i * 8} L${150 + side * (104 + i * 2)} ${226 + i * 16} L${150 + side * (118 - i * 8)} ${270 + i * 7}`,
      ),
    )
    .join("");
  // The shell is painted after legs, claws and eye stalks and hides where they join it. The stalks
  // end at y 140 and the eyes are centred at 136, so moving one means moving the other.
  return (
    foot(104) +
    alive(
      part(
        `<path d="${legs}" stroke="#c8382a" stroke-width="13" fill="none" stroke-linejoin="round" stroke-linecap="round"/>`,
      ) +
        part(claw(-1) + claw(1)) +
        part('<path d="M124 176 V140 M176 176 V140" stroke="#d8402e" stroke-width="12"/>') +
        part(
          `<path d="M150 168 C216 166 242 206 226 236 C210 270 90 270 74 236 C58 206 84 166 150 168 Z" fill="${soft("#f0553a")}"/><path d="M130 246 Q150 234 170 246" stroke="#5a1420" stroke-width="6" fill="none" stroke-linecap="round"/><g fill="#ffb08a" opacity=".8"><circle cx="100" cy="212" r="7"/><circle cx="200" cy="212" r="7"/><circle cx="116" cy="196" r="4"/><circle cx="184" cy="196" r="4"/></g>`,
        ) +
        eyes(150, 136, { mood: "angry", gap: 27, size: 16, iris: "#2a6a9a" }),
      frame,
    )
  );
}

/** Eight arms and a round head. @param {string} colour @param {string} cup @param {number} frame */
export function octopus(
  colour,
  cup,
  frame,
  {
    size = 1,
    mood = /** @type {import("./parts.js").EyeLook["mood"]} */ ("angry"),
    crown = "",
    reach = 1,
  } = {},
) {
  // Turns the arms alone; head, spots and mouth are drawn at fixed places.
  const up = breath(frame);
  /** The arms of one side, the hindmost first; each curls up at its end. */
  const arms = [
    "M30 170 C70 176 96 214 122 196 C140 180 126 156 110 166",
    "M32 186 C54 226 76 258 104 248 C126 238 118 212 102 216",
    "M24 196 C32 240 48 276 72 270 C90 264 86 242 72 244",
    "M10 200 C10 240 8 268 22 276 C34 280 42 270 38 260",
  ];
  // Each path is written for the right side with x measured from the middle; the scale mirrors it
  // for the left and stretches it sideways by reach, leaving heights alone. Because the rotation
  // is inside that scale, both sides sway symmetrically, and neighbouring arms turn opposite ways
  // by the parity of the index. The second stroke draws the suckers: dashes 1 long with round ends
  // look like dots, set 5 units below the arm's centre line. Widths shrink from 24 to 21 along the
  // list.
  const arm = (/** @type {string} */ d, /** @type {number} */ i) =>
    [-1, 1].map((side) =>
      part(
        `<g transform="translate(150 0) scale(${side * reach} 1) rotate(${(i % 2 ? 1 : -1) * up * 2.4} 20 190)" fill="none" stroke-linecap="round"><path d="${d}" stroke="${skin(colour, "down")}" stroke-width="${24 - i}"/><path d="${d}" stroke="${cup}" stroke-width="6" stroke-dasharray="1 14" transform="translate(0 5)"/></g>`,
      ),
    );
  // The index that flatMap passes reaches arm as its second argument and sets sway and width.
  // Every arm is wrapped in its own part, so an arm painted later lies whole over the earlier
  // ones. Markup given as crown comes between arms and head, so the head covers its lower portion
  // where they overlap.
  return (
    foot(112 * size) +
    alive(
      arms.flatMap(arm).join("") +
        crown +
        part(
          `<path d="M150 38 C214 40 238 92 226 142 C218 184 196 214 150 214 C104 214 82 184 74 142 C62 92 86 40 150 38 Z" fill="${soft(colour)}"/><g fill="${lighter(colour, 0.3)}" opacity=".8"><ellipse cx="112" cy="78" rx="13" ry="10"/><ellipse cx="134" cy="62" rx="7" ry="5"/><ellipse cx="196" cy="96" rx="9" ry="7"/></g><path d="M132 186 Q150 174 168 186" stroke="${darker(colour, 0.65)}" stroke-width="7" fill="none" stroke-linecap="round"/>`,
        ) +
        eyes(150, 142, { mood, gap: 33, size: 18, iris: "#f0b02a", slit: true }),
      frame,
      size,
    )
  );
}

/** A wobbling lump of the sea. @param {number} frame */
export function worble(frame) {
  const up = breath(frame);
  // Half the width of the lump. Every side point of the outline is computed from it, so both
  // flanks swell equally while the top at y 96 and the base at y 286 stay fixed. With up at 1 it
  // is 97 instead of 92, and the skirt at the bottom bulges towards control points 18 units
  // further out.
  const w = 92 + up * 5;
  // Shine, bubbles and mouth share the body's part but have fixed coordinates, so they do not
  // spread when the outline does. The feelers follow the body and are therefore painted over its
  // upper edge.
  return (
    foot(100) +
    alive(
      part(
        `<path d="M150 96 C${150 + w * 0.7} 90 ${150 + w} 150 ${150 + w} 210 C${150 + w + 10} 262 ${150 + w + 18} 286 ${150 + w} 286 L${150 - w} 286 C${150 - w - 18} 286 ${150 - w - 10} 262 ${150 - w} 210 C${150 - w} 150 ${150 - w * 0.7} 90 150 96 Z" fill="${shade(["#c8fff0/0.95", "#3fc0c8/0.92", "#15708a/0.95"], "round")}"/><ellipse cx="106" cy="150" rx="17" ry="26" fill="#fff" opacity=".6" transform="rotate(24 106 150)"/><g fill="#e8fffa" opacity=".7"><circle cx="196" cy="166" r="7"/><circle cx="210" cy="196" r="5"/><circle cx="186" cy="140" r="4"/></g><path d="M120 232 Q150 258 180 232 Q176 262 150 264 Q124 262 120 232 Z" fill="#0f4a5a"/><path d="M128 238 l7 12 l7 -9 M172 238 l-7 12 l-7 -9" fill="#fff"/>`,
      ) +
        part(
          '<path d="M118 104 C112 70 96 66 92 48 M182 104 C188 70 204 66 208 48" stroke="#2fa8b4" stroke-width="9" fill="none" stroke-linecap="round"/><circle cx="92" cy="44" r="11" fill="#ffd24a"/><circle cx="208" cy="44" r="11" fill="#ffd24a"/>',
          2.4,
        ) +
        eyes(150, 192, { mood: "angry", gap: 34, size: 17, iris: "#8a3ad0" }),
      frame,
      0.96,
    )
  );
}

/** @param {number} frame */
export function scorpion(frame) {
  const up = breath(frame);
  // Centres of the tail's segments from the root, hidden under the body, to the tip above the
  // head. Just the last one moves, by 5 for each unit of up, and the sting below is translated by
  // the same amount; if one factor changes, the other must too or the sting comes loose.
  const tail = [
    [186, 214],
    [214, 200],
    [236, 176],
    [246, 146],
    [242, 116],
    [224, 92],
    [198, 80],
    [172, 78 + up * 5],
  ];
  // Radii shrink by 1.5 for each segment, from 24 at the root to 13.5 at the eighth. Later beads
  // overlap earlier ones, so the tip end lies on top.
  const beads = tail
    .map(([x, y], i) => `<circle cx="${x}" cy="${y}" r="${24 - i * 1.5}" fill="${skin("#c8783a")}"/>`)
    .join("");
  // Arm and pincer for one side, the pincer painted over the arm's end. There is no term in up, as
  // the movement of this animal is in its tail.
  const pincer = (/** @type {number} */ side) =>
    `<path d="M${150 + side * 60} 232 L${150 + side * 106} 206" stroke="#b0642c" stroke-width="17" stroke-linecap="round"/><path d="M${150 + side * 92} 212 C${150 + side * 88} 166 ${150 + side * 116} 150 ${150 + side * 138} 160 L${150 + side * 116} 184 L${150 + side * 142} 180 C${150 + side * 146} 210 ${150 + side * 116} 228 ${150 + side * 92} 212 Z" fill="${skin("#e09a4a", "slant")}"/>`;
  // Three still legs on each side, each a hip, a knee and a foot. Knees move outwards by 6 for
  // each index and feet inwards by 4, so on the right the last leg runs from (200, 252) over (254,
  // 266) to (246, 284).
  const legs = [-1, 1]
    .flatMap((side) =>
      [0, 1, 2].map(
        (i) =>
          `M${150 + side * 50} ${240 + i * 6} L${150 + side * (92 + i * 6)} ${238 + i * 14} L${150 + side * (104 - i * 4)} ${280 + i * 2}`,
      ),
    )
    .join("");
  // The tail comes first, so the body hides its root and it seems to rise from behind. The sting
  // is its own part after the beads and covers the tip. Legs and pincers follow, then the body
  // over their inner ends, and the eyes last.
  return (
    foot(108) +
    alive(
      part(beads) +
        part(
          `<path d="M172 60 C146 52 126 66 122 98 C138 88 158 92 174 94 Z" fill="${skin("#7a2f2a", "slant")}" transform="translate(0 ${up * 5})"/>`,
        ) +
        part(
          `<path d="${legs}" stroke="#a85a28" stroke-width="11" fill="none" stroke-linejoin="round" stroke-linecap="round"/>`,
        ) +
        part(pincer(-1) + pincer(1)) +
        part(
          `<path d="M150 156 C206 158 226 204 210 246 C196 280 104 280 90 246 C74 204 94 158 150 156 Z" fill="${soft("#d88a42")}"/><path d="M118 252 Q150 242 182 252" stroke="#5a2418" stroke-width="6" fill="none" stroke-linecap="round"/>`,
        ) +
        eyes(150, 210, { mood: "angry", gap: 29, size: 16, iris: "#3f8a3a" }),
      frame,
      0.96,
    )
  );
}

/** @param {number} frame */
export function snake(frame) {
  const up = breath(frame);
  // Stroked twice below: once 46 wide as the body and once 11 wide as the markings, 8 units
  // higher. Sharing one path keeps the markings on the coils whatever its shape. With round ends
  // each 15 unit dash shows as 26, leaving 11 of the 22 unit gap.
  const coil = "M244 240 C244 270 62 274 60 240 C60 210 232 226 232 200 C232 172 112 196 110 162";
  // The coils are fixed and just the front group sways, by 2 sideways and 4 upwards for each unit
  // of up. The hood is painted after the coils and covers their upper end near (110, 162), so a
  // larger sway could uncover it. Head, tongue and eyes share the group and stay together.
  return (
    foot(112) +
    alive(
      part(
        `<path d="${coil}" stroke="#4f9a4a" stroke-width="46" fill="none" stroke-linecap="round"/><path d="${coil}" stroke="#c8e88a" stroke-width="11" fill="none" stroke-linecap="round" stroke-dasharray="15 22" transform="translate(0 -8)"/>`,
      ) +
        `<g transform="translate(${up * 2} ${-up * 4})">${part(`<path d="M150 ${196} C92 190 66 130 96 92 C108 56 192 56 204 92 C234 130 208 190 150 196 Z" fill="${soft("#5fae55")}"/><path d="M150 190 C122 186 112 150 124 120 H176 C188 150 178 186 150 190 Z" fill="#e8f4b8" opacity=".85"/>`)}${part(`<path d="M150 40 C194 40 206 70 200 96 C194 128 172 142 150 142 C128 142 106 128 100 96 C94 70 106 40 150 40 Z" fill="${soft("#6fc062")}"/><path d="M126 122 Q150 134 174 122" stroke="#1f4a24" stroke-width="5" fill="none" stroke-linecap="round"/><path d="M150 128 V152 L142 164 M150 152 L158 164" stroke="#e0344a" stroke-width="5" fill="none" stroke-linecap="round"/>`)}${eyes(150, 92, { mood: "angry", gap: 27, size: 14, iris: "#f0c02a", slit: true })}</g>`,
      frame,
      0.97,
    )
  );
}

/** @param {number} frame */
export function bee(frame) {
  const up = breath(frame);
  // The wing turns about a point near the shoulder, 40 units from the middle. At rest the angle is
  // 24 degrees with the outer end raised; with up at 1 it is 8, so the wing drops. Side flips the
  // sign, and both wings beat together.
  const wing = (/** @type {number} */ side) =>
    `<ellipse cx="${150 + side * 84}" cy="104" rx="62" ry="36" fill="${shade(["#ffffff/0.95", "#a8e0ff/0.75"])}" transform="rotate(${side * (-24 + up * 16)} ${150 + side * 40} 130)"/>`;
  // The stripes are drawn from x 60 to 240, wider than the body, and cut to shape by the clip. The
  // clip's ellipse repeats the numbers of the body's ellipse, so both need the same edit or the
  // stripes stop short or spill over. Wings and sting come first and end up behind the body. The
  // size of 1 is written out so that a fourth argument can follow it.
  return (
    foot(60) +
    alive(
      part(wing(-1) + wing(1)) +
        part('<path d="M150 262 l-12 -20 h24 Z" fill="#2a2028"/>') +
        part(
          `<clipPath id="bee"><ellipse cx="150" cy="178" rx="74" ry="72"/></clipPath><ellipse cx="150" cy="178" rx="74" ry="72" fill="${skin("#ffc22e")}"/><g clip-path="url(#bee)"><path d="M60 190 Q150 212 240 190 V214 Q150 236 60 214 Z M60 230 Q150 250 240 230 V250 H60 Z" fill="#3a2a28"/></g><path d="M128 176 Q150 192 172 176" stroke="#5a2a18" stroke-width="6" fill="none" stroke-linecap="round"/>`,
        ) +
        part(
          '<path d="M130 110 C126 86 112 82 106 70 M170 110 C174 86 188 82 194 70" stroke="#3a2a28" stroke-width="7" fill="none" stroke-linecap="round"/><circle cx="106" cy="68" r="8" fill="#3a2a28"/><circle cx="194" cy="68" r="8" fill="#3a2a28"/>',
          2.2,
        ) +
        eyes(150, 146, { mood: "angry", gap: 28, size: 16, iris: "#5a3018" }),
      frame,
      1,
      14,
    )
  );
}
