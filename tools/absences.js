/** @typedef {import("./preparedGame.js").Game} Game */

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
  "a fight with food, poison and tomes": {
    longest: 500,
    start: (game) => {
      masterEverything(game);
      wear(game, [
        "iceBreaker",
        "klyniteHelm",
        "klyniteBody",
        "klyniteLegs",
        "klyniteShield",
        "klyniteGloves",
        "klyniteBoots",
      ]);
      game.addItemStackToInventory([game.cookedTuna, 1_000_000]);
      game.setEquippedFood(game.cookedTuna);
      takeAllDay(game, ["tomeOfLightning", "tomeOfFire", "weaponPoison", "strengthPotion"]);
      game.setCurrentPlayerHealth(game.maxPlayerHealth());
      game.setActiveSpot(game.spotForId(game.orcHideoutLocation));
    },
  },
};
