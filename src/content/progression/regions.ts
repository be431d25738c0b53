import { attackSkill, defenceSkill, healthSkill, regionDesert, regionForest, regionMountain, regionOcean, strengthSkill } from "./ids";
import type { Region } from "./types";

// biome-ignore format: a region is one line of a table.
export const allRegions: readonly Region[] = [
  { id: regionDesert, name: "Desert", badgeImage: "badge_desert3.png", iconImage: "desert_icon.png", colour: "#2f9292", skill: attackSkill },
  { id: regionOcean, name: "Ocean", badgeImage: "badge_sea.png", iconImage: "ocean_icon.png", colour: "#3b44d6", skill: strengthSkill },
  { id: regionMountain, name: "Mountain", badgeImage: "badge_mountain.png", iconImage: "mountain_icon.png", colour: "#5e6d91", skill: defenceSkill },
  { id: regionForest, name: "Forest", badgeImage: "badge_forest3.png", iconImage: "forest_icon.png", colour: "#206b2e", skill: healthSkill },
];
