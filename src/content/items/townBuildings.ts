// biome-ignore-all format: a record is one line of a table.
import { communitySkill } from "../progression/ids";
import {
  infrastructureBank, infrastructureDock, infrastructureInn, infrastructureLibrary, infrastructureRoads, infrastructureSchool,
  infrastructureTownHall, infrastructureWeir,
} from "../town/ids";
import {
  azuriteRoad, basaltBank, cedarDock, cedarWeir, hemlockInn, hemlockTownHall, ironRoad, klyniteRoad, mapleBank, mapleLibrary, mapleSchool,
  mapleTownHall, oakLibrary, oakSchool, redFirDock, redFirInn, redFirWeir,
} from "./ids";
import type { ItemTable } from "./itemTable";
import type { TownBuilding } from "./types";

/**
 * Two levels stand in each row. `level` is the same for all tiers of a project, as with 10 for the
 * roads, while `infrastructureLevel` sets the tiers apart: with roads at 50, the Azurite Road (45)
 * is reached and the Klynite Road (65) isn't. `primaryValue` has no common unit: the weirs have
 * 500 and 1000, the banks 0.02 and 0.04, so it must be read together with `infrastructure`. Nor
 * does it always grow, since the inns go from 7 down to 6. The libraries and the first town hall
 * keep the shared 0, and only the docks set `secondaryValue`, at twice their primary one.
 */
export const townBuildingTable: ItemTable<TownBuilding, "worth" | "skill" | "secondsPerAction" | "primaryValue" | "secondaryValue"> = {
  shared: { kind: "townBuilding", worth: 1, skill: communitySkill, secondsPerAction: 10, primaryValue: 0, secondaryValue: 0 },
  rows: [
    { id: hemlockTownHall, name: "Hemlock Town Hall", imageFile: "town_hall1.png", level: 1, xpPerAction: 8,
      infrastructure: infrastructureTownHall, infrastructureLevel: 10 },
    { id: mapleTownHall, name: "Maple Town Hall", imageFile: "town_hall2.png", level: 1, xpPerAction: 20,
      infrastructure: infrastructureTownHall, infrastructureLevel: 20, primaryValue: 0.1 },
    { id: ironRoad, name: "Iron Road", level: 10, xpPerAction: 30, infrastructure: infrastructureRoads, infrastructureLevel: 25, primaryValue: 0.01 },
    { id: azuriteRoad, name: "Azurite Road", level: 10, xpPerAction: 75,
      infrastructure: infrastructureRoads, infrastructureLevel: 45, primaryValue: 0.02 },
    { id: klyniteRoad, name: "Klynite Road", level: 10, xpPerAction: 130,
      infrastructure: infrastructureRoads, infrastructureLevel: 65, primaryValue: 0.03 },
    { id: redFirWeir, name: "Red Fir Weir", imageFile: "weir1.png", level: 60, xpPerAction: 50,
      infrastructure: infrastructureWeir, infrastructureLevel: 40, primaryValue: 500 },
    { id: cedarWeir, name: "Cedar Weir", imageFile: "weir2.png", level: 60, xpPerAction: 110,
      infrastructure: infrastructureWeir, infrastructureLevel: 60, primaryValue: 1000 },
    { id: oakLibrary, name: "Oak Library", imageFile: "library1.png", level: 50, xpPerAction: 75,
      infrastructure: infrastructureLibrary, infrastructureLevel: 50 },
    { id: mapleLibrary, name: "Maple Library", imageFile: "library2.png", level: 50, xpPerAction: 110,
      infrastructure: infrastructureLibrary, infrastructureLevel: 60 },
    { id: hemlockInn, name: "Hemlock Inn", imageFile: "inn1.png", level: 40, xpPerAction: 75,
      infrastructure: infrastructureInn, infrastructureLevel: 50, primaryValue: 7 },
    { id: redFirInn, name: "Red Fir Inn", imageFile: "inn2.png", level: 40, xpPerAction: 110,
      infrastructure: infrastructureInn, infrastructureLevel: 60, primaryValue: 6 },
    { id: oakSchool, name: "Oak School", imageFile: "school1.png", level: 20, xpPerAction: 50,
      infrastructure: infrastructureSchool, infrastructureLevel: 40, primaryValue: 0.1 },
    { id: mapleSchool, name: "Maple School", imageFile: "school2.png", level: 20, xpPerAction: 90,
      infrastructure: infrastructureSchool, infrastructureLevel: 55, primaryValue: 0.2 },
    { id: redFirDock, name: "Red Fir Dock", imageFile: "dock1.png", level: 30, xpPerAction: 50,
      infrastructure: infrastructureDock, infrastructureLevel: 40, primaryValue: 0.01, secondaryValue: 0.02 },
    { id: cedarDock, name: "Cedar Dock", imageFile: "dock2.png", level: 30, xpPerAction: 90,
      infrastructure: infrastructureDock, infrastructureLevel: 55, primaryValue: 0.02, secondaryValue: 0.04 },
    { id: mapleBank, name: "Maple Bank", imageFile: "bank1.png", level: 70, xpPerAction: 75,
      infrastructure: infrastructureBank, infrastructureLevel: 50, primaryValue: 0.02 },
    { id: basaltBank, name: "Basalt Bank", imageFile: "bank2.png", level: 70, xpPerAction: 150,
      infrastructure: infrastructureBank, infrastructureLevel: 70, primaryValue: 0.04 },
  ],
};
