import { tap } from "../browser/tap.js";
import { openAllPlaces } from "./pages.js";

/** @typedef {import("playwright-core").Page} Page */

/**
 * A player of some months, dressed for fights, with more to wear in the bags.
 * @param {import("../browser/preparedGame.js").Game} game
 */
export function dressPlayer(game) {
  const enchantedSword = game.enchantedItemId(game.enchantWeaponForestForce, game.ironSword);
  openAllPlaces(game);
  game.setCompletedQuestIds([...game.getCompletedQuestIds(), game.questClearingSpaces]);
  game.setPerkLevel(game.teachingSwiftStylist, 2);
  game.putBag(0, game.hugeBag, [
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
  game.saveOutfit();
  game.setEquippedItemId(game.weaponSlot, enchantedSword);
}

/** @param {...(string | RegExp)} names */
const dressed = (...names) => ({ prepare: dressPlayer, open: tap(...names) });

/** The best that can be worn, enchanted. @param {import("../browser/preparedGame.js").Game} game */
function dressInKlynite(game) {
  dressPlayer(game);
  for (const [slot, item, enchantment] of [
    [game.helmSlot, game.klyniteHelm, game.enchantHelmCriticalHitI],
    [game.weaponSlot, game.klyniteSword, game.enchantWeaponForestForce],
    [game.bodySlot, game.klyniteBody, game.enchantBodyCriticalHitI],
    [game.shieldSlot, game.royalShield],
    [game.glovesSlot, game.gigaGlove],
    [game.legsSlot, game.klyniteLegs, game.enchantLegsCriticalHitI],
    [game.ringSlot, game.lunarRing],
    [game.bootsSlot, game.klyniteBoots],
  ]) {
    game.setEquippedItemId(slot, enchantment ? game.enchantedItemId(enchantment, item) : item);
  }
}

/** A home with bags of its own. @param {import("../browser/preparedGame.js").Game} game */
export function putBagsAtHome(game) {
  dressPlayer(game);
  game.setEquippedItemId(game.houseSlot, game.elderwoodLodge);
  game.putBag(1, game.smallBag);
  game.putBag(4, game.searchBox);
  game.putBag(5, game.oakFoodBox, [[game.cookedCatfish, 15]]);
  const stacks = game.metalArmourItems.slice(0, 14).map((/** @type {number} */ id) => [id, 1]);
  game.putBag(11, game.largeBag, stacks);
  game.putBag(12, game.largeBag, [[game.hemlockLogs, 900]]);
}

/** Searches for something that lies at home, which leads there. @param {Page} page */
export async function openStorage(page) {
  await tap("Inventory", "Toggle between boxes and bags", "Search Box")(page);
  await page.getByRole("searchbox").fill("Iron Helm");
  await tap(/^Iron Helm x \d/, "Go to bag/box")(page);
}

/** @param {...(string | RegExp)} names What to tap in the storage. */
const atHome = (...names) => ({
  prepare: putBagsAtHome,
  open: async (/** @type {Page} */ page) => {
    await openStorage(page);
    await tap(...names)(page);
  },
});

/** What the player wears, and the menus to change it, for `npm run shots`. */
export const equipmentScenes = {
  "equipment-dressed": dressed("Equipment"),
  "equipment-late": { ...dressed("Equipment"), prepare: dressInKlynite },
  "equipment-weapons": dressed("Equipment", /weapon spot/),
  "equipment-weapons-grid": dressed("Equipment", /weapon spot/, "Stop showing stats"),
  "equipment-food": dressed("Equipment", /tap to change/),
  "equipment-outfits": dressed("Equipment", /Open Outfits Menu/),
  "equipment-outfits-all": dressed("Equipment", /Open Outfits Menu/, "Show unused outfit slots"),
  storage: atHome(),
  "storage-slots": atHome(/Inventory Spot 2/),
  "storage-help": atHome("Storage Help"),
  "equipment-drops": dressed("Inventory", /Sunken Chest/, "Show possible drops"),
};
