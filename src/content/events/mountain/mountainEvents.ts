import { eternalSnowball, frozenChest, ice, iceBreaker, snowCoin, yetiToken } from "../../items/ids";
import {
  attackSkill,
  carpentrySkill,
  communitySkill,
  craftingSkill,
  defenceSkill,
  enchantingSkill,
  gatheringSkill,
  miningSkill,
  strengthSkill,
  woodcuttingSkill,
} from "../../progression/ids";
import {
  berriesEvent,
  blizzardEvent,
  crevasseEvent,
  fallingIceEvent,
  goodWeatherEvent,
  mountainCaveEvent,
  rockslideEvent,
  shelterEvent,
  treasureEvent,
  yetiEvent,
} from "./ids";
import type { MountainEventKind } from "./types";

// biome-ignore format: a choice is one line of a table, or two.
export const mountainEvents: readonly MountainEventKind[] = [
  {
    id: blizzardEvent,
    title: "Blizzard",
    picture: "blizzard.png",
    isBad: true,
    choices: [
      { label: "Hunker Down", picture: "blizzard_choice2.png", heads: 3, coins: 8, unitCoins: ["mountainGear", 2],
        always: { energy: -10 }, fail: { health: -5 } },
      { label: "Push Through", picture: "blizzard_choice1.png", heads: 5, coins: 8, unitCoins: ["mountainGear", 1],
        fail: { health: -10 } },
    ],
  },
  {
    id: crevasseEvent,
    title: "Crevasse",
    picture: "crevasse.png",
    isBad: true,
    choices: [
      { label: "Cross Carefully", picture: "crevasse_choice1.png", heads: 3, coins: 5, skills: [[carpentrySkill, 35, "boosted"]],
        always: { energy: -10 }, fail: { health: -15 } },
      { label: "Jump Across", picture: "crevasse_choice2.png", heads: 5, coins: 5, skills: [[strengthSkill, 40, "boosted"]],
        fail: { health: -25 } },
    ],
  },
  {
    id: yetiEvent,
    title: "Yeti",
    picture: "yeti1.png",
    choices: [
      { label: "Run Away", picture: "yeti_choice3.png", heads: 1, coins: 4, fail: { health: -5 } },
      { label: "Fight defensively", picture: "yeti_choice2.png", heads: 3, coins: 3, skills: [[defenceSkill, 15, "boosted"]],
        pass: { items: [[yetiToken, 5]] }, fail: { health: -10 } },
      { label: "Fight aggresively", picture: "yeti_choice1.png", heads: 3, coins: 3, skills: [[attackSkill, 25, "boosted"]],
        pass: { items: [[yetiToken, 10]] }, fail: { health: -15 } },
    ],
  },
  {
    id: treasureEvent,
    title: "Treasure",
    picture: "treasure.png",
    flags: [undefined, undefined, 0.5],
    choices: [
      { label: "Search for a {}", labelItem: frozenChest, picture: "cave_choice3.png", heads: 4, coins: 6, skills: [[craftingSkill, 25]],
        pass: { items: [[frozenChest, 1]] } },
      { label: "Search for a {}", labelItem: snowCoin, picture: "treasure_choice2.png", heads: 5, coins: 7, skills: [[communitySkill, 30]],
        pass: { snowCoins: 1 } },
      { label: "Search for the {}", labelItem: iceBreaker, picture: "treasure_choice3.png", heads: 8, coins: 10, skills: [[carpentrySkill, 50]],
        pass: { items: [[iceBreaker, 1]] }, onlyWhen: [2, true] },
      { label: "Search for the {}", labelItem: eternalSnowball, picture: "treasure_choice3.png", heads: 8, coins: 10, skills: [[carpentrySkill, 50]],
        pass: { items: [[eternalSnowball, 1]] }, onlyWhen: [2, false] },
    ],
  },
  {
    id: shelterEvent,
    title: "Shelter",
    picture: "winter_tree.png",
    choices: [
      { label: "Relax", picture: "cave_choice1.png", heads: 1, coins: 6, pass: { energy: 10 } },
      { label: "Look for food", picture: "berries_choice2.png", heads: 3, coins: 4, skills: [[woodcuttingSkill, 35, "boosted"]],
        pass: { health: 10 } },
      { label: "Search for a Frozen Chest", picture: "cave_choice3.png", heads: 4, coins: 2, skills: [[gatheringSkill, 15]],
        always: { energy: -5 }, pass: { items: [[frozenChest, 1]] } },
    ],
  },
  {
    id: mountainCaveEvent,
    title: "Cave",
    picture: "cave.png",
    choices: [
      { label: "Relax", picture: "cave_choice1.png", heads: 1, coins: 6, pass: { energy: 10 } },
      { label: "Search for a Yeti", picture: "cave_choice2.png", heads: 5, coins: 6, skills: [[attackSkill, 25]],
        pass: { items: [[yetiToken, 10]] }, fail: { health: -5 } },
      { label: "Search for a Frozen Chest", picture: "cave_choice3.png", heads: 5, coins: 6, skills: [[enchantingSkill, 20]],
        always: { energy: -5 }, pass: { items: [[frozenChest, 1]] } },
    ],
  },
  {
    id: fallingIceEvent,
    title: "Falling Ice",
    picture: "falling_ice.png",
    flags: [0.6, 0.4],
    isBad: true,
    choices: [
      { label: "Block the ice", picture: "falling_ice_choice1.png", heads: 3, coins: 5, skills: [[defenceSkill, 30, "boosted"]],
        pass: { items: [[ice, 5]] }, fail: { health: -10 },
        raisedWithout: 0, raise: { heads: 3, percent: 40, hint: "There is a chance of not blocking the ice at all." } },
      { label: "Dodge the ice", picture: "falling_ice_choice2.png", heads: 4, coins: 5, skills: [[woodcuttingSkill, 40, "boosted"]],
        pass: { items: [[ice, 10]] }, fail: { health: -15 },
        raisedWithout: 1, raise: { heads: 1, percent: 60, hint: "The ice may be harder to dodge than usual." } },
    ],
  },
  {
    id: rockslideEvent,
    title: "Rockslide",
    picture: "rockslide.png",
    flags: [undefined, 0.65],
    isBad: true,
    choices: [
      { label: "Clear a Path", picture: "rockslide_choice1.png", heads: 1, coins: 2, skills: [[miningSkill, 10]],
        always: { energy: -10 }, fail: { health: -5 } },
      { label: "Run for It", picture: "rockslide_choice2.png", heads: 3, coins: 5, skills: [[strengthSkill, 30]],
        fail: { health: -10 }, raisedWithout: 1, raise: { heads: 2, percent: 35, hint: "You may slip." } },
    ],
  },
  {
    id: berriesEvent,
    title: "Berries",
    picture: "mountain_berries.png",
    choices: [
      { label: "Grab the easy berries", picture: "berries_choice1.png", heads: 2, coins: 4, skills: [[gatheringSkill, 10]],
        pass: { health: 5 } },
      { label: "Grab all the berries", picture: "berries_choice2.png", heads: 3, coins: 3, skills: [[attackSkill, 40], [gatheringSkill, 40]],
        pass: { health: 10 } },
    ],
  },
  {
    id: goodWeatherEvent,
    title: "Good Weather",
    picture: "sun_and_cloud.png",
    choices: [
      { label: "Move on carefully", picture: "good_weather_choice1.png", heads: 1, coins: 8, fail: { health: -5 } },
      { label: "Move on quickly", picture: "good_weather_choice2.png", heads: 4, coins: 6, pass: { energy: 10 }, fail: { health: -5 } },
    ],
  },
];
