/*
 * Gives each terrain number its name and look. The entries stand in the order of their ids, 0 to
 * 7, so place 4 holds Dirt, whose id is 4.
 */
import { terrainDirt, terrainNone, terrainOcean, terrainRock, terrainSand, terrainSnow, terrainTrees, terrainWater } from "./ids";
import type { RiverTerrain } from "./types";

/**
 * Ocean and None have no picture. None's colour ends in the alpha 00, which makes it fully
 * transparent.
 */
export const riverTerrains: readonly RiverTerrain[] = [
  { id: terrainWater, name: "Water", colour: "#2196f3", picture: "water_drop.png" },
  { id: terrainSnow, name: "Snow", colour: "#ffffff", picture: "snowflake.png" },
  { id: terrainRock, name: "Rock", colour: "#9e9e9e", picture: "rock.png" },
  { id: terrainOcean, name: "Ocean", colour: "#0059ff" },
  { id: terrainDirt, name: "Dirt", colour: "#957436", picture: "dirt.png" },
  { id: terrainSand, name: "Sand", colour: "#f5ee95", picture: "sand.png" },
  { id: terrainTrees, name: "Trees", colour: "#006300", picture: "woodcutting_icon.png" },
  { id: terrainNone, name: "None¦terrain", colour: "#e5e5e500" },
];
