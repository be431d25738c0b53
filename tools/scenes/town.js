import { tap } from "../browser/tap.js";

/** @typedef {import("../browser/preparedGame.js").Game} Game */

/** Wood and metal for whatever the town builds. @param {Game} game */
function fillBags(game) {
  for (const item of ["hemlockLogs", "oakLogs", "mapleLogs", "redFirLogs", "basaltBar", "ironBar"]) {
    game.addItemStackToInventory([game[item], 12_345]);
  }
  game.addItemStackToInventory([game.workOrder, 30]);
}

/** A town in its best years, with people who have learned something. @param {Game} game */
export function growTown(game) {
  game.skipFirstHelps();
  const quests = ["questCitizenInvolvement", "questWorkingWood", "questAStrongerCore", "questWelcomeHome"];
  game.setCompletedQuestIds(quests.map((quest) => game[quest]));
  const skills = game.allSkills.map((/** @type {{ id: number }} */ { id }) => id);
  game.reachLevel(72.4, ...skills);
  for (const building of [
    "hemlockTownHall",
    "azuriteRoad",
    "redFirWeir",
    "mapleLibrary",
    "oakSchool",
    "mapleBank",
  ]) {
    game.completeBuilding(game[building]);
  }
  game.setMenteeXp(game.menteeCatarina, game.xpForFractionalLevel(34));
  game.setMenteeXp(game.menteeLeon, game.xpForFractionalLevel(22));
  game.setMenteeXp(game.menteeSarah, game.xpForFractionalLevel(51));
  fillBags(game);
}

/**
 * The page of the town.
 * @param {(game: Game) => unknown} [prepare]
 * @param {...(string | RegExp)} taps
 */
const town = (prepare = () => {}, ...taps) => ({
  /** @param {Game} game */
  prepare: (game) => {
    growTown(game);
    prepare(game);
  },
  open: tap("Skills Menu", "Community", ...taps),
});

/** @param {string} item */
const working = (item) => (/** @type {Game} */ game) => {
  game.chooseTownRecipe(game.findRecipeByOutput(game[item]) ?? game.recipeWithoutInputs(game[item]));
  game.playCommunityRecipe(game.townRecipe());
};

const choose = "Choose community recipe";

/**
 * The card that sends mentees to work.
 * @param {(game: Game) => unknown} [prepare]
 * @param {...(string | RegExp)} taps
 */
const workOrders = (prepare = () => {}, ...taps) => ({
  /** @param {Game} game */
  prepare: (game) => {
    growTown(game);
    prepare(game);
  },
  open: tap("Inventory", /Work Order/, "Open work order menu", ...taps),
});

/** A home that is lived in, after a good night. @param {Game} game */
export function furnishHome(game) {
  const worn = {
    houseSlot: "mapleCabin",
    bedSlot: "mapleBed",
    craftingChairSlot: "redFirChair",
    craftingTableSlot: "mapleTable",
    cookingTableSlot: "cedarTable",
  };
  for (const [slot, item] of Object.entries(worn)) game.setEquippedItemId(game[slot], game[item]);
  game.setBedRewardLevelOutstanding(2);
}

/** @param {(game: Game) => unknown} prepare */
const home = (prepare) => ({
  /** @param {Game} game */
  prepare: (game) => {
    game.skipFirstHelps();
    game.setCompletedQuestIds([game.questWelcomeHome]);
    prepare(game);
  },
  open: tap("Skills Menu", "Homestead"),
});

/** The town and its people, and the player's home, for `npm run shots`. */
export const townScenes = {
  town: {
    /** @param {Game} game */
    prepare: (game) => {
      game.skipFirstHelps();
      game.setCompletedQuestIds([game.questCitizenInvolvement]);
      game.addItemStackToInventory([game.hemlockLogs, 240]);
      game.setInfrastructureProgress(game.infrastructureTownHall, 300);
    },
    open: tap("Skills Menu", "Community", "Start community recipe"),
  },
  "town-event": town((game) => game.chooseTownRecipe(game.tastingMenuRecipe)),
  "town-boots": town(working("basaltBoots")),
  "town-logs": town(working("oakLogs")),
  "town-weir": town(undefined, "visit the weir", "Start community recipe"),
  "town-projects": town(undefined, choose),
  "town-mentees": town(undefined, choose, "mentoring"),
  "town-dishes": town(undefined, choose, "mentoring", /^mentor Leon/),
  "town-events": town(
    (game) => game.setEventLastCompletedMillis(game.teaTime, game.simulationAwareNowMillis()),
    choose,
    "events",
  ),
  "town-vote": town(undefined, "open voting menu", /^Dock/),
  "town-vote-help": town(undefined, "open voting menu", "Show Help"),
  "town-bank": town((game) => game.setBankPayoutResourceId(game.ironBar), "visit the bank"),
  "town-discovery": {
    prepare: growTown,
    open: tap("Skills Menu", "Community", choose, "mentoring", "Open discoveries screen", /^Sarah/),
  },
  "town-mentoring-help": {
    /** @param {Game} game */
    prepare: (game) => {
      growTown(game);
      game.setHasSeenMentoringHelp(false);
    },
    open: tap("Skills Menu", "Community", /^change selected Community type/),
  },
  "work-orders": workOrders((game) => {
    game.startWorkOrder(3, game.recipeWithoutInputs(game.oakLogs), game.menteeCatarina);
  }),
  "work-orders-resources": workOrders(undefined, /^Pilar/),
  "work-orders-recipes": workOrders(undefined, /^Mateo/),
  "work-orders-amount": workOrders(
    (game) => game.addItemStackToInventory([game.rawTuna ?? game.bass, 400]),
    /^Leon/,
    "Cooked Bass",
    "Increment work orders by 1",
  ),
  "home-empty": home(() => {}),
  home: home(furnishHome),
};
