import { darkenColor } from "../text/colours";

/** What a text needs to be read by everybody is 4.5; the light on a tile's upper half takes some away. */
const leastContrast = 5;
const whiteLuminance = 1;
const step = 4;

/** How much light a colour gives, from 0 to 1, as the eye takes it. */
function perceivedLight(colour: string) {
  const value = Number.parseInt(colour.slice(1, 7), 16);
  const [red = 0, green = 0, blue = 0] = [value >> 16, (value >> 8) & 255, value & 255].map((channel) => {
    const part = channel / 255;
    return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

const known = new Map<string, string>();

/** The colour itself, or the nearest darker shade on which white text can be read. */
export function legibleColour(colour: string): string {
  const ready = known.get(colour);
  if (ready) return ready;
  let shade = colour;
  while ((whiteLuminance + 0.05) / (perceivedLight(shade) + 0.05) < leastContrast) {
    shade = darkenColor(shade, step);
  }
  known.set(colour, shade);
  return shade;
}

/** White or nearly black, whichever is easier to read on the colour. */
export function inkOn(colour: string) {
  return perceivedLight(colour) > 0.18 ? "#111111" : "#ffffff";
}

/** Where light falls on a tile. */
const tileColour = "#4c4c4c";
const tints = new Map<string, string>();
/** From black to a tone at its strongest, and as many from there to white. */
const tintSteps = 50;

/** The colour's tone, so light that a sign in it stands out on a tile: all tones are equally light. */
export function tintOnTile(colour: string): string {
  const ready = tints.get(colour);
  if (ready) return ready;
  const value = Number.parseInt(colour.slice(1, 7), 16);
  const channels = [value >> 16, (value >> 8) & 255, value & 255];
  const strongest = Math.max(1, ...channels);
  const least = leastContrast * (perceivedLight(tileColour) + 0.05) - 0.05;
  const shade = (at: number) => {
    const light = at / tintSteps;
    const pale = Math.max(0, light - 1);
    const hex = channels.map((channel) => {
      const full = (channel / strongest) * 255;
      const lit = Math.round(full * Math.min(1, light) + (255 - full) * pale);
      return lit.toString(16).padStart(2, "0");
    });
    return `#${hex.join("")}`;
  };
  let tooDark = 0;
  let enough = 2 * tintSteps;
  while (enough - tooDark > 1) {
    const middle = Math.floor((tooDark + enough) / 2);
    if (perceivedLight(shade(middle)) >= least) enough = middle;
    else tooDark = middle;
  }
  const tint = shade(enough);
  tints.set(colour, tint);
  return tint;
}
