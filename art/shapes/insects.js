import { piece } from "../brush.js";
import { tonesOf } from "../materials.js";
import { fillOf } from "./tools.js";

/** A grasshopper from the side, its hind leg ready to leap. @param {string} colour */
export function grasshopper(colour) {
  const { light, body } = tonesOf(colour);
  return (
    piece(
      `<path d="M110 50 C114 32 106 16 90 6 M116 54 C126 42 126 26 118 14" stroke="${light}" stroke-width="5" fill="none" stroke-linecap="round"/><path d="M94 86 L106 116 M76 90 L72 118" stroke="${body}" stroke-width="9" stroke-linecap="round"/>`,
    ) +
    piece(
      `<path d="M4 88 C24 62 64 46 96 42 C118 40 128 56 122 72 C116 90 84 98 52 98 C34 98 16 96 4 88 Z" fill="${fillOf(colour)}"/><path d="M4 88 C24 62 60 46 88 44 C84 64 50 84 4 88 Z" fill="${light}" opacity=".8"/><circle cx="106" cy="60" r="9" fill="#fff"/><circle cx="109" cy="60" r="5" fill="#15121c"/>`,
    ) +
    piece(
      `<path d="M38 24 L18 118" stroke="${body}" stroke-width="10" stroke-linecap="round"/><path d="M82 78 C76 94 60 92 54 80 L28 30 C24 18 38 8 48 18 Z" fill="${fillOf(colour)}"/>`,
    )
  );
}
