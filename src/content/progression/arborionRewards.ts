import { arborbiter, borealRing, forestCore, gloamDuster, massiveLog } from "../items/ids";
import type { ArborionRewardTier } from "./types";

/** What defeating the Arborion is worth, the longest time first. */
export const arborionRewardTiers: readonly ArborionRewardTier[] = [
  { limitSeconds: 100, items: [massiveLog, forestCore], colour: "#3fa63b" },
  { limitSeconds: 60, items: [borealRing], colour: "#3f9bc3" },
  { limitSeconds: 20, items: [gloamDuster], colour: "#743fc3" },
  { limitSeconds: 12, items: [arborbiter], colour: "#a96e01" },
];
