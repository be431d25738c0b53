/** @typedef {import("../browser/preparedGame.js").Game} Game */

/** @param {Game} game */
function masterEverything(game) {
  for (const { id } of game.allSkills) game.reachLevel(99, id);
}

/**
 * @param {Game} game
 * @param {readonly string[]} gear
 */
function wear(game, gear) {
  for (const name of gear) {
    const type = game.equipmentTypeOf(game.itemForId(game[name]));
    const slot = game.allEquipmentSlots.find(
      (/** @type {any} */ { id, equipmentType }) =>
        equipmentType === type && game.getEquippedItemId(id) === undefined,
    );
    game.setEquippedItemId(slot.id, game[name]);
  }
}

/**
 * Enough to be taken again and again all day long.
 * @param {Game} game
 * @param {readonly string[]} consumables
 */
function takeAllDay(game, consumables) {
  for (const name of consumables) {
    const item = game.itemForId(game[name]);
    game.addItemStackToInventory([item.id, 100_000]);
    game.setRetakesPotion(item.name, true);
    game.applyPotionDose(item.id, game.gameMillis());
  }
}

const klynite = [
  "klyniteHelm",
  "klyniteBody",
  "klyniteLegs",
  "klyniteShield",
  "klyniteGloves",
  "klyniteBoots",
];

/**
 * Sends a strong player with a full bag to a fight.
 * @param {Game} game
 * @param {string} location
 */
function fightAt(game, location) {
  game.addItemStackToInventory([game.cookedTuna, 1_000_000]);
  game.setEquippedFood(game.cookedTuna);
  game.setCurrentPlayerHealth(game.maxPlayerHealth());
  game.setActiveSpot(game.spotForId(game[location]));
}

/**
 * What players may leave running before they go away: the most that can happen in a day.
 * @type {Record<string, { longest: number, start: (game: Game) => void }>}
 */
export const absences = {
  "woodcutting at the shortest action": {
    longest: 250,
    start: (game) => {
      masterEverything(game);
      // Ten points take all time away; half a second is left.
      game.setSkillLegacyPoints(game.woodcuttingSkill, 10);
      game.setActiveSpot(game.spotForId(game.hemlockSpot));
    },
  },
  "mentoring in a town that is complete": {
    longest: 500,
    start: (game) => {
      masterEverything(game);
      wear(game, ["azuriteAxe", ...klynite, "lunarRing", "elderwoodLodge"]);
      for (const building of game.townBuildings) game.completeBuilding(building);
      game.setSkillLegacyPoints(game.woodcuttingSkill, 10);
      game.setActiveSpot(game.spotForId(game.hemlockSpot));
      game.setLastPlayButtonPressedSkillId(game.communitySkill);
    },
  },
  "a fight with food, poison and tomes": {
    longest: 500,
    start: (game) => {
      masterEverything(game);
      wear(game, ["iceBreaker", ...klynite]);
      takeAllDay(game, ["tomeOfLightning", "tomeOfFire", "weaponPoison", "strengthPotion"]);
      fightAt(game, "orcHideoutLocation");
    },
  },
  "an expedition's echo": {
    longest: 500,
    start: (game) => {
      masterEverything(game);
      game.startExpeditionsEcho();
      wear(game, ["iceBreaker", ...klynite]);
      takeAllDay(game, ["tomeOfLightning", "writOfAttack", "writOfStrength", "writOfDefence"]);
      fightAt(game, "expeditionsEchoLocation");
    },
  },
  "a fight with Spice Lover, tomes and writs": {
    longest: 1000,
    start: (game) => {
      masterEverything(game);
      wear(game, ["iceBreaker", ...klynite]);
      game.setEquippedItemId(
        game.helmSlot,
        game.enchantedItemId(game.enchantHelmSpiceLover, game.klyniteHelm),
      );
      takeAllDay(game, ["tomeOfLightning", "tomeOfFire", "writOfAttack", "writOfStrength", "writOfDefence"]);
      fightAt(game, "tamahTribesmenLocation");
    },
  },
};
