import { tones } from "../text/colours";

/** The glow of what wants the player's eye: yellow, or a colour of its own. */
export function highlightColour(highlight: boolean | string | undefined) {
  return highlight === true ? tones.hint : highlight || undefined;
}
