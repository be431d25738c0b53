import { creekTeamMembers } from "../../expeditions/creek/data/team";
import { mountainTeamMembers } from "../../expeditions/mountain/data/team";
import {
  calmwaterElixirRecipeItem,
  dipNet,
  driftwoodChest,
  frostyFocusPotionRecipeItem,
  frozenChest,
  grassChest,
  mountainBoots,
  mountainCoat,
  mountainHat,
  mountainPants,
  riverGloves,
  riverSandals,
  riverShirt,
  riverShorts,
  snowCoin,
  springCoin,
  steadyStaff,
  summerCoin,
  thirstThief,
  verdantBoots,
  verdantGloves,
  verdantHat,
  verdantPants,
  verdantShirt,
} from "../../items/data/ids";
import { bloomTeamMembers } from "../bloom/data/bloomTeam";
import type { SeasonalEventDefinition } from "../types";
import { bloomFestivalEvent, comingEventuallyEvent, creekToCoastEvent, mountainExpeditionEvent } from "./ids";

/** In the order of their seasons. */
export const allSeasonalEvents: readonly SeasonalEventDefinition[] = [
  {
    id: bloomFestivalEvent,
    title: "Bloom Festival",
    colour: "#69f0ae",
    icon: "spring.svg",
    coinItem: springCoin,
    picture: "flower_picking_man.png",
    shopPrices: [
      [verdantShirt, 60],
      [verdantPants, 40],
      [verdantBoots, 20],
      [grassChest, 5],
    ],
    chestRewards: [verdantGloves, verdantHat, thirstThief],
    teamMembers: bloomTeamMembers,
  },
  {
    id: creekToCoastEvent,
    title: "Creek to Coast",
    colour: "#fff176",
    icon: "summer.svg",
    coinItem: summerCoin,
    picture: "rafting_man.png",
    shopPrices: [
      [riverShirt, 50],
      [riverShorts, 30],
      [riverSandals, 15],
      [driftwoodChest, 4],
    ],
    chestRewards: [calmwaterElixirRecipeItem, riverGloves, dipNet],
    teamMembers: creekTeamMembers,
  },
  {
    id: comingEventuallyEvent,
    title: "Coming Eventually",
    colour: "#ffab40",
    icon: "fall.svg",
    coinItem: snowCoin,
    picture: "jumping_man_icon.png",
    shopPrices: [],
    chestRewards: [],
    teamMembers: [],
  },
  {
    id: mountainExpeditionEvent,
    title: "Mountain Expedition",
    colour: "#40c4ff",
    icon: "winter.svg",
    coinItem: snowCoin,
    picture: "jumping_man_icon.png",
    shopPrices: [
      [mountainCoat, 30],
      [mountainPants, 20],
      [mountainBoots, 10],
      [frozenChest, 3],
    ],
    chestRewards: [frostyFocusPotionRecipeItem, steadyStaff, mountainHat],
    teamMembers: mountainTeamMembers,
  },
];
