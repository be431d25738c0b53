import { openAllPlaces } from "./pageScenes.js";

/** @typedef {import("playwright-core").Page} Page */

/**
 * A player of some months, dressed for fights, with more to wear in the bags.
 * @param {import("./preparedGame.js").Game} game
 */
export function dressPlayer(game) {
  const enchantedSword = game.enchantedItemId(game.enchantWeaponForestForce, game.ironSword);
  openAllPlaces(game);
  game.setCompletedQuestIds([...game.getCompletedQuestIds(), game.questClearingSpaces]);
  game.setPerkLevel(game.teachingSwiftStylist, 2);
  game.setBagInSlot(0, game.itemForId(game.hugeBag), [
    [enchantedSword, 1],
    [game.copperSword, 1],
    [game.klyniteSword, 1],
    [game.copperDagger, 3],
    [game.royalGoblet, 1],
    [game.cookedBluegill, 140],
    [game.cookedCoho, 12_500],
    [game.sunkenChest, 12],
    [game.oil, 40],
  ]);
  game.setEquippedFood(game.cookedCoho);
  for (const [slot, item] of [
    [game.helmSlot, game.royalCrown],
    [game.weaponSlot, game.ironSword],
    [game.shieldSlot, game.copperLantern],
    [game.ringSlot, game.lunarRing],
    [game.bootsSlot, game.ironBoots],
    [game.legsSlot, game.ironLegs],
  ]) {
    game.setEquippedItemId(slot, item);
  }
  game.saveCurrentOutfit();
  game.setEquippedItemId(game.weaponSlot, enchantedSword);
}

/** @param {...(string | RegExp)} names */
const dressed = (...names) => ({
  prepare: dressPlayer,
  open: async (/** @type {Page} */ page) => {
    for (const name of names) await page.getByRole("button", { name }).last().click();
    await page.clock.runFor(5000);
  },
});

/** What the player wears, and the menus to change it, for `npm run shots`. */
export const equipmentScenes = {
  "equipment-dressed": dressed("Equipment"),
  "equipment-weapons": dressed("Equipment", /weapon spot/),
  "equipment-weapons-grid": dressed("Equipment", /weapon spot/, "Stop showing stats"),
  "equipment-food": dressed("Equipment", /tap to change/),
  "equipment-outfits": dressed("Equipment", /Open Outfits Menu/),
  "equipment-outfits-all": dressed("Equipment", /Open Outfits Menu/, "Show unused outfit slots"),
  "equipment-drops": dressed("Inventory", "Sunken Chest", "Show possible drops"),
};
