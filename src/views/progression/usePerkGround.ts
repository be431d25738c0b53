import { perkProgressColor } from "../../rules/progression/perkColours";
import { legibleColour } from "../../ui/legibleColour";
import { useGame } from "../../ui/useGame";

/** The ground of a perk's card and tile: grey, and the more in the perk's colour the higher its level. */
export function usePerkGround(perk: number) {
  const { colour, share } = useGame(() => perkProgressColor(perk));
  return `color-mix(in srgb, ${legibleColour(colour)} ${Math.round(share * 100)}%, #444444)`;
}
