import { tap } from "../browser/tap.js";

/** @typedef {import("../browser/preparedGame.js").Game} Game */

/**
 * The page of a skill that makes things.
 * @param {string} skill
 * @param {{ level?: number, held?: Record<string, number>, quests?: string[], taps?: string[] }} [look]
 */
const station = (skill, { level = 1, held = {}, quests = [], taps = [] } = {}) => ({
  /** @param {Game} game */
  prepare: (game) => {
    game.skipFirstHelps();
    game.reachLevel(level, game[`${skill.toLowerCase()}Skill`]);
    game.setCompletedQuestIds(quests.map((quest) => game[quest]));
    for (const [item, count] of Object.entries(held)) game.addItemStackToInventory([game[item], count]);
  },
  open: tap("Skills Menu", skill, ...taps),
});

const enchanter = {
  level: 65,
  held: { seaweed: 500, klyniteBar: 40, weakCore: 120 },
  quests: ["questAStrongerCore"],
};

/** The pages of what is made, for `npm run shots`. */
export const stationScenes = {
  forge: station("Smithing", {
    level: 17.6,
    held: { copperOre: 240, hemlockLogs: 55 },
    taps: ["Start smithing"],
  }),
  "forge-order": {
    /** @param {Game} game */
    prepare: (game) => {
      const forge = game.stationForId(game.forestForgeStation);
      game.skipFirstHelps();
      game.reachLevel(17.6, game.smithingSkill);
      for (const item of ["copperOre", "hemlockLogs", "mapleLogs"]) {
        game.addItemStackToInventory([game[item], 240]);
      }
      game.pressStationStart(forge, 25);
    },
    open: tap("Skills Menu", "Smithing", /^Selected fire log: Hemlock/),
  },
  "forge-recipes": station("Smithing", { taps: ["Choose smithing recipe"] }),
  kitchen: station("Cooking", { level: 47.3, held: { bluegill: 240, salt: 12 } }),
  "kitchen-recipes": station("Cooking", {
    level: 47.3,
    held: { bluegill: 240 },
    taps: ["Choose cooking recipe"],
  }),
  potions: station("Alchemy"),
  workbench: station("Crafting"),
  "workbench-recipes": station("Crafting", { taps: ["Choose crafting recipe"] }),
  "carpentry-help": station("Carpentry", { quests: ["questWorkingWood"], taps: ["Show Help"] }),
  carpentry: station("Carpentry", { quests: ["questWorkingWood"] }),
  enchanting: station("Enchanting", enchanter),
  "enchanting-recipes": station("Enchanting", { ...enchanter, taps: ["Choose enchanting recipe"] }),
  "enchanting-offerings": station("Enchanting", {
    ...enchanter,
    taps: ["Choose enchanting recipe", "Change selected offering"],
  }),
};
