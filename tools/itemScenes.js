/** @typedef {import("playwright-core").Page} Page */

/** @param {Page} page @param {string | RegExp} name */
const tap = (page, name) => page.getByRole("button", { name }).last().click();

/** What has uses of its own. @param {import("./preparedGame.js").Game} game */
function fillBagWithTools(game) {
  game.setNumTimesRestartedGame(1);
  game.putBag(0, game.hugeBag, [
    [game.sunkenChest, 12],
    [game.tidekeeper, 1],
    [game.pearl, 2],
    [game.blackPearl, 1],
    [game.bookOfMastery, 1],
    [game.enchantWeaponForestForce, 2],
    [game.copperDagger, 1],
    [game.klyniteDagger, 1],
    [game.shadowBrokerKnowledge, 1],
  ]);
  game.setBookOfMasteryWritIds([game.writOfAttack, game.writOfWoodcutting, game.writOfHealth]);
  game.useWrit(game.writOfAttack);
  game.setEquippedItemId(game.weaponSlot, game.copperDagger);
  game.setFirstTidekeeperPearlId(game.blackPearl);
}

/**
 * Opens the sheet of an item and goes on from there.
 * @param {string} item
 * @param {...(string | RegExp)} taps
 */
const onSheet = (item, ...taps) => ({
  prepare: fillBagWithTools,
  open: async (/** @type {Page} */ page) => {
    for (const name of ["Inventory", new RegExp(item), ...taps]) await tap(page, name);
    await page.clock.runFor(5000);
  },
});

/** What can be done with items, for `npm run shots`. */
export const itemScenes = {
  "item-chest": onSheet("Sunken Chest"),
  "item-loot": onSheet("Sunken Chest", "Open chest 5"),
  "item-tidekeeper": onSheet("Tidekeeper"),
  "item-book": onSheet("Book of Mastery"),
  "item-knowledge": onSheet("Shadow Broker"),
  "item-enchant": onSheet("Forest Force", "Apply enchant", /^Copper Dagger/),
};
