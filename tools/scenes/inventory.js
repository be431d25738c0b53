import { tap } from "../browser/tap.js";

/** @typedef {import("playwright-core").Page} Page */
/** @typedef {import("../browser/preparedGame.js").Game} Game */

/** Bags as a player has them after some weeks. @param {Game} game */
function fillSomeBags(game) {
  const stacks = game
    .allItems()
    .filter(
      (/** @type {{ kind: string }} */ { kind }) =>
        !["townBuilding", "communityEvent", "mentee"].includes(kind),
    )
    .filter((/** @type {unknown} */ _item, /** @type {number} */ index) => index % 17 === 3)
    .map((/** @type {{ id: number }} */ { id }, /** @type {number} */ index) => [id, 7 ** (index % 9)]);
  game.putBag(0, game.hugeBag, stacks.slice(0, 22));
  game.putBag(1, game.largeBag);
  game.putBag(4, game.boxOfInsight);
  game.putBag(5, game.searchBox);
  game.putBag(6, game.oakFoodBox);
  game.setPlaceholderResourceIds([stacks[1][0], stacks[5][0]]);
  game.setUnlockedPetIds([game.petWoody]);
  game.setSeenPetIds([game.petWoody]);
}

/** What has uses of its own. @param {Game} game */
function fillBagWithTools(game) {
  game.setNumTimesRestartedGame(1);
  game.putBag(0, game.hugeBag, [
    [game.sunkenChest, 12],
    [game.royalChest, 3],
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

/** All places for bags taken, in assistive mode. @param {Game} game */
function fillBagPlaces(game) {
  fillSomeBags(game);
  game.putBag(2, game.mediumBag);
  game.putBag(3, game.smallBag);
  game.setAssistiveMode(true);
}

/** A food box, and somebody who tells when to take from it. @param {Game} game */
function switchFood(game) {
  game.setMenteeXp(game.menteeTala, 100_000_000);
  game.setUseNextFoodFromFoodBox(true);
  game.putBag(4, game.oakFoodBox, [[game.cookedCoho, 12]]);
}

/** @param {Game} game */
function switchFoodInEcho(game) {
  switchFood(game);
  game.setExpeditionsEchoStartMillis(game.simulationAwareNowMillis());
  game.addItemStackToInventory([game.cookedBluegill, 20]);
}

/** @param {...(string | RegExp)} names */
const inBags = (...names) => ({ prepare: fillSomeBags, open: tap("Inventory", ...names) });

/** Goes on from the sheet of an item. @param {...(string | RegExp)} names */
const onSheet = (...names) => ({ prepare: fillBagWithTools, open: tap("Inventory", ...names) });

/** @param {Page} page */
const tilesInBag = (page) => page.getByRole("listitem").getByRole("button");

/** @param {Page} page */
async function chooseSeveral(page) {
  await tap("Inventory")(page);
  await tilesInBag(page).nth(2).click({ button: "right" });
  for (const place of [3, 4, 7, 8, 9, 12, 14, 15]) await tilesInBag(page).nth(place).click();
}

/** The bags and what can be done with items, for `npm run shots`. @type {Record<string, import("./scenes.js").Scene>} */
export const inventoryScenes = {
  inventory: inBags(),
  "inventory-assistive": { prepare: fillBagPlaces, open: tap("Inventory") },
  "inventory-food": {
    prepare: switchFood,
    open: tap("Inventory", "Toggle between boxes and bags", "Oak Food Box"),
  },
  "inventory-food-echo": { prepare: switchFoodInEcho, open: tap("Inventory") },
  "inventory-empty-bag": inBags("Large Bag"),
  "inventory-empty-box": inBags("Toggle between boxes and bags", "Oak Food Box"),
  "inventory-insight": inBags("Toggle between boxes and bags", "Box of Insight", "search by name"),
  "inventory-several": { prepare: fillSomeBags, open: chooseSeveral },
  "inventory-delete": {
    prepare: fillSomeBags,
    open: async (page) => {
      await chooseSeveral(page);
      await tap("Delete selected items")(page);
    },
  },
  "inventory-sheet": {
    prepare: fillSomeBags,
    open: async (page) => {
      await tap("Inventory")(page);
      await tilesInBag(page).nth(5).click();
    },
  },
  "item-chest": onSheet(/Sunken Chest/),
  "item-rewards": onSheet(/Royal Chest/),
  "item-loot": onSheet(/Sunken Chest/, /Open chest 5/),
  "item-tidekeeper": onSheet(/Tidekeeper/),
  "item-book": onSheet(/Book of Mastery/),
  "item-knowledge": onSheet(/Shadow Broker/),
  "item-delete": onSheet(/Book of Mastery/, "Delete item"),
  "item-enchant": onSheet(/Forest Force/, /Apply enchant/, /^Copper Dagger/),
};
