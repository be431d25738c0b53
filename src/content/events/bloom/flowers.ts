import { grassChest } from "../../items/ids";
import type { FlowerKind } from "./types";

export const poppyKind = 0;
export const grassChestKind = 6;

/** In the order of the guide. The last one is rare, and no flower to collect. */
// biome-ignore format: a kind is one line of a table.
export const flowerKinds: readonly FlowerKind[] = [
  { id: poppyKind, name: "Poppy", picture: "poppy.png", fewestStars: 1, mostStars: 1, daysToBloom: 1, daysInBloom: 4 },
  { id: 1, name: "Castilleja", picture: "castilleja.png", fewestStars: 1, mostStars: 3, daysToBloom: 2, daysInBloom: 3 },
  { id: 2, name: "Lupine", picture: "lupine.png", fewestStars: 1, mostStars: 4, daysToBloom: 3, daysInBloom: 3 },
  { id: 3, name: "Iris", picture: "iris.png", fewestStars: 2, mostStars: 4, daysToBloom: 2, daysInBloom: 2 },
  { id: 4, name: "Rhododendron", picture: "rhododendron.png", fewestStars: 2, mostStars: 3, daysToBloom: 3, daysInBloom: 4 },
  { id: 5, name: "Trillium", picture: "trillium.png", fewestStars: 5, mostStars: 5, daysToBloom: 2, daysInBloom: 1 },
  { id: grassChestKind, item: grassChest, name: "Grass Chest", picture: "grass_chest.png", fewestStars: 0, mostStars: 0, daysToBloom: 1, daysInBloom: 3 },
];

/** Those that a collector needs. */
export const bloomFlowerKinds = flowerKinds.filter(({ item }) => item === undefined);
