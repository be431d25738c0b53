import { expeditionsEchoPerks } from "../../content/progression/echoPerks";
import { perkForId, perkLevel, perkLevelCount } from "../../player/levels/perks";
import { darkenColor } from "../../text/colours";

/** The perk's own colour, and how much of it the player has earned, from 0 to 1. */
export function perkProgressColor(id: number) {
  const colour = perkForId(id)?.colour ?? "#444444";
  const isOfEcho = expeditionsEchoPerks.some((perk) => perk.id === id);
  return {
    colour: isOfEcho ? darkenColor(colour, 80) : colour,
    share: perkLevel(id) / Math.max(1, perkLevelCount(id)),
  };
}
