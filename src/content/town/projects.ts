/*
 * Pairs the id of each town project with the name and picture file that stand for it.
 */
import {
  infrastructureBank,
  infrastructureDock,
  infrastructureInn,
  infrastructureLibrary,
  infrastructureRoads,
  infrastructureSchool,
  infrastructureTownHall,
  infrastructureWeir,
} from "./ids";
import type { TownInfrastructure } from "./types";

/**
 * The order follows the ids, so position and id agree: index 6 holds infrastructureWeir, which is
 * 6. Adding a project at the end with the next number keeps that true.
 */
export const allInfrastructureProjects: readonly TownInfrastructure[] = [
  { id: infrastructureTownHall, name: "Town Hall", image: "town_hall0.png" },
  { id: infrastructureRoads, name: "Roads", image: "roads0.png" },
  { id: infrastructureSchool, name: "School", image: "school0.png" },
  { id: infrastructureDock, name: "Dock", image: "dock0.png" },
  { id: infrastructureInn, name: "Inn", image: "inn0.png" },
  { id: infrastructureLibrary, name: "Library", image: "library0.png" },
  { id: infrastructureWeir, name: "Weir", image: "weir0.png" },
  { id: infrastructureBank, name: "Bank", image: "bank0.png" },
];
