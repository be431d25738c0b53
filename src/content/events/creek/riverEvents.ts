import { driftwoodChest, honeycomb, riverHat } from "../../items/ids";
import {
  alchemySkill,
  attackSkill,
  communitySkill,
  cookingSkill,
  craftingSkill,
  enchantingSkill,
  gatheringSkill,
  strengthSkill,
  woodcuttingSkill,
} from "../../progression/ids";
import {
  foragingEvent,
  noRiverEvent,
  oceanEvent,
  rapidsEvent,
  riverCaveEvent,
  shortcutEvent,
  tallTreeEvent,
  teamMemberBraiqCrax,
  tradingPostEvent,
  treasureChestEvent,
  waterfallEvent,
  wildlifeEvent,
} from "./ids";
import type { RiverChoice, RiverEventKind } from "./types";

// biome-ignore format: a choice is one line of a table, or two.
const whiteWater: readonly RiverChoice[] = [
  { label: "Navigate Carefully", heads: 2, coins: 2, skills: [[attackSkill, 30, "boosted"]], unitCoins: ["salmon", 1],
    easedBy: teamMemberBraiqCrax, always: { hours: 1 }, fail: { hearts: -1 } },
  { label: "Charge Through", heads: 4, coins: 2, skills: [[strengthSkill, 15]], unitCoins: ["salmon", 1],
    easedBy: teamMemberBraiqCrax, fail: { hearts: -2 } },
];

// biome-ignore format: a choice is one line of a table, or two.
export const riverEvents: readonly RiverEventKind[] = [
  { id: noRiverEvent, title: "No Event", choices: [] },
  { id: rapidsEvent, title: "Rapids", image: "rapids.svg", choices: whiteWater },
  {
    id: waterfallEvent,
    title: "Waterfall",
    image: "waterfall.svg",
    choices: [
      { label: "Portage", heads: 2, coins: 3, skills: [[woodcuttingSkill, 30, "boosted"]], unitCoins: ["salmon", 1],
        easedBy: teamMemberBraiqCrax, always: { hours: 2 }, fail: { hours: 1 } },
      ...whiteWater,
    ],
  },
  {
    id: tallTreeEvent,
    title: "Tall Tree",
    image: "fir.svg",
    choices: [
      { label: "Rest", heads: 2, coins: 3, always: { hours: -2 }, pass: { hours: -1 } },
      { label: "Repair", heads: 3, coins: 5, skills: [[craftingSkill, 40, "boosted"]],
        always: { hours: 1 }, pass: { hearts: 1 }, fail: { hearts: -1 } },
      { label: "Climb", heads: 2, coins: 1, skills: [[gatheringSkill, 20]], always: { hours: 2 }, pass: { minimap: 1 } },
    ],
  },
  {
    id: shortcutEvent,
    title: "Shortcut",
    image: "portal.svg",
    choices: [
      { label: "Enter with Caution", heads: 2, coins: 2, skills: [[cookingSkill, 30, "boosted"]], always: { rows: 2 }, pass: { rows: 1 } },
      { label: "Boldly Go", heads: 4, coins: 2, skills: [[enchantingSkill, 15]],
        needs: { hearts: 1 }, always: { rows: 2 }, pass: { rows: 3 } },
    ],
  },
  {
    id: foragingEvent,
    title: "Foraging",
    image: "raspberry.svg",
    choices: [
      { label: "Relax", heads: 3, coins: 4, skills: [[communitySkill, 30, "boosted"]], always: { hours: -4 }, pass: { hours: -2 } },
      { label: "Repair", heads: 3, coins: 5, skills: [[craftingSkill, 40, "boosted"]], always: { hours: 1 }, pass: { hearts: 1 } },
      { label: "Forage for Honeycomb", heads: 4, coins: 4, skills: [[gatheringSkill, 20, "boosted"]],
        always: { hours: 1 }, pass: { items: [[honeycomb, 1]] } },
    ],
  },
  {
    id: riverCaveEvent,
    title: "Cave",
    image: "cave.svg",
    choices: [
      { label: "Repair", heads: 2, coins: 2, skills: [[cookingSkill, 30, "boosted"]], always: { hours: 2 }, pass: { hearts: 1 } },
      { labelItem: driftwoodChest, heads: 3, coins: 3, skills: [[alchemySkill, 20, "boosted"]],
        pass: { items: [[driftwoodChest, 1]] }, fail: { hours: 2 } },
      { labelItem: riverHat, heads: 3, coins: 2, always: { hours: 1 }, pass: { items: [[riverHat, 1]] } },
    ],
  },
  { id: wildlifeEvent, title: "Wildlife", image: "pawprints.svg", choices: [] },
  { id: treasureChestEvent, title: "Treasure Chest", image: "treasure.svg", choices: [] },
  { id: tradingPostEvent, title: "Trading Post", image: "town-hall.svg", choices: [] },
  { id: oceanEvent, title: "Ocean", choices: [] },
];
